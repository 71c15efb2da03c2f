/** What windows are opened with that cannot be opened without anything, by the names of their views. */
export const samples: Record<string, unknown> = {
  BuildingListWnd: { landId: 3 },
  BuildingConditionWnd: { landId: 3, type: 20 },
  BuildingNormalWnd: { landId: 1, type: 17, nDBId: 2 },
  BattleCampaignWnd: { event: 'NET_COMM_FIELD_JOIN_REQUEST' },
  LockerSettingWnd: { first: true, password: '' },
  VirtualKeyBoardWnd: { key: 0 },
  NewerGuideTalkWin: { base: { strSpeak: "请前往点兵场，为武将<font color='#00FF00'>分配士兵</font>。" } },
};
