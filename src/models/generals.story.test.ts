import { expect, test, vi } from 'vitest';
import { Logger } from '../platform/Logger';
import { adjutantGift } from '../rules/adjutants';
import { Adjutant } from './Adjutant';
import { AdjutantDictModel } from './AdjutantDictModel';
import { CityArrModel } from './CityArrModel';
import { countDown } from './countDown';
import { DataCtrl_Jewel } from './DataCtrl_Jewel';
import { Data_CommandingRoom } from './Data_CommandingRoom';
import { Data_HorseRoom } from './Data_HorseRoom';
import { EquipmentDictModel } from './EquipmentDictModel';
import { GeneralArrModel } from './GeneralArrModel';
import type { GeneralData } from './GeneralData';
import { HorseArrModel } from './HorseArrModel';
import { MapModel } from './MapModel';
import { MarvelModel } from './MarvelModel';
import { PracticeModel } from './PracticeModel';
import { PrincessModel } from './PrincessModel';
import { SoulPetModel } from './SoulPetModel';
import { Dice } from './testing/dice';
import { generalRecord, horseRecord, serveGeneralRules } from './testing/generals';
import { UserInfoModel } from './UserInfoModel';
import { VeinDictModel } from './VeinDictModel';
import { WingEquipData } from './WingEquipData';
import { WingEquipDictModel } from './WingEquipDictModel';

const hall = Data_CommandingRoom.instance;
const stable = Data_HorseRoom.instance;
const { dictEquipment: pieces, dictHorseEquip: horsePieces } = EquipmentDictModel;
const { dictWing: wings, dictHorseWing: swords } = WingEquipDictModel;
const CITY = 1;
const KING_CITY = 2;

/** The soldiers for whom the server would say that an adjutant makes room. */
const armsOf = (general: GeneralData): number => 10 * general.nLevel + general.practiceLevel;

/** The server's lists of generals and horses as they would be now. */
function lists() {
  const adjutants = Object.values(AdjutantDictModel.dictAdjutant);
  const generals = GeneralArrModel.arrGenerals.map((general) => {
    const { nId, nCity, nType, nPos, nLevel, nTitleLevel, nStar, awakeLevel } = general;
    const [nForce, nWit, nPower, nCommand, nQuick] = general.baseStats;
    const post = adjutants.find((adjutant) => adjutant.id === nId);
    return generalRecord(nId, {
      nCity, nType, nPos, nLevel, nTitleLevel, nStar, nAwakenLevel: awakeLevel, nForce, nWit, nPower, nCommand, nQuick,
      ...(post && { nAdjutantFlag: 1, nGenId: post.genId, nAddType: 2 ** (post.propertyType - 1), nAddNum: post.added, nAssistArm: armsOf(general) }),
    });
  });
  const horses = HorseArrModel.arrHorses.map(({ nId, nGenId, nPos, nLevel, bWater, fForce, fWit, fPower, fCommand, fQuick }) =>
    horseRecord(nId, { nGenId, nPos, nLevel, nWaterTime: bWater ? 1e10 : 0, fForce, fWit, fPower, fCommand, fQuick }));
  return { generals, horses };
}

function enter({ generals, horses }: ReturnType<typeof lists>): void {
  hall.getAdjutant(generals);
  hall.updatePos(generals);
  stable.updateHorse(horses);
  hall.updateHorses();
}

/** The stones that the player has set, by kind and place. */
const stones = new Map<string, { nKind: number; nPos: number; nStoneType: number }>();

