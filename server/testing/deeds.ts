/*
 * Makes up plausible requests for one lord: a table from request name to a function that builds
 * that request's arguments, without sending it. Each function looks at his possessions only when
 * called, so it sees the state of that moment. Most choices come by chance from the client's
 * models, which are shared by the whole program and must therefore hold this same lord's data;
 * wine bar offers, trade orders and market horses are asked of the server's code with the lord
 * himself. Where nothing suits, a pick is an empty object, so its ids arrive as undefined in the
 * request instead of throwing here.
 */
import { rules } from '../../data/rules';
import { BuildingArrModel } from '../../src/models/BuildingArrModel';
import { CityArrModel } from '../../src/models/CityArrModel';
import { EquipmentDictModel } from '../../src/models/EquipmentDictModel';
import { GEAR_PLACES } from '../../src/models/GearData';
import { GeneralArrModel } from '../../src/models/GeneralArrModel';
import type { GeneralData } from '../../src/models/GeneralData';
import { HorseArrModel } from '../../src/models/HorseArrModel';
import { PracticeModel } from '../../src/models/PracticeModel';
import { PrincessModel } from '../../src/models/PrincessModel';
import { PropDictModel } from '../../src/models/PropDictModel';
import { SkillDictModel } from '../../src/models/SkillDictModel';
import { UnionScinceDictModel } from '../../src/models/UnionScinceDictModel';
import { UserInfoModel } from '../../src/models/UserInfoModel';
import { VeinDictModel } from '../../src/models/VeinDictModel';
import type { WingEquipData } from '../../src/models/WingEquipData';
import { WingEquipDictModel } from '../../src/models/WingEquipDictModel';
import { candidates } from '../../src/modules/prop/equipChoices';
import { PropDataCache as Kind } from '../../src/modules/prop/PropDataCache';
import { propUses } from '../../src/modules/prop/propUses';
import type { Asked, RequestName } from '../../src/net/messages';
import { NetCmd } from '../../src/net/NetCmd';
import { cellId } from '../../src/rules/cells';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal';
import { fitsSocket } from '../../src/rules/gearLevels';
import { offersOf } from '../lords/tavern';
import stable from '../modules/horse';
import trade from '../modules/trade';
import { isFree } from '../war/lands';
import { anyOf, below } from '../world/chance';
import { allPlaces, PROVINCE } from '../world/map';
import type { Player } from '../world/player';

/** One of them; where there is none, somebody whom no request can name. */
const one = <T extends object>(list: readonly T[] | Record<number, T>, fits: (item: T) => boolean = () => true): T => anyOf(Object.values(list).filter(fits)) ?? ({} as T);

/** Whoever is away can do nothing else. */
const general = (fits: (general: GeneralData) => boolean = () => true) => one(GeneralArrModel.getCurrentCityGens(), (each) => each.nState !== C.GEN_STATE_CAMPAIGN && fits(each));
/**
 * Nobody in that status gives undefined, so the request still goes out with no general in it.
 */
const practising = (status: number) => general(({ practiceStatus }) => practiceStatus === status).nId;
/**
 * Without an argument the `??` falls back to the very comparison on the right, so both sides agree
 * and ridden and free horses alike pass. With true or false only that sort remains. A horse on
 * campaign is left out in every case.
 */
const horse = (isRidden?: boolean) => one(HorseArrModel.arrHorses, ({ nGenId, nState }) => nState !== C.GEN_STATE_CAMPAIGN && (isRidden ?? nGenId > 0) === nGenId > 0);
/**
 * Same three-way switch as for horses: true for worn pieces, false for loose ones, nothing for
 * either. Here no check is made whether the wearer is on campaign.
 */
const piece = (isWorn?: boolean) => one(EquipmentDictModel.dictEquipment, ({ nTieGen }) => (isWorn ?? nTieGen > 0) === nTieGen > 0);
const harness = (isWorn?: boolean) => one(EquipmentDictModel.dictHorseEquip, ({ nTieHorse }) => (isWorn ?? nTieHorse > 0) === nTieHorse > 0);
const wing = () => one(WingEquipDictModel.dictWing, ({ nTieGen }) => nTieGen > 0);
/** What the client offers for somebody's wings, and for a horse's wings and sword. */
const feather = (...kinds: number[]): number => one(kinds.flatMap((kind) => candidates(kind, 0))).id;
/**
 * The horse's kinds are sums of the horse equipment constant and the constant for the sort of
 * piece, and must be built this way to be passed to `feather`, which throws the candidates of all
 * kinds given to it into one pool.
 */
