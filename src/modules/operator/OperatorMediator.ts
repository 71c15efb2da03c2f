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

/** What is no window, and where it stands. */
const LAYERS: Readonly<Record<number, string>> = { [OperatorWinType.MAIN_OPERATOR]: LayerType.OPERATOR, [OperatorWinType.MAIN_BACKGROUND]: LayerType.BACKGROUND };

export class OperatorMediator extends BaseMediator {
  private readonly standing: Record<string, DisplayObject> = {};

  constructor() {
    super();
    const { MAIN_OPERATOR, MAIN_BACKGROUND, ZhengTing_WNd } = OperatorWinType;
    this.bind(OperatorEventType.OPEN_OPERATOR, { [MAIN_OPERATOR]: 'Operator', [MAIN_BACKGROUND]: 'BackGround', [ZhengTing_WNd]: 'ZhengTingWnd' }, [], false);
  }

  protected override addEvents(): void {
    GameLoop.getNotice = () => NoticeManager.instance.getNotice();
    this.listen(OperatorEventType.OPERATOR_SHOW_RED, lightContest);
    // News may come before the bars are there.
    for (const [button, event] of NEWS) this.listen(event, () => OperatorDataCache.instance.news.add(button));
    this.listen(OperatorEventType.OPERATOR_BUTTON_CLICK, ({ define }) => OperatorDataCache.instance.news.delete(define));
  }

  /** Each entry into the game puts a fresh HUD on its layer. */
  protected override onOpen(e: UIParamEvent): void {
    const layer = LAYERS[e.param.winType];
    if (!layer) return super.onOpen(e);
    const View = getClassByName<DisplayObject>(this.viewOf(e)!);
    if (!View) return;
    this.standing[layer]?.removeFromParent();
    this.standing[layer] = LayerManager.instance.getLayer(layer).addChild(new View());
  }
}
