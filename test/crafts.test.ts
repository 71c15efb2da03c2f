/*
 * Takes one lord through her workshops: paper is made, iron blended, a weapon produced and two
 * hammers melted into one. The file opens a game of its own, and its three tests share the lord,
 * her goods and one page, all set up once before the first. Each test enters a house with visit,
 * chooses goods with pick, and then compares what the page says with what the server holds. Counts
 * are therefore taken as differences from a value read just before the work.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { citiesOf } from '../server/world/cities.ts';
import { enrich, stockOf } from '../server/lords/economy.ts';
import { gain, pieceOf, type Piece } from '../server/lords/equipment.ts';
import { bag } from '../server/lords/estate.ts';
import { buildingsOf } from '../server/lords/works.ts';
import { openGame, type Game, type Player } from './play';

let game: Game;
let player: Player;
let main: Piece;
let sub: Piece;
const LORD = '黄月英';
beforeAll(async () => {
  game = await openGame();
  await game.prepare(LORD);
  enrich(game.lord(LORD));
  // Two pieces of one type, kept as the server's own objects so that the last test can tell which
  // of them stayed. Giving main a force of 36 makes them differ.
  [main, sub] = [1108, 1108].map((type) => gain(game.lord(LORD), type));
  main.nForce = 36;
  player = await game.enter(LORD);
  await player.tap('WelcomeWnd._btnAdopt');
});
afterAll(() => game.close());

const held = (item: number): number => bag(game.lord(LORD)).get(item) ?? 0;
const city = (): number => citiesOf(game.lord(LORD))[0].id;

/** Into one of her houses, to the tab of its work. */
async function visit(type: number): Promise<void> {
  // The server is asked where the house stands and what its id is, so the tests need only know the
  // type. A lord without such a house makes this line fail.
  const { land, id: nDBId } = buildingsOf(game.lord(LORD), city()).find((b) => b.type === type)!;
  await player.open('open_inside', 2, { landId: land, type, nDBId, switch: 1 });
}

/**
 * Takes the first visible entry with that text, so where several match, their order in the tray
 * decides.
 */
const pick = (name: string): Promise<void> => player.page.locator('.tray .item:visible', { hasText: name }).first().click();

test('paper is made, three sheets in a row and no more', async () => {
  await visit(41);
  // A plain number is taken out here, so the stock spent later does not change it and the
  // difference below is the cost of three sheets.
  const { nWood } = stockOf(game.lord(LORD), city());
  for (const places of [1, 2, 3]) {
    await player.tap('ForgeBuilding._btnForge');
    await expect.poll(() => player.page.locator('[data-view="ForgeListItem"] [data-part="_btnCancel"]:visible').count()).toBe(places);
    // What costs something takes a second touch at once for a slip.
    await player.page.waitForTimeout(800);
  }
  await player.tap('ForgeBuilding._btnForge');
  await player.sees('造纸场最多能容纳3个造纸队列。');
  expect(nWood - stockOf(game.lord(LORD), city()).nWood).toBeGreaterThan(10000);
  await player.shot('forge');
  expect(player.errors).toEqual([]);
});

test('iron is blended into better iron, and a weapon is made of it', async () => {
  await visit(45);
  const before = [held(5001), held(5002)];
  await player.tap('BlendBuilding.select_btn');
  await pick('生铁');
  await player.tap('PropVipUseBox._btnOk');
  await player.shot('blend');
  await player.tap('BlendBuilding.produce_btn');
  // The server answers after the tap, so the change is awaited before both goods are counted.
  await expect.poll(() => held(5001)).toBeLessThan(before[0]);
  // Chance decides between two ends: three of 5001 go and one of 5002 comes, or two go and nothing
  // comes.
  expect([[-3, 1], [-2, 0]]).toContainEqual([held(5001) - before[0], held(5002) - before[1]]);
  await player.shot('blended');

  await visit(38);
  await player.tap('ProduceBuildingView.back1');
  // The fourth guide is refused for the level of the house; the choice of the third then shows
  // that the refusal blocks nothing.
  await pick('武器指南4');
  await player.sees('需要建筑等级达到12级');
  await pick('武器指南3');
  await player.tap('Alert._btnYes');
  await player.shot('produce');
  const books = held(5303);
  await player.tap('ProduceBuildingView.produce_btn');
  await player.sees('恭喜您成功合成1个铁戟');
  expect(held(5303)).toBe(books - 1);
  await player.shot('produced');
  expect(player.errors).toEqual([]);
});

test('one hammer melts into another', async () => {
  await visit(49);
  await player.tap('MixEquipView.select_btn');
  await pick('流星锤');
  await player.tap('GeneralEquipInfoWnd.btnOk');
  await player.tap('MixEquipView.select_btn0');
  // Both hammers bear the same name. The checks below need main to have been taken first and sub
  // now, since sub must be gone and main must have nCombine 1.
  await pick('流星锤');
  await player.tap('GeneralEquipInfoWnd.btnOk');
  await player.sees('武力+45');
  await player.tap('MixEquipView.select_btn1');
  await pick('炼化神石');
  await player.sees('90%');
  await player.shot('mix');
  const stones = held(205);
  await player.tap('MixEquipView.produce_btn');
  await expect.poll(() => pieceOf(game.lord(LORD), sub.nId)).toBeUndefined();
  expect(main.nCombine).toBe(1);
  expect(stones - held(205)).toBe(46);
  await player.shot('mixed');
  expect(player.errors).toEqual([]);
});
