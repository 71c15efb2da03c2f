import { zipSync } from 'fflate';
import { ByteBuffer } from '../../src/platform/ByteBuffer.ts';
import { allPlaces, type Place } from './map.ts';

let archive: Buffer | undefined;

/** The list of all wild places, by their kinds, in which the client searches. */
export function strongholds(): Buffer {
  if (archive) return archive;
  const wild = new Map<number, Place[]>();
  for (const place of allPlaces()) if (place.npc > 0) wild.set(place.npc, [...(wild.get(place.npc) ?? []), place]);
  const list = new ByteBuffer();
  list.writeUTF('1');
  list.writeShort(wild.size);
  for (const [kind, places] of wild) {
    list.writeShort(kind);
    list.writeShort(places.length);
    for (const { x, y } of places) {
      list.writeUTF('');
      list.writeShort(0);
      list.writeShort(x);
      list.writeShort(y);
    }
  }
  return (archive = Buffer.from(zipSync({ map: list.bytes })));
}
