import type { BuildingLandData } from '../../models/BuildingLandData';
import type { GeneralData } from '../../models/GeneralData';
import type { Reply } from '../../net/messages';
import { ConstantGlobal as C } from '../../rules/ConstantGlobal';
import { Ini_Rules } from '../../rules/Ini_Rules';

/** Where a city's goods come from and go: a caption, then rice, wood and iron. */
export type Produce = readonly [caption: string, rice: number, wood: number, iron: number];

export const produceOf = (r: Reply<'NET_COMM_RESADDINFO'>): Produce[] => [
  ['Dlg_CityInfo_produce1', r.nRice, r.nWood, r.nIron], ['Dlg_CityInfo_produce2', r.nTerraRice, r.nTerraWood, r.nTerraIron],
  ['Dlg_CityInfo_produce3', r.nBuildRice, r.nBuildWood, r.nBuildIron], ['Dlg_CityInfo_produce4', r.nSciRice, r.nSciWood, r.nSciIron],
  ['Dlg_CityInfo_produce5', r.nPropRice, r.nPropWood, r.nPropIron], ['Dlg_CityInfo_produce6', r.nAlliRice, r.nAlliWood, r.nAlliIron],
  ['Dlg_CityInfo_produce10', r.nOnlineRice, r.nOnlineWood, r.nOnlineIron], ['Dlg_CityInfo_produce7', r.nArmRiceConsume, 0, 0],
  ['Dlg_CityInfo_produce8', r.nPeopleRiceConsume, 0, 0], ['Dlg_CityInfo_produce9', r.nRiceOutput, r.nWoodOutput, r.nIronOutput],
];

export const isOutside = ({ nBuildingType: type }: Pick<BuildingLandData, 'nBuildingType'>): boolean =>
  type === C.BUILDING_RICE || type === C.BUILDING_WOOD || type === C.BUILDING_IRON;

/** What alms cost, or by the key of its text why they cannot be given. */
export function alms(times: number, people: number, rice: number): { cost: number; refusal?: string } {
  const cost = times * Math.floor(people / 10);
  return { cost, refusal: !(times > 0) ? 'Dlg_Contribute_onContribute1' : cost > rice ? 'Dlg_Contribute_onContribute2' : undefined };
}

type Duty = Pick<GeneralData, 'nPos'>;

/** The first free place in the hall. */
export function freePlace(generals: readonly Duty[]): number {
  const taken = new Set(generals.map(({ nPos }) => nPos));
  let place = 0;
  while (taken.has(place)) place++;
  return place;
}

/** The generals of a city, those on duty first; whoever can be exchanged stands behind the first place. */
export const rollOf = <T extends Duty & Pick<GeneralData, 'nCity'>>(generals: readonly T[], city: number, exchange: boolean): T[] =>
  generals.filter(({ nCity, nPos }) => nCity === city && (!exchange || nPos > 0)).sort((a, b) => b.nPos - a.nPos);

const STATS = [
  ['nForce', 'nForceAdd', 'nStarForce'], ['nWit', 'nWitAdd', 'nStarWit'], ['nPower', 'nPowerAdd', 'nStarPower'], ['nCommand', 'nCommAdd', 'nStarCommand'], ['nQuick', 'nSpeedAdd', 'nStarSpeed'],
] as const;
type Grown = Pick<GeneralData, 'nType' | 'nLevel' | 'nStar' | (typeof STATS)[number][0]>;

/** His five attributes: what is his own, and what his stars have added. */
export function statsOf(general: Grown): string[] {
  const rule = Ini_Rules.ruleGeneralDict[general.nType];
  return STATS.map(([stat, , star]) => {
    const added = Math.floor(Number(rule?.[star] ?? 0) * general.nStar * (general.nLevel - 1));
    return `${Math.floor(general[stat] - added)}+${added}`;
  });
}

/** What a level adds to each, and what his stars add to that. */
export function potentialsOf({ nType, nStar }: Pick<Grown, 'nType' | 'nStar'>): string[] {
  const rule = Ini_Rules.ruleGeneralDict[nType];
  return STATS.map(([, growth, star]) => `${Number(rule?.[growth] ?? 0).toFixed(2)}+${(Number(rule?.[star] ?? 0) * nStar).toFixed(2)}`);
}

/** The best soldiers that he may lead. */
export function bestTroop(level: number): string {
  const limit = Math.floor(Number(Ini_Rules.ruleGenExpDict[level]?.nArmlevel ?? 0));
  const led = Ini_Rules.ruleArmyXml.filter(({ nLevel }) => Number(nLevel) <= limit);
  const best = Math.max(...led.map(({ nLevel }) => Number(nLevel)));
  return level > 0 ? String(led.find(({ nLevel }) => Number(nLevel) === best)?.strName ?? '') : '';
}
