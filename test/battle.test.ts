import { expect, test } from 'vitest';
import { fight } from '../server/war/battle.ts';
import { battleReport, fileReport, reportsOf } from '../server/war/reports.ts';
import { wildArmy } from '../server/war/wild.ts';
import { game } from './game';
import type { Player } from './play';

const way = { from: '张角', source: 1, target: 2 };
const subjects = (player: Player): Promise<string[]> => player.page.locator('[data-view="ReportListItem"] [data-part="colName"]').allInnerTexts();

test('a lord reads his reports, watches a battle twice, and throws the reports away', async () => {
  const player = await game.enter('刘备');
  const reports = reportsOf(game.lord('刘备'));
  const wars = reports.filter(({ kind }) => kind === 1);
  await player.show('ReportWnd');
  await expect.poll(() => subjects(player)).toEqual(reports.filter(({ read }) => !read).map(({ subject }) => subject));
  await player.tap('侦察');
  await player.tap('查看');
  expect(await player.text('ReportDetailWnd.taContent')).toBe('城中约有三千人马，守备松懈。');
  // A page that comes in the clear has no clipboard of its own.
  await player.page.evaluate(() => Object.defineProperty(navigator, 'clipboard', { value: undefined }));
  await Promise.all([player.sees('复制文本成功'), player.find('ReportDetailWnd._scroller').click({ delay: 600 })]);
  await player.tap('ReportDetailWnd.btnClose');

  await player.tap('战争');
  await player.tap('观战');
  // The armies give way to their generals, whose names and bars can go.
  const shown = (what: string): Promise<boolean> => player.page.locator(`.fight-plate ${what}`).first().isVisible();
  await expect.poll(() => shown('.label')).toBe(true);
  // Neither the battle nor its result ends by itself while he looks.
  await player.page.evaluate(() => {
    const { classOf } = window as any;
    classOf('FightConst').getInstance().boutGap = 1e7;
    classOf('FightResultWnd').prototype.countDown = () => {};
  });
  expect(await shown('.blood-bar')).toBe(false);
  // The pointer learns how many soldiers an army has. Their general does not tell.
  const tips = async (): Promise<number> => {
    await player.page.locator('.fight-plate').first().hover({ force: true });
    return player.find('ArmyInfoTip').count();
  };
  await expect.poll(tips).toBe(1);
  await player.tap('FightUILayer._btnChange');
  await expect.poll(() => shown('.blood-bar')).toBe(true);
  expect(await tips()).toBe(0);
  await player.tap('FightUILayer.chkBlood');
  await player.tap('FightUILayer.chkName');
  expect([await shown('.blood-bar'), await shown('.label')]).toEqual([false, false]);
  // The battle covers the mailbox: this does not tick the report beneath, which he will throw away later.
  const { x, y } = (await player.find('ReportListItem.btnBox').boundingBox())!;
  await player.page.mouse.click(x + 5, y + 5);
  await player.tap('FightUILayer._btnResult');
  const losses = await player.text('FightResultWnd.youHarm');
  expect(Number(losses)).toBeGreaterThan(0);
  await player.tap('FightResultWnd.rePlay');
  await player.tap('FightUILayer._btnResult');
  expect(await player.text('FightResultWnd.youHarm')).toBe(losses);
  await player.tap('FightResultWnd.btnback');

  await player.find('ReportListItem.btnBox').click();
  await player.tap('ReportWnd.btnDelete');
  await expect.poll(() => subjects(player)).toEqual([wars[1].subject]);
  await player.tap('ReportWnd.btnDeleteAll');
  await player.sees('暂无战报');
  expect(player.errors).toEqual([]);
});

test('battles play by themselves one after another, and a damaged report holds nothing up', async () => {
  const player = await game.enter('曹操');
  const lord = game.lord('曹操');
  const armies = [wildArmy('黄巾8', 14), wildArmy('曹操', 14)] as const;
  const outcome = fight(...armies);
  const [first, damaged] = [6, 7].map((strength) => battleReport(wildArmy(`黄巾${strength}`, 30), wildArmy('曹操', strength), way));
  const last = battleReport(...armies, way, [outcome.battle]);
  damaged.battle = damaged.battle.slice(0, 500);
  for (const report of [first, damaged, last]) fileReport(lord, report);
  await player.sees('攻方：黄巾6');
  // The keys are the battle's, and not those of the welcome that lies beneath.
  expect(await player.page.evaluate(() => (document.activeElement as HTMLElement).dataset.part)).toBe('_btnResult');
  await player.endBattle();
  await player.sees('这份战报残缺');
  await player.sees('攻方：黄巾8');
  // He does nothing: the battle ends as the server fought it, and its result goes by itself.
  await player.find('FightResultWnd').waitFor({ timeout: 120_000 });
  const left = await player.page.evaluate(() => (window as any).classOf('FightDataCache').instance.armyCurNumMap as Record<string, number>);
  expect(left).toMatchObject(Object.fromEntries(outcome.left));
  // A finger that was on its way to the result finds nothing; the next one touches what lay beneath.
  const begun = await player.page.evaluate(async () => {
    const { x, y } = document.querySelector('[data-view=FightResultWnd] [data-part=btnback]')!.getBoundingClientRect();
    const touches: string[] = [];
    (window as any).classOf('StageManager').instance.stage.on('begin', () => touches.push('begin'));
    const touch = () => document.elementFromPoint(x, y)!.dispatchEvent(new PointerEvent('pointerdown', { clientX: x, clientY: y, bubbles: true }));
    await new Promise<void>((gone) => {
      new MutationObserver(() => document.querySelector('[data-view=FightScene]') || gone()).observe(document, { childList: true, subtree: true });
    });
    const begun: number[] = [];
    for (const wait of [0, 800, 500]) {
      await new Promise((later) => setTimeout(later, wait));
      touch();
      begun.push(touches.length);
    }
    return begun;
  });
  expect(begun).toEqual([0, 0, 1]);
  // The map has its own music back.
  expect(await player.page.evaluate(() => (window as any).classOf('MusicPlayer')._currentSong)).toBe('mapBgm');
  expect(player.errors).toEqual([]);
});
