import { announce } from '../../core/GEventDispatcher';
import { onePerLord } from '../../core/single';
import { BuildingArrModel } from '../../models/BuildingArrModel';
import { sentence } from '../../rules/LangPack2';
import { InsideEventType } from './InsideEventType';

export class InsideDataCache {
  static get instance(): InsideDataCache {
    return onePerLord(this);
  }

  /** The player is choosing the land for a building that he moves. */
  isBuildingMove = false;
  nMoveDBId = 0;

  /** The building stays where it is, or has its new place. */
  endMove(): void {
    this.isBuildingMove = false;
    announce(InsideEventType.MSG_END_MOVE_BUILDING);
  }

  /** Moves a building to a land; one that stands there takes the old land. */
  exchangeBuilding(id: number, landId: number): void {
    const lands = BuildingArrModel.getInstance().dictBuildings;
    const moved = BuildingArrModel.getInstance().getBuildingById(id);
    if (!moved || moved.nLandId === landId) return;
    const [old, other] = [moved.nLandId, lands[landId]];
    if (other) {
      other.nLandId = old;
      lands[old] = other;
    } else delete lands[old];
    moved.nLandId = landId;
    lands[landId] = moved;
  }

  getTipByBuildingType(type: number): string {
    if (type >= 0 && type <= 3) return sentence(`Outside_addIntro${type + 1}`);
    if (type >= 16 && type <= 55) return sentence(`Inside_addIntro${type - 14}`);
    if (type >= 58 && type <= 60) return sentence(`Inside_addIntro${type - 16}`);
    return type > 60 ? sentence('Inside_addIntro45') : '';
  }
}
