import { formatToReport } from '../../src/modules/fight/narrative.ts';
import { battlesOf, type BattleText } from '../../src/modules/fight/reportText.ts';
import { headlinesOf } from '../../src/modules/report/headlines.ts';
import { escapeMarkup } from '../../src/platform/markup.ts';
import { LangPack2, sentence } from '../../src/rules/LangPack2.ts';
import { gatherTexts } from '../../tools/lang.ts';
import { find, generalsOf, nextId } from '../lords/estate.ts';
import { citiesOf } from '../world/cities.ts';
import { later, now } from '../world/clock.ts';
import { arrivals, follow, perPlayer, renames, type Page, type Player } from '../world/player.ts';
import { fight, reportText, type Side } from './battle.ts';
import { sideOf } from './fighters.ts';
import { wildArmy } from './wild.ts';

export interface Report {
  id: number;
  /** The kind of march that it tells of; 8 for contests. */
  kind: number;
  subject: string;
  from: string;
  to: string;
  source: number;
  target: number;
  /** Who won, as a battle's result counts it; 0 for what is no battle. */
  result: number;
  time: number;
  read: boolean;
  /** It has come while he was away, and he has not been told yet. */
  isNews?: boolean;
  /** In words, with markup, and as a battle that can be watched. */
  text: string;
  battle: string;
}

const [WAR, CONTEST] = [1, 8];

// Reports borrow words from those that players read everywhere.
LangPack2.config(gatherTexts().Language);

/** Some have come before he did. */
const mailboxOf = perPlayer((player): Report[] => {
  const [{ id: home }] = citiesOf(player);
  const own = sideOf(player, generalsOf(player).filter(({ nPos }) => nPos >= 0).slice(0, 6));
  const march = { from: player.nickname, source: home, target: home + 3 };
  const old = [
    battleReport(own, { ...wildArmy('黄巾军', 17), prize: { item: '青釭剑', general: '张宝', horse: '黄骠' } }, march), battleReport(wildArmy('山贼', 19), own, { from: '山贼', source: home + 5, target: home }),
    written(0, '侦察黄巾军', '城中约有三千人马，守备松懈。', march), written(2, '运输到新野', '粮食 20000、木材 8000 已经入库。', march), written(3, '派遣到新野', '武将已经到达新野。', march),
  ];
  old.forEach((report, i) => Object.assign(report, { time: now() - 5400 * (i + 1), read: i > 2 }));
  return old;
}, () => []);

/** Nobody keeps them for longer. */
const KEPT = 3 * 86400;

/** A lord's reports, the newest first. */
export function reportsOf(player: Player): Report[] {
  const reports = mailboxOf(player);
  while (reports.length && reports.at(-1)!.time < now() - KEPT) reports.pop();
  return reports;
}

/** Whoever comes hears that he has not read all of them; none of them plays. */
arrivals.add((player) => later(0, () => reportsOf(player).some(({ read }) => !read) && player.push('NET_COMM_NOTIFY_WARREPORT', {})));

for (const side of ['from', 'to'] as const) follow(side, (lords) => lords.flatMap(reportsOf));
/** Whoever watches an old battle finds his side by his name. */
renames.add((from, to, lords) => {
  for (const report of lords.flatMap(reportsOf)) {
    if (!report.battle.includes(`'${from}'`)) continue;
    const { kind = 0, battles } = battlesOf(JSON.parse(report.battle.replaceAll("'", '"')));
    const named = (name: string): string => (name === from ? to : name);
    report.battle = reportText(kind, battles.map(([[attacker, defender, ...more], ...rest]) => [[named(attacker), named(defender), ...more], ...rest]));
  }
});

type Way = Pick<Report, 'from' | 'source' | 'target'> & { to?: string };

export const written = (kind: number, subject: string, text: string, way: Way): Report =>
  ({ id: nextId(), kind, subject, to: '', result: 0, time: now(), read: false, text, battle: '', ...way });

/** A battle in words, and whom and what it has brought its attacker. */
function narrated(battle: BattleText): string {
  const [[attacker, defender], [attackers, defenders], rounds, [, , , , , loot, otherLoot, general, horse]] = battle;
  const spoils = [[attacker, 'ResultUI_4', loot], [defender, 'ResultUI_4', otherLoot], [attacker, 'ResultUI_5', general], [attacker, 'ResultUI_6', horse]]
    .flatMap(([lord, key, name]) => (name === '0' ? [] : [`\t${escapeMarkup(lord)}${sentence(key, name)}\n`]));
  const idle = attackers.length ? '守方无人迎战' : defenders.length ? '攻方无人出战' : '未及出战，胜负已分';
  return formatToReport(battle) + (rounds.length ? '' : `\t${idle}。\n`) + spoils.join('');
}

