import { expect, test, vi } from 'vitest';
import { strongholds } from '../../../server/world/strongholds';
import { allPlaces } from '../../../server/world/map';
import { ServerConfig } from '../../core/ServerConfig';
import { fetchStrongholds, search } from './strongholds';

test.each([
  ['https:', 'a', 'https://a'],
  ['http:', 'a', 'http://a'],
  ['https:', 'https://a:8', 'https://a:8'],
])('on a page of %s the list comes from the host "%s", and is read kind by kind', async (protocol, httpHost, host) => {
  vi.stubGlobal('location', { protocol });
  const fetched = vi.spyOn(globalThis, 'fetch').mockResolvedValue(new Response(new Uint8Array(strongholds())));
  ServerConfig.instance.serverConfigVo.httpHost = httpHost;
  const kinds = await fetchStrongholds();
  expect(fetched.mock.lastCall![0]).toBe(`${host}/map.zip`);
  const camps = allPlaces().filter(({ npc }) => npc === 3);
  expect(kinds.get(3)).toEqual(camps.map(({ x, y }) => ({ name: '', x, y })));
});

test('a search finds what is nearer than 200 cells both ways, the nearest first', () => {
  const city = { nXPos: 300, nYPos: 300 };
  const at = (x: number, y: number) => ({ name: `${x}`, x, y });
  expect(search([at(500, 300), at(499, 450), at(301, 298), at(300, 100)], city, 0).map(({ x, dist }) => [x, dist])).toEqual([[301, 2], [499, 199]]);
  const many = Array.from({ length: 50 }, (_, i) => at(300 + i, 300));
  expect([0, 1, 2].map((size) => search(many, city, size).length)).toEqual([20, 30, 40]);
});
