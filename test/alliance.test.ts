import { expect, test } from 'vitest';
import { game } from './game';
import type { Player } from './play';

async function lord(name: string): Promise<Player> {
  const player = await game.enterRich(name);
  await player.show('UnionWnd');
  return player;
}

/** A button in the line of a list that shows a text. */
const press = (player: Player, item: string, shown: string, part: string): Promise<void> =>
  player.page.locator(`[data-view="${item}"]`).filter({ hasText: shown }).locator(`[data-part="${part}"]`).click();

/** Gives a member another rank. */
async function appoint(leader: Player, member: string, rank: string): Promise<void> {
  await press(leader, 'UnionMemberManagementItem', member, 'btnChange');
  await leader.tap('UnionMemberAuthorityWnd.comboAuthority');
  await leader.page.locator('.drop .item').filter({ hasText: rank }).click();
  await leader.tap('UnionMemberAuthorityWnd.btnChange');
}

test('an alliance is founded, wins a member who gives and rises, and puts him out', async () => {
  const [liu, cao] = [await lord('刘备'), await lord('曹操')];
  await liu.tap('UnionWnd.btnUnionCreate');
  await liu.type('UnionCreateWnd.txtName', '桃园');
  await liu.tap('UnionCreateWnd.btnCreat');
  await expect.poll(() => liu.text('UnionWnd.lblLeader')).toBe('刘备');
  // Nobody else gets its name, and that is no good news.
  await cao.tap('UnionWnd.btnUnionCreate');
  await cao.type('UnionCreateWnd.txtName', '桃园');
  await cao.tap('UnionCreateWnd.btnCreat');
  await cao.page.locator('.hint > .refusal', { hasText: '您输入的联盟名称已经存在。' }).waitFor();

  await liu.show('UnionInviteWnd');
  await liu.type('UnionInviteWnd.txtName', '曹操');
  await liu.tap('UnionInviteWnd.btnInvite');
  await expect.poll(() => liu.text('UnionInviteItem.colInviteFrom')).toBe('刘备');
  await cao.show('UnionWnd');
  await press(cao, 'UnionMainReceivedItem', '桃园', 'btnReceived');
  await expect.poll(() => cao.text('UnionWnd.lblMember')).toMatch(/^2\//);

  await cao.tap('UnionWnd.btnScience');
  await cao.tap('UnionScienceWnd.btnMax');
  await cao.tap('UnionScienceWnd.btnDonate');
  await expect.poll(() => cao.text('UnionScienceDonateItem.colDonated')).toBe('1000000');
  await cao.sees('正在升级');

  await liu.show('UnionMemberManagementWnd');
  await appoint(liu, '曹操', '副盟主');
  await cao.sees('您现在是【桃园】联盟的副盟主！');
  await cao.tap('Alert._btnYes');
  await appoint(liu, '曹操', '盟友');
  await cao.sees('您现在是【桃园】联盟的盟友！');
  const office = liu.page.locator('[data-view="UnionMemberManagementItem"]', { hasText: '曹操' }).locator('[data-part="colUnionLv"]');
  await expect.poll(() => office.evaluate((seal) => getComputedStyle(seal).backgroundImage)).toBe('none');
  await cao.tap('Alert._btnYes');

  // Who is put out is told so, and the rooms of the alliance close before him.
  await press(liu, 'UnionMemberManagementItem', '曹操', 'btnChange');
  await liu.tap('UnionMemberAuthorityWnd.btnFire');
  await liu.tap('Alert._btnYes');
  await cao.sees('您被开除出联盟【桃园】！');
  await expect.poll(() => cao.find('UnionScienceWnd').count()).toBe(0);
  await cao.sees('UnionWnd.btnUnionCreate');

  await liu.show('UnionEventWnd');
  await liu.sees('曹操加入了联盟。');

  // Beside its lists hangs the banner that it has now.
  await liu.show('UnionInviteWnd');
  await expect.poll(() => liu.text('UnionInviteWnd.lblSign')).toBe('桃');
  await liu.show('UnionManagementWnd');
  await liu.tap('UnionManagementWnd.btnIntro');
  // What he has begun to write waits for him, until it went out.
  await liu.type('UnionIntroWnd.txtNotice', '今夜出征');
  await liu.page.keyboard.press('Escape');
  await liu.tap('UnionManagementWnd.btnIntro');
  expect(await liu.find('UnionIntroWnd.txtNotice').inputValue()).toBe('今夜出征');
  await liu.type('UnionIntroWnd.txtName', '蜀汉');
  await liu.tap('UnionIntroWnd.btnOk');
  await liu.show('UnionInviteWnd');
  await expect.poll(() => liu.text('UnionInviteWnd.lblSign')).toBe('蜀');
  expect(await liu.page.evaluate(() => (window as any).classOf('UnionDataCache').instance.unsent)).toEqual({});
  expect([...liu.errors, ...cao.errors]).toEqual([]);
});
