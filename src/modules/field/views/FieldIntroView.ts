import { WndOpenUtils } from '../../../core/WndOpenUtils';
import { ask } from '../../../models/ask';
import { PropDictModel } from '../../../models/PropDictModel';
import { TimeUtils } from '../../../models/TimeUtils';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import { Component } from '../../../platform/display/Component';
import { ConstantGlobal } from '../../../rules/ConstantGlobal';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import { hint } from '../../../ui/alerts/hints';
import type { Phase } from '../../compete/signUp';
import { OrderDataCache } from '../../order/OrderDataCache';
import { OrderDefine } from '../../order/OrderDefine';
import type { OrderButton } from '../../order/views/OrderButton';
import { muster } from '../../worldmap/muster';
import { FieldCosnt } from '../FieldCosnt';
import { FieldDataCache } from '../FieldDataCache';

/** Who has not been among the first is counted here. */
const UNRANKED = 1500;

const STATES: Readonly<Record<Phase, { title: string; time: string; ink: string }>> = {
  before: { title: 'FieldIntro4', time: 'FieldIntro7', ink: 'warn' },
  signUp: { title: 'FieldIntro5', time: 'FieldIntro8', ink: 'good' },
  fight: { title: 'FieldIntro6', time: '', ink: 'good' },
};

/** Why the player may not fight, by the rules of the battle that is shown; nothing if he may. */
export function refusal(): [key: string, ...cost: number[]] | undefined {
  const { nRanking, nMark, objCity } = UserInfoModel;
  const rule = Ini_Rules.ruleFieldDict[FieldDataCache.instance.nSeq];
  const isTest = Ini_Rules.ruleConfigXml.version === 'test';
  if (rule && !isTest && ((rule.nRank >= 0 && (nRanking || UNRANKED) > rule.nRank) || nMark < rule.nRepute)) return ['FieldIntro9'];
  const cost = FieldCosnt.joinCost(nMark);
  return objCity.nGold < cost ? ['FieldIntro10', cost] : undefined;
}

/** The scroll before the field: when the next battle is, how it goes, and the ways in. */
export class FieldIntroView extends Component {
  declare title: Label;
  declare lblTime: Label;
  declare txtIntro: Label;
  declare btnJoin: Button;
  declare btnWatch: Button;
  declare btnOrder: OrderButton;
  declare btnExit: Button;
  private phase: Phase = 'before';

  protected override childrenCreated(): void {
    this.btnExit.on('tap', () => WndOpenUtils.showLastScene());
    // Whoever has an army there comes to it.
    this.btnJoin.on('tap', () => {
      const refused = !this.hasArmy && refusal();
      if (refused) return hint(...refused);
      if (this.hasArmy) ask('NET_COMM_FIELD_SEE');
      else muster('NET_COMM_FIELD_JOIN', {});
    });
    this.btnWatch.on('tap', () => {
      if (this.hasArmy || PropDictModel.bHavePorpByType(ConstantGlobal.PROP_CHUANYINFU, FieldCosnt.acousticNum)) ask('NET_COMM_FIELD_SEE');
      else hint('FieldIntro11', FieldCosnt.acousticNum);
    });
  }

  private get hasArmy(): boolean {
    return OrderDataCache.instance.hasArmy(OrderDefine.orderkind.JUNTUAN_KIND, this.phase === 'signUp');
  }

  show(phase: Phase, left: number): void {
    // The contest may have taken his army in.
    if (phase !== this.phase) this.btnOrder.ask();
    this.phase = phase;
    const { title, time, ink } = STATES[phase];
    this.title.text = sentence(title);
    this.txtIntro.markup = sentence('FieldIntro3', Math.floor(FieldCosnt.joinCost(UserInfoModel.nMark)));
    this.lblTime.text = time && sentence(time, TimeUtils.getUTCTimeFormatNoDate(left * 1000));
    for (const label of [this.title, this.lblTime]) label.style = ink;
    this.btnJoin.included = phase === 'signUp';
    this.btnWatch.included = phase === 'signUp' || (phase === 'fight' && this.hasArmy);
    this.btnOrder.included = phase === 'before';
  }
}
