import { PropDictModel } from '../../models/PropDictModel';
import { refreshPropItem } from '../../models/refreshPropItem';
import { UserInfoModel } from '../../models/UserInfoModel';
import { BaseProxy } from '../../net/BaseProxy';
import { ConstantGlobal } from '../../rules/ConstantGlobal';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { hint } from '../../ui/alerts/hints';
import { refreshResoureInfo, tellUsed } from './bag';
import { boxes } from './boxes';
import { timedItems } from './timedItems';

/** Takes in the bag and uses what is in it. Nothing leaves the bag before the server says so. */
export class PropProxy extends BaseProxy {
  constructor() {
    super();
    this.answer({
      NET_COMM_PROPHOLDING: ({ arr }, { user }) => {
        if (user !== undefined) dropAllBut(arr);
        for (const { nType, nNum, nLockType } of arr) {
          if (nNum > 0) PropDictModel.dictProp[nType] = nNum;
          if (nType > 0 && nLockType > 0) PropDictModel.dictPropLock[nType] = nLockType;
        }
        refreshPropItem();
      },
      NET_COMM_GENERAL_SOUL_INFO: ({ arr }, { user }) => {
        if (user !== undefined) Object.assign(PropDictModel, { dictSoul: {}, dictSoulLock: {} });
        for (const { nGenSoulType, nGenSoulNum, nGenSoulLock } of arr) {
          PropDictModel.soulIncrease(nGenSoulType, nGenSoulNum);
          PropDictModel.dictSoulLock[nGenSoulType] = nGenSoulLock;
        }
      },

      NET_COMM_PROPUSE_RESPACK: ({ nCity, nType, nResult }) => {
        if (nResult < 0) return hint('quenlor_data_72');
        if (nCity === city()) refreshResoureInfo();
        useUp(nType);
      },
      NET_COMM_PROPUSE_RESSPEEDUP: ({ nType, nResult }) => {
        if (nResult < 0) return hint('quenlor_data_72');
        refreshResoureInfo();
        useUp(nType);
      },
      NET_COMM_PROPUSE_ADDNPCCAMPAIGN: ({ nProp, nResult }) => {
        if (nResult <= 0) return hint(nResult === -2 ? 'quenlor_data_233' : 'quenlor_data_72');
        useUp(nProp);
      },
      NET_COMM_PROPUSE_SKIN: ({ nPropId, nResult }) => {
        if (nResult <= 0) return hint(nResult === -2 ? 'quenlor_data_234_1' : 'quenlor_data_72');
        hint('quenlor_data_234');
        PropDictModel.propReduce(nPropId);
      },
      NET_COMM_PROPUSE_USERNPCCAMPAIGN: ({ nPropId, nResult }) => {
        if (nResult <= 0) return hint(nResult === -2 ? 'quenlor_data_233' : nResult === -3 ? 'quenlor_data_232_1' : 'quenlor_data_72');
        PropDictModel.propReduce(nPropId);
        hint('quenlor_data_232');
      },
      /** At -2 the spies set out, but found nothing. */
      NET_COMM_PROPUSE_SPYCITIES: ({ nResult }) => {
        if (nResult < 0 && nResult !== -2) return hint('quenlor_data_72');
        PropDictModel.propReduce(ConstantGlobal.PROP_QIANLIYAN);
        hint(nResult === -2 ? 'quenlor_data_224' : 'quenlor_data_224_1');
      },
      NET_COMM_GENERAL_SOUL_LOCK_ON: ({ nType, nLocker, nResult }) => {
        if (nResult > 0) lock(PropDictModel.dictSoulLock, nType, nLocker);
      },
      NET_COMM_USER_PROP_LOCK_ON: ({ nType, nLocker, nResult }) => {
        if (nResult > 0) lock(PropDictModel.dictPropLock, nType, nLocker);
      },
    });
    this.answer(timedItems);
    this.answer(boxes);
  }
}

const city = (): number => UserInfoModel.objCity.nId;

/** Whoever asks hears of everything in his bag, but for the unique skills, which are told of apart. */
function dropAllBut(held: readonly { nType: number }[]): void {
  const known = new Set([...held.map(({ nType }) => nType), ...Object.values(Ini_Rules.ruleSkillUniqueDict).map((skill) => Number(skill?.nPtype))]);
  for (const type of Object.keys(PropDictModel.dictProp).map(Number)) if (!known.has(type)) PropDictModel.propReduce(type, Infinity);
}

function useUp(type: number): void {
  PropDictModel.propReduce(type);
  tellUsed(type);
}

function lock(locks: Record<number, number>, type: number, locker: number): void {
  locks[type] = locker;
  PropDictModel.propReduce(locker);
  hint('quenlor_data_76');
}
