import { onePerLord } from '../core/single';
import { idsIn } from '../rules/idsIn';
import { Ini_Rules } from '../rules/Ini_Rules';

interface AwardInfo {
  nKind: number;
  /** Whether it was reached, and taken. */
  nAward: number;
  nEncourage: number;
}

/** The rewards of the first payments: each draws one out of ten. */
export class FirstChargeModel {
  static readonly FIRSTCHARGE_FLY = 1;
  static readonly FIRSTCHARGE_EQUIP = 2;
  static readonly FIRSTCHARGE_HORSE = 3;
  static readonly FIRSTCHARGE_PET = 4;
  static readonly FIRSTCHARGE_SKY = 5;

  static get instance(): FirstChargeModel {
    return onePerLord(this);
  }

  nFirstMoney = 0;
  nMonthMoney = 0;
  nAwardInfoArr: AwardInfo[] = [];

  /** The first reward that is still to be had; after the last one that of heaven. */
  getCurrentShowKind(): number {
    return this.nAwardInfoArr.find(({ nAward, nEncourage }) => !nAward || !nEncourage)?.nKind ?? FirstChargeModel.FIRSTCHARGE_SKY;
  }

  /** What has to be paid for it. */
  getLimitByKind(kind: number): number {
    return Number(Ini_Rules.ruleRechargeDic[kind]?.nMoney ?? 0);
  }

  getIsEncourageByKind(kind: number): boolean {
    return this.nAwardInfoArr.some(({ nKind, nEncourage }) => nKind === kind && nEncourage === 1);
  }

  /** Whether the player has paid enough for the reward that is shown. Only that of heaven is still shown when it has been taken. */
  get isDue(): boolean {
    const kind = this.getCurrentShowKind();
    return this.nMonthMoney >= this.getLimitByKind(kind) && !(kind === FirstChargeModel.FIRSTCHARGE_SKY && this.getIsEncourageByKind(kind));
  }

  onEncourage(kind: number): void {
    for (const info of this.nAwardInfoArr) if (info.nKind === kind) Object.assign(info, { nAward: 1, nEncourage: 1 });
  }

  /** What can be drawn. */
  getPicArrByKind(kind: number): string[] {
    return idsIn(Ini_Rules.ruleRechargeDic[kind]?.nAwards);
  }
}
