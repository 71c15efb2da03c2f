import { announce } from '../../../core/GEventDispatcher';
import { WndUtils } from '../../../core/WndUtils';
import { ask } from '../../../models/ask';
import { CollectionArrModel, type Bookmark } from '../../../models/CollectionArrModel';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { Button, CheckBox } from '../../../platform/controls/Button';
import { ConstantGlobal as C } from '../../../rules/ConstantGlobal';
import { hint } from '../../../ui/alerts/hints';
import { TextRow, type Texts } from '../../../ui/controls/TextRow';
import { WorldmapEventType, type MapPoint } from '../../worldmap/WorldmapEventType';
import { WorldmapWinType } from '../../worldmap/WorldmapWinType';
import { CollectionDataCache } from '../CollectionDataCache';
import { CollectionEventType } from '../CollectionEventType';
import { CollectionWinType } from '../CollectionWinType';
import { PlacesWnd } from './PlacesWnd';

const ticked = CollectionDataCache.instance;
const refresh = (): void => announce(CollectionEventType.REFRESH_COLLECTION_LIST);
const positionOf = ({ posX, posY }: Bookmark): string => `(${posX},${posY})`;

/** A place by its name alone. */
export class CollectionCityItem extends TextRow<{ name: string; pos: string }> {
  protected readonly texts: Texts<{ name: string; pos: string }> = { lblName: 'name', lblPos: 'pos' };
}

export class CollectionItem extends TextRow<Bookmark> {
  declare btnBox: CheckBox;
  declare btnEditMemo: Button;
  declare btnMoveUp: Button;
  declare btnMoveDown: Button;
  declare btnWarRob: Button;
  protected readonly texts: Texts<Bookmark> = { lblName: 'name', lblPos: positionOf, lblMemo: 'memo' };

  protected override childrenCreated(): void {
    this.btnBox.on('change', () => (this.btnBox.selected ? ticked.addSelectListId(this.data.id) : ticked.removeSelectListId(this.data.id)));
    this.btnEditMemo.on('tap', () => {
      const { id, name, memo } = this.data;
      WndUtils.openByEvent(CollectionEventType.OPEN_COLLECTION, CollectionWinType.CollectionMemoEdit_Wnd, { id, name, pos: positionOf(this.data), memo });
    });
    this.btnMoveUp.on('tap', () => this.move(-1));
    this.btnMoveDown.on('tap', () => this.move(1));
    this.btnWarRob.on('tap', this.attack, this);
  }

  protected override dataChanged(): void {
    super.dataChanged();
    const { id } = this.data;
    this.btnBox.selected = ticked.checkSelectListId(id);
    this.btnMoveUp.enabled = !CollectionArrModel.isFirstItem(id);
    this.btnMoveDown.enabled = !CollectionArrModel.isLastItem(id);
  }

  private move(step: -1 | 1): void {
    CollectionArrModel.move(this.data.id, step);
    ticked.isSorted = true;
    refresh();
  }

  /** No army crosses from one map to the other. */
  private attack(): void {
    const { posX: tarX, posY: tarY } = this.data;
    if (UserInfoModel.objCity.nMapLocate === C.MAPINDEX_ROMA !== tarX >= C.MAPINDEX_ROMA) return hint('Dlg_Map_7');
    WndUtils.openByEvent(WorldmapEventType.OPEN_WORLDMAP, WorldmapWinType.WORLDMAP_CAMPAIGNWND, { tarX, tarY, type: C.CAMPAIGN_TYPE_ROB });
  }
}

/** The places that the player has marked, with what he notes about them. */
export class CollectionWnd extends PlacesWnd<Bookmark> {
  declare btnSelectAll: Button;
  declare btnDelete: Button;
  declare btnClose: Button;
  protected readonly pageSize = 7;
  private isAll = false;

  protected override initView(): void {
    super.initView();
    this.btnSelectAll.on('tap', this.selectAll, this);
    this.btnDelete.on('tap', () => {
      const ids = ticked.getSelectListId();
      if (ids.length) ask('NET_COMM_COLLECTIONDELETE', { ids });
    });
    this.btnClose.on('tap', () => this.close());
    this.listen(CollectionEventType.REFRESH_COLLECTION_LIST, this.refreshList);
  }

  protected override updateWindow(): void {
    ticked.isSorted = false;
    this.refreshList();
  }

  /** However the window closes, the server learns the new order. */
  protected override destroy(): void {
    super.destroy();
    if (!ticked.isSorted) return;
    ticked.isSorted = false;
    ask('NET_COMM_COLLECTIONSORT', { ids: this.places().map(({ id }) => id) });
  }

  protected places(): readonly Bookmark[] {
    return CollectionArrModel.arrCollection;
  }

  protected pointOf({ posX: x, posY: y, name, isNPC }: Bookmark): MapPoint {
    return { x, y, name, type: isNPC ? 4 : 3 };
  }

  protected override refreshList(): void {
    ticked.clearSelectListId();
    this.isAll = false;
    super.refreshList();
  }

  private selectAll(): void {
    const page = this._list.dataProvider!;
    this.isAll = !this.isAll && page.length > 0;
    ticked.clearSelectListId();
    if (this.isAll) for (const { id } of page.source) ticked.addSelectListId(id);
    page.refresh();
  }
}
