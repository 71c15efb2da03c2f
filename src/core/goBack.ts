import { TouchPoint } from '../platform/display/events';
import { hand } from '../platform/hand';
import { LayerManager } from './LayerManager';
import { LayerType } from './LayerType';
import { StageManager } from './StageManager';
import type { WindowBase } from './WindowBase';
import { WindowManager } from './WindowManager';

/**
 * One step back, as Escape and a phone's Back lead: what lies on top closes, else the scene gives way to the one before.
 * Answers whether there was a step.
 */
export function goBack(): boolean {
  const [waiting, battle] = [LayerType.TOP, LayerType.FIGHT_REPORT].map((name) => LayerManager.instance.getLayer(name));
  // He meant what has just gone by itself.
  if (waiting.numChildren || hand.isLate()) return true;
  if (battle.numChildren) {
    // It is skipped, and its result put away.
    [...battle.element.querySelectorAll<HTMLElement>('.b.main')].findLast((button) => button.checkVisibility({ visibilityProperty: true }))?.click();
    return true;
  }
  // He touches beside everything: an open list closes, and the guide lets nobody go.
  if (!StageManager.instance.stage.dispatch(new TouchPoint('begin', -1, -1, 0))) return true;
  const { wndLayer, sceLayer } = WindowManager.instance;
  const [top] = [wndLayer, sceLayer].flatMap((layer) => layer.children.filter((view): view is WindowBase => view.visible && 'stepBack' in view).reverse());
  return !!top?.stepBack();
}
