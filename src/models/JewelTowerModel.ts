import { onePerLord } from '../core/single';
import type { JewelTowerRankVo } from '../modules/jeweltower/JewelTowerRankVo';
import { ConstantGlobal } from '../rules/ConstantGlobal';
import { FIRST_FLOOR } from '../rules/limits';
import { Ini_Rules } from '../rules/Ini_Rules';
import { sentence } from '../rules/LangPack2';
import { JewelTowerNpcVo } from './JewelTowerNpcVo';

export interface TowerAttack {
  nResult: number;
  nLevel: number;
  nWarResult: number;
  nGold: number;
  nProp: number;
  nWarCount: number;
}

/** The jewel tower: how high the player has come, who waits on the next floor, and the attacks of a sweep. */
export class JewelTowerModel {
  static get instance(): JewelTowerModel {
    return onePerLord(this);
  }

  readonly MAX_RECORD_NUM = 5;
  /** The server's id of the first floor. */
  readonly HEAD_ID = FIRST_FLOOR;

  /** Floors cleared. */
  finishNpcLv = 0;
  // Resets used today.
  resetBuyNum = 0;
  resetFreeNum = 0;
  currNpcVo?: JewelTowerNpcVo;
  rankArr: JewelTowerRankVo[] = [];

  /** The latest attacks of the sweep. */
  recordArr: TowerAttack[] = [];
  /** The generals of the present attack. */
  campaignGens: number[] = [];
  isSweeping = false;
  /** While the window is open, reports are not played back. */
  isOnSweepWin = false;

  get leftResetNum(): number {
    return Math.max(ConstantGlobal.JEWEL_TOWER_MAX_FREE_NUM - this.resetFreeNum, 0);
  }

  canBuyReset(): boolean {
    return this.resetBuyNum < ConstantGlobal.JEWEL_TOWER_MAX_BUY_NUM;
  }

  isWinTopLv(): boolean {
    return this.finishNpcLv >= ConstantGlobal.JEWEL_TOWER_MAX_LV;
  }

  updateBaseInfo(reply: { nTowerNPCLevel: number; nBuyTowerNPCNum: number; nTowerNPCNumFree: number }): void {
    this.finishNpcLv = this.covertNpcLv(reply.nTowerNPCLevel);
    this.resetBuyNum = reply.nBuyTowerNPCNum;
    this.resetFreeNum = reply.nTowerNPCNumFree;
  }

  updateNpcInfo(reply: { nLevel: number; nLeftAttackNum: number; nArmNum: number; arr: JewelTowerNpcVo['genInfoArr'] }): void {
    const npc = (this.currNpcVo ??= new JewelTowerNpcVo());
    npc.nLv = this.covertNpcLv(reply.nLevel);
    npc.nleftAtkNum = reply.nLeftAttackNum;
    npc.nArmNum = reply.nArmNum;
    npc.genInfoArr = reply.arr;
  }

  updateRankInfo(reply: { arr?: readonly { nSeq: number; strNickname: string; nTitleLevel: number; strUnionName: string }[] }): void {
    if (!reply.arr) return;
    this.rankArr = reply.arr.map((entry, i) => ({
      rank: String(i + 1),
      nickName: entry.strNickname,
      towerlv: sentence('JewelTower_BattleTip8', entry.nSeq),
      unionName: entry.strUnionName,
      titleName: Ini_Rules.ruleLevelDict[entry.nTitleLevel]?.strRank ?? String(entry.nTitleLevel),
    }));
  }

  addRecord(attack: TowerAttack): void {
    this.recordArr = [...this.recordArr, { ...attack, nLevel: this.covertNpcLv(attack.nLevel) }].slice(-this.MAX_RECORD_NUM);
  }

  /** The number of a floor, for which the server has ids from 2000 on. */
  covertNpcLv(id: number): number {
    return id >= this.HEAD_ID ? id - this.HEAD_ID + 1 : id;
  }
}
