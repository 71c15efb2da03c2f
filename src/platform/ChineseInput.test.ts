import { expect, test } from 'vitest';
import { ChineseInput } from './ChineseInput';

const input = new ChineseInput();

test('letters bring the characters with that sound, the common ones first', () => {
  expect(input.lookUp('ni')).toMatch(/^你呢/);
  expect(input.lookUp('Shi')).toMatch(/^是/);
  expect([input.lookUp('xing'), input.lookUp('hang')].every((found) => found.includes('行'))).toBe(true);
  expect(input.lookUp('nv')).toMatch(/^女/);
  expect(input.lookUp('yu')).toContain('彧');
  // Not spoken to the end yet.
  expect(input.lookUp('zh')).toMatch(/^这/);
  expect(['', 'nih', 'i', '你'].map((latin) => input.lookUp(latin))).toEqual(['', '', '', '']);
});
