import { announce } from '../../../core/GEventDispatcher';
import { PrincessModel } from '../../../models/PrincessModel';
import { PrincessTalkUtils } from '../../../models/PrincessTalkUtils';
import type { Reply } from '../../../net/messages';
import type { Group } from '../../../platform/controls/Group';
import type { Label } from '../../../platform/controls/Label';
import type { Picture } from '../../../platform/controls/Picture';
import { Component } from '../../../platform/display/Component';
import type { DisplayObject } from '../../../platform/display/DisplayObject';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { Shiner } from '../../../ui/effects/Shiner';
import { PrincessEventType } from '../PrincessEventType';
import { inPlaces } from '../shows';
import type { PrincessSpeaker } from './PrincessSpeaker';
import type { Widget_PrincessRainFlower } from './Widget_PrincessRainFlower';

type Show = Reply<'NET_COMM_PRINCESS_SHOW'>;
const GREEN = 0x00ff00;
/** From the middle of the garden to the moon gate of the palace. */
const TO_GATE = -186;

/** The girls of a selection show. Each tap leads on: to the words of the beauty, to a jewel that was won, and out; then it emits `close`. */
export class Widget_PrincessBeauty extends Component {
  declare cv0: PrincessSpeaker;
  declare cv1: Group;
  declare cv2: Group;
  declare cv3: Group;
  declare talkLab: Label;
  declare award: DisplayObject;
  declare jewel: Picture;
  declare praise: DisplayObject;
  declare plate2: DisplayObject;
  declare npc2: Picture;
  declare rainFlower: Widget_PrincessRainFlower;
  private beauty = 0;
  /** What is still to be shown, one tap each. */
  private scenes: (() => void)[] = [];

  protected override childrenCreated(): void {
    this.touchEnabled = true;
    this.on('tap', () => (this.scenes.shift() ?? this.end).call(this));
  }

  update({ arrPrincess, nPropType }: Show): void {
    const house = PrincessModel.instance;
    this.beauty = arrPrincess.find(({ nType }) => house.isBeauty(nType))?.nType ?? 0;
    this.scenes = [() => this.speak(), ...(nPropType > 0 ? [() => this.showJewel(nPropType)] : [])];
    this.cv0.visible = this.talkLab.visible = this.award.visible = false;
    this.praise.visible = this.plate2.visible = true;
    for (const look of [this.npc2, this.praise, this.plate2]) look.element.classList.toggle('best', !!this.beauty);
    inPlaces(arrPrincess, ({ nType }) => house.isBeauty(nType)).forEach((girl, i) => this.place(i + 1, girl));
    if (this.beauty) this.rainFlower.start();
  }

  private place(n: number, girl: Show['arrPrincess'][number] | undefined): void {
    Object.assign(this.partNamed<object>(`cv${n}`), { visible: !!girl, x: 0 });
    if (!girl) return;
    const rule = Ini_Rules.rulePrincessDic[girl.nType];
    this.partNamed<Picture>(`npc${n}`).source = `princess_whole_${rule?.nPic}`;
    this.partNamed<Label>(`desc${n}`).text = Ini_Rules.rulePrincessEvaluateDic[girl.nEvaluate]?.strName ?? '';
    this.partNamed<Label>(`nameLab${n}`).text = girl.nType === this.beauty ? (rule?.strName ?? '') : PrincessTalkUtils.getGirlRanName();
  }

  /** The others have gone. She says who she is; where no beauty came, the keeper is sorry. */
  private speak(): void {
    this.rainFlower.switchStopState(true);
    this.cv1.visible = this.cv3.visible = this.praise.visible = false;
    this.cv2.visible = this.talkLab.visible = !!this.beauty;
    this.cv2.x = TO_GATE;
    this.cv0.visible = !this.beauty;
    if (this.beauty) {
      this.talkLab.text = PrincessTalkUtils.getBeautyTalk(this.beauty);
      announce(PrincessEventType.MSG_PRINCESS_SHOW_CHANGE_PALACE);
    } else this.cv0.say(104);
  }

  private showJewel(type: number): void {
    const text = PrincessTalkUtils.getShowJewelTalk(type);
    (this.beauty ? this.talkLab : this.cv0.desc).text = text;
    this.jewel.source = `princess_jewel_${Ini_Rules.rulePrincessJewelryDic[type]?.nPic}`;
    this.award.visible = true;
    Shiner.start(this.award, 30, GREEN, 1, 20, 20, 4);
  }

  private end(): void {
    Shiner.stop(this.award);
    this.stopFlower();
    this.emit('close');
    if (this.beauty) announce(PrincessEventType.MSG_PRINCESS_SHOW_CHANGE_GARDEN);
  }

  stopFlower(): void {
    this.rainFlower.stop();
  }
}
