/**
 * Plays the built client in Chromium against the small server. What is on the screen is named "View.part", after the
 * classes of the views and the parts of their skins, or by the text that it shows.
 *
 *     const game = await openGame();
 *     const player = await game.enter('刘备');
 *     await player.tap('OperatorBottomView.btnNeizheng');
 *     await player.sees('BuildScene');
 *     await game.close();
 */
import { mkdirSync } from 'node:fs';
import { setTimeout } from 'node:timers/promises';
import type { Browser, BrowserContextOptions, Locator, Page } from 'playwright-core';
import { enrich } from '../server/lords/economy.ts';
import { startServer } from '../server/main.ts';
import type { Player as Lord } from '../server/world/player.ts';
import { md5 } from '../src/platform/digest.ts';
import { openBrowser } from '../tools/site.ts';

const phone = {
  viewport: { width: 844, height: 390 }, hasTouch: true, isMobile: true,
  userAgent: 'Mozilla/5.0 (iPhone; CPU iPhone OS 17_0 like Mac OS X) AppleWebKit/605.1.15 (KHTML, like Gecko) Version/17.0 Mobile/15E148 Safari/604.1',
};
export const devices = {
  desktop: { viewport: { width: 1000, height: 600 } },
  wide: { viewport: { width: 1440, height: 680 } },
  phone,
  /** A small one, with the browser's bars above and below. */
  low: { ...phone, viewport: { width: 667, height: 331 } },
  upright: { ...phone, viewport: { width: 390, height: 844 } },
} satisfies Record<string, BrowserContextOptions>;
export type Device = keyof typeof devices;

const PASSWORD = 'secret';
/** What a player waits for has so many milliseconds, however many steps his journey has. */
const STEP = 60_000;

/** Waits until something is there. */
async function comes(what: string, isThere: () => Promise<boolean>): Promise<void> {
  // While a page is being loaded, nothing is.
  for (const end = Date.now() + STEP; !(await isThere().catch(() => false)); await setTimeout(50)) if (Date.now() > end) throw new Error(`${what} does not come`);
}

/** When the hand on each page is free for the next touch. */
const free = new WeakMap<Page, number>();
let isSlow = false;

/** The game takes for a slip what is faster than a hand, so whatever a test touches, it takes its time; what something has just come before, or gone from, by itself, it touches again. */
function slowHand(any: Locator): void {
  if (isSlow) return;
  isSlow = true;
  const locators = Object.getPrototypeOf(any) as Locator;
  const { click, dblclick } = locators;
  const rest = (page: Page): void => void free.set(page, Date.now() + 300);
  locators.click = async function (this: Locator, options) {
    await this.page().waitForTimeout(Math.max((free.get(this.page()) ?? 0) - Date.now(), 0));
    do await click.call(this, options);
    while (await this.page().evaluate(() => (window as any).missed as boolean).catch(() => false));
    rest(this.page());
  };
  locators.dblclick = async function (this: Locator, options) {
    await dblclick.call(this, options);
    rest(this.page());
  };
}

/** What ends the playing of a battle, and its result. */
const BATTLE = ['FightUILayer._btnResult', 'FightResultWnd.btnback'];
const SPEAKERS = ['CongratulationIntroWnd', 'NewerIntroWnd'];

/** Passes over what is there now. This is no touch: what has been told before still counts as seen. */
async function pass(what: Locator): Promise<void> {
  if (await what.isVisible()) await what.dispatchEvent('click', {}, { timeout: 2000 }).catch(() => {});
}

/** In the page: remembers what has been told in passing since the last touch. It may be gone before a test comes to look. */
function listen(speakers: string): void {
  const told: string[] = [];
  Object.assign(window, { told });
  addEventListener('pointerdown', ({ timeStamp, clientX, clientY }) => {
    told.length = 0;
    Object.assign(window, { missed: !!(window as any).hand?.isLate(timeStamp, clientX, clientY) });
  }, true);
  new MutationObserver((changes) => {
    for (const node of changes.flatMap(({ target, addedNodes }) => [target, ...addedNodes])) {
      const speaker = (node as Element).closest?.(speakers);
      if (speaker) told.push(speaker.textContent!);
    }
  }).observe(document, { childList: true, subtree: true });
}

