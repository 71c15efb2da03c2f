import { Scene } from '../../../core/Scene';
import { TimerManager } from '../../../core/TimerManager';
import { WndOpenUtils } from '../../../core/WndOpenUtils';
import { WndUtils } from '../../../core/WndUtils';
import { ask } from '../../../models/ask';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { Button } from '../../../platform/controls/Button';
import type { Group } from '../../../platform/controls/Group';
import type { Label } from '../../../platform/controls/Label';
import type { Picture } from '../../../platform/controls/Picture';
import { Component } from '../../../platform/display/Component';
import { upright } from '../../../platform/markup';
import { sentence } from '../../../rules/LangPack2';
import { CongratulationIntroWnd } from '../../../ui/alerts/CongratulationIntroWnd';
import { hint } from '../../../ui/alerts/hints';
import { AnchorPointPosType } from '../../../ui/effects/AnchorPointPosType';
import { BitmapMovie } from '../../../ui/effects/BitmapMovie';
import { figureOf } from '../../../ui/room/MemberSlot';
import { OperatorEventType } from '../../operator/OperatorEventType';
import { OperatorWinType } from '../../operator/OperatorWinType';
import type { UnionWarData } from '../UnionWarData';
import { UnionWarDataCache } from '../UnionWarDataCache';
import { UnionWarEventType as E } from '../UnionWarEventType';
import { UnionWarUtils } from '../UnionWarUtils';
import { UnionWarWinType } from '../UnionWarWinType';

const [GATHERING, FIGHTING] = [1, 2];
const PLACES = 12;
const NEWCOMER = 3;

/** The stages of the war on their map, as far as the alliance has come. */
export class UnionWarMapScene extends Scene {
  declare btnExit: Button;
  nStory = 1;
  private arr: UnionWarNpc[] = [];
  private firstTap = false;

  protected override initView(): void {
    this.arr = Array.from({ length: PLACES }, (_, i) => this.partNamed<UnionWarNpc>(`npc${i + 1}`));
    this.btnExit.on('tap', () => {
      WndOpenUtils.showLastScene();
      WndUtils.openByEvent(OperatorEventType.OPEN_OPERATOR, OperatorWinType.ZhengTing_WNd);
    });
    this.listen(E.NET_COMM_PVE_MAP_REPLAY, this.upMap);
    this.on('removed', () => TimerManager.instance.clearAllTimer(this));
  }

  protected override updateWindow(): void {
    this.upMap();
    this.refleshMap();
    if (this.firstTap || UserInfoModel.nLogCount >= NEWCOMER) return;
    this.firstTap = true;
    CongratulationIntroWnd.show(1, sentence('Dlg_UnionWar_addIntro'));
  }

  private refleshMap(): void {
    ask('NET_COMM_PVE_MAP', { nStory: this.nStory });
    TimerManager.instance.doOnce(UnionWarDataCache.instance.refreshGap * 1000, this.refleshMap, this);
  }

  /** What has been won, and what comes next. */
  private upMap(): void {
    const { nStory, npcData, maxLevel } = UnionWarDataCache.instance;
    if (nStory) this.nStory = nStory;
    this.arr.forEach((place, i) => place.setData(npcData[i], maxLevel));
  }
}

/** A stage on the map, held by the general whose story it tells. */
export class UnionWarNpc extends Component {
  declare headImg: Picture;
  declare npcName: Label;
  declare stateImg: Label;
  declare fire: Group;
  private npcData?: UnionWarData;
  private fight?: BitmapMovie;

  protected override childrenCreated(): void {
    for (const part of this.children) part.touchEnabled = true;
    this.on('tap', this.onJoinUnionWar, this);
  }

  setData(stage: UnionWarData | undefined, next: number): void {
    this.npcData = stage;
    this.visible = !!stage && stage.nLevel <= next;
    if (!stage) return;
    const { nLevel, nState } = stage;
    this.headImg.source = figureOf({ nImage: UnionWarUtils.generalOf(nLevel)?.nID ?? 0 });
    this.npcName.textFlow = upright(UnionWarUtils.getProName(nLevel));
    this.stateImg.visible = nLevel < next;
    this.element.classList.toggle('newest', nLevel === next);
    this.fire.visible = nState === GATHERING;
    this.showFight(nState === FIGHTING);
  }

  private showFight(on: boolean): void {
    if (on && !this.fight) {
      this.fight = new BitmapMovie('unionWar_fighting', 10, AnchorPointPosType.CENTER);
      Object.assign(this.fight, { y: -60, touchEnabled: true });
      this.fight.play();
    }
    if (on) this.addChild(this.fight!);
    else this.fight?.removeFromParent();
  }

  private onJoinUnionWar(): void {
    if (UserInfoModel.objCity.nNpcCampaignTeam <= 0) return hint('quenlor_data_60_8');
    if (this.npcData?.nState === FIGHTING) return hint('unionWarMap_4');
    WndUtils.openByEvent(E.OPEN_UNIONWAR, UnionWarWinType.UnionWarNpcInfo_Wnd, { nLevel: this.npcData!.nLevel });
  }
}
