import { NormalWnd } from '../../../core/NormalWnd';
import { CityArrModel } from '../../../models/CityArrModel';
import type { Button } from '../../../platform/controls/Button';
import type { Group } from '../../../platform/controls/Group';
import type { Label } from '../../../platform/controls/Label';
import { ItemRenderer, type List } from '../../../platform/controls/List';
import type { Picture } from '../../../platform/controls/Picture';
import { sentence } from '../../../rules/LangPack2';
import { annalsOf } from '../annals';
import { bonusOf, duration, heldFor, nameOf, truce, type DominCityInfo } from '../cities';
import { DominDataCache } from '../DominDataCache';
import { DominEventType } from '../DominEventType';
import { chooseTruce, chooseTruces } from '../truces';
import { depict } from './CityVista';

/** The player's cities, each on a banner of its own, and what others tried against them. */
export class DominGridWnd extends NormalWnd {
  declare _list: List<DominCityInfo>;
  declare furled: Group;
  declare lblOcuppy: Label;
  declare txtDominInfo: Label;
  declare btnAllNoWar: Button;

  protected override initView(): void {
    super.initView();
    this.btnAllNoWar.on('tap', chooseTruces);
    this.listen(DominEventType.NET_COMM_DOMIN_MAP_REPLAY, this.refreshDomin);
    this.listen(DominEventType.NET_COMM_DOMIN_HISTORY_REPLAY, ({ arr }) => void (this.txtDominInfo.markup = annalsOf(arr) || sentence('DominGrid_none')));
  }

  protected override updateWindow(): void {
    this.refreshDomin();
  }

  private refreshDomin(): void {
    const { myDominCity } = DominDataCache.instance;
    this._list.dataProvider = [...myDominCity];
    // Where there is room for another city, its flag hangs furled.
    this.furled.children.forEach((flag, i) => (flag.visible = i >= myDominCity.length));
    this.lblOcuppy.markup = sentence('DominGrid', `<font color='#00ff00'>${Math.max(CityArrModel.arrCitys.length - myDominCity.length, 0)}</font>`);
  }
}

export class DominGridItem extends ItemRenderer<DominCityInfo> {
  declare town: Picture;
  declare board: Picture;
  declare _label1: Label;
  declare _label2: Label;
  declare _label3: Label;
  declare _label4: Label;
  declare _label5: Label;
  declare _label6: Label;
  declare _btnNoWar: Button;

  protected override childrenCreated(): void {
    this._btnNoWar.on('tap', () => chooseTruce(this.data.nLevel));
  }

  protected override dataChanged(): void {
    const { nLevel, nKind, nCityId } = this.data;
    const peace = truce(this.data);
    depict(this.town, nLevel, nKind);
    this._label1.text = DominDataCache.instance.myDominCity.indexOf(this.data) + 1;
    this._label2.text = nameOf(nLevel);
    this._label3.text = CityArrModel.arrCitys.find(({ data }) => data.nId === nCityId)?.name ?? '';
    this._label4.text = bonusOf(nLevel, nKind);
    this._label5.text = heldFor(this.data);
    this._label6.text = peace >= 1000 ? duration(peace) : '';
    this.board.visible = peace >= 1000;
  }
}
