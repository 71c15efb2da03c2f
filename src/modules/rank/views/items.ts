import { WndUtils } from '../../../core/WndUtils';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { Reply } from '../../../net/messages';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import type { Picture } from '../../../platform/controls/Picture';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import { TextRow, type Texts } from '../../../ui/controls/TextRow';
import { UserInfoUtils } from '../../userinfo/UserInfoUtils';
import { WorldmapEventType } from '../../worldmap/WorldmapEventType';
import { WorldmapWinType } from '../../worldmap/WorldmapWinType';
import { RankEventType } from '../RankEventType';
import { RankWinType } from '../RankWinType';

type Entry<C extends string> = Reply<C> extends { arr: readonly (infer E)[] } ? E : never;

/** A row of a board; the player's own is marked. */
abstract class RankRow<T extends object> extends TextRow<T> {
  protected override dataChanged(): void {
    super.dataChanged();
    const { strName, strUser = strName } = this.data as { strName?: string; strUser?: string };
    this.element.classList.toggle('own-row', !!strUser && strUser === this.ownName);
  }

  protected get ownName(): string {
    return UserInfoModel.strNickName;
  }
}

export class UserRankItem extends RankRow<Entry<'NET_COMM_RANKINGINFO'>> {
  protected readonly texts: Texts<Entry<'NET_COMM_RANKINGINFO'>> = {
    colRank: 'nRank',
    colName: 'strName',
    colUnionName: 'strUnionName',
    colMark: ({ nMark }) => Math.trunc(nMark),
    colLv: ({ nMark }) => Ini_Rules.ruleLevelXml.title[UserInfoUtils.getUserLv(nMark)]?.strTitle ?? '',
  };
}

interface UnionEntry {
  strName: string;
  strLeader: string;
  nMemberNum: number;
  nMark: number;
  nRank: number;
  nIsApplyPass: number;
}

export class UnionRankItem extends RankRow<UnionEntry> {
  protected readonly texts: Texts<UnionEntry> = {
    colRank: 'nRank',
    colName: 'strName',
    colLeader: 'strLeader',
    colMemberNum: 'nMemberNum',
    colMark: ({ nMark }) => Math.trunc(nMark),
    colIsApplyPass: ({ nIsApplyPass }) => sentence(nIsApplyPass ? 'Union_strIsApplyPass' : 'Union_Verify_colTip6'),
  };

  protected override get ownName(): string {
    return UserInfoModel.strUnionName;
  }
}

export class GeneralRankItem extends RankRow<Entry<'NET_COMM_GENERALRANKINGLIST'>> {
  protected readonly texts = { colRank: 'nRank', colName: 'strName', colAttr: 'nMark', colLevel: 'nLevel', colUnion: 'strUnion' } as const;
}

export class HorseRankItem extends RankRow<Entry<'NET_COMM_HORSERANKINGLIST'>> {
  protected readonly texts = { colUser: 'strUser', colNum: 'strNum', colName: 'strHorse', colLevel: 'nLevel', colMark: 'nMark' } as const;
}

export class ArmRankItem extends RankRow<Entry<'NET_COMM_ARMYRANKINGLIST'>> {
  protected readonly texts = { colRank: 'nRank', colName: 'strName', colAttr: 'nMark', colNum: 'nNum', colUnion: 'strUnion' } as const;
}

export class ForceRankItem extends RankRow<Entry<'NET_COMM_FORCERANKINGLIST'>> {
  protected readonly texts = { colCity: 'strCity', colUnion: 'strUnion', colMaxDay: 'nDays', colDay: 'nCombo' } as const;
}

/** Contest titles by the points that they take, the highest first, with their pictures and texts. */
const medals = [
  [5000000, 'field_20', 'Field_title_zhanshen'],
  [1000000, 'field_19', 'Field_title_wudi'],
  [500000, 'field_18', 'Field_title_xiuluo'],
  [200000, 'field_17', 'Field_title_mengjiang'],
  [100000, 'field_16', 'Field_title_shangjiang'],
  [50000, 'field_15', 'Field_title_zhongjiang'],
  [25000, 'field_14', 'Field_title_shaojiang'],
  [10000, 'field_13', 'Field_title_bazhe'],
  [2500, 'field_12', 'Field_title_qiangzhe'],
  [500, 'field_11', 'Field_title_yongzhe'],
] as const;

export class FieldRankItem extends RankRow<Entry<'NET_COMM_FIELD_RANKINGLIST'>> {
  declare colImg: Picture;
  declare lblMedal: Label;
  protected readonly texts = { colRank: 'nRank', colName: 'strName', colScore: 'nMark' } as const;

  protected override dataChanged(): void {
    super.dataChanged();
    const [, picture, title] = medals.find(([points]) => this.data.nMark >= points) ?? [];
    this.colImg.source = picture ?? '';
    this.lblMedal.text = title ? sentence(title) : '';
  }
}

/** The rounds that are left at 1, 2, 4, 8 and 16 players. */
const places = ['Interface_Field1', 'competeModule_2', 'competeModule_4', 'competeModule_6', 'competeModule_8'];

/** How far the player of a place came in the tournament. */
function placeName(rank: number): string | number {
  const round = Math.ceil(Math.log2(rank));
  return rank > 0 && places[round] ? sentence(places[round]) : rank;
}

export class CompeteRankItem extends RankRow<Entry<'NET_COMM_COMPETE_RANK'>> {
  protected readonly texts: Texts<Entry<'NET_COMM_COMPETE_RANK'>> = { colName: 'strName', colRank: ({ nRank }) => placeName(nRank), colScore: 'nMark' };
}

export class StateRankItem extends RankRow<Entry<'NET_COMM_NPCRANKINGLIST'>> {
  declare btnOperate: Button;
  protected readonly texts: Texts<Entry<'NET_COMM_NPCRANKINGLIST'>> = {
    colNpc: 'strNPC',
    colPos: ({ xPos, yPos }) => `(${xPos},${yPos})`,
    colUser: 'strUser',
    colUnion: 'strUnion',
    colMark: 'nMark',
    colNum: 'nNum',
  };

  protected override childrenCreated(): void {
    this.btnOperate.on('tap', () => {
      const { xPos, yPos } = this.data;
      WndUtils.openByEvent(WorldmapEventType.OPEN_WORLDMAP, WorldmapWinType.WORLDMAP_SCENE, { xPos, yPos });
      WndUtils.closeByEvent(RankEventType.OPEN_RANK, RankWinType.Rank_Wnd);
    });
  }
}
