/*
 * Covers what teaches a player the game: the spoken hints for newcomers, the glowing path from
 * battle to city, the help windows and the step-by-step tutorial. The tests walk these in the
 * order a player would, and wait for a hint or a view before they go on. The tutorial test brings
 * its own small script, so it does not depend on the game's texts.
 */
import { expect, test } from 'vitest';
import { game } from './game';

test('a newcomer is told what to do, and nothing twice', async () => {
  const account = await game.prepare('周瑜', 0);
  const player = await game.join();
  await player.logIn(account, 'secret');
  // He is cut off before he hears anything.
  await player.sees('WelcomeWnd');
  // The welcome was seen but not answered, so it has to be there again after the reload.
  await player.page.reload();
  await player.logIn(account, 'secret');
  await player.tap('WelcomeWnd._btnAdopt');
  await player.sees('野外势力谋划进攻我们的城池');
  await player.shot('newer-step');
  await player.tap('NewerIntroWnd');
  await player.tap('OperatorBottomView.btnNeizheng');
  await player.sees('点击空地，选择要建设的城内建筑');
  await player.shot('newer-city');

  await player.page.reload();
  await player.logIn(account, 'secret');
  await player.tap('WelcomeWnd._btnAdopt');
  await player.tap('OperatorBottomView.btnNeizheng');
  // The city must be there before the speeches are counted, because a count does not wait and
  // would be 0 on a page still loading.
  await player.sees('BuildScene');
  expect(await player.find('NewerIntroWnd').count()).toBe(0);
  expect(player.errors).toEqual([]);
});

test('a newcomer who follows the light comes from his first battle into his city', async () => {
  const player = await game.enter('陆逊', 'phone', 0);
  // Touches the first glowing thing in a view, so the test fails if the light is missing there.
  const follow = (view: string) => player.page.locator(`[data-view="${view}"] .glow`).first().click();
  const leave = (view: string) => player.page.locator(`[data-view="${view}"] .b:is(.back, .close)`).first().click();

  await player.tap('WelcomeWnd._btnAdopt');
  await player.sees('野外势力谋划进攻我们的城池');
  // He does at once what he is told, and the speech goes.
  await player.find('OperatorBottomView.btnFight').click({ force: true });
  await follow('OperatorBottomView');
  await player.hearOut();
  await player.tap('WorldmapFightWnd._btnFight');
  await player.endBattle();
  await player.sees('需要招募更多武将');

  await follow('OperatorBottomView');
  await follow('ZhengTingWnd');
  await player.tap('WineBarListItem._btnEmploy');
  await player.sees('武将等级越高，战力越强');
  await leave('WineBarWnd');
  await leave('ZhengTingWnd');

  await follow('OperatorBottomView');
  await follow('GeneralScene');
  await player.sees('新武将要统领士兵');
  await leave('GeneralScene');

  await follow('OperatorBottomView');
  await player.tap('ArmyScene.btnSup');
  await player.sees('现在轮到我们主动出击');
  await leave('ArmyScene');

  await player.sees('Operator.btnFight');
  // Takes for each camp a point 20 pixels above its name and halfway along it. A name at x 300, y
  // 200 with a width of 40 gives 320, 180.
  const camps = await player.page.getByText('黄巾', { exact: true }).evaluateAll((names) => names.map((name) => name.getBoundingClientRect()).map(({ x, y, width }) => [x + width / 2, y - 20] as const));
  // Of these points it takes the first well inside the map, away from the bars at the edges: 320,
  // 180 will do, 112, 70 will not. With no camp in that field the test breaks off here.
  await player.page.mouse.click(...camps.find(([x, y]) => x > 150 && x < 650 && y > 80 && y < 300)!);
  await player.tap('WorldmapWnd.war');
  await player.endBattle();
  await player.sees('新来一批秀女');
  await follow('OperatorBottomView');
  await follow('ZhengTingWnd');
  await player.page.locator('[data-view="PrincessScene"] .module').first().click();
  await player.tap('PrincessRecruitView.cv1');
  await player.tap('PrincessRecruitView.btnRecruit');
  await player.sees('Widget_PrincessBeauty.npc2');
  await leave('PrincessScene');
  await player.sees('请选择要开战的敌人等级');
  await leave('ZhengTingWnd');

  await follow('OperatorBottomView');
  await player.tap('WorldmapFightWnd._btnFight');
  await player.endBattle();
  await player.sees('我们的城池百废待举');
  await follow('OperatorBottomView');
  await player.sees('BuildScene');
  expect(player.errors).toEqual([]);
});

