import { announce } from '../../../core/GEventDispatcher';
import { NormalWnd } from '../../../core/NormalWnd';
import { WndUtils } from '../../../core/WndUtils';
import { WorldTimer } from '../../../core/WorldTimer';
import { ArmyDictModel } from '../../../models/ArmyDictModel';
import { GeneralArrModel } from '../../../models/GeneralArrModel';
import { TimeUtils } from '../../../models/TimeUtils';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { Button } from '../../../platform/controls/Button';
import type { Group } from '../../../platform/controls/Group';
import type { Label } from '../../../platform/controls/Label';
import type { Picture } from '../../../platform/controls/Picture';
import { ConstantGlobal as C } from '../../../rules/ConstantGlobal';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import { hint } from '../../../ui/alerts/hints';
import type { ComboBox } from '../../../ui/controls/ComboBox';
import type { Fact } from '../../../ui/controls/Fact';
import type { VirtualTextInput } from '../../../ui/controls/VirtualTextInput';
import { whenArmiesChange } from '../../../ui/utils/whenArmiesChange';
import { whenStocksChange } from '../../../ui/utils/whenStocksChange';
import { CollectionEventType } from '../../collection/CollectionEventType';
import { CollectionWinType } from '../../collection/CollectionWinType';
import { CHOICES } from '../campaignNames';
import { targetAt } from '../targets';
import { WorldmapEventType as E } from '../WorldmapEventType';
import { WorldmapStragetyUtils, type Candidate } from '../WorldmapStragetyUtils';
import type { WorldmapStragetyProp } from './WorldmapStragetyProp';

export type Goods = Record<'nGold' | 'nRice' | 'nWood' | 'nIron', number>;
export type Soldiers = Record<'nSoldierType' | 'nSoldierNum', number>;

interface Plan {
  tarX: number;
  tarY: number;
  type: number;
  arrGens: readonly Candidate[];
  schemes: readonly number[];
  goods: Goods;
  soldiers: Soldiers;
}

interface Kind {
  label: string;
  nType: number;
  nFree: number;
}

const text = (key: string, value: string | number): string => sentence(key) + value;
const whole = (input: VirtualTextInput): number => Math.max(Math.floor(Number(input.text) || 0), 0);

/** How many of a kind can move: no more than are free, and than the city's teams lead. */
const movable = (wanted: number, free: number, room: number): number => Math.max(Math.min(wanted, free, room), 0);

/** Plans a campaign: its kind and target, what it carries, what it will take; and the schemes that go along. */
export class WorldmapStragetyWnd extends NormalWnd<Plan> {
  declare combo: ComboBox<{ label: string; type: number }>;
  declare input1: VirtualTextInput;
  declare input2: VirtualTextInput;
  declare btnCollect: Button;
  declare groupTans: Group;
  declare txtTransGold: VirtualTextInput;
  declare txtTransRice: VirtualTextInput;
  declare txtTransWood: VirtualTextInput;
  declare txtTransIron: VirtualTextInput;
  declare groupSoldier: Group;
  declare comboSoldier: ComboBox<Kind>;
  declare txtNumber: VirtualTextInput;
  declare txt12: Label;
  declare txt3: Fact;
  declare txt4: Fact;
  declare txt5: Fact;
  declare txt6: Fact;
  declare txt7: Fact;
  declare txtFront: Fact;
  declare txtMid: Fact;
  declare txtBack: Fact;
  declare target: Group;
  declare imgTarget: Picture;
  declare lblTarget: Label;
  declare _prop: WorldmapStragetyProp;
  declare btnOk: Button;
  private type = 0;

  protected override initView(): void {
    super.initView();
    this.combo.dataProvider = CHOICES.map(([type, key]) => ({ type, label: sentence(key) }));
    this.combo.on('change', () => this.setType(this.combo.selectedItem!.type));
    this.comboSoldier.on('change', () => this.clamp());
    this.txtNumber.on('change', () => this.clamp()).on('enter', this.handOver, this);
    for (const input of [this.input1, this.input2, this.txtTransGold, this.txtTransRice, this.txtTransWood, this.txtTransIron]) input.on('change', this.estimate, this).on('enter', this.handOver, this);
    this.btnCollect.on('tap', () => WndUtils.openByEvent(CollectionEventType.OPEN_COLLECTION, CollectionWinType.Collection_Wnd));
    this.btnOk.on('tap', this.handOver, this);
    whenStocksChange(this, this.estimate);
    whenArmiesChange(this, () => {
      this.offerSoldiers(this.comboSoldier.selectedItem!.nType);
      this.clamp();
    });
  }

  protected override onCloseBtnClickHandle(): void {
    this.handOver();
  }

