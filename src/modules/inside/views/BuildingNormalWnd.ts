import { BuildingWnd } from './BuildingWnd';

/** The window of a building that has no other. */
export class BuildingNormalWnd extends BuildingWnd {}
