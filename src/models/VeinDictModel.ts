import { onePerLogin } from '../core/single';

/** How far each general has come with his meridians: those opened, and the highest battle won on the way. */
export const VeinDictModel = onePerLogin(class {
  dictVein: Record<number, { vein: number; war: number }> = {};

  newVein(id: number): void {
    this.dictVein[id] = { vein: 0, war: 0 };
  }

  setVein(id: number, level: number): void {
    if (!this.dictVein[id]) this.newVein(id);
    this.dictVein[id].vein = level;
  }

  /** A battle level once reached stays. */
  setWar(id: number, level: number): void {
    if (!this.dictVein[id]) this.newVein(id);
    this.dictVein[id].war = Math.max(this.dictVein[id].war, level);
  }

  clear(): void {
    this.dictVein = {};
  }
});
