import { CityArrModel } from '../../models/CityArrModel';
import { TimeUtils } from '../../models/TimeUtils';
import { UserInfoModel } from '../../models/UserInfoModel';
import type { Reply } from '../../net/messages';
import { escapeMarkup } from '../../platform/markup';
import { storage } from '../../platform/storage';
import { sentence } from '../../rules/LangPack2';

/** A battle that the player's men have lost at home or in his towns of the realm, and what it has cost him. */
export type Raid = Reply<'NET_COMM_REPORT_UNREAD'>['arr'][number] & { losses?: readonly string[] };

const [WAR, LOST] = [1, 1];
/** So many are told one by one. */
export const TOLD = 3;

/** Towns of the realm stand in reports by their own names, not by their lord's. */
const isOfRealm = (name: string): boolean => name.startsWith(sentence('welcome_realm'));

/** The raids of which this device has not told its lord yet, the newest first. Whoever has read their reports knows. */
export function raidsIn(unread: readonly Raid[]): Raid[] {
  const key = `raided${UserInfoModel.nId}`;
  const since = Number(storage.get(key));
  const own = UserInfoModel.strNickName;
  const raids = unread.filter(({ nType, nResult, strSrcPlayer, strTarPlayer, time }) =>
    nType === WAR && nResult === LOST && time > since && strSrcPlayer !== own && (strTarPlayer === own || isOfRealm(strTarPlayer)));
  if (raids.length) storage.set(key, String(Math.max(...raids.map(({ time }) => time))));
  return raids;
}

/** Who came, when and where, and what he took; nothing of a captivity that has ended since. */
export function tellRaids(raids: readonly Raid[]): string {
  const lines = raids.slice(0, TOLD).map(({ time, strSrcPlayer, strTarPlayer, nTarCityId, losses = [] }) => {
    const city = CityArrModel.getCityById(nTarCityId);
    const place = isOfRealm(strTarPlayer) ? strTarPlayer : (city?.strName ?? sentence('welcome_field'));
    const captor = escapeMarkup(strSrcPlayer);
    const lasting = losses.filter((loss) => city?.strLordsName === strSrcPlayer || !loss.includes(sentence('welcome_captive', captor)));
    return [`<b>${sentence('welcome_raid', TimeUtils.getTimeFormatShortBySecond(time), captor, escapeMarkup(place))}</b>`, ...lasting].join('<br>');
  });
  return [...lines, raids.length > TOLD ? sentence('welcome_more', raids.length - TOLD) : sentence('welcome_reports')].join('<br><br>');
}
