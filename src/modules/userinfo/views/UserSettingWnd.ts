/*
 * Lets the player choose animations, screens, sound and volume, and passes each change straight to
 * AnimateManager or MusicPlayer. These two hold the settings; the controls only mirror them, and
 * updateWindow copies the held values back into the controls. Just the adjutant choice also goes
 * to the server, whose reply notice runs updateWindow again. Closing the window saves both
 * managers.
 */
import { NormalWnd } from '../../../core/NormalWnd';
import { AnimateManager } from '../../../models/AnimateManager';
import { ask } from '../../../models/ask';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { Slider } from '../../../platform/controls/bars';
import type { CheckBox, RadioButton } from '../../../platform/controls/Button';
import type { Picture } from '../../../platform/controls/Picture';
import { MusicPlayer } from '../../../ui/sound/MusicPlayer';
import { portraitOf } from '../lordFacts';
import { UserInfoEventType } from '../UserInfoEventType';

/** What the player wants to see and hear. Everything takes effect at once, and stays. */
export class UserSettingWnd extends NormalWnd {
  declare _imgHead: Picture;
  declare btnFight1: RadioButton;
  declare btnFight2: RadioButton;
  declare btnAnimate1: RadioButton;
  declare btnAnimate2: RadioButton;
  declare btnScreen1: RadioButton;
  declare btnScreen2: RadioButton;
  declare btnAdjutant1: RadioButton;
  declare btnAdjutant2: RadioButton;
  declare chkEffect: CheckBox;
  declare chkBGM: CheckBox;
  declare chkSleep: CheckBox;
  declare _sliderVol: Slider;

  protected override initView(): void {
    super.initView();
    // Ties a pair of radio buttons to one setter: a change on the first means true, on the second
    // false.
    const choose = (yes: RadioButton, no: RadioButton, set: (on: boolean) => void): void => {
      yes.on('change', () => set(true));
      no.on('change', () => set(false));
    };
    choose(this.btnFight1, this.btnFight2, (on) => AnimateManager.enableFight(on));
    choose(this.btnAnimate1, this.btnAnimate2, (on) => AnimateManager.enableAnemate(on));
    choose(this.btnScreen1, this.btnScreen2, (on) => AnimateManager.bArmyScreen(on));
    choose(this.btnAdjutant1, this.btnAdjutant2, (on) => {
      AnimateManager.bAdjutant(on);
      // The message carries a number, so true goes out as 1 and false as 0.
      ask('NET_COMM_USER_CONFIG', { adjutant: Number(on) });
    });
    this.chkEffect.on('change', () => MusicPlayer.enableEffect(this.chkEffect.selected));
    this.chkBGM.on('change', () => MusicPlayer.enableBGM(this.chkBGM.selected));
    this.chkSleep.on('change', () => MusicPlayer.enableAutoSleep(this.chkSleep.selected));
    // The slider counts in tenths: 7 on it is a volume of 0.7. updateWindow multiplies by 10
    // again, so both places must keep the same factor.
    this._sliderVol.on('change', () => MusicPlayer.setVol(this._sliderVol.value / 10));
    // The server may have refused what was chosen.
    this.listen(UserInfoEventType.NET_COMM_USER_CONFIG_REPLAY, this.updateWindow);
  }

  /**
   * The handlers above change only the running managers; this is where the window has them save,
   * once for all changes.
   */
  protected override destroy(): void {
    AnimateManager.saveSetting();
    MusicPlayer.saveSetting();
  }

  protected override updateWindow(): void {
    const { _canFight, _canAnimate, _bArmyScreen, _bAdjutant } = AnimateManager;
    // Only the button that holds is selected in each pair; the other is not cleared by this code.
    (_canFight ? this.btnFight1 : this.btnFight2).selected = true;
    (_canAnimate ? this.btnAnimate1 : this.btnAnimate2).selected = true;
    (_bArmyScreen ? this.btnScreen1 : this.btnScreen2).selected = true;
    (_bAdjutant ? this.btnAdjutant1 : this.btnAdjutant2).selected = true;
    this.chkEffect.selected = MusicPlayer._canEffect;
    this.chkBGM.selected = MusicPlayer._canBGM;
    this.chkSleep.selected = MusicPlayer._autoSleep;
    this._sliderVol.value = MusicPlayer._nVol * 10;
    this._imgHead.source = portraitOf(UserInfoModel.nPic);
  }
}
