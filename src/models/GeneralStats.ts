import { Logger } from '../platform/Logger';
import { EventDispatcher } from '../platform/EventDispatcher';
import { exact } from '../rules/exact';
import { addStats, mapStats, noStats, type FiveStats } from './FiveStats';

/**
 * A general's attributes and the number of soldiers he can lead: what he has of himself, and a ledger of what each
 * source (a horse, a piece of equipment, the princesses …) gives him at present. A source that gives again replaces
 * what it gave before, so nothing counts twice and nothing stays behind when it gives nothing any more.
 */
export abstract class GeneralStats extends EventDispatcher {
  nBaseForce = 0;
  nBaseWit = 0;
  nBasePower = 0;
  nBaseCommand = 0;
  nBaseQuick = 0;

  private own = noStats();
  private given = new Map<string, FiveStats>();
  private total = noStats();
  private ownArms = 0;
  private givenArms = new Map<string, number>();

  get nForce(): number { return this.total[0]; }
  set nForce(value: number) { this.raise(0, value - this.nForce); }

  get nWit(): number { return this.total[1]; }
  set nWit(value: number) { this.raise(1, value - this.nWit); }

  /** Reads as a whole number; adding to it keeps the fraction. */
  get nPower(): number { return Math.floor(this.total[2]); }
  set nPower(value: number) { this.raise(2, value - this.nPower); }

  get nCommand(): number { return this.total[3]; }
  set nCommand(value: number) { this.raise(3, value - this.nCommand); }

  get nQuick(): number { return this.total[4]; }
  set nQuick(value: number) { this.raise(4, value - this.nQuick); }

  /** The most soldiers he can lead. */
  get nArmsMax(): number {
    return [...this.givenArms.values()].reduce((sum, arms) => sum + arms, this.ownArms);
  }
  set nArmsMax(value: number) {
    if (this.sound('nArmsMax', [value])) this.ownArms += value - this.nArmsMax;
  }

  /** The five attributes with their fractions. */
  get stats(): Readonly<FiveStats> {
    return this.total;
  }

  get baseStats(): FiveStats {
    return [this.nBaseForce, this.nBaseWit, this.nBasePower, this.nBaseCommand, this.nBaseQuick];
  }

  /** Begins anew with these attributes and soldiers. Whatever was given is forgotten and has to be given again. */
  startFrom(stats: FiveStats, arms: number): void {
    this.setBase(stats);
    this.own = stats;
    this.ownArms = arms;
    this.given.clear();
    this.givenArms.clear();
    this.sumUp();
  }

  /** He grows by himself, through a level or a star. */
  grow(gains: FiveStats): void {
    this.setBase(addStats(this.baseStats, gains));
    this.own = addStats(this.own, gains);
    this.sumUp();
  }

  /** A source tells what it gives him from now on. */
  give(source: string, stats: FiveStats): void {
    if (!this.sound(source, stats)) return;
    this.given.set(source, stats);
    this.sumUp();
  }

  giveArms(source: string, arms: number): void {
    if (this.sound(source, [arms])) this.givenArms.set(source, arms);
  }

  /** What a source gives him at present. */
  givenBy(source: string): FiveStats {
    return this.given.get(source) ?? noStats();
  }

  /** An attribute changed: 1 to 5, and once more as 6 to 10, which are the same ones in the slots of awakening. */
  protected abstract propertiesChanged(attribute: number): void;

  private setBase(stats: FiveStats): void {
    [this.nBaseForce, this.nBaseWit, this.nBasePower, this.nBaseCommand, this.nBaseQuick] = stats;
  }

  private raise(index: number, by: number): void {
    if (!this.sound('An attribute', [by])) return;
    this.own = mapStats(this.own, (value, i) => (i === index ? value + by : value));
    this.sumUp();
  }

  private sumUp(): void {
    const before = this.total;
    const now = mapStats([...this.given.values()].reduce(addStats, this.own), exact);
    this.total = now;
    now.forEach((value, i) => {
      if (value === before[i]) return;
      this.propertiesChanged(i + 1);
      this.propertiesChanged(i + 6);
    });
  }

  private sound(source: string, numbers: readonly number[]): boolean {
    if (numbers.every(Number.isFinite)) return true;
    Logger.warn(`${source} of a general would change by ${numbers}; it stays as it is`);
    return false;
  }
}
