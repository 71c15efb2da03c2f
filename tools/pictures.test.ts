import { readdirSync } from 'node:fs';
import { expect, test } from 'vitest';
import props from '../data/rules/prop.ts';
import items from '../theme/draw/families/items.ts';
import { render, type Family } from '../theme/draw/family.ts';

const folder = new URL('../theme/draw/families/', import.meta.url);
const families = readdirSync(folder).filter((file) => file.endsWith('.ts'));

test('every picture is drawn whole and has a name of its own', async () => {
  const owners = new Map<string, string>();
  for (const file of families) {
    const family: Family = (await import(new URL(file, folder).href)).default;
    for (const [name, picture] of Object.entries(family)) {
      expect(owners.get(name), `${name} is drawn in ${file} too`).toBeUndefined();
      owners.set(name, file);
      const { svg } = render(picture);
      expect(svg, name).not.toMatch(/NaN|undefined|null|\[object/);
      expect(svg.match(/<g[ >]/g)?.length ?? 0, name).toBe(svg.match(/<\/g>/g)?.length ?? 0);
    }
  }
});

test('every item of the rule table has its picture', () => {
  expect(props.filter(({ nPic }) => !items[`prop_${nPic}`]).map(({ strName }) => strName)).toEqual([]);
});
