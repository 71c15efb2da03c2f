import { announce } from '../../core/GEventDispatcher';
import { ask } from '../../models/ask';
import { askLosses, bringHome, sendOut } from '../../models/duty';
import { BaseProxy } from '../../net/BaseProxy';
import { hint } from '../../ui/alerts/hints';
import { NOT_INSPIRED } from '../../ui/room/refusals';
import { PushmapDataCache } from './PushmapDataCache';
import { PushmapEventType as E } from './PushmapEventType';
import { PushmapFieldEnemyVo } from './PushmapFieldEnemyVo';
import { PushmapNpcVo } from './PushmapNpcVo';

/** Why a stage was not begun. */
const REFUSALS: Readonly<Record<number, string>> = {
  [-2]: 'Dlg_Campaign_onCampaign_9', [-15]: 'quenlor_data_60_8', ...NOT_INSPIRED,
};

/** The stage campaign. The server fights, and tells how each fight ended. */
export class PushmapProxy extends BaseProxy {
  constructor() {
    super();
    const cache = PushmapDataCache.instance;
    const retreat = (): void => {
      bringHome(cache.fieldCampaignGens);
      if (cache.fieldCampaignGens.length) askLosses(cache.fieldCampaignGens);
    };
    this.answer({
      NET_COMM_PUSH_MAP: (reply) => {
        const { nMaxLevel, nMaxLittleLevel, arr } = reply;
        const npcInfoDic = Object.fromEntries(arr.map(({ nLv, nOpen }) => [nLv, Object.assign(new PushmapNpcVo(), { nLevel: nLv, nOpen })]));
        Object.assign(cache, { nMaxLevel, nMaxLittleLevel, npcInfoDic });
        announce(E.NET_COMM_PUSH_MAP_REPLAY, reply);
      },
      NET_COMM_PUSHMAP_BEGIN: (reply) => {
        const { nResult, nLv, arrGen, arrField } = reply;
        if (nResult <= 0) {
          hint(REFUSALS[nResult] ?? 'quenlorincluded_notEnter');
          return announce(E.PUSHMAP_REFUSED);
        }
        cache.nLevel = nLv;
        cache.fieldInfoDic = Object.fromEntries(
          arrField.map(({ nNPC: nId, strName, nType, nArms }) => [nId, Object.assign(new PushmapFieldEnemyVo(), { nId, strName, nType, nArms })]),
        );
        cache.fieldCampaignGens = [...arrGen];
        sendOut(arrGen);
        announce(E.NET_COMM_PUSHMAP_BEGIN_REPLAY, reply);
        ask('NET_COMM_NPCFLAG');
        ask('NET_COMM_SOURCEINFO');
      },
      NET_COMM_PUSHMAP_ATTACK: (result) => {
        if (result > 0) announce(E.NET_COMM_PUSHMAP_ATTACK_REPLAY, result);
      },
      NET_COMM_PUSHMAP_SOLDIERCHANGE: (fight) => announce(E.NET_COMM_PUSHMAP_SOLDIERCHANGE_REPLAY, fight),
      NET_COMM_PUSHMAP_LEAVE: (result) => {
        if (result <= 0) return;
        retreat();
        cache.fieldCampaignGens = [];
        ask('NET_COMM_SOURCEINFO');
      },
      /** The generals are remembered: they can go again at once. */
      NET_COMM_PUSHMAP_RESULT: (result) => {
        cache.nResult = result;
        retreat();
      },
    });
  }
}
