import type { Reply } from '../../net/messages';
import { sentence } from '../../rules/LangPack2';
import { generalName } from '../../rules/names';
import { nameOf } from './cities';

/** Souls that came to one city, of as many generals as a page has room for. */
export interface SoulPage {
  content: string;
  soulArr: { type: number; num: number }[];
}

const PER_PAGE = 5;

/** What came, city by city, the most numerous first; of equal numbers the lower general. */
export function soulPages(cities: Reply<'NET_COMM_DOMINATE_WORLD_SOUL_INFO'>['arr']): SoulPage[] {
  return cities.flatMap(({ nLevel, arr2 }) => {
    const sums = new Map<number, number>();
    for (const { nGenSoulType, nSoulNum } of arr2) sums.set(nGenSoulType, (sums.get(nGenSoulType) ?? 0) + nSoulNum);
    const souls = [...sums].filter(([, num]) => num).map(([type, num]) => ({ type, num })).sort((a, b) => b.num - a.num || a.type - b.type);
    return Array.from({ length: Math.ceil(souls.length / PER_PAGE) }, (_, page) => {
      const soulArr = souls.slice(page * PER_PAGE, (page + 1) * PER_PAGE);
      const names = soulArr.map(({ type, num }) => `${generalName(type)}${sentence('CutPage_tip_31')}×${num}`);
      return { content: sentence('DominSoulInfo_1', nameOf(nLevel), names.join(sentence('EscortModule_Comma'))), soulArr };
    });
  });
}
