/*
 * Chooses the text for an acupoint by its state. Only the next one to be lit shows a price, read
 * from its rule; one broken through further on gets a plain text, and the rest share another.
 */
import { parsePropObj } from '../../models/parsePropObj';
import { PropDictModel } from '../../models/PropDictModel';
import type { VeinRule } from '../../rules/records/generals';
import { sentence } from '../../rules/LangPack2';
import { castings } from './bronze';
import { HoleState } from './meridians';

/** What can be done at an acupoint, as markup. */
export function pointText(state: number, rule: VeinRule | undefined): string {
  if (state === HoleState.THROUGH) return `${sentence('HandleWindow10')}<br/><br/>${sentence('HandleWindow9')}`;
  if (state !== HoleState.FIRST_THROUGH) return `<br/><p align='center'><b>${sentence('HandleWindow11')}</b></p>`;
  const { type = 0, num = 0 } = parsePropObj(rule?.nProp) ?? {};
  const man = castings.find((casting) => casting.man === type);
  // With a price of 3, three in stock give green and two give red.
  const ink = PropDictModel.bHavePorpNumByType(type) >= num ? '#00ff00' : '#ff0000';
  return `${sentence('HandleWindow8', man ? sentence(man.makeName) : '')}<font color='${ink}'>${num}</font><br/><br/>${sentence('HandleWindow9')}`;
}
