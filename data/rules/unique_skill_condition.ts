/*
 * Numbers the skills by their place in the list, so a row put in between shifts the type, picture
 * and item of those after it.
 */
import { table } from '../table.ts';

/** The item that holds a unique skill is 800 and its type. */
const skills: [name: string, kind: number][] = [
  ['横扫', 1], ['突刺', 1], ['跃斩', 1], ['旋风', 1], ['冲撞', 1], ['连环', 1],
  ['冷箭', 2], ['散射', 2], ['火矢', 2], ['掌心雷', 2], ['飞刀', 2], ['风刃', 2],
  ['一骑当千', 3], ['龙怒', 3], ['虎啸', 3], ['天雷', 3], ['地裂', 3], ['焚城', 3], ['冰封', 3], ['万剑归宗', 3],
];

/**
 * The fourth skill gets item 804 and fUpgrade 1.3; kind 3 has a flat 3.
 */
export default table('unique_skill_condition', { nTopLV: 20 }, ['nType', 'strName', 'nKind', 'nPic', 'nPtype', 'fUpgrade'],
  skills.map(([name, kind], i) => [i + 1, name, kind, 801 + i, 801 + i, kind === 3 ? 3 : 1 + i * 0.1] as const));
