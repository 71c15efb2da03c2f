import { ask } from '../../../models/ask';
import type { Group } from '../../../platform/controls/Group';
import type { Label } from '../../../platform/controls/Label';
import { Picture } from '../../../platform/controls/Picture';
import { Component } from '../../../platform/display/Component';
import { easing, Tween } from '../../../platform/tween';
import { ConstantGlobal } from '../../../rules/ConstantGlobal';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import type { BitmapMovie } from '../../../ui/effects/BitmapMovie';
import { DominCityTip } from '../../../ui/tips/simpleTips';
import { TipsUtils } from '../../../ui/tips/TipsUtils';
import { approach } from '../approach';
import { isHeld, isMine, isRipe, nameOf, pictureOf, shelter, soulOf, tipOf, truce, type DominCityInfo } from '../cities';

/** A city on the map of the world, under the flag of its lord. */
export class DominCity extends Component {
  declare imgCity: Picture;
  declare standard: Group;
  declare imgFlag: Picture;
  declare dominTxt: Label;
  declare spirit: Group;
  declare imageRole: BitmapMovie;
  declare cityName: Label;
  declare dominName: Label;
  declare soulName: Label;
  declare noWar: Picture;
  declare coin: Picture;

  private city?: DominCityInfo;
  /** It has a new lord, who has not shown himself yet. */
  private isTaken = false;

  protected override childrenCreated(): void {
    this.standard.visible = this.noWar.visible = this.coin.visible = false;
    for (const part of [this.imgCity, this.imgFlag, this.imageRole, this.cityName, this.coin]) {
      part.touchEnabled = true;
      part.on('tap', this.onTouch, this);
    }
    this.hideSoul();
  }

  /** Its level, before anything else is known of it. */
  set nLevel(level: number) {
    this.cityName.text = nameOf(level);
    this.imgCity.source = pictureOf(level, 0);
  }

  get stateProvider(): DominCityInfo | undefined {
    return this.city;
  }

  set stateProvider(city: DominCityInfo | undefined) {
    this.isTaken ||= !!this.city && !!city && isHeld(city) && this.city.strName !== city.strName;
    this.city = city;
    this.refreshView();
  }

  /** Peace, shelter and harvest come and go with time. */
  refreshView(): void {
    const { city } = this;
    if (!city) return;
    const held = isHeld(city);
    this.imgCity.source = pictureOf(city.nLevel, city.nKind);
    this.element.classList.toggle('soul', city.nKind === 1);
    this.element.classList.toggle('sky-high', city.nKind > 1);
    this.element.classList.toggle('mine', isMine(city));
    this.cityName.style = held && shelter(city) > 0 ? 'defaultsy_96' : 'defaultsy_95';
    this.dominName.text = held ? city.strName : '';
    this.dominName.style = isMine(city) ? 'defaulth5_1_8' : 'defaultsy_94';
    this.soulName.text = held ? soulOf(city) : '';
    this.standard.visible = held;
    this.imgFlag.source = held ? `domin_flag_short_flag_${city.nPic}` : '';
    this.dominTxt.text = city.strFlagName;
    this.dominTxt.style = ConstantGlobal.DOMIN_TXTCOLORSTYLE[city.nColor] ?? '';
    this.noWar.visible = held && truce(city) > 0;
    this.coin.visible = isRipe(city);
    TipsUtils.registerTips(this.imgCity, { content: tipOf(city) }, DominCityTip);
  }

  /** The general whose souls come here stands before it, in place of its lord's name. */
  showSoul(): void {
    const { nGenSoulType = 0 } = this.city ?? {};
    const figure = Math.trunc(Number(Ini_Rules.ruleGeneralDict[nGenSoulType]?.nWarPic));
    this.imageRole.frames = figure ? `scenRole_m${figure}01` : null;
    this.spirit.scaleX = nGenSoulType % 2 ? 1 : -1;
    this.imageRole.play();
    this.spirit.visible = this.soulName.included = true;
    this.dominName.included = false;
  }

  hideSoul(): void {
    this.imageRole.stop();
    this.spirit.visible = this.soulName.included = false;
    this.dominName.included = true;
  }

  private onTouch(): void {
    if (!this.city) return;
    if (this.coin.visible) this.collect(this.city);
    else approach(this.city);
  }

  /** Its stores are counted from now on; the next map knows better. */
  private collect(city: DominCityInfo): void {
    city.nResTime = Infinity;
    this.coin.visible = false;
    const purse = this.addChild(new Picture());
    purse.source = 'realm_harvest';
    purse.look = 'harvest gathered';
    purse.moving = true;
    Tween.to(purse, 0.7, { y: -110, alpha: 0 }, { ease: easing.cubic.in, onComplete: () => purse.removeFromParent() });
    ask('NET_COMM_DOMINATE_WORLD_RES_GET', { level: city.nLevel });
  }

  /** A new lord plants his flag. */
  plant(): void {
    if (!this.isTaken) return;
    this.isTaken = false;
    this.standard.element.animate([{ transform: 'translateY(-90px) scale(1.7)', opacity: 0 }, { opacity: 1, offset: 0.4 }, { transform: 'none' }], { duration: 600, easing: 'cubic-bezier(.5, 0, .9, .6)' });
  }
}
