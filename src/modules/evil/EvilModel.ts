import { onePerLord } from '../../core/single';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { evilScore } from '../../rules/evil';

/** An evil item, and how far the player is with it. */
export interface EvilData {
  nType: number;
  nScore: number;
  nStatus: number;
  /** How often it was claimed. */
  nNum: number;
}

export const evilKindOf = (type: number): number => Math.trunc(Number(Ini_Rules.ruleExchangeEvilPropDic[type]?.nKind));

/** The score that the player has collected for each evil item. */
export class EvilModel {
  /** For generals, for their mounts, gems and diamonds. */
  static readonly EVIL_KIND_EQUIP = 1;
  static readonly EVIL_KIND_HORSEEQUIP = 2;
  static readonly EVIL_KIND_STONE = 3;
  static readonly EVIL_KIND_DIAMOND = 4;

  /** It takes gifts, it can be claimed, it has been claimed in this round. */
  static readonly EVIL_STATUS_NORMAL = 0;
  static readonly EVIL_STATUS_FINISH = 1;
  static readonly EVIL_STATUS_GET = 2;

  static get instance(): EvilModel {
    return onePerLord(this);
  }

  private readonly evilDic = new Map<number, EvilData>();

  initEvil(records: readonly EvilData[]): void {
    for (const rule of Object.values(Ini_Rules.ruleExchangeEvilPropDic)) {
      const nType = Number(rule!.nType);
      if (!this.evilDic.has(nType)) this.evilDic.set(nType, { nType, nScore: 0, nStatus: EvilModel.EVIL_STATUS_NORMAL, nNum: 0 });
    }
    for (const { nType, nScore, nStatus, nNum } of records) Object.assign(this.evilDic.get(nType) ?? {}, { nScore, nStatus, nNum });
  }

  getEvil(type: number): EvilData | undefined {
    return this.evilDic.get(type);
  }

  getEvilNeedScore(type: number): number {
    return evilScore(this.getEvil(type)?.nNum ?? 0);
  }

  /** Gifts have been taken in. Answers how much they gave. */
  refreshScore(type: number, score: number): number {
    const evil = this.getEvil(type);
    if (!evil) return 0;
    const gain = score - evil.nScore;
    evil.nScore = score;
    if (score >= this.getEvilNeedScore(type)) evil.nStatus = EvilModel.EVIL_STATUS_FINISH;
    return gain;
  }

  /** It has been claimed. Once all of a kind are, their next round begins. */
  claim(type: number, score: number): void {
    const evil = this.getEvil(type);
    if (!evil) return;
    Object.assign(evil, { nScore: score, nStatus: EvilModel.EVIL_STATUS_GET, nNum: evil.nNum + 1 });
    const all = [...this.evilDic.values()].filter(({ nType }) => evilKindOf(nType) === evilKindOf(type));
    if (all.every(({ nStatus }) => nStatus === EvilModel.EVIL_STATUS_GET)) for (const each of all) each.nStatus = EvilModel.EVIL_STATUS_NORMAL;
  }
}
