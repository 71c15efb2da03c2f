import { NormalWnd } from '../../../core/NormalWnd';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { Button } from '../../../platform/controls/Button';
import type { List } from '../../../platform/controls/List';
import { PageComponent } from '../../../ui/controls/PageComponent';
import { TextRow, type Texts } from '../../../ui/controls/TextRow';
import { FreeFightModel, type RankedFighter } from '../FreeFightModel';

const PER_PAGE = 6;

/** How a tournament ended, page by page. */
export class FreeFightResultWnd extends NormalWnd {
  declare list: List<RankedFighter>;
  declare page: PageComponent<RankedFighter>;
  declare btnExit: Button;

  protected override initView(): void {
    super.initView();
    this.btnExit.on('tap', () => this.close());
    this.page.pageSize = PER_PAGE;
    for (const turned of [PageComponent.PAGE_PRE, PageComponent.PAGE_NEXT]) this.page.on(turned, this.showPage, this);
  }

  protected override updateWindow(): void {
    this.page.dataProvider = FreeFightModel.instance.rankingArr;
    this.page.curPage = 1;
    this.showPage();
  }

  private showPage(): void {
    this.list.dataProvider = this.page.getCurDataProvider();
  }
}

export class FreeFightResultItem extends TextRow<RankedFighter> {
  protected readonly texts: Texts<RankedFighter> = {
    colRank: 'nRank', colName: 'strName', colTitle: 'title', colAward: 'award', colKills: 'kills', colStraight: 'straight', colMark: 'nMark',
  };

  protected override dataChanged(): void {
    super.dataChanged();
    this.element.classList.toggle('mine', this.data.strName === UserInfoModel.strNickName);
  }
}
