import { BaseProxy } from '../../net/BaseProxy';
import { NetCmd } from '../../net/NetCmd';
import { BrowseEventType as E } from './BrowseEventType';

export class BrowseProxy extends BaseProxy {
  constructor() {
    super();
    this.hand(E.REFRESH_BROWSE_RESOURCE_LIST, NetCmd.NET_COMM_BROWSE_RESOURCE);
    this.hand(E.REFRESH_BROWSE_ARMQUEUE_LIST, NetCmd.NET_COMM_BROWSE_ARMQUEUE);
    this.hand(E.REFRESH_BROWSE_BUILDING_LIST, NetCmd.NET_COMM_BROWSE_BUILDING);
    this.hand(E.REFRESH_BROWSE_GENERAL_LIST, NetCmd.NET_COMM_BROWSE_GENERAL);
    this.hand(E.REFRESH_BROWSE_HORSE_LIST, NetCmd.NET_COMM_BROWSE_HORSE);
    this.hand(E.REFRESH_BROWSE_ARMY_LIST, NetCmd.NET_COMM_BROWSE_ARMY);
    this.hand(E.REFRESH_BROWSE_PET_LIST, NetCmd.NET_COMM_BROWSE_PET);
    this.hand(E.REFRESH_BROWSE_SKILL_LIST, NetCmd.NET_COMM_BROWSE_SKILL);
  }
}
