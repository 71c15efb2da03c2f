import { announce } from '../../core/GEventDispatcher';
import type { Handed, WinType } from '../../core/UIParam';
import { WndUtils } from '../../core/WndUtils';
import { ask } from '../../models/ask';
import { GeneralArrModel } from '../../models/GeneralArrModel';
import { PropDictModel } from '../../models/PropDictModel';
import { supply } from '../../models/supply';
import { UserInfoModel } from '../../models/UserInfoModel';
import { BaseProxy } from '../../net/BaseProxy';
import { escapeMarkup } from '../../platform/markup';
import { ConstantGlobal as C } from '../../rules/ConstantGlobal';
import { sentence } from '../../rules/LangPack2';
import { hint, tell } from '../../ui/alerts/hints';
import { isOut, refuseRoom } from '../../ui/room/refusals';
import { WorldmapEventType } from '../worldmap/WorldmapEventType';
import { WorldmapWinType } from '../worldmap/WorldmapWinType';
import { UnionWarDataCache } from './UnionWarDataCache';
import { UnionWarEventType as E } from './UnionWarEventType';
import { UnionWarUtils } from './UnionWarUtils';
import { UnionWarWinType as W } from './UnionWarWinType';

const NO_ORDERS = 'quenlor_data_60_8';
const OF_JOINING = {
  [-9]: 'quenlor_pve_1', [-8]: 'quenlor_data_275', [-3]: 'quenlor_data_269', [-5]: 'FieldModule6', [-7]: 'FieldModule7', [-2]: 'FieldModule8', [-4]: 'FieldModule10',
};
const OF_KICKING: Readonly<Record<number, string>> = { [-2]: 'quenlor_pve_2', [-3]: 'quenlor_pve_3', [-4]: 'quenlor_pve_4', [-8]: 'quenlor_pve_5' };
/** Images of the alliance's war; other contests have their own. */
const WAR = 4;

const open = <T extends WinType>(type: T, ...handed: Handed<T>): void => WndUtils.openByEvent(E.OPEN_UNIONWAR, type, ...handed);
const hasOrders = (): boolean => UserInfoModel.objCity.nNpcCampaignTeam > 0;

/** The alliance's war. The server says who is in the room, and how each fight on the field ends. */
export class UnionWarProxy extends BaseProxy {
  private readonly cache = UnionWarDataCache.instance;

  constructor() {
    super();
    this.receiveRoom();
    this.receivePreparations();
    this.receiveBattle();
  }

  private receiveRoom(): void {
    const { cache } = this;
    this.answer({
      NET_COMM_PVE_MAP: ({ nStory, arr }) => {
        cache.upInfo(nStory, arr);
        announce(E.NET_COMM_PVE_MAP_REPLAY);
      },
      NET_COMM_PVE_JOINROOM: (reply) => {
        if (reply.nResult < 0) return refuseRoom(reply.nResult, hasOrders() ? 'FieldModule3' : NO_ORDERS, OF_JOINING);
        cache.enterRoom(reply);
        cache.away.go(reply.arrGen);
        open(W.UnionWarRoom_Scene);
        ask('NET_COMM_SOURCEINFO');
      },
      NET_COMM_PVE_KICKOFF: ({ nResult }) => (nResult < 0 ? hint(OF_KICKING[nResult] ?? 'quenlor_pve_6') : announce(E.NET_COMM_PVE_KICKOFF_REPLAY)),
      NET_COMM_PVE_OTHERNEW: (member) => {
        cache.otherNew(member);
        announce(E.MSG_REFRESH_ROOM);
        announce(E.MSG_ROOM_CHAT, sentence('unionWarRoom_13', escapeMarkup(member.strName)));
      },
      NET_COMM_PVE_OTHERLEAVE: ({ isSkip, info }) => {
        for (const name of info) this.seeOff(name, isSkip !== 0);
        if (isSkip) hint('unionWarRoom_9', sentence('unionWarRoom_8'));
        announce(E.MSG_REFRESH_ROOM);
      },
      NET_COMM_PVE_LEAVE: ({ nResult }) => isOut(nResult, 'quenlor_pve_10') && this.goHome(),
      NET_COMM_PVE_CAPTAINCHANGE: (name) => {
        cache.captionChange(name);
        announce(E.MSG_REFRESH_ROOM);
        if (cache.isOwner) hint('unionWarRoom_6');
        else hint('unionWarRoom_7', name);
      },
      NET_COMM_PVE_JUMP: ({ nResult }) => {
        if (nResult < 0) return hint(nResult === -52 ? 'unionWarModule_1' : 'unionWarModule_2');
        this.moveTo(cache.willJumpLv);
        announce(E.MSG_CLOSE_CHOOSELV);
        cache.willJumpLv = 0;
        hint('battleModule_1');
      },
      NET_COMM_PVE_JUMPNOTICE: ({ nLevel }) => {
        this.moveTo(nLevel);
        // The allies gather more men for it, and their lines push this one out of the room's.
        hint('unionWarRoom_21', UnionWarUtils.getGenName(nLevel));
      },
    });
  }

