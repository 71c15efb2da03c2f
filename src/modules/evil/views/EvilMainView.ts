import { listen } from '../../../core/listen';
import { ask } from '../../../models/ask';
import { PropDictModel } from '../../../models/PropDictModel';
import type { Button } from '../../../platform/controls/Button';
import type { Group } from '../../../platform/controls/Group';
import type { Label } from '../../../platform/controls/Label';
import { Component } from '../../../platform/display/Component';
import { ConstantGlobal as C } from '../../../rules/ConstantGlobal';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import { CountWnd } from '../../../ui/alerts/CountWnd';
import { hint } from '../../../ui/alerts/hints';
import { gearGood, horseGood, itemGood, type Good } from '../../../ui/controls/goods';
import type { Slot } from '../../../ui/controls/Slot';
import type { ComFireView } from '../../../ui/effects/Fire';
import { PickerWnd, type Choice } from '../../../ui/picker/PickerWnd';
import { whenStocksChange } from '../../../ui/utils/whenStocksChange';
import { ShopUtils } from '../../shop/ShopUtils';
import { EvilEventType } from '../EvilEventType';
import { EvilModel, evilKindOf } from '../EvilModel';
import { calculateSocre, getLingZhuNum, piecesOf, spareGear, spareGems, spareHorses, sparePearls, spareSkills, spareStones, type Gift, type Offering } from '../gifts';
import type { EvilItem } from './EvilItem';

const NOTHING: Offering = { equips: [], skill: 0, horse: 0 };

/** What each kind of evil item is made of: its picker's title, what is said where there is none, and before the first gift. */
const MAIN: Readonly<Record<number, readonly [title: string, none: string, first: string]>> = {
  [EvilModel.EVIL_KIND_EQUIP]: ['evil_11', 'evil_2', 'evil_28'], [EvilModel.EVIL_KIND_HORSEEQUIP]: ['evil_11', 'evil_2', 'evil_28'],
  [EvilModel.EVIL_KIND_STONE]: ['evil_11_2', 'evil_3', 'evil_29'], [EvilModel.EVIL_KIND_DIAMOND]: ['evil_11_3', 'evil_3', 'evil_30'],
};

/** Surplus gear, gems, skills and horses are turned in for evil items. */
export class EvilMainView extends Component {
  declare prop1: EvilItem;
  declare prop2: EvilItem;
  declare prop3: EvilItem;
  declare prop4: EvilItem;
  declare prop5: EvilItem;
  declare cvIntro: Group;
  declare cv2: Group;
  /** The main gifts, attribute stones, pearls, a skill, a horse. */
  declare evil1: Slot;
  declare evil2: Slot;
  declare evil3: Slot;
  declare evil4: Slot;
  declare evil5: Slot;
  declare lblInfo: Label;
  declare addTip: Label;
  declare exchange: Button;
  declare award: Button;
  declare fire: ComFireView;

  private evilKind = EvilModel.EVIL_KIND_EQUIP;
  /** The chosen item, 0 for none. */
  private evilType = 0;
  private offering = NOTHING;

  protected override childrenCreated(): void {
    this.items.forEach((item, i) => item.on('tap', () => this.choose(this.types[i])));
    this.evil1.on('tap', this.pickMain, this);
    this.evil2.on('tap', this.pickStone, this);
    this.evil3.on('tap', () => this.offering.stone && this.pick('evil_13', 'evil_5', sparePearls().map((pearl) => ({ good: itemGood(pearl), pick: () => this.offer({ pearl }) }))));
    this.evil4.on('tap', () => this.pick('evil_14', 'evil_6', spareSkills().map((skill) => ({ good: itemGood(skill), pick: () => this.offer({ skill }) }))));
    this.evil5.on('tap', () => this.pick('evil_15', 'evil_26', spareHorses().map((horse) => ({ good: horseGood(horse), pick: () => this.offer({ horse: horse.nId }) }))));
    this.exchange.on('tap', () => this.turnIn());
    this.award.on('tap', () => ask('NET_COMM_USER_EVIL_PROP_AWARD', { nEvilKind: this.evilKind, nEvilType: this.meant }));
    listen(this, EvilEventType.NET_COMM_USER_EVIL_PROP_INFO_REPLAY, () => this.display());
    whenStocksChange(this, this.display);
    listen(this, EvilEventType.NET_COMM_USER_EVIL_PROP_EXCHANGE_REPLAY, () => this.offer(NOTHING));
    listen(this, EvilEventType.NET_COMM_USER_EVIL_PROP_AWARD_REPLAY, ({ nEquipType }) => {
      this.offer(NOTHING);
      this.fire.display(`evil_big_${nEquipType}`);
    });
  }

  /** Begins anew with the items of a kind. */
  show(kind: number): void {
    this.create();
    this.fire.dispose();
    this.evilKind = kind;
    this.evilType = 0;
    this.offer(NOTHING);
    ask('NET_COMM_USER_EVIL_PROP_INFO');
  }

  /** Another touch on the open tab: which item is it to be? The skill and the horse stay. */
  chooseAnew(kind: number): void {
    if (kind === this.evilKind) this.choose(0);
  }

  private get items(): EvilItem[] {
    return [this.prop1, this.prop2, this.prop3, this.prop4, this.prop5];
  }

  private get types(): number[] {
    return Object.keys(Ini_Rules.ruleExchangeEvilPropDic).map(Number).filter((type) => evilKindOf(type) === this.evilKind).sort((a, b) => a - b);
  }

