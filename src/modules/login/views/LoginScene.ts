import { GlobalModel } from '../../../core/GlobalModel';
import { Scene } from '../../../core/Scene';
import { StageManager } from '../../../core/StageManager';
import type { DataOf, WinType } from '../../../core/UIParam';
import { WndUtils } from '../../../core/WndUtils';
import type { TextInput } from '../../../platform/controls/TextInput';
import { getClassName } from '../../../platform/registry';
import { LoginEventType } from '../LoginEventType';

/** A scene before the game. Its landscape fills the stage, however wide that is; one edition has skins of its own. */
export class LoginScene<D = undefined> extends Scene<D> {
  protected static override readonly css: string = 'd t c scene login';

  constructor() {
    super();
    this.skinName = `login.${GlobalModel.instance.spName === 'lumbrix' ? 'LX_' : ''}${getClassName(this)}Skin`;
  }

  protected override $onResize(): void {
    const { stageWidth, stageHeight } = StageManager.instance;
    this.width = stageWidth;
    this.height = stageHeight;
    this.adjustPosition(this._xOffset, this._yOffset);
  }

  /** From a field to the next one Enter leads as Tab does: the password that stands there gives way to the one that is typed. */
  protected leadOn(from: TextInput, to: TextInput): void {
    from.on('enter', () => {
      to.setFocus();
      to.element.select();
    });
  }

  protected open<W extends WinType>(winType: W, data?: DataOf<W>): void {
    WndUtils.openByEvent<WinType>(LoginEventType.MSG_OPEN_LOGIN, winType, data, { closeOther: true, isModal: false, touchClose: false });
  }
}
