import { listen } from '../../../core/listen';
import { JewelTowerModel } from '../../../models/JewelTowerModel';
import type { List } from '../../../platform/controls/List';
import { Component } from '../../../platform/display/Component';
import { PageComponent } from '../../../ui/controls/PageComponent';
import { TextRow, type Texts } from '../../../ui/controls/TextRow';
import { JewelTowerEventType } from '../JewelTowerEventType';
import type { JewelTowerRankVo } from '../JewelTowerRankVo';

const ROWS = 7;

/** Who has climbed highest. */
export class JewelTowerRankView extends Component {
  declare _page: PageComponent<JewelTowerRankVo>;
  declare _list: List<JewelTowerRankVo>;

  protected override childrenCreated(): void {
    this._page.pageSize = ROWS;
    this._page.on(PageComponent.PAGE_PRE, this.showPage, this).on(PageComponent.PAGE_NEXT, this.showPage, this);
    listen(this, JewelTowerEventType.UPDATE_JEWEL_TOWER_RANK, () => this.refresh());
  }

  refresh(): void {
    this._page.dataProvider = JewelTowerModel.instance.rankArr;
    this._page.curPage = 1;
    this.showPage();
  }

  private showPage(): void {
    this._list.dataProvider = this._page.getCurDataProvider();
  }
}

export class JewelTowerRankItem extends TextRow<JewelTowerRankVo> {
  protected readonly texts: Texts<JewelTowerRankVo> = { _colRank: 'rank', _colNickName: 'nickName', _colTitle: 'titleName', _colUnionName: 'unionName', _colSeq: 'towerlv' };
}
