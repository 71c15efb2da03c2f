import { announce } from '../../core/GEventDispatcher';
import { GlobalMessage } from '../../core/GlobalMessage';
import { ask } from '../../models/ask';
import { Data_CommandingRoom } from '../../models/Data_CommandingRoom';
import { mapStats } from '../../models/FiveStats';
import { GeneralArrModel } from '../../models/GeneralArrModel';
import type { GeneralData } from '../../models/GeneralData';
import { PracticeModel } from '../../models/PracticeModel';
import { PropDictModel } from '../../models/PropDictModel';
import { UserInfoModel } from '../../models/UserInfoModel';
import type { Answers } from '../../net/BaseProxy';
import { ConstantGlobal } from '../../rules/ConstantGlobal';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { sentence } from '../../rules/LangPack2';
import { hint, tell } from '../../ui/alerts/hints';
import { NewerDataCache } from '../newer/NewerDataCache';
import { NoticeManager } from '../operator/NoticeManager';
import { tellUsed } from '../prop/bag';
import { GeneralEventType } from './GeneralEventType';
import { nextTitleOf } from './titles';

/** What a general can be born again as. */
const [GOD, DEMON, SKY] = [1, 2, 4];

/** Makes generals stronger: training, titles, stars and new lives. */
export const training: Answers = {
  NET_COMM_GENERALUPGRADE: ({ nGenId, nResult, nDelay }, { genId }) => {
    if (nResult !== 1) hint('quenlor_data_32');
    else {
      Data_CommandingRoom.instance.upgradeGen(nGenId, nDelay);
      // On the device on which he has done so.
      if (genId && NewerDataCache.instance.isFirstGenUpgrade()) NewerDataCache.instance.leadTo(6);
    }
    refresh();
  },
  NET_COMM_GENERALUPCOMPLETE: ({ nCityId, nGenId, nResult, nDelay, nExp }) => {
    if (nResult < 0) Data_CommandingRoom.instance.upgradeFail(nGenId, nDelay);
    else {
      Data_CommandingRoom.instance.upgradeComplete(nGenId, nExp);
      if (nCityId === city()) NoticeManager.instance.checkRollGen(nGenId);
      // By how much he has grown follows from his practice, which is known only of cities that this page has seen.
      if (!GeneralArrModel.getGeneralById(nGenId)?.practiceData) ask('NET_COMM_GENERALINFO');
    }
    refresh();
  },
  NET_COMM_GENERALSPEEDUP: ({ nGenId, nPropType, nPropNum, nResult, nDelay }, { prop }) => {
    if (nResult < 0) hint('quenlor_data_16');
    else {
      PropDictModel.propReduce(nPropType, nPropNum);
      tellUsed(prop, nPropNum);
      Data_CommandingRoom.instance.speedUpGen(nGenId, nDelay);
    }
    refresh();
  },
  NET_COMM_GENERAL_EXPBALL: ({ nGenId, nPropType, nPropNum, nResult, nExp }) => {
    if (nResult < 0) return hint('quenlor_data_16');
    PropDictModel.propReduce(nPropType, nPropNum);
    tellUsed(nPropType, nPropNum);
    Data_CommandingRoom.instance.addExpBall(nGenId, nExp);
    PracticeModel.instance.useExpBall(nGenId);
    refresh();
  },
  NET_COMM_GENERALCANCEL: ({ nGenId, nExp, nResult }) => {
    if (nResult < 0) hint('quenlor_data_17');
    else Data_CommandingRoom.instance.cancelUpGen(nGenId, nExp);
    refresh();
  },

  NET_COMM_GENERALTITLE_UPGRADE: ({ nGenId, nExp, nDelay, nResult }) => {
    const general = GeneralArrModel.getGeneralById(nGenId);
    if (nResult <= 0) return hint(general && !nextTitleOf(general) ? 'CommandingRoomUI_Appoint21' : 'CommandingRoomUI_Appoint20');
    if (!general) return;
    riseInTitle(general);
    Data_CommandingRoom.instance.skillUpgradeResult(nGenId, nExp, nDelay);
    announce(GeneralEventType.UPDATE_GENERAL_TITLE_ITEM);
  },
  NET_COMM_GENERAL_UPGRADE_STAR: ({ nResult, nCityId, nGenId, nGenSoulType, nGenSoulNum, nPropNum }) => {
    if (nResult <= 0) return hint('GenStarUpgrade_StarUpFail');
    PropDictModel.soulReduce(nGenSoulType, nGenSoulNum);
    if (nPropNum > 0) PropDictModel.propReduce(ConstantGlobal.PROP_SJLZ, nPropNum);
    const general = GeneralArrModel.getGeneralById(nGenId);
    if (general) addUpgradeStarProp(general);
    if (nCityId === city()) refresh();
    announce(GeneralEventType.REFRESH_GENERAL_SCENE);
    announce(GeneralEventType.NET_COMM_GENERAL_UPGRADE_STAR_REPLAY);
  },

  NET_COMM_GENERAL_REBORN: (reply) => beBornAgain(GOD, reply, ConstantGlobal.PROP_FEISHENGSHENSHUI),
  NET_COMM_GENERAL_DEMON: (reply) => beBornAgain(DEMON, reply, ConstantGlobal.PROP_FEISHENGMOYAO),
  NET_COMM_GENERAL_SKY: (reply) => beBornAgain(SKY, reply),

  NET_COMM_GENERAL_SKILL_HOLE: ({ nResult, nGenId }) => {
    if (nResult <= 0) return hint(nResult === -1 ? 'openSecondSkillFail' : 'readyOpenSecondSkill');
    openSecond('nSkillHole', nGenId);
    PropDictModel.propReduce(ConstantGlobal.PROP_WUSHUANGJI);
    hint('openSecondSkill');
  },
  NET_COMM_GENERAL_PET_HOLE: ({ nResult, nGenId }) => {
    if (nResult <= 0) return hint(nResult === -1 ? 'openSecondPetFail' : 'readyOpenSecondPet');
    openSecond('nPetHole', nGenId);
    PropDictModel.propReduce(ConstantGlobal.PROP_WUSHUANGZHAOHUANG);
    hint('openSecondPet');
  },
};

