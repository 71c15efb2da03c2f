import { BuildingArrModel } from '../../models/BuildingArrModel';
import { CityArrModel } from '../../models/CityArrModel';
import { GeneralArrModel } from '../../models/GeneralArrModel';
import { HorseArrModel } from '../../models/HorseArrModel';
import { ScinceDictModel } from '../../models/ScinceDictModel';
import { ConstantGlobal } from '../../rules/ConstantGlobal';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { sentence } from '../../rules/LangPack2';

/** A notice of something that happened. The empty text stands for no notice. */
export class Notice_Contact {
  getNotice(..._data: never[]): string {
    return '';
  }
}

export class Notice_Contact_ArmFinish extends Notice_Contact {
  override getNotice(cityId: number, armType: number, num: number): string {
    const city = CityArrModel.getCityById(cityId);
    const arm = Ini_Rules.ruleArmyDict[armType];
    return city && arm ? sentence('Notice_Contact_ArmFinish', city.strName, num, arm.strName) : '';
  }
}

export class Notice_Contact_CreatCity extends Notice_Contact {
  override getNotice(x: number, y: number): string {
    return sentence('Notice_Contact_CreatCity_getNotice', x, y);
  }
}

/** Every fifth level of a general. */
export class Notice_Contact_GenLv extends Notice_Contact {
  override getNotice(genId: number): string {
    const general = GeneralArrModel.getGeneralById(genId);
    if (!general?.nLevel || general.nLevel % 5) return '';
    return sentence('Notice_Contact_BuildLv_getNotice_1', general.strName, general.nLevel);
  }
}

export class Notice_Contact_HorseLvUp extends Notice_Contact {
  override getNotice(horseId: number): string {
    const horse = HorseArrModel.getHorseById(horseId);
    return horse ? sentence('Notice_Contact_HorseLvUp', horse.strName, horse.nLevel) : '';
  }
}

export class Notice_Contact_UserLvUp extends Notice_Contact {
  override getNotice(title: string, level: number): string {
    return sentence('Notice_Contact_UserLvUp_getNotice', title, level);
  }
}

export class Notice_Contact_WarProp extends Notice_Contact {
  override getNotice(propType: number): string {
    const prop = Ini_Rules.rulePropDict[propType];
    return prop ? sentence('Notice_Contact_WarProp_getNotice', prop.strName) : '';
  }
}

export class Notice_Contact_WarWarning extends Notice_Contact {
  override getNotice(enemy: string): string {
    return sentence('Notice_Contact_WarWarning_getNotice', enemy);
  }
}

/** What a building brings, at its first level. */
const FIRST_LEVEL: Record<number, number> = {
  [ConstantGlobal.BUILDING_HOUSE]: 3, [ConstantGlobal.BUILDING_BAR]: 4, [ConstantGlobal.BUILDING_MARKET]: 5, [ConstantGlobal.BUILDING_TAX]: 6,
  [ConstantGlobal.BUILDING_STORE]: 7, [ConstantGlobal.BUILDING_CAMP]: 8, [ConstantGlobal.BUILDING_RESERACH]: 9, [ConstantGlobal.BUILDING_ATK]: 10,
  [ConstantGlobal.BUILDING_TRANS]: 11, [ConstantGlobal.BUILDING_HOSPITAL]: 12, [ConstantGlobal.BUILDING_HORSEMARKET]: 13,
  [ConstantGlobal.BUILDING_MULTICITY]: 14, [ConstantGlobal.BUILDING_UNION]: 15, [ConstantGlobal.BUILDING_DEF]: 16, [ConstantGlobal.BUILDING_GARRISON]: 17,
  [ConstantGlobal.BUILDING_GENERAL]: 18, [ConstantGlobal.BUILDING_BUILDUP]: 19, [ConstantGlobal.BUILDING_SOLDIERTRANS]: 20,
  [ConstantGlobal.BUILDING_SKILLHOUSE]: 21, [ConstantGlobal.BUILDING_MIXEQUIP]: 22, [ConstantGlobal.BUILDING_MIXHORSEEQUIP]: 23,
};
/** What the fields yield. */
const YIELDS: Record<number, string> = {
  [ConstantGlobal.BUILDING_RICE]: 'source_2', [ConstantGlobal.BUILDING_WOOD]: 'source_3', [ConstantGlobal.BUILDING_IRON]: 'source_4',
};

/** The first level of a building, and every fifth. */
export class Notice_Contact_BuildLv extends Notice_Contact {
  override getNotice(dbId: number): string {
    const building = BuildingArrModel.getInstance().getBuildingById(dbId);
    const rule = building && Ini_Rules.ruleBuilding[building.nBuildingType];
    if (!building || !rule) return '';
    const { nLevel, nBuildingType, bBelongIn } = building;
    const first = FIRST_LEVEL[nBuildingType];
    if (nLevel === 1) return first ? sentence(`Notice_Contact_BuildLv_getNotice_${first}`) : '';
    if (!nLevel || nLevel % 5) return '';
    if (bBelongIn) return sentence('Notice_Contact_BuildLv_getNotice', rule.strName, nLevel);
    const yields = YIELDS[nBuildingType];
    return yields ? sentence('Notice_Contact_BuildLv_getNotice_2', rule.strName, nLevel, sentence(yields)) : '';
  }
}

export class Notice_Contact_ScienceLvUp extends Notice_Contact {
  override getNotice(type: number): string {
    const science = ScinceDictModel.dictSciences[type];
    const rule = Ini_Rules.ruleScienceDict[type];
    const city = science && CityArrModel.getCityById(science.nCityId);
    return city && rule ? sentence('Notice_Contact_ScienceLvUp_getNotice', city.strName, rule.strName, science.nLevel) : '';
  }
}

/** What the armies went out for. */
const ERRANDS: Record<number, string> = {
  [ConstantGlobal.CAMPAIGN_TYPE_SPY]: 'campaign_1', [ConstantGlobal.CAMPAIGN_TYPE_ROB]: 'campaign_2', [ConstantGlobal.CAMPAIGN_TYPE_TRANSPORT]: 'campaign_3',
  [ConstantGlobal.CAMPAIGN_TYPE_DISPATCH]: 'campaign_4', [ConstantGlobal.CAMPAIGN_TYPE_GARRISON]: 'campaign_5',
  [ConstantGlobal.CAMPAIGN_TYPE_CREATCITY]: 'campaign_6', [ConstantGlobal.CAMPAIGN_TYPE_MATCH_ATK]: 'campaign_7',
  [ConstantGlobal.CAMPAIGN_TYPE_MATCH_WIT]: 'campaign_8', [ConstantGlobal.CAMPAIGN_TYPE_HORSEFIRST]: 'campaign_9',
  [ConstantGlobal.CAMPAIGN_TYPE_HORSEFINAL]: 'campaign_9', [ConstantGlobal.CAMPAIGN_TYPE_SOLDIER]: 'campaign',
};

/** An army is home again; an errand without a name of its own counts as war. */
export class Notice_Contact_Back extends Notice_Contact {
  override getNotice(target: string, kind: number, home: string): string {
    if (kind === ConstantGlobal.CAMPAIGN_TYPE_LORDS_COLLECT) return '';
    return sentence('Notice_Contact_Back', target, sentence(ERRANDS[kind] ?? 'campaign_2'), home);
  }
}
