import { listen } from '../../core/listen';
import { InsideEventType } from '../../modules/inside/InsideEventType';
import { PropEventType } from '../../modules/prop/PropEventType';
import { ShopEventType } from '../../modules/shop/ShopEventType';
import { UserInfoEventType } from '../../modules/userinfo/UserInfoEventType';
import type { DisplayObject } from '../../platform/display/DisplayObject';

/** Shows anew what depends on the lord's items, the stocks of his city, his orders or his purse. What a success has cost on this page the proxy takes off itself: the server tells only his other pages. */
export function whenStocksChange<V extends DisplayObject>(view: V, show: (this: V) => void): void {
  const changes = [PropEventType.UPDATE_PROP, InsideEventType.NET_COMM_SOURCEINFO_REPLAY, ShopEventType.REFRESH_MONEY, UserInfoEventType.NET_COMM_NPCFLAG_REPLAY];
  for (const event of changes) listen(view, event, () => show.call(view));
}
