import { announce } from '../../../core/GEventDispatcher';
import { WndUtils } from '../../../core/WndUtils';
import { ask } from '../../../models/ask';
import type { GeneralData } from '../../../models/GeneralData';
import { TimeUtils } from '../../../models/TimeUtils';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import type { Picture } from '../../../platform/controls/Picture';
import { cellId } from '../../../rules/cells';
import { ConstantGlobal as C } from '../../../rules/ConstantGlobal';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import { hint, tell } from '../../../ui/alerts/hints';
import { farm } from '../../tuntian/TunTianProxy';
import { refusalOf } from '../campaignChecks';
import { campaignName } from '../campaignNames';
import { DlgData_Campaign } from '../DlgData_Campaign';
import { targetAt } from '../targets';
import { WorldmapDataCache } from '../WorldmapDataCache';
import { WorldmapEventType as E } from '../WorldmapEventType';
import { WorldmapStragetyUtils, type Candidate } from '../WorldmapStragetyUtils';
import { WorldmapWinType } from '../WorldmapWinType';
import { isAble } from './FormationBoard';
import { MusterWnd } from './MusterWnd';
import { ALONE } from './WorldmapCampaignGenItem';
import type { Goods, Soldiers } from './WorldmapStragetyWnd';

interface Aim {
  tarX: number;
  tarY: number;
  type: number;
}

const IN_FORMATION: readonly number[] = [
  C.CAMPAIGN_TYPE_ROB, C.CAMPAIGN_TYPE_DISPATCH, C.CAMPAIGN_TYPE_CREATCITY, C.CAMPAIGN_TYPE_CREAT_KINGCITY, C.CAMPAIGN_TYPE_TUNTIAN, C.CAMPAIGN_TYPE_TUNTIAN_ROB,
];
/** What the strategy window asks for first. */
const WITH_LOAD: readonly number[] = [C.CAMPAIGN_TYPE_TRANSPORT, C.CAMPAIGN_TYPE_SOLDIER];
/** A new city needs a name. */
const FOUNDING: readonly number[] = [C.CAMPAIGN_TYPE_CREATCITY, C.CAMPAIGN_TYPE_CREAT_KINGCITY];
const FARMING: readonly number[] = [C.CAMPAIGN_TYPE_TUNTIAN, C.CAMPAIGN_TYPE_TUNTIAN_ROB];
/** All who can go leave at once. */
const QUICK: Readonly<Record<number, number>> = { [C.CAMPAIGN_TYPE_QUICK]: C.CAMPAIGN_TYPE_ROB, [C.CAMPAIGN_TYPE_TUNTIAN_QUICKLY]: C.CAMPAIGN_TYPE_TUNTIAN_ROB };

/** The commander's table: who marches to a place of the map, with what, how long it takes and what it costs. */
export class WorldmapCampaignWnd extends MusterWnd<Aim> {
  declare imgTarget: Picture;
  declare lblTarget: Label;
  declare lblType: Label;
  declare lblTime: Label;
  declare lblRice: Label;
  declare lblGold: Label;
  declare btnStrategy: Button;
  declare lblLoad: Label;
  private _type = 0;
  private isQuick = false;
  private nTarX = -1;
  private nTarY = -1;
  private arrScheme: number[] = [];
  /** What a transport carries, and the soldiers who move; the strategy window hands them over. */
  private readonly goods: Goods = { nGold: 0, nRice: 0, nWood: 0, nIron: 0 };
  private readonly soldiers: Soldiers = { nSoldierType: 1, nSoldierNum: 0 };

  protected override initView(): void {
    super.initView();
    this.btnStrategy.on('tap', this.openStrategy, this);
    this.listen(E.MSG_CAMPAIGN_USE_PROP, (item) => this.arrScheme.push(item));
    this.listen(E.MSG_CAMPAIGN_DELETE_PROP, (item) => this.arrScheme.includes(item) && this.arrScheme.splice(this.arrScheme.indexOf(item), 1));
    this.listen(E.MSG_CAMPAIGN_REFRESH_TARGET, ({ tarX, tarY }) => this.aim(tarX, tarY));
    this.listen(E.MSG_CAMPAIGN_REFRESH_TYPE, ({ type }) => this.setType(type));
    this.listen(E.MSG_CAMPAIGN_REFRESH_SOLDIER, ({ soldierType, soldierNum }) => {
      Object.assign(this.soldiers, { nSoldierType: soldierType, nSoldierNum: soldierNum } satisfies Soldiers);
      this.showCosts();
    });
    this.listen(E.MSG_CAMPAIGN_REFRESH_TRANSPORT, ({ transGold, transRice, transWood, transIron }) => {
      Object.assign(this.goods, { nGold: transGold, nRice: transRice, nWood: transWood, nIron: transIron } satisfies Goods);
      this.showCosts();
    });
  }

  protected override updateWindow({ tarX, tarY, type }: Aim): void {
    this.arrScheme = [];
    this.isQuick = type in QUICK;
    [this.nTarX, this.nTarY] = [tarX, tarY];
    this.setType(QUICK[type] ?? type);
    if (this.isQuick) this.leaveAtOnce();
  }

