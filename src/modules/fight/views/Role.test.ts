import { expect, test, vi } from 'vitest';
import { resources } from '../../../platform/resources';
import { pretendPage } from '../../../platform/testing/page';
import { Role } from './Role';

test('a man comes with his shadow, and also when his picture cannot be had', async () => {
  pretendPage();
  const arrivals = new Map<string, () => void>();
  vi.spyOn(resources, 'load').mockImplementation((name) => new Promise((resolve) => void arrivals.set(name, () => resolve(undefined))));
  const settle = (): Promise<void> => new Promise((resolve) => void setTimeout(resolve));
  const role = new Role();
  role.setData({ nPic: 1, genId: 0, horseId: 0, dir: 1 });
  role.run();
  await settle();
  // What he will do later waits until everybody stands.
  expect([...arrivals.keys()].sort()).toEqual(['scenRole_m101', 'scenRole_m105', 'scenRole_manShadow']);
  arrivals.get('scenRole_manShadow')!();
  await settle();
  expect(role.visible).toBe(false);
  for (const arrive of arrivals.values()) arrive();
  await settle();
  expect(role.visible).toBe(true);
});
