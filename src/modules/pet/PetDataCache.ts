import { onePerLord } from '../../core/single';

/** The pet whose tip is open, and where it stands. */
export class PetDataCache {
  static get instance(): PetDataCache {
    return onePerLord(this);
  }

  currentGenId = 0;
  currentPetId = 0;
  currentPetPos = -1;
  currentPetX = -1;
  currentPetY = -1;

  addCurrentPet(genId: number, petId: number, pos = -1, x = -1, y = -1): void {
    this.currentGenId = genId;
    this.currentPetId = petId;
    this.currentPetPos = pos;
    this.currentPetX = x;
    this.currentPetY = y;
  }

  /** Whether pets of this type are drawn mirrored. */
  hasScalePet(type: number): boolean {
    return (type >= 1 && type <= 15) || type === 19;
  }
}
