import { DisplayObject } from '../platform/display/DisplayObject';
import { LayerType } from './LayerType';
import { onePerPage } from './single';
import { StageManager } from './StageManager';

/** From the lowest to the highest. */
const order = [
  LayerType.BACKGROUND, LayerType.SCENE, LayerType.OPERATOR, LayerType.CHAT, LayerType.LOADING, LayerType.WINDOW,
  LayerType.FIGHT_REPORT, LayerType.POPUP, LayerType.EFFECT, LayerType.TOP, LayerType.GUIDE, LayerType.TOUCH_EFF,
];

/** Stacks the layers on the stage, which settles what covers what. */
export class LayerManager {
  static get instance(): LayerManager {
    return onePerPage(this);
  }

  private _root!: DisplayObject;
  private _layerDic = new Map<string, DisplayObject>();

  init(root: DisplayObject = StageManager.instance.stage): void {
    this._root = root;
    for (const name of order) this.addLayer(name);
    // Hints are read out to those who cannot see them.
    this.getLayer(LayerType.EFFECT).element.ariaLive = 'polite';
  }

  addLayer(name: string, type: new () => DisplayObject = DisplayObject): void {
    if (this._layerDic.has(name)) return;
    const layer = this._root.addChild(new type());
    layer.element.dataset.layer = name;
    this._layerDic.set(name, layer);
  }

  removeLayer(name: string): void {
    this._layerDic.get(name)?.removeFromParent();
  }

  getLayer(name: string): DisplayObject {
    return this._layerDic.get(name)!;
  }

  setLayerMouse(name: string, touchEnabled: boolean, touchChildren: boolean): void {
    const layer = this.getLayer(name);
    layer.touchEnabled = touchEnabled;
    layer.touchChildren = touchChildren;
  }

  showAllLayers(visible: boolean): void {
    for (const layer of this._layerDic.values()) layer.visible = visible;
  }
}
