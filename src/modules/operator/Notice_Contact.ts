import { CityArrModel } from '../../models/CityArrModel';
import { GeneralArrModel } from '../../models/GeneralArrModel';
import { HorseArrModel } from '../../models/HorseArrModel';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { LangPack2 } from '../../rules/LangPack2';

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
    return city && arm ? LangPack2.sentence('Notice_Contact_ArmFinish', city.strName, num, arm.strName) : '';
  }
}

export class Notice_Contact_CreatCity extends Notice_Contact {
  override getNotice(x: number, y: number): string {
    return LangPack2.sentence('Notice_Contact_CreatCity_getNotice', x, y);
  }
}

/** Every fifth level of a general. */
export class Notice_Contact_GenLv extends Notice_Contact {
  override getNotice(genId: number): string {
    const general = GeneralArrModel.getGeneralById(genId);
    if (!general?.nLevel || general.nLevel % 5) return '';
    return LangPack2.sentence('Notice_Contact_BuildLv_getNotice_1', general.strName, general.nLevel);
  }
}

export class Notice_Contact_HorseLvUp extends Notice_Contact {
  override getNotice(horseId: number): string {
    const horse = HorseArrModel.getHorseById(horseId);
    return horse ? LangPack2.sentence('Notice_Contact_HorseLvUp', horse.strName, horse.nLevel) : '';
  }
}

export class Notice_Contact_UserLvUp extends Notice_Contact {
  override getNotice(title: string, level: number): string {
    return LangPack2.sentence('Notice_Contact_UserLvUp_getNotice', title, level);
  }
}

export class Notice_Contact_WarProp extends Notice_Contact {
  override getNotice(propType: number): string {
    const prop = Ini_Rules.rulePropDict[propType];
    return prop ? LangPack2.sentence('Notice_Contact_WarProp_getNotice', prop.strName) : '';
  }
}

export class Notice_Contact_WarWarning extends Notice_Contact {
  override getNotice(enemy: string): string {
    return LangPack2.sentence('Notice_Contact_WarWarning_getNotice', enemy);
  }
}
