/*
 * Shows the horse whose id stands in HorseDataCache and lets the player act on it. The window
 * keeps no copy: the horse getter looks the record up at each use, and refreshView draws
 * everything again whenever one of HorseEventType.CHANGES is announced. It hands the training part
 * to showTraining, which also starts the countdown, and the gear to displayEquip. Since destroy
 * resets the cache, whatever still needs the horse must take it before the window closes.
 */
import { NormalWnd } from '../../../core/NormalWnd';
import { everySecond } from '../../../core/everySecond';
import { WndUtils } from '../../../core/WndUtils';
import { ask } from '../../../models/ask';
import { itemCost, stockCost } from '../../../models/costs';
import { GeneralArrModel } from '../../../models/GeneralArrModel';
import { HorseArrModel } from '../../../models/HorseArrModel';
import type { HorseData } from '../../../models/HorseData';
import { nextTraining } from '../../../models/stable/training';
import { TimeUtils } from '../../../models/TimeUtils';
import type { Button } from '../../../platform/controls/Button';
import type { Group } from '../../../platform/controls/Group';
import type { Label } from '../../../platform/controls/Label';
import { ConstantGlobal as C } from '../../../rules/ConstantGlobal';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import { itemName } from '../../../rules/names';
import { Alert } from '../../../ui/alerts/Alert';
import type { CostList } from '../../../ui/controls/CostList';
import type { StrengthStar } from '../../../ui/controls/StrengthStar';
import type { HorseEquipItem } from '../../../ui/gear/HorseEquipItem';
import type { HorseGhostEquipItem } from '../../../ui/gear/HorseGhostEquipItem';
import type { Steed } from '../../../ui/gear/Steed';
import { ShopUtils } from '../../shop/ShopUtils';
import { takeOff, train } from '../care';
import { HorseDataCache } from '../HorseDataCache';
import { HorseEventType } from '../HorseEventType';
import { HorseWinType } from '../HorseWinType';
import { ragingAdds } from '../rage';

const { HORSE_STATE_TRAINING, HORSE_STATE_CAMPAIGN } = HorseDataCache;

/** A horse with all its gear: it is trained, made to rage, renamed and sent to the races. */
export class HorseWnd extends NormalWnd {
  declare steed: Steed;
  declare strengths: StrengthStar;
  declare lblName: Label;
  declare lblRider: Label;
  declare _lblSpeed: Label;
  declare _strIntro: Label;
  declare watered: Group;
  declare _resWater: Label;
  declare needs: Group;
  declare cost: CostList;
  declare timeLine: Group;
  declare _lblTime: Label;
  declare waiting: Group;
  declare _restTime: Label;
  declare _lblCampaign: Label;
  declare _maxTip: Label;
  declare _trainBtn: Button;
  declare _drinkBtn: Button;
  declare _renameBtn: Button;
  declare _matchBtn: Button;
  declare _cancleBtn: Button;
  declare _equipAtk: HorseEquipItem;
  declare _equipWit: HorseEquipItem;
  declare _equipPow: HorseEquipItem;
  declare _equipDef: HorseEquipItem;
  declare _equipQuick: HorseEquipItem;
  declare _equipSword: HorseGhostEquipItem;
  declare _equipWing: HorseGhostEquipItem;

  protected override initView(): void {
    super.initView();
    this._trainBtn.on('tap', () => this.horse && train(this.horse));
    // A tap on a cost that carries no item opens no shop.
    this.cost.on('itemTap', (e) => e.data!.item.item && ShopUtils.open(C.SHOP_JUNZHUBAOWU, e.data!.item.item));
    this._drinkBtn.on('tap', this.drink, this);
    this._renameBtn.on('tap', this.rename, this);
    this._matchBtn.on('tap', () => WndUtils.openByEvent(HorseEventType.OPEN_HORSE, HorseWinType.Horse_Match_Wnd));
    this._cancleBtn.on('tap', () => {
      // Taken before close, because destroy resets the cache through which the getter finds the
      // horse.
      const { horse } = this;
      this.close();
      if (horse) takeOff(horse);
    });
    for (const event of HorseEventType.CHANGES) this.listen(event, () => this.refreshView());
  }

  protected override updateWindow(): void {
    this.refreshView();
  }

  protected override destroy(): void {
    // The chosen horse is kept in the shared cache and not in the window, so it has to be reset
    // along with it.
    HorseDataCache.instance.reset();
  }

  /**
   * Looks in the model each time, so a record replaced there is picked up by the next access.
   * Callers have to reckon with null.
   */
  private get horse(): HorseData | null {
    return HorseArrModel.getHorseById(HorseDataCache.instance.currentHorseId);
  }

