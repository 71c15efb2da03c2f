import { announce } from '../../core/GEventDispatcher';
import { onePerLogin } from '../../core/single';
import { dropPicture, isResource, resourceName } from '../../models/drops';
import { Detachment } from '../../models/duty';
import { UserInfoModel } from '../../models/UserInfoModel';
import { escapeMarkup } from '../../platform/markup';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { sentence } from '../../rules/LangPack2';
import { UnionWarData } from './UnionWarData';
import { UnionWarEventType } from './UnionWarEventType';
import { UnionWarFieldVo } from './UnionWarFieldVo';
import { UnionWarRankVo } from './UnionWarRankVo';

/** The rules of a stage stand under its level and this. */
const STAGE_RULES = 1400;

type Member = Pick<UnionWarFieldVo, 'strName' | 'nImage' | 'nType' | 'nArms' | 'nTopLv'> & { bCatcher?: number };

export interface UnionWarFight {
  strName: string;
  nArms1: number;
  nNPC: number;
  nArms2: number;
  nDropType: number;
  nDropEquip: number;
  nResourceNum: number;
}

/** The alliance war: its stages, the player's room, and the battle with what everybody captures. */
export class UnionWarDataCache {
  static get instance(): UnionWarDataCache {
    return onePerLogin(this);
  }

  readonly UNION_SIDE = 1;
  readonly NPC_SIDE = 2;
  readonly resourcesArr = [18, 19, 20, 21];
  maxPlayerNum = 15;
  /** Seconds between two looks at the map. */
  refreshGap = 20;

  nStory = 0;
  /** The stages by rising level. */
  npcData: UnionWarData[] = [];
  private _maxLevel = 1;

  // The room.
  unionArr: UnionWarFieldVo[] = [];
  strCaptain = '';
  /** The player is the captain. */
  isOwner = false;
  /** His generals in the room. */
  genArr: number[] = [];
  readonly away = new Detachment();
  currLevel = 0;
  /** The stage to which he wants to move the room. */
  willJumpLv = 0;
  /** He has used the catching rope for the coming battle. */
  isUseing = false;

  // The battle.
  fieldArr: UnionWarFieldVo[] = [];
  /** Everybody who takes part, also once he has left. */
  fieldUnion = new Map<string, UnionWarFieldVo>();
  isFighting = false;
  isAllFail = false;
  isEndWar = false;
  killBossName = '';
  /** 1 won, -1 lost. */
  battleResult = 0;
  rankArr: UnionWarRankVo[] = [];

  /** The highest stage that can be chosen: the one behind the stages won without a gap. */
  get maxLevel(): number {
    return this._maxLevel;
  }

  upInfo(story: number, stages: readonly { nLevel: number; nOpen: number; nRoomStatus: number }[]): void {
    this.nStory = story;
    this.npcData = stages
      .map(({ nLevel, nOpen, nRoomStatus }) => Object.assign(new UnionWarData(), { nLevel, nOpen, nState: nRoomStatus }))
      .sort((a, b) => a.nLevel - b.nLevel);
    this.setMaxLevel();
  }

  setMaxLevel(): void {
    const closed = this.npcData.findIndex((stage) => !stage.nOpen);
    const next = closed < 0 ? this.npcData.at(-1) : this.npcData[closed];
    this._maxLevel = next?.nLevel ?? 1;
  }

  enterRoom(reply: { strName: string; arrGen: number[]; arrField: readonly Member[] }): void {
    this.captionChange(reply.strName);
    this.genArr = reply.arrGen;
    this.unionArr = reply.arrField.map((member) => this.member(member));
    this.isUseing = this.getUnionVo(UserInfoModel.strNickName)?.bCatcher === 1;
  }

  otherNew(member: Member): void {
    this.unionArr.push(this.member(member));
  }

  /** The player leaves the room, or has lost his place there. */
  level(): void {
    this.away.forget();
    this.genArr = [];
    this.unionArr = [];
    this.fieldArr = [];
    this.fieldUnion.clear();
    this.currLevel = 0;
    this.strCaptain = '';
    this.isOwner = false;
  }

  /** A member leaves the room. What he captured stays until the ranking. */
  otherLevel(name: string): void {
    const index = this.unionArr.findIndex((member) => member.strName === name);
    if (index < 0) this.fieldUnion.delete(name);
    else this.unionArr.splice(index, 1);
  }

  captionChange(name: string): void {
    this.strCaptain = name;
    this.isOwner = name === UserInfoModel.strNickName;
  }

  imgChage(name: string, image: number): void {
    const member = this.getUnionVo(name);
    if (member) member.nImage = image;
  }

  /** A member's soldiers are replenished. */
  other_bubing(name: string, arms: number): void {
    const member = this.getUnionVo(name);
    if (member) member.nArms += arms;
  }

  use_kunxiansuo(name: string): void {
    if (name === UserInfoModel.strNickName) this.isUseing = true;
    for (const member of this.unionArr) if (member.strName === name) member.bCatcher = 1;
  }

