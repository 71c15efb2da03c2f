import type { GeneralRecord } from '../hall/roster';
import type { HorseRecord } from '../stable/horses';
import { serveRules } from './rules';

const item = (type: number, num: number) => ({ _: type, $: { num } });
const range = (n: number): number[] => Array.from({ length: n }, (_, i) => i + 1);

/** A small world of rules. Some values are written as text, as the archive may do. */
export function serveGeneralRules(): void {
  const general = (nID: number, more: object = {}) => ({
    nID, strName: `武将${nID}`, nTopLv: 100, nUpgrade: 2, nLengend: 0, nArms: 1, nStarProp: 1.5,
    nForce: '57', nWit: 40, nPower: 60, nCommand: 50, nSpeed: 30,
    nForceAdd: 3, nWitAdd: 2, nPowerAdd: 4, nCommAdd: 1, nSpeedAdd: 2,
    nStarForce: 1.5, nStarWit: 1, nStarPower: 1, nStarCommand: 1, nStarSpeed: 1,
    nAttackSkill: 815, nKillSkill: 821, nFly: nID + 1000, nEvil: 0, nSky: 0, ...more,
  });
  const equip = (nType: number, nKind: number) => ({ nType, nKind, nWear: 20, nBind: Number(nKind === 1), fForces: nKind, fWit: '5', fPower: 2, fCommand: 7, fSpeed: 0 });
  const wing = (nType: number, nKind: number) => ({
    nType, nKind, fUpgrade: 1.5, nForce: 10, nWit: 8, nPower: 6, nCommand: 4, nSpeed: 2, fForceAdd: 1.5, fWitAdd: 1, fPowerAdd: 1, fCommAdd: 1, fSpeedAdd: 1,
  });
  const stones = range(10).flatMap((level) => range(5).map((kind) => ({ nType: 600 + 10 * kind + level - 1, nKind: 14, nSubKind: 30 + kind, nTime: level, nOutput: `${level}` })));
  serveRules({
    general_condition: [...range(30), ...range(30).map((n) => n + 1000)].map((id) => general(id)),
    general_exp_condition: range(101).map((nLevel) => ({
      nLevel, nExperience: 500 * nLevel, nGold: 101, nProp: item(200, 3), nProp2: item(201, 1), nArmnum: 100 * nLevel, nAssistArm: 10 * nLevel,
    })),
    general_title_condition: range(5).map((nLevel) => ({ nLevel, nArmnum: 50 * nLevel })),
    general_practice_condition: range(20).map((nLevel) => ({ nLevel, nUpgrade: 1 + nLevel / 10, nArmNum: 30 * nLevel, nAssistArm: nLevel })),
    general_awaken_condition: range(10).map((nLevel) => ({ nLevel, nArmNum: 20 })),
    equip: [...range(5)].map((kind) => equip(kind, kind)),
    horse_equip: range(5).map((kind) => ({ nType: 800 + kind, nKind: kind, nWear: 20, nBind: 0, fAttr: 12.5 })),
    equip_upgrade: range(30).map((nLevel) => ({ nLevel, nGold: 100, nExp: 1, fModulus: 1.5, nPropType: 202 })),
    horse_equip_upgrade: range(30).map((nLevel) => ({ nLevel, nGold: 100, nExp: 1, fModulus: 1.5, nPropType: 203 })),
    horse_condition: range(9).map((nID) => ({
      nID, strName: `马${nID}`, fUpgrade: 2, nPower: 5, nForce: 10, nWit: 4, nCommand: 3, nSpeed: 8, fPowerAdd: 1.5, fForceAdd: 2.5, fWitAdd: 1, fCommAdd: 1, fSpeedAdd: 1,
    })),
    horse_exp_condition: range(30).map((nLevel) => ({ nLevel, nTime: 100, nRice: 10, nProp: item(205, 2) })),
    wing_condition: [wing(700, 1)],
    god_equip_condition: [wing(750, 2)],
    wing_god_equip_condition: range(20).map((nLevel) => ({ nLevel, nWood: 10, nProp: item(204, 2) })),
    channel: range(10).map((nSeq) => ({ nSeq, fForces: 2 * nSeq, fWit: nSeq, fPower: nSeq, fCommand: nSeq, fSpeed: nSeq })),
    prop: [
      { nType: 700, nKind: 12 }, { nType: 750, nKind: 13 },
      { nType: 8001, nKind: 0, nOutput: '16_20' }, { nType: 8002, nKind: 0, nOutput: '6_5' }, { nType: 8003, nKind: 0, nOutput: '14_7' },
      { nType: 300, nKind: 0, nOutput: '9', nPrice: 10 }, { nType: 5501, nKind: 0, nOutput: '4' }, ...stones,
    ],
    princess: range(2).map((nId) => ({ nId, nSkill: nId })),
    princess_skill: range(2).map((nType) => ({ nType, nForces: nType, nWit: 1, nPower: 0, nCommand: 2, nSpeed: 1 })),
    princess_title: [0, ...range(10)].map((nTitle) => ({ nTitle, nUpgrade: 0.7 })),
    skill_condition: [{ nType: 9, nTime: 10 }],
    skill_exp_condition: [{ nLevel: 1, nTime: 20 }],
  });
}

/** A general of the server's list: at level 1, without soldiers, unless told otherwise. */
export function generalRecord(nId: number, more: Partial<GeneralRecord> = {}): GeneralRecord {
  return {
    nCity: 1, nId, nType: nId, nPos: 0, strName: `武将${nId}`, nLevel: 1, nTitleLevel: 1, nForce: 57, nWit: 40, nPower: 57, nCommand: 50, nQuick: 30,
    nExp: 0, nArmType: 0, nArmsNum: 0, nState: 0, nDelay: 0, nSkillHole: 0, nPetHole: 0, nAdjutant: 4, nStar: 0, nAwakenLevel: 0, nAwakenNum: 0,
    nAddNum: 0, nAssistArm: 0, nAdjutantFlag: 0, ...more,
  };
}

export function horseRecord(nId: number, more: Partial<HorseRecord> = {}): HorseRecord {
  return {
    nId, nGenId: -1, nType: 1, strName: `马${nId}`, nLevel: 1, fPower: 5, fForce: 10, fWit: 4, fCommand: 3, fQuick: 8,
    nUpTime: 0, nState: 0, bUpgrade: 0, nWaterTime: 0, nPos: 0, ...more,
  };
}
