import { expect, test } from 'vitest';
import { stepsOf, type FightStep } from '../../src/modules/fight/steps';
import { FightingJson2Xml } from '../../src/modules/fight/FightingJson2Xml';
import { newGeneral } from '../lords/estate';
import { STATS } from '../lords/gear';
import { fight, type Fighter, type Side } from './battle';
import { callBeast, Field, strike, strikeTogether, type Army } from './battleMoves';

/** The same luck for the same number. */
const luck = (seed: number) => () => (seed = (seed * 48271) % 2147483647) / 2147483647;

/** Six generals in two lines who know everything that can happen in a battle. */
const side = (name: string, first: number, more: Partial<Side> = {}): Side => ({
  name, unison: { level: 5, might: 20 }, ...more, generals: [0, 1, 2, 4, 5, 8].map((nPos, i): Fighter => ({
    ...newGeneral(0, first + i, nPos, 30, 5), nArmType: 1 + ((first + i) % 12), nArmsNum: 900 + 100 * i, nAwakenLevel: i % 2, nHorse: [905, 1, 901, 18, 0, 9][i], nPet: 34 + i, practice: i > 3 ? '256' : '0',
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

test('whoever is seen under the ice loses his turn, and nobody else does', () => {
  for (const { outcome, steps } of battles) {
    const ice = new Map([...outcome.left.keys()].map((id) => [id, 0]));
    for (let round = 1; round < steps.at(-1)!.record.round; round++) {
      for (const [id, times] of ice) ice.set(id, Math.max(times - 1, 0));
      const acting = new Set<number>();
      for (const { record: { attkId }, freezes } of steps.filter(({ record }) => record.round === round)) {
        acting.add(attkId);
        expect(ice.get(attkId)).toBe(0);
        for (const id of freezes) ice.set(id, ice.get(id)! + 1);
      }
      expect([...ice].filter(([id, times]) => !times && outcome.left.get(id) && !acting.has(id))).toEqual([]);
    }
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
  const spells = battles.flatMap(({ report, steps }) => steps.flatMap(({ record: { attkId, attHorseSkill } }) =>
    (attHorseSkill ? `${[...report.attacker, ...report.defender].find(({ id }) => id === attkId)!.horseId} casts ${attHorseSkill}` : [])));
  expect([...new Set(spells)].sort()).toEqual(['901 casts 5', '905 casts 6']);
  const [own, foes] = [side('刘备', 1), side('张角', 11)].map(({ generals, ...rest }): Side => ({ ...rest, generals: generals.map((general) => ({ ...general, nPower: 1e6 })) }));
  expect([...new Set([...battles.map(({ report }) => report.battleResult!.result), fight(own, foes).battle[3][0]])].sort()).toEqual([1, 2, 3]);
});

test('the fall of a branch city costs half the repute, to its lord alone', () => {
  const weak = side('张角', 11).generals.map((general) => ({ ...general, nArmsNum: 10 }));
  const credits = (isBranch: boolean) => fight(side('刘备', 1), { name: '张角', generals: weak, isBranch }, { chance: luck(1) }).battle[3].slice(3, 5).map(Number);
  const [[won, lost], branch] = [credits(false), credits(true)];
  expect([lost, branch]).toEqual([-won, [won, Math.ceil(lost / 2)]]);
});

const knows = (...skills: number[]): Partial<Fighter> => ({ skills });
const often = (chance: number): Partial<Fighter> => ({ skills: [28], beasts: [1], chances: { skills: new Map([[28, chance]]), beasts: new Map([[1, chance]]) } });
const calls = (beast: number): Partial<Fighter> => ({ beasts: [beast] });

/** How many more soldiers the attackers keep than their enemies, over many battles between equals but for this. */
function lead(change: Partial<Fighter> | ((general: Fighter) => Partial<Fighter>), more: Partial<Side> = {}, nArmType = 2): number {
  const army = (first: number): Fighter[] => [0, 1, 2, 4, 5, 8].map((nPos, i) => ({ ...newGeneral(0, 1, nPos, 30, 5), nId: first + i, nArmType, nArmsNum: 1000 }));
  const [own, foes] = [army(1), army(11)];
  const better = own.map((general) => ({ ...general, ...(typeof change === 'function' ? change(general) : change) }));
  const left = Array.from({ length: 60 }, (_, i) => fight({ name: '甲', generals: better, ...more }, { name: '乙', generals: foes }, { chance: luck(i + 1) }).left);
  const rest = (generals: Fighter[]): number => left.reduce((sum, all) => sum + generals.reduce((soldiers, { nId }) => soldiers + all.get(nId)!, 0), 0);
  return rest(own) - rest(foes);
}

test('every attribute, skill and joint attack helps who has it, and the better one more', () => {
  const equal = lead({});
  expect(STATS.filter((stat) => lead((general) => ({ [stat]: 2 * general[stat] })) > equal)).toEqual(STATS);
  const growing = [
    [{}, knows(26), knows(28)].map((skills) => lead(skills)), [{}, knows(66), knows(67), knows(69), knows(70)].map((skills) => lead(skills)), [{}, knows(65), knows(68)].map((skills) => lead(skills)),
    [{}, calls(1), calls(36)].map((beast) => lead(beast)), [{}, often(20), often(60)].map((skills) => lead(skills)),
    [undefined, { level: 1, might: 0 }, { level: 20, might: 0 }, { level: 20, might: 70 }].map((unison) => lead({}, { unison })),
    ([[0, []], [1, []], [1, [2]], [1, [2, 1]]] as const).map(([nAwakenLevel, guardians]) => lead({ nAwakenLevel }, { unison: { level: 10, might: 0 }, guardians })),
    [{}, knows(23)].map((skills) => lead(skills, {}, 3)), [0, 1].map((nHorse) => lead({ nHorse })),
  ];
  expect(growing.map((leads) => leads.toSorted((a, b) => a - b))).toEqual(growing);
  // Only riders know how to charge, and it costs nobody else his turn.
  expect(lead(knows(23, 28))).toBe(lead(knows(28)));
});

/** What one army does to another like it, of so many men that none falls. */
function deal(blow: (field: Field, army: Army) => unknown, practice = '0'): number {
  const [army, foe] = ([1, -1] as const).map((dir): Army => ({ ...newGeneral(0, 1, 0, 30, 5), dir, nArmType: 2, nArmsNum: 1e5, soldiers: 1e5, frozen: 0, practice }));
  return Number(blow(new Field([army, foe], () => 0.1), army));
}

test('what a general has practised to resist strikes him half as hard', () => {
  // What magic takes is told below 0, unlike what skills add to an army.
  const blows: [skill: number, blow: (field: Field, army: Army) => unknown][] = [
    [30, (field, army) => -strike(field, { ...army, skills: [5] })[2][0][2]], [40, (field, army) => -strike(field, { ...army, skills: [6] })[2][0][2]],
    [50, (field, army) => callBeast(field, army, 1)[3][0][1]], [60, (field, army) => callBeast(field, army, 36)[3][0][1]],
    [70, (field, army) => strikeTogether(field, army, 1)[3][0][1]], [80, (field, army) => strikeTogether(field, army, 2)[3][0][1]],
  ];
  const shares = blows.map(([skill, blow]) => {
    const [novice, master] = [skill - 1, skill].map((level) => deal(blow, `${level}1`));
    return novice > 0 && Math.round((100 * master) / novice);
  });
  expect(shares).toEqual(blows.map(() => 50));
});

test('whoever has awoken gives up none of his skill for it', () => {
  const [plain, skilled] = [[], [53]].map((skills) => deal((field, army) => strikeTogether(field, { ...army, skills }, 7)[3][0][1]));
  expect(skilled).toBeGreaterThan(3 * plain);
});