  /** The room moves to another stage. Members who may not enter it stay behind. */
  room_lv(level: number): void {
    this.currLevel = level;
    for (const { nTopLv, strName } of this.unionArr) {
      if (nTopLv < level) announce(UnionWarEventType.MSG_ROOM_CHAT, sentence('unionWarRoom_14', escapeMarkup(strName)));
    }
    this.unionArr = this.unionArr.filter((member) => member.nTopLv >= level);
  }

  /** The battle begins. The boss stands third. */
  field_npc(enemies: readonly Pick<UnionWarFieldVo, 'strName' | 'nNPC' | 'nType' | 'nArms'>[]): void {
    const general = Ini_Rules.ruleTaskUnionWarDict[STAGE_RULES + this.currLevel]?.nGenID;
    const bossName = general === undefined ? undefined : Ini_Rules.ruleGeneralDict[general]?.strName;
    const all = enemies.map((enemy) =>
      Object.assign(new UnionWarFieldVo(), enemy, { nSide: this.NPC_SIDE, currentArms: enemy.nArms, isBoss: enemy.strName === bossName }),
    );
    this.fieldArr = all.filter((enemy) => !enemy.isBoss);
    this.fieldArr.splice(2, 0, ...all.filter((enemy) => enemy.isBoss).slice(-1));
    this.killBossName = '';
    // Who fell in the last one has new men.
    for (const member of this.unionArr) member.currentArms = member.nArms;
    this.fieldUnion = new Map(this.unionArr.map((member) => [member.strName, member]));
  }

  fight_result(fight: UnionWarFight): void {
    const member = this.getUnionVo(fight.strName);
    if (member) {
      member.nArms = member.currentArms = fight.nArms1;
      if (fight.nArms1 > 0 && fight.nArms2 <= 0) this.win(member, fight);
    }
    const enemy = this.fieldArr.find(({ nNPC }) => nNPC === fight.nNPC);
    if (!enemy) return;
    enemy.nArms = enemy.currentArms = fight.nArms2;
    if (enemy.isBoss && enemy.currentArms <= 0) this.killBossName = fight.strName;
  }

  setFight(on: boolean): void {
    this.isFighting = on;
  }

  /** The ranking after the battle, with what everybody captured. */
  result(ranks: readonly Pick<UnionWarRankVo, 'nRank' | 'strName' | 'nArmy'>[]): void {
    this.rankArr = ranks.map((rank) => {
      const member = this.getUnionVo(rank.strName);
      if (member) member.nArms = member.currentArms = rank.nArmy;
      const { nPropArr = {}, nEquipArr = {}, nResourceNum = {} } = this.fieldUnion.get(rank.strName) ?? {};
      return Object.assign(new UnionWarRankVo(), rank, { nPropArr, nEquipArr, nResourceNum });
    });
  }

  /** Clears the members' tallies for the next battle; the ranking keeps its own. */
  reset_union(): void {
    for (const member of this.unionArr) Object.assign(member, { bCatcher: 0, kills: 0, straight: 0, nPropArr: {}, nEquipArr: {}, nResourceNum: {} });
  }

  /** A victory opens the next stage. */
  handleVictory(battleResult: number): void {
    if (battleResult <= 0) return;
    const stage = this.npcData.find(({ nLevel }) => nLevel === this.currLevel);
    if (stage && this.currLevel >= this.maxLevel) stage.nOpen = 1;
    this.setMaxLevel();
    for (const member of this.unionArr) if (member.nTopLv <= this.currLevel) member.nTopLv++;
  }

  getUnionVo(name: string): UnionWarFieldVo | undefined {
    return this.unionArr.find((member) => member.strName === name);
  }

  isDropResourceType(type: number): boolean {
    return isResource(type);
  }

  getResourceName(type: number): string {
    return resourceName(type);
  }

  /** The picture of something that an enemy dropped. */
  getPropSource(id: number): string {
    return dropPicture(id);
  }

  private member(member: Member): UnionWarFieldVo {
    return Object.assign(new UnionWarFieldVo(), member, { bCatcher: member.bCatcher ?? 0, nSide: this.UNION_SIDE, currentArms: member.nArms });
  }

  private win(member: UnionWarFieldVo, { nDropType, nDropEquip, nResourceNum }: UnionWarFight): void {
    if (this.isDropResourceType(nDropType)) add(member.nResourceNum, nDropType, nResourceNum);
    else if (nDropType) add(member.nPropArr, nDropType, nResourceNum || 1);
    if (nDropEquip > 0) member.nEquipArr[nDropEquip] = nDropEquip;
    member.kills++;
    member.straight++;
    this.fieldUnion.set(member.strName, member);
  }
}

function add(counts: Record<number, number>, type: number, num: number): void {
  counts[type] = (counts[type] ?? 0) + num;
}
