/*
 * Holds the household as the server tells it and answers what the player may do there. A full
 * reply replaces princesses, children, jewelry and prices; smaller updates then patch single
 * entries. Lists and their dictionaries by type share the same objects, so a change made through
 * one shows in the other. Children's ages are worked out while a reply is read, so the world clock
 * must be set before that. Some of the questions also show the player a warning when the answer
 * stops him.
 */
import { GlobalMessage } from '../core/GlobalMessage';
import { onePerLogin } from '../core/single';
import { Logger } from '../platform/Logger';
import { WorldTimer } from '../core/WorldTimer';
import { ConstantGlobal } from '../rules/ConstantGlobal';
import { Ini_Rules } from '../rules/Ini_Rules';
import { sentence } from '../rules/LangPack2';
import { FIRST_JEWEL, MOST_PRINCESSES, TOP_TITLE } from '../rules/limits';
import { readNumbers } from './numbers';
import { princessBonus } from './princessBonus';
import { PrincessData, type PrincessReply } from './PrincessData';
import { PrincessTalkUtils } from './PrincessTalkUtils';
import { PropDictModel } from './PropDictModel';
import { TimeUtils } from './TimeUtils';
import { UserInfoModel } from './UserInfoModel';

/**
 * Filled in once, when a reply is read: the age does not advance until the next reply builds the
 * child anew.
 */
export interface PrincessChild {
  /** The princess, and the child's own type. */
  mother: number;
  parent: number;
  type: number;
  name: string;
  /** The birth as text, and as the server tells it. */
  time: string;
  create: number;
  /** The age in weeks, and as text. */
  old: number;
  strOld: string;
  sex: string;
  add: string;
}

/**
 * The count stands both here and in the reply's entry, and updateJewelNum keeps the two equal.
 */
export interface Jewelry {
  type: number;
  num: number;
  netData: { nPropType: number; nPropNum: number };
}

export interface JewelryPrice {
  type: number;
  price: number;
  netData: { nPropType: number; nPropPrice: number };
}

export interface HouseholdReply {
  nShowNum: number;
  nShowFreeNum: number;
  nJewelryOpen: number;
  arrPrincess: readonly PrincessReply[];
  arrJewel: readonly Jewelry['netData'][];
  arrJewelryPrice: readonly JewelryPrice['netData'][];
}

/**
 * In seconds, like the births and the world clock they are compared with.
 */
const WEEK = 7 * 24 * 3600;

/** The princesses' household: the princesses and their children, the jewelry, and what may be done there. */
export class PrincessModel {
  static get instance(): PrincessModel {
    // What a view has chosen, it goes on with.
    return onePerLogin(this, 'currentSeePrincess', 'currentSeeChild', 'currentTalkNpc');
  }

  readonly BEAUTY_MAX_NUM = MOST_PRINCESSES;

  /**
   * Should a type come twice, the list keeps both entries while the dictionary keeps the later
   * one.
   */
  princessInfoArr: PrincessData[] = [];
  princessInfoDic: Record<number, PrincessData> = {};
  childInfoArr: PrincessChild[] = [];
  /**
   * Keyed by the child's own type, not by the mother's.
   */
  childInfoDic: Record<number, PrincessChild> = {};
  jewelInfoArr: Jewelry[] = [];
  jewelInfoDic: Record<number, Jewelry> = {};
  jewelPriceArr: JewelryPrice[] = [];
  jewelPriceDic: Record<number, JewelryPrice> = {};

  // Recruitments done, free ones left, and whether the last was free.
  showNum = 0;
  nShowFreeNum = 0;
  nIsUseFreeNum = false;
  /** The highest jewelry on sale. */
  nJewelOpen = 0;

  // What the views have chosen.
  currentSeePrincess = 0;
  currentSeeChild = 0;
  currentTalkNpc = 0;

