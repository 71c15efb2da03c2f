/*
 * Plays the life of a lord's household: a beauty won at a show, a beast caught and raised, an
 * elixir brewed. The server's bag, stock and household are live objects, so the tests prepare them
 * beforehand and look into the same ones after the taps. Where luck decides, the die is either
 * fixed for a moment or the outcome is worked out from the bag.
 */
import { expect, test, vi } from 'vitest';
import { rules } from '../data/rules/index.ts';
import { earn, stockOf } from '../server/lords/economy.ts';
import { bag, generalsOf, give } from '../server/lords/estate.ts';
import { householdOf } from '../server/modules/princess.ts';
import { game } from './game.ts';

test('a beauty is found at a show, spends an evening with her lord, and is given a jewel', async () => {
  const lord = '刘玄德';
  await game.prepare(lord, 0);
  const player = await game.enter(lord);
  await player.tap('WelcomeWnd._btnAdopt');
  await player.page.evaluate(() => (window as any).classOf('WndUtils').closeAllWindow());
  await player.tap('OperatorBottomView.btnZhengting');
  await player.tap('ZhengTingWnd.btnWangfei');
  await player.sees('PrincessTalkView.npc');
  await player.shot('princess-welcome');

  // The list is taken as it stands, without waiting, so the speaker had to be on the screen first.
  // The second of the modules is not needed.
  const [show, , princesses] = await player.page.locator('[data-view="PrincessScene"] .module').all();
  await show.click();
  await player.tap('PrincessRecruitView.cv1');
  await player.shot('princess-invitation');
  // Holds the server's die at 0.2 until the beauty has appeared, which makes the show end with a
  // fifth princess. The browser keeps its own chance.
  const chance = vi.spyOn(Math, 'random').mockReturnValue(0.2);
  await player.tap('PrincessRecruitView.btnRecruit');
  await player.tap('Alert._btnYes');
  await player.sees('Widget_PrincessBeauty.npc2');
  chance.mockRestore();
  await player.page.waitForTimeout(2500);
  await player.shot('princess-show');
  const house = householdOf(game.lord(lord));
  expect(house.princesses).toHaveLength(5);
  await player.tap('Widget_PrincessBeauty');
  await player.shot('princess-words');
  await player.tap('Widget_PrincessBeauty');
  await player.shot('princess-prize');
  await player.tap('Widget_PrincessBeauty');

  await princesses.click();
  await player.tap('PrincessMasterView.cv');
  // The newcomer stands last in the list, just as she is the fifth in the household. The check on
  // princesses[4] further down relies on both.
  await player.page.locator('[data-view="PrincessMasterItem"] [data-part="_btnCallin"]').last().click();
  await player.sees('Widget_PrincessSeeView.nameLab');
  await player.page.waitForTimeout(600);
  await player.shot('princess-chamber');
  // With 0.5 the evening passes without a child, which would lead to other scenes than those
  // awaited here.
  const childless = vi.spyOn(Math, 'random').mockReturnValue(0.5);
  await player.tap('Widget_PrincessSeeView.btnLuck');
  await player.sees('一个时辰后…');
  childless.mockRestore();
  await player.page.waitForTimeout(700);
  await player.shot('princess-evening');
  await player.tap('Widget_PrincessLuck');
  await player.shot('princess-date');
  // She may have more to tell.
  while (await player.find('Widget_PrincessLuck').isVisible()) await player.tap('Widget_PrincessLuck');

  await player.tap('Widget_PrincessSeeView.btnGive');
  await player.tap('PrincessJewelItem');
  // Both gifts must have reached the same princess: one evening is counted, and her feeling stands
  // at 35.
  await expect.poll(() => house.princesses[4]).toMatchObject({ nLuckNum: 1, nFeel: 35 });

  // One step back closes the jewels, the next hears out whoever speaks in the book, and another leads on.
  const stepBack = async (from: string): Promise<void> => {
    await player.page.keyboard.press('Escape');
    // Waits until the thing is gone; otherwise the next Escape could still meet the window that is
    // closing.
    await player.find(from).waitFor({ state: 'hidden' });
  };
  await stepBack('PrincessJewelWnd');
  await player.show('PrincessBookScene');
  await player.tap('PrincessBookItem');
  await stepBack('PrincessBookScene._talkGroup');
  await stepBack('PrincessBookScene');
  expect(player.errors).toEqual([]);
});

