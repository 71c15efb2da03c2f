import * as gear from './stable/gear';
import * as horses from './stable/horses';

const room = () => ({ ...horses, ...gear });

/** The stable: applies what the server says about horses and their gear. */
export class Data_HorseRoom {
  private static _instance?: ReturnType<typeof room>;
  static get instance(): ReturnType<typeof room> {
    return (this._instance ??= room());
  }
}
