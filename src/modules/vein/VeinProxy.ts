/*
 * Turns the server's answers about meridians into changes of the models and then into notices for
 * the windows. The models are changed first, so a listener already reads the new progress and
 * stocks. Lit acupoints pass through activate, which also hands their bonus to the commanding
 * room, while beaten demons are only recorded in VeinDictModel.
 */
import { announce } from '../../core/GEventDispatcher';
import { ask } from '../../models/ask';
import { Data_CommandingRoom } from '../../models/Data_CommandingRoom';
import { EquipmentDictModel } from '../../models/EquipmentDictModel';
import type { FiveStats } from '../../models/FiveStats';
import { GeneralArrModel } from '../../models/GeneralArrModel';
import { parsePropObj } from '../../models/parsePropObj';
import { PropDictModel } from '../../models/PropDictModel';
import { UserInfoModel } from '../../models/UserInfoModel';
import { VeinDictModel } from '../../models/VeinDictModel';
import { BaseProxy } from '../../net/BaseProxy';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { hint, tell } from '../../ui/alerts/hints';
import { NOT_INSPIRED } from '../../ui/room/refusals';
import { GeneralEventType } from '../general/GeneralEventType';
import { VeinEventType } from './VeinEventType';

/** Why a heart demon was not met. */
const WAR: Readonly<Record<number, string>> = {
  [-2]: 'Dlg_Campaign_onCampaign_9', [-15]: 'quenlor_data_60_8', [-16]: 'quenlor_data_60_9', ...NOT_INSPIRED,
};

/** Keeps the meridians of the generals. */
export class VeinProxy extends BaseProxy {
  constructor() {
    super();
    this.answer({
      NET_COMM_VEIN_INFO: ({ arr }) => {
        for (const { gen, vein, war } of arr) {
          // With no acupoint lit there is no bonus to hand on, but the demons beaten are recorded
          // all the same.
          if (vein > 0) activate(gen, vein);
          VeinDictModel.setWar(gen, war);
        }
      },

      NET_COMM_VEIN_UPGRADE: ({ nGen, nVein, nResult }) => {
        if (nResult <= 0) return hint('quenlor_data_249_3');
        const general = GeneralArrModel.getGeneralById(nGen);
        if (general) general.nVein = nVein;
        // The price is read from the rule of the acupoint just lit and taken from the local stock;
        // a rule without a price takes nothing.
        const cost = parsePropObj(Ini_Rules.ruleVeinDict[nVein]?.nProp);
        if (cost) PropDictModel.propReduce(cost.type, cost.num);
        activate(nGen, nVein);
        announce(VeinEventType.NET_COMM_VEIN_UPGRADE_REPLAY, { gen: nGen, vein: nVein });
        announce(GeneralEventType.REFRESH_GENERAL_VIEW);
      },

      NET_COMM_VEIN_WAR: ({ nResult, nCityId, arrGen, nGenTar, nVein }) => {
        if (nResult <= 0) return hint(WAR[nResult] ?? 'quenlor_data_249_3');
        // Positive results mean that a battle was fought: 1 is a victory, any other a defeat.
        const win = nResult === 1;
        if (win) VeinDictModel.setWar(nGenTar, nVein);
        // The victory is recorded above this check, so it counts in whatever city it was won; the
        // battle report, the notice and the fresh resources concern only the city now shown.
        if (nCityId !== UserInfoModel.objCity.nId) return;
        ask('NET_COMM_WARROBRESULT', { city: nCityId, arr: arrGen });
        announce(VeinEventType.NET_COMM_VEIN_WAR_REPLAY, { win, gen: nGenTar, vein: nVein });
        ask('NET_COMM_SOURCEINFO');
      },
      // The second argument is the request being answered. A refusal may come without nProp, so
      // the statue is taken from the request first, and the waiting slot can still be told.
      NET_COMM_VEIN_PROPACTIVE: ({ nEquip, nProp, nPropNum, nActive, nActiveNum, nResult }, { prop: statue = nProp }) => {
        if (nResult === -100) tell('quenlor_data_LockerPw');
        else if (nResult <= 0) hint('quenlor_data_249_3');
        if (nResult <= 0) return announce(VeinEventType.NET_COMM_VEIN_PROPACTIVE_REPLAY, { statue });
        PropDictModel.propReduce(nProp, nPropNum);
        delete EquipmentDictModel.dictEquipment[nEquip];
        // Piece and statues are spent even when nothing came out; then num is 0 in the notice,
        // which differs from a refusal, where num is absent.
        if (nActiveNum > 0) PropDictModel.propIncrease(nActive, nActiveNum);
        announce(VeinEventType.NET_COMM_VEIN_PROPACTIVE_REPLAY, { statue, prop: nActive, num: nActiveNum });
      },
    });
  }
}

/** The last activated acupoint tells what all of them give together. */
function activate(general: number, vein: number): void {
  VeinDictModel.setVein(general, vein);
  const rule = Ini_Rules.ruleVeinDict[vein];
  // The values replace the earlier ones instead of being added, and fractions are cut off: 12.9
  // counts as 12. Their order must stay that of FiveStats.
  if (rule) Data_CommandingRoom.instance.setVein(general, ...([rule.fForces, rule.fWit, rule.fPower, rule.fCommand, rule.fSpeed].map(Math.trunc) as FiveStats));
}
