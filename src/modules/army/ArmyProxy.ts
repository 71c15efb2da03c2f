/*
 * Turns the server's replies about soldiers into changes of the shared models, then announces them
 * to the views. Most handlers first drop replies for another city and then refusals, so the models
 * change only for what the server has confirmed. Batches live in UserInfoModel's enlist queue,
 * free and total soldiers in ArmyDictModel, and a general's own men in his GeneralData; the
 * helpers below move men between the last two so that none are lost or counted twice.
 */
import { announce } from '../../core/GEventDispatcher';
import { AdjutantDictModel } from '../../models/AdjutantDictModel';
import { ArmyData } from '../../models/ArmyData';
import { ArmyDictModel } from '../../models/ArmyDictModel';
import { ask } from '../../models/ask';
import { finish } from '../../models/countDown';
import { EnlistData } from '../../models/EnlistData';
import { GeneralArrModel } from '../../models/GeneralArrModel';
import { PropDictModel } from '../../models/PropDictModel';
import { armyOf, supply } from '../../models/supply';
import { TimeUtils } from '../../models/TimeUtils';
import { UserInfoModel } from '../../models/UserInfoModel';
import { BaseProxy } from '../../net/BaseProxy';
import type { Reply } from '../../net/messages';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { hint, tell } from '../../ui/alerts/hints';
import { AdjutantDataCache } from '../adjutant/AdjutantDataCache';
import { NewerDataCache } from '../newer/NewerDataCache';
import { NoticeManager } from '../operator/NoticeManager';
import { tellUsed } from '../prop/bag';
import { ArmyEventType } from './ArmyEventType';

