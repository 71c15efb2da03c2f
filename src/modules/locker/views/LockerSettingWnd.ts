import { NormalWnd } from '../../../core/NormalWnd';
import { ask, askWithPassword } from '../../../models/ask';
import { UserInfoModel, type Protection } from '../../../models/UserInfoModel';
import type { RequestName } from '../../../net/messages';
import type { Button, CheckBox } from '../../../platform/controls/Button';
import { sentence } from '../../../rules/LangPack2';
import { Alert } from '../../../ui/alerts/Alert';
import { LockerEventType } from '../LockerEventType';

/** What can be protected: its box, the keys of its name and its effect, and whether it is proposed to who just set his password. */
const protections: readonly [box: string, flag: Protection, name: string, effect: string, proposed: boolean][] = [
  ['chkCity', 'bCityDestory', 'Locker_Setting', 'Locker_Setting_16', true],
  ['chkBuilding', 'bBuildingDestory', 'Locker_Setting_1', 'Locker_Setting_17', true],
  ['chkUnion', 'bUnionLeave', 'Locker_Setting_2', 'Locker_Setting_18', true],
  ['chkGeneral', 'bGeneralDismiss', 'Locker_Setting_3', 'Locker_Setting_19', true],
  ['chkEquip', 'bEquipmentDrop', 'Locker_Setting_4', 'Locker_Setting_33', true],
  ['chkHorse', 'bHorseDrop', 'Locker_Setting_5', 'Locker_Setting_20', true],
  ['chkArmy', 'bSoldierDismiss', 'Locker_Setting_6', 'Locker_Setting_21', false],
  ['chkShop', 'bPropDrop', 'Locker_Setting_7', 'Locker_Setting_22', false],
  ['chkTrade', 'bTrade', 'Locker_Setting_8', 'Locker_Setting_23', false],
  ['chkMarket', 'bMarket', 'Locker_Setting_9', 'Locker_Setting_24', false],
  ['chkReport', 'bReportDelect', 'Locker_Setting_10', 'Locker_Setting_25', false],
  ['chkLetter', 'bMailDelect', 'Locker_Setting_11', 'Locker_Setting_25', false],
  ['chkSkill', 'bSkillTieOff', 'Locker_Setting_30', 'Locker_Setting_31', true],
  ['chkPet', 'bPetTieOff', 'Locker_Setting_32', 'Locker_Setting_31', true],
];

interface Entry {
  /** Whether the password has just been set. */
  first: boolean;
  /** The digest of the password that the player has given already. */
  password: string;
}

/** Chooses what the lock password protects. The save button can be pressed while there is something to save. */
export class LockerSettingWnd extends NormalWnd<Entry | undefined> {
  declare chkAll: CheckBox;
  declare btnSave: Button;
  declare btnTempOff: Button;
  declare btnCancel: Button;

  protected override initView(): void {
    super.initView();
    for (const [name, , title, effect] of protections) {
      const box = this.boxOf(name);
      box.label = sentence(title) + sentence(effect);
      box.on('change', () => (this.btnSave.enabled = true));
    }
    this.chkAll.on('change', () => {
      this.tick(() => this.chkAll.selected);
      this.btnSave.enabled = true;
    });
    this.btnSave.on('tap', this.save, this);
    this.btnTempOff.on('tap', () => this.whenAgreed('Locker_Setting_27', () => this.request('NET_COMM_LOCKER_TEMPPROTECTOFF', {})));
    this.btnCancel.on('tap', this.cancelProtection, this);
    this.listen(LockerEventType.NET_COMM_LOCKER_SETPROTECT_REPLAY, () => (this.btnSave.enabled = false));
    this.listen(LockerEventType.NET_COMM_LOCKER_CANCELPROTECT_REPLAY, this.showStored);
    this.listen(LockerEventType.NET_COMM_LOCKER_TEMPPROTECTOFF_REPLAY, () => this.close());
  }

  protected override updateWindow(entry?: Entry): void {
    this.showStored();
    if (!entry?.first) return;
    this.tick(([, , , , proposed]) => proposed);
    this.btnSave.enabled = true;
  }

  protected override onCloseBtnClickHandle(): void {
    if (this.btnSave.enabled) this.whenAgreed('Locker_Setting_28', () => this.close());
    else this.close();
  }

  private boxOf(name: string): CheckBox {
    return this.partNamed<CheckBox>(name);
  }

  private tick(isOn: (protection: (typeof protections)[number]) => boolean): void {
    for (const protection of protections) this.boxOf(protection[0]).selected = isOn(protection);
  }

  private showStored(): void {
    this.tick(([, flag]) => UserInfoModel[flag]);
    this.btnSave.enabled = false;
  }

  private save(): void {
    if (!protections.some(([name]) => this.boxOf(name).selected)) {
      this.cancelProtection();
      return;
    }
    const choice = protections.map(([name, flag]) => [flag.replace('b', 'is'), Number(this.boxOf(name).selected)]);
    this.request('NET_COMM_LOCKER_SETPROTECT', Object.fromEntries(choice));
  }

  private cancelProtection(): void {
    this.whenAgreed('Locker_Setting_26', () => this.request('NET_COMM_LOCKER_CANCELPROTECT', {}));
  }

  private whenAgreed(question: string, act: () => void): void {
    Alert.confirm(sentence(question), act);
  }

  /** With the password that the player has given, or after asking him for it. */
  private request(name: RequestName, values: object): void {
    const password = this._data?.password;
    if (password) ask(name, { ...values, password });
    else askWithPassword(name, values);
  }
}
