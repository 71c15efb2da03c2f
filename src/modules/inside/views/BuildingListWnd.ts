import { NormalWnd } from '../../../core/NormalWnd';
import { WndUtils } from '../../../core/WndUtils';
import { ask } from '../../../models/ask';
import { buildTime, type Need } from '../../../models/needs';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import { ItemRenderer, type List } from '../../../platform/controls/List';
import type { Picture } from '../../../platform/controls/Picture';
import { ConstantGlobal } from '../../../rules/ConstantGlobal';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import type { InsideFrame } from '../../../ui/controls/InsideFrame';
import { whenStocksChange } from '../../../ui/utils/whenStocksChange';
import { mayBuild } from '../buildQueue';
import { InsideEventType } from '../InsideEventType';
import { InsideWinType } from '../InsideWinType';
import { canBegin, needsOf, typesFor } from '../needs';
import { isGoods } from './NeedsView';

interface Choice {
  landId: number;
  type: number;
}

/** He who knows how to build. */
const BUILDER = 17;

/** What may stand on an empty land. */
export class BuildingListWnd extends NormalWnd<{ landId: number }> {
  declare _list: List<Choice>;

  protected override initView(): void {
    super.initView();
    whenStocksChange(this, () => this._list.dataProvider?.refresh());
  }

  protected override updateWindow({ landId }: { landId: number }): void {
    this._title!.text = sentence(landId < ConstantGlobal.SIDE_DISTANCE ? 'Dlg_CityInfo_colBuild1' : 'Dlg_CityInfo_colBuild4');
    (this._basePart as InsideFrame).person = BUILDER;
    this._list.dataProvider = typesFor(landId).map((type) => ({ landId, type }));
  }
}

export class BuildingListItem extends ItemRenderer<Choice> {
  declare imgBuilding: Picture;
  declare lblName: Label;
  declare lblTime: Label;
  declare price: List<Need>;
  declare _btnBuild: Button;
  declare _btnSee: Button;

  protected override childrenCreated(): void {
    this._btnBuild.on('tap', () => {
      if (!mayBuild('new')) return;
      ask('NET_COMM_NEWBUILDING', this.data);
      WndUtils.closeByEvent(InsideEventType.OPEN_INSIDE, InsideWinType.BuildingList_Wnd);
    });
    this.on('tap', (e) => {
      if (e.target !== this._btnBuild) WndUtils.openByEvent(InsideEventType.OPEN_INSIDE, InsideWinType.Inside_BuildingConditionWnd, this.data);
    });
  }

  protected override dataChanged(): void {
    const { type } = this.data;
    const rule = Ini_Rules.ruleBuilding[type]!;
    const possible = canBegin(type);
    this.imgBuilding.source = `building_${type}_1`;
    this.lblName.text = rule.strName;
    this.price.dataProvider = needsOf(type, 0)?.filter(isGoods) ?? [];
    this.lblTime.text = buildTime(type, 0);
    this.element.classList.toggle('shut', !possible);
    this._btnBuild.included = possible;
    this._btnSee.included = !possible;
  }
}

/** What a building costs of one of the goods, short enough for a card. */
export class PriceItem extends ItemRenderer<Need> {
  declare icon: Picture;
  declare value: Label;

  protected override dataChanged(): void {
    const { name, text, met } = this.data;
    this.icon.source = `icon_buy_${name}`;
    this.value.text = text;
    this.value.element.classList.toggle('lack', !met);
  }
}
