import { expect, test } from 'vitest';
import { enrich } from '../server/lords/economy.ts';
import { generalsOf } from '../server/lords/estate.ts';
import { game } from './game.ts';

test('a general awakens at the third attempt at the latest, and gets another horse and another adjutant', async () => {
  const lord = '姜伯约';
  await game.prepare(lord);
  enrich(game.lord(lord));
  const he = generalsOf(game.lord(lord)).find(({ nType }) => nType === 34)!;
  Object.assign(he, { nStar: 9, nAwakenLevel: 5, nAwakenNum: 0, nArmType: 0, nArmsNum: 0 });
  const player = await game.enter(lord);
  await player.tap('WelcomeWnd._btnAdopt');
  const bead = (view: string, at: number) => player.find(view).locator('.bead').nth(at);
  const slot = (view: string, at: number) => bead(view, at).innerText();

  await player.tap('OperatorBottomView.btnWujiang');
  await player.page.locator('[data-view="GeneralPositionItem"]:visible', { hasText: he.strName }).first().click();
  await player.tap('GeneralWnd.btnAwake');
  expect(await slot('AwakeScene.horseView', 0)).toBe('六');
  for (let attempt = 1; he.nAwakenLevel < 6; attempt++) {
    expect(attempt).toBeLessThan(4);
    const [level, failures] = [he.nAwakenLevel, he.nAwakenNum];
    await player.tap('AwakeScene.btnAwake');
    await player.page.keyboard.press('Enter');
    await expect.poll(() => [he.nAwakenLevel, he.nAwakenNum]).not.toEqual([level, failures]);
    await player.sees(`AwakeSuccessView.${he.nAwakenLevel > level ? 'success' : 'fail'}`);
    await player.shot(`awake-${he.nAwakenLevel > level ? 'success' : 'fail'}`);
  }
  expect(await slot('AwakeScene.horseView', 0)).toBe('坐骑');

  await bead('AwakeScene.horseView', 0).click();
  await player.tap('TrayItem');
  await player.tap('HorseInfoWnd.btnOk');
  await expect.poll(() => slot('AwakeScene.horseView', 0)).not.toBe('坐骑');

  await bead('AwakeScene.adjutantView', 0).click();
  await player.tap('AdjutantSelectWnd._list');
  await player.tap('AdjutantSelectWnd.btnOk');
  await expect.poll(() => he.nAdjArr[5]).toBeGreaterThan(0);
  await player.shot('awake');
  // Whoever serves is neither dismissed nor sent to a match, nor does he rise, until he has left his post.
  await expect.poll(() => player.page.evaluate((id) => (window as any).classOf('GeneralArrModel').getGeneralById(id).nAdjutantFlag, he.nAdjArr[5])).toBe(1);
  await player.page.evaluate((id) => (window as any).classOf('GeneralDataCache').instance.addCurrentGeneral(id), he.nAdjArr[5]);
  await player.show('GeneralWnd');
  const off = ['btnMatch', 'btnDismiss', 'btnFly', 'btnSkill'].map((button) => player.find(`GeneralWnd.${button}`).isDisabled());
  expect(await Promise.all(off)).toEqual([true, true, true, false]);
  await player.page.keyboard.press('Escape');
  await bead('AwakeScene.adjutantView', 0).click();
  await player.tap('AwakeAdjutantWnd.btnOk');
  await player.tap('Alert._btnYes');
  await expect.poll(() => he.nAdjArr[5]).toBe(-1);
  expect(player.errors).toEqual([]);
});
