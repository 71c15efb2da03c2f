import battles from './battle_task.ts';
import famousCities from './alliance_war_task.ts';
import dominated from './dominate_world_npc.ts';

/** What each market is paid in (1 gold, 2 points, 3 ingots) and sells (1 equipment, 2 mounts, 3 their equipment, 4 gems). */
const market = (nType: number) => ({ nLevel }: { nLevel: number }, i: number) => ({ nLevel, nType, nMoney: (i % 3) + 1, nGood: (i % 4) + 1 });

export default [...battles.filter(({ nLevel }) => nLevel > 0).map(market(1)), ...famousCities.map(market(2)), ...dominated.map(market(3))];
