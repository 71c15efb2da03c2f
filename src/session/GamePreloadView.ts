import { GlobalModel } from '../core/GlobalModel';
import { LayerManager } from '../core/LayerManager';
import { LayerType } from '../core/LayerType';
import { onePerPage } from '../core/single';
import type { ProgressBar } from '../platform/controls/bars';
import type { Button } from '../platform/controls/Button';
import type { Group } from '../platform/controls/Group';
import type { Label } from '../platform/controls/Label';
import type { Picture } from '../platform/controls/Picture';
import { Component } from '../platform/display/Component';
import type { DispatchedEvent } from '../platform/EventDispatcher';
import { Logger } from '../platform/Logger';
import { resources } from '../platform/resources';

const MAP = 'mapResGroup';

/** Covers the screen while the client starts, and again from the login until the game has been entered. */
export class GamePreloadView extends Component {
  static get instance(): GamePreloadView {
    return onePerPage(this);
  }

  declare _imgBg: Picture;
  declare _progress: ProgressBar;
  declare _txDesc: Label;
  declare _retry: Group;
  declare _txRetry: Label;
  declare _btnRetry: Button;
  /** The login has begun to load the map: the view stays until its pictures are there. */
  isStartLoadMap = false;
  private hotupdatecomplete = false;
  private wanted = false;

  constructor() {
    super();
    this.touchEnabled = true;
    this.skinName = GlobalModel.instance.spName === 'lumbrix' ? 'loading.LX_GamePreloadViewSkin' : 'loading.GamePreloadViewSkin';
    this.left = this.top = this.right = this.bottom = 0;
    this.on('added', () => resources.on('groupComplete', this.logGroup, this)).on('removed', () => resources.off('groupComplete', this.logGroup, this));
  }

  private logGroup({ data }: DispatchedEvent<string>): void {
    Logger.debug(`00 load res ${data}`);
  }

  protected override childrenCreated(): void {
    this._progress.visible = false;
    // The page itself came with this picture, to have one from its first moment.
    this._imgBg.on('loaded', () => document.getElementById('start')?.remove());
  }

  show(): void {
    this.wanted = true;
    if (!this.parent) LayerManager.instance.getLayer(LayerType.LOADING).addChild(this);
    this._retry.visible = false;
    // The list of pictures may have come since.
    this._imgBg.source = '';
    this._imgBg.source = 'login_loading1';
  }

  /** Goes at once when forced, else when the map can be shown, if that is what comes next. */
  async hide(force = false): Promise<void> {
    this.wanted = false;
    if (this.created) this.showProgress('', 0, false);
    if (!force && this.isStartLoadMap && !resources.isGroupLoaded(MAP)) {
      Logger.debug('等待mapResGroup加载完毕......');
      await resources.loadGroup(MAP);
      if (this.wanted) return;
    }
    this.removeFromParent();
  }

  /** What is being loaded, and the part of the whole that is there. */
  showProgress(description: string, part: number, visible = true): void {
    if (!this.created) return;
    this.progressDesc = description;
    this._progress.visible = visible;
    this._progress.value = Math.round(part * 100);
  }

  set progressDesc(text: string) {
    this._txDesc.text = text.replaceAll('\\t', '  ');
  }

  /** Progress of an update, in percent. */
  set hotupdatePropgress(percent: number) {
    if (this.hotupdatecomplete) return;
    this.hotupdatecomplete = percent >= 100;
    this._progress.visible = !this.hotupdatecomplete;
    this._progress.value = Math.trunc(percent);
  }

  /** Tells the player what went wrong and waits until he wants another try. */
  askRetry(fault: string): Promise<void> {
    this.show();
    this._txRetry.text = fault;
    this._retry.visible = true;
    return new Promise((done) => {
      const retry = (): void => {
        this._btnRetry.off('tap', retry);
        this._retry.visible = false;
        done();
      };
      this._btnRetry.on('tap', retry);
    });
  }
}
