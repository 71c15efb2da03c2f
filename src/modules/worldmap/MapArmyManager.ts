import { onePerPage } from '../../core/single';
import { ConstantGlobal as C } from '../../rules/ConstantGlobal';

const within = (n: number, ...ranges: [from: number, to: number][]): boolean => ranges.some(([from, to]) => n >= from && n <= to);

const SHEETS: Readonly<Record<number, string>> = {
  [C.CAMPAIGN_TYPE_SPY]: 'map_ctrl_spy',
  [C.CAMPAIGN_TYPE_TRANSPORT]: 'map_ctrl_trans',
  [C.CAMPAIGN_TYPE_LORDS_COLLECT]: 'map_ctrl_trans',
  [C.CAMPAIGN_TYPE_TRADE]: 'map_ctrl_trans',
  [C.CAMPAIGN_TYPE_MATCH_ATK]: 'map_ctrl_gen',
  [C.CAMPAIGN_TYPE_MATCH_WIT]: 'map_ctrl_gen',
  [C.CAMPAIGN_TYPE_HORSEFIRST]: 'map_ctrl_gen',
  [C.CAMPAIGN_TYPE_HORSEFINAL]: 'map_ctrl_gen',
};

/** Knows what a march looks like. */
export class MapArmyManager {
  static get instance(): MapArmyManager {
    return onePerPage(this);
  }

  /** The frame sheet of a march; directions are 1 down, 2 up, 3 sideways, 4 up aslant, 5 down aslant. */
  getImgArr(campaign: number, arm: number, direction: number): string {
    const army = within(arm, [1, 21], [30, 33], [61, 62]) ? `map_ctrl_army${arm}` : 'map_ctrl_gen';
    return `${SHEETS[campaign] ?? army}_${direction}`;
  }

  /** Beasts march too; they have one picture for all directions. */
  isPet(arm: number): boolean {
    return within(arm, [22, 29], [34, 60]);
  }

  getPet(arm: number): string {
    return `map_NPC${!this.isPet(arm) ? 32 : arm + (arm < 30 ? 10 : 13)}`;
  }
}
