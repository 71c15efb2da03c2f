import { announce } from '../../core/GEventDispatcher';
import { ask } from '../../models/ask';
import { finish } from '../../models/countDown';
import { Data_Outside } from '../../models/Data_Outside';
import { PropDictModel } from '../../models/PropDictModel';
import { ScienceData } from '../../models/ScienceData';
import { ScinceDictModel } from '../../models/ScinceDictModel';
import { TimeUtils } from '../../models/TimeUtils';
import { UserInfoModel } from '../../models/UserInfoModel';
import { BaseProxy } from '../../net/BaseProxy';
import { ConstantGlobal } from '../../rules/ConstantGlobal';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { hint } from '../../ui/alerts/hints';
import { NoticeManager } from '../operator/NoticeManager';
import { tellUsed } from '../prop/bag';
import { ScienceEventType } from './ScienceEventType';

/** Researches the sciences. What another device does in another city is asked for: they are the same in all. */
export class ScienceProxy extends BaseProxy {
  constructor() {
    super();
    this.answer({
      NET_COMM_SCIENCEINFO: (reply) => {
        for (const { nType } of Ini_Rules.ruleScienceXml) scienceOf(nType);
        Data_Outside.getInstance().updateScience(reply);
        announce(ScienceEventType.NET_COMM_SCIENCEINFO_REPLAY);
      },
      NET_COMM_SCIENCEUPGRADE: ({ nCityId, nType, nResult, nDelay }) => {
        if (nCityId !== city()) return askAnew(nResult);
        if (nResult !== 1) return hint('quenlor_data_20');
        const science = scienceOf(nType);
        pay(nType, science.nLevel);
        science.nState = 1;
        science.nCityId = nCityId;
        run(science, nDelay);
        announce(ScienceEventType.NET_COMM_SCIENCEUPGRADE_REPLAY);
      },
      NET_COMM_SCIENCEUPCOMPLETE: ({ nCityId, nType, nResult, nDelay }) => {
        if (nCityId !== city()) return askAnew(nResult);
        // Not over yet: it runs on for as long as the server says.
        if (nResult !== 1) return run(scienceOf(nType), nDelay);
        Data_Outside.getInstance().completeScience(nType);
        NoticeManager.instance.checkRollScienceLvUp(nType);
        ask('NET_COMM_SOURCEINFO');
        announce(ScienceEventType.NET_COMM_SCIENCEUPCOMPLETE_REPLAY);
      },
      NET_COMM_SCIENCECANCEL: ({ nCityId, nType, nResult }) => {
        if (nCityId !== city()) return askAnew(nResult);
        if (nResult < 0) return hint('quenlor_data_17');
        scienceOf(nType).nState = 0;
        announce(ScienceEventType.NET_COMM_SCIENCECANCEL_REPLAY);
      },
      NET_COMM_SCIENCESPEEDUP: ({ nCityId, nType, nPropId, nNum, nResult, nDelay }, asked) => {
        if (nResult < 0) return hint('quenlor_data_16');
        PropDictModel.propReduce(nPropId, nNum);
        if (nCityId !== city()) return askAnew(nResult);
        tellUsed(asked.nPropId, nNum);
        anchor(scienceOf(nType), nDelay);
        announce(ScienceEventType.NET_COMM_SCIENCESPEEDUP_REPLAY);
        if (nDelay <= 0) finish.science(scienceOf(nType));
      },
    });
  }
}

const city = (): number => UserInfoModel.objCity.nId;

function askAnew(result: number): void {
  if (result === 1) ask('NET_COMM_SCIENCEINFO');
}

const scienceOf = (type: number): ScienceData => (ScinceDictModel.dictSciences[type] ??= Object.assign(new ScienceData(), { nType: type }));

function anchor(science: ScienceData, seconds: number): void {
  science.runFor(seconds);
  science.strEndTime = TimeUtils.getTimeFormatAddSecond(seconds);
}

function run(science: ScienceData, seconds: number): void {
  anchor(science, seconds);
  if (!UserInfoModel.arrTimerScience.includes(science)) UserInfoModel.arrTimerScience.push(science);
}

function pay(type: number, level: number): void {
  const step = Ini_Rules.ruleScienceDict[type]?.arrRule[level];
  if (!step) return;
  const [rice, wood, iron, gold] = [step.nRice, step.nWood, step.nIron, step.nGold].map((cost) => Math.trunc(Number(cost) * ConstantGlobal.SCIENCE_FACTOR));
  UserInfoModel.objCity.sourceReduce(rice, wood, iron, gold);
}
