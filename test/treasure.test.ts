/*
 * Follows one lord through his treasures: he sets a trap on one, then asks who owns others. The
 * page shows the messages, while the lord's bag and treasures on the server show what was really
 * used up. The counts are taken before the window opens, so the final differences cover the whole
 * visit.
 */
import { expect, test } from 'vitest';
import { bag } from '../server/lords/estate.ts';
import { treasuresOf } from '../server/lords/treasures.ts';
import { game } from './game';

test('a lord protects a treasure, and asks who has another', async () => {
  const player = await game.enter('石崇');
  const lord = game.lord('石崇');
  bag(lord).delete(8907);
  // Both kinds must be in the bag at the start, since the counts are used as numbers below.
  const [talismans, traps] = [43, 8914].map((type) => bag(lord).get(type)!);
  await player.page.evaluate(() => (window as any).classOf('WndUtils').closeAllWindow());
  await player.open('open_treasure', 1);
  const treasure = (name: string) => player.page.locator('[data-view="TreasureListItem"]', { hasText: name });

  await treasure('珍珠').waitFor();
  const tops = await player.page.locator('[data-view="TreasureListItem"]').evaluateAll((items) => items.map((item) => item.getBoundingClientRect().top));
  // Items in one row have exactly the same top, so this demands four in the first row.
  expect(tops.filter((top) => top === tops[0])).toHaveLength(4);

  await treasure('珍珠').click();
  await player.tap('TreasureTrapView._btnSubmit');
  await player.sees('请选中一种机关');
  await player.tap('TreasureTrapView._imgProp2');
  await player.shot('treasure-trap');
  await player.tap('TreasureTrapView._btnSubmit');
  await player.sees('安装成功');
  expect(await treasure('珍珠').locator('[data-part="_lblTrap"]').innerText()).toBe('2');
  // The last trap may leave no entry, hence the 0.
  expect([treasuresOf(lord)[0].bLock, bag(lord).get(8914) ?? 0]).toEqual([2, traps - 1]);

  // Who turns away at once has sent nobody.
  await treasure('鸡血石').evaluate((item: HTMLElement) => {
    // Both clicks happen in one call inside the page, so no answer can arrive between opening and
    // closing.
    item.click();
    document.querySelector<HTMLElement>('[data-view="TreasureWatchView"] [data-part="_btnClose"]')!.click();
  });
  await treasure('琥珀').click();
  await player.sees('孙仲谋');
  await player.tap('TreasureWatchView._btnClose');
  await player.shot('treasure');
  await treasure('鸡血石').click();
  await player.sees('暂时无人拥有鸡血石');
  // Two questions were paid for, 琥珀 and the second 鸡血石; the one closed at once cost nothing.
  expect(bag(lord).get(43)).toBe(talismans - 2);
  expect(player.errors).toEqual([]);
});