  updatePrincessInfo(reply: HouseholdReply): void {
    this.showNum = reply.nShowNum;
    this.nShowFreeNum = reply.nShowFreeNum;
    // A reply of 0 gives the first jewelry; otherwise it is the one after the number told, so 401
    // gives 402.
    this.nJewelOpen = reply.nJewelryOpen === 0 ? FIRST_JEWEL : reply.nJewelryOpen + 1;
    // Must come before the loop, which only appends: without it a second reply would list
    // everybody twice.
    this.clear();
    for (const entry of reply.arrPrincess) {
      // An entry whose numbers cannot be read is left out whole, child included, and the others
      // are still taken.
      if (!readNumbers('princess of the reply', entry, 'nType', 'nTitle', 'nStatus', 'nFeel', 'nLuckNum', 'nChildType', 'nCreateTime')) continue;
      this.push(entry);
      if (entry.nChildType > 0) this.pushChild(entry);
    }
    this.updateJewelInfo(reply);
    this.updateJewelPrice(reply);
  }

  /**
   * Replaces the whole stock: a type that the reply leaves out counts as 0 afterwards.
   */
  updateJewelInfo({ arrJewel }: Pick<HouseholdReply, 'arrJewel'>): void {
    this.jewelInfoArr = arrJewel.map((e) => ({ type: e.nPropType, num: e.nPropNum, netData: e }));
    this.jewelInfoDic = byType(this.jewelInfoArr);
  }

  updateJewelPrice({ arrJewelryPrice }: Pick<HouseholdReply, 'arrJewelryPrice'>): void {
    this.jewelPriceArr = arrJewelryPrice.map((e) => ({ type: e.nPropType, price: e.nPropPrice, netData: e }));
    this.jewelPriceDic = byType(this.jewelPriceArr);
  }

  /** Who stays when she is presented at a selection show. */
  isBeauty(type: number): boolean {
    // A type without a rule turns into NaN, which equals nothing, so the answer is no.
    return Number(Ini_Rules.rulePrincessDic[type]?.nKind) === ConstantGlobal.PRINCESS_KIND3;
  }

  /** A princess who was just recruited. */
  addPrincess({ nType, nEvaluate }: Pick<PrincessReply, 'nType' | 'nEvaluate'>): void {
    this.push({ nType, nEvaluate, nStatus: 0, nTitle: 0, nFeel: 0, nLuckNum: 0, nChildType: 0, nCreateTime: 0 });
  }

  updateFeelNum(type: number, feel: number): void {
    this.change(type, { nFeel: feel });
  }

  updateLuckNum(type: number, dates: number): void {
    this.change(type, { nLuckNum: dates });
  }

  updateLuckState(type: number, state: number): void {
    this.change(type, { nStatus: state });
  }

  updateTitleNum(type: number, title: number): void {
    this.change(type, { nTitle: title });
  }

  updateJewelNum(type: number, num: number): void {
    const jewelry = this.jewelInfoDic[type];
    // Both copies of the count are set, to the new total and not by adding to the old. A new type
    // goes into the list as well as the dictionary, because allJewelNum sums the list.
    if (jewelry) jewelry.num = jewelry.netData.nPropNum = num;
    else this.jewelInfoArr.push((this.jewelInfoDic[type] = { type, num, netData: { nPropType: type, nPropNum: num } }));
  }

  getLuckNumByType(type: number): number {
    return this.princessInfoDic[type]?.luck ?? 0;
  }

  getFeelNumByType(type: number): number {
    return this.princessInfoDic[type]?.feel ?? 0;
  }

  getJewelNumByType(type: number): number {
    return this.jewelInfoDic[type]?.num ?? 0;
  }

  /**
   * Gives 0 when no price is known, so 0 does not mean that it can be had for nothing;
   * isBuyJewelMoneyEnought refuses such a type.
   */
  getJewelPrinceByType(type: number): number {
    return this.jewelPriceDic[type]?.price ?? 0;
  }

  allJewelNum(): number {
    return this.jewelInfoArr.reduce((sum, jewelry) => sum + jewelry.num, 0);
  }

  /**
   * The title is passed in, not read from the princess, so this and the four below can also tell
   * what a title she does not hold yet would give.
   */
  getAddForce(type: number, title: number): number {
    return princessBonus('nForces', type, title);
  }

  getAddWit(type: number, title: number): number {
    return princessBonus('nWit', type, title);
  }

