import { expect, test, vi } from 'vitest';
import '../../net/testing/server';
import { WndUtils } from '../../core/WndUtils';
import { Server } from '../../net/Server';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { NetPreloadView } from '../../session/NetPreloadView';
import { switchCity } from './switchCity';

vi.spyOn(Ini_Rules, 'ruleGlobalXml', 'get').mockReturnValue({ city: {} } as never);
vi.spyOn(NetPreloadView, 'instance', 'get').mockReturnValue({ show() {}, hide() {} } as never);
vi.spyOn(WndUtils, 'closeAllWindow').mockReturnValue();

test.each([[2, 'until its answers are there'], [4, 'no longer than a silent line deserves']])('whoever leaves a city waits for up to %i questions, %s', (questions) => {
  const asked: number[] = [];
  // Each is answered or given up at once.
  vi.mocked(Server.instance.batch).mockImplementation((list, then) => void (asked.push(list.length), list.length === 1 && then!()));
  vi.spyOn(Server.instance, 'isAsked', 'get').mockImplementation(() => questions === 4 || asked.length < questions);
  switchCity(7);
  expect(asked).toEqual([...Array<number>(questions).fill(1), 15]);
});
