/*
 * Collects, under the names of views, what each needs in order to open: a plain object, or a
 * function for the page. Such a function either returns the arguments or fills a cache that the
 * window reads and returns nothing. The functions take their ids from the models already loaded in
 * the page, so the lord who is logged in must own suitable generals, horses and equipment. Samples
 * from the neighbouring modules are spread into the same record, where a later key replaces an
 * earlier one of the same name.
 */
import { alliance } from './alliance.ts';
import { domin } from './domin.ts';
import { town } from './town.ts';
import { rooms } from './rooms.ts';
import { unionwar } from './unionwar.ts';

/**
 * The order is the outcome of the knockout, and sixteen names fill it exactly. placings gives
 * index 0 rank 1, index 1 rank 2, indexes 2 and 3 rank 4, 4 to 7 rank 8 and 8 to 15 rank 16, with
 * marks falling from 200 to 50.
 */
const lords = '孙仲谋 公孙伯圭 曹孟德 吕奉先 夏侯元让 袁本初 黄汉升 马孟起 刘玄德 刘季玉 张公祺 马超 文丑 周公瑾 袁公路 颜良'.split(' ');
/** The places of a knockout. */
const placings = (server = '') => lords.map((name, i) => ({ nRank: i ? 2 ** (Math.floor(Math.log2(i)) + 1) : 1, strName: server + name, nMark: 200 - 10 * i }));

