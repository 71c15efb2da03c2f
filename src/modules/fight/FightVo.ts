import { FightPlayerVo } from './FightPlayerVo';
import type { FightGeneralVo } from './FightGeneralVo';
import type { FightReportVo } from './FightReportVo';
import type { FightResultVo } from './FightResultVo';

/** One battle of a report. */
export class FightVo {
  attPlayer = new FightPlayerVo();
  defPlayer = new FightPlayerVo();
  attacker: FightGeneralVo[] = [];
  defender: FightGeneralVo[] = [];
  /** Every action of all rounds, in the order of play. */
  battleReport: FightReportVo[] = [];
  /** The next action to play. */
  currentReportIndex = 0;
  battleResult?: FightResultVo;
}
