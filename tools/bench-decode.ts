/** How long the client takes to read its longest reply, the world map. `npx tsx tools/bench-decode.ts` */
import { writeReply } from '../server/wire.ts';
import { Coding } from '../src/net/Coding.ts';
import { CodingUtils } from '../src/net/CodingUtils.ts';
import { NetCmd } from '../src/net/NetCmd.ts';
import { ByteBuffer } from '../src/platform/ByteBuffer.ts';
import { loadMessages, schemaFiles } from './messages.ts';

const messages = await loadMessages();
/**
 * Reader and writer are both made from the same messages, so the bytes that writeReply lays down
 * below follow the schemas the client reads by.
 */
const { encoding, coding } = schemaFiles(messages);
const client = new Coding(new CodingUtils(encoding, coding));

// A quarter of the cells holds a city.
const arrayCell = Array.from({ length: 2232 }, (_, i) =>
  i % 4 ? { xPos: i % 62, yPos: i / 62, nUnionId: -1 } : { xPos: i % 62, yPos: i / 62, strCityName: `新城${i}`, strOwnerName: '曹孟德', nMark: i * 1.5, strUnionName: '天下' });
const body = new ByteBuffer();
writeReply(messages.get(NetCmd.NET_COMM_MAPDATA)!.reply!, { arrayCell }, body);
const { bytes } = body;

/**
 * The same bytes are read 300 times, so the runs differ only in time.
 */
const times = Array.from({ length: 300 }, () => {
  const start = performance.now();
  client.getObject(NetCmd.NET_COMM_MAPDATA, bytes);
  return performance.now() - start;
});
/**
 * Taken before the sort, which reorders the list in place; the first run also bears the cost of
 * code that has not yet been warmed up.
 */
const [first] = times;
times.sort((a, b) => a - b);
console.log(`${arrayCell.length} cells, ${bytes.length} bytes: first ${first.toFixed(1)} ms, best ${times[0].toFixed(2)} ms, median ${times[150].toFixed(2)} ms`);
