import { listen } from '../../../core/listen';
import { WndUtils } from '../../../core/WndUtils';
import { ask } from '../../../models/ask';
import { PropDictModel } from '../../../models/PropDictModel';
import { UserInfoModel } from '../../../models/UserInfoModel';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import { hint } from '../../../ui/alerts/hints';
import { itemGood } from '../../../ui/controls/goods';
import { blendInputs } from '../blending';
import { MaterialEventType } from '../MaterialEventType';
import { MaterialWinType } from '../MaterialWinType';
import { Workbench } from './Workbench';

/** Blends a material, so many times at once, into the next better one. */
export class BlendBuilding extends Workbench {
  private buildingType = 0;
  private meterialNum = 0;
  private materialId = 0;
  private _meterialTime = 0;

  protected override childrenCreated(): void {
    super.childrenCreated();
    this.txtTip1.text = sentence('Widget_MaterialCanvas_lab');
    listen(this, MaterialEventType.MATERIAL_SELECT, ({ id, num }) => this.choose(id, num));
    listen(this, MaterialEventType.NET_COMM_EQUIPMENTTOBLEND_REPLAY, ({ id, successNum, failureNum }) => {
      if (!successNum) {
        this.refreshView();
        return hint('quenlor_data_186_1');
      }
      const good = itemGood(id, successNum);
      this.present(good);
      hint('Widget_BlendBuilding_blendResult', successNum, good.name, failureNum);
    });
  }

  init(buildingType: number, meterialNum: number): void {
    this.create();
    this.buildingType = buildingType;
    this.meterialNum = meterialNum;
    this.txtRule.text = Ini_Rules.ruleBuilding[buildingType]?.strIntro ?? '';
  }

  private get gold(): number {
    return Math.floor(Number(Ini_Rules.ruleBlendDict[this.materialId]!.nGold) * this._meterialTime);
  }

  protected openPicker(): void {
    WndUtils.openByEvent(MaterialEventType.OPEN_MATERIAL, MaterialWinType.Material_Wnd, { buildingType: this.buildingType, meterialNum: this.meterialNum });
  }

  private choose(id: number, num: number): void {
    this.materialId = id;
    this._meterialTime = num;
    const inputs = blendInputs(id, num);
    this.lay(inputs, this.gold);
    this.lab_rate.text = sentence('Widget_BlendBuilding_lab_rate_1', num, this.gold);
    this.produce_btn.enabled = PropDictModel.bHavePorpNumByType(inputs[2].type) >= num;
  }

  protected make(): void {
    if (UserInfoModel.objCity.nGold < this.gold) {
      this.refreshView();
      return hint('Widget_BlendBuilding_toBlend');
    }
    ask('NET_COMM_EQUIPMENTTOBLEND', { material: this.materialId, nNum: this._meterialTime });
  }
}
