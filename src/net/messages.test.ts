import { expect, test } from 'vitest';
import { loadMessages, schemaFiles } from '../../tools/messages';
import { readRequest, writeReply } from '../../server/wire';
import { ByteBuffer } from '../platform/ByteBuffer';
import { Coding } from './Coding';
import { CodingUtils } from './CodingUtils';
import { inOrder } from './definitions';
import { NetCmd } from './NetCmd';
import type { Server } from './Server';

const messages = await loadMessages();
const { encoding, coding } = schemaFiles(messages);
const client = new Coding(new CodingUtils(encoding, coding));

/** Bytes in hexadecimal, texts between single quotes. */
const bytes = (source: string): Uint8Array =>
  Uint8Array.from([...source.matchAll(/'([^']*)'|([\da-f]{2})/g)].flatMap(([, text, hex]) => (hex ? [parseInt(hex, 16)] : [...new TextEncoder().encode(text)])));

// Written out by hand from the layouts that the servers use.
const requests: [cmd: number, values: Record<string, unknown>, body: string][] = [
  [NetCmd.NET_COMM_USERINFO, { account: '曹操', password: '', phone: 1 }, "0006'曹操' 0000 0001"],
  [NetCmd.NET_COMM_WARROBCAMPAIGN, { user: 258, city: 4196, nTarCityId: -1, arrGens: [7, 8], arrSchemes: [95], nInspire: 0, nSecondCity: 0 }, '00000102 00001064 ffffffff 0002 00000007 00000008 0001 005f 0000 00000000'],
];
const replies: [cmd: number, record: unknown, body: string][] = [
  [
    NetCmd.NET_COMM_CITYINFO,
    { number: 2, arrayCity: [
      { nCityId: 4196, nTerra: 1, nPopulatSpare: 300, nCatellanId: 0, strName: '许昌', strLordsName: '', nKind: 1 },
      { nCityId: 163960, nTerra: -1, nPopulatSpare: 0, nCatellanId: 9, strName: 'B', strLordsName: 'x', nKind: 0 },
    ] },
    "0002 00001064 0001 0000012c 00000000 0006'许昌' 0000 0001 00028078 ffff 00000000 00000009 0001'B' 0001'x' 0000",
  ],
  [
    NetCmd.NET_COMM_EQUIPMENTFORGINGLIST,
    { city: 5, arrNum: 2, arr: [
      { type: 1, arr2Num: 1, arr2: [{ nDBId: 9, nTime: 60, nMatNum: 2 }] },
      { type: 2, arr2Num: 0, arr2: [] },
    ] },
    '00000005 0002 0001 0001 00000009 0000003c 0002 0002 0000',
  ],
  [NetCmd.NET_COMM_TREASURE_SEARCH, { arrNum: 2, arr: ['A', '刘备'] }, "0002 0001'A' 0006'刘备'"],
  [NetCmd.NET_COMM_WELFARE_NEWERCARD, -3, 'fffd'],
];

test.each(requests)('request %i travels as its layout says', (cmd, values, body) => {
  const args = messages.get(cmd)!.request!;
  expect(client.pushObject(cmd, inOrder(args, values))).toEqual(bytes(body));
  expect(readRequest(args, new ByteBuffer(bytes(body)))).toEqual(values);
});

test.each(replies)('reply %i travels as its layout says', (cmd, record, body) => {
  expect(client.getObject(cmd, bytes(body))).toEqual(record);
  const written = new ByteBuffer();
  writeReply(messages.get(cmd)!.reply!, record, written);
  expect(written.bytes).toEqual(bytes(body));
});

test('a general carries an id for each adjutant, and two more numbers while he is one himself', () => {
  const fixed = { strName: '', nPower: 1.5, nExp: 2 };
  const generals = [
    { ...fixed, nId: 1, nHasAdjutant: 5, nAdjArr: [21, -1, 23, -1, -1, -1, -1, -1, -1, -1], nState: 0, nAddNum: 0, nAssistArm: 0 },
    { ...fixed, nId: 2, nHasAdjutant: -1, nAdjArr: Array(10).fill(-1), nState: 3, nAddNum: 40, nAssistArm: 50 },
  ];
  const written = new ByteBuffer();
  writeReply(messages.get(NetCmd.NET_COMM_GENERALINFO)!.reply!, { arrayGeneral: generals }, written);
  // 78 bytes that each of them has, then what only one has.
  expect(written.bytes).toHaveLength(2 + 2 * 78 + 2 * 4 + 2 * 4);
  expect(written.bytes.slice(2 + 76, 2 + 78 + 8)).toEqual(bytes('0005 00000015 00000017'));
  expect(client.getObject(NetCmd.NET_COMM_GENERALINFO, written.bytes)).toMatchObject({ number: 2, arrayGeneral: generals });
});

// Not to be run, but to be compiled: what is sent and heard has the types of its definition.
export function typed(server: Server): void {
  server.send(NetCmd.NET_COMM_WARDISPATCHCAMPAIGN, [1, 2, 3, 2, [4, 5]]);
  // @ts-expect-error The name comes last.
  server.send(NetCmd.NET_COMM_CITYRENAME, [1, 'name', 2]);
  server.addCmdListener(NetCmd.NET_COMM_CITYINFO, ({ number, arrayCity }) => arrayCity[number - 1].strName.trim(), server);
  // @ts-expect-error There is no such field.
  server.addCmdListener(NetCmd.NET_COMM_CITYINFO, ({ cities }) => cities, server);
}
