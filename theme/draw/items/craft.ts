/*
 * Builds the lookup tables for crafting goods and for the smiths' tools, keyed by item name. Each
 * value is a tuple of a finished drawing, a number and sometimes a short text. Series go through
 * row, where the place in the list settles both the colour and the arguments for rising; single
 * things are written out by hand. All drawings are put together once, when the module loads, so a
 * lookup only reads them.
 */
import { guides } from '../../../data/materials.ts';
import * as arms from '../emblems/arms.ts';
import * as nature from '../emblems/nature.ts';
import * as papers from '../emblems/papers.ts';
import * as places from '../emblems/places.ts';
import * as riches from '../emblems/riches.ts';
import { feather } from '../emblems/beings.ts';
import { dim } from '../emblems/bold.ts';
import { inked, placed, type Drawing } from '../paint.ts';
import { azurite, cinnabar, cinnabarDark, iron, malachite, murex, orpiment, shell, tone } from '../palette.ts';
import { rising, type Things } from './tile.ts';

/** Scales as they are sewn on armour. */
const scales = (colour: string): Drawing =>
  [
    [6, 8],
    [36, 8],
    [66, 8],
    [21, 34],
    [51, 34],
    [6, 60],
    [36, 60],
    [66, 60],
  ]
    .map(
      ([x, y], i) =>
        inked(
          `M${x} ${y}H${x + 25}V${y + 16}Q${x + 22} ${y + 30} ${x + 12.5} ${y + 32}Q${x + 3} ${y + 30} ${x} ${y + 16}Z`,
          tone(colour, i % 2 ? 0 : 0.14),
          2.4,
        ) + dim(`M${x + 16} ${y + 1}H${x + 24}V${y + 16}Q${x + 22} ${y + 28} ${x + 16} ${y + 30}Z`),
    )
    .join('');

/**
 * Painted from back to front: the body, the lighter oval that covers its left edge at x 20, the
 * small ring inside the oval, then the shading. Another order would hide the ring or the oval.
 */
const bolt = (colour: string, edge: string): Drawing =>
  inked('M20 26L66 14L92 30V70L44 88L20 74Z', colour, 2.6) +
  inked('M20 26Q8 30 8 50Q8 70 20 74Q34 70 34 50Q34 30 20 26Z', tone(colour, 0.3), 2.6) +
  inked('M20 40Q15 42 15 50Q15 58 20 60Q26 58 26 50Q26 42 20 40Z', edge, 2) +
  dim('M34 52L91 34V69L44 87L28 78Q34 66 34 52Z');

/**
 * Names and colours are matched by index, so both lists need the same length and order. With six
 * names the third one is drawn in colours[2] and gets rising(2, 6).
 */
const row = (names: string[], draw: (colour: string) => Drawing, colours: string[]): Things =>
  Object.fromEntries(names.map((name, i) => [name, [draw(colours[i]), rising(i, names.length)] as const]));

const numerals = ['一', '二', '三', '四', '五', '六', '七', '八', '九', '十'];
/**
 * Every name in guides needs an entry here, since crafting spreads covers[name] into a call and
 * spreading undefined throws while the module loads.
 */
const covers: Record<string, [cover: string, title: string]> = {
  武器指南: [cinnabarDark, '武器'],
  兵书指南: [azurite, '兵书'],
  物品指南: [malachite, '物品'],
  防具指南: [murex, '防具'],
};

/**
 * Two rows choose the shape by comparing the colour itself, so a colour changed in the list must
 * be changed in the test too: '#7a5a4a' gives 陨铁 as ore, the other five as bars. Guide names get a
 * digit and the matching numeral, as in 武器指南3 with 三.
 */
export const crafting: Things = {
  鲁班图纸: [papers.scroll(placed('translate(27 28) scale(.44)', places.cog()), '#d9e2dc'), 3],
  炼化石: [nature.ore('#8a8578'), 2],
  炼化魔石: [nature.ore('#6a4a7a'), 4],
  炼化神石: [nature.ore('#d9a43a'), 5],
  ...row(['生铁', '熟铁', '精铁', '百炼钢', '玄铁', '陨铁'], (colour) => (colour === '#7a5a4a' ? nature.ore(colour) : nature.bars(colour)), [
    '#6b5f58',
    '#7d7f80',
    '#8f9ba2',
    '#b3c2cb',
    '#3f4558',
    '#7a5a4a',
  ]),
  ...row(
    ['麻纸', '竹纸', '皮纸', '绢帛', '金帛', '天蚕绢'],
    (colour) => (['#cfb98a', '#dccf8c', '#e6dcc3'].includes(colour) ? papers.paper(colour) : bolt(colour, shell)),
    ['#cfb98a', '#dccf8c', '#e6dcc3', '#b04a5c', '#d9a43a', '#bfe0e4'],
  ),
  ...row(['松木', '榆木', '檀木', '紫檀', '沉香木', '神木'], nature.logs, ['#b98550', '#9a6a3c', '#a5482e', '#6b3346', '#4a3a30', '#3f8265']),
  ...row(['鳞片', '铜鳞', '铁鳞', '银鳞', '金鳞', '龙鳞'], scales, ['#8f8a6a', '#b0773a', iron, '#cfd6d8', orpiment, '#3f9a72']),
  琉璃珠: [riches.beads('#4f9ac4'), 1],
  玳瑁: [nature.tortoiseshell(), 2],
  象牙: [nature.tusk(), 3],
  金丝: [places.spool(), 4],
  玉髓: [riches.pendant('#a5d8bc', '玉'), 4],
  凤羽: [feather(cinnabar), 5],
  ...Object.fromEntries(
    guides.flatMap(([, name]) => numerals.map((numeral, i) => [`${name}${i + 1}`, [papers.book(...covers[name]), rising(i, 10), numeral] as const])),
  ),
};

export const smiths: Things = {
  升级灵珠: [riches.pearl('#8fd0a8'), 2],
  卸甲令: [papers.token('卸'), 2],
  打孔锤: [arms.hammer('#8f9ba2'), 2],
  金刚锤: [arms.hammer(azurite, cinnabar), 3],
  照妖镜: [riches.mirror(), 3],
  未知宝石: [riches.wrapped(cinnabar), 3],
};
