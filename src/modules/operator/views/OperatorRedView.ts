import { listen } from '../../../core/listen';
import { LordsArrModel } from '../../../models/LordsArrModel';
import { Component } from '../../../platform/display/Component';
import type { DisplayObject } from '../../../platform/display/DisplayObject';
import { AwardDataCache } from '../../award/AwardDataCache';
import { AwardEventType } from '../../award/AwardEventType';
import { KingCityEventType } from '../../kingcity/KingCityEventType';
import { NEWS } from '../news';
import { OperatorDataCache } from '../OperatorDataCache';
import { OperatorDefine } from '../OperatorDefine';
import { OperatorEventType } from '../OperatorEventType';

const { btnLi, btnFu, btnGong, btnXinjian, btnZhanbao, btnRenwu, btnJuntuan, btnBiwu, btnZhanshen, btnLingshou, btnZhengting } = OperatorDefine.button;

type Dot = 'redLi' | 'redFu' | 'redGong' | 'redMail' | 'redReport' | 'redTask' | 'redPolicy';
/** A press on the button puts its dot out. */
const DOT_OF: Record<string, Dot> = { [btnLi]: 'redLi', [btnFu]: 'redFu', [btnGong]: 'redGong', [btnXinjian]: 'redMail', [btnZhanbao]: 'redReport', [btnRenwu]: 'redTask' };

/** Red dots on the buttons that have news. */
export class OperatorRedView extends Component {
  declare redLi: DisplayObject;
  declare redFu: DisplayObject;
  declare redGong: DisplayObject;
  declare redMail: DisplayObject;
  declare redReport: DisplayObject;
  declare redTask: DisplayObject;
  declare redPolicy: DisplayObject;

  constructor() {
    super();
    for (const [button, event] of NEWS) listen(this, event, () => (this[DOT_OF[button]].included = true));
    listen(this, AwardEventType.UPDATE_AWARD, this.updateAward);
    listen(this, OperatorEventType.UPDATE_AWARD_TIME, this.updateAward);
    listen(this, KingCityEventType.NET_COMM_LORDS_CITY_INFO_REPLAY, this.updateTribute);
    listen(this, OperatorEventType.OPERATOR_SHOW_RED, (button) => {
      if ([btnJuntuan, btnBiwu, btnZhanshen, btnLingshou].includes(button as typeof btnBiwu)) this.redPolicy.included = true;
    });
    listen(this, OperatorEventType.OPERATOR_HIDE_RED, (button) => {
      if (button === btnZhengting) this.redPolicy.included = false;
    });
    listen(this, OperatorEventType.OPERATOR_BUTTON_CLICK, ({ define }) => {
      if (DOT_OF[define]) this[DOT_OF[define]].included = false;
    });
  }

  protected override childrenCreated(): void {
    for (const [button, dot] of Object.entries(DOT_OF)) this[dot].included = dot === 'redFu' || OperatorDataCache.instance.news.has(button);
    this.redPolicy.included = false;
    this.updateAward();
    this.updateTribute();
  }

  private updateAward(): void {
    this.redLi.included = AwardDataCache.instance.hasAward();
  }

  private updateTribute(): void {
    const { cityArr } = LordsArrModel.instance;
    if (cityArr.some((city) => LordsArrModel.instance.isCanCollect(city.nXpos, city.nYpos))) this.redGong.included = true;
  }
}
