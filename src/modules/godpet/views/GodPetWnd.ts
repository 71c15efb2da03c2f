import { NormalWnd } from '../../../core/NormalWnd';
import { TimerManager } from '../../../core/TimerManager';
import { ask } from '../../../models/ask';
import { itemCost } from '../../../models/costs';
import { GodPetModel } from '../../../models/GodPetModel';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import type { Picture } from '../../../platform/controls/Picture';
import { Component } from '../../../platform/display/Component';
import { ConstantGlobal as C } from '../../../rules/ConstantGlobal';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import { itemName } from '../../../rules/names';
import { hint } from '../../../ui/alerts/hints';
import type { CostList } from '../../../ui/controls/CostList';
import type { Blessing } from '../../../ui/effects/Blessing';
import { ShopUtils } from '../../shop/ShopUtils';
import { GodpetEventType } from '../GodpetEventType';

const BLINK = 150;
const ROUNDS = 4;

/** A mirror that shows what can be adopted next: a divine beast, or an immortal one. */
export class AdoptionMirror extends Component {
  declare beast: Picture;
  declare burst: Blessing;
  declare nameLab: Label;
  declare info: Label;
  declare lblNeeds: Label;
  declare costs: CostList;
  declare btnAdopt: Button;
  kind: 1 | 2 = 1;
  /** The stage that can be had next. */
  private next?: number;
  /** The beasts that flash by before the one that has come. */
  private flashes: string[] = [];

  protected override childrenCreated(): void {
    this.btnAdopt.on('tap', () => this.adopt());
    this.on('removed', () => TimerManager.instance.clearTimer(this.flash, this));
  }

  display(): void {
    this.flashes = [];
    const rule = Ini_Rules.rulePetDict[GodPetModel.instance.getShowRandomGodPet(this.kind)];
    this.show(`petRole_${rule?.nPic}`, rule?.strName ?? '');
    this.offer();
  }

  private show(picture: string, name: string): void {
    this.beast.source = picture;
    this.nameLab.text = name;
  }

  /** The next stage, below whoever is seen in the mirror. */
  offer(): void {
    const model = GodPetModel.instance;
    const stage = model.getNextAdoptType(this.kind);
    if (this.flashes.length) return;
    this.next = stage;
    this.info.text = (stage && Ini_Rules.rulePetAdoptDic[stage]?.strDesc) || '';
    this.costs.dataProvider = stage ? model.costOf(stage).map(({ type, num }) => itemCost(type, num)) : [];
    this.lblNeeds.visible = !!stage;
    this.btnAdopt.enabled = !!stage && model.isCanAdoptByType(stage);
  }

  private adopt(): void {
    const { next: stage } = this;
    if (!stage) return;
    const lacks = ({ type, num }: { type: number; num: number }): boolean =>
      !ShopUtils.has(type, num, sentence('HorseRoomUI_HorseDrink_1', itemName(type)), C.SHOP_JUNZHUBAOWU);
    if (!GodPetModel.instance.costOf(stage).some(lacks)) ask('NET_COMM_PET_ADOPT_ADD', { kind: stage });
  }

  /** All that could have come flash by, and then the beast of this item. */
  reveal(stage: number, item: number): void {
    const beasts = GodPetModel.instance.getShowGodPetArr(stage).map((type) => `petRole_${Ini_Rules.rulePetDict[type]?.nPic}`);
    this.flashes = Array.from({ length: ROUNDS }, () => beasts).flat();
    this.btnAdopt.enabled = false;
    this.nameLab.text = '';
    TimerManager.instance.doLoop(BLINK, this.flash, this, [item]);
  }

  private flash(item: number): void {
    const flash = this.flashes.shift();
    if (flash) return void (this.beast.source = flash);
    TimerManager.instance.clearTimer(this.flash, this);
    this.show(`petRole_${item}`, itemName(item));
    this.burst.play();
    hint('godpet_adopted', itemName(item));
    this.offer();
    ask('NET_COMM_PET_ADOPT_INFO');
  }
}

/** Two mirrors above the clouds: divine beasts on the left, immortal ones on the right. */
export class GodPetWnd extends NormalWnd {
  protected static override readonly css: string = 'd t c scene';
  protected override _isFullScreen = true;
  declare god: AdoptionMirror;
  declare sky: AdoptionMirror;
  declare btnClose: Button;
  /** Nobody has looked into the mirrors yet. */
  private isNew = true;

  protected override initView(): void {
    super.initView();
    const mirrors = [this.god, this.sky];
    this.btnClose.on('tap', () => this.close());
    this.listen(GodpetEventType.NET_COMM_PET_ADOPT_INFO_REPLAY, () => {
      for (const mirror of mirrors) {
        if (this.isNew) mirror.display();
        else mirror.offer();
      }
      this.isNew = false;
    });
    this.listen(GodpetEventType.NET_COMM_PET_ADOPT_ADD_REPLAY, ({ stage, nPetType }) =>
      mirrors.find(({ kind }) => kind === Ini_Rules.rulePetAdoptDic[stage]?.nKind)?.reveal(stage, nPetType));
  }

  protected override updateWindow(): void {
    this.isNew = true;
    ask('NET_COMM_PET_ADOPT_INFO');
  }
}
