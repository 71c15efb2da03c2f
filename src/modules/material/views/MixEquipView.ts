import { listen } from '../../../core/listen';
import { WndUtils } from '../../../core/WndUtils';
import { ask } from '../../../models/ask';
import { EquipmentDictModel } from '../../../models/EquipmentDictModel';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { Button } from '../../../platform/controls/Button';
import type { Group } from '../../../platform/controls/Group';
import type { Label } from '../../../platform/controls/Label';
import type { Picture } from '../../../platform/controls/Picture';
import { Component } from '../../../platform/display/Component';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { mixChance } from '../../../rules/mixing';
import { hint } from '../../../ui/alerts/hints';
import { itemGood, largePicture } from '../../../ui/controls/goods';
import { gearBonus } from '../../../ui/gear/kinds';
import { Workshop } from '../../../ui/effects/Workshop';
import { MaterialEventType as M } from '../MaterialEventType';
import { MaterialWinType } from '../MaterialWinType';
import { planMix, type Gear } from '../mixing';

/** The smithy: what melts in the fire goes into the piece on the anvil, with the help of stones. */
export class MixEquipView extends Component {
  declare img1: Picture;
  declare img2: Picture;
  declare img3: Picture;
  declare img_result: Picture;
  declare txtTip2: Label;
  declare select_btn: Button;
  declare select_btn0: Button;
  declare select_btn1: Button;
  declare produce_btn: Button;
  declare lab_rate: Label;
  declare need: Group;
  declare numActivator: Label;
  declare success: Group;
  declare MixedChance: Label;
  declare outcome: Group;
  declare MixedAdd: Label;

  _buildingLv = -1;
  /** Something has been made. */
  forged?: () => void;
  private _nMainEquip = -1;
  private _nSubEquip = -1;
  private _nActivator = -1;
  private _nRate = 0;
  private _nMixedAdd = 0;
  private stones = 0;

  /** Where the pieces lie, what asks for them, and what the choice and the outcome are told by. */
  protected readonly picker: typeof MaterialWinType.MixEquipSelect_Wnd = MaterialWinType.MixEquipSelect_Wnd;
  protected readonly events = [M.MIXEQUIP_SELECT_MAIN, M.MIXEQUIP_SELECT_SUB, M.NET_COMM_EQUIPMENTMIX_REPLAY] as const;
  protected readonly request: 'NET_COMM_EQUIPMENTMIX' | 'NET_COMM_ARTIFICE_EQUIP' = 'NET_COMM_EQUIPMENTMIX';

  protected get pieces(): Record<number, Gear> {
    return EquipmentDictModel.dictEquipment;
  }

  protected override childrenCreated(): void {
    for (const back of [this.img1, this.select_btn]) back.on('tap', () => this.pick(1, 0, 0));
    for (const back of [this.img2, this.select_btn0]) back.on('tap', () => this.main && this.pick(2, this.main.nKind, this._nMainEquip));
    for (const back of [this.img3, this.select_btn1]) {
      back.on('tap', () => this.main && this.sub && WndUtils.openByEvent(M.OPEN_MATERIAL, MaterialWinType.MixActivator_Wnd, { num: this.stones }));
    }
    this.produce_btn.on('tap', () => this.toMix());
    this.on('added', this.refreshView, this);
    const [main, sub, replay] = this.events;
    listen(this, main, ({ id }) => this.chooseMain(id));
    listen(this, sub, ({ id }) => this.chooseSub(id));
    listen(this, M.MIXEQUIP_SELECT_ACTIVATOR, ({ type }) => this.chooseStone(type));
    listen(this, replay, ({ id }) => this.present(this.pieces[id]));
  }

  private get main(): Gear | undefined {
    return this.pieces[this._nMainEquip];
  }

  private get sub(): Gear | undefined {
    return this.pieces[this._nSubEquip];
  }

  private pick(img: number, id: number, except: number): void {
    WndUtils.openByEvent(M.OPEN_MATERIAL, this.picker, { id, except, img });
  }

  refreshView(): void {
    this._nMainEquip = this._nSubEquip = this._nActivator = -1;
    this.show(undefined, undefined, undefined);
    this.select_btn.enabled = true;
    this.produce_btn.enabled = false;
    this.need.visible = this.success.visible = this.outcome.visible = false;
    this.lab_rate.text = '';
  }

  /** What lies on the anvil, in the fire and in the bowl; the next place is ready for something. */
  private show(main: Gear | undefined, sub: Gear | undefined, stone: number | undefined, result?: Gear): void {
    const picture = (type = 0): string => (type ? largePicture(itemGood(type).picture) : '');
    this.img1.source = picture(main?.nType);
    this.img2.source = picture(sub?.nType);
    this.img3.source = picture(stone);
    this.img_result.source = picture((result ?? main)?.nType);
    // What comes out is known by its shadow before.
    this.img_result.element.classList.toggle('ghost', !result);
    this.select_btn0.enabled = !!main;
    this.select_btn1.enabled = !!main && !!sub;
  }

  private chooseMain(id: number): void {
    this._nMainEquip = id;
    this._nSubEquip = -1;
    this.show(this.main, undefined, undefined);
    this.need.visible = this.success.visible = this.outcome.visible = false;
  }

  private chooseSub(id: number): void {
    this._nSubEquip = id;
    const { main, sub } = this;
    if (!main || !sub) return;
    this.show(main, sub, undefined);
    const { stones, gold, gain } = planMix(main, sub);
    this.stones = stones;
    this._nRate = gold;
    this._nMixedAdd = gain;
    this.numActivator.text = stones;
    this.lab_rate.text = gold;
    this.MixedAdd.text = gearBonus(main.nKind, main.properties() + gain);
    for (const [ink, applies] of [['good', gain > 0], ['bad', gain <= 0]] as const) this.MixedAdd.element.classList.toggle(ink, applies);
    this.need.visible = this.outcome.visible = true;
    this.success.visible = false;
  }

  private chooseStone(type: number): void {
    if (!this.main || !this.sub) return;
    this._nActivator = type;
    this.show(this.main, this.sub, type);
    this.MixedChance.text = `${mixChance(this._buildingLv, Math.trunc(Number(Ini_Rules.rulePropDict[type]?.nOutput)))}%`;
    this.need.visible = false;
    this.success.visible = true;
    this.produce_btn.enabled = true;
  }

  private toMix(): void {
    if (UserInfoModel.objCity.nGold < this._nRate) return hint('Widget_BlendBuilding_toBlend');
    if (this._nMixedAdd <= 0) return hint('Widget_MixEquipBuilding_toMix');
    ask(this.request, { main: this._nMainEquip, sub: this._nSubEquip, prop: this._nActivator });
  }

  private present(piece: Gear): void {
    this.refreshView();
    this.show(undefined, undefined, undefined, piece);
    this.forged?.();
    this.img_result.element.animate([{ scale: 0.3, opacity: 0 }, { scale: 1.3, opacity: 1, offset: 0.7 }, { scale: 1 }], { delay: Workshop.HIT, duration: 420, easing: 'ease-out', fill: 'backwards' });
  }
}