/** A lost connection: the player's state is emptied, and the start-up replies fill it again, one after the other. */
function comeBack(): void {
  const fresh = lists();
  const { miracles, kingCity } = MarvelModel.instance;
  const { soulPets, petBuildings } = SoulPetModel.instance;
  const { practiceInfoDic } = PracticeModel.instance;
  const { princessInfoArr } = PrincessModel.instance;
  const { dictVein } = VeinDictModel;
  const { dominWitAdd } = MapModel.instance;
  const models = [
    GeneralArrModel, HorseArrModel, AdjutantDictModel, VeinDictModel, DataCtrl_Jewel.instance, MarvelModel.instance, SoulPetModel.instance,
    PracticeModel.instance, PrincessModel.instance, MapModel.instance,
  ];
  for (const model of models) model.clear();

  enter(fresh);
  const everyone = (change: (general: GeneralData) => void): void => GeneralArrModel.arrGenerals.forEach(change);
  const kinds = [31, 32, 33, 34, 35];
  DataCtrl_Jewel.instance.onStoneInfoReturn(kinds.map((nKind) => ({ nKind, arr2: [...stones.values()].filter((stone) => stone.nKind === nKind) })));
  kinds.forEach(hall.stoneChangeByKind);
  PracticeModel.instance.practiceInfoDic = practiceInfoDic;
  everyone((general) => {
    general.practiceCuitiChange();
    general.practiceArmMaxChange();
    general.baqiChange();
  });
  for (const [id, { vein }] of Object.entries(dictVein)) {
    VeinDictModel.setVein(Number(id), vein);
    hall.setVein(Number(id), 2 * vein, vein, vein, vein, vein);
  }
  MapModel.instance.dominWitAdd = dominWitAdd;
  everyone((general) => general.dominChange());
  PrincessModel.instance.princessInfoArr = princessInfoArr;
  everyone((general) => general.princessPropertyChange());
  SoulPetModel.instance.giveSoulPets(soulPets);
  SoulPetModel.instance.givePetBuildings(petBuildings);
  MarvelModel.instance.giveMiracles(miracles);
  MarvelModel.instance.giveKingCity(kingCity);
}

/** All that a player sees of his generals. */
const seen = () => GeneralArrModel.arrGenerals.map((general) => ({
  id: general.nId, stats: [...general.stats], arms: general.nArmsMax, horse: general.nHorse, wing: general.nWing, adjutants: [...general.adjutants],
  gear: [general.nEquipWeapon, general.nEquipBook, general.nEquipGrocery, general.nEquipArmor, general.nEquipShoes],
}));

