/** In the page: a lord among his allies on the fifth stage, who have beaten some enemies already. What it returns is enough for every window of the war. */
const war = (): unknown => {
  const { classOf } = window as any;
  const { strNickName } = classOf('UserInfoModel');
  const cache = classOf('UnionWarDataCache').instance;
  const arrGen = classOf('GeneralArrModel').getCanCampaignGen();
  const members = [[strNickName, 34], ['曹孟德', 11], ['夏侯元让', 3], ['张文远', 23], ['于文则', 19], ['典韦', 31], ['许仲康', 18]];
  // Twelve levels: the first four have nOpen 1, the second and third have room status 1 and 2, and
  // indexes past the short list fall back to 0.
  cache.upInfo(1, Array.from({ length: 12 }, (_, i) => ({ nLevel: i + 1, nOpen: Number(i < 4), nRoomStatus: [0, 1, 2, 0, 0][i] ?? 0 })));
  cache.currLevel = 5;
  // The remainder keeps nType between 1 and 18: index 4 gives 20 % 18 + 1 = 3. The third member
  // alone is the catcher.
  cache.enterRoom({ strName: strNickName, arrGen, arrField: members.map(([strName, nImage], i) => ({ strName, nImage, nType: 1 + ((5 * i) % 18), nArms: 9600 + 800 * i, nTopLv: 5, bCatcher: Number(i === 2) })) });
  const enemies = ['华雄', '华雄先锋', '华雄左军', '华雄右军', '华雄前军', '华雄后军', '华雄中军', '华雄伏兵'];
  cache.field_npc(enemies.map((strName, i) => ({ strName, nNPC: i + 1, nType: 1 + ((7 * i) % 18), nArms: 8000 + 500 * i })));
  // Beats enemies 1 to 6, numbered as in field_npc above, and leaves 7 and 8 standing. The first
  // four members take turns, so the fifth win is the player's again.
  [18, 19, 22, 7041, 21, 52].forEach((nDropType, i) =>
    cache.fight_result({ strName: members[i % 4][0], nArms1: 5000 + 700 * i, nNPC: i + 1, nArms2: 0, nDropType, nDropEquip: 0, nResourceNum: nDropType < 22 ? 5000 : 1 }));
  cache.result(members.map(([strName], nRank) => ({ nRank, strName, nArmy: 9000 - 900 * nRank })));
  cache.battleResult = 1;
  // The named fields come after the spread and so win over those of the second union entry.
  return { ...cache.unionArr[1], isUseing: true, war: 5, genArr: arrGen, nLevel: 5 };
};

/**
 * Two scenes and six windows share the one function.
 */
export const unionwar: Record<string, unknown> = Object.fromEntries(
  ['Room', 'Field'].map((scene) => [`UnionWar${scene}Scene`, war]).concat(['NpcInfo', 'Gen', 'NpcChoose', 'EntranceInfo', 'Result'].map((name) => [`UnionWar${name}Wnd`, war]), [['HeadChooseWnd', war]]),
);
