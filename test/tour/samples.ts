/** What windows are opened with that cannot be opened without anything, by the names of their views. A function runs in the page. */
export const samples: Record<string, unknown> = {
  BuildingListWnd: { landId: 3 },
  BuildingConditionWnd: { landId: 3, type: 20 },
  BuildingNormalWnd: { landId: 1, type: 17, nDBId: 2 },
  CampWnd: { landId: 3, type: 22, switch: 1 },
  ResearchWnd: { landId: 3, type: 28, switch: 1 },
  CampArmyWnd: { type: 4 },
  SpeedUpWnd: { commandId: 16, commandEvent: 'NET_COMM_BUILTSPEEDUP_REQUEST', hostId: 2, time: 7200 },
  PropConsumeWnd: { arrs: [] },
  SpeedUpConfirmWnd: { type: 28, commId: 45, commandEvent: 'NET_COMM_CAMPSPEEDUP_REQUEST', hostId: 1, time: 27000 },
  RenameWnd: { kind: 40, name: '诸葛亮', event: 'NET_COMM_PLAYERRENAME_REQUEST', param: { id: 1, name: '' } },
  InspireWnd: { war: 1 },
  BattleCampaignWnd: { event: 'NET_COMM_FIELD_JOIN_REQUEST' },
  LockerSettingWnd: { first: true, password: '' },
  VirtualKeyBoardWnd: { key: 0 },
  NewerGuideTalkWin: { base: { strSpeak: "请前往点兵场，为武将<font color='#00FF00'>分配士兵</font>。" } },
  EquipInfoWnd: () => {
    const { nId, nKind }: any = Object.values((window as any).classOf('EquipmentDictModel').dictEquipment).find(({ nHoleNum }: any) => nHoleNum);
    return { kindId: nKind, equipId: nId, forHorse: false };
  },
  GeneralWnd: () => {
    const classOf = (window as any).classOf;
    classOf('GeneralDataCache').instance.addCurrentGeneral(classOf('GeneralArrModel').getCurrentCityActionGens().find(({ nPos }: any) => nPos === 1).nId, 1);
  },
};
