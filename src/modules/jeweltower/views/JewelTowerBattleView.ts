import { announce } from '../../../core/GEventDispatcher';
import { listen } from '../../../core/listen';
import { WndUtils } from '../../../core/WndUtils';
import { ask } from '../../../models/ask';
import { GeneralArrModel } from '../../../models/GeneralArrModel';
import { JewelTowerModel } from '../../../models/JewelTowerModel';
import type { JewelTowerNpcVo } from '../../../models/JewelTowerNpcVo';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { Button } from '../../../platform/controls/Button';
import type { Group } from '../../../platform/controls/Group';
import type { Label } from '../../../platform/controls/Label';
import type { Picture } from '../../../platform/controls/Picture';
import { Component } from '../../../platform/display/Component';
import { ConstantGlobal } from '../../../rules/ConstantGlobal';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import { Alert } from '../../../ui/alerts/Alert';
import { hint, tell } from '../../../ui/alerts/hints';
import { FirstchargeEventType } from '../../firstcharge/FirstchargeEventType';
import { muster } from '../../worldmap/muster';
import { floorName, prizeOf } from '../floors';
import { JewelTowerDataCache } from '../JewelTowerDataCache';
import { JewelTowerEventType as E } from '../JewelTowerEventType';
import { JewelTowerWinType } from '../JewelTowerWinType';

const whenAgreed = (key: string, yes: () => void): void => Alert.confirm(sentence(key), yes);

/** The floor that has to be won next, with its guards in the windows. */
export class JewelTowerBattleView extends Component {
  declare _lbllv: Label;
  declare _lblArmy: Label;
  declare _lblBonus: Label;
  declare _lblLeftTime: Label;
  declare _lblResetTime: Label;
  declare _btnReset: Button;
  declare _btnSweep: Button;
  declare _btnBattle: Button;
  declare guards: Group;
  private floor = 0;

  protected override childrenCreated(): void {
    this._btnReset.on('tap', () => this.reset());
    this._btnSweep.on('tap', () => this.mayFight() && this.sweep());
    this._btnBattle.on('tap', () => this.mayFight() && this.challenge());
    listen(this, E.UPDATE_JEWEL_TOWER_RESETNUM, () => this.refreshReset());
    listen(this, E.UPDATE_JEWEL_TOWER_BATTLE, () => this.refreshFloor());
  }

  refresh(): void {
    this.floor = 0;
    this.refreshReset();
    this.refreshFloor();
  }

  private refreshReset(): void {
    this._lblResetTime.text = JewelTowerModel.instance.leftResetNum;
  }

  private refreshFloor(): void {
    const { currNpcVo } = JewelTowerModel.instance;
    const guards = this.guards.children as JewelTowerBattleItem[];
    if (!currNpcVo) return guards.forEach((guard) => (guard.visible = false));
    const { nLv, nArmNum, nleftAtkNum, genInfoArr } = currNpcVo;
    this._lbllv.text = floorName(nLv);
    this._lblArmy.text = nArmNum;
    this._lblBonus.text = prizeOf(nLv);
    this._lblLeftTime.text = nleftAtkNum;
    guards.forEach((guard, i) => guard.show(genInfoArr[i]));
    // One after the other they light their windows.
    if (nLv !== this.floor) guards.forEach(({ element }, i) => element.animate([{ opacity: 0 }, { opacity: 1 }], { duration: 160, delay: 40 * i, fill: 'backwards' }));
    this.floor = nLv;
  }

  private reset(): void {
    const tower = JewelTowerModel.instance;
    if (tower.leftResetNum > 0) return whenAgreed('JewelTower_Alert_0', () => ask('NET_COMM_TOWER_NPC_NUM_RESET'));
    whenAgreed('JewelTower_Alert_1', () => {
      if (!tower.canBuyReset()) return hint('JewelTower_Alert_2');
      if (UserInfoModel.nMoney < ConstantGlobal.JEWEL_TOWER_BUY_RESET_COST) return whenAgreed('JewelTower_Alert_3', () => announce(FirstchargeEventType.OPEN_CHARGE));
      ask('NET_COMM_TOWER_NPC_NUM_BUY');
    });
  }

  /** Nobody fights before it is known against whom. */
  private mayFight(): boolean {
    const tower = JewelTowerModel.instance;
    if (!tower.currNpcVo) return false;
    const refusal = tower.currNpcVo.nleftAtkNum <= 0 ? 'JewelTower_Alert_4' : tower.isWinTopLv() ? 'JewelTower_Alert_5' : '';
    if (refusal) hint(refusal);
    else JewelTowerDataCache.instance.hasClickBtnBattle = true;
    return !refusal;
  }

  private sweep(): void {
    if (GeneralArrModel.getCanCampaignGen().length) WndUtils.openByEvent(E.OPEN_JEWEL_TOWER, JewelTowerWinType.Jewel_Tower_Sweep_Wnd);
    else tell('FieldModule7');
  }

  private challenge(): void {
    muster('NET_COMM_TOWER_NPC_ATTACK', {});
  }
}

/** A general who guards the floor, in his window. */
export class JewelTowerBattleItem extends Component {
  declare _imgGenIcon: Picture;
  declare _txtName: Label;

  show(guard?: JewelTowerNpcVo['genInfoArr'][number]): void {
    this.create();
    this.visible = !!guard;
    if (!guard) return;
    const rule = Ini_Rules.ruleGeneralDict[guard.nGenType];
    this._imgGenIcon.source = `head_${rule?.nHeadPic ?? 1}`;
    this._txtName.text = sentence('JewelTower_GenInfo', rule?.strName ?? '', guard.nGenLevel);
  }
}