  private receivePreparations(): void {
    const { cache } = this;
    const showImage = (strName: string, nImage: number): void => {
      cache.imgChage(strName, nImage);
      announce(E.MSG_IMAGE, { strName, nImage });
    };
    const catchOn = (strName: string): void => {
      cache.use_kunxiansuo(strName);
      announce(E.MSG_KUNXIANSHENG, { strName });
    };
    this.answer({
      NET_COMM_PVE_IMAGECHANGE: ({ nResult, nField, nImage }) => {
        if (nResult <= 0) hint('unionWarModule_3');
        else if (nField === WAR) showImage(UserInfoModel.strNickName, nImage);
      },
      NET_COMM_OTHER_IMAGECHANGE: ({ nField, strName, nImage }) => nField === WAR && showImage(strName, nImage),
      NET_COMM_PVE_OWNERSUPPLY: ({ arr }) => {
        if (!arr.length) return;
        for (const { nGenId, nArms } of arr) supply(nGenId, nArms);
        const own = cache.getUnionVo(UserInfoModel.strNickName);
        if (own) own.nArms = cache.genArr.reduce((sum, id) => sum + (GeneralArrModel.getGeneralById(id)?.nArmsNum ?? 0), 0);
        announce(E.MSG_BUBING, { strName: UserInfoModel.strNickName });
        announce(E.MSG_ROOM_CHAT, sentence('competeModule_17'));
      },
      NET_COMM_PVE_OTHERSUPPLY: ({ strName, nArms }) => {
        cache.other_bubing(strName, nArms);
        // For an easier stage an ally brings fewer, and some of his men may have fallen at home.
        if (nArms <= 0) return announce(E.MSG_REFRESH_ROOM);
        announce(E.MSG_BUBING, { strName });
        announce(E.MSG_ROOM_CHAT, sentence('competeModule_18', escapeMarkup(strName)));
      },
      NET_COMM_PVE_OWNERPETCATCHER: ({ nResult }) => {
        if (nResult <= 0) return hint('unionWarModule_4');
        catchOn(UserInfoModel.strNickName);
        announce(E.MSG_ROOM_CHAT, sentence('unionWarRoom_26'));
      },
      NET_COMM_PVE_OTHERPETCATCHER: ({ strName }) => catchOn(strName),
    });
  }

  private receiveBattle(): void {
    const { cache } = this;
    this.answer({
      NET_COMM_PVE_BEGIN: ({ result, strName, arr }) => {
        if (result < 0) return this.refuseBattle(result, strName);
        if (!cache.away.isOut) return;
        const { isUseing } = cache;
        cache.field_npc(arr);
        if (isUseing) PropDictModel.propReduce(C.PROP_KUNXIANSHENG);
        cache.isUseing = false;
        announce(E.MSG_CLOSE_ROOM);
        open(W.UnionWarField_Scene, { isUseing });
      },
      NET_COMM_PVE_ATTACK: (result) => {
        if (result > 0) announce(E.NET_COMM_PVE_ATTACK_REPLAY, true);
        else if (result === -18 || result === -19) hint('FieldModule22');
      },
      NET_COMM_PVE_SOLDIERCHANGE: (fight) => {
        cache.fight_result(fight);
        announce(E.NET_COMM_PVE_SOLDIERCHANGE_REPLAY, fight);
      },
      NET_COMM_PVE_RANKING: ({ arr }) => {
        cache.result(arr);
        cache.away.tellLosses();
        announce(E.NET_COMM_PVE_RANKING_REPLAY);
        ask('NET_COMM_SOURCEINFO');
      },
    });
  }

  private refuseBattle(result: number, ally: string): void {
    if (result === -10) hint('quenlor_pve_7');
    else if (!hasOrders()) hint(NO_ORDERS);
    else if (result === -15) hint('quenlor_pve_8', ally);
    else hint('quenlor_pve_9');
    announce(E.NET_COMM_PVE_BEGIN_REPLAY);
  }

  private seeOff(name: string, isSkipped: boolean): void {
    if (name === UserInfoModel.strNickName) {
      // Who has lost his alliance has been told so.
      if (!isSkipped && UserInfoModel.strUnionName) tell('unionWarRoom_30');
      return this.goHome();
    }
    this.cache.otherLevel(name);
    const words = sentence('unionWarField_6', escapeMarkup(name));
    announce(E.MSG_ROOM_CHAT, words);
    announce(E.MSG_FIELD_CHAT, words);
    announce(E.NET_COMM_PVE_OTHERLEAVE_REPLAY, name);
  }

  /** The player's stay is over, whoever has ended it. */
  private goHome(): void {
    const { isOut } = this.cache.away;
    this.cache.away.tellLosses();
    this.cache.away.comeHome();
    this.cache.level();
    announce(E.MSG_CLOSE_ROOM);
    if (!isOut) return;
    if (UserInfoModel.strUnionName) open(W.UnionWarMap_Scene);
    else WndUtils.openByEvent(WorldmapEventType.OPEN_WORLDMAP, WorldmapWinType.WORLDMAP_SCENE);
  }

  private moveTo(level: number): void {
    this.cache.room_lv(level);
    announce(E.MSG_ROOM_CHAT, `<font color='#FF0000'>${sentence('unionWarRoom_21', UnionWarUtils.getGenName(level))}</font>`);
    announce(E.MSG_REFRESH_ROOM);
  }
}
