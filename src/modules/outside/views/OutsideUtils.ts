import type { RoadPoint } from '../../../rules/records';
import { Resource } from '../../../rules/Resource';
import type { BuildingLand } from '../../inside/views/BuildingLand';
import { Corner } from '../Corner';
import type { Farmer } from './Farmer';

export type FarmCorner = Corner<BuildingLand, Farmer>;

export class OutsideUtils {
  /** Lays out the way of the farmers, and answers the places where they work. The lands are found by where they stand. */
  static loadFamerRoad(lands: readonly BuildingLand[]): FarmCorner[] {
    const points = (Resource.getRes<{ xml: { point: { $: RoadPoint }[] } }>('farmCorner')?.xml.point ?? []).map(({ $ }) => $);
    const corners = new Map(points.map((point) => [point.name, Object.assign(new Corner<BuildingLand, Farmer>(point.x, point.y), { name: point.name })]));
    const places = new Map(points.map(({ name, imgX, imgY }) => [name, lands.find((land) => land.x === imgX && land.y === imgY)]));
    const farms: FarmCorner[] = [];
    for (const { name, parent, underLeaf, aboveLeaf } of points) {
      const corner = corners.get(name)!;
      corner.parent = parent === undefined ? undefined : corners.get(parent);
      corner.underLeaf = underLeaf === undefined ? undefined : places.get(underLeaf);
      corner.aboveLeaf = underLeaf === undefined && aboveLeaf !== undefined ? places.get(aboveLeaf) : undefined;
      const land = places.get(name);
      if (!land || !corner.parent) continue;
      land.corner = corner;
      farms.push(corner);
    }
    return farms;
  }
}