/** What windows are opened with that cannot be opened without anything, by the names of their views. A function runs in the page. */
export const samples: Record<string, unknown> = {
  ...alliance,
  ...domin,
  ...town,
  FreeFightSoulPetWnd: { type: 7501 },
  // Returns nothing: the ranking goes into the model, and the window is opened without arguments.
  FreeFightResultWnd: () => {
    // Seven places, with marks from 90 down to 18 in steps of 12.
    const places = ['刘玄德', '吕奉先', '诸葛孔明', '典韦', '黄汉升', '张文远', '马岱'].map((strName, i) => ({ strName, nRank: i + 1, nMark: 90 - 12 * i, nTitle: i + 1 }));
    (window as any).classOf('FreeFightModel').instance.initRanking(places);
  },
  FreeFightPetWnd: { nType: 7501, nLevel: 4 },
  FieldRankWnd: {
    fieldName: '龙争虎斗', arr: ['刘玄德', '吕奉先', '诸葛孔明', '典韦', '黄汉升', '张文远', '马岱'].map((strName, i) => ({ strName, nRank: i + 1, nMark: 36 - 6 * i })),
    fighters: ['刘玄德', '吕奉先', '诸葛孔明', '典韦', '黄汉升', '张文远'].map((strName, i) => ({ strName, nSide: 1 + (i % 2), nArms: i % 2 ? 0 : 900, kills: 9000 - 1300 * i, straight: 5 - i })),
  },
  ...rooms,
  ...unionwar,
  BuildingListWnd: { landId: 3 },
  BuildingConditionWnd: { landId: 3, type: 20 },
  BuildingNormalWnd: { landId: 1, type: 17, nDBId: 2 },
  CampWnd: { landId: 3, type: 22, switch: 1 },
  ResearchWnd: { landId: 3, type: 28, switch: 1 },
  CampArmyWnd: { type: 4 },
  GardenWnd: { landId: 3, type: 34, switch: 1 },
  StoreWnd: { landId: 3, type: 21, switch: 1 },
  HorseMarketWnd: { landId: 3, type: 48, switch: 1 },
  SkillHouseWnd: { landId: 3, type: 50, switch: 1 },
  UnionHouseWnd: { landId: 3, type: 23, switch: 1 },
  MarketWnd: { landId: 3, type: 19, switch: 2 },
  TradeWnd: { landId: 3, type: 20, switch: 1 },
  // Sells the first piece in the dictionary, whatever it is. With no equipment at all the
  // destructuring throws.
  TradeEquipSellWnd: () => {
    const [{ nId, nType }] = Object.values((window as any).classOf('EquipmentDictModel').dictEquipment) as any[];
    return { equipId: nId, type: nType };
  },
  TradeTreasureSellWnd: { order: 0, nType: 7075, node: 7075, kind: 0 },
  ForgeIronWnd: { landId: 3, type: 37, switch: 1 },
  ForgePaperWnd: { landId: 3, type: 41, switch: 1 },
  BlendMaterialWnd: { landId: 3, type: 45, switch: 1 },
  BlendBookWnd: { landId: 3, type: 47, switch: 1 },
  MaterialWnd: { buildingType: 45, meterialNum: 3 },
  PropVipUseBox: { event: 'MATERIAL_SELECT', param: { id: 5001, makeid: -1, meterialNum: 3 } },
  ProduceWeaponWnd: { landId: 3, type: 38, switch: 1 },
  ProduceSelectWnd: { buildingType: 38, buildingLevel: 9, scienceType: 40 },
  MixEquipWnd: { landId: 3, type: 49, switch: 1 },
  MixHorseEquipWnd: { landId: 3, type: 55, switch: 1 },
  MixEquipSelectWnd: { id: 0, except: 0, img: 1 },
  MixHorseEquipSelectWnd: { id: 2, except: 0, img: 2 },
  MixActivatorWnd: { num: 21 },
  BlendTreasureWnd: { landId: 3, type: 46, switch: 1 },
  ForgeScaleWnd: { landId: 3, type: 39, switch: 1 },
  ForgeWoodWnd: { landId: 3, type: 43, switch: 1 },
  ProduceArmorWnd: { landId: 3, type: 40, switch: 1 },
  ProduceBookWnd: { landId: 3, type: 42, switch: 1 },
  ProduceGroceryWnd: { landId: 3, type: 44, switch: 1 },
  WineBarWnd: { landId: 3, type: 18, switch: 1 },
  SpeedUpWnd: { command: 'NET_COMM_BUILTSPEEDUP', hostId: 2, time: 7200 },
  PropConsumeWnd: { arrs: [] },
  SpeedUpConfirmWnd: { type: 28, command: 'NET_COMM_CAMPSPEEDUP', hostId: 1, time: 27000 },
  RenameWnd: { kind: 40, name: '诸葛亮', event: 'NET_COMM_PLAYERRENAME', param: { id: 1, name: '' } },
  InspireWnd: { war: 1 },
  CompeteSpeakWnd: { indexArr: [6], gapsArr: [600] },
  CompeteRecordWnd: placings(),
  WorldCompeteSpeakWnd: { indexArr: [9], gapsArr: [600] },
  WorldCompeteRecordWnd: placings('洛阳一区_'),
  BattleCampaignWnd: { event: 'NET_COMM_FIELD_JOIN' },
  WorldmapCampaignWnd: { tarX: 290, tarY: 287, type: 1 },
  WorldmapStragetyWnd: { tarX: 288, tarY: 285, type: 2, arrGens: [], schemes: [], goods: { nGold: 0, nRice: 500, nWood: 0, nIron: 0 }, soldiers: { nSoldierType: 1, nSoldierNum: 0 } },
  // The first cell marked as a city. If no city is among the loaded cells, data is undefined.
  WorldmapWnd: () => ({ data: Object.values((window as any).classOf('CellDictModel').dictCell as Record<string, any>).find(({ bIsCity }) => bIsCity) }),
  WorldmapEventDetailWnd: { nDBId: 0, arrGensInfo: [{ name: '赵云', type: 1, num: 900 }], arrScheme: [100], nGold: 5, nRice: 800, nWood: 0, nIron: 0 },
  CollectionMemoEditWnd: { id: 1, name: '虎牢关', pos: '(290,303)', memo: '董卓的前哨' },
  // The field has to be in the cache before the scene opens, because the returned argument carries
  // the level and nothing else.
  PushmapFieldScene: () => {
    const classOf = (window as any).classOf;
    // The key repeats the nId of the entry, so both have to change together.
    const fieldInfoDic = { 1: { nId: 1, strName: '黄巾贼', nType: 2, nArms: 900 } };
    // The first general of the lord goes on campaign, so he needs at least one. nLevel agrees with
    // the level returned below.
    Object.assign(classOf('PushmapDataCache').instance, { nLevel: 5, fieldInfoDic, fieldCampaignGens: [classOf('GeneralArrModel').arrGenerals[0].nId] });
    return { level: 5 };
  },
  PushmapResultWnd: { result: 1, dropList: [{ dropType: 18, dropEquip: 0, resourceNum: 300 }, { dropType: 21, dropEquip: 0, resourceNum: 150 }, { dropType: 22, dropEquip: 0, resourceNum: 1 }] },
  WorldmapCampaignCityNameWnd: { type: 5, data: {} },
  // Needs a general who has awakened; without one, gen is undefined.
  AwakeScene: () => ({ gen: (window as any).classOf('GeneralArrModel').arrGenerals.find(({ awakeLevel }: any) => awakeLevel > 0) }),
  AdjutantSelectWnd: { adjutant: 1 },
  // The general is found through the adjutant's own genId, so the two belong together. The
  // dictionary must have at least one adjutant.
  AwakeAdjutantWnd: () => {
    const { classOf } = window as any;
    const [adjutant] = Object.values(classOf('AdjutantDictModel').dictAdjutant) as any[];
    return { adjutant, gen: classOf('GeneralArrModel').getGeneralById(adjutant.genId), kind: 7 };
  },
  PrincessJewelWnd: { widget_type: 1 },
  PrincessJewelBuyWnd: { nPropType: 402 },
  LiandanScene: { landId: 1, type: 60, nDBId: 2 },
  LiandanPropUseBoxWnd: { prop: 52 },
  KingCityMarvelUpgradeWnd: { cell: { xPos: 300, yPos: 280, strLordsName: '诸葛亮' }, kind: 3, level: 4, isMine: true },
  MixStoneSelectWnd: { mainType: -1 },
  MakeSelectWnd: { kind: 1, subKind: 16, type: 1 },
  HejiIntroWnd: { viewKind: 1 },
  MathGenSelectWnd: { type: 1000 },
  VeinOperateWnd: { genId: 1, vein: 18, state: 4 },
  LockerSettingWnd: { first: true, password: '' },
  VirtualKeyBoardWnd: { key: 0 },
  NewerGuideTalkWin: { base: { strSpeak: "请前往点兵场，为武将<font color='#00FF00'>分配士兵</font>。" } },
  // Takes a piece with a positive nTieGen; -1 also occurs in that field, so a test for truth would
  // not do. nId is read from the match at once, so the sample throws if there is none.
  GeneralGhostEquipInfoWnd: () => ({ equipId: (Object.values((window as any).classOf('WingEquipDictModel').dictWing) as any[]).find(({ nTieGen }) => nTieGen > 0).nId }),
  // The same search among the horses' pieces, by nTieHorse. kindId is fixed and doesn't come from
  // the piece found.
  HorseGhostEquipInfoWnd: () => ({ equipId: (Object.values((window as any).classOf('WingEquipDictModel').dictHorseWing) as any[]).find(({ nTieHorse }) => nTieHorse > 0).nId, kindId: 10006 }),
  // Throws when the lord has no horse.
  GeneralHorseInfoWnd: () => ({ horseId: (window as any).classOf('HorseArrModel').arrHorses[0].nId }),
  // Chooses the horse through the cache and returns no arguments.
  HorseWnd: () => {
    const { classOf } = window as any;
    // All three values come from the first horse, so general, horse and place agree.
    const [{ nGenId, nId, nPos }] = classOf('HorseArrModel').arrHorses;
    classOf('HorseDataCache').instance.addCurrentHorse(nGenId, nId, nPos);
  },
  VeinWnd: () => {
    const { classOf } = window as any;
    // Index 1 is the second general, so the lord needs two. No place is passed here, unlike in
    // GeneralWnd.
    classOf('GeneralDataCache').instance.addCurrentGeneral(classOf('GeneralArrModel').arrGenerals[1].nId);
  },
  EquipSelectWnd: { kind: 1, genId: 1 },
  StoneSelectWnd: { commandEvent: 'inlay_takeon_stone', kind: 1 },
  EquipInlayWnd: () => {
    // Only a piece with holes can be inlaid, and a count of 0 fails this test. Destructuring
    // throws if no piece has any.
    const { nId, nKind }: any = Object.values((window as any).classOf('EquipmentDictModel').dictEquipment).find(({ nHoleNum }: any) => nHoleNum);
    return { equipId: nId, equipKind: nKind, isHorse: false };
  },
  // The same piece as in EquipInlayWnd, but this window expects the names id, typeId, kindId and
  // lv.
  GeneralEquipInfoWnd: () => {
    const { nId, nType, nKind, nLv }: any = Object.values((window as any).classOf('EquipmentDictModel').dictEquipment).find(({ nHoleNum }: any) => nHoleNum);
    return { id: nId, typeId: nType, kindId: nKind, lv: nLv };
  },
  HorseEquipInfoWnd: () => {
    // Any piece for a horse will do, so the first is taken without a test for holes.
    const { nId, nType, nKind, nLv }: any = Object.values((window as any).classOf('EquipmentDictModel').dictHorseEquip)[0];
    return { id: nId, typeId: nType, kindId: nKind, lv: nLv };
  },
  HorseInfoWnd: () => ({ horseId: (window as any).classOf('HorseArrModel').arrHorses[0].nId }),
  // The keys are strings and must become numbers before they are compared. Both bounds are
  // excluded, so 821 to 999 qualify, and integer keys come in ascending order, which gives the
  // lowest.
  SkillInfoWnd: () => ({ skillId: Object.keys((window as any).classOf('PropDictModel').dictProp).map(Number).find((type) => type > 820 && type < 1000), type: 6 }),
  // The id is the key of the first entry, where GeneralSkillInfoWnd reads the nId inside it.
  UniqueInfoWnd: () => ({ skillId: Number(Object.keys((window as any).classOf('SkillDictModel').dictUnique)[0]) }),
  ShopBuyWnd: { type: 43, payType: 3 },
  ShopNpcBuyWnd: { type: 16, npcType: 1, npcLevel: 2, isHorse: true, payType: 3 },
  PropInfoWnd: { type: 104 },
  PropOpenWnd: { type: 34 },
  PropEquipOperate: () => {
    // Tests for exactly -1, so a piece with 0 or a general's number in nTieGen is passed over.
    const { nId, nType }: any = Object.values((window as any).classOf('EquipmentDictModel').dictEquipment).find(({ nTieGen }: any) => nTieGen === -1);
    return { equipId: nId, equipType: nType, isHorse: false };
  },
  PropTreasureOperate: { type: 8001 },
  PropMailBox: { id: 0, type: 7075, source: 3 },
  PropGiftBagWnd: { type: 361 },
  KingCityTalkWnd: { msg: '恭喜城主大人获得超优惠的宝藏：建筑队 鲁班残页', arr: [{ nAwardType: 6, nAwardNum: 10 }, { nAwardType: 16, nAwardNum: 3 }], kind: 0 },
  // Again the first piece with holes, under a third set of names: kindId, equipId and forHorse.
  EquipInfoWnd: () => {
    const { nId, nKind }: any = Object.values((window as any).classOf('EquipmentDictModel').dictEquipment).find(({ nHoleNum }: any) => nHoleNum);
    return { kindId: nKind, equipId: nId, forHorse: false };
  },
  GeneralWnd: () => {
    const classOf = (window as any).classOf;
    // Picks the general standing at place 1 in the current city and hands over the same 1 as his
    // place. Somebody must stand there, or reading nId throws.
    classOf('GeneralDataCache').instance.addCurrentGeneral(classOf('GeneralArrModel').getCurrentCityActionGens().find(({ nPos }: any) => nPos === 1).nId, 1);
  },
  GeneralSkillWnd: () => {
    const classOf = (window as any).classOf;
    // The window needs a general with both a pet and a skill. Optional chaining lets a missing
    // array count like an empty one, and the place is taken from the general himself.
    const { nId, nPos } = classOf('GeneralArrModel').getCurrentCityActionGens().find(({ arrPet, arrSkill }: any) => arrPet?.length && arrSkill?.length);
    classOf('GeneralDataCache').instance.addCurrentGeneral(nId, nPos);
  },
  // The first pet skill; an empty dictionary throws here, while GeneralUniqueInfoWnd below
  // tolerates finding nothing.
  GeneralSkillInfoWnd: () => ({ skillId: Object.values((window as any).classOf('SkillDictModel').dictPet as Record<number, { nId: number }>)[0].nId, type: 8 }),
  // Any nTieGen other than 0 passes, even a negative one. If nothing matches, skillId is
  // undefined.
  GeneralUniqueInfoWnd: () => ({ skillId: Object.values((window as any).classOf('SkillDictModel').dictUnique as Record<number, { nId: number; nTieGen: number }>).find(({ nTieGen }) => nTieGen)?.nId }),
  // Passes the whole entry of the adjutant, not his id.
  AdjutantInfoWnd: () => ({ kind: 1, adjutantData: Object.values((window as any).classOf('AdjutantDictModel').dictAdjutant)[0] }),
  ArmyWnd: () => {
    const classOf = (window as any).classOf;
    // Like GeneralWnd, but for place 2 and through the cache of armies, so the lord needs a
    // general there as well.
    classOf('ArmyDataCache').instance.addCurrentArmy(classOf('GeneralArrModel').getCurrentCityActionGens().find(({ nPos }: any) => nPos === 2).nId, 2);
  },
  ReportDetailWnd: { strContent: "<b>守军</b>\n张宝  民兵 800\n<font color='#0000FF'>粮食 3000</font>", time: '12.30 09:05', src: '285,285', tar: '288,285' },
  MailDetailWnd: { id: 0, title: '今夜子时共取寿春', src: '关云长', time: '12.30 09:05' },
  CityDonationWnd: { cityId: 1, cityName: '徐州', cityPop: 2560, cityRice: 100000 },
  MailWriteWnd: { forUnion: false, tar: '关云长' },
  FriendRemarkWnd: { id: 1 },
  EarlyMorningAutoWarResultWnd: { isFirstWnd: false, data: { nResult: 1, nGold: 300, nRice: 400, nWood: 500, nIron: 600, nRepute: 2, nExp: 0, nWarNum: 3 } },
  TaskDetailWnd: { taskTitle: '官渡之战', detail: "任务描述：\n许攸献计，火烧乌巢，曹操以少胜多。\n\n任务目标：\n<b><font color='#5bd4ff'>通关官渡之战</font></b>", type: 11, id: 1010 },
  // Puts one short fight into the cache before the scene opens, since the scene gets no arguments.
  FightScene: () => {
    const classOf = (window as any).classOf;
    // A report as JSON text. The numbers 11 and 21 in the rows of 关羽 and 张宝 return in the step
    // that follows, so they must be changed in both places.
    const text = '[["刘备","张角",36,1,"1",0],[[["关羽","2","1000","11","40","8","5","1","0_0"]],[["张宝","1","800","21","20","72","0","1","0_0"]]],[[[[0],[11,21],[[11,0,0],[21,0,0]],[[21,300],[11,50]]]]],[1,0,0,12,-5,"0","0","0","0",0]]';
    // fights holds the converted form, not the text, and numBattle matches the single fight in it.
    Object.assign(classOf('FightDataCache').instance, { fights: classOf('FightingJson2Xml').GetXMLFormat(text), numBattle: 1 });
  },
};
