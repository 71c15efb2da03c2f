import { expect, it, vi } from 'vitest';
import { GEventDispatcher } from '../../core/GEventDispatcher';
import { TimerManager } from '../../core/TimerManager';
import { GameLoop } from '../../models/GameLoop';
import { lightContest, litContests } from './contestDots';
import { OperatorDefine } from './OperatorDefine';
import { OperatorEventType } from './OperatorEventType';

it('puts the dots out one look after the last announcement, and the one on the hall with the last of them', () => {
  const { btnJuntuan, btnLingshou, btnZhengting } = OperatorDefine.button;
  const open = new Set<string>([btnJuntuan, btnLingshou]);
  for (const button of open) GameLoop.openContests.set(button, () => open.has(button));
  const hidden: string[] = [];
  GEventDispatcher.instance.addEventListener(OperatorEventType.OPERATOR_HIDE_RED, (button) => hidden.push(button), hidden);
  const looks = vi.spyOn(TimerManager.instance, 'doLoop');
  lightContest(btnJuntuan);
  lightContest(btnLingshou);
  const [[, look], [period]] = [looks.mock.calls[0], looks.mock.calls[1]];
  expect(period).toBe(1_800_000);

  open.delete(btnLingshou);
  look();
  expect([hidden, [...litContests]]).toEqual([[btnLingshou], [btnJuntuan]]);
  open.clear();
  look();
  expect(hidden).toEqual([btnLingshou, btnJuntuan, btnZhengting]);
  expect(TimerManager.instance.hasTimer(litContests, look)).toBe(false);
});
