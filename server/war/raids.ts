import { cellId } from '../../src/rules/cells.ts';
import { find } from '../lords/estate.ts';
import { alliances, allianceWith, leaderOf, playersOf, type Alliance } from '../lords/unions.ts';
import { now } from '../world/clock.ts';
import { battleReport, reportsOf, type Report } from './reports.ts';
import { wildArmy } from './wild.ts';

const [MADE, SUFFERED] = [1, 2];
const DAY = 24 * 3600;

interface Raid {
  nType: number;
  nId: number;
  strName: string;
  strEnemyName: string;
  city: number;
  city2: number;
  time: number;
  nResult: number;
  text: string;
}

const told = new WeakMap<Alliance, Raid[]>();

const tell = ({ id, source, target, time, result, text }: Report, nType: number, strName: string, enemy: string): Raid =>
  ({ nType, nId: id, strName, strEnemyName: enemy, city: source, city2: target, time, nResult: result, text });

/** What the computer's members have lived through since yesterday. */
function old(alliance: Alliance): Raid[] {
  const fighters = alliance.members.filter(({ player }) => !player).slice(0, 3);
  return fighters.flatMap(({ id, name }, i) => [MADE, SUFFERED].map((nType) => {
    const enemies = alliances.filter((other) => other !== alliance && !leaderOf(other).player);
    const enemy = leaderOf(enemies[(id + nType) % enemies.length]).name;
    const [attacker, defender] = nType === MADE ? [name, enemy] : [enemy, name];
    const [source, target] = [cellId(280 + 5 * i, 240 + (id % 50)), cellId(310 - 4 * i, 330 - (id % 40))];
    const report = battleReport(wildArmy(attacker, 8 + i), wildArmy(defender, 7 + nType * i), { from: attacker, source, target });
    return tell({ ...report, time: now() - 3600 * (3 * i + nType) }, nType, name, enemy);
  }));
}

/** The battles of an alliance's members on the last day, the newest first. */
export function raidsOf(alliance: Alliance): (Raid & { strEnemyUnionName: string })[] {
  if (!told.has(alliance)) told.set(alliance, old(alliance));
  // Contests are fought on the spot. Of a siege everybody has a report who was there.
  const wars = playersOf(alliance).flatMap((player) => reportsOf(player)).filter(({ battle, source, target }) => battle && source !== target);
  const own = [...new Map(wars.map((report) => [report.id, report])).values()].flatMap((report) => {
    const [made, suffered] = [report.from, report.to].map((name) => find(alliance.members, 'name', name));
    return made ? tell(report, MADE, report.from, report.to) : suffered ? tell(report, SUFFERED, report.to, report.from) : [];
  });
  const all = [...own, ...told.get(alliance)!].filter(({ time }) => now() - time < DAY).sort((a, b) => b.time - a.time);
  // An alliance may have taken another name since.
  return all.map((raid) => ({ ...raid, strEnemyUnionName: allianceWith(raid.strEnemyName)?.name ?? '' }));
}
