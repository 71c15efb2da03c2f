import { afterAll, afterEach, beforeAll } from 'vitest';
import { openGame, type Game } from './play.ts';

/** The game of a test file. Players leave after their test: their pages would go on taking the machine's time from the next. */
export let game: Game;

beforeAll(async () => void (game = await openGame()));
afterEach(() => game.leave());
afterAll(() => game.close());
