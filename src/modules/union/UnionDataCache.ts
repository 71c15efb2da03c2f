import { onePerLord } from '../../core/single';
import { UserInfoModel } from '../../models/UserInfoModel';
import type { Introduction } from './views/UnionIntroWnd';

/** What the alliance's windows hand to each other. */
export class UnionDataCache {
  static get instance(): UnionDataCache {
    return onePerLord(this);
  }

  currentSelectScienceType = 0;
  /** The report whose text was asked for. */
  selectUnionReportData?: { time: string; src: string; tar: string };

  /** The alliance chosen in the list. */
  selectUnionId = 0;
  selectUnionName = '';
  selectIsApplyPass = 0;

  /** The server's last word on the player's alliance. */
  currentUnionData?: { nMemberNum: number; strIntro: string; strNotice: string; nColor: number; nIsApplyPass: number };

  /** What the player has begun to change of the alliance's profile, until it went out. */
  unsent: Partial<Introduction> = {};

  /** What the alliance says of itself. */
  get profile(): Introduction | undefined {
    const { strIntro: intro, strNotice: notice, nColor: color, nIsApplyPass: isApplyPass } = this.currentUnionData ?? {};
    return this.currentUnionData && ({ name: UserInfoModel.strUnionName, intro, notice, color, isApplyPass } as Introduction);
  }

  get currentUnionMemberNum(): number {
    return this.currentUnionData?.nMemberNum ?? 0;
  }

  addSelectUnionInfo(id: number, name: string, isApplyPass: number): void {
    this.selectUnionId = id;
    this.selectUnionName = name;
    this.selectIsApplyPass = isApplyPass;
  }
}
