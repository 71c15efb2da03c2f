import { beforeEach, expect, test, vi } from 'vitest';
import musicList from '../../../data/music.json';
import { EventDispatcher } from '../../platform/EventDispatcher';

vi.useFakeTimers();
const page = { hidden: false };
vi.stubGlobal('document', page);
/** Channels that sound now, by the name of their file. */
let heard: FakeChannel[] = [];
class FakeChannel extends EventDispatcher {
  constructor(readonly name: string, public position: number, public volume: number) {
    super();
    heard.push(this);
  }
  stop(): void {
    heard = heard.filter((other) => other !== this);
  }
  end(): void {
    this.stop();
    this.emit('soundComplete');
  }
}
const FakeSound = vi.hoisted(() => () => class extends EventDispatcher {
  constructor(readonly file: string) {
    super();
  }
  play = (position: number, _loops: number, volume: number) => new FakeChannel(this.file, position, volume);
});
vi.mock('../../platform/sound', () => ({ canHear: () => true, Sound: FakeSound() }));
vi.mock('../../platform/music', () => ({ Music: FakeSound() }));
const loaded = new Map<string, unknown>([['music', musicList], ...musicList.musicList.map(({ name }): [string, string] => [name, name])]);
vi.mock('../../platform/resources', () => ({ resources: { get: (name: string) => loaded.get(name), load: async (name: string) => loaded.get(name) } }));

const { storage } = await import('../../platform/storage');
const { MusicPlayer } = await import('./MusicPlayer');
const names = () => heard.map((channel) => channel.name);

beforeEach(() => {
  for (const name of ['canBgm', 'canEffect', 'autoSleep']) storage.remove(`MusicPlayer__${name}`);
  MusicPlayer.initMusicStorage();
  MusicPlayer.init();
  MusicPlayer.stopBGM(true);
  MusicPlayer.stopEffect();
});

test('the music follows the screens and repeats after a pause', () => {
  MusicPlayer.playBGM('inside');
  const [inside] = heard;
  MusicPlayer.playBGM('inside');
  expect(heard).toEqual([inside]);
  inside.end();
  vi.advanceTimersByTime(4900);
  expect(names()).toEqual([]);
  vi.advanceTimersByTime(200);
  expect(names()).toEqual(['inside']);

  heard[0].end();
  MusicPlayer.playBGM('outside', 1000);
  vi.advanceTimersByTime(900);
  expect(names()).toEqual([]);
  vi.advanceTimersByTime(9000);
  expect(names()).toEqual(['outside']);
  MusicPlayer.playLastBGM();
  expect(names()).toEqual(['inside']);
});

test('music that is not there yet is fetched, and plays if the player is still where it belongs', async () => {
  for (const name of ['outside', 'training']) loaded.delete(name);
  MusicPlayer.playBGM('outside');
  MusicPlayer.playBGM('training');
  for (const name of ['outside', 'training']) loaded.set(name, name);
  await vi.advanceTimersByTimeAsync(0);
  expect(names()).toEqual(['training']);
  loaded.delete('outside');
  MusicPlayer.playBGM('outside');
  MusicPlayer.enableBGM(false);
  loaded.set('outside', 'outside');
  await vi.advanceTimersByTimeAsync(0);
  expect(names()).toEqual([]);
});

test('forced music holds the player and is not repeated', () => {
  MusicPlayer.playBGM('inside');
  MusicPlayer.playBGM('compete', 0, true);
  MusicPlayer.playBGM('outside');
  MusicPlayer.stopBGM();
  expect(names()).toEqual(['compete']);
  heard[0].end();
  vi.advanceTimersByTime(10000);
  expect(names()).toEqual([]);
  MusicPlayer.stopBGM(true, true);
  expect(names()).toEqual(['outside']);
});

test('a pause keeps the place, between two rounds too', () => {
  MusicPlayer.playBGM('inside');
  heard[0].position = 30;
  MusicPlayer.pauseMusic();
  expect([names(), MusicPlayer.isPlaying]).toEqual([[], false]);
  MusicPlayer.continuePlay();
  expect([heard[0].position, MusicPlayer.isPlaying]).toEqual([30, true]);

  heard[0].end();
  MusicPlayer.pauseMusic();
  vi.advanceTimersByTime(10000);
  expect(names()).toEqual([]);
  MusicPlayer.rePlayMusic();
  expect(names()).toEqual(['inside']);

  MusicPlayer.stopBGM();
  MusicPlayer.continuePlay();
  MusicPlayer.enableAutoSleep(false);
  MusicPlayer.playBGM('inside');
  MusicPlayer.pauseMusic();
  expect(names()).toEqual(['inside']);
});

test('in the background nothing begins, and the music that was asked for there plays at the return', () => {
  const turn = (hidden: boolean): void => {
    page.hidden = hidden;
    if (hidden) MusicPlayer.pauseMusic();
    else MusicPlayer.rePlayMusic();
  };
  MusicPlayer.playBGM('inside');
  MusicPlayer.playEffect('shout');
  turn(true);
  MusicPlayer.playBGM('fightBG01');
  MusicPlayer.playEffect('strike01');
  // A line that was lost is back.
  MusicPlayer.rePlayMusic();
  expect(names()).toEqual([]);
  turn(false);
  expect(names()).toEqual(['fightBG01']);
  MusicPlayer.enableAutoSleep(false);
  turn(true);
  MusicPlayer.playBGM('inside');
  MusicPlayer.playEffect('strike01');
  turn(false);
  expect(names()).toEqual(['inside', 'strike01']);
});

test('switches are remembered; music that was off begins with the current screen', () => {
  storage.set('MusicPlayer__canBgm', '0');
  MusicPlayer.initMusicStorage();
  expect([MusicPlayer._canBGM, MusicPlayer._canEffect]).toEqual([false, true]);
  MusicPlayer.playBGM('mapBgm');
  expect(names()).toEqual([]);
  MusicPlayer.enableBGM(true);
  expect(names()).toEqual(['mapBgm']);
  expect(storage.get('MusicPlayer__canBgm')).toBe('1');
  MusicPlayer.enableBGM(false);
  expect(names()).toEqual([]);
});

test('effects run side by side, come when they are loaded, and stop with their switch', async () => {
  const log = vi.spyOn(console, 'error').mockImplementation(() => {});
  MusicPlayer.playEffect('shout');
  MusicPlayer.playEffect('shout');
  loaded.delete('sk01');
  MusicPlayer.playEffect('sk01');
  expect(names()).toEqual(['shout', 'shout']);
  loaded.set('sk01', 'sk01');
  await vi.advanceTimersByTimeAsync(0);
  expect(names()).toEqual(['shout', 'shout', 'sk01']);
  MusicPlayer.playEffect('nothing');
  expect(log).toHaveBeenCalledWith('加载音效文件出错：nothing');
  MusicPlayer.enableEffect(false);
  MusicPlayer.playEffect('shout');
  expect(names()).toEqual([]);
});

test('the page’s own record of the settings is kept up to date', () => {
  const record = {};
  MusicPlayer.setConfig(false, true, 0.2, record);
  MusicPlayer.playBGM('inside');
  MusicPlayer.saveSetting();
  expect([names(), MusicPlayer.cookie, record]).toEqual([[], record, { canBGM: false, canEffect: true, nVol: 0.2 }]);
});
