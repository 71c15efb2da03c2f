import { onePerLord } from '../core/single';
import { ConstantGlobal } from '../rules/ConstantGlobal';
import { Ini_Rules } from '../rules/Ini_Rules';
import { sentence } from '../rules/LangPack2';
import { towerFactor } from '../rules/limits';
import { GeneralArrModel } from './GeneralArrModel';
import { npcNames } from './npcNames';
import { readNumbers } from './numbers';
import { UserInfoModel } from './UserInfoModel';

interface Point {
  x: number;
  y: number;
}

interface Site {
  xPos: number;
  yPos: number;
  npcLv: number;
  cityName: string;
  /** On one cell only, the one in front, where the site's name stands. */
  isBottom: boolean;
}

/** Sites by each of the nine cells that they cover. */
type Sites = Record<string, Site | undefined>;

const CAPITAL = 74;

const key = (x: number, y: number): string => `${x}_${y}`;

/** What the world map knows beyond its cells: the large sites, what dominated cities give, and what waits for a reply. */
export class MapModel {
  static get instance(): MapModel {
    return onePerLord(this);
  }

  private diduDic: Sites = {};
  private marvelDic: Sites = {};
  private kingcityShadow: Sites = {};

  // What the player's dominated cities give to every general.
  dominForceAdd = 0;
  dominWitAdd = 0;
  dominPowerAdd = 0;
  dominCommandAdd = 0;
  dominSpeedAdd = 0;

  /** The NPC city that the player is about to move, -1 for none. */
  flyNpcCellX = -1;
  flyNpcCellY = -1;
  flyNpcLevel = 0;
  /** When it was chosen. */
  flyNpcTime = 0;
  targetX?: number;
  targetY?: number;

  /** Marks the capital. */
  setDidu(x: number, y: number): void {
    mark(this.diduDic, x, y);
  }

  /** Marks a wonder. */
  setMarvel(x: number, y: number): void {
    mark(this.marvelDic, x, y);
  }

  /** Marks a king city or a giant beast. */
  setKingCityShadow(x: number, y: number, npcLv = -1, cityName = ''): void {
    mark(this.kingcityShadow, x, y, npcLv, cityName);
  }

  clearMarvel(): void {
    this.marvelDic = {};
  }

  clearKingCityShadow(x: number, y: number): void {
    for (const cell of block(x, y)) delete this.kingcityShadow[cell];
  }

  /** Every map reply marks the sites anew. */
  clearSites(): void {
    this.diduDic = {};
    this.marvelDic = {};
    this.kingcityShadow = {};
  }

  isDidu(x: number, y: number): boolean {
    return key(x, y) in this.diduDic;
  }

  isMarvel(x: number, y: number): boolean {
    return key(x, y) in this.marvelDic;
  }

  isKingCityShadow(x: number, y: number): boolean {
    return key(x, y) in this.kingcityShadow;
  }

  getDiduPos(x: number, y: number): Point {
    return centre(this.diduDic[key(x, y)]);
  }

  getMarvelPos(x: number, y: number): Point {
    return centre(this.marvelDic[key(x, y)]);
  }

  getKingCityShadowPos(x: number, y: number): Point {
    return centre(this.kingcityShadow[key(x, y)]);
  }

  isBigPet(x: number, y: number): boolean {
    return this.getBigPetLevel(x, y) > CAPITAL;
  }

  isBigPetBottom(x: number, y: number): boolean {
    return !!this.kingcityShadow[key(x, y)]?.isBottom;
  }

  getBigPetName(x: number, y: number): string {
    return this.kingcityShadow[key(x, y)]?.cityName ?? '';
  }

  getBigPetLevel(x: number, y: number): number {
    return this.kingcityShadow[key(x, y)]?.npcLv ?? 0;
  }

  setAttTarget(x: number, y: number): void {
    this.targetX = x;
    this.targetY = y;
  }

  isAttDiDu(): boolean {
    return this.targetX !== undefined && this.targetY !== undefined && this.isDidu(this.targetX, this.targetY);
  }

  /** Adds up what the player's cities of the domination map give, and lets every general have it. */
  setDomin(reply: { mapInfoArr: readonly { nLevel: number; strName: string; nKind: number }[] }): void {
    this.clear();
    for (const { strName, nLevel, nKind } of reply.mapInfoArr) {
      if (strName !== UserInfoModel.strNickName) continue;
      const rule = Ini_Rules.ruleDominateWorldNpcDict[nLevel - ConstantGlobal.DOMIN_LEVEL_TO_INI];
      const gifts = readNumbers(`rule of the dominated city ${nLevel}`, rule, 'nForces', 'nWit', 'nPower', 'nCommand', 'nSpeed');
      if (!gifts) continue;
      const [force, wit, power, command, speed] = gifts.map((gift) => Math.trunc(gift) * towerFactor(nKind));
      this.dominForceAdd += force;
      this.dominWitAdd += wit;
      this.dominPowerAdd += power;
      this.dominCommandAdd += command;
      this.dominSpeedAdd += speed;
    }
    for (const general of GeneralArrModel.arrGenerals) general.dominChange();
  }

  /** The name of an NPC by its level, '' for levels without one. */
  getNpcNameByLevel(level: number): string {
    if (level in npcNames) return sentence(npcNames[level]);
    return (level >= 47 && level <= 82 && Ini_Rules.ruleTaskNPCByLevelDict[level]?.strName) || '';
  }

  /** The dominated cities give nothing until the next domination map; the rest stays. */
  clear(): void {
    this.dominForceAdd = this.dominWitAdd = this.dominPowerAdd = this.dominCommandAdd = this.dominSpeedAdd = 0;
  }
}

function block(x: number, y: number): string[] {
  return [-1, 0, 1].flatMap((i) => [-1, 0, 1].map((j) => key(x + i, y + j)));
}

function mark(sites: Sites, xPos: number, yPos: number, npcLv = -1, cityName = ''): void {
  const bottom = key(xPos + 1, yPos - 1);
  for (const cell of block(xPos, yPos)) sites[cell] = { xPos, yPos, npcLv, cityName, isBottom: cell === bottom };
}

function centre(site: Site | undefined): Point {
  return { x: site?.xPos ?? 0, y: site?.yPos ?? 0 };
}