  /** What the buttons are for: until one is chosen, the first. */
  private get meant(): number {
    return this.evilType || this.types[0];
  }

  /** Another item takes other gifts; the skill and the horse stay. */
  private choose(type: number): void {
    this.evilType = type;
    this.lay([]);
  }

  /** Other main gifts need other stones and pearls. */
  private lay(equips: Gift[]): void {
    this.offer({ equips, stone: undefined, pearl: undefined });
  }

  private offer(gifts: Partial<Offering>): void {
    this.offering = gifts === NOTHING ? NOTHING : { ...this.offering, ...gifts };
    this.display();
  }

  private display(): void {
    const { evilKind: kind, evilType, offering, types } = this;
    // A piece that has left the bag meanwhile can't be given.
    if (this.takesGear && offering.equips.some(({ id }) => !piecesOf(kind)[id])) return this.lay([]);
    this.items.forEach((item, i) => {
      item.visible = i < types.length;
      if (item.visible) item.display(types[i], types[i] === evilType);
    });
    const status = EvilModel.instance.getEvil(this.meant)?.nStatus ?? EvilModel.EVIL_STATUS_NORMAL;
    this.cvIntro.visible = !evilType;
    this.cv2.visible = !!evilType;
    this.exchange.visible = status === EvilModel.EVIL_STATUS_NORMAL;
    this.award.visible = status === EvilModel.EVIL_STATUS_FINISH;
    this.lblInfo.text = status === EvilModel.EVIL_STATUS_GET ? '' : sentence(status === EvilModel.EVIL_STATUS_FINISH ? 'evil_10' : 'evil_9');

    const { equips, stone, pearl, skill, horse } = offering;
    const mount = spareHorses().find(({ nId }) => nId === horse);
    const pearls = getLingZhuNum(kind, offering);
    const place = (slot: Slot, caption: string, good: Good | undefined): void => {
      slot.kind = sentence(caption);
      slot.good = good;
    };
    place(this.evil1, MAIN[kind][0], equips.length ? this.mainGood(equips) : undefined);
    place(this.evil2, 'evil_12', stone && itemGood(stone.id, stone.num));
    place(this.evil3, 'evil_13', pearl ? { ...itemGood(pearl, pearls), lacking: !PropDictModel.bHavePorpByType(pearl, pearls) } : undefined);
    place(this.evil4, 'evil_14', skill ? itemGood(skill, 1) : undefined);
    place(this.evil5, 'evil_15', mount && horseGood(mount));
    const worth = calculateSocre(kind, offering);
    this.addTip.text = worth ? sentence('evil_27', '', worth) : '';
  }

  private get takesGear(): boolean {
    return this.evilKind === EvilModel.EVIL_KIND_EQUIP || this.evilKind === EvilModel.EVIL_KIND_HORSEEQUIP;
  }

  private mainGood([first, ...more]: readonly Gift[]): Good {
    return this.takesGear ? { ...gearGood(piecesOf(this.evilKind)[first.id]), count: 1 + more.length } : itemGood(first.id, first.num);
  }

  private pick(title: string, none: string, choices: readonly Choice[]): void {
    if (choices.length) PickerWnd.offer({ title: sentence(title), choices });
    else hint(none);
  }

  /** Of several that are alike the player says how many. */
  private count(most: number, take: (count: number) => void): void {
    if (most === 1) return take(1);
    CountWnd.ask({ most, take, text: (count) => `${sentence('NewPropVipUseBoxTip3')}${count}${sentence('NewPropVipUseBoxTip4')}` });
  }

  private pickMain(): void {
    const { evilKind: kind, evilType } = this;
    const [title, none] = MAIN[kind];
    const gear = (): Choice[] => spareGear(kind, evilType).map((alike) => ({
      good: { ...gearGood(alike[0]), count: alike.length },
      pick: () => this.count(alike.length, (count) => this.lay(alike.slice(0, count).map(({ nId }) => ({ id: nId, num: 1 })))),
    }));
    this.pick(title, none, this.takesGear ? gear() : this.counted(spareGems(kind, evilType), (gem) => this.lay([gem])));
  }

  private pickStone(): void {
    if (!this.offering.equips.length) return hint(MAIN[this.evilKind][2]);
    this.pick('evil_12', 'evil_4', this.counted(spareStones(this.evilKind, this.offering), (stone) => this.offer({ stone })));
  }

  private counted(items: readonly number[], take: (gift: Gift) => void): Choice[] {
    return items.map((id) => ({ good: itemGood(id), pick: () => this.count(PropDictModel.bHavePorpNumByType(id), (num) => take({ id, num })) }));
  }

  private turnIn(): void {
    const { evilKind: nEvilKind, evilType: nEvilType, offering } = this;
    const { equips, stone, pearl, skill, horse } = offering;
    if (!nEvilType) return hint('evil_25');
    if (!equips.length || !stone || !pearl) return hint('evil_21');
    if (!ShopUtils.has(pearl, getLingZhuNum(nEvilKind, offering), undefined, C.SHOP_JUNZHUBAOWU)) return;
    ask('NET_COMM_USER_EVIL_PROP_EXCHANGE', {
      nEvilKind, nEvilType, equips, nAttrType: stone.id, nAttrNum: stone.num, nNeedProp: pearl, nPetType: skill, nHorseId: horse,
    });
  }
}
