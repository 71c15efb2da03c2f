import { BaseMediator } from '../../core/BaseMediator';
import { LayerManager } from '../../core/LayerManager';
import { LayerType } from '../../core/LayerType';
import type { UIParamEvent } from '../../core/UIParam';
import { GameLoop } from '../../models/GameLoop';
import type { DisplayObject } from '../../platform/display/DisplayObject';
import { getClassByName } from '../../platform/registry';
import { lightContest } from './contestDots';
import { NoticeManager } from './NoticeManager';
import { NEWS } from './news';
import { OperatorDataCache } from './OperatorDataCache';
import { OperatorEventType } from './OperatorEventType';
import { OperatorWinType } from './OperatorWinType';

export class OperatorMediator extends BaseMediator {
  private hud?: DisplayObject;

  constructor() {
    super();
    this.bind(OperatorEventType.OPEN_OPERATOR, { [OperatorWinType.MAIN_OPERATOR]: 'Operator', [OperatorWinType.ZhengTing_WNd]: 'ZhengTingWnd' }, [], false);
  }

  protected override addEvents(): void {
    GameLoop.getNotice = () => NoticeManager.instance.getNotice();
    this.listen(OperatorEventType.OPERATOR_SHOW_RED, lightContest);
    // News may come before the bars are there.
    for (const [button, event] of NEWS) this.listen(event, () => OperatorDataCache.instance.news.add(button));
    this.listen(OperatorEventType.OPERATOR_BUTTON_CLICK, ({ define }) => OperatorDataCache.instance.news.delete(define));
  }

  /** The HUD is no window: each entry into the game puts a fresh one on its layer. */
  protected override onOpen(e: UIParamEvent): void {
    if (e.param.winType !== OperatorWinType.MAIN_OPERATOR) {
      super.onOpen(e);
      return;
    }
    const Hud = getClassByName<DisplayObject>('Operator');
    if (!Hud) return;
    this.hud?.removeFromParent();
    this.hud = LayerManager.instance.getLayer(LayerType.OPERATOR).addChild(new Hud());
  }
}
