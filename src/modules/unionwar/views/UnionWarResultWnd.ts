import { announce } from '../../../core/GEventDispatcher';
import { NormalWnd } from '../../../core/NormalWnd';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import type { List } from '../../../platform/controls/List';
import type { Picture } from '../../../platform/controls/Picture';
import { sentence } from '../../../rules/LangPack2';
import { TextRow, type Texts } from '../../../ui/controls/TextRow';
import { offerTurns } from '../../../ui/utils/Pages';
import { CATCHES, GOODS, resourcesText, thingsText } from '../spoils';
import { UnionWarDataCache } from '../UnionWarDataCache';
import { UnionWarEventType } from '../UnionWarEventType';
import type { UnionWarRankVo } from '../UnionWarRankVo';
import { UnionWarUtils } from '../UnionWarUtils';

/** How the battle ended, and what everybody brings home. Who only closes it is led back by the field a little later. */
export class UnionWarResultWnd extends NormalWnd {
  declare outcome: Picture;
  declare rays: Picture;
  declare lblKillBoss: Label;
  declare lblPage: Label;
  declare _list: List<UnionWarRankVo>;
  declare btnExit: Button;
  declare btnPageUp: Button;
  declare btnPageDown: Button;
  readonly pageSize = 6;
  private currentPage = 1;

  protected override initView(): void {
    super.initView();
    this.btnPageUp.on('tap', () => this.showPage(this.currentPage - 1));
    this.btnPageDown.on('tap', () => this.showPage(this.currentPage + 1));
    this.btnExit.on('tap', () => {
      this.close();
      announce(UnionWarEventType.MSG_CLOSE_FIELD);
    });
    this.listen(UnionWarEventType.MSG_CLOSE_ROOM, () => this.close());
  }

  protected override updateWindow(): void {
    const { battleResult, killBossName } = UnionWarDataCache.instance;
    const isWon = battleResult > 0;
    this._title!.text = sentence(isWon ? 'unionWarResult5' : 'unionWarResult6');
    this.rays.visible = isWon;
    this.outcome.source = isWon ? 'fight_shengli' : 'fight_zhanbai';
    this.lblKillBoss.text = isWon ? sentence('unionWarResult7', killBossName) : '';
    this.showPage(this.currentPage);
  }

  private showPage(page: number): void {
    const { rankArr } = UnionWarDataCache.instance;
    const pages = Math.ceil(rankArr.length / this.pageSize);
    this.currentPage = Math.min(Math.max(page, 1), Math.max(pages, 1));
    this._list.dataProvider = rankArr.slice((this.currentPage - 1) * this.pageSize, this.currentPage * this.pageSize);
    this.lblPage.text = `${Math.min(this.currentPage, pages)}/${pages}`;
    offerTurns(this.btnPageUp, this.btnPageDown, this.currentPage, pages);
  }
}

/** A list may break behind each comma, nowhere else. */
const listed = (text: string): string => text.replaceAll(',', ',\u200b');

export class UnionWarResultItem extends TextRow<UnionWarRankVo> {
  protected readonly texts: Texts<UnionWarRankVo> = {
    lblRank: ({ nRank }) => nRank + 1,
    lblName: 'strName',
    lblResource: ({ nResourceNum }) => listed(resourcesText(nResourceNum)),
    lblProp: ({ nPropArr }) => listed(thingsText(nPropArr, GOODS)),
    lblPet: ({ nPropArr }) => listed(thingsText(nPropArr, CATCHES)),
    lblAdd: () => (UnionWarDataCache.instance.battleResult > 0 ? (UnionWarUtils.ruleOf(UnionWarDataCache.instance.currLevel)?.strAdd ?? '') : ''),
  };
}
