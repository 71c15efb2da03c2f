/*
 * Checks the routes that InsideMap gives between gates and doors, and compares its door
 * coordinates with the layout in the skin.
 */
import { readFileSync } from 'node:fs';
import { expect, it } from 'vitest';
import { InsideMap } from './InsideMap';

const { arrExit, arrEntrance, ptCross } = InsideMap;

it('leads from gate to gate, to doors, and on a detour back to the same door', () => {
  // In the route calls 0 to 3 are gates and doors count from 4, so 4 is the first entrance and 8
  // the fifth. The third number matters when start and end are the same door: it says where the
  // detour leads.
  const [first, , , , uphill] = arrEntrance;
  const [door, street] = [first.entrance, first.cross];
  expect([
    InsideMap.route(0, 2, 0),
    InsideMap.route(0, 4, 0),
    InsideMap.route(1, 4, 0),
    InsideMap.route(4, 0, 0),
    InsideMap.route(8, 0, 0),
    InsideMap.route(4, 4, 4),
    InsideMap.route(4, 4, 0),
    InsideMap.route(4, 4, 3),
  ]).toEqual([
    [arrExit[0], ptCross, arrExit[2]],
    [arrExit[0], street, door],
    [arrExit[1], ptCross, street, door],
    [door, street, arrExit[0]],
    [uphill.entrance, uphill.cross, ptCross, arrExit[0]],
    [door, street, ptCross, street, door],
    [door, street, arrExit[0], street, door],
    [door, street, ptCross, arrExit[3], ptCross, street, door],
  ]);
});

it('has its doors in the middle of the lands sides', () => {
  const skin = readFileSync(`${import.meta.dirname}/views/InsideView.skin.xml`, 'utf8');
  // The pattern needs part, x and y side by side in this order; otherwise exec gives null and the
  // test throws.
  const placeOf = (part: string): number[] => new RegExp(`part="${part}" x="(\\d+)" y="(\\d+)"`).exec(skin)!.slice(1).map(Number);
  const roads = placeOf('npcGroup1');
  for (const { entrance, buildPos } of arrEntrance) {
    const [x, y] = placeOf(`buildingLand${buildPos + 1}`);
    // Entrances are relative to npcGroup1, so its place is added first. Absolute values let a door
    // lie on any of the four sides.
    expect([Math.abs(entrance.x + roads[0] - x - 100), Math.abs(entrance.y + roads[1] - y - 150)], `land ${buildPos}`).toEqual([50, 25]);
  }
});
