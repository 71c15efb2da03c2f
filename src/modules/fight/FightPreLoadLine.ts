import { onePerPage } from '../../core/single';
import { EventDispatcher } from '../../platform/EventDispatcher';
import { resources } from '../../platform/resources';
import { LoadItem } from './LoadItem';
import { LoadLineCompleteEvent } from './LoadLineCompleteEvent';
import { LoadLineProgressEvent } from './LoadLineProgressEvent';

/** Nobody waits longer for a file, in milliseconds. */
const PATIENCE = 15000;

/**
 * Loads groups of resources and tells how far it is: "progress" after each file, "complete" after the last of all that
 * were asked for until then. A file that does not come counts as well.
 */
export class FightPreLoadLine extends EventDispatcher {
  static getInstance(): FightPreLoadLine {
    return onePerPage(this);
  }

  private _loaderList: LoadItem[] = [];
  private _totalNum = 0;
  private _loadedNum = 0;

  get totalNum(): number {
    return this._totalNum;
  }
  get loadedNum(): number {
    return this._loadedNum;
  }

  loadFile(keys: string[], name: string): void {
    this._loaderList.push(new LoadItem(keys, name));
    this._totalNum += keys.length;
  }

  startLoad(): void {
    if (!this._totalNum) this.complete();
    for (const { keys, name } of this._loaderList.splice(0)) for (const key of keys) void this.load(key, name);
  }

  private async load(key: string, name: string): Promise<void> {
    let timer: ReturnType<typeof setTimeout> | undefined;
    await Promise.race([resources.load(key), new Promise((giveUp) => (timer = setTimeout(giveUp, PATIENCE)))]).catch(() => {});
    clearTimeout(timer);
    this._loadedNum++;
    this.dispatch(new LoadLineProgressEvent('progress', name, this._loadedNum / this._totalNum));
    if (this._loadedNum === this._totalNum) this.complete();
  }

  private complete(): void {
    this._totalNum = this._loadedNum = 0;
    this.dispatch(new LoadLineCompleteEvent('complete', '', true));
  }
}
