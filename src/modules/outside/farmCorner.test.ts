import { readFileSync } from 'node:fs';
import { expect, it } from 'vitest';
import farmCorner from '../../../data/rules/farmCorner.ts';

it('leads from the gate to every field, where it stands on the view', () => {
  const skin = readFileSync(`${import.meta.dirname}/views/OutSideView.skin.xml`, 'utf8');
  const points = farmCorner.map(({ $ }) => $);
  const byName = new Map(points.map((point) => [point.name, point]));
  const fields = points.filter((point) => point.imgX !== undefined);
  expect(fields.map(({ imgX, imgY }) => Number(new RegExp(`buildingLand(\\d+)" x="${imgX}" y="${imgY}"`).exec(skin)?.[1]))).toEqual(fields.map((_, i) => i + 1));

  const farms = fields.filter(({ parent }) => parent);
  expect(farms).toHaveLength(30);
  for (let point of farms) {
    for (; point.parent; point = byName.get(point.parent)!) {
      const next = byName.get(point.parent)!;
      expect(Math.abs((point.x - next.x) / (point.y - next.y)), `${point.name} to ${next.name}`).toBeCloseTo(2);
    }
    expect(point.name).toBe('gate');
  }
});
