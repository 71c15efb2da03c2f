import { onePerLord } from '../core/single';
import { GodSkillBuyPropVo } from './GodSkillBuyPropVo';
import { GodSkillBuyStockVo } from './GodSkillBuyStockVo';

/** The offer of the god-skill shop. */
export class GodSkillBuyModel {
  static get instance(): GodSkillBuyModel {
    return onePerLord(this);
  }

  proInfo: GodSkillBuyPropVo[] = [];
  /** By item type. */
  stockInfo: GodSkillBuyStockVo[] = [];

  get proNum(): number {
    return this.proInfo.length;
  }

  get stockNum(): number {
    return this.stockInfo.length;
  }

  upData(reply: { arr: readonly { nType: number; nIsBuy: number }[]; arr2: readonly { nStockProp: number; nStockNum: number }[] }): void {
    this.proInfo = reply.arr.map((entry) => filled(new GodSkillBuyPropVo(), entry));
    this.stockInfo = reply.arr2.map((entry) => filled(new GodSkillBuyStockVo(), entry)).sort((a, b) => a.nType - b.nType);
  }

  getPropVoByType(type: number): GodSkillBuyPropVo | undefined {
    return this.proInfo.find((prop) => prop.nType === type);
  }
}

function filled<E, T extends { update(entry: E): void }>(vo: T, entry: E): T {
  vo.update(entry);
  return vo;
}