/** The report of battles, fought one after the other; `kind` names them. */
const fought = (report: Report, battles: readonly BattleText[], kind: number): Report =>
  Object.assign(report, { text: battles.map(narrated).join('\n'), result: battles.at(-1)?.[3][0] ?? 0, battle: reportText(kind, battles) });

/** What a victory has brought in besides goods, by name, and the repute beyond that of its battles. Points have no place in a battle. */
export type Spoils = NonNullable<Side['prize']> & { repute?: number; points?: number };

/** A battle that his comrades have won without him, as if it were his: nobody stood against him any more. */
function idle([[attacker, defender, ...heads], , , [winner]]: BattleText, name: string): BattleText {
  return [Number(winner) === 1 ? [name, defender, ...heads] : [attacker, name, ...heads], [[], []], [], [winner, 0, 0, 0, 0, '0', '0', '0', '0', 0]];
}

/** Battles as a lord reads of them who has won them: his last one names whom and what he brings home. Those of others don't. */
export function withSpoils(battles: readonly BattleText[], name: string, { general, item, horse, repute = 0 }: Spoils): readonly BattleText[] {
  if (!(general || item || horse || repute)) return battles;
  const last = battles.findLastIndex(([[attacker, defender]]) => attacker === name || defender === name);
  const [players, armies, rounds, result] = battles[last] ?? idle(battles.at(-1)!, name);
  const [credit, loot] = players[0] === name ? [3, 5] : [4, 6];
  const brought: Readonly<Record<number, string | number | undefined>> = { [credit]: Number(result[credit]) + repute, [loot]: item, 7: general, 8: horse };
  const told = [players, armies, rounds, result.map((value, i) => brought[i] ?? value)] as unknown as BattleText;
  return last < 0 ? [told, ...battles] : battles.with(last, told);
}

/** Battles as one of their readers is told of them: they name the repute that he has won or lost himself, and not that of his comrades. */
export const toldTo = (battles: readonly BattleText[], name?: string): readonly BattleText[] =>
  battles.map((battle) => {
    const [players, armies, rounds, [winner, lost, beaten, , , ...spoils]] = battle;
    return players[0] === name || players[1] === name ? battle : [players, armies, rounds, [winner, lost, beaten, 0, 0, ...spoils]];
  });

/** Tells of a war, by its last battle; without battles one is fought here. It is named after whom it was against, or after its goal (`to`). */
export function battleReport(attackers: Side, defenders: Side, way: Way, battles: readonly BattleText[] = [fight(attackers, defenders).battle], kind = 0): Report {
  const outcome = ['攻方获胜', '守方获胜', '不分胜负'][Number(battles.at(-1)![3][0]) - 1];
  return fought(written(WAR, `${attackers.name}攻打${way.to ?? defenders.name}：${outcome}`, '', { to: defenders.name, ...way }), battles, kind);
}

/** What a battle has cost or brought besides men is known after it, and read before it; nothing, if there is nothing to tell. */
export function headline(player: Player, id: number, text: string): void {
  const report = text && find(reportsOf(player), 'id', id);
  if (report) report.text = `\t<b>${escapeMarkup(text)}</b>\n${report.text}`;
}

/** What has been taken from a lord while he was away, as his reports put it above everything else; once. */
export function newsOf(player: Player): string {
  const news = reportsOf(player).filter((report) => report.isNews && !report.read);
  for (const report of news) report.isNews = false;
  return news.filter(({ kind, to, result }) => kind === WAR && to === player.nickname && result === 1).flatMap(({ text }) => headlinesOf(text)).join('');
}

/** Tells a lord in words how he has fared in a contest. */
export function contestNews(player: Player, subject: string, text: string, city = citiesOf(player)[0].id): Report {
  return written(CONTEST, subject, text, { from: player.nickname, source: city, target: city });
}

export const contestReport = (player: Player, subject: string, battles: readonly BattleText[], kind: number): Report => fought(contestNews(player, subject, ''), battles, kind);

/** Puts a report into a lord's mailbox. A battle is announced, and plays; one that he has asked for on a page plays only there. */
export function fileReport(player: Player, report: Report, page: Pick<Page, 'push'> = player): void {
  reportsOf(player).unshift({ ...report, isNews: player.isAway?.() !== false });
  if (!report.battle) return player.push('NET_COMM_NOTIFY_WARREPORT', {});
  if (page !== player) player.push('NET_COMM_NOTIFY_WARREPORT', {});
  page.push('NET_COMM_NOTIFY_WARREPORT', { nArg1: report.id });
}
