import * as arms from '../emblems/arms.ts';
import * as beings from '../emblems/beings.ts';
import * as nature from '../emblems/nature.ts';
import * as papers from '../emblems/papers.ts';
import * as places from '../emblems/places.ts';
import * as riches from '../emblems/riches.ts';
import * as vessels from '../emblems/vessels.ts';
import { ball, ring } from '../emblems/bold.ts';
import { turtle } from '../emblems/animals.ts';
import { bowlOf, formation, mask, trigramRing } from '../emblems/signs.ts';
import { creatures } from '../creatures.ts';
import { troops } from '../figures/troops.ts';
import { clipTo, drawn, fill, placed, type Drawing } from '../paint.ts';
import {
  azurite,
  cinnabar,
  cinnabarDark,
  cinnabarLight,
  iron,
  ironLight,
  malachite,
  malachiteLight,
  murex,
  orpiment,
  shell,
  soot,
  tone,
} from '../palette.ts';
import { stroke } from '../pen.ts';
import { telling, type Quality, type Things } from './tile.ts';

/** A skill is shown on a round plaque: red for blows, blue for guard, green for healing, violet for spells, gold for courage. */
const plaques = { blow: cinnabarDark, guard: '#1d4f6e', heal: '#2a5f49', spell: '#57335f', heart: '#8a5d1c' };
const plaque = (kind: keyof typeof plaques, inner: Drawing): Drawing =>
  placed(
    'translate(-6 -6) scale(1.14)',
    ball(48, 48, 47, tone(plaques[kind], 0.1)) +
      ring(48, 48, 42, orpiment, 2.4) +
      clipTo(['M48 7A41 41 0 1 1 47.9 7Z'], fill('M7 48A41 41 0 0 0 89 48Z', soot, 0.2) + placed('translate(13 13) scale(.73)', inner)),
  );

const men = (kind: number, x = 44, size = 0.9): Drawing => placed(`translate(${x} 92) scale(${size})`, troops[kind].strike(cinnabar)[0]);
const rush = drawn('M-6 26H22M-10 48H14M-6 70H22', shell, 5);
const cut = (colour: string): Drawing =>
  fill(stroke('2 82 1, 20 46 9, 52 18 15, 96 4 1'), colour) + fill(stroke('10 92 .5, 32 60 5, 62 34 8, 98 22 .5'), '#ffffff', 0.8);
const cutting = (colour: string): Drawing => cut(colour) + placed('translate(10 12) rotate(8 48 48) scale(.86)', arms.sabre());
const twice = (weapon: Drawing): Drawing => placed('translate(-14 0)', weapon) + placed('translate(14 0)', weapon);
const three = (thing: Drawing): Drawing =>
  placed('translate(-14 16) scale(.78)', thing) + placed('translate(34 20) scale(.78)', thing) + placed('translate(12 -14) scale(.78)', thing);
const beast = (number: number): Drawing => placed('translate(44 88) scale(.92)', creatures[number]());
const leaf = (count: number): Drawing =>
  [0, 60, -60, 120, -120, 180]
    .slice(0, count)
    .map((turn) => placed(`rotate(${turn} 48 48)`, fill(stroke('48 44 1, 48 24 16, 48 0 1'), malachiteLight) + drawn('M48 42V12', malachite, 2.6)))
    .join('') + ball(48, 48, 9, orpiment, 2.4);

const lines: Record<string, readonly (readonly [number, number])[]> = {
  plate: [
    [48, 27],
    [27, 48],
    [48, 48],
    [69, 48],
  ],
  thrust: [
    [69, 48],
    [48, 27],
    [48, 69],
    [27, 27],
    [27, 69],
  ],
  charge: [
    [69, 48],
    [48, 48],
    [27, 27],
    [27, 48],
    [27, 69],
  ],
  snake: [
    [69, 27],
    [48, 27],
    [48, 48],
    [27, 48],
    [27, 69],
  ],
  pairs: [
    [48, 48],
    [27, 27],
    [69, 27],
    [27, 69],
    [69, 69],
  ],
};

