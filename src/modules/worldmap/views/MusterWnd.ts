import { announce } from '../../../core/GEventDispatcher';
import { NormalWnd } from '../../../core/NormalWnd';
import { WndUtils } from '../../../core/WndUtils';
import { ask } from '../../../models/ask';
import { GeneralArrModel } from '../../../models/GeneralArrModel';
import type { GeneralData } from '../../../models/GeneralData';
import { ordersLeft } from '../../../models/orders';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import type { List } from '../../../platform/controls/List';
import type { Picture } from '../../../platform/controls/Picture';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import { hint } from '../../../ui/alerts/hints';
import { revive } from '../../../ui/utils/encourage';
import { whenStocksChange } from '../../../ui/utils/whenStocksChange';
import { ArmyEventType } from '../../army/ArmyEventType';
import { GeneralEventType } from '../../general/GeneralEventType';
import { INSPIRATIONS, inspirationShare } from '../inspiration';
import { WorldmapCampaignUtils } from '../WorldmapCampaignUtils';
import { WorldmapDataCache } from '../WorldmapDataCache';
import { WorldmapEventType as E } from '../WorldmapEventType';
import { WorldmapWinType } from '../WorldmapWinType';
import { isAble, type FormationBoard } from './FormationBoard';
import type { WorldmapCompaignSecond } from './WorldmapCompaignSecond';

/** What the windows share in which an army is chosen: the formation, the list of those who can go, and what they get before they leave. */
export abstract class MusterWnd<D> extends NormalWnd<D> {
  declare _formation: FormationBoard;
  declare _genList: List<GeneralData>;
  declare _second: WorldmapCompaignSecond;
  declare leader: Picture;
  declare leaderName: Label;
  declare _txtTaofa: Label;
  declare _txtJiangjun: Label;
  declare lblSource15: Label;
  declare lblInspireSource: Label;
  declare btnSelectAll: Button;
  declare supply: Button;
  declare btnResuSkill: Button;
  declare btnResuPet: Button;
  declare btnResuInspire: Button;
  declare btnCancel: Button;
  declare btnOk: Button;
  protected _bCampaign = false;
  protected _nInspire = 0;
  protected inspireCost = 0;

  protected override initView(): void {
    super.initView();
    this.btnOk.on('tap', this.campaign, this);
    this.btnCancel.on('tap', () => this.close());
    this.btnSelectAll.on('tap', () => this.selectAll(!this._bCampaign));
    this.supply.on('tap', () => ask('NET_COMM_SOLDIERSUPPLY', { nAssist: 0 }));
    this.btnResuSkill.on('tap', () => revive('skills'));
    this.btnResuPet.on('tap', () => revive('beasts'));
    this.btnResuInspire.on('tap', () => {
      if (UserInfoModel.objCity.nInspireLv === 0) hint('Dlg_Campaign_onInspire');
      else WndUtils.openByEvent(E.OPEN_WORLDMAP, WorldmapWinType.WORLDMAP_INSPIREWND);
    });
    this.listen(E.MSG_CAMPAIGNGENITEM_SELECTED, this.showChoice);
    this.listen(E.MSG_REFRESH_INSPIRE, () => this.inspire(WorldmapDataCache.instance.inspireType));
    this.listen(ArmyEventType.NET_COMM_SOLDIERSUPPLY_REPLAY, this.embattle);
    // Somebody left the city, or is back.
    this.listen(GeneralEventType.REFRESH_GENERAL_VIEW, this.embattle);
    this.listen(E.NET_COMM_WARCAMPAIGNARRIVE_REPLAY, this.reckon);
    whenStocksChange(this, this.reckon);
  }

  /** Nobody is chosen yet, and nothing is promised. */
  protected begin(comboType: number): void {
    this._bCampaign = false;
    WorldmapCampaignUtils.clearAllRadio();
    WorldmapDataCache.instance.comboType = comboType;
    this._second.openWorldMap();
    this._second.upSecondStatus(comboType);
    this.embattle();
    this.inspire((WorldmapDataCache.instance.inspireType = 0));
  }

  protected override destroy(): void {
    WorldmapCampaignUtils.clearAllSelected();
    WorldmapCampaignUtils.clearAllRadio();
  }

  /** The generals take their places; whoever is ticked stays so as long as he can go. */
  protected embattle(): void {
    const generals = GeneralArrModel.getCurrentCityActionGens().sort((a, b) => a.nPos - b.nPos);
    const gone = generals.filter((general) => !isAble(general) && WorldmapCampaignUtils.isItemSelected(general.nId));
    for (const { nId } of gone) WorldmapCampaignUtils.setItemSeleted(nId, false);
    if (gone.length) hint('quenlor_data_274_2');
    this._formation.generals = generals;
    this._formation.inspired = INSPIRATIONS[this._nInspire]?.icon ?? '';
    this._genList.dataProvider = generals.filter(isAble);
    this.showChoice();
  }

  protected selectAll(on: boolean): void {
    const generals = GeneralArrModel.getCurrentCityActionGens();
    for (const general of generals) WorldmapCampaignUtils.setItemSeleted(general.nId, on && isAble(general) && general.nArmsNum > 0);
    // Where nobody can go yet, the next touch tries again.
    this._bCampaign = generals.some(({ nId }) => WorldmapCampaignUtils.isItemSelected(nId));
    announce(E.MSG_CHECK_ALL, on);
    this.showChoice();
  }

  protected showChoice(): void {
    this._formation.mark();
    this.reckon();
  }

  /** What the city has for it, and what it costs. */
  protected reckon(): void {
    const { nCampaignTeam, nCampaignAll } = UserInfoModel.objCity;
    this._txtTaofa.text = ordersLeft();
    this._txtJiangjun.text = `${nCampaignTeam}/${nCampaignAll}`;
    this.showCost();
  }

  /** He stands before his men, with his name on the flag. */
  protected showLeader(general: GeneralData | undefined): void {
    this.leader.source = general ? `general_general_${Ini_Rules.ruleGeneralDict[general.nType]?.nGenPic}_1` : '';
    this.leaderName.text = general?.strName ?? '';
    this.leaderName.parent!.visible = !!general;
  }

  private inspire(kind: number): void {
    this._nInspire = kind;
    const { heading, icon } = INSPIRATIONS[kind] ?? { heading: '', icon: '' };
    this.lblSource15.text = heading && sentence(heading);
    this._formation.inspired = icon;
    this.showChoice();
  }

  private showCost(): void {
    const inspiration = INSPIRATIONS[this._nInspire];
    const { objCity } = UserInfoModel;
    this.inspireCost = this.sum(
      this._formation.chosen.map((general) => inspirationShare(this._nInspire, objCity.nInspireLv, Math.trunc(Number(Ini_Rules.ruleArmyDict[general.nArmType]?.nLevel ?? 0)), general)),
    );
    this.lblInspireSource.text = inspiration ? this.inspireCost : '';
    this.lblInspireSource.textColor = inspiration && objCity[inspiration.stock] < this.inspireCost ? 0xff0000 : 0xffd700;
  }

  /** What the shares of the generals make together. */
  protected abstract sum(shares: readonly number[]): number;

  /** The order is given. */
  protected abstract campaign(): void;

  /** Tells what the city lacks to inspire those who go. */
  protected isInspirationPaid(): boolean {
    const inspiration = INSPIRATIONS[this._nInspire];
    if (!inspiration || UserInfoModel.objCity[inspiration.stock] >= this.inspireCost) return true;
    hint(inspiration.lacking);
    return false;
  }
}
