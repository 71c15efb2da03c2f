import { expect, test, vi } from 'vitest';
import { GlobalModel } from '../core/GlobalModel';
import { DebugPlatform } from '../platform/DebugPlatform';
import { hostPlatform } from '../platform/host';
import { resources } from '../platform/resources';
import { Language } from './Language';

vi.spyOn(resources, 'urlOf').mockImplementation((name) => `${name}.svg`);

test('what a page has brought to share with stays, and gets one of the texts with a picture', () => {
  expect(GlobalModel.instance.canShare).toBe(false);
  expect(hostPlatform()).toBeInstanceOf(DebugPlatform);
  const share = vi.fn();
  vi.stubGlobal('platform', { share });
  Language.config([1, 2, 3, 4, 5].map((n) => `lang2001${n} = 来${n}`).join('\n'));
  const done = (): void => {};
  for (let i = 0; i < 200; i++) GlobalModel.instance.share(done, 'owner');
  expect(GlobalModel.instance.canShare).toBe(true);
  const [texts, pictures] = [0, 1].map((i) => [...new Set(share.mock.calls.map((call) => call[i]))].sort());
  expect(texts).toEqual(['来1', '来2', '来3', '来4', '来5']);
  expect(pictures).toEqual([1, 2, 3, 4, 5, 6].map((n) => `pic_mid_${n}_jpg.svg`));
  expect(share.mock.calls[0].slice(2)).toEqual([done, 'owner']);
});
