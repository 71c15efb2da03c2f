import { NormalWnd } from '../../../core/NormalWnd';
import { TimerManager } from '../../../core/TimerManager';
import { ask } from '../../../models/ask';
import { GeneralArrModel } from '../../../models/GeneralArrModel';
import { JewelTowerModel, type TowerAttack } from '../../../models/JewelTowerModel';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import type { Picture } from '../../../platform/controls/Picture';
import { sentence } from '../../../rules/LangPack2';
import { hint } from '../../../ui/alerts/hints';
import { GeneralEventType } from '../../general/GeneralEventType';
import { spoilsOf, towerPicture } from '../floors';
import { JewelTowerEventType as E } from '../JewelTowerEventType';
import { JewelTowerBonusItem } from './JewelTowerBonusView';

const PACE = 1000;

const soldiers = (): number => GeneralArrModel.getCurrentCityGens().reduce((sum, { nArmsNum }) => sum + nArmsNum, 0);

/** Takes floor after floor while it is open, until a battle is lost. The battles are not shown. */
export class JewelTowerSweepWnd extends NormalWnd {
  declare tower: Picture;
  declare _lblState: Label;
  declare _lblLost: Label;
  declare _btnExist: Button;
  declare _item0: JewelTowerSweepItem;
  declare _item1: JewelTowerSweepItem;
  declare _item2: JewelTowerSweepItem;
  declare _item3: JewelTowerSweepItem;
  declare _item4: JewelTowerSweepItem;
  private dots = 0;
  /** The soldiers with whom the climb began. */
  private strength = 0;

  protected override initView(): void {
    super.initView();
    this._btnExist.on('tap', () => this.close());
    this.listen(E.UPDATE_JEWEL_TOWER_SWEEP, () => this.showRecords());
    this.listen(GeneralEventType.REFRESH_GENERAL_VIEW, () => this.showLosses());
  }

  protected override updateWindow(): void {
    const tower = JewelTowerModel.instance;
    tower.isSweeping = tower.isOnSweepWin = true;
    this.strength = soldiers();
    this.showLosses();
    this.attack();
    this.fill();
  }

  /** The next attack waits for the answer to the last one. */
  private showRecords(): void {
    this.fill();
    if (JewelTowerModel.instance.isSweeping) TimerManager.instance.doOnce(PACE, this.attack, this);
  }

  private attack(): void {
    const tower = JewelTowerModel.instance;
    tower.campaignGens = GeneralArrModel.getCanCampaignGen();
    if (tower.campaignGens.length) {
      this._lblState.text = sentence('JewelTower_Sweep_0') + '.'.repeat(1 + (this.dots++ % 3));
      return ask('NET_COMM_TOWER_NPC_ATTACK', { gens: tower.campaignGens, inspire: 0 });
    }
    hint('FieldModule7');
    tower.isSweeping = false;
    this.fill();
  }

  private showLosses(): void {
    this._lblLost.text = sentence('JewelTower_Sweep_2', Math.max(this.strength - soldiers(), 0));
  }

  private fill(): void {
    const { isSweeping, recordArr, currNpcVo } = JewelTowerModel.instance;
    this._lblState.visible = isSweeping;
    this.tower.source = towerPicture(currNpcVo?.nLv ?? 1);
    [this._item0, this._item1, this._item2, this._item3, this._item4].forEach((item, i) => item.showRecord(recordArr[i]));
  }

  protected override destroy(): void {
    Object.assign(JewelTowerModel.instance, { recordArr: [], isSweeping: false, isOnSweepWin: false });
    TimerManager.instance.clearAllTimer(this);
  }
}

/** A floor that has been won. */
export class JewelTowerSweepItem extends JewelTowerBonusItem {
  showRecord(record?: TowerAttack): void {
    this.visible = !!record;
    if (record) this.show(record.nLevel, spoilsOf(record));
  }
}