/** Recruits soldiers for the current city and gives them to its generals. */
export class ArmyProxy extends BaseProxy {
  constructor() {
    super();
    this.answer({
      NET_COMM_ARMYINFO: ({ cityId, arr }) => {
        if (cityId !== city()) return;
        // Every kind starts from zero, because a kind that the reply leaves out has no soldiers
        // any more.
        for (const { nType } of Ini_Rules.ruleArmyXml) ArmyDictModel.dictArmy[nType] = new ArmyData();
        for (const { nType, nNumber, nFree } of arr) ArmyDictModel.dictArmy[nType] = Object.assign(new ArmyData(), { nNumber, nFree });
        announce(ArmyEventType.REFRESH_ARMY_SCENE);
      },
      NET_COMM_CAMPQUEUE: ({ cityId, arr }) => {
        if (cityId !== city()) return;
        UserInfoModel.arrTimerEnlist = arr.map(({ nDBId, nType, nNum, nDelay }) => enlistment(nDBId, nType, nNum, nDelay));
        // Only the head gets an end time, since the later batches haven't started yet.
        if (queue().length) tellEnd(queue()[0]);
        announce(ArmyEventType.NET_COMM_CAMPQUEUE_REPLAY);
      },
      NET_COMM_CAMPENLISTRWQUEST: ({ nCityId, nDBid, nType, nNum, nResult, nDelay }) => {
        if (nCityId !== city()) return;
        if (nResult < 0) return hint('quenlor_data_42');
        const rule = Ini_Rules.ruleArmyDict[nType];
        if (rule) {
          // Prices may be strings with fractions. Each is cut to a whole number per man before
          // multiplying: 3.7 rice for 10 men is 30.
          const [rice, wood, iron, gold] = [rule.nRice, rule.nWood, rule.nIron, rule.nGold].map((each) => Math.trunc(Number(each)) * nNum);
          UserInfoModel.objCity.sourceReduce(rice, wood, iron, gold);
        }
        queue().push(enlistment(nDBid, nType, nNum, nDelay));
        // If it stands alone it is the head and starts at once.
        if (queue().length === 1) tellEnd(queue()[0]);
        announce(ArmyEventType.NET_COMM_CAMPENLISTRWQUEST_REPLAY);
      },
      NET_COMM_CAMPENLISTCOMPLETE: (reply) => {
        if (reply.nCityId === city()) complete(reply);
        // Announced for other cities as well, where no soldiers are counted here.
        announce(ArmyEventType.NET_COMM_CAMPENLISTCOMPLETE_REPLAY);
      },
      NET_COMM_CAMPSPEEDUP: ({ nCityId, nDBid, nPropId, nNum, nDelay, nResult }, asked) => {
        if (nResult < 0) return hint('quenlor_data_45');
        // The item is used up whichever city it was spent on, so this comes before the city is
        // compared.
        PropDictModel.propReduce(nPropId, nNum);
        if (nCityId !== city()) return;
        // The item is taken from the request made here, not from the reply, so hurrying on another
        // device stays silent.
        tellUsed(asked.nPropId, nNum);
        const entry = queue().find(({ nDBId }) => nDBId === nDBid);
        if (!entry) return;
        entry.runFor(nDelay);
        // Must follow runFor, because the end time is worked out from the remaining time.
        tellEnd(entry);
        announce(ArmyEventType.NET_COMM_CAMPSPEEDUP_REPLAY);
        // Nothing is left to wait for, so completion is asked for now. Only the head may do so; a
        // later batch has its turn still to come.
        if (nDelay <= 0 && entry === queue()[0]) finish.soldiers(entry);
      },
      NET_COMM_CAMPCANCEL: ({ nCityId, nDBid, nResult }) => {
        if (nCityId !== city()) return;
        if (nResult < 0) return hint('quenlor_data_46');
        for (const entry of queue()) {
          // The entry is marked, not removed, so the loop can go on. The others start afresh with
          // the time they had left, since the head may just have gone.
          if (entry.nDBId === nDBid) entry.nState = 0;
          else entry.runFor(entry.nRestTime);
        }
        announce(ArmyEventType.NET_COMM_CAMPCANCEL_REPLAY);
      },
      NET_COMM_CAMPDISMISS: ({ nCityId, nType, nResult }) => {
        if (nCityId !== city()) return;
        // Here 0 is a refusal too, unlike in the neighbouring handlers, where only negative
        // results are.
        if (nResult <= 0) return nResult === -100 ? tell('quenlor_data_LockerPw') : hint('quenlor_data_50');
        const army = armyOf(nType);
        // Only the free ones leave. With 650 in all and 500 free, the 150 whom generals lead stay
        // counted, so the total must be reduced before the free ones are set to 0.
        army.nNumber -= Math.trunc(army.nFree);
        army.nFree = 0;
        announce(ArmyEventType.NET_COMM_CAMPDISMISS_REPLAY);
      },

      NET_COMM_SOLDIERDISTRIBUTE: (reply) => {
        if (reply.nCityId !== city()) return;
        if (reply.nResult < 0) return hint(reply.nResult === -145 ? 'TrainingSquareUI_lblTip7' : 'quenlor_data_43');
        distribute(reply);
        announce(ArmyEventType.REFRESH_ARMY_SCENE);
        if (NewerDataCache.instance.isFirstGenDistrubute()) NewerDataCache.instance.leadTo(7);
      },
      NET_COMM_SOLDIERDISSOLVE: ({ nCityId, nId, nResult }) => {
        if (nCityId === city()) {
          if (nResult < 0) hint('quenlor_data_44');
          else {
            release(nId);
            announce(ArmyEventType.REFRESH_ARMY_SCENE);
          }
        }
        // Stands outside both conditions: an adjutant's resignation waits for this reply, and
        // neither another city nor a refusal may hold it up.
        goOnResigning();
      },
      NET_COMM_SOLDIERSUPPLY: ({ nCityId, arr }) => {
        if (nCityId === city()) {
          // The men are handed out first, because the question below whether someone still lacks
          // men reads the new numbers.
          for (const { nId, nArmNum } of arr) supply(nId, nArmNum);
          // An empty list names nobody, so then all generals of the city are meant.
          const isMeant = (id: number): boolean => !arr.length || arr.some(({ nId }) => nId === id);
          const lacksMen = GeneralArrModel.getCurrentCityGens().some(({ nId, nArmsNum, nArmsMax }) => isMeant(nId) && nArmsNum < nArmsMax);
          // Done when somebody got men or nobody meant has room. A general with 100 of 200 who
          // gets 0 leaves it undone, and a hint tells whether any men are free at all.
          const isDone = !lacksMen || arr.some(({ nArmNum }) => nArmNum > 0);
          if (!isDone) hint(Object.values(ArmyDictModel.dictArmy).some((army) => army.nFree > 0) ? 'army_otherKind' : 'army_noneFree');
          announce(ArmyEventType.REFRESH_ARMY_SCENE);
          // A newcomer who gives all their men at once has learnt it, too.
          if (isDone && NewerDataCache.instance.dlgNewerId === GIVE_SOLDIERS) NewerDataCache.instance.leadTo(7);
        } else {
          for (const { nId, nArmNum } of arr) supplyAfar(nId, nArmNum);
        }
        announce(ArmyEventType.NET_COMM_SOLDIERSUPPLY_REPLAY);
      },
    });
  }
}

