import { Scene } from '../../../core/Scene';
import { WndOpenUtils } from '../../../core/WndOpenUtils';
import { WndUtils } from '../../../core/WndUtils';
import { ask } from '../../../models/ask';
import { PrincessModel } from '../../../models/PrincessModel';
import type { Button } from '../../../platform/controls/Button';
import type { Backdrop } from '../../../platform/controls/Backdrop';
import type { DisplayObject } from '../../../platform/display/DisplayObject';
import { NewerDataCache } from '../../newer/NewerDataCache';
import { HOST_CHILDREN, HOST_JEWELS, HOST_PRINCESSES, HOST_SHOWS } from '../greetings';
import { PrincessEventType } from '../PrincessEventType';
import { PrincessWinType } from '../PrincessWinType';
import type { PrincessChildView } from './PrincessChildView';
import type { PrincessJewelView } from './PrincessJewelView';
import type { PrincessMasterView } from './PrincessMasterView';
import type { PrincessRecruitView } from './PrincessRecruitView';
import type { PrincessTalkView } from './PrincessTalkView';

const [GARDEN, PALACE] = ['princess_bg', 'princess_bg2'];

/** The ladies of the house, in their garden by day and in the palace by night. */
export class PrincessScene extends Scene {
  declare protected _imgBg: Backdrop;
  declare btnClose: Button;
  declare btnRecruit: Button;
  declare btnJewelry: Button;
  declare btnPrincess: Button;
  declare btnChildren: Button;
  declare btnBook: Button;
  declare npcTalk: PrincessTalkView;
  declare recruitView: PrincessRecruitView;
  declare jewelView: PrincessJewelView;
  declare masterView: PrincessMasterView;
  declare childView: PrincessChildView;
  declare evening: DisplayObject;
  /** Each door and what lies behind it. */
  private doors!: readonly (readonly [Button, PrincessRecruitView | PrincessJewelView | PrincessMasterView | PrincessChildView])[];

  protected override initView(): void {
    this.doors = [[this.btnRecruit, this.recruitView], [this.btnJewelry, this.jewelView], [this.btnPrincess, this.masterView], [this.btnChildren, this.childView]];
    for (const [door] of this.doors) door.on('tap', () => this.visit(door));
    this.btnBook.on('tap', () => WndUtils.openByEvent(PrincessEventType.OPEN_PRINCESS, PrincessWinType.Princess_BookScene));
    this.btnClose.on('tap', this.leaveHouse, this);
    this.evening.visible = false;
    this.rest();

    this.listen(PrincessEventType.MSG_PRINCESS_SHOW_INFO, () => {
      this.openDoors();
      this.rest();
      this.npcTalk.update();
      this.npcTalk.visible = true;
    });
    this.listen(PrincessEventType.MSG_PRINCESS_SHOW_BEAUTY, this.openDoors);
    this.listen(PrincessEventType.MSG_PRINCESS_SHOW_CHANGE_PALACE, () => this.moveTo(PALACE));
    this.listen(PrincessEventType.MSG_PRINCESS_SHOW_CHANGE_GARDEN, () => this.moveTo(GARDEN));
    this.listen(PrincessEventType.MSG_PRINCESS_SHOW_LUCK_BLACK, this.letEveningPass);
    this.listen(PrincessEventType.WIDGET_NPCTALK_JUMP, this.follow);
  }

  protected override updateWindow(): void {
    ask('NET_COMM_PRINCESS_INFO');
  }

  /** Only doors behind which there is something can be seen. */
  private openDoors(): void {
    const { princessInfoArr, childInfoArr } = PrincessModel.instance;
    this.btnJewelry.visible = this.btnPrincess.visible = princessInfoArr.length > 0;
    this.btnChildren.visible = childInfoArr.length > 0;
  }

  private visit(door: Button): void {
    this.rest();
    door.element.classList.add('open');
    const [, view] = this.doors.find(([button]) => button === door)!;
    view.visible = true;
    view.update();
  }

  /** Nobody is left in the garden. */
  private rest(): void {
    this.recruitView.stopAllAnimate();
    for (const [door, view] of this.doors) {
      door.element.classList.remove('open');
      view.visible = false;
    }
    this.npcTalk.visible = false;
    this.moveTo(GARDEN);
  }

  private moveTo(place: string): void {
    if (this._imgBg.source === place) return;
    this._imgBg.source = place;
    this._imgBg.element.animate([{ opacity: 0.2 }, {}], 400);
  }

  private letEveningPass(): void {
    this.moveTo(PALACE);
    this.evening.visible = true;
    this.evening.element.animate([{ opacity: 0 }, { opacity: 1, offset: 0.2 }, { opacity: 1, offset: 0.75 }, { opacity: 0 }], 2400).onfinish = () => (this.evening.visible = false);
  }

  /** Whoever greeted the player leads him on to what she has to show. */
  private follow(): void {
    const house = PrincessModel.instance;
    const figure = house.currentTalkNpc;
    if (figure === HOST_SHOWS) {
      this.visit(this.btnRecruit);
      this.recruitView.onNext();
    } else if (figure === HOST_JEWELS) {
      this.visit(this.btnJewelry);
      this.jewelView.onJewel();
    } else if (figure === HOST_PRINCESSES) {
      this.visit(this.btnPrincess);
      this.masterView.onMaster();
    } else if (figure === HOST_CHILDREN) {
      this.visit(this.btnChildren);
      this.childView.onChild();
    } else if (house.princessInfoDic[figure]) {
      house.currentSeePrincess = figure;
      this.visit(this.btnPrincess);
      this.masterView.onsee();
    }
  }

  private leaveHouse(): void {
    this.rest();
    WndOpenUtils.showLastScene();
    const house = PrincessModel.instance;
    const guide = NewerDataCache.instance;
    // Whoever was sent here may have had his free show before.
    if (house.nIsUseFreeNum || (guide.dlgNewerId === 8 && house.nShowFreeNum <= 0)) guide.leadTo(9);
    house.nIsUseFreeNum = false;
  }
}
