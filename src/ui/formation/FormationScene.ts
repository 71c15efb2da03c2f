import { Scene } from '../../core/Scene';
import { ask } from '../../models/ask';
import { GeneralArrModel } from '../../models/GeneralArrModel';
import type { GeneralData } from '../../models/GeneralData';
import { GeneralEventType } from '../../modules/general/GeneralEventType';
import { UserInfoEventType } from '../../modules/userinfo/UserInfoEventType';
import type { Button } from '../../platform/controls/Button';
import type { Group } from '../../platform/controls/Group';
import type { Label } from '../../platform/controls/Label';
import type { Picture } from '../../platform/controls/Picture';
import type { TouchPoint } from '../../platform/display/events';
import { onPhone } from '../../platform/host';
import { ConstantGlobal } from '../../rules/ConstantGlobal';
import { sentence } from '../../rules/LangPack2';
import { tell } from '../alerts/hints';
import type { FormationField, Ground } from './FormationField';
import { PostedGeneral } from './PostedGeneral';

/** What the scene tells the other views. */
export interface FormationState {
  /** The rest house is shown. */
  isHouse: boolean;
  /** The formation is being edited; a general follows the pointer. */
  isEmbattle: boolean;
  isMove: boolean;
}

/** The places of the rest house: seven in a row, further apart where letters are larger. */
function restPlaces(): { x: number; y: number }[] {
  const apart = onPhone() ? 135 : 119;
  return Array.from({ length: ConstantGlobal.CITY_GEN_INACTIVE_NUM }, (_, i) => ({ x: 497 + ((i % 7) - 3) * apart, y: i < 7 ? 372 : 546 }));
}

/** The generals of the current city in their formation, which the player can rearrange; or those in the rest house. */
export abstract class FormationScene extends Scene {
  declare ground: Picture;
  declare embattle: Picture;
  declare mats: Group;
  declare field: FormationField;
  declare house: Group;
  declare title: Label;
  declare btnClose: Button;
  declare btnHouse: Button;
  declare btnEmbattle: Button;
  declare btnSave: Button;
  private readonly guests: PostedGeneral[] = [];

  /** The pictures of the formation's ground and of the rest house. */
  protected abstract readonly grounds: readonly [formation: string, house: string];
  protected abstract readonly yard: Omit<Ground, 'state'>;
  /** What the formation is called, by its key. */
  protected abstract readonly heading: string;
  protected abstract get state(): FormationState;
  protected abstract open(general: PostedGeneral): void;

  protected override initView(): void {
    this.field.lay({ ...this.yard, state: () => this.state });
    for (const place of restPlaces()) this.guests.push(Object.assign(this.house.addChild(new this.yard.Item()), place, { rank: 'house' }));
    this.field.on('tap', this.onTap, this);
    this.house.on('tap', this.onTap, this);
    this.btnHouse.on('tap', () => this.whenSettled(() => this.showPage(!this.state.isHouse)));
    this.btnEmbattle.on('tap', () => this.edit(true));
    this.btnSave.on('tap', this.save, this);
    this.listen(GeneralEventType.REFRESH_GENERAL_VIEW, this.draw);
    this.listen(UserInfoEventType.REFRESH_USER_CITY_SCENE, this.draw);
  }

  protected override updateWindow(): void {
    this.state.isMove = false;
    this.edit(false);
    this.showPage(false);
  }

  protected override comeBack(): void {
    this.edit(false);
    this.draw();
  }

  protected get page(): GeneralData[] {
    return this.state.isHouse ? GeneralArrModel.getCurrentCityStandbyGens() : GeneralArrModel.getCurrentCityActionGens();
  }

  /** While a formation is not saved yet, much else has to wait. */
  protected whenSettled(act: () => void): void {
    if (this.field.editing) tell('embattle_5_1');
    else act();
  }

  protected draw(): void {
    if (!this.state.isHouse) return this.field.refresh();
    for (const guest of this.guests) guest.clearItem();
    for (const { nId, nPos } of this.page) this.guests[-nPos - 1]?.updateItem(nId, -nPos - 1);
  }

  private showPage(house: boolean): void {
    this.state.isHouse = house;
    this.title.text = sentence(house ? 'generalvice2' : this.heading);
    this.btnHouse.label = sentence(house ? 'generalvice1' : 'generalvice2');
    this.btnHouse.icon = house ? 'operator_btnDianjiang' : 'general_btnHouse';
    this.ground.source = this.grounds[Number(house)];
    this.field.visible = this.btnEmbattle.visible = !house;
    this.house.visible = this.mats.visible = house;
    this.element.classList.toggle('resting', house);
    this.draw();
  }

  private onTap({ target }: TouchPoint): void {
    if (!this.field.editing && target instanceof PostedGeneral && target.genId) this.open(target);
  }

  private edit(on: boolean): void {
    this.field.editing = this.embattle.visible = this.btnSave.visible = on;
    this.btnEmbattle.visible = !on && !this.state.isHouse;
  }

  private save(): void {
    const arr = this.field.save();
    this.edit(false);
    if (arr.length) ask('NET_COMM_GENERAL_EXCHANGE', { arr });
  }
}
