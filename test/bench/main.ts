import '../../theme/theme.css';
import '../../src/platform/controls';
import { Stage } from '../../src/platform/display/Stage';
import { resources } from '../../src/platform/resources';
import { StageManager } from '../../src/core/StageManager';
import { TimerManager } from '../../src/core/TimerManager';
import { BenchWindow } from './windows.bench';
import { populate } from './city.bench';
import { compare, watch, type Bench, type Motion, type Row } from './bench';

/** Each file here with measurements gives a list of comparisons, of things that move, or both. */
const files = Object.values(import.meta.glob<{ default?: (stage: Stage) => Bench[]; moving?: (stage: Stage) => Motion[] }>('./*.bench.ts', { eager: true }));

resources.configure('resource/', await (await fetch('resource/resConfigs/allRes.json')).json());
const stage = new Stage(document.body);
StageManager.instance.init(stage);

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
