import { announce } from '../../../core/GEventDispatcher';
import { StringUtils } from '../../../core/utils/StringUtils';
import type { Button, RadioButton } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import type { Picture } from '../../../platform/controls/Picture';
import { easing, Tween } from '../../../platform/tween';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import { hint } from '../../../ui/alerts/hints';
import type { VirtualTextInput } from '../../../ui/controls/VirtualTextInput';
import { NameWordUtils } from '../../../ui/utils/NameWordUtils';
import { LoginEventType } from '../LoginEventType';
import { drawNames, FEMALE, fits, MALE, nextPortrait } from '../newLord';
import { LoginCreateRoleGenItem, type LoginCreateRoleGenView } from './LoginCreateRoleGenView';
import { LoginScene } from './LoginScene';

/** By their numbers for the server; 0 leaves the choice to chance. */
const provinces = [10, 2, 1, 4, 3, 5, 7, 6, 9, 8].map((text) => `Province_${text}`);

/** A new lord chooses his name, his city, the province and his first general. */
export class LoginCreateRoleWnd extends LoginScene {
  declare _txtName: VirtualTextInput;
  declare _txtCity: VirtualTextInput;
  declare _txtState: Label;
  declare _btnArrowLeft: Button;
  declare _btnArrowRight: Button;
  declare _btnSelectLeft: Button;
  declare _btnSelectRight: Button;
  declare _imgHead: Picture;
  declare _btnSaizi: Button;
  declare male: RadioButton;
  declare female: RadioButton;
  declare _roleGen: LoginCreateRoleGenView;
  declare _btnCreate: Button;
  private province = 0;
  private sex = MALE;
  private portrait = 0;

  protected override initView(): void {
    this._btnArrowLeft.on('tap', () => this.showProvince(this.province - 1));
    this._btnArrowRight.on('tap', () => this.showProvince(this.province + 1));
    this._btnSelectLeft.on('tap', () => this.showPortrait(nextPortrait(this.sex, this.portrait, -1)));
    this._btnSelectRight.on('tap', () => this.showPortrait(nextPortrait(this.sex, this.portrait, 1)));
    this._btnSaizi.on('tap', this.throwDice, this);
    this.male.on('change', () => this.chooseSex(MALE));
    this.female.on('change', () => this.chooseSex(FEMALE));
    this._btnCreate.on('tap', this.createRole, this);
    this.leadOn(this._txtName, this._txtCity);
    // On a phone this key only ends the typing: a face, a province and a general are still to be chosen.
    this._txtCity.on('enter', () => this._btnCreate.element.focus());
    this.listen(LoginCreateRoleGenItem.CREATEROLE_CHANGEROLEGEN, () => fits(this._roleGen.getPic(), this.sex) && this.showPortrait(this._roleGen.getPic()));
    this.listen(LoginEventType.MSG_LOGIN_RESULT, () => (this._btnCreate.enabled = true));
  }

  protected override updateWindow(): void {
    this._btnCreate.enabled = true;
    this.showProvince(0);
    this.showPortrait(this._roleGen.getPic());
    this.throwDice();
    this._txtName.askFor(this._txtName.text);
  }

  private showProvince(index: number): void {
    this.province = (index + provinces.length) % provinces.length;
    this._txtState.text = sentence(provinces[this.province]);
  }

  private showPortrait(portrait: number): void {
    this.portrait = portrait;
    this._imgHead.source = `head_${portrait}`;
  }

  private chooseSex(sex: number): void {
    this.sex = sex;
    (sex === MALE ? this.male : this.female).selected = true;
    if (!fits(this.portrait, sex)) this.showPortrait(nextPortrait(sex, this.portrait, 1));
    this.drawName();
  }

  /** Chance gives a new lord, man or woman, and his names. */
  private throwDice(): void {
    this.chooseSex(Math.random() > 0.5 ? FEMALE : MALE);
  }

  private drawName(): void {
    Tween.fromTo<Button>(this._btnSaizi, 0.8, { rotation: 0 }, { rotation: -360 }, { ease: easing.elastic.out });
    const { lord, city } = drawNames(Ini_Rules.ruleNickNameDic, this.sex);
    this._txtName.offer(lord);
    this._txtCity.offer(city + sentence('npc8'));
  }

  private createRole(): void {
    const strNickName = StringUtils.trim(this._txtName.text);
    const strCityName = StringUtils.trim(this._txtCity.text);
    const fault = faultOf(strNickName, '1', '') ?? faultOf(strCityName, '2', '_1');
    if (fault) {
      hint(fault);
      return;
    }
    // The last province is never drawn, and the label goes on to say that chance decides.
    this.province ||= Math.floor(8 * Math.random()) + 1;
    this._btnCreate.enabled = false;
    const { sex, province: state, portrait: pic } = this;
    const role = { strNickName, strCityName, sex, state, pic, gtype: this._roleGen.getGtype() };
    announce(LoginEventType.MSG_CREATE_ROLE, role);
  }
}

function faultOf(name: string, empty: string, illegal: string): string | undefined {
  if (!name) return `CreatRolePage_CheckRole${empty}`;
  return NameWordUtils.instance.checkIllegal(name) ? `CreatRolePage_CheckRole${illegal}` : undefined;
}
