import { NormalWnd } from '../../../core/NormalWnd';
import { everySecond } from '../../../core/everySecond';
import { isMet, itemCost, stockCost } from '../../../models/costs';
import { GeneralArrModel } from '../../../models/GeneralArrModel';
import { HorseArrModel } from '../../../models/HorseArrModel';
import type { HorseData } from '../../../models/HorseData';
import { nextTraining } from '../../../models/stable/training';
import { TimeUtils } from '../../../models/TimeUtils';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import type { Fact } from '../../../ui/controls/Fact';
import type { Steed } from '../../../ui/gear/Steed';
import { horseStats } from '../../../ui/tips/HorseTip';
import { whenStocksChange } from '../../../ui/utils/whenStocksChange';
import { takeOff, train } from '../../horse/care';
import { HorseDataCache } from '../../horse/HorseDataCache';
import { HorseEventType } from '../../horse/HorseEventType';

/** The horse that a general rides. */
export class GeneralHorseInfoWnd extends NormalWnd<{ horseId: number }> {
  declare steed: Steed;
  declare labName: Label;
  declare labBindGen: Label;
  declare lblBinding: Label;
  declare lblTxt: Label;
  declare labResTime: Label;
  declare labTrainTime: Label;
  declare lblUpgrade: Label;
  declare lblCondiction: Label;
  declare lblRice: Label;
  declare lblProp: Label;
  declare btnUpgrade: Button;
  declare btnTieoff: Button;

  protected override initView(): void {
    super.initView();
    this.btnUpgrade.on('tap', () => this.horse && train(this.horse));
    this.btnTieoff.on('tap', () => {
      const { horse } = this;
      this.close();
      if (horse) takeOff(horse);
    });
    this.listen(HorseEventType.REFRESH_HORSE_VIEW, () => this.refreshView());
    whenStocksChange(this, this.refreshView);
  }

  protected override updateWindow(): void {
    this.refreshView();
  }

  private get horse(): HorseData | null {
    return HorseArrModel.getHorseById(this._data.horseId);
  }

  refreshView(): void {
    const { horse } = this;
    const rule = horse && Ini_Rules.ruleHorseDict[horse.nType];
    if (!horse || !rule) return;
    const rider = GeneralArrModel.getGeneralById(horse.nGenId);
    this.steed.show(horse);
    this.labName.text = sentence('Widget_HorseTip_4', horse.strName, horse.nLevel);
    this.labBindGen.text = rider ? sentence('Widget_HorseTip_7', rider.strName) : sentence('Widget_HorseTip_8');
    this.lblBinding.text = sentence(Math.trunc(Number(rule.nBind)) === 1 ? 'Widget_HorseTip_1' : 'Widget_HorseTip_9');
    this.lblTxt.text = sentence('Widget_HorseTip_5', rule.strIntro);
    for (const { part, text, extra, more } of horseStats(horse, rule)) {
      this.partNamed<Fact>(part).text = text;
      if (extra) this.partNamed<Fact>(part).add({ text: extra, color: 0xff0000 });
      this.partNamed<Fact>(`${part}Add`).text = more;
    }
    this.labResTime.text = sentence('Widget_HorseTip', TimeUtils.getLen(horse.nWaterTime, false));
    this.btnTieoff.included = !!rider;
    this.showTraining(horse, !!rider);
  }

  private showTraining(horse: HorseData, isRidden: boolean): void {
    const next = nextTraining(horse);
    const isTraining = horse.nState === HorseDataCache.HORSE_STATE_TRAINING;
    this.btnUpgrade.label = sentence(isTraining ? 'HorseRoomUI_13' : 'HorseRoomUI_12');
    this.lblUpgrade.visible = isRidden && !next;
    this.lblCondiction.text = isRidden && next ? `${sentence('Widget_HorseUpdataCondition')}：` : '';
    this.lblRice.text = isRidden && next ? sentence('Widget_HorseUpdataCondition_1') + next.rice : '';
    this.lblRice.style = isMet(stockCost('nRice', next?.rice ?? 0)) ? 'defaultsy_28' : 'defaultsy_17';
    const item = isRidden && next?.item && itemCost(next.item.type, next.item.num);
    this.lblProp.text = item ? `${item.name}：${item.needed}` : '';
    this.lblProp.style = !item || isMet(item) ? 'defaultsy_28' : 'defaultsy_17';
    everySecond(this, this.showTime);
  }

  /** The game counts the seconds, and asks for the completion. */
  private showTime(): boolean {
    const left = this.horse?.nRestTime ?? 0;
    this.labTrainTime.text = left > 0 ? sentence('Widget_HorseTip_6') + TimeUtils.getLen(left) : '';
    return left > 0;
  }
}
