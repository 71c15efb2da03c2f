import type { RequestWith } from '../net/messages';
import { ask } from './ask';
import { askForMap } from './askForMap';

/** What other devices may have changed, and the works of this city. */
const LISTS: readonly RequestWith<object>[] = [
  'NET_COMM_BASEINFO', 'NET_COMM_MONEYINFO', 'NET_COMM_GENERAL_SOUL_INFO', 'NET_COMM_WING_EQUIP_INFO', 'NET_COMM_PROPHOLDING', 'NET_COMM_BUILDINGINFO', 'NET_COMM_RESOURCECOLLECT_BUILDINGSTATUS',
  'NET_COMM_SCIENCEINFO', 'NET_COMM_GENERALINFO', 'NET_COMM_HORSEINFO', 'NET_COMM_ARMYINFO', 'NET_COMM_CAMPQUEUE', 'NET_COMM_EQUIPMENTFORGINGLIST', 'NET_COMM_PRACTICE_INFO', 'NET_COMM_NPCFLAG',
];

/** A page that has slept hears now what it was told meanwhile, and takes the time that a work had left then for what is left. So it asks anew. */
export function wakeUp(): void {
  for (const name of LISTS) ask(name);
  askForMap();
}
