import { announce, type EventName } from '../../core/GEventDispatcher';
import { onePerPage } from '../../core/single';
import { ask } from '../../models/ask';
import { finish } from '../../models/countDown';
import { EquipmentDictModel } from '../../models/EquipmentDictModel';
import type { ForgeData } from '../../models/ForgeData';
import type { GearData } from '../../models/GearData';
import { PropDictModel } from '../../models/PropDictModel';
import { TimeUtils } from '../../models/TimeUtils';
import { UserInfoModel } from '../../models/UserInfoModel';
import { BaseProxy } from '../../net/BaseProxy';
import { ConstantGlobal as C } from '../../rules/ConstantGlobal';
import { elixirOf, elixirs } from '../../rules/elixirs';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { sentence } from '../../rules/LangPack2';
import { mixStones } from '../../rules/mixing';
import { itemName } from '../../rules/names';
import { Alert } from '../../ui/alerts/Alert';
import { CongratulationIntroWnd } from '../../ui/alerts/CongratulationIntroWnd';
import { hint } from '../../ui/alerts/hints';
import { MaterialDataCache } from './MaterialDataCache';
import { MaterialEventType } from './MaterialEventType';

/** What the forges and the elixir furnace make. */
const KINDS: readonly number[] = [
  C.MATERIAL_IRON, C.MATERIAL_PAPER, C.MATERIAL_WOOD, C.MATERIAL_SCALE, ...elixirs.map(({ type }) => type),
];
const ALCHEMIST = 59;

const BLENDERS: readonly number[] = [C.BUILDING_BLENDMATERIAL, C.BUILDING_BLENDTREASURE, C.BUILDING_BLENDBOOK];
const WORKSHOPS: readonly number[] = [C.BUILDING_PRODUCEWEAPON, C.BUILDING_PRODUCEBOOK, C.BUILDING_PRODUCEGROCERY, C.BUILDING_PRODUCEARMOR];

/** What a mix came to, when it was carried out. */
const FAILED = -4;
const LUCKY = -5;

/** Keeps the queues of the forges in the current city. In each only the first job counts; the next begins when that is done. */
export class MaterialProxy extends BaseProxy {
  static override get instance(): MaterialProxy {
    return onePerPage(this);
  }

