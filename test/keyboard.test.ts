/*
 * Tests the game's own on-screen keyboard: what its keys write, when it opens and closes, and
 * whether the field stays in sight above it. The phone tests strike keys by their labels and
 * compare the field's value after each stretch. Many steps build on what the field already holds,
 * so their order matters. The last test drives the login's keyboard inside the page and listens to
 * its events.
 */
import { expect, test } from 'vitest';
import { game } from './game';
import type { Player } from './play';

const held = (player: Player, field: string): Promise<string> => player.find(`LockerSetPasswordWnd.${field}`).inputValue();

test('on a phone the game has its own keyboard, with letters, symbols and Chinese, until the player wants the system’s', async () => {
  const player = await game.enter('郭嘉', 'phone');
  await player.open('open_locker', 3);
  await player.tap('LockerSetPasswordWnd.txtQuestion');
  // The key '()' writes two characters, so the field reaches 'aBc1()？'. Three deletions, one of
  // them after the return to letters, leave 'aBc1'.
  await player.strike(['a', '大写', 'B', '小写', 'c', '1', '符号', '()', '中文符号', '？', '删除', '删除', '返回', '删除']);
  expect(await held(player, 'txtQuestion')).toBe('aBc1');

  // The fifth deletion meets an empty field and must do no harm. The sixth takes the p from
  // 'nihaop'. After 你 is chosen, 'hao' is still being composed, so the field itself holds nothing
  // yet.
  await player.strike(['删除', '删除', '删除', '删除', '删除', 'English', ...'nihaop', '删除', '你']);
  expect(await held(player, 'txtQuestion')).toBe('');
  // Choosing 好 uses up the last syllable and writes 你好. The letters of 'ma' are confirmed without
  // a choice and go in as they are.
  await player.strike(['下一页', '上一页', '好', ...'ma', '确定']);
  expect([await held(player, 'txtQuestion'), await held(player, 'txtAnswer')]).toEqual(['你好ma', '']);
  await player.find('VirtualKeyBoardWnd').waitFor({ state: 'detached' });
  // A touch on another field takes along what is still being composed.
  await player.tap('LockerSetPasswordWnd.txtQuestion');
  await player.strike(['English', ...'nihao', '你']);
  const { x, y } = (await player.find('LockerSetPasswordWnd.txtAnswer').boundingBox())!;
  // The touch comes while 'hao' is unfinished, so those letters join the field being left instead
  // of being lost or landing in the next.
  await player.page.touchscreen.tap(x + 20, y + 10);
  expect(await held(player, 'txtQuestion')).toBe('你好ma你hao');
  await player.strike(['确定']);

  // A field for digits offers nothing else. A touch beside the keyboard closes it.
  await player.tap('LockerSetPasswordWnd.txtPassword');
  await player.strike(['7', '0', '删除']);
  expect(await held(player, 'txtPassword')).toBe('7');
  expect(await player.find('VirtualKeyBoardWnd.letter1').isVisible()).toBe(false);
  await player.page.touchscreen.tap(20, 100);
  await player.find('VirtualKeyBoardWnd').waitFor({ state: 'detached' });
  // Who touches a number wants another one, which may begin like it.
  await player.tap('LockerSetPasswordWnd.txtPassword');
  // The field still holds 7. Had the new digits been added to it, it would read 779.
  await player.strike(['7', '9']);
  expect(await held(player, 'txtPassword')).toBe('79');
  await player.strike(['确定']);
  await player.find('VirtualKeyBoardWnd').waitFor({ state: 'detached' });
  // Touched once more, it is kept, unless the game itself has written it.
  const field = (await player.find('LockerSetPasswordWnd.txtPassword').boundingBox())!;
  // In the first round nothing is offered: 79 is touched twice, and the 1 is added to make 791. In
  // the second the game writes 25, and even after two touches the 1 takes its place.
  for (const [offer, left] of [['', '791'], ['25', '1']]) {
    if (offer) await player.find('LockerSetPasswordWnd.txtPassword').evaluate((input, text) => ((window as any).classOf('DisplayObject').of(input).text = text), offer);
    for (let touch = 0; touch < 2; touch++) {
      await player.page.touchscreen.tap(field.x + 20, field.y + 10);
      await player.sees('VirtualKeyBoardWnd');
      // Keeps the two touches apart, so the second falls on a field whose keyboard is already
      // open.
      await player.page.waitForTimeout(400);
    }
    await player.strike(['1']);
    expect(await held(player, 'txtPassword')).toBe(left);
    await player.strike(['确定']);
    await player.find('VirtualKeyBoardWnd').waitFor({ state: 'detached' });
  }

  await player.tap('LockerSetPasswordWnd.txtAnswer');
  await player.strike(['切换系统键盘']);
  await player.find('VirtualKeyBoardWnd').waitFor({ state: 'detached' });
  await player.tap('LockerSetPasswordWnd.txtQuestion');
  // A count does not wait, so a keyboard that came a moment late would be missed without this
  // pause.
  await player.page.waitForTimeout(300);
  expect(await player.find('VirtualKeyBoardWnd').count()).toBe(0);
  // On that, too, a touched number is replaced, and the key that ends the typing buys nothing.
  await player.show('ShopBuyWnd', { type: 43, payType: 3 });
  await player.tap('ShopBuyWnd._propNum');
  await player.page.keyboard.type('5');
  await player.page.keyboard.press('Enter');
  await player.tap('ShopBuyWnd._propNum');
  await player.page.keyboard.type('7');
  // The 7 stands alone, so it replaced the 5, and the silence shows that Enter did not set off the
  // purchase.
  expect([await player.find('ShopBuyWnd._propNum').inputValue(), await player.told()]).toEqual(['7', []]);
  expect(player.errors).toEqual([]);
});

