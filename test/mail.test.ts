import { expect, test } from 'vitest';
import { battleReport, fileReport } from '../server/war/reports.ts';
import { wildArmy } from '../server/war/wild.ts';
import { tellNames } from '../server/world/shown.ts';
import { game } from './game';
import type { Player } from './play';

async function lord(name: string): Promise<Player> {
  const player = await game.enterRich(name);
  await player.tap('信件');
  return player;
}
const all = (player: Player, part: string): Promise<string[]> => player.page.locator(`[data-part="${part}"]:visible`).allInnerTexts();

const turnTo = (player: Player, tab: string): Promise<void> => player.page.locator('[data-view="MailWnd"] .tab', { hasText: tab }).click();

test('two lords write to each other', async () => {
  const [liu, cao] = [await lord('刘备'), await lord('曹操')];
  await turnTo(cao, '玩家');
  await liu.tap('MailWnd.btnWriteMail');
  await liu.sees('MailWriteWnd');
  const { keyboard } = liu.page;
  for (const text of ['曹草', '煮酒', '<b>天下英雄</b>，唯使君与操耳。']) {
    await keyboard.type(text);
    await keyboard.press('Tab');
  }
  await liu.tap('MailWriteWnd.btnSend');
  await liu.sees('收信人名称不存在。');
  await liu.tap('MailWnd.btnWriteMail');
  await liu.sees('MailWriteWnd');
  await keyboard.type('曹操 ');
  await liu.tap('MailWriteWnd.btnSend');
  await liu.sees('信件已成功发出。');
  // What went out doesn't come back; what a touch beside the sheet has put away does.
  await liu.tap('MailWnd.btnWriteMail');
  expect(await liu.find('MailWriteWnd.txtTitle').inputValue()).toBe('');
  await liu.type('MailWriteWnd.taContent', '明公');
  await liu.page.mouse.click(20, 300);
  await expect.poll(() => liu.find('MailWriteWnd').count()).toBe(0);
  await liu.tap('MailWnd.btnWriteMail');
  expect(await liu.find('MailWriteWnd.taContent').inputValue()).toBe('明公');
  await keyboard.press('Escape');
  await cao.sees('OperatorRedView.redMail');
  await expect.poll(async () => (await all(cao, 'colName'))[0]).toBe('煮酒');
  await cao.tap('MailItem.btnOperate');
  await cao.sees('<b>天下英雄</b>，唯使君与操耳。');
  expect(await cao.text('MailDetailWnd.lblPos')).toMatch(/^\(\d+,\d+\)$/);
  await cao.tap('MailDetailWnd.btnReply');
  expect(await cao.find('MailWriteWnd.txtTar').inputValue()).toBe('刘备');
  // A battle comes while he writes, and his next word does not skip it.
  await cao.find('MailWriteWnd.taContent').click();
  fileReport(game.lord('曹操'), battleReport(wildArmy('黄巾8', 14), wildArmy('曹操', 14), { from: '张角', source: 1, target: 2 }));
  await cao.sees('FightScene');
  await cao.page.keyboard.type('雷 声 ');
  expect(await cao.find('FightResultWnd').isVisible()).toBe(false);
  await cao.endBattle();
  await cao.tap('MailWriteWnd.btnSend');
  await cao.sees('信件已成功发出。');
  // He answers somebody who has gone, and throws away the letter that comes back.
  for (const text of ['孤亦知之', '', '孤亦知之']) {
    await cao.show('MailWriteWnd', { tar: '曹草' });
    expect(await cao.find('MailWriteWnd.txtTar').inputValue()).toBe('曹草');
    for (const part of ['taContent', ...(text ? [] : ['txtTar'])]) await cao.type(`MailWriteWnd.${part}`, text);
    if (!text) await cao.page.keyboard.press('Escape');
    else await cao.tap('MailWriteWnd.btnSend');
  }
  await cao.tap('MailDetailWnd.btnClose');

  // The page that he has emptied by half shows what is left.
  const titles = await all(cao, 'colName');
  // He ticks two letters, and spares the second after all.
  for (const i of [0, 1, 1]) await cao.page.locator('[data-part="btnBox"]:visible').nth(i).click();
  // Somebody takes a new name meanwhile, and the letters come anew.
  tellNames();
  await cao.tap('MailWnd.btnDelete');
  await expect.poll(async () => (await all(cao, 'colName'))[0]).toBe(titles[1]);

  await turnTo(cao, '好友');
  await cao.type('MailWnd.txtFriend', '曹操');
  await cao.tap('MailWnd.btnAddFried');
  await cao.sees('不能把自己添加为好友哦。');
  await cao.type('MailWnd.txtFriend', '刘备');
  await cao.tap('MailWnd.btnAddFried');
  await expect.poll(async () => (await all(cao, 'colName'))[0]).toBe('刘备');
  await cao.tap('FriendItem.btnRemark');
  await cao.sees('FriendRemarkWnd');
  await cao.page.keyboard.type('英');
  // Keys with which his input method ends, as Safari tells them.
  for (const key of ['Enter', 'Escape']) await cao.find('FriendRemarkWnd.strRemark').dispatchEvent('keydown', { key, keyCode: 229 });
  await cao.page.keyboard.type('雄');
  await cao.page.keyboard.press('Enter');
  await expect.poll(async () => (await all(cao, 'colRemarks'))[0]).toBe('英雄');
  expect([...liu.errors, ...cao.errors]).toEqual([]);
});