  constructor() {
    super();
    this.answer({
      NET_COMM_EQUIPMENTFORGINGLIST: ({ city, arr }) => {
        if (city !== here()) return;
        for (const { type, arr2 } of arr) {
          UserInfoModel.dictTimerForge[type] = [];
          for (const { nDBId, nTime, nMatNum } of arr2) MaterialDataCache.instance.reciveBeginConfirm(nDBId, nTime, type, nMatNum);
        }
        announce(MaterialEventType.NET_COMM_EQUIPMENTFORGINGLIST_REPLAY);
      },
      NET_COMM_EQUIPMENTFORGEBEGIN: ({ nCity, nResult, nDBId, nMaterial, nDelay, nNum }) => {
        if (nCity !== here()) return;
        if (nResult <= 0) return hint(nResult === -2 ? 'quenlor_data_182_2' : 'quenlor_data_182');
        if (KINDS.includes(nMaterial)) MaterialDataCache.instance.reciveBeginConfirm(nDBId, nDelay, nMaterial, nNum);
        announce(MaterialEventType.NET_COMM_EQUIPMENTFORGEBEGIN_REPLAY);
        ask('NET_COMM_SOURCEINFO');
      },
      NET_COMM_EQUIPMENTFORGECOMPLETE: ({ nCity, nResult, nDBId, nDelay }) => {
        // It was ordered on another device, or in another city.
        if (nResult > 0 && !queueOf(nDBId).length) ask('NET_COMM_PROPHOLDING');
        for (const job of nCity === here() ? queueOf(nDBId) : []) {
          if (job.nDBId !== nDBId) job.runFor(job.nRestTime);
          else if (nResult < 0) {
            job.nState = 1;
            job.runFor(nDelay);
            tellEnd(job);
          } else if (job.nState !== 0) {
            const kind = UserInfoModel.dictForgingType[nDBId];
            job.nState = 0;
            PropDictModel.propIncrease(kind, job.nNum);
            if (elixirOf(kind)) CongratulationIntroWnd.show(ALCHEMIST, sentence('liandan_9', job.nNum, itemName(kind)), 120);
          }
        }
        announce(MaterialEventType.NET_COMM_EQUIPMENTFORGECOMPLETE_REPLAY);
      },
      NET_COMM_EQUIPMENTFORGESPEEDUP_IRON: ({ nCity, nResult, nProp, nDBId, nDelay }) => {
        if (nResult <= 0) return hint(nResult === -2 ? 'quenlor_data_183_2' : 'quenlor_data_183');
        PropDictModel.propReduce(nProp);
        if (nCity !== here()) return;
        const job = queueOf(nDBId).find((entry) => entry.nDBId === nDBId);
        if (job) {
          job.runFor(nDelay);
          tellEnd(job);
        }
        announce(MaterialEventType.NET_COMM_EQUIPMENTFORGESPEEDUP_IRON_REPLAY);
        if (job && nDelay <= 0 && job === queueOf(nDBId)[0]) finish.forging(job);
      },
      NET_COMM_EQUIPMENTFORGECANCEL: ({ nCity, nResult, nDBId }) => {
        if (nCity !== here()) return;
        if (nResult < 0) return hint('quenlor_data_184');
        for (const job of queueOf(nDBId)) {
          if (job.nDBId === nDBId) job.nState = 0;
          else job.runFor(job.nRestTime);
        }
        announce(MaterialEventType.NET_COMM_EQUIPMENTFORGECANCEL_REPLAY);
      },
      NET_COMM_EQUIPMENTMIX: (reply) => mixed(EquipmentDictModel.dictEquipment, reply, ['nForce', 'nWit', 'nPower', 'nCommand', 'nQuick'], 2, MaterialEventType.NET_COMM_EQUIPMENTMIX_REPLAY),
      NET_COMM_ARTIFICE_EQUIP: (reply) => mixed(EquipmentDictModel.dictHorseEquip, reply, ['nAdd'], 1, MaterialEventType.NET_COMM_ARTIFICE_EQUIP_REPLAY),
      NET_COMM_EQUIPMENTTOBLEND: ({ nCity, nResult, nMaterial, arrResult }) => {
        if (nCity !== here()) return;
        if (nResult <= 0) return hint(nResult === -2 ? 'quenlor_data_186_2' : nResult === -3 ? 'quenlor_data_186_3' : 'quenlor_data_186_1');
        for (const { material, num } of arrResult) PropDictModel.propIncrease(material, num);
        // A blend that fails gives one of the three back.
        const failureNum = arrResult.find(({ material }) => material === nMaterial)?.num ?? 0;
        const { material: id, num: successNum } = arrResult.findLast(({ material }) => material !== nMaterial) ?? { material: 0, num: 0 };
        const rule = Ini_Rules.ruleBlendDict[nMaterial];
        if (rule) {
          PropDictModel.propReduce(rule.nType1, 2 * (successNum + failureNum));
          PropDictModel.propReduce(rule.nType3, successNum + failureNum);
        }
        const house = Ini_Rules.ruleEquipMaterialDict[nMaterial]?.nBuilding;
        if (house && BLENDERS.includes(house)) announce(MaterialEventType.NET_COMM_EQUIPMENTTOBLEND_REPLAY, { id, successNum, failureNum });
        ask('NET_COMM_SOURCEINFO');
      },
      NET_COMM_EQUIPMENTTOMAKEUP: ({ nCity, nResult, nBook, nEquipmentId, nEquipmentType }) => {
        if (nCity !== here()) return;
        if (nResult <= 0) return hint(nResult <= -2 && nResult >= -4 ? `quenlor_data_187_${-nResult}` : 'quenlor_data_187_1');
        EquipmentDictModel.equipmentIncrease(nEquipmentId, nEquipmentType);
        const rule = Ini_Rules.ruleEquipProduceDict[nBook];
        if (!rule) return;
        PropDictModel.propReduce(nBook, rule.nBNum);
        PropDictModel.propReduce(rule.nMat, rule.nMNum);
        PropDictModel.propReduce(rule.nTreasure, rule.nTNum);
        if (WORKSHOPS.includes(rule.nBuilding)) announce(MaterialEventType.NET_COMM_EQUIPMENTTOMAKEUP_REPLAY, { id: nEquipmentId });
        ask('NET_COMM_SOURCEINFO');
      },
    });
  }
}

const here = (): number => UserInfoModel.objCity.nId;

/** The queue in which a job stands; empty for an unknown one. */
const queueOf = (id: number): ForgeData[] => UserInfoModel.dictTimerForge[UserInfoModel.dictForgingType[id]] ?? [];

function tellEnd(job: ForgeData): void {
  job.strEndTime = TimeUtils.getTimeFormatAddSecond(job.nRestTime);
}

type Mixable<S extends string> = GearData & Record<'nCombine' | S, number>;

/** One piece has been melted into another, which may have gained by it. */
function mixed<S extends string>(pieces: Record<number, Mixable<S>>, reply: Record<'nId' | 'nSubEquip' | 'nProp' | 'nResult' | S, number>, stats: readonly S[], wear: number, event: EventName<[param: { id: number }]>): void {
  const { nId: id, nSubEquip, nProp, nResult } = reply;
  if (nResult === -100) return Alert.showMsg(sentence('quenlor_data_LockerPw'));
  if (nResult <= 0 && nResult !== FAILED && nResult !== LUCKY) return hint(nResult === -3 ? 'quenlor_data_249_2' : 'quenlor_data_249_3');
  const [main, sub] = [pieces[id], pieces[nSubEquip]];
  if (!main || !sub) return;
  PropDictModel.propReduce(nProp, mixStones(stats.reduce((sum, stat) => sum + main[stat] + sub[stat], 0)));
  delete pieces[nSubEquip];
  main.nDurMax -= wear;
  main.nEnduring = Math.min(main.nEnduring, main.nDurMax);
  main.nCombine++;
  if (nResult !== FAILED) for (const stat of stats) main[stat] = reply[stat] as Mixable<S>[S];
  hint(nResult === FAILED ? 'quenlor_data_249_1' : nResult === LUCKY ? 'Quenlor_Included_lucky' : 'quenlor_data_249');
  announce(event, { id });
  ask('NET_COMM_SOURCEINFO');
}
