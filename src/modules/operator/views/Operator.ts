import { GEvent } from '../../../core/GEvent';
import { GlobalModel } from '../../../core/GlobalModel';
import { listen } from '../../../core/listen';
import { StageManager } from '../../../core/StageManager';
import type { Button } from '../../../platform/controls/Button';
import { Component } from '../../../platform/display/Component';
import { getClassName } from '../../../platform/registry';
import { UserInfoDataCache } from '../../userinfo/UserInfoDataCache';
import { barsOf } from '../bars';
import { OperatorEventType } from '../OperatorEventType';
import type { OperatorBottomView } from './OperatorBottomView';
import type { OperatorLeftView } from './OperatorLeftView';
import type { OperatorRedView } from './OperatorRedView';
import type { OperatorRightView } from './OperatorRightView';
import type { OperatorTopView } from './OperatorTopView';
import type { ResourceView } from './ResourceView';
import type { ChatView } from './ChatView';

/** The HUD: the bars around the scene. Which of them show is the scene's matter. */
export class Operator extends Component {
  declare topView: OperatorTopView;
  declare bottomView: OperatorBottomView;
  declare leftView: OperatorLeftView;
  declare rightView: OperatorRightView;
  declare redView: OperatorRedView;
  declare chatView: ChatView;
  declare _resourceView: ResourceView;
  private _currentButton?: Button;

  constructor() {
    super();
    listen(this, GEvent.MSG_NOTIFY_CURRENT_SCENE_CHANGE, this.onChangeScene);
    listen(this, GEvent.MSG_CLEAR_MODULE_DATA_CACHE, this.clearlDataCache);
    listen(this, GEvent.MSG_STAGE_RESIZE, this.adjust);
    listen(this, OperatorEventType.CLOSE_WINDOW_EVENT, this.onCloseWnd);
  }

  protected override childrenCreated(): void {
    this.adjust();
    this.onChangeScene();
  }

  private adjust(): void {
    this.width = StageManager.instance.stageWidth;
    this.height = StageManager.instance.stageHeight;
  }

  private onChangeScene(): void {
    const scene = GlobalModel.instance.theScene;
    const { top = false, bottom = false, map = false, city = false } = barsOf((scene && getClassName(scene)) || undefined);
    this.topView.visible = top;
    this.topView.inside = city;
    this.bottomView.visible = this.chatView.visible = bottom;
    this.bottomView.inside = this.chatView.inside = city;
    this.leftView.visible = this.rightView.visible = this.redView.visible = map;
    this._resourceView.visible = city;
  }

  /** Marks the button of the scene that the main screen shows, be it one of the city or a battle; without one, the city's panel is seen. */
  changeButtonState(button?: Button, scene = '', isBattle = false): void {
    if (button) (this._currentButton = button).state = 'down';
    Object.assign(UserInfoDataCache.instance, { currentCityScene: isBattle ? '' : scene, currentBattleScene: isBattle ? scene : '' });
    if (!scene) this._resourceView.visible = true;
  }

  private onCloseWnd(): void {
    if (this._currentButton) {
      this._currentButton.state = 'down';
      this.onChangeScene();
    }
    UserInfoDataCache.instance.currentBattleScene = '';
  }

  /** The connection is being rebuilt: nothing of the old state may be touched. */
  private clearlDataCache(): void {
    for (const bar of [this.chatView, this.topView, this.bottomView, this.leftView, this.rightView, this._resourceView]) bar.visible = false;
  }
}
