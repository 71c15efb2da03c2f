/**
 * A battle report as the server writes it, in JSON with single quotes. Numbers may be written as texts.
 * A report is one battle, a list of battles, or such a list after a header `[kind]`.
 */
export type BattleText = readonly [players: PlayersText, sides: readonly [attackers: readonly ArmyText[], defenders: readonly ArmyText[]], rounds: readonly (readonly BoutText[])[], result: ResultText];

export type Num = number | string;

export const whole = (value: Num | undefined): number => Math.trunc(Number(value)) || 0;

/** What follows the names may be left out. Beasts: two of 1 (tiger) and 2 (dragon), joined by a comma; 0 for none. */
type PlayersText = readonly [attacker: string, defender: string, attackerHead?: Num, defenderHead?: Num, attackerBeasts?: Num, defenderBeasts?: Num];

/** Cultivation is the level followed by one digit, the status. */
export type ArmyText = readonly [
  name: string, troops: Num, soldiers: Num, id: Num, level: Num, general: Num, horse: Num, place: Num, assistantsAndAwakening: string, cultivation?: Num, pet?: Num,
];

/**
 * One action. Kind 0 is a strike: who strikes and who is struck, the skills of both and, after them, a joint attack; then
 * what each army lost. Any other kind is a beast: who calls it and its targets, the beast and the skill with which each
 * target answers, and what each target lost or gained.
 */
export type BoutText = readonly [kind: readonly [Num], armies: readonly Num[], skills: readonly (readonly Num[])[], amounts: readonly (readonly [army: Num, amount: Num])[]];

export type ResultText = readonly [
  winner: Num, attackerHarm: Num, defenderHarm: Num, attackerCredit: Num, defenderCredit: Num, attackerLoot: string, defenderLoot: string, general: string, horse: string, treasure: Num,
];

/** The battles of a decoded report, and the kind that its header names: undefined for a battle that comes alone. */
export function battlesOf(report: any): { kind?: number; battles: readonly BattleText[] } {
  if (!Array.isArray(report.at(-1)?.[0])) return { battles: [report] };
  const [header, ...rest] = report;
  return header.length === 1 ? { kind: Number(header[0]), battles: rest } : { kind: 1, battles: report };
}

/** Whether a side's beasts hold the tiger (1) or the dragon (2). */
export function hasBeast(beasts: Num | undefined, beast: number): boolean {
  return !!parseInt(String(beasts), 10) && String(beasts).split(',', 2).some((item) => Number(item) === beast);
}
