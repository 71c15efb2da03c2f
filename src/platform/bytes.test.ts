import { strFromU8, strToU8, zipSync } from 'fflate';
import { expect, test } from 'vitest';
import { md5, sha256 } from './digest';
import { filesIn, unzipFile } from './zip';

test('digests count the bytes of UTF-8', () => {
  expect(md5('abc')).toBe('900150983cd24fb0d6963f7d28e17f72');
  expect(sha256('abc')).toBe('ba7816bf8f01cfea414140de5dae2223b00361a396177a9cb410ff61f20015ad');
  expect(md5('建安')).toBe('5df2f8369854a3b1cb439c1cd484a984');
});

test('an archive names its files and gives them by path', () => {
  const archive = zipSync({ configs: { 'prop.json': strToU8('{"名":1}') }, 'a.txt': strToU8('') });
  expect(filesIn(archive).map((path) => [path, strFromU8(unzipFile(archive, path))])).toEqual([['configs/prop.json', '{"名":1}'], ['a.txt', '']]);
});