export async function openGame(): Promise<Game> {
  // A window must have room for the bars that a player sees.
  const [server, browser] = await Promise.all([startServer(0), openBrowser({ ignoreDefaultArgs: ['--hide-scrollbars'] })]);
  return new Game(server, browser);
}

export class Game {
  constructor(private readonly server: Awaited<ReturnType<typeof startServer>>, private readonly browser: Browser) {}

  /** A player at the first screen. `before` can change what his page will get from the network. */
  async join(device: Device = 'desktop', before?: (page: Page) => Promise<unknown>): Promise<Player> {
    // What only moves would take the machine's time from the other players.
    const context = await this.browser.newContext({ reducedMotion: 'reduce', ...devices[device] });
    // Nor is music decoded that nobody hears.
    await context.addInitScript(() => {
      OfflineAudioContext.prototype.decodeAudioData = async () => new AudioBuffer({ length: 32000, sampleRate: 32000 });
      HTMLMediaElement.prototype.play = async () => {};
    });
    await context.addInitScript(listen, ['.hint', ...SPEAKERS.map((view) => `[data-view=${view}]`)].join());
    const player = new Player(await context.newPage());
    await before?.(player.page);
    await player.page.goto(this.server.address);
    return player;
  }

  /** A player who has an account and a lord of that name already, and logs in with it. */
  async enter(lord: string, device: Device = 'desktop', logins?: number): Promise<Player> {
    const account = await this.prepare(lord, logins);
    const player = await this.join(device);
    await player.logIn(account, PASSWORD);
    await player.sees('WelcomeWnd');
    return player;
  }

  /** A lord who lacks nothing and has read his welcome. */
  async enterRich(lord: string, device?: Device): Promise<Player> {
    await this.prepare(lord);
    enrich(this.lord(lord));
    const player = await this.enter(lord, device);
    await player.tap('WelcomeWnd._btnAdopt');
    return player;
  }

  /** Makes an account with a lord, and gives its name. Its password is "secret". Who has not been here before is a newcomer and gets guided. */
  async prepare(lord: string, logins = 9): Promise<string> {
    const account = `lord${md5(lord).slice(0, 8)}`;
    const ask = async (page: string, query: Record<string, string | number>): Promise<void> => {
      await fetch(`${this.server.address}${page}?${new URLSearchParams({ username: account, passwd: md5(PASSWORD), ...query } as Record<string, string>)}`);
    };
    await ask('/entry/reg', { act: 'reg' });
    await ask('/role/create', { nickname: lord, cityname: `${lord}城`, pic: 36, sex: 0, state: 5, gtype: 239 });
    this.server.accounts.byNickname(lord)!.logins = logins;
    return account;
  }

  /** A lord as the small server knows him: `enrich(game.lord('刘备'))`. */
  lord(name: string): Lord {
    return this.server.accounts.byNickname(name)!;
  }

  /** All players close their pages, which would go on taking the machine's time. */
  async leave(): Promise<void> {
    await Promise.all(this.browser.contexts().map((context) => context.close()));
  }

  async close(): Promise<void> {
    await this.browser.close();
    this.server.close();
  }
}

export class Player {
  /** What went wrong in the client without anybody catching it. */
  readonly errors: string[] = [];

  constructor(readonly page: Page) {
    page.on('pageerror', (error) => this.errors.push(error.stack ?? error.message));
    page.setDefaultTimeout(STEP);
    slowHand(page.locator('html'));
  }

  /** A view or one of its parts by name, else what shows a text. */
  find(what: string): Locator {
    const [, view, part] = /^([A-Z]\w*)(?:\.(\w+))?$/.exec(what) ?? [];
    if (!view) return this.page.getByText(what).first();
    return this.page.locator(`[data-view="${view}"]${part ? ` [data-part="${part}"]` : ''}`).first();
  }

  /** A text lets touches through to what it stands on. */
  tap(what: string): Promise<void> {
    return this.find(what).click({ force: !/^[A-Z]/.test(what) });
  }

