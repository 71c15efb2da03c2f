import { onePerPage } from '../../../core/single';
import { BuildingArrModel } from '../../../models/BuildingArrModel';
import { ConstantGlobal } from '../../../rules/ConstantGlobal';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { MoveManager } from '../../../ui/effects/MoveManager';
import { InsideMap, type BuildingEntrance } from '../InsideMap';
import type { InsideView } from './InsideView';
import type { OrgResident } from './OrgResident';
import {
  ResidentBeauty, ResidentCarter, ResidentCommander, ResidentDealer, ResidentFarmer, ResidentLady, ResidentOfficial, ResidentOldMan, ResidentScholar, ResidentSoldier,
  ResidentVillageWomen,
} from './residents';

const EXITS = InsideMap.arrExit.length;
const PLACES = EXITS + InsideMap.arrEntrance.length;
const below = (count: number): number => Math.floor(Math.random() * count);

/** Decides who walks through the inner city and where to, and moves them. */
export class BlinkMoveManager extends MoveManager {
  static get instance(): BlinkMoveManager {
    return onePerPage(this);
  }

  /** So many residents fill a city with all its buildings. */
  static readonly RESNUM = 35;
  static readonly BUILDING_MAX = 25;
  /** Milliseconds from one chance for a new resident to the next. */
  static readonly TRIGGER_TIME = 5000;

  /** By the number that a building's rule names. */
  static readonly dictRESIDENT4BUILDING = [
    ResidentOfficial, ResidentFarmer, ResidentOldMan, ResidentLady, ResidentVillageWomen, ResidentCommander, ResidentSoldier, ResidentScholar, ResidentDealer,
    ResidentCarter, ResidentBeauty, ResidentOfficial,
  ];

  protected override readonly glides = true;
  /** Those who are on the way. */
  readonly arrResidents: OrgResident[] = [];
  private readonly names = new Map<number, string[]>();

  private view?: InsideView;

  /** A city has one view, and another lord's has its own: from now on nobody walks in the former one. */
  walkIn(view: InsideView): void {
    const { MOVE_END, EFFECT_END } = MoveManager;
    if (this.view) this.off(MOVE_END, this.view.dirChange, this.view).off(EFFECT_END, this.view.AnimateEnd, this.view);
    this.stopAllEff();
    this.arrResidents.length = 0;
    this.view = view;
    this.on(MOVE_END, view.dirChange, view).on(EFFECT_END, view.AnimateEnd, view);
  }

  /** How crowded the city is, from 0 to 1. */
  getPer(): number {
    const { RESNUM, BUILDING_MAX } = BlinkMoveManager;
    const buildings = BuildingArrModel.getInstance().arrBuildings.filter((b) => b.nLandId < ConstantGlobal.SIDE_DISTANCE).length;
    return this.arrResidents.length / ((RESNUM / BUILDING_MAX) * buildings + 0.0001) + (BUILDING_MAX - buildings) / 100;
  }

  /** A new resident who knows his way, or none. */
  generateResd(): OrgResident | undefined {
    const from = anyPlace();
    const to = from < EXITS ? anyPlace() : below(12);
    const end = from >= EXITS && to >= EXITS ? from : to;
    const door: BuildingEntrance | undefined = InsideMap.arrEntrance[(from >= EXITS ? from : end) - EXITS];
    const type = door && BuildingArrModel.getInstance().dictBuildings[door.buildPos].nBuildingType;
    const kind = type === undefined ? 1 + below(11) : (Ini_Rules.ruleBuilding[type]?.nAnimate ?? 0);
    const resident = new (BlinkMoveManager.dictRESIDENT4BUILDING[kind] ?? ResidentOfficial)();
    const route = resident.getRout(from, end);
    resident.roadId = route[0].y < InsideMap.ptCross.y ? 1 : 2;
    resident.setName(this.nameFor(resident.sex));
    this.arrResidents.push(resident);
    return resident;
  }

  private nameFor(sex: number): string {
    let names = this.names.get(sex);
    if (!names) {
      names = Object.values(Ini_Rules.ruleGeneralDict).filter((general) => general!.nSex === sex).map((general) => general!.strName);
      this.names.set(sex, names);
    }
    return names[Math.round(Math.random() * (names.length - 1))] ?? '';
  }
}

/** A gate, or a door whose building stands. */
function anyPlace(): number {
  const { dictBuildings } = BuildingArrModel.getInstance();
  let place = below(PLACES);
  while (place >= EXITS && place < PLACES && !dictBuildings[InsideMap.arrEntrance[place - EXITS].buildPos]) place += 3;
  return place < PLACES ? place : below(EXITS);
}
