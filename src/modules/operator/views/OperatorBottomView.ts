import { listen } from '../../../core/listen';
import type { Button } from '../../../platform/controls/Button';
import type { Group } from '../../../platform/controls/Group';
import { Shiner } from '../../../ui/effects/Shiner';
import { DataCtrl_Escort } from "../../../models/DataCtrl_Escort";
import { EscortEventType } from '../../escort/EscortEventType';
import { NewerDataCache } from '../../newer/NewerDataCache';
import { NewerEventType } from '../../newer/NewerEventType';
import { OperatorDefine } from '../OperatorDefine';
import { OperatorManager } from '../OperatorManager';
import { BarView } from './BarView';

/** The doors to the modules. */
const MODULES = ['btnDianbing', 'btnWujiang', 'btnXiuxian', 'btnNeizheng', 'btnShengchan', 'btnXinjian', 'btnZhanbao', 'btnZhengting', 'btnRenwu', 'btnYuyue'] as const;
const WITH_DOTS = [OperatorDefine.button.btnXinjian, OperatorDefine.button.btnZhanbao, OperatorDefine.button.btnRenwu] as const;

export class OperatorBottomView extends BarView {
  declare _modules: Group;
  declare _chat: Group;
  declare btnLiaotian: Button;
  declare btnFight: Button;
  declare btnDianbing: Button;
  declare btnWujiang: Button;
  declare btnXiuxian: Button;
  declare btnNeizheng: Button;
  declare btnShengchan: Button;
  declare btnXinjian: Button;
  declare btnZhanbao: Button;
  declare btnZhengting: Button;
  declare btnRenwu: Button;
  declare btnYuyue: Button;

  constructor() {
    super();
    listen(this, NewerEventType.NEWER_SHINER, this.shine);
    listen(this, EscortEventType.ESCORT_SHINE_BTN, this.shine);
    this.on('added', this.shine, this);
  }

  protected override childrenCreated(): void {
    this.attach(['btnLiaotian', ...MODULES]);
    for (const name of WITH_DOTS) OperatorManager.instance.regist(this[name], name);
    this.btnFight.on('tap', () => this.press(this.btnFight, 'btnFight'));
  }

  /** In a city only the chat stays. */
  set inside(on: boolean) {
    this._modules.visible = this.btnFight.visible = !on;
  }

  /** Shows a newcomer where to go on, and that a convoy has arrived. */
  private shine(): void {
    if (!this.created) return;
    const to = NewerDataCache.instance;
    for (const name of [...MODULES, 'btnFight'] as const) to.newerShiner(this[name], to.lights.includes(name));
    if (DataCtrl_Escort.instance.isUnDisposed) Shiner.start(this.btnZhengting, 30, 0x00ff00, 1, 10, 10);
  }
}
