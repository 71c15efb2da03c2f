import type { Point } from '../../platform/display/DisplayObject';

/** The door of a building with the place on the road before it. */
export interface BuildingEntrance {
  entrance: Point;
  cross: Point;
  /** The number of the exit to which the road leads. */
  road: number;
  /** The land of the building. */
  buildPos: number;
}

const point = (x: number, y: number): Point => ({ x, y });

type Row = [doorX: number, doorY: number, roadX: number, roadY: number, road: number, land: number];
const entrances: Row[] = [
  [150, 100, 126.5, 111.5, 0, 0], [250, 150, 225.75, 162, 0, 3], [350, 200, 325, 212.25, 0, 5], [450, 250, 424.25, 262.5, 0, 7],
  [650, 200, 675.5, 212.5, 2, 6], [550, 250, 576, 262.75, 2, 7], [100, 125, 127, 111.75, 0, 8], [200, 175, 226.25, 162.25, 0, 9],
  [300, 225, 325.5, 212.5, 0, 11], [400, 275, 424.75, 262.75, 0, 13], [400, 325, 426.75, 338.25, 3, 13], [300, 375, 327.25, 388.5, 3, 14],
  [200, 425, 227.75, 438.75, 3, 16], [600, 275, 575.5, 263, 2, 17], [600, 325, 573.25, 338.25, 1, 17], [450, 350, 426.5, 338.25, 3, 18],
  [550, 350, 573.75, 338.25, 1, 18], [650, 400, 673, 388.75, 1, 19], [350, 400, 327, 388.5, 3, 20], [250, 450, 227.5, 439, 3, 22],
];

/** The streets of the inner city: four roads from the crossing to the gates, with the doors that open on them. */
export class InsideMap {
  static readonly arrExit: readonly Point[] = [point(80, 88), point(713, 409), point(712, 194), point(154, 476)];
  static readonly ptCross = point(500, 300);
  static readonly arrEntrance: readonly BuildingEntrance[] = entrances.map(([x, y, roadX, roadY, road, buildPos]) => ({
    entrance: point(x, y), cross: point(roadX, roadY), road, buildPos,
  }));

  /**
   * The way between two places: 0 to 3 are the gates, the doors follow. Between two doors the resident may take a detour
   * to one of the gates, the `detour`; 4 leads him over the crossing.
   */
  static route(from: number, to: number, detour: number): Point[] {
    const { arrExit, ptCross, arrEntrance } = this;
    const exits = arrExit.length;
    const [start, end] = [arrEntrance[from - exits], arrEntrance[to - exits]];
    if (!start && !end) return [arrExit[from], ptCross, arrExit[to]];
    if (!start) return [arrExit[from], ...(end.road === from ? [] : [ptCross]), end.cross, end.entrance];
    const leave = [start.entrance, start.cross];
    if (!end) return [...leave, ...(start.road === to ? [] : [ptCross]), arrExit[to]];
    const between = detour === exits ? [ptCross] : detour === start.road ? [arrExit[detour]] : [ptCross, arrExit[detour], ptCross];
    return [...leave, ...between, end.cross, end.entrance];
  }
}
