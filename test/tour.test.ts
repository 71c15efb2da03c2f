import { expect, test } from 'vitest';
import { offer } from '../server/lords/tavern.ts';
import { game } from './game';
import type { Device, Player } from './play';
import { age, boast } from './tour/aged';
import { measure } from './tour/measure';
import { samples } from './tour/samples';

interface Door {
  event: string;
  type: number;
  view: string;
}

/** In the page: what every module says it can open. */
const doors = (): Door[] =>
  (window as any).classOf('AllMediator').all.flatMap((mediator: { views: Map<string, Record<number, string>> }) =>
    [...mediator.views].flatMap(([event, table]) => Object.entries(table).map(([type, view]) => ({ event, type: Number(type), view }))),
  );

/** In the page: texts that are asked for and do not exist. */
function watchTexts(): void {
  const texts = (window as any).classOf('LangPack2');
  const { sentence } = texts;
  texts.sentence = (key: string, ...rest: unknown[]) => {
    if (!texts.Lang.has(key)) console.error(`Missing text: ${key}`);
    return sentence.call(texts, key, ...rest);
  };
}

/** In the page: labels of a view, or of the panel beside a city, that are larger than the place they have. A name may end in dots; a number that does reads as another one. */
function cutTexts(view: string): string[] {
  const labels = [...document.querySelectorAll<HTMLElement>(`:is([data-view="${view}"], [data-view="ResourceView"]) .label`)];
  const isCut = (label: HTMLElement): boolean => label.scrollWidth > label.clientWidth + 2 || label.scrollHeight > label.clientHeight + 6;
  const mayEnd = (label: HTMLElement): boolean => getComputedStyle(label).textOverflow === 'ellipsis' && !/\d/.test(label.textContent!);
  const cut = labels.filter((label) => label.checkVisibility({ visibilityProperty: true }) && isCut(label) && !mayEnd(label));
  return [...new Set(cut.map((label) => `${view} cuts off "${label.textContent}" (${label.dataset.part ?? 'no part'})`))];
}

/** In the page. */
function leave(): void {
  (window as any).classOf('WndUtils').closeAllWindow();
  (window as any).classOf('FightDirector').instance.leave();
}

/** Opens one window and tells what is wrong with it. */
async function visit(player: Player, { event, type, view }: Door, complaints: string[]): Promise<string[]> {
  complaints.length = 0;
  await player.open(event, type, samples[view]);
  const shown = await player.sees(view).then(() => true, () => false);
  await player.shot(`tour/${view}`);
  const problems = [...complaints, ...(await player.page.evaluate(cutTexts, view)), ...(shown ? [] : [`${view} does not show`])];
  await player.page.evaluate(leave);
  return problems;
}

/** A lord who has been here for a year: whatever is cut with his names and numbers would be cut for those who play most. */
async function veteran(name: string, alliance: string, device?: Device): Promise<Player> {
  await game.prepare(name);
  const lord = game.lord(name);
  age(lord, alliance);
  const player = await game.enter(name, device);
  boast(lord);
  return player;
}

test('every window of every module opens whole', async () => {
  const player = await veteran('卧龙孔明先生', '江东猛虎会盟');
  const longestName = 203;
  offer(game.lord('卧龙孔明先生'), longestName);
  const complaints: string[] = [];
  player.page.on('console', (message) => message.type() === 'error' && complaints.push(message.text().split('\n')[0]));
  player.page.on('pageerror', (error) => complaints.push(error.message));
  await player.page.evaluate(watchTexts);
  const problems: Record<string, string[]> = {};
  for (const door of await player.page.evaluate(doors)) {
    const found = await visit(player, door, complaints);
    if (found.length) problems[door.view] = found;
  }
  expect(problems).toEqual({});
});

/** The names on a map that is dragged go on beyond the edge. */
const maps = ['WorldmapScene', 'DominScene'];

test('on the smallest phone every text stands free, and a finger hits what it means', async () => {
  const player = await veteran('蜀汉名媛月英', '荆襄九郡联盟', 'low');
  const problems: Record<string, string[]> = {};
  for (const { event, type, view } of await player.page.evaluate(doors)) {
    await player.open(event, type, samples[view]);
    await player.sees(view);
    const { texts, targets } = await player.page.evaluate(measure, view);
    const found = [...(maps.includes(view) ? [] : texts), ...targets];
    if (found.length) problems[view] = found;
    await player.page.evaluate(leave);
  }
  expect(problems).toEqual({});
});
