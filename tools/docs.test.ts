/*
 * Compares the folders in `src/modules` with the table in `docs/modules.md`, where each needs a
 * cell with its name in backticks.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { expect, test } from 'vitest';

test('every module has its line in the list of modules', () => {
  const list = readFileSync('docs/modules.md', 'utf8');
  expect(readdirSync('src/modules').filter((folder) => !list.includes(`| \`${folder}\` |`))).toEqual([]);
});