/** One thing happens, told to the models as the modules tell it. */
function happen({ roll, pick }: Dice): void {
  const general = pick(GeneralArrModel.arrGenerals);
  const horse = pick(HorseArrModel.arrHorses);
  const piece = pick(Object.values(pieces));
  const horsePiece = pick(Object.values(horsePieces));
  const wing = pick(Object.values(wings));
  const sword = pick(Object.values(swords));
  const id = general.nId;
  const apply = (made: ReturnType<typeof stable.equipTieUp>): void => { if (made) hall.attrChange(made); };

  const events: (() => void)[] = [
    function equipment() {
      if (piece.nTieGen !== -1) {
        hall.equipTieOffResult(piece.nTieGen, piece.nId);
        piece.nTieGen = piece.nPos = -1;
      } else {
        const pos = roll(2);
        if (Object.values(pieces).some((other) => other.nTieGen === id && other.nKind === piece.nKind && other.nPos === pos)) return;
        Object.assign(piece, { nTieGen: id, nPos: pos });
        hall.genTieUpEquipment(id, piece.nId, pos);
      }
    },
    function wearAndRepair() {
      if (piece.nTieGen === -1) return;
      if (piece.nEnduring > 0) {
        piece.nEnduring = 0;
        hall.equipDurOffResult(piece.nTieGen, piece.nId);
      } else {
        hall.equipAllRepair([{ equip: piece.nId, endur: 9 }]);
        piece.nEnduring = 9;
      }
    },
    () => piece.nTieGen !== -1 && hall.equipUpgradeComplete(piece.nId),
    () => (roll(2) ? hall.equipInlay(piece.nId, 300) : hall.equipStoneTakeOff(piece.nId, 300)),
    function riding() {
      if (horse.nGenId !== -1) hall.horseTieOffResult(horse.nGenId, horse.nId);
      else {
        const pos = roll(3);
        if (HorseArrModel.arrHorses.some((other) => other.nGenId === id && other.nPos === pos)) return;
        Object.assign(horse, { nGenId: id, nPos: pos });
        hall.genTieUpHorse(id, horse.nId, pos);
      }
    },
    function horseEquipment() {
      if (horsePiece.nTieHorse !== -1) {
        const from = horsePiece.nTieHorse;
        horsePiece.nTieHorse = -1;
        apply(stable.equipTieOff(from, horsePiece.nId));
      } else if (!Object.values(horsePieces).some((other) => other.nTieHorse === horse.nId && other.nKind === horsePiece.nKind)) {
        horsePiece.nTieHorse = horse.nId;
        apply(stable.equipTieUp(horse.nId, horsePiece.nId));
      }
    },
    function horseWearAndRepair() {
      if (horsePiece.nTieHorse === -1) return;
      const worn = horsePiece.nEnduring > 0;
      horsePiece.nEnduring = worn ? 0 : 9;
      apply(worn ? stable.equipDurOff(horsePiece.nTieHorse, horsePiece.nId) : stable.equipRepair(horsePiece.nTieHorse, horsePiece.nId));
    },
    () => GeneralArrModel.getGeneralById(HorseArrModel.getHorseById(horsePiece.nTieHorse)?.nGenId ?? -1) && stable.horseEquipUpgradeComplete(horsePiece.nId),
    () => (roll(2) ? stable.equipInlay(horsePiece.nId, 300) : stable.equipStoneTakeOff(horsePiece.nId, 300)),
    function godEquipment() {
      if (sword.nTieHorse !== -1) {
        const from = sword.nTieHorse;
        sword.nTieHorse = -1;
        stable.specialEquipTieOff(from, sword.nId);
      } else if (horse.nEquipSword === -1) {
        sword.nTieHorse = horse.nId;
        stable.specialEquipTieUp(horse.nId, sword.nId);
      }
    },
    () => sword.nTieHorse !== -1 && stable.horseSpecialEquipUpgradeComplete(sword.nId),
    function water() {
      if (horse.nGenId !== -1) hall.horseWaterDrinkResult(horse.nGenId, horse.nId);
      stable.horseDrink(horse.nId, 3600);
      if (roll(2)) return;
      horse.nWaterTime = 1;
      countDown();
    },
    function horseTraining() {
      stable.horseTrainComplete(horse.nId);
      hall.horseTrainComplete(horse.nId);
    },
    function wingChange() {
      if (wing.nTieGen !== -1 || general.nWing !== -1) return;
      Object.assign(wing, { nTieGen: id });
      general.nWing = wing.nId;
      hall.wingTieUpResult(id, wing.nId);
    },
    () => hall.wingEquipUpgradeComplete(wing.nId),
    function adjutant() {
      const slot = 1 + roll(10);
      const main = pick(GeneralArrModel.arrGenerals);
      if (main.adjutants[slot] !== -1) hall.adjutantUnload(main.nId, slot);
      else if (main !== general && !general.nAdjutantFlag && !main.nAdjutantFlag && !general.adjutantNum) {
        const index = (slot - 1) % 5;
        const added = adjutantGift(index, general.stats[index], main.stats[index]);
        const record = Object.assign(new Adjutant(), { id, type: general.nType, name: general.strName, genId: main.nId, propertyType: slot, added, addedArm: armsOf(general) });
        Object.assign(general, { nGenId: main.nId, nAdjutantFlag: 1 });
        AdjutantDictModel.dictAdjutant[record.type] = record;
        hall.adjutantAdorn(record);
      }
    },
    () => hall.upgradeComplete(id, 0),
    () => general.nLevel > 5 && general.nType <= 1000 && hall.rebornGen(id, 0, 1),
    function awakening() {
      general.awakeLevel = Math.min(general.awakeLevel + 1, 10);
      general.awakeArmMaxChange();
    },
    function meridian() {
      const level = 1 + roll(10);
      VeinDictModel.setVein(id, level);
      hall.setVein(id, 2 * level, level, level, level, level);
    },
    function practice() {
      const data = general.practiceData;
      if (!data) return hall.refreshPracticeData(id);
      Object.assign(data, { nLevel: Math.min(data.nLevel + 3, 20), nForce: data.nForce + 1.5, nSpeed: data.nSpeed + 4 });
      general.practiceCuitiChange();
      general.practiceArmMaxChange();
      general.baqiChange();
    },
    function moving() {
      general.nCity = roll(6) ? CITY : KING_CITY;
      general.nPos = roll(16) - 2;
      hall.updateAdjutant();
      hall.stoneChangeAll();
    },
    function attributeStone() {
      const stone = { nKind: 31 + roll(5), nPos: roll(4), nStoneType: 0 };
      stone.nStoneType = 600 + 10 * (stone.nKind - 30) + roll(10);
      const place = `${stone.nKind} ${stone.nPos}`;
      if (stones.delete(place)) DataCtrl_Jewel.instance.onStonetakeOffReturn(stone);
      else {
        stones.set(place, stone);
        DataCtrl_Jewel.instance.onStoneTakeOnReturn(stone);
      }
      hall.stoneChangeByKind(stone.nKind);
    },
    () => (roll(2) ? hall.treasureAdd(8003) : hall.treasureLost(8003)),
    function princess() {
      PrincessModel.instance.princessInfoArr = [{ type: 1, title: roll(9) }, { type: 2, title: roll(9) }] as typeof PrincessModel.instance.princessInfoArr;
      for (const one of GeneralArrModel.arrGenerals) one.princessPropertyChange();
    },
    function domination() {
      MapModel.instance.dominWitAdd = roll(50);
      for (const one of GeneralArrModel.arrGenerals) one.dominChange();
    },
    () => MarvelModel.instance.giveMiracles([roll(9), 1, 2, 3, 4]),
    () => MarvelModel.instance.giveKingCity([roll(9), 1, 2, 3, 4]),
    () => SoulPetModel.instance.giveSoulPets([roll(9), 1, 2, 3, 4]),
    () => SoulPetModel.instance.givePetBuildings([roll(9), 1, 2, 3, 4]),
    () => enter(lists()),
  ];
  pick(events)();
}

