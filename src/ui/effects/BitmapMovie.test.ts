import { beforeEach, expect, test, vi } from 'vitest';
import { resources } from '../../platform/resources';
import { pretendPage, TestStage } from '../../platform/testing/page';
import { AnchorPointPosType } from './AnchorPointPosType';
import { BitmapMovie } from './BitmapMovie';
import { BitmapMovieManager } from './BitmapMovieManager';

vi.hoisted(() => vi.useFakeTimers());
pretendPage();

resources.configure('', { pictures: { effects: { fire: [80, 40, [20, 40, 4]], ripple: [180, 120, [60, 60, 5]] } }, files: {}, groups: {} });
let arrive: Record<string, () => void> = {};
vi.spyOn(resources, 'load').mockImplementation((name) => new Promise((done) => (arrive[name] = () => done({} as never))));

const land = async (name: string): Promise<void> => {
  arrive[name]();
  await Promise.resolve();
  await Promise.resolve();
};

let stage: TestStage;
beforeEach(() => {
  arrive = {};
  stage = new TestStage();
});

test('counted rounds show every picture, keep the last one and tell the caller; then nothing ticks', async () => {
  const movie = stage.addChild(new BitmapMovie());
  const told = vi.fn();
  movie.frames = 'fire';
  movie.fps = 10;
  movie.setLoopCount(2, told, ['fire', 1]);
  movie.play();
  vi.advanceTimersByTime(1000);
  expect(movie.datas).toBeNull(); // nothing runs before the sheet is there
  await land('fire');
  vi.advanceTimersByTime(600);
  expect(told).not.toHaveBeenCalled();
  vi.advanceTimersByTime(200);
  expect(told).toHaveBeenCalledExactlyOnceWith('fire', 1);
  expect(movie.element.style.backgroundPosition).toBe('-60px 0px');
  expect(BitmapMovieManager.instance.count).toBe(0);
  expect(vi.getTimerCount()).toBe(0);
});

test('a sheet that comes too late is ignored, and the anchor follows the new one', async () => {
  const movie = stage.addChild(new BitmapMovie());
  movie.anchorPointType = AnchorPointPosType.BOTTOM_CENTER;
  movie.frames = 'fire';
  movie.frames = 'ripple';
  movie.gotoAndStop(2);
  await land('fire');
  expect(movie.totalFrames).toBe(0);
  await land('ripple');
  expect([movie.totalFrames, movie.currentFrame, movie.anchorOffsetX, movie.anchorOffsetY]).toEqual([5, 2, 30, 60]);
  movie.gotoAndStop(4); // the first of the second row
  expect(movie.element.style.backgroundPosition).toBe('0px -60px');
  movie.gotoAndStop(0);
  expect(movie.currentFrame).toBe(5);
});

test('off the stage an endless animation rests, and goes on when it is back', () => {
  const movie = new BitmapMovie();
  movie.frames = ['fire', 'ripple'];
  movie.play();
  expect(BitmapMovieManager.instance.count).toBe(0);
  stage.addChild(movie);
  expect(BitmapMovieManager.instance.count).toBe(1);
  movie.removeFromParent();
  expect(BitmapMovieManager.instance.count).toBe(0);
});
