import { announce } from '../../core/GEventDispatcher';
import { FirstChargeModel } from '../../models/FirstChargeModel';
import { FirstchargeEventType } from '../../modules/firstcharge/FirstchargeEventType';
import type { Button } from '../../platform/controls/Button';
import type { Group } from '../../platform/controls/Group';
import type { Label } from '../../platform/controls/Label';
import { Picture } from '../../platform/controls/Picture';
import { Component } from '../../platform/display/Component';
import { Tween } from '../../platform/tween';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { hint } from '../alerts/hints';
import type { Fire } from '../effects/Fire';
import { horseGood, itemGood, largePicture } from './goods';

const { FIRSTCHARGE_FLY, FIRSTCHARGE_EQUIP, FIRSTCHARGE_HORSE, FIRSTCHARGE_PET, FIRSTCHARGE_SKY } = FirstChargeModel;
const CARDS: Readonly<Record<number, string>> = { [FIRSTCHARGE_FLY]: 'fly', [FIRSTCHARGE_EQUIP]: 'equip', [FIRSTCHARGE_HORSE]: 'horse', [FIRSTCHARGE_PET]: 'pet', [FIRSTCHARGE_SKY]: 'sky' };
const WAIT = 0.8;
const FLIGHT = 1;
const FALL = 0.8;
/** How a drawn general is given: he waits in the tavern, or has come as a soul. */
const [TO_HIRE, AS_SOUL] = [2, 3];

/** Ten cards, of which one is drawn: they turn up, fly together, and what was drawn comes down out of the light. */
export class FirstChargeCardView extends Component {
  declare cards: Group;
  declare won: Group;
  declare imgAward: Picture;
  declare g11: Picture;
  declare godName: Label;
  declare btnGet: Button;
  declare fire: Fire;
  private kind = FIRSTCHARGE_FLY;

  protected override childrenCreated(): void {
    this.won.visible = false;
    this.btnGet.on('tap', () => {
      this.won.visible = false;
      this.fire.dispose();
      announce(FirstchargeEventType.MSG_ANIMATE_END);
    });
    this.on('removed', this.stop, this);
  }

  /** Lays out what can be drawn: one of the kinds of `FirstChargeModel`. */
  show(kind: number): void {
    this.create();
    this.stop();
    this.kind = kind;
    this.won.visible = false;
    this.cards.removeChildren();
    FirstChargeModel.instance.getPicArrByKind(kind).slice(0, 10).forEach((id, i) => {
      const card = this.cards.addChild(new Picture());
      card.look = 'prize-card';
      card.element.style.animationDelay = `${i * 60}ms`;
      Object.assign(card, { source: `firstcharge_${CARDS[kind]}2_${id}`, width: 141, height: 193, x: 135 + (i % 5) * 150, y: i < 5 ? 15 : 215 });
    });
  }

  /** Plays the draw of an award; `add` says how a general is given. */
  startAnimate(award: number, add = 1): void {
    this.stop();
    Tween.call(WAIT, () => this.gather(), this);
    Tween.call(WAIT + FLIGHT, () => this.reveal(award, add), this);
  }

  private stop(): void {
    for (const part of [this, this.g11, ...this.cards.children]) Tween.kill(part);
    this.fire.dispose();
  }

  private gather(): void {
    for (const card of this.cards.children) {
      card.moving = true;
      Tween.to(card as Picture, FLIGHT, { x: 430, y: 130 });
    }
  }

  private reveal(award: number, add: number): void {
    const [picture, name] = this.prizeOf(award);
    this.cards.removeChildren();
    this.won.visible = true;
    this.fire.display();
    this.btnGet.visible = false;
    this.imgAward.source = `firstcharge_txtAward${this.kind}`;
    this.godName.text = name;
    this.g11.source = picture;
    this.g11.moving = true;
    Tween.fromTo(this.g11, FALL, { y: -460 }, { y: 0 }, { onComplete: () => this.settle(add, name) });
  }

  private settle(add: number, name: string): void {
    this.btnGet.visible = true;
    if (this.kind !== FIRSTCHARGE_FLY && this.kind !== FIRSTCHARGE_SKY) return;
    if (add === TO_HIRE) hint('Dlg_Task_onTaskDetail_18');
    if (add === AS_SOUL) hint('Dlg_Task_encourageSuccess_GenSoul', name);
  }

  private prizeOf(award: number): [picture: string, name: string] {
    if (this.kind === FIRSTCHARGE_HORSE) {
      const name = Ini_Rules.ruleHorseDict[award]?.strName ?? '';
      return [largePicture(horseGood({ nType: award, strName: name }).picture), name];
    }
    if (this.kind === FIRSTCHARGE_EQUIP) return [largePicture(itemGood(award).picture), itemGood(award).name];
    if (this.kind === FIRSTCHARGE_PET) return [`petRole_${award}`, itemGood(award).name];
    const general = Ini_Rules.ruleGeneralDict[award];
    return [`general_whole_${general?.nGenPic}`, general?.strName ?? ''];
  }
}
