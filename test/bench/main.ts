import '../../theme/theme.css';
import '../../src/platform/controls';
import { Stage } from '../../src/platform/display/Stage';
import { resources } from '../../src/platform/resources';
import { TimerManager } from '../../src/core/TimerManager';
import { BenchWindow } from './windows.bench';
import { compare, type Bench, type Row } from './bench';

/** Each file here with measurements gives a list of comparisons. */
const files = import.meta.glob<{ default: (stage: Stage) => Bench[] }>('./*.bench.ts', { eager: true });

export async function run(): Promise<Row[]> {
  resources.configure('resource/', await (await fetch('resource/resConfigs/allRes.json')).json());
  const stage = new Stage(document.body);
  const rows: Row[] = [];
  for (const file of Object.values(files)) {
    for (const bench of file.default(stage)) rows.push(await compare(bench));
    stage.removeChildren();
  }
  // What stays on the screen while the still screen is measured.
  stage.addChild(new BenchWindow());
  TimerManager.instance.doLoop(1000, () => {}, stage);
  return rows;
}
Object.assign(window, { run });
