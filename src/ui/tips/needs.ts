import type { Need } from '../../models/needs';
import { PropDictModel } from '../../models/PropDictModel';
import { itemName } from '../../rules/names';
import type { TipLine } from './LinesTip';

export const needLine = ({ name, caption, text, met }: Need): TipLine => ({ part: name, text: caption + text, met });

/** Items that the player must hold. */
export const itemNeed = (caption: string, type: number, num: number): TipLine => ({
  part: 'prop',
  text: `${caption}${itemName(type)}×${num}`,
  met: PropDictModel.bHavePorpNumByType(type) >= num,
});