  getAddPower(type: number, title: number): number {
    return princessBonus('nPower', type, title);
  }

  getAddCommand(type: number, title: number): number {
    return princessBonus('nCommand', type, title);
  }

  getAddSpeed(type: number, title: number): number {
    return princessBonus('nSpeed', type, title);
  }

  /** What she gives the generals, line by line. */
  getPropertyTips(type: number, title: number): string {
    // The plus sign is added here only for command; the other numbers follow their sentence
    // directly.
    return [
      (Ini_Rules.rulePrincessDic[type]?.strName ?? '') + sentence('princess_see5'),
      sentence('Widget_EquipTip_init') + this.getAddForce(type, title),
      sentence('Widget_EquipTip_init_1') + this.getAddWit(type, title),
      sentence('Widget_EquipTip_init_2') + this.getAddPower(type, title),
      `${sentence('gen_6')}+${this.getAddCommand(type, title)}`,
      sentence('Widget_EquipTip_init_6') + this.getAddSpeed(type, title),
    ].join('\n');
  }

  isPrincessTopLv(type: number): boolean {
    return (this.princessInfoDic[type]?.title ?? 0) >= TOP_TITLE;
  }

  /** Whether her favour is enough for her next title. */
  isPrinessCanUpgrade(type: number): boolean {
    const wanted = this.feelForNextTitle(type);
    // No wanted favour means that she is unknown, has the last title or lacks a readable rule;
    // none of these lets her rise.
    return wanted !== undefined && this.getFeelNumByType(type) >= wanted;
  }

  /** The favour that her next title takes; none beyond the last. */
  feelForNextTitle(type: number): number | undefined {
    const princess = this.princessInfoDic[type];
    if (!princess || this.isPrincessTopLv(type)) return undefined;
    // The row of the title to come counts, not that of the one she holds.
    const next = readNumbers(`title ${princess.title + 1}`, Ini_Rules.rulePrincessTitleDic[princess.title + 1], 'nFeel');
    const rule = readNumbers(`princess ${type}`, Ini_Rules.rulePrincessDic[type], 'nUpgrade');
    // For title 3 with 303 favour and a factor of 1.5 this is 454.5, cut to 454. The arrays count
    // as true even when they hold a 0, so only a failed reading gives undefined.
    return next && rule && Math.trunc(next[0] * rule[0]);
  }

  isBuyJewelMoneyEnought(type: number, count: number, payType = 1): boolean {
    const price = this.jewelPriceDic[type]?.price;
    // Having exactly the price is enough. Pay type 1 takes ingots, every other value presents.
    return price !== undefined && price * count <= (payType === 1 ? UserInfoModel.nMoney : UserInfoModel.nPresent);
  }

  // What keeps the player from going on is told to him.

  /** She is pregnant: no dates. */
  isLuckHasChild(type: number): boolean {
    // True means that she is with child and the date is off, the opposite sense of the two checks
    // below, where true lets the player go on.
    return warnIf(this.princessInfoDic[type]?.state === 1, sentence('princess_msg4'));
  }

  isLuckHasTiLi(): boolean {
    return !warnIf(UserInfoModel.objCity.nNpcCampaignTeam <= 0, sentence('princess_msg6'));
  }

  /** The first date takes a gift box, every other one ingots. */
  isLuckPropEnough(type: number): boolean {
    // After the first date any amount of ingots above 0 passes here.
    if (this.getLuckNumByType(type) !== 0) return !warnIf(UserInfoModel.nMoney <= 0, PrincessTalkUtils.getPrincessMsgByType(119));
    return !warnIf(!this.giftBox, PrincessTalkUtils.getPrincessMsgByType(117));
  }

  /** The plainest gift box in the bag, with the campaign orders that a date with it takes. */
  get giftBox(): { type: number; orders: number } | undefined {
    // The order matters: the first box found is used, and its place gives the orders. With only
    // the third in the bag, a date takes 3.
    const boxes = [ConstantGlobal.PROP_HONGLIHE, ConstantGlobal.PROP_LANLIHE, ConstantGlobal.PROP_JINLIHE];
    const at = boxes.findIndex((box) => PropDictModel.bHavePorpByType(box));
    return at < 0 ? undefined : { type: boxes[at], orders: at + 1 };
  }

