import * as gear from './stable/gear';
import * as horses from './stable/horses';

/** The stable: applies what the server says about horses and their gear. */
export class Data_HorseRoom {
  static readonly instance = { ...horses, ...gear };
}
