import { ConstantGlobal } from '../rules/ConstantGlobal';
import { GeneralArrModel } from './GeneralArrModel';
import type { GeneralData } from './GeneralData';

/** Where the generals of the current city stand while the player rearranges them. The server hears of it when he is done. */
export class Formation {
  private places = new Map<number, number>();

  private get standing(): GeneralData[] {
    return GeneralArrModel.getCurrentCityActionGens().filter(({ nPos }) => nPos < ConstantGlobal.CITY_GEN_ACTIVE_NUM);
  }

  /** Begins with the places that they have. */
  read(): void {
    this.places = new Map(this.standing.map(({ nId, nPos }) => [nId, nPos]));
  }

  /** Whether nobody has come or gone since then. */
  get isComplete(): boolean {
    const standing = this.standing;
    return standing.length === this.places.size && standing.every(({ nId }) => this.places.has(nId));
  }

  at(pos: number): number | undefined {
    return [...this.places].find(([, place]) => place === pos)?.[0];
  }

  /** He goes to another place; whoever stands there takes his. */
  move(id: number, target: number): void {
    const other = this.at(target);
    if (other !== undefined) this.places.set(other, this.places.get(id)!);
    this.places.set(id, target);
  }

  /** Whose place is a new one. Where two share a place, the lower id keeps it, and the last of the others gets the first that is free. */
  changes(): { genId: number; pos: number }[] {
    const taken = new Map<number, number>();
    const aside: number[] = [];
    for (const [id, pos] of [...this.places].sort(([a], [b]) => a - b)) {
      if (taken.has(pos)) aside.push(id);
      else taken.set(pos, id);
    }
    for (let pos = 0; aside.length; pos++) if (!taken.has(pos)) taken.set(pos, aside.pop()!);
    const places = new Map([...taken].map(([pos, id]) => [id, pos]));
    return GeneralArrModel.getCurrentCityActionGens().flatMap(({ nId, nPos }) => {
      const pos = places.get(nId);
      return pos === undefined || pos === nPos ? [] : [{ genId: nId, pos }];
    });
  }
}
