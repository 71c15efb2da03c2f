import { BuildingArrModel } from '../../../models/BuildingArrModel';
import { parsePropObj } from '../../../models/parsePropObj';
import { TimeUtils } from '../../../models/TimeUtils';
import type { Label } from '../../../platform/controls/Label';
import { ConstantGlobal } from '../../../rules/ConstantGlobal';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import { itemName } from '../../../rules/names';
import { Alert } from '../../../ui/alerts/Alert';
import { canBegin } from '../../inside/needs';
import { BuildingInfoView, type Site } from '../../inside/views/BuildingInfoView';
import { ShopUtils } from '../../shop/ShopUtils';

/** How good the alchemist is, what he knows at which level, and all that can be done with his house. */
export class LiandanInfoView extends BuildingInfoView {
  declare txtLevel1: Label;
  declare underWay: Label;

  override update(site: Site): void {
    super.update(site);
    if (this.needs.time) this.needs.action.text = sentence('Widget_SkillTip_5');
    this.txtLevel1.text = sentence('command_34_1', this.level) + sentence('liandan_5');
    this.doAction.enabled ||= this.level > 0 && canBegin(site.type, this.level);
    this.underWay.visible = this.isBusy;
    if (this.isBusy) this.doAction.label = sentence('liandan_2');
  }

  protected override lengthOf(seconds: number): string {
    return TimeUtils.getTimeFromInt(seconds);
  }

  private get level(): number {
    return BuildingArrModel.getInstance().dictBuildings[this.site.landId]?.nLevel ?? 0;
  }

  /** Some levels take an item, for which the player is asked. */
  protected override act(): void {
    const item = this.isBusy ? undefined : parsePropObj(Ini_Rules.ruleBuilding[this.site.type]?.arrRule[this.level]?.nProp);
    if (!item) return super.act();
    if (!ShopUtils.has(item.type, item.num, undefined, ConstantGlobal.SHOP_JUNZHUBAOWU)) return;
    const question = sentence('CommandingRoomUI_upHandler_1', item.num, itemName(item.type));
    Alert.confirm(question, () => super.act());
  }
}