  protected override updateWindow({ tarX, tarY, type, schemes, goods, soldiers }: Plan): void {
    [this.input1.text, this.input2.text] = [String(tarX), String(tarY)];
    const cargo = [[this.txtTransGold, goods.nGold], [this.txtTransRice, goods.nRice], [this.txtTransWood, goods.nWood], [this.txtTransIron, goods.nIron]] as const;
    for (const [input, amount] of cargo) input.text = amount ? String(amount) : '';
    this.offerSoldiers(soldiers.nSoldierType);
    this.txtNumber.text = soldiers.nSoldierNum ? String(soldiers.nSoldierNum) : '';
    this.type = type;
    this.clamp();
    this._prop.schemes = schemes;
    const ranks = [this.txtFront, this.txtMid, this.txtBack];
    const generals = GeneralArrModel.getCurrentCityActionGens().sort((a, b) => a.nPos - b.nPos);
    ranks.forEach((rank, i) => {
      const names = generals.filter(({ nPos }) => Math.floor(nPos / 4) === i).map(({ strName }) => strName);
      rank.text = `${sentence(`Dlg_Campaign_Embattle${i + 2}`)}：${names.join('、')}`;
    });
    this.setType(type);
  }

  private offerSoldiers(chosen: number): void {
    const kinds = Ini_Rules.ruleArmyXml.map(({ nType, strName }) => {
      const { nFree = 0 } = ArmyDictModel.dictArmy[nType] ?? {};
      return { nType, nFree, label: `${strName}  ${sentence('army_2')}：${nFree}` };
    });
    this.comboSoldier.dataProvider = kinds;
    this.comboSoldier.selectedIndex = Math.max(kinds.findIndex(({ nType }) => nType === chosen), 0);
  }

  private setType(type: number): void {
    this.type = type;
    const shown = type === C.CAMPAIGN_TYPE_TUNTIAN_ROB ? C.CAMPAIGN_TYPE_TUNTIAN : type;
    this.combo.selectedIndex = CHOICES.findIndex(([choice]) => choice === shown);
    this.groupTans.included = type === C.CAMPAIGN_TYPE_TRANSPORT;
    this.groupSoldier.included = type === C.CAMPAIGN_TYPE_SOLDIER;
    this._prop.visible = type === C.CAMPAIGN_TYPE_ROB;
    this.target.visible = !this._prop.visible;
    this.estimate();
  }

  private clamp(): void {
    const { nSoldierTransTeam, nSoldierTransLv } = UserInfoModel.objCity;
    const wanted = whole(this.txtNumber);
    const number = movable(wanted, this.comboSoldier.selectedItem?.nFree ?? 0, nSoldierTransTeam);
    if (wanted && !nSoldierTransLv && this.type === C.CAMPAIGN_TYPE_SOLDIER) hint('Dlg_Campaign_noStation');
    if (this.txtNumber.text) this.txtNumber.text = String(number);
    this.txt12.text = text('Dlg_Campaign_2', `${number}/${nSoldierTransTeam}`);
    this.estimate();
  }

  private get cargo() {
    return { gold: whole(this.txtTransGold), rice: whole(this.txtTransRice), wood: whole(this.txtTransWood), iron: whole(this.txtTransIron) };
  }

  private estimate(): void {
    const [x, y, { arrGens }] = [whole(this.input1), whole(this.input2), this.data];
    const { name, picture } = targetAt(x, y);
    this.lblTarget.text = name;
    this.imgTarget.source = picture;
    const seconds = WorldmapStragetyUtils.getTimeLen(this.type, x, y, arrGens);
    const gold = WorldmapStragetyUtils.getCostGold(this.type, x, y, this.cargo);
    this.txt3.text = text('Dlg_Campaign_lblSource_4', TimeUtils.getTimeFormat(WorldTimer.getTime() + seconds * 1000));
    this.txt4.text = text('Dlg_Campaign_lblSource_5', TimeUtils.getLen(seconds));
    this.txt5.text = text('Dlg_Campaign_lblSource_6', WorldmapStragetyUtils.getCostRice(this.type, x, y, arrGens, whole(this.txtNumber)));
    this.txt6.text = text('Dlg_Campaign_lblSource_7', gold);
    this.txt7.text = text('Dlg_Campaign_lblSource_8', Math.max(Math.floor(UserInfoModel.objCity.nGold) - gold, 0));
  }

  /** The campaign window hears what has changed. A touch beside the window changes nothing. */
  private handOver(): void {
    const { type, tarX, tarY } = this.data;
    const { gold: transGold, rice: transRice, wood: transWood, iron: transIron } = this.cargo;
    const [x, y] = [whole(this.input1), whole(this.input2)];
    this.close();
    if (this.type === C.CAMPAIGN_TYPE_TRANSPORT) announce(E.MSG_CAMPAIGN_REFRESH_TRANSPORT, { transGold, transRice, transWood, transIron });
    if (this.type === C.CAMPAIGN_TYPE_SOLDIER) announce(E.MSG_CAMPAIGN_REFRESH_SOLDIER, { soldierType: this.comboSoldier.selectedItem!.nType, soldierNum: whole(this.txtNumber) });
    if (x !== tarX || y !== tarY) announce(E.MSG_CAMPAIGN_REFRESH_TARGET, { tarX: x, tarY: y });
    // A new kind may open this window again, which then shows all the rest.
    if (this.type !== type) announce(E.MSG_CAMPAIGN_REFRESH_TYPE, { type: this.type });
  }
}
