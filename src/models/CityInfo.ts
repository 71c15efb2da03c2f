import { announce } from '../core/GEventDispatcher';
import { InsideEventType } from '../modules/inside/InsideEventType';
import { cellAt } from '../rules/cells';
import { ConstantGlobal } from '../rules/ConstantGlobal';

/** What the server tells of a city's stocks, hourly output and people. */
export type SourceReply = Pick<
  CityInfo,
  'nRice' | 'nWood' | 'nIron' | 'nGold' | 'nRiceOutput' | 'nWoodOutput' | 'nIronOutput' | 'nGoldOutput' | 'nPopulation' | 'nPopulatSpare' | 'nLoyal'
>;

/** Bonuses to which several buildings and sciences add. */
export type SharedBonus = 'nBuiltUp' | 'nTrainUp' | 'nOffenseUp' | 'nResearchUp' | 'nTaxRate' | 'nCampaignTeam' | 'nTransportTeam' | 'nSoldierTransTeam';

/** One city of the player. Bonuses are percentages. */
export class CityInfo {
  /** The city's cell on the map. */
  nId = 0;
  nXPos = 0;
  nYPos = 0;
  /** `MAPINDEX_CHINA` or `MAPINDEX_ROMA`. */
  nMapLocate = 0;
  /** 1 plain, 2 lake, 3 mountain, 4 forest, 5 desert. */
  nTerra = 0;
  nCatellanId = 0;
  strName = '';
  /** The lord to whom the city is subject, if any. */
  strLordsName = '';
  /** 0 ordinary, 1 main city, from 2 on a king city. */
  nKind = 0;

  nPopulation = 0;
  nPopulatSpare = 0;
  nLoyal = 0;

  // Stocks may lie above the caps, and below 0 until the next refresh.
  nRice = 0;
  nWood = 0;
  nIron = 0;
  nGold = 0;
  nMaxRice = 0;
  nMaxWood = 0;
  nMaxIron = 0;

  // By the hour.
  nRiceOutput = 0;
  nWoodOutput = 0;
  nIronOutput = 0;
  nGoldOutput = 0;

  nBuiltUp = 0;
  nTrainUp = 0;
  nOffenseUp = 0;
  nDefenceUp = 0;
  nResearchUp = 0;
  nSpeedInfantryUp = 0;
  nSpeedHorsemanUp = 0;
  nTreatUp = 0;
  nUnionUp = 0;
  nTradeAdd = 0;
  nTaxRate = 0;
  nInspireLv = 0;
  /** Level of the prefecture, which sets how many constructions may run. */
  nSatrapLv = 0;

  /** Allied garrisons that the city can host. */
  nUnionTeam = 0;
  // Teams that are free, and teams in all.
  nTransportTeam = 0;
  nTransportLv = 0;
  nSoldierTransTeam = 0;
  nSoldierTransLv = 0;
  nCampaignTeam = 10;
  nCampaignAll = 10;
  // Campaign orders against NPCs: left today, and a day's amount.
  nNpcCampaignTeam = 0;
  nNpcCampaignAll = 0;

  /** What each building and science adds at present. */
  private gains: Record<string, number> = {};

  /** A source adds so much from now on, in place of what it added before: nothing counts twice, and 0 takes back exactly what was given. */
  gain(source: string, bonus: SharedBonus, amount: number): void {
    this[bonus] += amount - this.gained(source);
    this.gains[source] = amount;
  }

  gained(source: string): number {
    return this.gains[source] ?? 0;
  }

  /** Sets the city on a cell: its id packs the position and tells on which of the two maps it lies. */
  moveTo(id: number): void {
    this.nId = id;
    [this.nXPos, this.nYPos] = cellAt(id);
    this.nMapLocate = this.nXPos >= ConstantGlobal.MAPINDEX_ROMA ? ConstantGlobal.MAPINDEX_ROMA : ConstantGlobal.MAPINDEX_CHINA;
  }

  initSource(reply: SourceReply): void {
    this.nRice = reply.nRice;
    this.nWood = reply.nWood;
    this.nIron = reply.nIron;
    this.nGold = reply.nGold;
    this.nRiceOutput = reply.nRiceOutput;
    this.nWoodOutput = reply.nWoodOutput;
    this.nIronOutput = reply.nIronOutput;
    this.nGoldOutput = reply.nGoldOutput;
    this.nPopulation = reply.nPopulation;
    this.nPopulatSpare = reply.nPopulatSpare;
    this.nLoyal = reply.nLoyal;
  }

  /** Pays a cost that the server has already accepted, and tells everybody who shows the stocks. */
  sourceReduce(rice: number, wood: number, iron: number, gold: number): void {
    this.nRice -= rice;
    this.nWood -= wood;
    this.nIron -= iron;
    this.nGold -= gold;
    announce(InsideEventType.NET_COMM_SOURCEINFO_REPLAY);
  }

  /** Changes nothing: the next refresh brings the stocks. */
  sourceReduce2(_kind: number, _amount: number): void {}

  /** Forgets what is only known while the player is in the city; who and where the city is stays. */
  clear(): void {
    const { nId, nXPos, nYPos, nMapLocate, nTerra, nCatellanId, strName, strLordsName, nKind, nPopulatSpare, nSoldierTransTeam, nSoldierTransLv, nInspireLv } = this;
    Object.assign(this, new CityInfo(), {
      nId, nXPos, nYPos, nMapLocate, nTerra, nCatellanId, strName, strLordsName, nKind, nPopulatSpare, nSoldierTransTeam, nSoldierTransLv, nInspireLv,
    });
  }
}