type Skill = [emblem: Drawing, quality: Quality];
const books: Record<keyof typeof plaques, Record<string, Skill>> = {
  blow: {
    必中: [ring(48, 48, 38, shell, 5) + ring(48, 48, 20, shell, 5) + arms.arrow(), 2],
    连击: [twice(arms.sword()), 2],
    奇袭: [rush + placed('translate(14 0)', arms.sabre()), 2],
    小月斩: [cutting('#c9dfe6'), 1],
    旋风斩: [nature.wind(shell) + arms.sabre(), 1],
    奔雷斩: [cutting(orpiment) + placed('translate(50 50) scale(.5)', nature.bolt()), 2],
    烈火斩: [cutting(cinnabarLight) + placed('translate(46 46) scale(.54)', nature.flame()), 3],
    升龙斩: [beings.dragon('#e0b34a', cinnabar), 3],
    天崩地裂: [placed('translate(0 4)', nature.ore('#8a7a68')) + fill('M52 8L40 40L56 48L42 92L72 44L56 38L66 10Z', orpiment), 4],
    万马奔腾: [placed('translate(-18 6) scale(.8)', beings.whiteHorse()) + placed('translate(14 12) scale(.9)', beings.horse()), 3],
    万箭齐发: [three(arms.arrow()), 3],
    枪神无双: [arms.spear(orpiment), 3],
    紫雷灭狱: [nature.bolt('#c198d3'), 4],
    五雷轰顶: [three(nature.bolt()), 4],
    轩辕神剑: [arms.sword('#ffe7a3', cinnabar, orpiment), 5],
    鬼哭狼嚎: [mask(), 4],
    千军万马: [men(5, 40, 0.92), 4],
    箭无虚发: [arms.bow(cinnabar), 4],
    神出鬼没: [mask('#2c3446', '#8d93a8'), 4],
    雷霆万钧: [nature.stormCloud(), 5],
    天诛地灭: [nature.sun(), 5],
    六脉神剑: [
      [-50, -30, -10, 10, 30, 50].map((turn) => placed(`rotate(${turn} 48 104)`, fill(stroke('48 60 1, 48 34 7, 48 0 1'), '#d5f0f2'))).join('') +
        ball(48, 84, 12, '#e9bf94'),
      5,
    ],
    金戈铁马: [beings.horse({ coat: '#4b423d', mane: soot, armour: '#b9c3c6', bridle: cinnabar }), 4],
    横扫千军: [cut(orpiment) + arms.halberd(), 5],
    杨家枪法: [placed('rotate(40 48 48)', arms.spear()), 4],
    岳家枪法: [arms.pair(arms.spear(orpiment, cinnabarDark)), 5],
    修罗: [mask(cinnabar, shell), 5],
    横扫: [cutting(shell), 3],
    突刺: [rush + placed('rotate(90 48 48)', arms.spear()), 3],
    跃斩: [cut(orpiment) + arms.axe(), 3],
    旋风: [nature.wind(shell), 3],
    冲撞: [rush + arms.shield(), 3],
    连环: [twice(arms.sabre()), 3],
    冷箭: [arms.arrow(azurite), 3],
    散射: [three(arms.arrow(malachite)), 3],
    火矢: [arms.arrow() + placed('translate(44 -6) scale(.5)', nature.flame()), 3],
    掌心雷: [ball(48, 62, 26, '#e9bf94') + placed('translate(16 0) scale(.68)', nature.bolt()), 3],
    飞刀: [three(arms.sabre()), 3],
    风刃: [fill(stroke('10 80 1, 30 34 16, 88 12 1'), '#c5ecd8') + fill(stroke('30 92 1, 54 54 14, 96 36 1'), '#9fd0c4'), 3],
    一骑当千: [men(5, 40, 0.92), 5],
    龙怒: [beings.dragon(), 5],
    虎啸: [beings.tiger(), 5],
    天雷: [nature.stormCloud(), 5],
    地裂: [nature.ore('#a5824a'), 5],
    焚城: [places.gate() + placed('translate(20 -8) scale(.6)', nature.flame()), 5],
    冰封: [nature.crystals(), 5],
    万剑归宗: [three(arms.sword()), 5],
  },
  guard: {
    必闪: [nature.cloud() + placed('translate(34 36) scale(.6)', arms.boot(azurite, shell)), 2],
    铁板阵: [formation(lines.plate, azurite), 1],
    突击阵: [formation(lines.thrust), 1],
    冲锋阵: [formation(lines.charge), 2],
    八卦阵: [trigramRing(), 3],
    七星阵: [nature.dipper(), 3],
    铁壁: [places.rampart('#8f9ba2'), 1],
    铁盾: [ball(48, 48, 42, iron) + ring(48, 48, 32, ironLight, 3) + ball(48, 48, 12, orpiment), 1],
    巨铁盾: [arms.shield('#5f6f7a'), 2],
    守护兽: [beings.beast(), 3],
    玄武神兽: [turtle('#3a6a5c'), 4],
    朱雀神兽: [beast(14), 4],
    白虎神兽: [beings.tiger('#f0ede2'), 4],
    青龙神兽: [beings.dragon(), 4],
    天神护体: [arms.armour('#f0cc6a', cinnabar, murex, 'mirrors'), 5],
    金刚护体: [arms.shield(orpiment), 5],
    长蛇阵: [formation(lines.snake, malachite), 3],
    北斗阵: [nature.dipper(), 4],
    鸳鸯阵: [formation(lines.pairs, azurite), 5],
  },
  heal: {
    小回复: [leaf(1), 1],
    回复: [leaf(2), 1],
    中回复: [leaf(3), 2],
    强回复: [leaf(5), 3],
    大回复: [leaf(6), 3],
    超回复: [nature.herb(), 4],
    神之回复: [vessels.gourd(), 4],
    圣之回复: [nature.lotus(), 5],
  },
  spell: {
    幻术: [nature.moon(), 3],
    妖术: [nature.wind('#c198d3'), 4],
    冰冻: [nature.snow(), 4],
    火计: [papers.written('火'), 4],
    天火: [nature.flame(), 5],
    冰女: [beings.person('甄宓'), 5],
    火神: [mask('#b5391f', orpiment), 5],
    炎帝: [nature.sun(), 5],
  },
  heart: {
    包子: [bowlOf('#f5ecd6'), 1],
    牛肉: [bowlOf('#a5482e'), 1],
    美酒: [vessels.jar(), 2],
    酒神: [vessels.gourd(cinnabar, orpiment), 3],
    大酒神: [vessels.jue(), 3],
    大酒鬼: [vessels.cup(), 4],
    大酒仙: [vessels.jar(malachite, '仙'), 5],
    醉八仙: [vessels.jar(azurite, '醉'), 5],
  },
};

export const skills: Things = {
  天机: [papers.scroll(placed('translate(27 28) scale(.44)', nature.dipper()), '#d9e2dc'), 2],
  杜康酒: [vessels.jar(), 2],
  孟婆汤: [vessels.bowl(malachite, '#b59a55'), 2],
  时光倒流: [places.waterClock(), 4],
  无双技: [papers.book(cinnabarDark, '无双'), 5],
  技能卷轴: [papers.scroll(papers.lines), 2],
  神秘卷轴: [papers.scroll(papers.lines, '#d9c6e6', murex), 3],
  神奇卷轴: [papers.scroll(papers.lines, '#f0dca0', cinnabar), 5],
  绿水晶: [nature.crystals('#86c3a0'), 3],
  晶魄: [nature.crystals('#e0644a'), 3],
  绿宝石: [riches.gem(malachite), 3],
  ...Object.fromEntries(
    Object.entries(books).flatMap(([kind, all]) =>
      Object.entries(all).map(([name, [emblem, quality]]) => [
        name,
        [plaque(kind as keyof typeof plaques, emblem), quality, telling(name, Object.keys(all))] as const,
      ]),
    ),
  ),
};
