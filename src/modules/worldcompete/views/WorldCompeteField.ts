import { CompeteField } from '../../compete/views/CompeteField';
import { allServers } from '../allServers';

/** Nobody commands his army here: it fights as it came. */
export class WorldCompeteField extends CompeteField {
  protected override readonly contest = allServers;

  protected override get mayCommand(): boolean {
    return false;
  }
}
