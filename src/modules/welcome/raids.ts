import { CityArrModel } from '../../models/CityArrModel';
import { TimeUtils } from '../../models/TimeUtils';
import { UserInfoModel } from '../../models/UserInfoModel';
import type { Reply } from '../../net/messages';
import { escapeMarkup } from '../../platform/markup';
import { storage } from '../../platform/storage';
import { sentence } from '../../rules/LangPack2';

/** A battle that the player's men have lost at home, and what it has cost him. */
export type Raid = Reply<'NET_COMM_REPORT_UNREAD'>['arr'][number] & { losses?: readonly string[] };

const [WAR, LOST] = [1, 1];
/** So many are told one by one. */
export const TOLD = 3;

/** The raids of which this device has not told its lord yet, the newest first. Whoever has read their reports knows. */
export function raidsIn(unread: readonly Raid[]): Raid[] {
  const key = `raided${UserInfoModel.nId}`;
  const since = Number(storage.get(key));
  const raids = unread.filter(({ nType, nResult, strTarPlayer, time }) => nType === WAR && nResult === LOST && strTarPlayer === UserInfoModel.strNickName && time > since);
  if (raids.length) storage.set(key, String(Math.max(...raids.map(({ time }) => time))));
  return raids;
}

/** Who came, when and where, and what he took. */
export function tellRaids(raids: readonly Raid[]): string {
  const lines = raids.slice(0, TOLD).map(({ time, strSrcPlayer, nTarCityId, losses = [] }) => {
    const place = CityArrModel.getCityById(nTarCityId)?.strName ?? sentence('welcome_field');
    return [`<b>${sentence('welcome_raid', TimeUtils.getTimeFormatShortBySecond(time), escapeMarkup(strSrcPlayer), escapeMarkup(place))}</b>`, ...losses].join('<br>');
  });
  return [...lines, raids.length > TOLD ? sentence('welcome_more', raids.length - TOLD) : sentence('welcome_reports')].join('<br><br>');
}
