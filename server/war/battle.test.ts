import { expect, test } from 'vitest';
import { stepsOf, type FightStep } from '../../src/modules/fight/steps';
import { FightingJson2Xml } from '../../src/modules/report/FightingJson2Xml';
import { newGeneral } from '../lords/estate';
import { fight, type Fighter, type Side } from './battle';

/** The same luck for the same number. */
const luck = (seed: number) => () => (seed = (seed * 48271) % 2147483647) / 2147483647;

/** Six generals in two lines who know everything that can happen in a battle. */
const side = (name: string, first: number, more: Partial<Side> = {}): Side => ({
  name, ...more, generals: [0, 1, 2, 4, 5, 8].map((nPos, i): Fighter => ({
    ...newGeneral(0, first + i, nPos, 30, 5), nArmType: 1 + ((first + i) % 12), nArmsNum: 900 + 100 * i, nAwakenLevel: i % 2, nHorse: i, nPet: 34 + i, practice: i > 3 ? '156' : '0',
    skills: [1 + 2 * i, 18 + i, 31 + i, 65 + i], beasts: i % 3 ? [] : [1 + i, 13 + i],
  })),
});

const battles = Array.from({ length: 40 }, (_, i) => {
  const outcome = fight(side("刘'备", 1, { guardians: [1, 2], legion: { generals: side('援军', 21).generals, shots: 2 } }), side('张角', 11, { guardians: [2], prize: { item: '宝箱' } }), { kind: 2003, chance: luck(i + 1) });
  const [report] = FightingJson2Xml.GetXMLFormat(outcome.text.replaceAll("'", '"'));
  return { outcome, report, steps: stepsOf(report) };
});

test('a report tells exactly who is left', () => {
  for (const { outcome, steps } of battles) {
    const left = new Map<number, number>();
    for (const { hits } of steps) for (const hit of hits) left.set(hit.army, hit.left);
    expect(Object.fromEntries([...outcome.left].filter(([id]) => left.has(id)))).toEqual(Object.fromEntries(left));
    const standing = (dir: number) => (dir === 1 ? outcome.battle[1][0] : outcome.battle[1][1]).some(([, , , id]) => outcome.left.get(Number(id)));
    expect([standing(1), standing(-1)]).toEqual({ 1: [true, false], [-1]: [false, true], 0: [true, true] }[outcome.winner]);
  }
});

test('every kind of action happens', () => {
  const seen = new Set(battles.flatMap(({ steps }) => steps.flatMap(({ record, second, thaws, hits, freezes }: FightStep) => [
    record.attGodSkill ? (second ? 'two beasts' : 'beast') : `joint ${record.hejiType}`, ...(thaws ? ['thaw'] : []), ...(freezes.length ? ['freeze'] : []),
    ...hits.map(({ by, amount }) => `${by}${amount ? (amount > 0 ? '+' : '') : ' dodged'}`),
  ])));
  expect([...seen].sort()).toEqual([
    'answer', 'answer dodged', 'beast', 'beast dodged', 'beast+', 'freeze', 'horse', 'joint 0', 'joint 1', 'joint 2', 'joint 3', 'joint 4', 'joint 5', 'joint 6', 'joint 7',
    'reply', 'reply+', 'replySpread', 'skill', 'skill+', 'spread', 'strike', 'strike dodged', 'thaw', 'two beasts',
  ]);
  expect(new Set(battles.map(({ report }) => report.battleResult!.result))).toEqual(new Set([1, 2, 3]));
});
