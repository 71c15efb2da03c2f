import type { Need } from '../../models/needs';
import { PropDictModel } from '../../models/PropDictModel';
import { Ini_Rules } from '../../rules/Ini_Rules';
import type { TipLine } from './LinesTip';

export const needLine = ({ name, caption, text, met }: Need): TipLine => ({ part: name, text: caption + text, met });

/** Items that the player must hold. */
export const itemNeed = (caption: string, type: number, num: number): TipLine => ({
  part: 'prop',
  text: `${caption}${Ini_Rules.rulePropDict[type]?.strName ?? ''}×${num}`,
  met: PropDictModel.bHavePorpNumByType(type) >= num,
});
