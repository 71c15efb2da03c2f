import { Ini_Rules } from '../rules/Ini_Rules';
import { sentence } from '../rules/LangPack2';

/** What is said in the princesses' household. */
export class PrincessTalkUtils {
  static getPrincessMsgByType(id: number): string {
    return Ini_Rules.rulePrincessMsgDic[id]?.strDesc ?? '';
  }

  static getBeautyTalk(type = 2415): string {
    return this.getPrincessMsgByType(between(105, 106)).replace('XXX', () => princess(type));
  }

  static getNoGirlTalk(): string {
    return this.getPrincessMsgByType(104);
  }

  static getJewelRanTalk(): string {
    return this.getPrincessMsgByType(between(107, 108));
  }

  /** An evening for two. */
  static getLuckRanTalk(): string {
    return this.getPrincessMsgByType(between(201, 220));
  }

  static getShowRanTalk(): string {
    return this.getPrincessMsgByType(301);
  }

  static getMasterRanTalk(): string {
    return this.getPrincessMsgByType(303);
  }

  static getChildViewRanTalk(): string {
    return this.getPrincessMsgByType(304);
  }

  static getPrincessRandTalk(_type?: unknown): string {
    return this.getPrincessMsgByType(114);
  }

  static getShowJewelTalk(jewelry: number): string {
    return this.getPrincessMsgByType(111).replace('XXX', () => Ini_Rules.rulePrincessJewelryDic[jewelry]?.strName ?? '');
  }

  static getPregnantTalk(type: number): string {
    return this.getPrincessMsgByType(121).replace('XXXYYY', () => princess(type));
  }

  static getUpgradeTalk(type: number, title: number): string {
    const rank = Ini_Rules.rulePrincessTitleDic[title];
    const skill = Ini_Rules.rulePrincessSkillDic[Ini_Rules.rulePrincessDic[type]?.nSkill ?? NaN];
    return this.getPrincessMsgByType(112)
      .replace('XXX', () => princess(type))
      .replace('YYY', () => rank?.strName ?? '')
      .replace('ZZZ', () => rank?.strPosition ?? '')
      .replace('AAA', () => skill?.strName ?? '');
  }

  /** A family name and a given name. */
  static getGirlRanName(): string {
    const names = Object.values(Ini_Rules.rulePrincessNameDic);
    const any = (family: boolean): string => {
      const fitting = names.filter((n) => (Number(n!.nKind) === 1) === family);
      return fitting[between(0, fitting.length - 1)]?.strName ?? '';
    };
    return any(true) + any(false);
  }

  /** What a child says, by its age. */
  static getChildRanTalk(weeks: number): string {
    const ages = [24, 48, 96, 144, 192, Infinity];
    return sentence(`princess_childTalk${ages.findIndex((age) => weeks <= age) + 1}`);
  }
}

function between(first: number, last: number): number {
  return first + Math.floor(Math.random() * (last - first + 1));
}

function princess(type: number): string {
  return Ini_Rules.rulePrincessDic[type]?.strName ?? '';
}