test('help is read by topic, by title and by keyword', async () => {
  const player = await game.enter('鲁肃');
  await player.tap('WelcomeWnd._btnAdopt');
  await player.open('open_help', 1);
  await player.sees('PushMapView');
  for (let i = 0; i < 3; i++) await player.tap('HelpWnd.nextbtn');
  // Three steps lead from the first topic page to the last, where the button has nowhere to go.
  expect(await player.find('HelpWnd.nextbtn').isDisabled()).toBe(true);
  expect(await player.page.locator('[data-view="HelpBtnItem"]').count()).toBe(5);
  await player.tap('魔将争霸');
  await player.sees('DemonView');
  await player.page.locator('[data-view="HelpWnd"] .close').click();

  await player.open('open_help', 2);
  await player.tap('+武将培养');
  await player.tap('召唤兽');
  await player.sees('有机会捕获召唤兽');
  await player.type('SpriteWnd.txtName', '飞机');
  await player.tap('SpriteWnd.btnSearch');
  // Without a match the text stays empty, and the notice stands in an attribute of the field
  // rather than in its content.
  await player.page.locator('[data-part="taContent"][data-none*="没有找到"]:empty').waitFor();
  await player.type('SpriteWnd.txtName', '杜康酒');
  await player.tap('SpriteWnd.btnSearch');
  await player.sees('技能发动后需要冷却');
  await player.shot('help-search');
  // From here on the search is answered by the test with four bytes the client cannot use. The
  // notice of failure must appear, and the earlier result must stay readable.
  await player.page.route('**/search?*', (route) => route.fulfill({ body: Buffer.from([0, 3, 0, 0]) }));
  await player.tap('SpriteWnd.btnSearch');
  await player.sees('暂时无法读取帮助内容');
  expect(await player.text('SpriteWnd.taContent')).toContain('杜康酒');
  expect(player.errors).toEqual([]);
});

test('the tutorial lets the player touch only what it points at', async () => {
  const player = await game.enter('吕蒙');
  await player.tap('WelcomeWnd._btnAdopt');
  // Sets up a guide of two steps in the browser: step 0 points at a button with an arrow, step 1
  // speaks. They are registered in reverse, and the guide still begins with 0.
  await player.page.evaluate(() => {
    const { classOf } = window as any;
    classOf('Resource').saveRes('newer_guide_text', { xmls: { xml: { nID: 1, nSeq: 1, totalStep: 1, strSpeak: '分配((士兵))！' } } });
    classOf('NewerGuideDataCache').instance.initGuideInfo(0, []);
    const button = classOf('DisplayObject').of(document.querySelector('[data-view="OperatorBottomView"] [data-part="btnDianbing"]'));
    for (const [step, type] of [[1, 'talk'], [0, 'Arrow']]) {
      classOf('GEventDispatcher').instance.dispatchEvent('NEWER_ACT_REGISTER_STEP', button, null, 1, step, type);
    }
  });
  const step = () => player.page.evaluate(() => (window as any).classOf('NewerGuideDataCache').instance.currGuideStepId as number);
  await player.page.locator('[data-layer="guide"] .bouncing').waitFor();
  await player.shot('tutorial');
  const hall = (await player.find('OperatorBottomView.btnZhengting').boundingBox())!;
  // Strikes the bare point, since a normal click would wait until nothing covered the button. The
  // hall must stay shut and the step remain 0.
  await player.page.mouse.click(hall.x + 20, hall.y + 10);
  expect([await player.find('ZhengTingWnd').count(), await step()]).toEqual([0, 0]);
  await player.tap('OperatorBottomView.btnDianbing');
  expect(await step()).toBe(1);
  await player.sees('分配');
  await player.shot('tutorial-talk');
  // The talk is the last step; touching it ends the guide, which then reports -1 and leaves
  // nothing in its layer.
  await player.tap('NewerGuideTalkWin');
  expect(await step()).toBe(-1);
  expect(await player.page.locator('[data-layer="guide"] > *').count()).toBe(0);
  expect(player.errors).toEqual([]);
});
