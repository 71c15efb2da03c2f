import { NormalWnd } from '../../../core/NormalWnd';
import type { GeneralData } from '../../../models/GeneralData';
import type { Group } from '../../../platform/controls/Group';
import type { Label } from '../../../platform/controls/Label';
import type { List } from '../../../platform/controls/List';
import type { StarList } from '../../../ui/controls/stars';
import type { Champion } from '../../../ui/formation/Champion';
import { whenArmiesChange } from '../../../ui/utils/whenArmiesChange';
import { nameWithLevel } from '../nameWithLevel';

/** Generals in rows, the highest first; the one who is touched stands beside them. */
export abstract class GeneralListWnd<D = undefined> extends NormalWnd<D> {
  declare _list: List<GeneralData>;
  declare champion: Champion;
  declare who: Group;
  declare lblWho: Label;
  declare stars: StarList;

  protected override initView(): void {
    super.initView();
    this._list.on('itemTap', () => this.present());
    whenArmiesChange(this, this.refreshList);
  }

  protected override updateWindow(): void {
    this._list.dataProvider = [];
    this.refreshList();
  }

  protected abstract choose(): GeneralData[];

  private refreshList(): void {
    const { selectedItem } = this._list;
    const generals = this.choose().toSorted((a, b) => b.nLevel - a.nLevel);
    this._list.dataProvider = generals;
    this._list.selectedIndex = Math.max(selectedItem ? generals.indexOf(selectedItem) : 0, 0);
    this.present();
  }

  private present(): void {
    const { selectedItem } = this._list;
    this.champion.visible = this.who.visible = !!selectedItem;
    if (!selectedItem) return;
    const { strName, nLevel, nStar, awakeLevel } = selectedItem;
    this.champion.show(selectedItem);
    this.lblWho.textFlow = nameWithLevel(strName, nLevel);
    this.stars.updateList(nStar, awakeLevel);
  }
}
