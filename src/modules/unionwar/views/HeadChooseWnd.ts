import { ask } from '../../../models/ask';
import { GeneralArrModel } from '../../../models/GeneralArrModel';
import { ConstantGlobal } from '../../../rules/ConstantGlobal';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import { PickerWnd, type Tray } from '../../../ui/picker/PickerWnd';
import { UnionWarEventType } from '../UnionWarEventType';

interface Stand {
  /** The kind of contest, as it is inspired for. */
  war: number;
  genArr: readonly number[];
}

/** The player chooses which of his generals stands for him. */
export class HeadChooseWnd extends PickerWnd<Stand> {
  protected override initView(): void {
    super.initView();
    this.listen(UnionWarEventType.MSG_CLOSE_ROOM, () => this.close());
  }

  protected override trayOf({ war, genArr }: Stand): Tray {
    const nField = war === ConstantGlobal.INSPIRE_UNIONBATTLE ? 4 : 0;
    const generals = genArr.flatMap((id) => GeneralArrModel.getGeneralById(id) ?? []);
    return {
      title: sentence('unionWarHeadChoose1'),
      choices: generals.map(({ nType, strName }) => ({
        good: { picture: `head_${Ini_Rules.ruleGeneralDict[nType]?.nHeadPic}`, name: strName },
        pick: () => ask('NET_COMM_PVE_IMAGECHANGE', { nField, nImage: nType }),
      })),
    };
  }
}
