/*
 * Holds sample data for windows about captured cities, keyed by the name of the window. Most
 * entries are plain data built on one common city; the entry for the grid is a function that
 * writes three cities into the page's cache and later dispatches a history of battles.
 */
import { dateAt, now } from '../../server/world/clock.ts';

/** A city of the world, as a lord took it some hours ago. */
const held = dateAt(now() - 15000).getTime() / 1000;
const city = { nStatus: 1, strName: '曹孟德', nCityId: 0, nImage: 1, nOccupyTime: held, nGenSoulType: 8, nResTime: 0, nPic: 0, nColor: 1, strFlagName: '魏', nNoWarEndTime: 0 };

export const domin: Record<string, unknown> = {
  DominNpcAlertWnd: { city: { ...city, nLevel: 1302, nKind: 0 }, genAtt: 18320, armNum: 64200 },
  DominMyCityWnd: { ...city, nLevel: 1306, nKind: 1 },
  DominGiveUpWnd: { goal: 1309, level: 1306 },
  DominGenSoulWnd: { soulArr: [{ nLevel: 1306, arr2: [{ nGenSoulType: 8, nSoulNum: 12 }, { nGenSoulType: 14, nSoulNum: 7 }, { nGenSoulType: 20, nSoulNum: 2 }] }] },
  DominGridWnd: () => {
    const { classOf } = window as any;
    // Hides the imported clock of the same name: times in here follow the page's own clock, in
    // seconds.
    const now = classOf('WorldTimer').getTime() / 1000;
    const homes = classOf('CityArrModel').arrCitys.map(({ data }: any) => data.nId);
    // Each row holds level, kind, seconds held and seconds of truce left. The first was taken
    // 12000 seconds ago and has 6400 to go; a truce of 0 stays 0.
    classOf('DominDataCache').instance.myDominCity = [[1309, 0, 12000, 6400], [1306, 1, 111600, 0], [1328, 2, 3120, 0]].map(([nLevel, nKind, held, truce], i) => (
      { nLevel, nKind, strName: classOf('UserInfoModel').strNickName, nStatus: 1, nCityId: homes[i], nOccupyTime: now - held, nNoWarEndTime: truce ? now + truce : 0, nResTime: now }));
    setTimeout(() => classOf('GEventDispatcher').instance.dispatchEvent('NET_COMM_DOMIN_HISTORY_REPLAY', { arr: [
      { nLevel: 1307, strName: '曹孟德', nResult: 1, nScore: 86, nNewLevel: 1328 }, { nLevel: 1306, strName: '吕奉先', nResult: 0, nScore: 124, nNewLevel: 0 }, { nLevel: 1309, strName: '西凉马孟起', nResult: 0, nScore: 97, nNewLevel: 0 },
    ] }), 200);
  },
};
