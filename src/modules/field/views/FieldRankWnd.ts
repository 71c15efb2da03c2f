import { NormalWnd } from '../../../core/NormalWnd';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { Reply } from '../../../net/messages';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import type { List } from '../../../platform/controls/List';
import type { Picture } from '../../../platform/controls/Picture';
import { sentence } from '../../../rules/LangPack2';
import { itemName } from '../../../rules/names';
import { PageComponent } from '../../../ui/controls/PageComponent';
import { TextRow, type Texts } from '../../../ui/controls/TextRow';
import { outcome, prizeOf, type LegionFighter } from '../score';

type Ranked = Reply<'NET_COMM_FIELD_RANKING'>['arr'][number];
interface Result {
  fieldName: string;
  arr: readonly Ranked[];
  /** Those who were drawn. */
  fighters: readonly LegionFighter[];
}
type Row = Ranked & { fighter?: LegionFighter };

const PER_PAGE = 5;
const MEDALS = 10;
/** Who has won, and what that brings: neither legion, the dragon, the tiger. */
const RESULTS = [['RankingList12', 'RankingList13'], ['RankingList8', 'RankingList9'], ['RankingList10', 'RankingList11']] as const;
const LEGIONS = ['', 'g_4', 'g_1'];

/** How a battle of the legions ended: the winner's beast stands over the list of the fighters. */
export class FieldRankWnd extends NormalWnd<Result> {
  declare imgBeast: Picture;
  declare lblWinner: Label;
  declare lblPoints: Label;
  declare list: List<Row>;
  declare page: PageComponent<Row>;
  declare btnExit: Button;

  protected override initView(): void {
    super.initView();
    this.btnExit.on('tap', () => this.close());
    this.page.pageSize = PER_PAGE;
    for (const turned of [PageComponent.PAGE_PRE, PageComponent.PAGE_NEXT]) this.page.on(turned, this.showPage, this);
  }

  protected override updateWindow({ arr, fighters, fieldName }: Result): void {
    const legions = new Map(fighters.map((fighter) => [fighter.strName, fighter]));
    const { winner } = outcome(legions);
    const [title, points] = RESULTS[winner];
    this._title!.text = fieldName;
    this.lblWinner.text = sentence(title);
    const own = arr.find(({ strName, nMark }) => strName === UserInfoModel.strNickName && nMark >= 0);
    const prize = own && prizeOf(legions, own);
    this.lblPoints.text = sentence(points) + (prize ? sentence('field_prize', itemName(prize)) : '');
    this.imgBeast.source = ['', 'great_dragon', 'great_tiger'][winner];
    this.page.dataProvider = arr.filter(({ nMark }) => nMark >= 0).map((ranked) => ({ ...ranked, fighter: legions.get(ranked.strName) }));
    this.page.curPage = 1;
    this.showPage();
  }

  private showPage(): void {
    this.list.dataProvider = this.page.getCurDataProvider();
  }
}

export class FieldRankWndItem extends TextRow<Row> {
  declare imgMedal: Picture;
  protected readonly texts: Texts<Row> = {
    colRank: 'nRank', colName: 'strName', colKills: ({ fighter }) => fighter?.kills ?? '', colStraight: ({ fighter }) => fighter?.straight ?? '',
    colMedal: (row) => (hasMedal(row) ? sentence(`Interface_Field${row.nRank}`) : ''),
    colLegion: ({ fighter }) => (fighter ? sentence(LEGIONS[fighter.nSide]) : ''),
    colMark: ({ nMark }) => (nMark > 0 ? `+${nMark}` : nMark),
  };

  protected override dataChanged(): void {
    super.dataChanged();
    this.imgMedal.source = hasMedal(this.data) ? `field_${this.data.nRank}` : '';
    this.element.classList.toggle('mine', this.data.strName === UserInfoModel.strNickName);
  }
}

const hasMedal = ({ nRank, nMark }: Ranked): boolean => nMark > 0 && nRank <= MEDALS;
