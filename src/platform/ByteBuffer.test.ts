import { expect, test } from 'vitest';
import { ByteBuffer } from './ByteBuffer';

test('numbers and texts come back as they were written', () => {
  const texts = ['', 'A', '曹操 Cao Cao', 'é\u0800\uffff\ufeff', '😀', '建安'.repeat(40)];
  const data = new ByteBuffer();
  data.writeShort(-2);
  data.writeInt(-70000);
  data.writeFloat(1.5);
  data.writeDouble(Math.PI);
  texts.forEach((text) => data.writeUTF(text));

  const read = new ByteBuffer(data.bytes);
  expect([read.readShort(), read.readInt(), read.readFloat(), read.readDouble()]).toEqual([-2, -70000, 1.5, Math.PI]);
  expect(texts.map(() => read.readUTF())).toEqual(texts);
  expect(() => read.readShort()).toThrow(RangeError);
  expect(() => data.writeUTF('文'.repeat(30000))).toThrow(RangeError);
});

test('a text with broken bytes is read as the platform reads it', () => {
  const broken = Uint8Array.of(0x41, 0xe6, 0x9b, 0x41, 0xe6, 0x9b, 0xb9, 0xe6, 0x9b);
  expect(new ByteBuffer(broken).readText()).toBe(new TextDecoder().decode(broken));
});
