import { announce } from '../../../core/GEventDispatcher';
import { AwakeUtils } from '../../../models/AwakeUtils';
import type { GeneralData } from '../../../models/GeneralData';
import type { Label } from '../../../platform/controls/Label';
import { ItemRenderer, List } from '../../../platform/controls/List';
import type { Picture } from '../../../platform/controls/Picture';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { AwakeEventType } from '../AwakeEventType';

/** So many have room on the bench. */
const MOST = 14;

/** The generals of the city on their bench. */
export class AwakeHeadView extends List<GeneralData> {
  constructor() {
    super();
    this.itemRenderer = AwakeHeadItem;
    this.on('itemTap', ({ data }) => announce(AwakeEventType.MSG_SELECT_GEN, data!.item));
  }

  setData(generals: GeneralData[]): void {
    this.dataProvider = generals.slice(0, MOST);
  }

  switchGen(general: GeneralData): void {
    this.dataProvider?.itemUpdated(general);
    this.selectedIndex = this.dataProvider?.source.findIndex(({ nId }) => nId === general.nId) ?? -1;
  }
}

export class AwakeHeadItem extends ItemRenderer<GeneralData> {
  declare head: Picture;
  declare txtAwake: Label;
  declare txtName: Label;

  protected override dataChanged(): void {
    const { nType, strName, awakeLevel } = this.data;
    this.head.source = `head_${Ini_Rules.ruleGeneralDict[nType]?.nHeadPic}`;
    this.txtName.text = strName;
    this.txtAwake.text = AwakeUtils.getAwakeShortName(awakeLevel);
  }
}
