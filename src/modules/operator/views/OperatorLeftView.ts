import { ask } from '../../../models/ask';
import type { Button } from '../../../platform/controls/Button';
import { OperatorDefine } from '../OperatorDefine';
import { OperatorManager } from '../OperatorManager';
import { BarView } from './BarView';

const BUTTONS = [OperatorDefine.button.btnLi, OperatorDefine.button.btnFu, OperatorDefine.button.btnGong] as const;

/** Gifts, the first payment, and the tribute of the lord's towns. */
export class OperatorLeftView extends BarView {
  declare btnLi: Button;
  declare btnFu: Button;
  declare btnGong: Button;

  protected override childrenCreated(): void {
    this.attach(BUTTONS);
    for (const name of BUTTONS) OperatorManager.instance.regist(this[name], name);
    this.btnGong.on('tap', () => ask('NET_COMM_LORDS_CITY_COLLECT'));
  }
}
