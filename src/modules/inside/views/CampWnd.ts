import type { CampEnlistView } from './CampEnlistView';
import type { CampQueueView } from './CampQueueView';
import { BuildingBaseInfoWnd } from './BuildingBaseInfoWnd';

/** The camp: the kinds of soldiers that can be called up, and those who are in training. */
export class CampWnd extends BuildingBaseInfoWnd {
  declare _campEnlistView: CampEnlistView;
  declare _campQueueView: CampQueueView;
  protected readonly tabs = [['ios_camp_enter', '_campEnlistView'], ['ios_camp_queue', '_campQueueView']] as const;
}