  /**
   * Asks without a warning; isShowFeiziEnough asks the same and tells the player.
   */
  get isFull(): boolean {
    return this.princessInfoArr.length >= this.BEAUTY_MAX_NUM;
  }

  /**
   * True means that the house is full and nobody more can be taken in.
   */
  isShowFeiziEnough(): boolean {
    return warnIf(this.isFull, PrincessTalkUtils.getPrincessMsgByType(120));
  }

  isShowPropEnough(): boolean {
    // Either a free recruitment or the item will do; the warning comes only when both are lacking.
    return !warnIf(this.nShowFreeNum <= 0 && !PropDictModel.bHavePorpByType(ConstantGlobal.PROP_YGBH), sentence('princess_label9'));
  }

  /** Whole weeks since a birth, below 0 for one to come. */
  getChildOld(birth: number): number {
    // Rounding down matters for births to come: one second ahead gives -1, where cutting off the
    // fraction would give 0 and count the child as born.
    return Math.floor((WorldTimer.seconds - birth) / WEEK);
  }

  getChildStrOld(weeks: number): string {
    // Four weeks make a month and twelve months a year, so a year has 48 weeks: 52 weeks are 13
    // months, told as one year and one month.
    const months = Math.floor(weeks / 4);
    const [years, rest] = [Math.floor(months / 12), months % 12];
    const inYears = years + sentence('princess_child8');
    const inMonths = rest + sentence('princess_child9');
    // Below four weeks the text is 0 years; further down a part that is 0 is left out.
    if (!months) return inYears;
    return (years ? inYears : '') + (rest ? inMonths : '');
  }

  /** Princesses and children are told again after a reconnection; jewelry and counts stay. */
  clear(): void {
    // New lists take the place of the old ones, so whoever kept a reference still sees the former
    // household and has to read the property again.
    this.princessInfoArr = [];
    this.princessInfoDic = {};
    this.childInfoArr = [];
    this.childInfoDic = {};
  }

  private push(entry: PrincessReply): void {
    // The entry itself is kept, not a copy, and later changes are written into it.
    const princess = new PrincessData(entry);
    this.princessInfoArr.push(princess);
    this.princessInfoDic[princess.type] = princess;
  }

  private pushChild({ nType, nChildType, nCreateTime }: PrincessReply): void {
    const old = this.getChildOld(nCreateTime);
    // A child still to be born is not listed, though its mother's data already names its type.
    if (old < 0) return;
    // Without a rule the child is still listed, with an empty name and the text for a kind other
    // than 1.
    const rule = Ini_Rules.rulePrincessChildDic[nChildType];
    const child: PrincessChild = {
      mother: nType,
      parent: nType,
      type: nChildType,
      name: rule?.strName ?? '',
      time: TimeUtils.getTimeFormatShort(nCreateTime * 1000),
      create: nCreateTime,
      old,
      strOld: this.getChildStrOld(old),
      sex: sentence(Number(rule?.nKind) === 1 ? 'princess_child6' : 'princess_child7'),
      add: '',
    };
    this.childInfoArr.push(child);
    this.childInfoDic[child.type] = child;
  }

  private change(type: number, news: Partial<PrincessReply>): void {
    const princess = this.princessInfoDic[type];
    // Only the fields given are overwritten. Title, favour and bonus texts are read from this data
    // at each access, so they follow by themselves. An unknown type is logged and not added.
    if (princess) Object.assign(princess.netData, news);
    else Logger.warn(`No princess ${type} in the household`);
  }
}

/**
 * Of two entries with the same type the later one wins.
 */
function byType<T extends { type: number }>(list: readonly T[]): Record<number, T> {
  return Object.fromEntries(list.map((e) => [e.type, e]));
}

/** Tells the player why something does not go, if it is so. */
function warnIf(so: boolean, text: string): boolean {
  // The condition is handed back unchanged, so a caller can warn and answer in one expression.
  if (so) GlobalMessage.getInstance().showText(text, GlobalMessage.MESSAGE_WARNING);
  return so;
}
