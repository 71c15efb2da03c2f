import { expect, test } from 'vitest';
import { ByteBuffer } from '../platform/ByteBuffer';
import { Coding } from './Coding';
import { CodingUtils } from './CodingUtils';

const file = (messages: string): string => `<coding><!--0:String,1:short,2:int,3:number,4:double-->${messages}</coding>`;
const message = (id: number, fields: string): string => `<Message desc="…"><nID>${id}</nID><sc>${fields}</sc></Message>`;

// The files of a running server may hold more than our own build writes.
const coding = new Coding(new CodingUtils(
  file(
    message(60, '<s name="nArg0" type="1" arr="a"/><s name="nArg1" type="1" arrNum="2"/><s name="nArg2" type="2"/>') +
    message(1024, ''),
  ),
  file(
    message(56, '<s name="nReportId" type="2"/><s name="strContent" type="5"/>') +
    message(198,
      '<s name="own" type="1"/><s name="n" type="1" arr="list"/><s name="city" type="1" arrNum="1"/><s name="n1" type="1" arr="arr" arrNum="1"/>' +
      '<s name="type" type="1" arrNum="2"/><s name="n2" type="1" arr="arr2" arrNum="2"/><s name="id" type="1" arrNum="3"/><s name="end" type="1"/>') +
    message(272, '<s name="old" type="1"/>') + message(272, '<s name="new" type="1"/>') +
    message(10000, '<s name="object" type="0"/>'),
  ),
));

const shorts = (...values: number[]): Uint8Array => {
  const data = new ByteBuffer();
  values.forEach((value) => data.writeShort(value));
  return data.bytes;
};

test('requests repeat a group as often as its count says, also one two levels deeper', () => {
  expect(coding.pushObject(60, [2, [7, 8], 9])).toEqual(shorts(2, 7, 8, 0, 9));
  expect(coding.pushObject(60, [0, [], 9])).toEqual(shorts(0, 0, 9));
  expect(coding.pushObject(1024, [])).toHaveLength(0);
  expect(coding.pushObject(5, [1])).toHaveLength(0);
});

test('replies nest, end with a text, are plain values, or have no schema', () => {
  expect(coding.getObject(198, shorts(1, 2, 10, 1, 5, 2, 71, 72, 20, 0, 99))).toEqual({
    own: 1, n: 2, end: 99,
    list: [{ city: 10, n1: 1, arr: [{ type: 5, n2: 2, arr2: [{ id: 71 }, { id: 72 }] }] }, { city: 20, n1: 0, arr: [] }],
  });
  const report = new ByteBuffer();
  report.writeInt(3);
  report.writeText('{战报}'.repeat(20000));
  expect(coding.getObject(56, report.bytes)).toEqual({ nReportId: 3, strContent: '{战报}'.repeat(20000) });
  expect(coding.getObject(272, shorts(4))).toEqual({ new: 4 });
  expect(coding.getObject(10000, Uint8Array.of(0, 1, 65))).toBe('A');
  expect(coding.getObject(424, shorts(4))).toEqual({});
});

test('a body that ends too early is refused', () => {
  expect(() => coding.getObject(198, shorts(1, 2, 10))).toThrow(RangeError);
  expect(() => coding.getObject(10000, Uint8Array.of(0, 9, 65))).toThrow(RangeError);
});
