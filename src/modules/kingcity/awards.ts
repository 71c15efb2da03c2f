import { Ini_Rules } from '../../rules/Ini_Rules';
import { sentence } from '../../rules/LangPack2';
import { gearTypeGood, horseGood, itemGood, type Good } from '../../ui/controls/goods';
import { gearBonus } from '../../ui/gear/kinds';
import { AS_SOUL, KingCityModel } from './KingCityModel';

/** A thing that was won, and what is told of it below its name. */
export interface Award extends Good {
  property: string;
}

/** What a draw of that kind brought; nothing for a thing that such a draw does not have. */
export function awardOf(type: number, kind: number = KingCityModel.REFRESH_SKY_KIND, isSoul = false): Award | undefined {
  const { [type]: item } = Ini_Rules.rulePropDict;
  const { [type]: general } = Ini_Rules.ruleGeneralDict;
  const { [type]: horse } = Ini_Rules.ruleHorseDict;
  switch (kind) {
    case KingCityModel.REFRESH_EQUIP_KIND:
    case KingCityModel.REFRESH_PET_KIND:
      return item && { ...gearTypeGood(type), property: propertyOf(type) };
    case KingCityModel.REFRESH_SKY_KIND:
    case KingCityModel.REFRESH_FLY_KIND:
      return general && { picture: `head_${general.nHeadPic}`, name: general.strName, property: isSoul ? sentence('CutPage_tip_31') : '' };
    case KingCityModel.REFRESH_HORSE_KIND:
      return horse && { ...horseGood({ nType: type, strName: horse.strName }), property: '' };
  }
}

export const giftOf = (type: number, count: number): Award | undefined => (type > 0 ? { ...itemGood(type, ''), property: String(count) } : undefined);

function propertyOf(type: number): string {
  const { [type]: gear } = Ini_Rules.ruleEquipmentDict;
  const { [type]: harness } = Ini_Rules.ruleHorseEquipDict;
  return gear ? gearBonus(gear.nKind, gear.nLevel) : harness ? gearBonus(harness.nKind, harness.fAttr) : '';
}

/** What is told of a draw that nearly brought the best: by kind for what came, and where generals are drawn for souls alone. */
const NEARLY: Readonly<Record<number, readonly [came: string, souls?: string]>> = {
  [KingCityModel.REFRESH_SKY_KIND]: ['kingcity_talk1', 'kingcity_talk2'], [KingCityModel.REFRESH_EQUIP_KIND]: ['kingcity_talk3'], [KingCityModel.REFRESH_FLY_KIND]: ['kingcity_talk4', 'kingcity_talk5'],
  [KingCityModel.REFRESH_HORSE_KIND]: ['kingcity_talk6'], [KingCityModel.REFRESH_PET_KIND]: ['kingcity_talk7'],
};

type Drawn = readonly { nAwardType: number; nAwardPos: number }[];

const namesOf = (kind: number, awards: Drawn): string => awards.map(({ nAwardType }) => `${awardOf(nAwardType, kind)?.name ?? ''} `).join('');

export function consolation(kind: number, awards: Drawn): string {
  const [came, onlySouls] = NEARLY[kind];
  const isSoul = ({ nAwardPos }: Drawn[number]): boolean => !!onlySouls && nAwardPos === AS_SOUL;
  const [souls, others] = [namesOf(kind, awards.filter(isSoul)), namesOf(kind, awards.filter((award) => !isSoul(award)))];
  if (souls && !others) return sentence(onlySouls!, souls);
  return sentence(came, others) + (souls && ` ${sentence('kingcity_talk9', souls)}`);
}