const [WINGS, HORSE_WINGS, HORSE_SWORD] = [Kind.GENERAL_WING_TYPEID, Kind.HORSE_EQUIP_TYPEID + Kind.WING_TYPEID, Kind.HORSE_EQUIP_TYPEID + Kind.SWORD_TYPEID];
/**
 * Both ids come from one record, so the general named is the one to whom the skill is tied. Two
 * separate picks would mostly pair strangers. The function itself serves as the table entry for
 * several requests that take exactly these two fields.
 */
const skill = () => {
  const { nId: skillId, nTieGen: genId } = one(SkillDictModel.dictSkill);
  return { genId, skillId };
};
const beast = () => {
  const { nId: petId, nTieGen: genId } = one(SkillDictModel.dictPet);
  return { genId, petId };
};
/**
 * Unlike `skill`, this passes over records without a general, because the requests that use it
 * concern a skill somebody already has. The free ones are picked separately for
 * NET_COMM_UNIQUE_TIEUP.
 */
const unique = () => {
  const { nId: skillId, nTieGen: genId } = one(SkillDictModel.dictUnique, ({ nTieGen }) => nTieGen > 0);
  return { genId, skillId };
};
const building = () => one(BuildingArrModel.getInstance().arrBuildings);
/**
 * The dictionary keeps a list of timers under each key, so the lists are flattened first;
 * otherwise the pick would be a whole list without an nDBId.
 */
const forging = () => one(Object.values(UserInfoModel.dictTimerForge).flat());
const princess = () => one(PrincessModel.instance.princessInfoArr);
const city = () => one(CityArrModel.arrCitys).id;
/**
 * Counts from 1 up to and including `most`, where `below` starts at 0: `some(3)` gives 1, 2 or 3.
 * Use it for amounts, and `below` for positions and indexes.
 */
const some = (most: number): number => 1 + below(most);

type Item = (typeof rules.prop)[number];
/**
 * An item counts as held as soon as its type is a key in the lord's dictionary; the number he has
 * is not looked at. A request may thus ask for more than he owns, and gets an undefined type when
 * nothing fits.
 */
const held = (fits: (item: Item) => boolean): number => one(rules.prop, (item) => item.nType in PropDictModel.dictProp && fits(item)).nType;
/**
 * Finds a held item by the request that using it leads to, so `propUses` decides which items
 * belong to which request and no item types are listed here.
 */
const itemFor = (request: keyof typeof NetCmd): number => held(({ nType }) => propUses.get(nType) === NetCmd[request]);
const pill = (kind: number): number => held(({ nPropKind }) => nPropKind === kind);
/**
 * `Number` turns an output that is no plain number into NaN, and NaN > 0 is false, so items with
 * composite outputs such as "1_5" drop out along with those that yield zero.
 */
const book = (kind: number): number => held(({ nKind, nOutput }) => nKind === kind && Number(nOutput) > 0);