  /** Draws a finger from the middle of something, by so many pixels as the game lies on the screen. */
  async drag(what: Locator, along: number, down: number): Promise<void> {
    const { x, y, width, height } = (await what.boundingBox())!;
    const screen = this.page.viewportSize()!;
    const [dx, dy] = screen.height > screen.width ? [-down, along] : [along, down];
    const finger = await this.page.context().newCDPSession(this.page);
    const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...parts: number[]): Promise<unknown> =>
      finger.send('Input.dispatchTouchEvent', { type, touchPoints: parts.map((part) => ({ x: x + width / 2 + dx * part, y: y + height / 2 + dy * part })) });
    await touch('touchStart', 0);
    for (let step = 1; step <= 10; step++) await touch('touchMove', step / 10);
    // It rests before it lets go, or a list would roll on.
    await setTimeout(100);
    await touch('touchMove', 1);
    await touch('touchEnd');
    await finger.detach();
  }

  type(field: string, text: string): Promise<void> {
    return this.find(field).fill(text);
  }

  /** Touches keys of the keyboard on the screen, by what they show. */
  async strike(labels: Iterable<string>): Promise<void> {
    for (const label of labels) await this.page.locator('.key:visible').filter({ has: this.page.getByText(label, { exact: true }) }).click();
  }

  /** Waits until it can be seen. What has been told in passing since the last touch counts as seen. */
  async sees(what: string): Promise<void> {
    await comes(what, async () => (await this.find(what).isVisible()) || (await this.told()).some((text) => text.includes(what)));
  }

  /** What has been told in passing since the last touch. */
  told(): Promise<string[]> {
    return this.page.evaluate(() => (window as any).told as string[]);
  }

  text(label: string): Promise<string> {
    return this.find(label).innerText();
  }

  /** Opens a window as the client itself does, by a module's open event and window type. What only the page knows is made there by a function. */
  async open(event: string, winType: number, data?: unknown): Promise<void> {
    const ask = ([name, type, injected]: unknown[]): void => (window as any).classOf('WndUtils').openByEvent(name, type, injected);
    await this.page.evaluate(ask, [event, winType, typeof data === 'function' ? await this.page.evaluate(data as () => unknown) : data]);
  }

  /** Opens a window by the name of its view. */
  async show(view: string, data?: unknown): Promise<void> {
    const door = await this.page.evaluate(
      (name) => (window as any).classOf('AllMediator').all.flatMap((mediator: { views: Map<string, Record<number, string>> }) =>
        [...mediator.views].flatMap(([event, table]) => Object.entries(table).filter(([, found]) => found === name).map(([type]) => [event, Number(type)] as const)),
      )[0] as [event: string, winType: number] | undefined,
      view,
    );
    if (!door) throw new Error(`No module opens ${view}`);
    await this.open(...door, data);
  }

  /** Tells the page that a new day has begun, and gives what it asks the servers for. */
  asksAtMidnight(): Promise<string[]> {
    return this.page.evaluate(() => {
      const bus = (window as any).classOf('GEventDispatcher').instance;
      const { dispatchEvent } = bus;
      const asked: string[] = [];
      bus.dispatchEvent = (type: string, ...args: unknown[]) => {
        if (type.endsWith('_REQUEST')) asked.push(type.slice(0, -8));
        return dispatchEvent.call(bus, type, ...args);
      };
      bus.dispatchEvent('MSG_SERVER_TIME_CROSS_DAY');
      delete bus.dispatchEvent;
      return asked;
    });
  }

  /** From the first screen. */
  async logIn(account: string, password: string): Promise<void> {
    await this.tap('LoginInitWnd.btnStart');
    await this.type('LoginWnd._txUserName', account);
    await this.type('LoginWnd._txPassword', password);
    await this.tap('LoginWnd._btnLogin');
  }

  /** Skips a battle and leaves its result. Either may end by itself before he gets there. */
  async endBattle(): Promise<void> {
    const isOn = (): Promise<boolean> => this.find('FightScene').isVisible();
    await comes('A battle', isOn);
    await comes('Its end', async () => {
      for (const what of BATTLE) await pass(this.find(what));
      return !(await isOn());
    });
  }

  /** From now on he skips every battle and hears out whoever speaks, when they stand before what he wants to touch. */
  async hearOut(): Promise<void> {
    for (const what of [...BATTLE, ...SPEAKERS]) await this.page.addLocatorHandler(this.find(what), pass, { noWaitAfter: true });
  }

  /** Leaves a picture in `shots/`. */
  async shot(name: string): Promise<void> {
    mkdirSync('shots', { recursive: true });
    await this.page.evaluate(() => document.fonts.ready);
    await this.page.waitForTimeout(250);
    await this.page.screenshot({ path: `shots/${name}.png` });
  }
}
