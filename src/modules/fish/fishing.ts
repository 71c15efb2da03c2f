import { GlobalObject } from '../../core/GlobalObject';
import { UserInfoModel } from '../../models/UserInfoModel';
import { getTimer } from '../../platform/frames';
import { sentence } from '../../rules/LangPack2';
import { FISHING_REST } from '../../rules/limits';
import { itemName } from '../../rules/names';

const MINUTE = 60000;

/** Sets the start of the wait: the last catch of this session, or the one before the login. */
export function recallFishing(): void {
  GlobalObject._timeLength = GlobalObject.fishTime || GlobalObject.initTime + UserInfoModel.nLastFishing;
}

/** Minutes until the next line may go out; none or fewer when it may. */
export const minutesLeft = (): number => Math.ceil((1000 * FISHING_REST - (getTimer() - GlobalObject._timeLength)) / MINUTE);

const GOODS: Readonly<Record<number, string>> = { 1: 'source_2', 2: 'source_3', 3: 'source_4', 4: 'source_1' };

/** What the old immortal gives for a fish. */
export function rewardText(type: number, subType: number, num: number): string {
  const name = type === 1 ? GOODS[subType] && sentence(GOODS[subType]) : `${sentence('Widget_ShopBuy_lblTip2')} ${itemName(subType)}`;
  return `${name ?? ''}×${num}`;
}
