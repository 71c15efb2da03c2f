import { listen } from '../../../core/listen';
import { WndUtils } from '../../../core/WndUtils';
import { ArmyDictModel } from '../../../models/ArmyDictModel';
import type { Button } from '../../../platform/controls/Button';
import type { List } from '../../../platform/controls/List';
import type { Picture } from '../../../platform/controls/Picture';
import { Component } from '../../../platform/display/Component';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import type { ArmyRule } from '../../../rules/records';
import { TextRow } from '../../../ui/controls/TextRow';
import { whenArmiesChange } from '../../../ui/utils/whenArmiesChange';
import { ArmyEventType } from '../../army/ArmyEventType';
import { ArmyWinType } from '../../army/ArmyWinType';
import { canRecruit } from '../../army/recruiting';
import { InsideEventType } from '../InsideEventType';

/** All kinds of soldiers. */
export class CampEnlistView extends Component {
  declare _list: List<ArmyRule>;

  protected override childrenCreated(): void {
    this._list.selectable = false;
    this.on('added', this.refreshView, this);
    listen(this, InsideEventType.NET_COMM_SOURCEINFO_REPLAY, () => this.refreshView());
    whenArmiesChange(this, this.refreshView);
  }

  refreshView(): void {
    this._list.dataProvider = Ini_Rules.ruleArmyXml;
  }
}

const count = (caption: string, number = 0): string => `${sentence(caption)}：${number}`;

export class CampEnlistItem extends TextRow<ArmyRule> {
  declare _imgArmy: Picture;
  declare _btnRecruit: Button;
  declare _btnSee: Button;
  protected readonly texts = {
    _txtName: 'strName',
    _txtTotal: ({ nType }: ArmyRule) => count('Widget_Camp_lblTip2', ArmyDictModel.dictArmy[nType]?.nNumber),
    _txtFree: ({ nType }: ArmyRule) => count('army_2', ArmyDictModel.dictArmy[nType]?.nFree),
  } as const;

  protected override childrenCreated(): void {
    this._btnRecruit.on('tap', this.open, this);
    this._btnSee.on('tap', this.open, this);
  }

  protected override dataChanged(): void {
    super.dataChanged();
    const { nType } = this.data;
    const possible = canRecruit(nType);
    this._imgArmy.source = `army_${nType}`;
    this._btnRecruit.included = possible;
    this._btnSee.included = !possible;
  }

  private open(): void {
    WndUtils.openByEvent(ArmyEventType.OPEN_ARMY, ArmyWinType.CampArmy_Wnd, { type: this.data.nType });
  }
}
