/** Whoever opens an alliance's rooms has one. */
const asMember = async (): Promise<void> => {
  const { classOf, ask } = window as any;
  const user = classOf('UserInfoModel');
  if (!user.strUnionName) ask('NET_COMM_UNIONCREATNEW', { name: '桃园义盟' });
  // Looks every 50 ms for the name to arrive, at most 40 times. After about two seconds it returns
  // without an error, even if there is still no alliance.
  for (let i = 0; i < 40 && !user.strUnionName; i++) await new Promise((done) => setTimeout(done, 50));
};

/** What the windows of an alliance are opened with. */
export const alliance: Record<string, unknown> = {
  UnionInfoWnd: () => {
    const { classOf, ask } = window as any;
    classOf('UnionDataCache').instance.addSelectUnionInfo(2, '江东', 1);
    // The request for alliance 2 goes out 300 ms after its entry was added, and the function
    // itself returns without waiting for it.
    setTimeout(() => ask('NET_COMM_UNIONLISTDETAIL', { id: 2 }), 300);
  },
  UnionIntroWnd: { name: '桃园义盟', intro: '桃园结义，生死与共。', notice: '今晚亥时三刻开战场！', color: 6, isApplyPass: 1 },
  UnionMemberAuthorityWnd: { id: 100001, name: '徐元直', lv: 4 },
  ...Object.fromEntries(['', 'Applied', 'Diplomacy', 'Event', 'Invite', 'Management', 'MemberList', 'MemberManagement', 'Report', 'Science'].map((room) => [`Union${room}Wnd`, asMember])),
};
