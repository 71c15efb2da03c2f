import { messages, short, string, user } from '../../net/messages';

const result = { nResult: short };
const flags = {
  bCityDestory: short, bBuildingDestory: short, bGeneralDismiss: short, bSoldierDismiss: short, bHorseDrop: short, bUnionLeave: short,
  bEquipmentDrop: short, bPropDrop: short, bTrade: short, bMarket: short, bReportDelect: short, bMailDelect: short,
  bSkillTieOff: short, bPetTieOff: short,
};

/** Passwords and answers travel as digests. */
const locker = messages({
  NET_COMM_LOCKER_CONFIG: { asks: true, request: [user], reply: { bSetted: short, bProtected: short, ...flags } },
  NET_COMM_LOCKER_SETPW: { request: [user, string('password'), string('question'), string('answer')], reply: result },
  NET_COMM_LOCKER_RESETPW: { request: [user, string('oldPassword'), string('newPassword'), string('answer')], reply: result },
  NET_COMM_LOCKER_LOGIN: { request: [user, string('password')], reply: result },
  NET_COMM_LOCKER_SETPROTECT: {
    request: [
      user, string('password'), short('1'),
      short('isCityDestory'), short('isBuildingDestory'), short('isGeneralDismiss'), short('isSoldierDismiss'), short('isHorseDrop'),
      short('isUnionLeave'), short('isEquipmentDrop'), short('isPropDrop'), short('isTrade'), short('isMarket'),
      short('isReportDelect'), short('isMailDelect'), short('isSkillTieOff'), short('isPetTieOff'),
    ],
    reply: result,
  },
  NET_COMM_LOCKER_GETQUESTION: { asks: true, request: [user], reply: { strQuestion: string } },
  NET_COMM_LOCKER_CANCELPROTECT: { request: [user, string('password')], reply: result },
  NET_COMM_LOCKER_TEMPPROTECTOFF: { request: [user, string('password')], reply: result },
});

export default locker;
declare module '../../net/messages' { interface Messages { locker: typeof locker } }
