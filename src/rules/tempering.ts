/** What the levels of the practice grant: so many body temperings, of such strength. */
type Grants = (level: number) => { nCuitiNum: number; nCuitiMod: number } | undefined;

const thousandths = (value: number): number => Math.floor(1000 * value + 1e-6);
/** How strongly force, wit, power, command and quickness are tempered. */
const SHARES = [1, 1, 1, 0.75, 2];

/** All temperings that the levels up to this one grant. */
export function temperingsUpTo(level: number, grants: Grants): number {
  let total = 0;
  for (let i = 1; i <= level; i++) total += Math.floor(Number(grants(i)?.nCuitiNum ?? 0));
  return total;
}

/** The level whose grant the next tempering uses up, while so many are open; 0 when none is. */
export function levelTempered(level: number, open: number, grants: Grants): number {
  let left = temperingsUpTo(level, grants) - open;
  for (let i = 1; i <= level; i++) if ((left -= Math.floor(Number(grants(i)?.nCuitiNum ?? 0))) < 0) return i;
  return 0;
}

/** What the next tempering gives a general, by what each level of training gives him. */
export function temperingGains(growth: readonly number[], level: number, open: number, grants: Grants): number[] {
  const strength = thousandths(Number(grants(levelTempered(level, open, grants))?.nCuitiMod ?? 0));
  return growth.map((gain, i) => (Math.floor(SHARES[i] * strength) * thousandths(gain)) / 1e6);
}
