import { WndUtils } from '../../../core/WndUtils';
import { ask } from '../../../models/ask';
import { TimeUtils } from '../../../models/TimeUtils';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { Reply } from '../../../net/messages';
import type { Button, CheckBox } from '../../../platform/controls/Button';
import type { Group } from '../../../platform/controls/Group';
import type { Label } from '../../../platform/controls/Label';
import type { List } from '../../../platform/controls/List';
import { cellText } from '../../../rules/cells';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { TextRow } from '../../../ui/controls/TextRow';
import { UnionEventType } from '../../union/UnionEventType';
import { UnionWinType } from '../../union/UnionWinType';
import { BuildingBaseInfoWnd } from './BuildingBaseInfoWnd';

type Garrison = Reply<'NET_COMM_UNIONGARRISONINFO'>['arr'][number];

/** The house of the allies: their troops in the city, and what they may do here. */
export class UnionHouseWnd extends BuildingBaseInfoWnd {
  declare _unionGroup: Group;
  declare _listView: List<Garrison>;
  declare lblNum: Label;
  declare lblUnionName: Label;
  declare checkGarrison: CheckBox;
  declare checkDefence: CheckBox;
  declare btnUnion: Button;
  protected readonly tabs = [['', '_unionGroup']] as const;

  protected override initView(): void {
    super.initView();
    this._listView.selectable = false;
    this.checkGarrison.on('change', () => ask('NET_COMM_GARRISONSETPERMIT', { permit: Number(this.checkGarrison.selected) }));
    this.checkDefence.on('change', () => ask('NET_COMM_GARRISONSETDEFENCE', { permit: Number(this.checkDefence.selected) }));
    this.btnUnion.on('tap', () => WndUtils.openByEvent(UnionEventType.OPEN_UNION, UnionWinType.Union_Wnd));
    this.listen(UnionEventType.NET_COMM_UNIONGARRISONINFO_REPLAY, (garrisons) => {
      this._listView.dataProvider = garrisons;
      this.lblNum.text = `(${garrisons.length}/${UserInfoModel.objCity.nUnionTeam})`;
    });
    this.listen(UnionEventType.NET_COMM_GARRISONGETSETTING_REPLAY, ([permit, defence]) => {
      this.checkGarrison.selected = permit === 1;
      this.checkDefence.selected = defence === 1;
    });
  }

  protected override showTab(index: number): void {
    super.showTab(index);
    this.lblUnionName.text = UserInfoModel.strUnionName;
    if (!index) return;
    ask('NET_COMM_UNIONGARRISONINFO');
    ask('NET_COMM_GARRISONGETSETTING');
  }
}

export class UnionHouseListItem extends TextRow<Garrison> {
  declare _btnLabel: Button;
  protected readonly texts = {
    _label1: 'strOwnerName', _label2: 'strGenName', _label4: 'nArmNum',
    _label3: ({ nArmType, nArmNum }: Garrison) => (nArmType && nArmNum ? (Ini_Rules.ruleArmyDict[nArmType]?.strName ?? '') : '--'),
    _label5: ({ city }: Garrison) => cellText(city),
    _label6: ({ time }: Garrison) => TimeUtils.getTimeFormatShortBySecond(time),
    _label7: ({ length }: Garrison) => TimeUtils.getTimeFromInt(length),
  } as const;

  protected override childrenCreated(): void {
    this._btnLabel.on('tap', () => ask('NET_COMM_GARRISONREPATRIATE', { id: this.data.nId }));
  }
}
