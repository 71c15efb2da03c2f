import { Ini_Rules } from '../rules/Ini_Rules';
import { sentence } from '../rules/LangPack2';
import { princessBonus } from './princessBonus';
import { PrincessSkillUtils } from './PrincessSkillUtils';

export interface PrincessReply {
  nType: number;
  nStatus: number;
  nEvaluate: number;
  nTitle: number;
  nFeel: number;
  nLuckNum: number;
  nChildType: number;
  /** The child's birth, in seconds since the epoch. */
  nCreateTime: number;
}

/** A princess of the household: what the server told of her, and what follows from it. */
export class PrincessData {
  constructor(readonly netData: PrincessReply) {}

  get type(): number { return this.netData.nType; }
  get title(): number { return this.netData.nTitle; }
  /** Her favour. */
  get feel(): number { return this.netData.nFeel; }
  /** Dates so far. */
  get luck(): number { return this.netData.nLuckNum; }
  /** The type of her child, 0 for none. */
  get child(): number { return this.netData.nChildType; }
  /** 1 while she is pregnant. */
  get state(): number { return this.netData.nStatus; }

  get status(): string {
    return sentence(this.state === 1 ? 'princess_label7' : 'princess_label6');
  }

  get name(): string {
    return Ini_Rules.rulePrincessDic[this.type]?.strName ?? '';
  }

  get level(): string {
    return Ini_Rules.rulePrincessTitleDic[this.title]?.strName ?? '';
  }

  get position(): string {
    return Ini_Rules.rulePrincessTitleDic[this.title]?.strPosition ?? '';
  }

  get skill(): string {
    return PrincessSkillUtils.getSkillByType(Ini_Rules.rulePrincessDic[this.type]?.nSkill ?? NaN, this.title);
  }

  get addForce(): string { return `+${princessBonus('nForces', this.type, this.title)}`; }
  get addWit(): string { return `+${princessBonus('nWit', this.type, this.title)}`; }
  get addPower(): string { return `+${princessBonus('nPower', this.type, this.title)}`; }
  get addCommand(): string { return `+${princessBonus('nCommand', this.type, this.title)}`; }
  get addSpeed(): string { return `+${princessBonus('nSpeed', this.type, this.title)}`; }
}
