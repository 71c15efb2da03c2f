/** In the page: a team in a room of a level. */
const team = (): unknown => {
  // Everything used here comes from window or from literals in the body, because the function runs
  // in the page and can't reach this module's bindings.
  const { classOf } = window as any;
  const { strNickName } = classOf('UserInfoModel');
  const members = [[strNickName, 34, 5], ['常山赵子龙', 11, 4], ['燕人张翼德', 3, 4], ['江东小霸王', 23, 5], ['锦马超', 19, 3], ['甘兴霸', 31, 3], ['黄汉升', 18, 2]];
  const cache = classOf('BattleDataCache').instance;
  // The third number of a row sets the troops too: 5 generals give 48000, 2 give 19200. Number()
  // is needed because the mixed rows are typed string or number.
  cache.showRoom(members.map(([strName, nImage, nGenNum]) => ({ strName, nImage, strUnion: '江东', nMark: 128_400, nGenNum, nArmNum: 9600 * Number(nGenNum), nLevel: 103 })));
  // The captain's name must equal a listed member's; here it is the first.
  Object.assign(cache, { strCaptain: strNickName, isOwner: true, battleRoomLevel: 102 });
  return { id: 1003, count: 8 };
};

/** In the page: three against two in the arena. */
const sides = (): unknown => {
  const { classOf } = window as any;
  const { strNickName } = classOf('UserInfoModel');
  // The third number is the side: the player and two others are on 1, two are on 2, mixed in order
  // so that grouping by side shows.
  const members = [['张文远', 5, 2], [strNickName, 34, 1], ['燕人张翼德', 3, 1], ['颜良', 55, 2], ['锦马超', 19, 1]];
  const cache = classOf('PvpDataCache').instance;
  cache.showRoom(members.map(([strName, nImage, nTeam]) => ({ strName, nImage, nTeam, strUnion: '江东', nMark: 128_400, nGenNum: 5, nArmNum: 9600 })));
  Object.assign(cache, { strCaptain: strNickName, isOwner: true });
  return { nLimit: 4 };
};

/** In the page: allies before a city. */
const allies = (): unknown => {
  const { classOf } = window as any;
  const { strNickName } = classOf('UserInfoModel');
  const members = [[strNickName, 34], ['周公瑾', 20], ['甘兴霸', 31], ['黄公覆', 42]];
  const cache = classOf('ZhengbaDataCache').instance;
  cache.showRoom(members.map(([strName, nImage]) => ({ strName, nImage, strUnion: '江东', nMark: 128_400, nGenNum: 5, nArmNum: 9600 })));
  Object.assign(cache, { strCaptain: strNickName, isOwner: true });
  return { id: 11 };
};

export const rooms: Record<string, unknown> = {
  BattleRoomScene: team,
  PvpRoomScene: sides,
  ZhengbaRoomScene: allies,
  ZhengbaLobbyWnd: { id: 11, lv: 211 },
  ZhengbaEncourageWnd: { id: 3 },
  ZhengbaEntrancerInfoWnd: { strName: '周公瑾', nImage: 20, strUnion: '江东', nMark: 128_400, nGenNum: 4, nArmNum: 38_400 },
  PvpEntrancerInfoWnd: { strName: '张文远', nImage: 5, strUnion: '魏武', nMark: 128_400, nGenNum: 4, nArmNum: 38_400, nTeam: 2 },
  BattleWnd: { id: 1001, lv: 100 },
  BattleGenWnd: { war: 8 },
  BattleShopIntroWnd: { id: 1003, lv: 102, shopType: 200, nResult: 1, nType: 1, nLv: 102, arrItem: [] },
  // The third member of the room, if there is one. The fallback repeats what team gives its third
  // row, so the window looks alike without a room; battleRoomArr itself must exist.
  EntranceInfoWnd: () => (window as any).classOf('BattleDataCache').instance.battleRoomArr[2] ?? { strName: '燕人张翼德', nImage: 3, strUnion: '江东', nMark: 128_400, nGenNum: 4, nArmNum: 38_400, nLevel: 103 },
};
