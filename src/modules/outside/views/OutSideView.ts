import { listen } from '../../../core/listen';
import type { Reply } from '../../../net/messages';
import { CityView } from '../../inside/views/CityView';
import { UserInfoEventType } from '../../userinfo/UserInfoEventType';
import { OutsideDataCache } from '../OutsideDataCache';
import { OutsideEventType } from '../OutsideEventType';
import { ResourceType } from '../ResourceType';
import { Farmer } from './Farmer';
import type { HeadList } from './HeadList';
import { OutsideUtils } from './OutsideUtils';

/** Seconds before the first of several farmers appears; each of the others comes a second later. */
const FIRST_DELAY = 0.5;

/** The fields around the current city, and the farmers between them and the gate. */
export class OutSideView extends CityView {
  declare _headListView: HeadList;
  protected override readonly firstLand = 100;
  protected override readonly freeLands = [1, 4, 3, 7, 2, 5, 1, 6, 3, 8, 2, 9, 10].map((plot) => `outside_plot${plot}`);
  readonly farmerArr: Farmer[] = [];

  constructor() {
    super();
    listen(this, OutsideEventType.NET_COMM_RESOURCECOLLECT_APPOINT_REPLAY, ({ nBuildingId }) => this.refreshCollect([nBuildingId]));
    listen(this, OutsideEventType.NET_COMM_RESOURCECOLLECT_ALL_REPLAY, ({ arr }: Reply<'NET_COMM_RESOURCECOLLECT_ALL'>) => this.refreshCollect(arr));
    listen(this, OutsideEventType.NET_COMM_RESOURCECOLLECT_BUILDINGSTATUS_REPLAY, this.refreshCollect);
    listen(this, UserInfoEventType.REFRESH_USER_CITY_SCENE, () => {
      this.stopFarmerAnimate();
      this.refreshView();
    });
    this.on('removed', this.stopFarmerAnimate, this);
  }

  protected override childrenCreated(): void {
    super.childrenCreated();
    ResourceType.init();
    this.startFarm();
  }

  private startFarm(): void {
    for (const corner of OutsideUtils.loadFamerRoad(this.lands)) {
      const farmer = this.buildingLandGroup.addChild(new Farmer());
      farmer.targetCorner = corner;
      corner.farmer = farmer;
      this.farmerArr.push(farmer);
    }
  }

  override refreshView(): void {
    OutsideDataCache.instance.isFarmerPlaying = true;
    OutsideDataCache.instance.farmerPreDelay = FIRST_DELAY;
    super.refreshView();
    this._headListView.refreshHead();
  }

  /** Farmers have been sent to some lands. */
  private refreshCollect(landIds: readonly number[]): void {
    OutsideDataCache.instance.farmerPreDelay = FIRST_DELAY;
    for (const id of landIds) this.lands[id - this.firstLand]?.refreshCollect();
    this._headListView.refreshHead();
  }

  private stopFarmerAnimate(): void {
    OutsideDataCache.instance.isFarmerPlaying = false;
    for (const farmer of this.farmerArr) farmer.onStop();
  }
}
