/*
 * Follows generals through hiring, training, arming and placing, and compares the windows with the
 * server's own records. The first test walks one newcomer through the whole course, where each
 * stage needs the one before it. The second lets the clock run while nobody is logged in, and the
 * third changes levels in the browser alone to see whether open windows redraw.
 */
import { expect, test } from 'vitest';
import { citiesOf } from '../server/world/cities.ts';
import { now, passTime } from '../server/world/clock.ts';
import { enrich } from '../server/lords/economy.ts';
import { generalsOf } from '../server/lords/estate.ts';
import { offer } from '../server/lords/tavern.ts';
import { buildingsOf } from '../server/lords/works.ts';
import { game } from './game.ts';
import type { Player } from './play.ts';

/** The entry of a view that shows a text. */
const entry = (player: Player, view: string, text: string) => player.page.locator(`[data-view="${view}"]:visible`, { hasText: text }).first();

test('a guest of the tavern becomes a general: he trains, arms himself, takes his place and gets soldiers', async () => {
  const lord = '孙伯符';
  await game.prepare(lord);
  enrich(game.lord(lord));
  // Somebody whom he has not won over yet.
  offer(game.lord(lord), 25);
  const player = await game.enter(lord);
  await player.tap('WelcomeWnd._btnAdopt');
  const [{ id }] = citiesOf(game.lord(lord));
  const { land, id: nDBId } = buildingsOf(game.lord(lord), id).find(({ type }) => type === 18)!;
  await player.open('open_inside', 2, { landId: land, type: 18, nDBId, switch: 1 });
  // The name is read before the hiring, as it is the one thing by which he can be found again
  // among the lord's generals.
  const name = await player.text('WineBarListItem._label1');
  await player.tap('WineBarListItem._btnEmploy');
  // A function rather than a value: he is not in the list until the server has hired him, and each
  // later call reads his present state.
  const he = () => generalsOf(game.lord(lord)).find(({ strName }) => strName === name)!;
  await expect.poll(he).toBeTruthy();
  await player.page.keyboard.press('Escape');

  await player.tap('OperatorBottomView.btnWujiang');
  await entry(player, 'GeneralPositionItem', name).click();
  await player.tap('GeneralWnd.btnLevel');
  await player.sees('GeneralWnd.waiting');
  // The first tap started the training; this one opens the tray with the means to hurry it.
  await player.tap('GeneralWnd.btnLevel');
  await entry(player, 'TrayItem', '小神丹').click();
  await player.tap('SpeedUpConfirmWnd._btnOk');
  await expect.poll(() => player.text('GeneralWnd.lblName')).toBe(`${name} 2级`);

  await player.tap('GeneralWnd._horse');
  const strength = await player.text('GeneralWnd.strengths');
  await player.tap('TrayItem');
  await player.tap('HorseInfoWnd.btnOk');
  await expect.poll(() => player.text('GeneralWnd.strengths')).not.toBe(strength);
  await player.page.keyboard.press('Escape');

  await player.tap('GeneralScene.btnEmbattle');
  // Bays are numbered from 1 and positions from 0, so the bay whose text ends in 8 must give nPos
  // 7 once the order is saved.
  const place = (await player.page.locator('.bay', { hasText: /8$/ }).boundingBox())!;
  await entry(player, 'GeneralPositionItem', name).hover();
  await player.page.mouse.down();
  // The way is made in five steps, so that the page sees the pointer travelling between press and
  // release, as in a real drag.
  await player.page.mouse.move(place.x + 90, place.y + 20, { steps: 5 });
  await player.page.mouse.up();
  await player.tap('GeneralScene.btnSave');
  await expect.poll(() => he().nPos).toBe(7);
  await player.page.keyboard.press('Escape');

  await player.tap('OperatorBottomView.btnDianbing');
  await entry(player, 'ArmyPositionItem', name).click();
  await player.tap('ArmyWnd.btnMax');
  // The largest number depends on the general, so it is read from the field and then expected both
  // on his label and on the server.
  const most = await player.find('ArmyWnd.txtNumber').inputValue();
  await player.tap('ArmyWnd.btnOk');
  await entry(player, 'ArmyPositionItem', `民兵${most}`).waitFor();
  expect(he()).toMatchObject({ nLevel: 2, nArmType: 1, nArmsNum: Number(most) });
  expect(player.errors).toEqual([]);
});

test('a training that ends while its lord is away has ended when he comes back', async () => {
  const lord = '陆伯言';
  let player = await game.enterRich(lord);
  // Needs somebody who stands in the battle order and is neither occupied nor in training, or the
  // button would not start a new training.
  const he = generalsOf(game.lord(lord)).find(({ nPos, nState, trained }) => nPos >= 0 && !nState && !trained)!;
  // The level is copied before it rises; read from the live general at the end, it would already
  // be the new one.
  const { strName, nLevel } = he;
  await player.tap('OperatorBottomView.btnWujiang');
  await entry(player, 'GeneralPositionItem', strName).click();
  await player.tap('GeneralWnd.btnLevel');
  await player.sees('GeneralWnd.waiting');
  await game.leave();

  // Moves the clock 3600 beyond the end of the training. If 600 were left, 4200 would pass.
  passTime(he.trained - now() + 3600);
  player = await game.enter(lord);
  await player.tap('WelcomeWnd._btnAdopt');
  await player.tap('OperatorBottomView.btnWujiang');
  await entry(player, 'GeneralPositionItem', strName).click();
  await expect.poll(() => player.text('GeneralWnd.lblName')).toBe(`${strName} ${nLevel + 1}级`);
  expect(player.errors).toEqual([]);
});

test('whoever has grown shows it in each window that is open', async () => {
  const player = await game.enterRich('吕子明');
  const windows = [['GeneralTitleWnd', '_lblNameLevel'], ['GeneralSkillWnd', 'lblGeneral'], ['GeneralAdjutantWnd', 'lblMain'], ['PracticeScene', 'txtLevel']];
  for (const [i, [view, label]] of windows.entries()) {
    await player.show(view);
    const level = player.find(view).locator(`[data-part="${label}"]`);
    await expect.poll(() => level.innerText()).toMatch(/\d/);
    // Every window gets a level of its own, from 71 for the first to 74 for the last, so none can
    // pass with what an earlier round left behind. The server's generals stay as they are.
    await player.page.evaluate((nLevel) => {
      const { classOf } = window as any;
      for (const general of classOf('GeneralArrModel').arrGenerals) general.nLevel = nLevel;
      classOf('GEventDispatcher').instance.dispatchEvent('refresh_general_view');
    }, 71 + i);
    await expect.poll(() => level.innerText(), { timeout: 5000 }).toContain(String(71 + i));
    await player.page.keyboard.press('Escape');
  }
  expect(player.errors).toEqual([]);
});
