import '../../theme/theme.css';
import '../../src/platform/controls';
import { Stage } from '../../src/platform/display/Stage';
import { DisplayObject } from '../../src/platform/display/DisplayObject';
import { resources } from '../../src/platform/resources';
import { LayerManager } from '../../src/core/LayerManager';
import { StageManager } from '../../src/core/StageManager';
import { TimerManager } from '../../src/core/TimerManager';
import { compare, watch, type Bench, type Motion, type Row } from './bench';

interface Benches {
  default?: (stage: Stage) => Bench[];
  moving?: (stage: Stage) => Motion[];
}
/** Each file here with measurements gives a list of comparisons, of things that move, or both. They come later than the page, as views do in the game, and each module whole. */
const files = await Promise.all(Object.values(import.meta.glob<Benches>('./*.bench.ts')).map((load) => load()));
const { BenchWindow } = await import('./windows.bench');
const { populate } = await import('./city.bench');

resources.configure('resource/', await (await fetch('resource/resConfigs/allRes.json')).json());
const stage = new Stage(document.body);
StageManager.instance.init(stage);
// A battle hides the scene behind it; here there is none.
LayerManager.instance.init(new DisplayObject());

/** What moves, while the processor is slowed; only what has the word in its name. */
export async function runMoving(word: string): Promise<Row[]> {
  const rows: Row[] = [];
  for (const file of files) {
    for (const motion of file.moving?.(stage) ?? []) if (motion.name.includes(word)) rows.push(await watch(motion));
    stage.removeChildren();
  }
  return rows;
}

export async function run(): Promise<Row[]> {
  const rows: Row[] = [];
  for (const file of files) {
    for (const bench of file.default?.(stage) ?? []) rows.push(await compare(bench));
    stage.removeChildren();
  }
  // What stays on the screen while the still screen is measured.
  stage.addChild(new BenchWindow());
  TimerManager.instance.doLoop(1000, () => {}, stage);
  return rows;
}
Object.assign(window, { run, runMoving, populate: (people: number) => void populate(stage, people) });