const city = (): number => UserInfoModel.objCity.nId;
const refresh = (): void => announce(GeneralEventType.REFRESH_GENERAL_VIEW);

function riseInTitle(general: GeneralData): void {
  const next = nextTitleOf(general);
  if (!next) return;
  if (next.item) PropDictModel.propReduce(next.item.type, next.item.num);
  if (general.nCity === city()) UserInfoModel.objCity.sourceReduce(0, 0, 0, next.gold);
  general.nArmsMax += next.arms - Math.trunc(Number(Ini_Rules.ruleGeneralTitleDict[general.nTitleLevel]?.nArmnum ?? 0));
  general.nTitleLevel++;
}

/** A star gives at once what it would have given with every level so far. */
function addUpgradeStarProp(general: GeneralData): void {
  const rule = Ini_Rules.ruleGeneralDict[general.nType];
  if (!rule) return;
  general.nStar++;
  const gains = [rule.nStarForce, rule.nStarWit, rule.nStarPower, rule.nStarCommand, rule.nStarSpeed] as const;
  general.grow(mapStats([...gains], (gain) => (general.nLevel - 1) * Number(gain)));
  const [rose, stars] = [sentence('GenStarUpgrade_StarUpSuc'), sentence('GenStarUpgrade_Star')];
  GlobalMessage.getInstance().showText(rule.strName + rose + general.nStar + stars);
}

function beBornAgain(kind: number, { nResult, nGenId, nExp }: { nResult: number; nGenId: number; nExp: number }, item?: number): void {
  if (nResult === -2) return tell('quenlor_data_338');
  if (nResult <= 0) return hint('quenlor_data_249_3');
  Data_CommandingRoom.instance.rebornGen(nGenId, nExp, kind);
  if (item) PropDictModel.propReduce(item);
  refresh();
}

function openSecond(place: 'nSkillHole' | 'nPetHole', generalId: number): void {
  const general = GeneralArrModel.getGeneralById(generalId);
  if (!general) return;
  general[place]++;
  refresh();
  announce(GeneralEventType.REFRESH_GENERAL_SKILL_VIEW);
}
