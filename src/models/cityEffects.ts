import { Logger } from '../platform/Logger';
import { ConstantGlobal as C } from '../rules/ConstantGlobal';
import { Ini_Rules } from '../rules/Ini_Rules';
import type { CityInfo, SharedBonus } from './CityInfo';
import { toNumber } from './numbers';

interface Effect {
  /** A bonus to which others add too, or teams at home. */
  adds?: SharedBonus;
  /** Some of them may be away while their number changes. */
  areTeams?: true;
  /** Values that nothing else decides. */
  sets?(city: CityInfo, usage: number, level: number): void;
  /** What it set outlasts it. */
  stays?: true;
}

const BUILDINGS: Record<number, Effect> = {
  [C.BUILDING_CAPTAIN]: { adds: 'nBuiltUp', sets: (city, _, level) => (city.nSatrapLv = level) },
  [C.BUILDING_MARKET]: { sets: (city, usage) => (city.nTradeAdd = usage) },
  [C.BUILDING_TAX]: { adds: 'nTaxRate' },
  [C.BUILDING_STORE]: { sets: (city, usage) => (city.nMaxRice = city.nMaxWood = city.nMaxIron = usage), stays: true },
  [C.BUILDING_CAMP]: { adds: 'nTrainUp' },
  [C.BUILDING_GARRISON]: {
    sets(city, usage, level) {
      city.nUnionTeam = usage;
      city.nUnionUp = level * Math.trunc(toNumber(Ini_Rules.ruleGlobalXml.post_house_acc, 'post_house_acc'));
    },
  },
  [C.BUILDING_GENERAL]: { adds: 'nTrainUp' },
  [C.BUILDING_BUILDUP]: { adds: 'nBuiltUp' },
  [C.BUILDING_RESERACH]: { adds: 'nResearchUp' },
  [C.BUILDING_HOSPITAL]: { sets: (city, usage) => (city.nTreatUp = usage) },
  [C.BUILDING_ATK]: { adds: 'nOffenseUp' },
  [C.BUILDING_TRANS]: { adds: 'nTransportTeam', areTeams: true, sets: (city, usage) => (city.nTransportLv = usage) },
  [C.BUILDING_SOLDIERTRANS]: { adds: 'nSoldierTransTeam', areTeams: true, sets: (city, usage) => (city.nSoldierTransLv = usage) },
  [C.BUILDING_INSPIRE]: { sets: (city, usage) => (city.nInspireLv = usage) },
};

/** Campaign teams that every city has. */
const BASE_TEAMS = 10;

const SCIENCES: Record<number, Effect> = {
  [C.SCIENCE_BUILD]: { adds: 'nBuiltUp' },
  [C.SCIENCE_RESEARCH]: { adds: 'nResearchUp' },
  [C.SCIENCE_WALKUP]: { sets: (city, usage) => (city.nSpeedInfantryUp = usage) },
  [C.SCIENCE_HOUSEUP]: { sets: (city, usage) => (city.nSpeedHorsemanUp = usage) },
  [C.SCIENCE_CAMPAIGNTEAM]: { adds: 'nCampaignTeam', sets: (city, usage) => (city.nCampaignAll = usage + BASE_TEAMS) },
};

/** Something that does a city good, by its level. */
export interface Source {
  name: string;
  effect?: Effect;
  rule?: { arrRule: { nUsage: number }[] };
}

export const building = (type: number, id: number): Source => ({ name: `building ${type}, ${id}`, effect: BUILDINGS[type], rule: Ini_Rules.ruleBuilding[type] });

export const science = (type: number): Source => ({ name: `science ${type}`, effect: SCIENCES[type], rule: Ini_Rules.ruleScienceDict[type] });

/** A source is there at a level, 0 counting as 1, or has just reached it. Telling it again changes nothing. */
export function settle(city: CityInfo, source: Source, level: number): void {
  const usage = usageAt(source, Math.max(level, 1));
  const { effect, name } = source;
  if (!effect || usage === undefined) return;
  effect.sets?.(city, usage, Math.max(level, 1));
  if (!effect.adds) return;
  // How many were at home when the player left the city says nothing now.
  if (effect.areTeams && !city.gained(name)) city[effect.adds] = 0;
  city.gain(name, effect.adds, usage);
}

/** A source is gone and takes with it what it gave. */
export function fall(city: CityInfo, { effect, name }: Source): void {
  if (!effect) return;
  if (!effect.stays) effect.sets?.(city, 0, 0);
  if (effect.adds) city.gain(name, effect.adds, 0);
  if (effect.adds && effect.areTeams) city[effect.adds] = 0;
}

function usageAt({ name, effect, rule }: Source, level: number): number | undefined {
  const row = rule?.arrRule?.[level - 1];
  if (row) return effect && Math.floor(toNumber(row.nUsage, `the effect of ${name}`));
  Logger.warn(`No rule for level ${level} of ${name}`);
}