test('a beast is caught in the pot, joins a general, and grows', async () => {
  const lord = '姜子牙';
  await game.prepare(lord);
  earn(game.lord(lord), { nGold: 1e7, ingots: 1e5 });
  give(game.lord(lord), 121, 20);
  // Copied before type 120 is taken away. A copy made afterwards would know no pots, and the 19
  // left after the catch could pass for the beast.
  const before = new Map(bag(game.lord(lord)));
  bag(game.lord(lord)).delete(120);
  const [general] = generalsOf(game.lord(lord)).filter(({ nPos }) => nPos === 2);
  general.nExp = 9e6;
  const player = await game.enter(lord);
  await player.tap('WelcomeWnd._btnAdopt');
  await player.tap('OperatorBottomView.btnZhengting');
  await player.tap('ZhengTingWnd.btnZhaohuanshou');
  await player.tap('PetWnd._btnPetPot');
  // He has no pot left, and buys some on the way.
  await player.tap('PetPotWnd._btnRollStart');
  await player.tap('Alert._btnYes');
  await player.type('ShopBuyWnd._propNum', '20');
  await player.tap('ShopBuyWnd._btnMoneyBuy');
  await player.page.keyboard.press('Escape');
  await expect.poll(() => player.text('PetPotWnd._lyhuNum')).toBe('炼妖壶×20');
  await player.tap('PetPotWnd._btnRollStart');
  await player.tap('PetPotWnd._btnRollStop');
  await expect.poll(() => player.text('PetPotWnd._lyhuNum')).toBe('炼妖壶×19');
  // The catch is the type of which there is more than before: none then and one now gives 1 > 0.
  // What was spent has become less and drops out.
  const caught = [...bag(game.lord(lord))].find(([type, num]) => num > (before.get(type) ?? 0))![0];
  const { strName, nOutput } = rules.prop.find(({ nType }) => nType === caught)!;
  await player.shot('pet-pot');
  await player.tap('PetPotWnd._btnCancel');

  // Makes him the chosen general in the browser, so the window opened next shows his beasts.
  await player.page.evaluate((id) => (window as any).classOf('GeneralDataCache').instance.addCurrentGeneral(id, 2), general.nId);
  await player.show('GeneralSkillWnd');
  await player.tap('GeneralPetItem');
  // The name has to fit exactly, or a beast with a longer name containing it might be picked.
  await player.page.locator('[data-view="TrayItem"]:visible', { has: player.page.getByText(strName, { exact: true }) }).first().click();
  await player.tap('SkillInfoWnd.btnOk');
  await expect.poll(() => player.text('GeneralPetItem._lblName')).toBe(strName);
  await player.page.evaluate(() => (window as any).classOf('WndUtils').closeAllWindow());

  await player.show('PetWnd');
  await player.page.locator('.herd-name', { hasText: general.strName }).click();
  // His city has gold for just one level.
  const { fUpgrade } = rules.pet_condition.find(({ nType }) => nType === Number(nOutput))!;
  // The stock of the general's own city pays, and it is set, not added to. With 1000 gold for
  // level 2 and a factor of 1.5, the factor is cut to 1 and 1000 is left; after that level the
  // button must be dead.
  stockOf(game.lord(lord), general.nCity).nGold = rules.pet_exp_condition.find(({ nLevel }) => nLevel === 2)!.nGold * Math.trunc(fUpgrade);
  await player.tap('PetTipView._btnLvUp');
  await player.tap('Alert._btnYes');
  await player.sees(`${strName}2级`);
  await expect.poll(() => player.find('PetTipView._btnLvUp').isEnabled()).toBe(false);
  await player.shot('pet-grown');
  expect(player.errors).toEqual([]);
});

test('the alchemist lights his furnace, is hurried, and brings the elixir', async () => {
  const lord = '葛仙翁';
  const player = await game.enterRich(lord);
  // This function runs in the page and looks up the building there, since its land and id differ
  // from lord to lord.
  await player.open('open_inside', 2, () => {
    const { nLandId: landId, nDBId } = (window as any).classOf('BuildingArrModel').getInstance().getBuildingByType(60);
    return { landId, type: 60, nDBId };
  });
  await player.tap('LiandanScene.btnStart');
  await player.tap('LiandanSelectItem');
  await player.tap('LiandanPropUseBoxWnd._btnOk');
  await player.tap('LiandanScene.btnSpeed');
  await player.shot('elixir-burning');
  await player.tap('TrayItem');
  await player.sees('炼丹师已炼好丹药，1颗小神丹');
  await player.shot('elixir-done');
  await player.tap('点击继续');
  await player.tap('LiandanInfoView.doAction');
  await player.sees('正在升级中');
  await player.sees('加速升级');
  // The count is exact, so it also depends on what a rich lord owns from the start.
  expect([bag(game.lord(lord)).get(52), player.errors]).toEqual([1021, []]);
});