  refreshView(): void {
    const { horse } = this;
    const rule = horse && Ini_Rules.ruleHorseDict[horse.nType];
    // Without a horse or its rule nothing below runs, and the window keeps what it showed before.
    if (!horse || !rule) return;
    const rider = GeneralArrModel.getGeneralById(horse.nGenId);
    const isAway = horse.nState === HORSE_STATE_CAMPAIGN;
    this.steed.show(horse);
    this.lblName.markup = `${horse.strName} <font color='#ffdd00'>${horse.nLevel}${sentence('Quenlor_comm_level')}</font>`;
    this.lblRider.text = rider ? sentence('Widget_HorseTip_7', rider.strName) : sentence('Widget_HorseTip_8');
    this.strengths.show(horse.stats(false));
    // A level that has no rule shows a speed of 0.
    this._lblSpeed.text = `${sentence('HorseRoomUI_5')}：${Ini_Rules.ruleHorseExpDict[horse.nLevel]?.nSpeed ?? 0}`;
    this._strIntro.text = rule.strIntro;
    this.watered.visible = horse.bWater;
    this._resWater.text = TimeUtils.getLen(horse.nWaterTime, false);
    // The keys from ragingAdds serve as part names, so each of them has to match a label of this
    // window.
    for (const [part, text] of Object.entries(ragingAdds(horse))) this.partNamed<Label>(part).text = text;

    // Just one of these two buttons is included: a horse with nPos 0 or less can go to a match,
    // one with a positive nPos can be taken off.
    this._matchBtn.included = horse.nPos <= 0;
    this._cancleBtn.included = horse.nPos > 0;
    this._drinkBtn.enabled = !isAway;
    // For a horse without a rider the flag is undefined, which is not 1, so the button depends on
    // the campaign alone.
    this._matchBtn.enabled = !isAway && rider?.nAdjutantFlag !== 1;
    this.showTraining(horse, isAway);
    this.displayEquip(horse, rider?.nState, rider?.nAdjutantFlag === 1);
  }

  /**
   * Being away takes precedence: it hides the needs and the tip and disables the button. A horse
   * in training with a further level to reach hides the needs too, but shows the waiting time and
   * keeps the button enabled under its other caption. Without a next training the tip appears,
   * unless the horse is away.
   */
  private showTraining(horse: HorseData, isAway: boolean): void {
    const next = nextTraining(horse);
    const isTraining = horse.nState === HORSE_STATE_TRAINING;
    this.waiting.visible = isTraining;
    this._lblCampaign.text = isAway ? sentence('HorseRoomUI_14', horse.strName) : '';
    this._maxTip.visible = !next && !isAway;
    this.needs.visible = !!next && !isTraining && !isAway;
    this._trainBtn.enabled = !!next && !isAway;
    this._trainBtn.label = sentence(isTraining ? 'HorseRoomUI_13' : 'HorseRoomUI_12');
    // Costs and time are written only when there is a next training; otherwise the needs were
    // hidden above.
    if (next) {
      this.cost.dataProvider = [stockCost('nRice', next.rice), ...(next.item ? [itemCost(next.item.type, next.item.num, sentence('Widget_HorseUpdataCondition_2') + itemName(next.item.type))] : [])];
      this._lblTime.text = TimeUtils.getLen(next.time);
      // The item adds a second entry to the cost list, so the time moves down by one more step of
      // 29, from 29 to 58.
      this.timeLine.y = next.item ? 58 : 29;
    }
    everySecond(this, this.showTime);
  }

  /**
   * Writes the time left and returns whether the horse is still in training. A horse that can no
   * longer be found counts as no time and not training, so a tick after the cache was reset does
   * not throw.
   */
  private showTime(): boolean {
    this._restTime.text = TimeUtils.getLen(this.horse?.nRestTime ?? 0);
    return this.horse?.nState === HORSE_STATE_TRAINING;
  }

  private displayEquip(horse: HorseData, state: number | undefined, isAdjutant: boolean): void {
    // The const assertion keeps each entry a tuple, so slot, kind and id have types of their own
    // instead of one union.
    for (const [slot, kind, id] of [
      [this._equipAtk, C.EQUIP_ATK, horse.nEquipWeapon], [this._equipWit, C.EQUIP_WIT, horse.nEquipBook], [this._equipPow, C.EQUIP_POW, horse.nEquipGrocery],
      [this._equipDef, C.EQUIP_DEF, horse.nEquipArmor], [this._equipQuick, C.EQUIP_QUICK, horse.nEquipShoes],
      [this._equipSword, C.EQUIP_SPECIAL_SWORD, horse.nEquipSword], [this._equipWing, C.EQUIP_SPECIAL_WING, horse.nEquipWing],
    ] as const) {
      slot.refreshItem(kind, state, isAdjutant);
      // Only a positive id stands for a piece; with any other the slot is just refreshed for its
      // kind.
      if (id > 0) slot.addShow(id);
    }
  }

  private drink(): void {
    const { horse } = this;
    if (!horse || !ShopUtils.has(C.PROP_NUQIDAN, 1, sentence('HorseRoomUI_HorseDrink_1', itemName(C.PROP_NUQIDAN)), C.SHOP_ZENGCHANJIASU)) return;
    // Built before the question is put, so the request names the horse that was shown at the tap,
    // even if the cached choice changes before the player confirms.
    const request = { horseId: horse.nId, prop: C.PROP_NUQIDAN };
    Alert.confirm(sentence('HorseRoomUI_HorseDrink'), () => ask('NET_COMM_HORSE_DRINKWATER', request));
  }

  private rename(): void {
    const { horse } = this;
    if (!horse) return;
    // Nothing is sent from here: the rename window is handed the message name and its parameters,
    // with this horse's id filled in.
    WndUtils.openByEvent(HorseEventType.OPEN_HORSE, HorseWinType.Rename_Wnd, {
      kind: C.PROP_ZUOQIMINGPIAN, name: horse.strName, event: 'NET_COMM_HORSE_RENAME', param: { id: horse.nId, name: '' },
    });
  }
}