test('what is typed can be read above the keyboard, however low the screen', async () => {
  const player = await game.enter('许攸', 'low');
  await player.show('ChatWnd');
  await player.tap('ChatWnd.lblSpeech');
  await player.strike(['a']);
  const [field, board] = await Promise.all(['ChatWnd.lblSpeech', 'VirtualKeyBoardWnd.board'].map((part) => player.find(part).boundingBox()));
  expect(field!.y).toBeGreaterThan(0);
  // The lower edge of the field may touch the keyboard but not go beneath it.
  expect(field!.y + field!.height).toBeLessThanOrEqual(board!.y);
});

test('on the smallest phone the chat has room beside a city’s panel, and what is told meanwhile stays on the screen', async () => {
  const player = await game.enter('辛毗', 'low');
  await player.tap('WelcomeWnd._btnAdopt');
  await player.tap('OperatorBottomView.btnNeizheng');
  await player.sees('BuildScene');
  const boxes = (...parts: string[]) => Promise.all(parts.map(async (part) => (await player.find(part).boundingBox())!));
  const [door, tools] = await boxes('OperatorBottomView.btnLiaotian', 'ResourceView._checkTip');
  // The chat button has to end before the city's tools begin, or one would cover the other.
  expect(door.x + door.width).toBeLessThan(tools.x);

  await player.tap('OperatorBottomView.btnLiaotian');
  await player.page.locator('[data-view="ChatWnd"] .voice').first().waitFor();
  const [field, close, panel] = await boxes('ChatWnd.lblSpeech', 'ChatWnd._btnClose', 'ResourceView._panel');
  expect(field.width).toBeGreaterThan(100);
  expect(close.x + close.width).toBeLessThanOrEqual(panel.x);
  // Five messages come at once, one for each character. They pile up, and the topmost must not
  // leave the screen.
  await player.page.evaluate(() => [...'一二三四五'].forEach((text) => (window as any).classOf('GlobalMessage').getInstance().showText(text)));
  await player.page.waitForTimeout(400);
  const tops = await player.page.locator('.hint').evaluateAll((hints) => hints.map((hint) => Math.round(hint.getBoundingClientRect().top)));
  expect([tops.length, Math.min(...tops) >= 0]).toEqual([5, true]);
  expect(player.errors).toEqual([]);
});

test('the login’s keyboard announces its keys, and begins anew each time it is shown', async () => {
  const player = await game.enter('郭图');
  await player.open('open_keyboard', 1, { key: 0 });
  await player.sees('VirtualKeyBoardWnd');
  const heard = await player.page.evaluate(() => {
    const { classOf } = window as any;
    classOf('WndUtils').closeAllWindow();
    const keyboard = new (classOf('LoginKeyBoard'))();
    const announced: string[] = [];
    for (const event of ['KEYBOARD_ADD_ITEM', 'KEYBOARD_DELETE_ITEM', 'KEYBOARD_OK']) {
      classOf('GEventDispatcher').instance.addEventListener(event, ({ type, label }: { type: string; label: string }) => announced.push(`${event} ${type} ${label}`), announced);
    }
    // The key gets its pointer events directly, because this keyboard is driven from inside the
    // page and not by the player.
    const strike = (part: string): void => {
      const key = keyboard.element.querySelector(`[data-part="${part}"]`);
      for (const type of ['pointerdown', 'pointerup']) key.dispatchEvent(new PointerEvent(type, { bubbles: true, pointerId: 1 }));
    };
    const { stage } = classOf('StageManager').instance;
    stage.addChild(keyboard);
    // Eight strikes give five announcements: the first letter in capitals is Q, the last in small
    // ones m, then come a symbol, the deletion and the confirmation. The keys that change the
    // layout announce nothing.
    for (const part of ['btnMode', 'btnLetter1', 'btnMode', 'btnLetter26', 'btnSymbol', 'btnSymbol26', 'btnDelete', 'btnOk']) strike(part);
    const hasLetters = (): boolean => keyboard.element.querySelector('[data-part="letter1"]').checkVisibility();
    const before = hasLetters();
    // It is taken off while it shows symbols; put back, it must show letters again, hence false
    // and then true at the end of the list.
    keyboard.removeFromParent();
    stage.addChild(keyboard);
    return [...announced, before, hasLetters()];
  });
  expect(heard).toEqual([
    'KEYBOARD_ADD_ITEM letter Q', 'KEYBOARD_ADD_ITEM letter m', "KEYBOARD_ADD_ITEM letter '", 'KEYBOARD_DELETE_ITEM delete 删除', 'KEYBOARD_OK ok 确定', false, true,
  ]);
});
