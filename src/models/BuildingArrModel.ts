import { onePerLogin } from '../core/single';
import { Logger } from '../platform/Logger';
import type { BuildingLandData } from './BuildingLandData';

/** The buildings of the current city. */
export class BuildingArrModel {
  static getInstance(): BuildingArrModel {
    return onePerLogin(this);
  }

  arrBuildings: BuildingLandData[] = [];
  /** By land. An outer land keeps its entry when its building goes. */
  dictBuildings: Record<number, BuildingLandData> = {};

  pushBuilding(building: BuildingLandData): void {
    this.arrBuildings.push(building);
    this.dictBuildings[building.nLandId] = building;
  }

  getBuildingById(id: number): BuildingLandData | undefined {
    const building = this.arrBuildings.find((b) => b.nDBId === id);
    if (!building) Logger.trace('BuildingArrModel.getBuildingById: no building', id);
    return building;
  }

  getBuildingByType(type: number): BuildingLandData | undefined {
    return this.arrBuildings.find((b) => b.nBuildingType === type);
  }

  deleteBuilding(id: number): void {
    const index = this.arrBuildings.findIndex((b) => b.nDBId === id);
    if (index < 0) {
      Logger.trace('BuildingArrModel.deleteBuilding 索引无效，找不到对应建筑？');
      return;
    }
    const [building] = this.arrBuildings.splice(index, 1);
    if (building.bBelongIn) delete this.dictBuildings[building.nLandId];
  }

  checkBuilding(landId: number): boolean {
    return landId in this.dictBuildings;
  }

  clear(): void {
    this.arrBuildings = [];
    this.dictBuildings = {};
  }
}