serveGeneralRules();

test('whatever happens to generals and their gear, a fresh list from the server shows the same', () => {
  const warn = vi.spyOn(Logger, 'warn');
  vi.spyOn(Logger, 'debug').mockReturnValue();
  CityArrModel.updateCitys([CITY, KING_CITY].map((nCityId) => ({ nCityId, nKind: nCityId, nTerra: 1, nPopulatSpare: 0, nCatellanId: 0, strName: '', strLordsName: '' })));
  UserInfoModel.objCity.nId = CITY;
  for (let kind = 0; kind < 25; kind++) {
    EquipmentDictModel.equipmentIncrease(100 + kind, 1 + (kind % 5));
    EquipmentDictModel.horseEquipIncrease(200 + kind, 801 + (kind % 5));
  }
  for (let i = 0; i < 4; i++) {
    wings[300 + i] = new WingEquipData(300 + i, 700, 1, -1, -1, 0, 0);
    swords[400 + i] = new WingEquipData(400 + i, 750, 1, -1, -1, 0, 0);
  }
  const ids = Array.from({ length: 20 }, (_, i) => i + 1);
  enter({ generals: ids.map((id) => generalRecord(id, { nPos: id - 1 })), horses: ids.slice(0, 8).map((id) => horseRecord(id)) });

  const chance = new Dice();
  for (let step = 0; step < 3000; step++) {
    happen(chance);
    if (step % 20) continue;
    const before = seen();
    comeBack();
    expect(seen(), `SEED=${chance.seed}, step ${step}`).toEqual(before);
  }
  expect(warn.mock.calls.slice(0, 3)).toEqual([]);
});
