import { NormalWnd } from '../../../core/NormalWnd';
import { ask } from '../../../models/ask';
import { CityArrModel } from '../../../models/CityArrModel';
import { PropDictModel } from '../../../models/PropDictModel';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import { ConstantGlobal } from '../../../rules/ConstantGlobal';
import { sentence } from '../../../rules/LangPack2';
import { itemName } from '../../../rules/names';
import { hint } from '../../../ui/alerts/hints';
import { KingCityEventType } from '../../kingcity/KingCityEventType';

/** A city that has been taken buys itself free: the main city with a blue box, any other with a red one. */
export class LordsRelieveWnd extends NormalWnd {
  declare lblTip: Label;
  declare btnRelieve: Button;

  protected override initView(): void {
    super.initView();
    this.btnRelieve.on('tap', this.relieve, this);
    this.listen(KingCityEventType.NET_COMM_LORDS_CITY_RELIEVE_REPLAY, () => (this.lblTip.text = sentence('lords_city_captured_msg5')));
  }

  protected override updateWindow(): void {
    this.btnRelieve.enabled = true;
    this.lblTip.text = sentence('lords_city_captured_msg3', UserInfoModel.objCity.strLordsName, this.tributeName);
  }

  private get tribute(): number {
    return CityArrModel.isMainCity(UserInfoModel.objCity.nId) ? ConstantGlobal.PROP_LANLIHE : ConstantGlobal.PROP_HONGLIHE;
  }

  private get tributeName(): string {
    return itemName(this.tribute);
  }

  private relieve(): void {
    if (!UserInfoModel.objCity.strLordsName) return hint('lords_city_captured_msg5');
    if (!PropDictModel.bHavePorpByType(this.tribute)) return hint('lords_city_captured_msg6', this.tributeName);
    this.btnRelieve.enabled = false;
    ask('NET_COMM_LORDS_CITY_RELIEVE');
  }
}
