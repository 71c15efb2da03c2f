import { onePerLord } from '../core/single';
import { Logger } from '../platform/Logger';
import type { EscortData } from '../modules/escort/EscortData';
import { ConstantGlobal } from '../rules/ConstantGlobal';
import { UserInfoModel } from './UserInfoModel';

interface CartReply {
  nTransportID: number;
  nEndTime: number;
  nPic: number;
  nTotalAttr: number;
}

interface ListedCart extends CartReply {
  strNickName: string;
  nRobedNum: number;
  nRobedByUser: number;
  nIsSelf: number;
  nIsNpc: number;
}

const cart = (): EscortData => ({
  id: 0, name: '', isMe: false, nIsNpc: false, endTime: 0, robTimes: 0, robedByUser: false, pic: 0, totalAttr: 0, posY: -1,
  level: 0, resType: 0, resNum: 0, prop: 0, score: 0, soul: 0, robRes: 0, robDataArr: [],
});

/** The escort road: the player's cart, the others', and how often he may still send and rob one today. */
export class DataCtrl_Escort {
  static get instance(): DataCtrl_Escort {
    return onePerLord(this);
  }

  /** The others' carts. */
  escortArr: EscortData[] = [];
  myEscort?: EscortData;
  msgArr: string[] = [];
  /** The player's cart arrived or was robbed, and he has not seen it yet. */
  isUnDisposed = false;
  /** He stands by the road. */
  isShow = false;

  // Carts sent and robberies made today, and how many more of each the player has bought.
  _transportGoodNum = 0;
  addedEscortTimes = 0;
  _transportGoodRobNum = 0;
  addedRobTimes = 0;

  get hasMyEscort(): boolean {
    return !!this.myEscort;
  }

  get maxEscortTimes(): number {
    return ConstantGlobal.PROP_JINYUEKA in UserInfoModel.dictTimerProp ? 10 : 5;
  }

  get restEscortTimes(): number {
    return this.maxEscortTimes - this._transportGoodNum + this.addedEscortTimes;
  }

  get restRobTimes(): number {
    return ConstantGlobal.ESCORT_ROB_TIMES - this._transportGoodRobNum + this.addedRobTimes;
  }

  /** The whole road. Carts keep their place on it, the player's own also what its details told. */
  escortList(reply: {
    nTransportGoodNum: number;
    nTransportGoodAddNum: number;
    nTransportGoodRobNum: number;
    nTransportGoodAddRobNum: number;
    arr1: readonly ListedCart[];
    arr2: readonly { strMsg: string }[];
  }): void {
    this._transportGoodNum = reply.nTransportGoodNum;
    this.addedEscortTimes = reply.nTransportGoodAddNum;
    this._transportGoodRobNum = reply.nTransportGoodRobNum;
    this.addedRobTimes = reply.nTransportGoodAddRobNum;

    const own = reply.arr1.findLast((entry) => entry.nIsSelf);
    this.myEscort = own && Object.assign(this.myEscort ?? cart(), listed(own), { isMe: true, nIsNpc: false, robedByUser: false });
    const places = new Map(this.escortArr.map((e) => [e.id, e.posY]));
    this.escortArr = reply.arr1
      .filter((entry) => !entry.nIsSelf)
      .map((entry) => ({ ...cart(), ...listed(entry), posY: places.get(entry.nTransportID) ?? -1 }));
    this.msgArr = reply.arr2.map((line) => line.strMsg).reverse();
  }

  escortInfoSelf(reply: {
    nTransportID: number; nLevel: number; nResType: number; nResNum: number; nProp: number;
    nTotalAttr: number; nScore: number; nSoul: number; nRobedNum: number;
  }): void {
    if (!this.myEscort) return;
    Object.assign(this.myEscort, {
      id: reply.nTransportID,
      level: reply.nLevel,
      resType: reply.nResType,
      resNum: reply.nResNum,
      prop: reply.nProp,
      totalAttr: reply.nTotalAttr,
      score: reply.nScore,
      soul: reply.nSoul,
      robTimes: reply.nRobedNum,
    } satisfies Partial<EscortData>);
  }

  escortInfoOther(reply: {
    nTransportID: number; nNickName: string; nLevel: number; nResType: number; nRobResNum: number; nTotalAttr: number; nRobedNum: number;
  }): void {
    const other = this.find(reply.nTransportID);
    if (!other) return;
    Object.assign(other, {
      name: reply.nNickName,
      level: reply.nLevel,
      resType: reply.nResType,
      robRes: reply.nRobResNum,
      totalAttr: reply.nTotalAttr,
      robTimes: reply.nRobedNum,
    } satisfies Partial<EscortData>);
  }

  escortBegin(reply: CartReply): void {
    this.myEscort = { ...cart(), ...described(reply), name: UserInfoModel.strNickName, isMe: true };
    this._transportGoodNum++;
  }

  /** A robbery was fought; 0 means it was lost, which uses it up all the same. */
  toRob(reply: { nTransportID: number; nResult: number }): void {
    this._transportGoodRobNum++;
    const other = reply.nResult === 0 ? undefined : this.find(reply.nTransportID);
    if (!other) return;
    other.robedByUser = true;
    other.robTimes++;
  }

  beRob(reply: { nTransportID: number; nResType: number; strNickName: string; nResNum: number; nProp: number }): void {
    this.myEscort ??= { ...cart(), isMe: true };
    this.myEscort.id = reply.nTransportID;
    this.myEscort.resType = reply.nResType;
    this.myEscort.robDataArr.push({ name: reply.strNickName, resNum: reply.nResNum, prop: reply.nProp, readed: false });
  }

  addEscortTimes(): void {
    this.addedEscortTimes++;
  }

  addRobTimes(): void {
    this.addedRobTimes++;
  }

  /** The reward of the cart that arrived was collected. */
  escortEncourage(): void {
    this.myEscort = undefined;
  }

  escortNotify(reply: CartReply & { strNickName: string; nIsNpc: number }): void {
    this.escortArr.push({ ...cart(), ...described(reply), name: reply.strNickName, nIsNpc: !!reply.nIsNpc });
  }

  escortNotifyEvent(reply: { strMsg: string }): void {
    this.msgArr.push(reply.strMsg);
  }

  private find(id: number): EscortData | undefined {
    const other = this.escortArr.find((e) => e.id === id);
    if (!other) Logger.warn(`No cart ${id} on the road`);
    return other;
  }
}

const described = (reply: CartReply) => ({ id: reply.nTransportID, endTime: reply.nEndTime, pic: reply.nPic, totalAttr: reply.nTotalAttr });

const listed = (entry: ListedCart) => ({
  ...described(entry),
  name: entry.strNickName,
  robTimes: entry.nRobedNum,
  robedByUser: !!entry.nRobedByUser,
  nIsNpc: !!entry.nIsNpc,
});
