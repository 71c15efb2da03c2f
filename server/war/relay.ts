import type { BattleText } from '../../src/modules/fight/reportText.ts';
import type { Player } from '../world/player.ts';
import { bringBack, comeOut } from './aftermath.ts';
import { fight, FOR_NOTHING, type Side } from './battle.ts';
import { contestReport, fileReport, headline, toldTo, withSpoils, type Spoils } from './reports.ts';
import type { Guest } from './rooms.ts';

export interface Clash {
  /** 1 the attackers, -1 the defenders. */
  winner: 1 | -1;
  /** The soldiers who are left, by general. */
  left: Map<number, number>;
  battles: BattleText[];
}

/** Two rows meet, one army after the other: who wins goes on with those he has left, and who loses makes room for the next. Attackers who are held up have not won. */
export function clash(attackers: readonly Side[], defenders: readonly Side[]): Clash {
  const rows = [attackers, defenders].map((row) => row.map((side) => ({ ...side, generals: side.generals.map((general) => ({ ...general })) })));
  const left = new Map<number, number>();
  const battles: BattleText[] = [];
  while (rows.every(({ length }) => length)) {
    const [[one], [two]] = rows;
    const outcome = fight(one, two);
    battles.push(outcome.battle);
    for (const general of [...one.generals, ...two.generals]) {
      general.nArmsNum = outcome.left.get(general.nId) ?? general.nArmsNum;
      left.set(general.nId, general.nArmsNum);
    }
    if (outcome.winner !== 1) rows[0].shift();
    if (outcome.winner !== -1) rows[1].shift();
  }
  return { winner: rows[0].length ? 1 : -1, left, battles };
}

/** Those who go into battle. Whoever has nothing to win there any more fights as a friend: for no repute either way. */
export const sidesOf = (guests: readonly Guest[], mayWin: (player: Player) => boolean): Side[] =>
  guests.map((guest) => ({ ...guest.side(), ...(guest.player && !mayWin(guest.player) && FOR_NOTHING) }));

/**
 * What a battle has done to those who were there, and the report that the players get, each on the page on which he is
 * there. `reward` gives a player what the victory has brought him, and names it for his report. `kind` names the battle.
 */
export function settle(guests: readonly Guest[], { left, battles }: Clash, subject: string, kind: number, reward = (_player: Player): Spoils => ({})): void {
  for (const guest of guests) {
    const { player, page, generals, fallen } = guest;
    comeOut(player, generals, left, battles, fallen);
    if (!player) continue;
    const won = reward(player);
    const report = contestReport(player, subject, withSpoils(toldTo(battles, player.nickname), player.nickname, won), kind);
    fileReport(player, report, page);
    for (const news of [bringBack(guest), won.points && `获得${won.points}积分。`]) if (news) headline(player, report.id, news);
  }
}