  private setType(type: number): void {
    this._type = type;
    const inFormation = IN_FORMATION.includes(type);
    this._formation.visible = inFormation;
    this.element.classList.toggle('led', !inFormation);
    this.btnSelectAll.included = !ALONE.includes(type);
    this.btnResuInspire.included = type === C.CAMPAIGN_TYPE_ROB;
    this.lblType.text = campaignName(type);
    this.begin(type);
    this.aim(this.nTarX, this.nTarY);
    if (WITH_LOAD.includes(type)) this.openStrategy();
  }

  private aim(x: number, y: number): void {
    [this.nTarX, this.nTarY] = [x, y];
    const { name, picture } = targetAt(x, y);
    this.lblTarget.text = name;
    this.imgTarget.source = picture;
    this.showCosts();
  }

  protected override showChoice(): void {
    super.showChoice();
    this.showLeader(this.candidates.find(({ selected }) => selected)?.data);
  }

  protected override reckon(): void {
    super.reckon();
    this.showCosts();
  }

  /** Who is chosen: several by their places, or the one who goes alone. */
  private get candidates(): Candidate[] {
    const { candidates } = this._formation;
    const { radioGenId } = WorldmapDataCache.instance;
    return ALONE.includes(this._type) ? candidates.map(({ data }) => ({ selected: !!data && data.nId === radioGenId && isAble(data), data })) : candidates;
  }

  /** What the march takes along: goods, or the soldiers who move. */
  private get cargo(): Partial<Goods & Soldiers> {
    return this._type === C.CAMPAIGN_TYPE_TRANSPORT ? this.goods : this._type === C.CAMPAIGN_TYPE_SOLDIER ? this.soldiers : {};
  }

  private get cargoText(): string {
    const { nGold, nRice, nWood, nIron, nSoldierType, nSoldierNum } = this.cargo;
    if (nSoldierType) return `${Ini_Rules.ruleArmyDict[nSoldierType]?.strName ?? ''} ${nSoldierNum}`;
    return [nGold, nRice, nWood, nIron].flatMap((amount, i) => (amount ? `${sentence(`source_${i + 1}`)} ${amount}` : [])).join('\n');
  }

  private showCosts(): void {
    this.lblLoad.text = this.cargoText;
    const { _type: type, nTarX: x, nTarY: y, candidates } = this;
    const { nGold: gold, nRice: rice, nWood: wood, nIron: iron } = this.goods;
    const { objCity: city } = UserInfoModel;
    const eaten = WorldmapStragetyUtils.getCostRice(type, x, y, candidates, this.soldiers.nSoldierNum);
    const fee = WorldmapStragetyUtils.getCostGold(type, x, y, { gold, rice, wood, iron });
    this.lblTime.text = TimeUtils.getLen(WorldmapStragetyUtils.getTimeLen(type, x, y, candidates));
    for (const [label, cost, stock] of [[this.lblRice, eaten, city.nRice], [this.lblGold, fee, city.nGold]] as const) {
      label.text = cost;
      label.textColor = cost > stock ? 0xff0000 : 0xffffff;
      label.parent!.included = cost > 0;
    }
  }

  private openStrategy(): void {
    const { nTarX: tarX, nTarY: tarY, _type: type, candidates: arrGens, arrScheme: schemes, goods, soldiers } = this;
    WndUtils.openByEvent(E.OPEN_WORLDMAP, WorldmapWinType.Worldmap_StragetyWnd, { tarX, tarY, type, arrGens, schemes, goods, soldiers });
  }

  private leaveAtOnce(): void {
    this.selectAll(true);
    ask('NET_COMM_SOLDIERSUPPLY', { nAssist: 0 });
    this.campaign();
  }

  /** Each general's share is cut by itself, as the server does it. */
  protected override sum(shares: readonly number[]): number {
    return shares.reduce((sum, share) => sum + Math.floor(share), 0);
  }

  protected override campaign(): void {
    if (UserInfoModel.objCity.nCampaignTeam < 1) return tell('Dlg_Campaign_onCampaign_1');
    const chosen = this.candidates.filter(({ selected, data }) => selected && (!this.isQuick || data!.nArmsNum > 0)).map(({ data }) => data as GeneralData);
    const order = Object.assign(new DlgData_Campaign(), {
      nTarCityId: cellId(this.nTarX, this.nTarY), arrGenerals: chosen.map(({ nId }) => nId), arrSchemes: this._type === C.CAMPAIGN_TYPE_ROB ? [...this.arrScheme] : [],
      nInspire: this._nInspire, ...this.cargo,
    });
    const refusal = refusalOf(this._type, order);
    if (refusal) return hint(refusal[0], ...refusal.slice(1));
    if (!this.isInspirationPaid()) return;
    this.send(order);
  }

  private send(order: DlgData_Campaign): void {
    const { _type: type } = this;
    if (FOUNDING.includes(type)) return WndUtils.openByEvent(E.OPEN_WORLDMAP, WorldmapWinType.WORLDMAP_CITYNAMEWND, { type, data: order });
    if (FARMING.includes(type)) farm(order.nTarCityId, order.arrGenerals, type);
    else announce(E.MSG_CAMPAIGN, { type, data: order });
    this.close();
  }
}