/** The step at which a newcomer learns to give his generals soldiers. */
const GIVE_SOLDIERS = 6;
/**
 * This and the queue are looked up at each use, because the player may change cities and a
 * CAMPQUEUE reply puts a new array in place.
 */
const city = (): number => UserInfoModel.objCity.nId;
const queue = (): EnlistData[] => UserInfoModel.arrTimerEnlist;

// --- the queue: only its head counts, and every other batch takes its full time from the moment the head is done

function enlistment(nDBId: number, nType: number, nNum: number, delay: number): EnlistData {
  const entry = Object.assign(new EnlistData(), { nDBId, nType, nNum, nState: 1 });
  entry.runFor(delay);
  return entry;
}

function tellEnd(entry: EnlistData): void {
  entry.strEndTime = TimeUtils.getTimeFormatAddSecond(entry.nRestTime);
}

/**
 * A negative result prolongs the batch by the server's delay; otherwise its men join both the
 * total and the free ones. The other batches begin their remaining time anew either way.
 */
function complete({ nDBid, nDelay, nResult }: Reply<'NET_COMM_CAMPENLISTCOMPLETE'>): void {
  // They were called to arms on another device.
  if (nResult > 0 && !queue().some(({ nDBId }) => nDBId === nDBid)) return ask('NET_COMM_ARMYINFO');
  for (const entry of queue()) {
    if (entry.nDBId !== nDBid) entry.runFor(entry.nRestTime);
    else if (nResult < 0) {
      entry.nState = 1;
      entry.runFor(nDelay);
      tellEnd(entry);
    } else if (entry.nState !== 0) {
      // State 0 marks the men as counted, so a repeated reply adds nobody.
      entry.nState = 0;
      const army = armyOf(entry.nType);
      army.nNumber += entry.nNum;
      army.nFree += entry.nNum;
      NoticeManager.instance.checkRollArmFinish(city(), entry.nType, entry.nNum);
    }
  }
}

// --- the soldiers of the generals

/** His soldiers go back among the free ones. */
function release(generalId: number): void {
  const general = GeneralArrModel.getGeneralById(generalId);
  if (!general) return;
  // The men must be added before the next line clears the kind and number. nDieArmType is left
  // alone, so a later supply still knows his kind.
  if (general.nArmType > 0) armyOf(general.nArmType).nFree += general.nArmsNum;
  general.nArmType = general.nArmsNum = 0;
}

function distribute({ nId, nType, nNum }: Reply<'NET_COMM_SOLDIERDISTRIBUTE'>): void {
  const general = GeneralArrModel.getGeneralById(nId);
  if (!general) return;
  // His old men return before the new ones are taken. With 500 free and 150 led, giving him 200 of
  // the same kind leaves 650 - 200 = 450.
  release(nId);
  armyOf(nType).nFree -= nNum;
  general.nDieArmType = nType;
  general.nArmsNum = nNum;
  // Without men he leads no kind, though nDieArmType above still keeps the chosen one.
  general.nArmType = nNum < 1 ? 0 : nType;
}

/** The soldiers of another city are not known here. */
function supplyAfar(generalId: number, soldiers: number): void {
  // The same person may be held as an adjutant and as a general, so both records get the men.
  const adjutant = Object.values(AdjutantDictModel.dictAdjutant).find(({ id }) => id === generalId);
  if (adjutant) adjutant.nArmnum += soldiers;
  const general = GeneralArrModel.getGeneralById(generalId);
  if (general) general.nArmsNum += soldiers;
}

/** An adjutant who resigns gives back his soldiers first, as far as he can. */
function goOnResigning(): void {
  const { tieoffGenId, tieoffMainId, tieoffType } = AdjutantDataCache.instance;
  // No id means that nobody is resigning, as with an ordinary release.
  if (!tieoffGenId) return;
  ask('NET_COMM_ADJUTANT_UNLOAD', { tieGen: tieoffMainId, adjutantType: tieoffType });
  // Cleared after asking, or the next release would send the same resignation again.
  AdjutantDataCache.instance.clearTieOff();
}
