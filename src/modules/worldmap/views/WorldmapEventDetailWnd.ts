import { NormalWnd } from '../../../core/NormalWnd';
import { ask } from '../../../models/ask';
import { MarchState, type EventData } from '../../../models/EventData';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { Reply } from '../../../net/messages';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import type { List } from '../../../platform/controls/List';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import { itemGood } from '../../../ui/controls/goods';
import { PrizeItem } from '../../../ui/controls/PrizeItem';
import { TextRow, type Texts } from '../../../ui/controls/TextRow';
import { campaignName } from '../campaignNames';

type Detail = Reply<'NET_COMM_EVENTDETAIL'>;
type Led = Detail['arrGensInfo'][number];

/** Whether a march can still be called back: it is the player's own, and on its way out. */
export const canWithdraw = ({ nCountState, nStatus, nSide }: Pick<EventData, 'nCountState' | 'nStatus' | 'nSide'>): boolean => nCountState < MarchState.ARRIVED && nStatus === 0 && nSide === 0;

/** Which soldiers march and how many of them move, as long as they can be called back. */
export function movedWith(march: EventData | undefined): readonly [arm: string | undefined, num: number] {
  const arm = march && canWithdraw(march) ? Ini_Rules.ruleArmyDict[march.nSoldierType] : undefined;
  return [arm?.strName, arm ? march!.nSoldierTrans : 0];
}

export class WorldmapEventDetailGenItem extends TextRow<Led> {
  protected readonly texts: Texts<Led> = {
    _label1: 'name',
    _label2: ({ type }) => (type > 0 ? (Ini_Rules.ruleArmyDict[type]?.strName ?? '') : sentence('command_36')),
    _label3: ({ type, num }) => (type > 0 ? num : 0),
  };
}

/** A scheme that goes along. */
export class SchemeItem extends PrizeItem {}

/** Who is on a march, and what goes along. One's own can be called back. */
export class WorldmapEventDetailWnd extends NormalWnd<Detail> {
  declare lblName: Label;
  declare lblKind: Label;
  declare _list: List<Led>;
  declare lblGold: Label;
  declare lblRice: Label;
  declare lblWood: Label;
  declare lblIron: Label;
  declare _txtScheme1: SchemeItem;
  declare _txtScheme2: SchemeItem;
  declare _txtScheme3: SchemeItem;
  declare _txtScheme4: SchemeItem;
  declare lblSoldierType: Label;
  declare lblSoldierNum: Label;
  declare btnWithdraw: Button;
  declare btnClose: Button;
  private _eventId = 0;

  protected override initView(): void {
    super.initView();
    this._list.selectable = false;
    this.btnClose.on('tap', () => this.close());
    this.btnWithdraw.on('tap', () => {
      ask('NET_COMM_EVENTWITHDRAW', { id: this._eventId });
      this.close();
    });
  }

  protected override updateWindow({ nDBId, arrGensInfo, arrScheme, nGold, nRice, nWood, nIron }: Detail): void {
    this._eventId = nDBId;
    const march = UserInfoModel.arrTimerEvents.find((event) => event.nDBId === nDBId);
    this.btnWithdraw.included = !!march && canWithdraw(march);
    this.lblName.text = (march?.nSide && march.strEnemyName) || UserInfoModel.strNickName;
    this.lblKind.text = march ? campaignName(march.nType) : '';
    this._list.dataProvider = arrGensInfo;
    for (const [label, amount] of [[this.lblGold, nGold], [this.lblRice, nRice], [this.lblWood, nWood], [this.lblIron, nIron]] as const) label.text = amount;
    [this._txtScheme1, this._txtScheme2, this._txtScheme3, this._txtScheme4].forEach((slot, i) => {
      const scheme = arrScheme[i];
      slot.included = !!scheme;
      if (scheme) slot.data = itemGood(scheme, '');
    });
    const [arm = sentence('Widget_EventDetail'), num] = movedWith(march);
    this.lblSoldierType.text = arm;
    this.lblSoldierNum.text = num;
  }
}
