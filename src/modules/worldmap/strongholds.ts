import { ServerConfig } from '../../core/ServerConfig';
import { ByteBuffer } from '../../platform/ByteBuffer';
import { atHost, requestBytes } from '../../platform/http';
import { unzipFile } from '../../platform/zip';
import { Ini_Rules } from '../../rules/Ini_Rules';

export interface Stronghold {
  name: string;
  x: number;
  y: number;
}

export interface Found extends Stronghold {
  dist: number;
}

/** How far from the city is searched, and how many are told of a small, a middle and a large search. */
const searchSize = 200;
const resultSize = [20, 30, 40];

/** Fetches the list of the wild places, by their kinds. */
export async function fetchStrongholds(): Promise<Map<number, Stronghold[]>> {
  const { httpHost } = ServerConfig.instance.serverConfigVo;
  // A server's own settings name it without its scheme.
  const host = /^https?:/.test(httpHost) ? httpHost : atHost(httpHost);
  const list = new ByteBuffer(unzipFile(await requestBytes(`${host}/map.zip`, `?version=${Ini_Rules.ruleConfigXml.mapVersion}`), 'map'));
  const kinds = new Map<number, Stronghold[]>();
  list.readUTF();
  for (let left = list.readShort(); left > 0; left--) {
    const kind = list.readShort();
    const places: Stronghold[] = [];
    for (let more = list.readShort(); more > 0; more--) {
      const name = list.readUTF();
      list.readShort();
      places.push({ name, x: list.readShort(), y: list.readShort() });
    }
    kinds.set(kind, places);
  }
  return kinds;
}

/** The nearest places round a city, by a search of a size from 0 to 2. */
export const search = (places: readonly Stronghold[], city: { nXPos: number; nYPos: number }, size: number): Found[] =>
  places.map((place) => ({ ...place, dist: Math.max(Math.abs(place.x - city.nXPos), Math.abs(place.y - city.nYPos)) }))
    .filter(({ dist }) => dist < searchSize)
    .sort((a, b) => a.dist - b.dist)
    .slice(0, resultSize[size]);
