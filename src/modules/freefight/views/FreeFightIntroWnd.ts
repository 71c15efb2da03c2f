import { announce } from '../../../core/GEventDispatcher';
import { NormalWnd } from '../../../core/NormalWnd';
import { ask } from '../../../models/ask';
import { PropDictModel } from '../../../models/PropDictModel';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import { ConstantGlobal } from '../../../rules/ConstantGlobal';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import { hint } from '../../../ui/alerts/hints';
import { OrderDataCache } from '../../order/OrderDataCache';
import { OrderDefine } from '../../order/OrderDefine';
import type { OrderButton } from '../../order/views/OrderButton';
import { muster } from '../../worldmap/muster';
import { FreeFightEventType as E } from '../FreeFightEventType';
import { FreeFightModel } from '../FreeFightModel';

const hasArmy = (): boolean => OrderDataCache.instance.hasArmy(OrderDefine.orderkind.LINGSHOU_KIND, true);

/** Nobody is sent along: whoever has an army there comes to it, and others look on. */
const watch = (): void => ask('NET_COMM_FREEFIGHT_JOIN', { nIsWarch: 1, gens: [], inspire: 0, secondCityId: 0 });

/** Chooses who goes to the tournament, if nobody is there yet. */
export function joinTournament(): void {
  if (hasArmy()) watch();
  else muster('NET_COMM_FREEFIGHT_JOIN', { nIsWarch: 0 });
}

/** The rules of the tournament; while one is held, with the ways onto its field. */
export class FreeFightIntroWnd extends NormalWnd<{ isNormal?: boolean } | undefined> {
  declare txtRules: Label;
  declare joinBtn: Button;
  declare orderBtn: OrderButton;
  declare seeBtn: Button;
  declare rankBtn: Button;
  declare closeBtn: Button;
  private isOpen = false;

  protected override initView(): void {
    super.initView();
    this.joinBtn.on('tap', () => {
      this.close();
      if (this.isOpen) joinTournament();
    });
    this.seeBtn.on('tap', () => {
      if (!hasArmy() && !PropDictModel.bHavePorpByType(ConstantGlobal.PROP_CHUANYINFU)) return hint('FieldIntro11', 1);
      watch();
      this.close();
    });
    this.rankBtn.on('tap', () => {
      this.close();
      announce(E.SWITCH_RANK);
    });
    this.closeBtn.on('tap', () => this.close());
  }

  protected override updateWindow(data?: { isNormal?: boolean }): void {
    const isHeld = FreeFightModel.instance.follow().phase !== 'before';
    this.isOpen = isHeld && !data?.isNormal;
    this.txtRules.markup = sentence('FreeFightIntro', sentence(Ini_Rules.ruleConfigXml.version === 'test' ? 'FreeFightHours_test' : 'FreeFightHours'));
    this.joinBtn.label = sentence(this.isOpen ? 'FreeFight_start' : 'soul_pet_23');
    this.orderBtn.included = !isHeld;
    this.seeBtn.included = this.rankBtn.included = this.closeBtn.included = this.isOpen;
  }
}
