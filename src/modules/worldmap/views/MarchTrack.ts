import type { EventData } from '../../../models/EventData';
import { TimeUtils } from '../../../models/TimeUtils';
import { Label } from '../../../platform/controls/Label';
import { DisplayObject } from '../../../platform/display/DisplayObject';
import { BitmapMovie } from '../../../ui/effects/BitmapMovie';
import { sentence } from '../../../rules/LangPack2';
import { MapArmyManager } from '../MapArmyManager';

const SIDEWAYS = 3;

/** The road of a march, on which one sees how far it has come, and reads how long it still takes. */
export class MarchTrack extends DisplayObject {
  protected static override readonly css: string = 'd march-track';
  private readonly army = this.addChild(new BitmapMovie(null, 4));
  private readonly rest = this.addChild(new Label());
  private _march?: EventData;

  constructor() {
    super();
    this.on('added', () => this._march?.on(this._march.RESTTIME_CHANGED, this.count, this));
    this.on('removed', () => this._march?.off(this._march.RESTTIME_CHANGED, this.count, this));
  }

  set march(march: EventData) {
    this._march?.off(this._march.RESTTIME_CHANGED, this.count, this);
    this._march = march;
    if (this.stage) march.on(march.RESTTIME_CHANGED, this.count, this);
    const armies = MapArmyManager.instance;
    const { nType, nSoldierType } = march;
    this.element.classList.toggle('beast', armies.isPet(nSoldierType));
    this.army.frames = armies.isPet(nSoldierType) ? [armies.getPet(nSoldierType)] : armies.getImgArr(nType, nSoldierType, SIDEWAYS);
    this.army.play();
    this.count();
  }

  private count(): void {
    const { nRestTime, nBackTime, nStatus } = this._march!;
    const gone = nBackTime > 0 ? Math.min(Math.max(1 - nRestTime / nBackTime, 0), 1) : 1;
    const at = nStatus === 1 ? 1 - gone : gone;
    this.element.style.setProperty('--gone', String(at));
    this.element.classList.toggle('past', at > 0.5);
    this.element.classList.toggle('returning', nStatus === 1);
    this.rest.text = `${sentence(nStatus === 1 ? 'Widget_Event' : 'command_37')}\n${TimeUtils.getLen(nRestTime)}`;
  }
}
