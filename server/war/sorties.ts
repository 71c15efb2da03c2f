import type { General } from '../lords/estate.ts';
import type { Player } from '../world/player.ts';
import { comeOut } from './aftermath.ts';
import { fight, type Outcome, type Side } from './battle.ts';
import { sideOf } from './fighters.ts';
import { battleReport, fileReport, headline } from './reports.ts';

/** They fight one battle and are back at once. Their lord finds the report, whose kind names the battle. `terms` are his own there. */
export function sortie(player: Player, generals: readonly General[], enemy: Side, kind: number, inspiration = 0, file = fileReport, terms: Partial<Side> = {}): Outcome {
  const own = { ...sideOf(player, generals, { inspiration }), ...terms };
  const outcome = fight(own, enemy);
  const [{ nCity: city }] = generals;
  const report = battleReport(own, enemy, { from: player.nickname, source: city, target: city }, [outcome.battle], kind);
  file(player, report, player.page);
  headline(player, report.id, comeOut(player, generals, outcome.left, [outcome.battle]));
  return outcome;
}
