/*
 * Encodes one world map reply with the server's own writeReply, then times the client's Coding as
 * it decodes the same bytes 300 times. Writer and reader both take their layout from the same
 * loaded messages, and the writing stays outside the measured time.
 */
import { writeReply } from '../../server/wire.ts';
import { Coding } from '../../src/net/Coding.ts';
import { CodingUtils } from '../../src/net/CodingUtils.ts';
import { NetCmd } from '../../src/net/NetCmd.ts';
import { ByteBuffer } from '../../src/platform/ByteBuffer.ts';
import { loadMessages, schemaFiles } from '../../tools/messages.ts';
import type { Row } from './bench.ts';

/** How long the client takes to read its longest reply, the world map. */
export async function readingTheMap(): Promise<Row> {
  const messages = await loadMessages();
  const { encoding, coding } = schemaFiles(messages);
  const client = new Coding(new CodingUtils(encoding, coding));

  // A quarter of the cells holds a city.
  const arrayCell = Array.from({ length: 2232 }, (_, i) => {
    const cell = { xPos: i % 62, yPos: i / 62 };
    return i % 4 ? { ...cell, nUnionId: -1 } : { ...cell, strCityName: `新城${i}`, strOwnerName: '曹孟德', nMark: i * 1.5, strUnionName: '天下' };
  });
  const body = new ByteBuffer();
  writeReply(messages.get(NetCmd.NET_COMM_MAPDATA)!.reply!, { arrayCell }, body);
  const { bytes } = body;

  const times = Array.from({ length: 300 }, () => {
    const from = performance.now();
    client.getObject(NetCmd.NET_COMM_MAPDATA, bytes);
    return performance.now() - from;
  });
  // Of 300 sorted times, index 150 is the upper of the two in the middle, so a few slow runs, such
  // as the first ones before the engine has warmed up, hardly shift the result.
  return { name: `a map of ${arrayCell.length} cells is read (ms)`, ours: times.sort((a, b) => a - b)[150], limit: 2 };
}
