/** In the page: a team in a room of a level. */
const team = (): unknown => {
  const { classOf } = window as any;
  const { strNickName } = classOf('UserInfoModel');
  const members = [[strNickName, 34, 5], ['常山赵子龙', 11, 4], ['燕人张翼德', 3, 4], ['江东小霸王', 23, 5], ['锦马超', 19, 3], ['甘兴霸', 31, 3], ['黄汉升', 18, 2]];
  const cache = classOf('BattleDataCache').instance;
  cache.showRoom(members.map(([strName, nImage, nGenNum]) => ({ strName, nImage, strUnion: '江东', nMark: 128_400, nGenNum, nArmNum: 9600 * Number(nGenNum), nLevel: 103 })));
  Object.assign(cache, { strCaptain: strNickName, isOwner: true, battleRoomLevel: 102 });
  return { id: 1003, count: 8 };
};

export const rooms: Record<string, unknown> = {
  BattleRoomScene: team,
  EntranceInfoWnd: () => (window as any).classOf('BattleDataCache').instance.battleRoomArr[2] ?? { strName: '燕人张翼德', nImage: 3, strUnion: '江东', nMark: 128_400, nGenNum: 4, nArmNum: 38_400, nLevel: 103 },
};
