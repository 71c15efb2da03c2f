import { listen } from '../../../core/listen';
import { WndUtils } from '../../../core/WndUtils';
import { ask } from '../../../models/ask';
import { EquipmentDictModel } from '../../../models/EquipmentDictModel';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import { hint } from '../../../ui/alerts/hints';
import { gearGood } from '../../../ui/controls/goods';
import { MaterialEventType } from '../MaterialEventType';
import { MaterialWinType } from '../MaterialWinType';
import { inputsOf, type Workshop } from '../producing';
import { Workbench } from './Workbench';

/** Makes a piece of equipment from a guide book, a material and a treasure. */
export class ProduceBuildingView extends Workbench {
  private workshop!: Workshop;
  private guideBookId = -1;

  protected override childrenCreated(): void {
    super.childrenCreated();
    this.txtTip1.text = sentence('Dlg_UserProp_material');
    listen(this, MaterialEventType.PRODUCE_SELECT, ({ id }) => this.choose(id));
    listen(this, MaterialEventType.NET_COMM_EQUIPMENTTOMAKEUP_REPLAY, ({ id }) => {
      const good = gearGood(EquipmentDictModel.dictEquipment[id]);
      this.present(good);
      hint('Widget_BlendBuilding_produceResult', good.name);
    });
  }

  init(workshop: Workshop): void {
    this.create();
    this.workshop = workshop;
    this.txtRule.text = Ini_Rules.ruleBuilding[workshop.buildingType]?.strIntro ?? '';
  }

  protected openPicker(): void {
    WndUtils.openByEvent(MaterialEventType.OPEN_MATERIAL, MaterialWinType.ProduceSelect_Wnd, this.workshop);
  }

  private choose(book: number): void {
    const rule = Ini_Rules.ruleEquipProduceDict[book]!;
    this.guideBookId = book;
    this.lay(inputsOf(rule), Number(rule.nGold));
    this.lab_rate.text = sentence('Widget_BlendBuilding_lab_rate') + rule.nGold;
  }

  protected make(): void {
    ask('NET_COMM_EQUIPMENTTOMAKEUP', { book: this.guideBookId });
  }
}
