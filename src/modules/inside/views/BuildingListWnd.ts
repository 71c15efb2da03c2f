import { GEventDispatcher } from '../../../core/GEventDispatcher';
import { NormalWnd } from '../../../core/NormalWnd';
import { WndUtils } from '../../../core/WndUtils';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import { ItemRenderer, type List } from '../../../platform/controls/List';
import type { Picture } from '../../../platform/controls/Picture';
import { ConstantGlobal } from '../../../rules/ConstantGlobal';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { LangPack2 } from '../../../rules/LangPack2';
import { mayBuild } from '../buildQueue';
import { InsideEventType } from '../InsideEventType';
import { InsideWinType } from '../InsideWinType';
import { canBegin, typesFor } from '../needs';

interface Choice {
  landId: number;
  type: number;
}

/** What may stand on an empty land. */
export class BuildingListWnd extends NormalWnd<{ landId: number }> {
  declare _list: List<Choice>;

  protected override updateWindow({ landId }: { landId: number }): void {
    this._title!.text = LangPack2.sentence(landId < ConstantGlobal.SIDE_DISTANCE ? 'Dlg_CityInfo_colBuild1' : 'Dlg_CityInfo_colBuild4');
    this._list.dataProvider = typesFor(landId).map((type) => ({ landId, type }));
  }
}

export class BuildingListItem extends ItemRenderer<Choice> {
  declare imgBuilding: Picture;
  declare lblName: Label;
  declare lblIntro: Label;
  declare _btnBuild: Button;
  declare _btnSee: Button;

  protected override childrenCreated(): void {
    this._btnBuild.on('tap', this.build, this);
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
    this.lblIntro.text = rule.strIntro;
    this._btnBuild.included = possible;
    this._btnSee.included = !possible;
  }

  private build(): void {
    if (!mayBuild('new')) return;
    GEventDispatcher.instance.dispatchEvent(InsideEventType.NET_COMM_NEWBUILDING_REQUEST, this.data);
    WndUtils.closeByEvent(InsideEventType.OPEN_INSIDE, InsideWinType.BuildingList_Wnd);
  }
}
