import * as adjutants from './hall/adjutants';
import * as bonuses from './hall/bonuses';
import * as equipment from './hall/equipment';
import * as horses from './hall/horses';
import * as roster from './hall/roster';
import * as skills from './hall/skills';
import * as training from './hall/training';
import * as war from './hall/war';
import * as wings from './hall/wings';

/** The generals' hall: applies what the server says about generals and about all that strengthens them. */
export class Data_CommandingRoom {
  static readonly instance = { ...roster, ...training, ...bonuses, ...equipment, ...wings, ...horses, ...adjutants, ...skills, ...war };
}
