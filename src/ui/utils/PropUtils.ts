import { StringUtils } from '../../core/utils/StringUtils';
import { PropDictModel } from '../../models/PropDictModel';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { sentence } from '../../rules/LangPack2';

const [GREEN, RED] = [0x00ff00, 0xff0000];

export class PropUtils {
  /** How many of an item something takes, as markup: red while the bag holds fewer. */
  static getNeedPropText(type: number, num: number, color = GREEN): string {
    const text = `${Ini_Rules.rulePropDict[type]?.strName ?? type}(${sentence('command_5')}${num})`;
    return StringUtils.getColorText(text, PropDictModel.bHavePorpByType(type, num) ? color : RED, 24, false, true);
  }
}
