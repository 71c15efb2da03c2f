import { expect, test, vi } from 'vitest';
import { LangPack2 } from '../../rules/LangPack2';
import { priceInWords } from './raising';
import { anyBeasts, PITCH, Reel } from './reel';

test('both reels slow down from picture to picture and rest on the beast that was won', () => {
  const types = anyBeasts(30);
  expect([new Set(types).size, Math.min(...types) >= 1, Math.max(...types) <= 31]).toEqual([30, true, true]);
  for (const direction of [1, -1] as const) {
    const reel = new Reel([1, 2, 3, 4], direction);
    const run = (steps: number): void => {
      for (let i = 0; i < steps && !reel.resting; i++) reel.step();
    };
    reel.roll(types, 30);
    run(200);
    reel.roll(types, 99);
    expect(reel.speed).toBe(30 * direction);
    reel.stop(77);
    let steps = 0;
    for (; !reel.resting; steps++) reel.step();
    // About a quarter of a minute.
    expect(steps).toBeGreaterThan(880);
    expect(steps).toBeLessThan(950);
    expect(reel.pictures.map(({ y }) => y * direction + 0)).toEqual([0, -PITCH, -2 * PITCH, -3 * PITCH].map((y) => y + 0));
    expect(reel.pictures[0].type).toBe(77);
    reel.roll([5], 30);
    expect(reel.speed).toBe(30 * direction);
  }
});

test('what a level costs is told, and how long his own training takes then', () => {
  vi.spyOn(LangPack2, 'sentence').mockImplementation((key, ...args) => (key.startsWith('Time') ? `${args[0]}:` : `${key}(${args.join()})`));
  const cost = { gold: 1, exp: 300 };
  expect([
    priceInWords({ ...cost, items: [] }, { nExp: 1000, nRestTime: 0 }),
    priceInWords({ ...cost, items: [{ type: 121, num: 4 }] }, { nExp: 1000, nRestTime: 60 }),
  ]).toEqual(['CommandingRoomUI_Upgrade_5(700)', 'CommandingRoomUI_Upgrade_7(4,700)CommandingRoomUI_Upgrade_1(11:0:)']);
});