/** What a lord can do with all that he owns. He reaches for whatever lies there, so not everything succeeds. */
export const deedsOf = (lord: Player): { readonly [N in RequestName]?: () => Asked<N> } => ({
  NET_COMM_GENERALUPGRADE: () => ({ genId: general().nId }),
  NET_COMM_GENERALSPEEDUP: () => ({ id: general(({ strEndTime }) => !!strEndTime).nId, prop: pill(C.SCIENCETYPE_GENERALSPEEDUP), num: some(50) }),
  NET_COMM_GENERALCANCEL: () => ({ genId: general(({ strEndTime }) => !!strEndTime).nId }),
  NET_COMM_GENERALTITLE_UPGRADE: () => ({ genId: general().nId }),
  NET_COMM_GENERAL_UPGRADE_STAR: () => ({ genId: general().nId }),
  NET_COMM_GENERAL_EXPBALL: () => ({ genId: general().nId, propType: C.PROP_JINGYANSHENDAN, propNum: some(3) }),
  // Standby places are negative, places in active service start at 0. The minus turns 1 up to the
  // limit into -1 down to its negative, so 0 can never be sent as a standby place.
  NET_COMM_GENERAL_STANDBY: () => ({ genId: general().nId, pos: -some(C.CITY_GEN_INACTIVE_NUM) }),
  NET_COMM_GENERAL_STANDBY_EXCHANGE: () => ({ standbyGenId: general(({ nPos }) => nPos < 0).nId, genId: general(({ nPos }) => nPos >= 0).nId }),
  NET_COMM_GENERAL_ARMISTICE: () => ({ genId: general().nId, pos: below(C.CITY_GEN_ACTIVE_NUM) }),
  NET_COMM_GENERAL_AWAKE: () => ({ cityId: UserInfoModel.objCity.nId, genId: general().nId }),
  NET_COMM_ADJUTANT_ADORN: () => {
    // One slot is written in three ways: slot 2 is bit 4 in `nAdjutant`, index 3 in `adjutants`,
    // and `addType` 4 in the request. The three must move together when one is changed.
    const slot = below(5);
    // The main general must not be an adjutant himself, must have the slot's bit set, and must
    // have -1 there, meaning nobody fills it yet.
    const tieGen = general(({ nAdjutant, nAdjutantFlag, adjutants }) => !nAdjutantFlag && !!(nAdjutant & (1 << slot)) && adjutants[slot + 1] === -1).nId;
    // The helper comes from standby, serves nobody else as adjutant and has no end time running.
    // He cannot be the main general's own adjutant already, since `nAdjutantFlag` must be unset.
    return { tieGen, assistCity: UserInfoModel.objCity.nId, assistId: general(({ nPos, nAdjutantFlag, strEndTime }) => nPos < 0 && !nAdjutantFlag && !strEndTime).nId, addType: 1 << slot };
  },
  // First his soldiers go home.
  NET_COMM_ADJUTANT_UNLOAD: () => {
    // The empty list as default matters: when no general fits, the pick has no `adjutants`, and
    // `findIndex` on the next line would throw.
    const { nId: tieGen, adjutants = [] } = general((main) => !main.nArmsNum && main.adjutants.some((type) => type > 0));
    // Undoes the shift by one between list and bits: a first adjutant at index 3 belongs to slot
    // 2, so the type sent is 1 << 2, that is 4.
    return { tieGen, adjutantType: 1 << (adjutants.findIndex((type) => type > 0) - 1) };
  },
  // Only a general with nothing attached is chosen: on standby, without soldiers, horse or
  // adjutants, and not an adjutant himself. An empty horse place is -1, not 0, hence the exact
  // comparison.
  NET_COMM_GENERALDISMANTLE: () => ({ genId: general(({ nPos, nArmType, nHorse, nAdjutantFlag, adjutantNum }) => nPos < 0 && !nArmType && nHorse === -1 && !nAdjutantFlag && !adjutantNum).nId }),
  NET_COMM_WINEBAREMPLOY: () => {
    // The id and type are taken from the same offer, out of what the server has for this lord now,
    // so they match each other.
    const { nWineId: wineId, nType: type } = one(offersOf(lord).present);
    return { wineId, type, pos: -some(C.CITY_GEN_INACTIVE_NUM) };
  },
  NET_COMM_PRACTICE_UPGRADE_START: () => ({ nGenId: general().nId }),
  NET_COMM_PRACTICE_UPGRADE_ACC: () => ({ nGenId: general().nId, prop: pill(C.SCIENCETYPE_GENERALSPEEDUP), num: some(50) }),
  NET_COMM_PRACTICE_CUITI: () => ({ nGenId: general().nId }),
  NET_COMM_RESCUE_UPGRADE_START: () => ({ nGenId: practising(PracticeModel.PRACTICE_STATUS_LIGHTNING) }),
  NET_COMM_RESCUE_UPGRADE_ACC: () => ({ nGenId: practising(PracticeModel.PRACTICE_STATUS_RESCUE), prop: pill(C.SCIENCETYPE_GENERALSPEEDUP), num: some(5) }),
  NET_COMM_PRACTICE_RESCUE_BREACH: () => ({ nGenId: practising(PracticeModel.PRACTICE_STATUS_BREAK) }),
  NET_COMM_HEALING_UPGRADE_ACC: () => ({ nGenId: practising(PracticeModel.PRACTICE_STATUS_HEALING), prop: pill(C.SCIENCETYPE_GENERALSPEEDUP), num: some(5) }),
  NET_COMM_SKILL_TIEUP: () => ({ genId: general().nId, propType: book(6), pos: below(3) }),
  NET_COMM_SKILL_UPGRADE: skill,
  NET_COMM_PET_TIEUP: () => ({ genId: general().nId, propType: book(8), pos: below(3) }),
  NET_COMM_UNIQUE_TIEOFF: unique,
  NET_COMM_SKILL_TIEOFF: skill,
  NET_COMM_SKILL_TAKEOFF: skill,
  NET_COMM_PET_UPGRADE: beast,
  // The same pair as for the upgrade, but this request calls the general `gid`, so `beast` cannot
  // be used directly as the entry.
  NET_COMM_PET_TAKEOFF: () => {
    const { genId: gid, petId } = beast();
    return { gid, petId };
  },
  NET_COMM_UNIQUE_TIEUP: () => ({ genId: general().nId, skillId: one(SkillDictModel.dictUnique, ({ nTieGen }) => !nTieGen).nId }),
  NET_COMM_UNIQUE_UPGRADE: unique,
  NET_COMM_GENERAL_SKILL_HOLE: () => ({ genId: general().nId }),
  NET_COMM_GENERAL_PET_HOLE: () => ({ genId: general().nId }),
  NET_COMM_GENERAL_REBORN: () => ({ genId: general().nId }),
  NET_COMM_GENERAL_DEMON: () => ({ genId: general().nId }),
  NET_COMM_GENERAL_SKY: () => ({ genId: general().nId }),
  NET_COMM_VEIN_UPGRADE: () => {
    const { nId: id } = general();
    // Asks for the step after the one reached: a general at 4 asks for 5, and one without an entry
    // counts as 0 and asks for 1.
    return { id, vein: (VeinDictModel.dictVein[id]?.vein ?? 0) + 1 };
  },
  NET_COMM_VEIN_WAR: () => {
    const { nId: id } = general();
    // The fighter is drawn separately from the general whose vein is fought for, so the two may be
    // the same or different. He needs an active place and at least one soldier.
    return { gens: [general(({ nPos, nArmsNum }) => nPos >= 0 && nArmsNum > 0).nId], id, vein: (VeinDictModel.dictVein[id]?.war ?? 0) + 1, inspire: 0 };
  },

  NET_COMM_PRINCESS_SHOW: () => ({ nPayType: 0 }),
  NET_COMM_PRINCESS_UPGRADE: () => ({ nType: princess().type }),
  NET_COMM_PRINCESS_LUCK: () => ({ nType: princess().type, nPayType: 0, nPropType: C.PROP_HONGLIHE }),
  NET_COMM_PRINCESS_JEWEL_BUY: () => ({ nPropType: one(PrincessModel.instance.jewelPriceArr).type, nPropNum: some(3), nPayType: some(2) }),
  NET_COMM_PRINCESS_JEWEL_GIVE: () => ({ nType: princess().type, nPropType: one(PrincessModel.instance.jewelInfoArr).type }),

  NET_COMM_UNIONCREATNEW: () => ({ name: `蜀${below(99)}` }),
  NET_COMM_UNIONSCIENCETODONATE: () => ({ type: one(UnionScinceDictModel.dictUnionSciences).nType, num: 10_000 * some(9) }),
  NET_COMM_UNIONDISBAND: () => ({}),

  NET_COMM_CAMPENLISTRWQUEST: () => ({ type: some(5), num: some(50) }),
  NET_COMM_CAMPSPEEDUP: () => ({ nArmId: one(UserInfoModel.arrTimerEnlist).nDBId, nPropId: pill(C.SCIENCETYPE_CAMPSPEEDUP), nNum: some(5) }),
  NET_COMM_CAMPDISMISS: () => ({ type: some(9) }),
  NET_COMM_SOLDIERDISTRIBUTE: () => ({ id: general().nId, type: some(9), num: some(500) }),
  NET_COMM_SOLDIERDISSOLVE: () => ({ id: general().nId }),
  NET_COMM_SOLDIERSUPPLY: () => ({ nAssist: below(2) }),

  NET_COMM_NEWBUILDING: () => ({ landId: 33 + below(20), type: one(rules.building_condition, ({ nType }) => !BuildingArrModel.getInstance().getBuildingByType(nType)).nType }),
  NET_COMM_UPGRADEBUILDING: () => ({ nDBId: building().nDBId }),
  NET_COMM_BUILTSPEEDUP: () => ({ nDBId: one(UserInfoModel.dictTimerCommand).nDBId, nPropId: pill(C.SCIENCETYPE_BUILTSPEEDUP), nNum: some(50) }),
  NET_COMM_BUILTCANCEL: () => ({ nDBId: one(UserInfoModel.dictTimerCommand).nDBId }),
  NET_COMM_DISMANTLEBUILDING: () => ({ nDBId: building().nDBId }),
  // The two calls draw independently: one building is to move, the other lends its land as the
  // target. With few buildings both may be the same one.
  NET_COMM_BUILDING_EXCHANGE: () => ({ nDBId: building().nDBId, nPose: building().nLandId }),
  NET_COMM_SCIENCEUPGRADE: () => ({ nType: one(rules.science_condition).nType }),
  NET_COMM_SCIENCESPEEDUP: () => ({ nType: one(UserInfoModel.arrTimerScience).nType, nPropId: pill(C.SCIENCETYPE_SCIENCESPEEDUP), nNum: some(50) }),
  NET_COMM_CONTRIBUTE: () => ({ id: UserInfoModel.objCity.nId, count: some(3) }),

  NET_COMM_EQUIPMENTTIEUP: () => {
    const { nId: equipId, nKind, nType } = piece(false);
    // The piece itself does not carry the level it demands; that stands in the rules under its
    // type. Without a loose piece `least` is undefined, every comparison with it is false, and no
    // general is chosen either.
    const { nLevel: least } = one(rules.equip, (rule) => rule.nType === nType);
    // Kinds count from 1 and GEAR_PLACES from 0, so kind 1 reads the field named at index 0. That
    // field must be -1, an empty place, so nobody is asked to wear two pieces of a kind.
    return { equipId, genId: general((wearer) => wearer.nLevel >= least && wearer[GEAR_PLACES[nKind - 1]] === -1).nId, pos: 0 };
  },
  NET_COMM_EQUIPMENTTIEOFF: () => ({ equipId: piece(true).nId }),
  NET_COMM_EQUIPMENT_UPGRADE: () => ({ equipId: piece(true).nId }),
  NET_COMM_EQUIPMENTREPAIR: () => ({ equipId: piece(true).nId, propType: pill(C.SCIENCETYPE_EQUIPMENTREPAIR) }),
  NET_COMM_EQUIP_ALLREPAIR: () => ({ assist: below(2) }),
  NET_COMM_EQUIP_HOLE: () => ({ equipId: piece().nId }),
  NET_COMM_EQUIP_TAKE_STONE: () => {
    const { nId: equipId, nKind } = one(EquipmentDictModel.dictEquipment, ({ nHoleNum, nStoreArr }) => nStoreArr.indexOf(-1) < nHoleNum);
    return { equipId, stoneType: held((stone) => fitsSocket(stone, nKind, false)) };
  },
  NET_COMM_EQUIP_TAKEOFF_STONE: () => {
    const { nId: equipId, nStoreArr } = one(EquipmentDictModel.dictEquipment, ({ nStoreArr: stones }) => stones[0] > 0);
    // The `?.` covers the lord who has no piece with a stone in its first socket; the request then
    // carries undefined for both fields.
    return { equipId, stoneType: nStoreArr?.[0] };
  },
  NET_COMM_EQUIPMENTDROP: () => ({ equipId: piece(false).nId }),
  NET_COMM_TRADE_EQUIP_ORDER: () => ({ equip: piece(false).nId, type: 0, money: 90_000 }),
  // Order ids are taken straight from the server's own listing for this lord. The `!` only quiets
  // the type checker: without orders the id is still undefined.
  NET_COMM_TRADE_EQUIP_CANCEL: () => ({ order: one(trade.NET_COMM_TRADE_EQUIP_CHECKORDER(lord).arr).nId! }),
  NET_COMM_MASTER: () => ({ nNum: some(5) }),
  NET_COMM_EQUIPMENTFORGEBEGIN: () => ({ material: one(rules.material_forge).nType, num: some(3) }),
  NET_COMM_EQUIPMENTFORGESPEEDUP_IRON: () => ({ nDBId: forging().nDBId, nPropId: pill(C.SCIENCETYPE_FROGEIRONSPEEDUP) }),
  NET_COMM_EQUIPMENTFORGECANCEL: () => ({ nDBId: forging().nDBId }),
  NET_COMM_EQUIPMENTTOBLEND: () => ({ material: held((item) => rules.material_merge.some(({ nType1 }) => nType1 === item.nType)), nNum: some(2) }),
  NET_COMM_EQUIPMENTTOMAKEUP: () => ({ book: held((item) => rules.equip_merge.some(({ nBook }) => nBook === item.nType)) }),
  NET_COMM_HORSE_TIEUP: () => ({ horseId: horse(false).nId, genId: general().nId, pos: below(3) }),
  NET_COMM_HORSE_TIEOFF: () => ({ id: horse(true).nId }),
  NET_COMM_HORSE_UPGRADE: () => ({ id: horse().nId }),
  NET_COMM_HORSE_SPEEDUP: () => ({ id: one(UserInfoModel.dictTimerHorse, ({ nState }) => nState === 1).nId, prop: pill(C.SCIENCETYPE_HORSE_SPEEDUP), num: some(50) }),
  NET_COMM_HORSE_DRINKWATER: () => ({ horseId: horse().nId, prop: C.PROP_NUQIDAN }),
  NET_COMM_HORSE_DROP: () => ({ horseId: horse(false).nId }),
  NET_COMM_HORSEMARKET_EMPLOY: () => ({ id: one(stable.NET_COMM_HORSEMARKET_LIST(lord, { city: UserInfoModel.objCity.nId }).arr).nWineId! }),
  NET_COMM_HORSEEQUIP_TIEUP: () => {
    const { nId: equipId, nKind, nType } = harness(false);
    const { nLevel: least } = one(rules.horse_equip, (rule) => rule.nType === nType);
    // The same test of level and empty place as for a general's gear, here on the horse that is to
    // carry the piece; the level comes from `horse_equip`.
    return { equipId, horseId: one(HorseArrModel.arrHorses, (carrier) => carrier.nLevel >= least && carrier[GEAR_PLACES[nKind - 1]] === -1).nId };
  },
  NET_COMM_PROP_SELL_TRADE: () => ({ nType: 0, num: 1, money: 9, nKind: 1, nPropID: one(HorseArrModel.arrHorses, ({ nType, nGenId }) => nGenId === -1 && C.TRADE_GODHORSE_LIST.includes(nType)).nId }),
  NET_COMM_HORSEEQUIP_DROP: () => ({ equipId: harness(false).nId }),
  NET_COMM_HORSEEQUIP_REPAIR: () => ({ id: harness(true).nId, prop: pill(C.SCIENCETYPE_EQUIPMENTREPAIR) }),
  NET_COMM_HORSE_EQUIP_HOLE: () => ({ equipId: harness().nId }),
  NET_COMM_HORSE_EQUIP_TAKE_STONE: () => {
    const { nId: equipId, nKind } = one(EquipmentDictModel.dictHorseEquip, ({ nHoleNum, nStoreArr }) => nStoreArr.indexOf(-1) < nHoleNum);
    // The last argument tells `fitsSocket` that the piece belongs to a horse; for the gear of
    // generals it is false.
    return { equipId, stoneType: held((stone) => fitsSocket(stone, nKind, true)) };
  },
  NET_COMM_GENERAL_TAKEON_WING: () => ({ genId: general(({ nWing }) => nWing <= 0).nId, equipId: feather(WINGS) }),
  NET_COMM_GENERAL_REPLACE_WING: () => ({ genId: general(({ nWing }) => nWing > 0).nId, equipId: feather(WINGS) }),
  NET_COMM_HORSE_TAKEON_WING_EQUIP: () => ({ horseId: horse().nId, equipId: feather(HORSE_WINGS, HORSE_SWORD) }),
  NET_COMM_HORSE_TAKEOFF_WING_EQUIP: () => {
    // Both dictionaries are searched, since a piece tied to a horse may lie in either. Horse and
    // piece come from one record, so the request names the horse that really bears it.
    const { nId: equipId, nTieHorse: horseId } = one([WingEquipDictModel.dictWing, WingEquipDictModel.dictHorseWing].flatMap(Object.values<WingEquipData>), (piece) => piece.nTieHorse > 0);
    return { horseId, equipId };
  },
  NET_COMM_HORSEEQUIP_TIEOFF: () => ({ id: harness(true).nId }),
  NET_COMM_HORSEEQUIP_UPGRADE: () => ({ equipId: harness(true).nId }),
  NET_COMM_HORSEEQUIP_ALLREPAIR: () => ({ assist: 0 }),
  NET_COMM_WING_GOD_EQUIP_UPGRADE: () => ({ id: wing().nId }),

  NET_COMM_PROPUSE_DELAYTYPE: () => ({ type: itemFor('NET_COMM_PROPUSE_DELAYTYPE') }),
  NET_COMM_PROPUSE_DELAYVIP: () => ({ type: itemFor('NET_COMM_PROPUSE_DELAYVIP') }),
  NET_COMM_PROPUSE_RESSPEEDUP: () => ({ type: itemFor('NET_COMM_PROPUSE_RESSPEEDUP') }),
  NET_COMM_PROPUSE_RESPACK: () => ({ type: itemFor('NET_COMM_PROPUSE_RESPACK') }),
  NET_COMM_PROPUSE_REFIRE: () => ({}),
  // Others change the generals only at the next login.
  NET_COMM_TREASURE_ADD: () => ({ type: held(({ nType, nOutput }) => nType > 8000 && /^(1|6|7|12)_/.test(nOutput)) }),
  NET_COMM_SHOPBUYPROP: () => ({ type: one(rules.prop, ({ nCanBuy }) => !!nCanBuy).nType, num: some(3), paytype: 1 }),
  NET_COMM_MARKETBUY: () => ({ nRice: below(999), nWood: below(999), nIron: below(999), nGold: 9999 }),
  NET_COMM_MARKETSELL: () => ({ nRice: below(999), nWood: below(999), nIron: below(999) }),
  NET_COMM_TRADE_RESOURCE_ORDER: () => ({ type: some(4), num: 10_000_000, price: some(9) }),
  NET_COMM_TRADE_RESOURCE_CANCEL: () => ({ order: one(trade.NET_COMM_TRADE_RESOURCE_CHECKORDER(lord).arr).nId! }),
  NET_COMM_DOMIN_DRAGON_CONTRIBUTE: () => ({ nNum: some(3) }),

  NET_COMM_WARTRANSPORTCAMPAIGN: () => ({ nDestCity: city(), nGid: general().nId, nTransportTeam: 1, nRice: below(999), nWood: below(999), nIron: 0, nGold: below(999) }),
  NET_COMM_WARSOLDIERTRANSCAMPAIGN: () => ({ nTarCityId: city(), nGid: general().nId, nSoldierType: some(9), nSoldierNum: some(5) }),
  NET_COMM_WARDISPATCHCAMPAIGN: () => ({ nDestcity: city(), arrGens: [general().nId] }),
  NET_COMM_WARROBCAMPAIGN: () => {
    // Takes only places whose `npc` is 1 to 8; 0 and anything from 9 up are passed over.
    const { x, y } = one(allPlaces(), ({ npc }) => npc > 0 && npc < 9);
    return { nTarCityId: cellId(x, y), arrGens: [general(({ nPos, nArmsNum }) => nPos >= 0 && nArmsNum > 0).nId], arrSchemes: [], nInspire: 0, nSecondCity: 0 };
  },
  NET_COMM_WAR_ARRIVENOW: () => ({ id: one(UserInfoModel.arrTimerEvents).nDBId }),
  NET_COMM_PROPUSE_USERNPCCAMPAIGN: () => ({ type: C.PROP_YONGWANGZHIQIAN }),
  NET_COMM_CITYMOVE: () => {
    // Draws 99 random spots on a square of three provinces a side and keeps the free ones. Should
    // all be taken, the spread adds nothing and the request has an item but no coordinates.
    const meadow = one(Array.from({ length: 99 }, () => ({ xPos: below(3 * PROVINCE), yPos: below(3 * PROVINCE) })), ({ xPos, yPos }) => isFree(cellId(xPos, yPos)));
    return { ...meadow, propType: C.PROP_FEIXINGQI };
  },
  NET_COMM_PROPUSE_SETMAINCITY: () => ({ city: city() }),
  NET_COMM_KINGCITY_UPGRADE: () => ({}),
  NET_COMM_MORNING_EVENT_REPORT: () => ({}),
  NET_COMM_MORNING_EVENT_AWARD: () => ({}),
  NET_COMM_EARLYMORNING_EVENT_WAR_SETUP: () => ({ level: below(3) }),
});
