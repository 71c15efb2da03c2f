import { announce } from '../../../core/GEventDispatcher';
import type { GeneralData } from '../../../models/GeneralData';
import { PracticeModel, realmName } from '../../../models/PracticeModel';
import type { Label } from '../../../platform/controls/Label';
import { ItemRenderer, List } from '../../../platform/controls/List';
import type { Picture } from '../../../platform/controls/Picture';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { PracticeEventType } from '../PracticeEventType';

/** So many have room on the bench. */
const MOST = 14;
const SIGNS: Readonly<Record<number, string>> = {
  [PracticeModel.PRACTICE_STATUS_UPGRADE]: 'practice_ui_sit',
  [PracticeModel.PRACTICE_STATUS_RESCUE]: 'practice_ui_lightning',
  [PracticeModel.PRACTICE_STATUS_HEALING]: 'practice_ui_heart',
};

/** The generals of the city on their bench. */
export class PracticeHeadView extends List<GeneralData> {
  constructor() {
    super();
    this.itemRenderer = PracticeHeadItem;
    this.on('itemTap', ({ data }) => {
      PracticeModel.instance.clearBreakFailStatus();
      announce(PracticeEventType.MSG_SELECT_GEN, data!.item);
    });
  }

  setData(generals: GeneralData[]): void {
    this.dataProvider = generals.slice(0, MOST);
  }

  switchGen(general: GeneralData | undefined): void {
    this.selectedIndex = this.dataProvider?.source.indexOf(general!) ?? -1;
  }
}

export class PracticeHeadItem extends ItemRenderer<GeneralData> {
  declare head: Picture;
  declare txtPractice: Label;
  declare txtName: Label;
  declare mIcon: Picture;

  protected override dataChanged(): void {
    const { nType, strName, practiceLevel, practiceStatus } = this.data;
    this.head.source = `head_${Ini_Rules.ruleGeneralDict[nType]?.nHeadPic}`;
    this.txtName.text = strName;
    this.txtPractice.text = realmName(practiceLevel, true);
    this.mIcon.source = SIGNS[practiceStatus] ?? '';
  }
}
