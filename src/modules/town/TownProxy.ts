import { announce } from '../../core/GEventDispatcher';
import { ask } from '../../models/ask';
import { PropDictModel } from '../../models/PropDictModel';
import { BaseProxy } from '../../net/BaseProxy';
import { ConstantGlobal as C } from '../../rules/ConstantGlobal';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { stoneMix } from '../../rules/mixing';
import { hint } from '../../ui/alerts/hints';
import { TownEventType } from './TownEventType';

/** Keeps the bag true to what the workshops of the town took and made. */
export class TownProxy extends BaseProxy {
  constructor() {
    super();
    const made = (product: number, num: number, used: { nType: number; nNum: number }[]): void => {
      if (product <= 0) return;
      PropDictModel.propIncrease(product, num);
      for (const { nType, nNum } of used) PropDictModel.propReduce(nType, nNum);
      ask('NET_COMM_SOURCEINFO');
    };

    this.answer({
      NET_COMM_STONE_MIX: ({ nStoneType, result }, { mainType: main, subType: sub }) => {
        if (result <= 0) return hint('quenlor_data_249_3');
        if (main && sub) {
          PropDictModel.propReduce(C.PROP_SJLZ, stoneMix(pointsOf(main), pointsOf(sub)).pearls);
          PropDictModel.propReduce(main);
          PropDictModel.propReduce(sub);
        }
        PropDictModel.propIncrease(nStoneType);
        ask('NET_COMM_SOURCEINFO');
        announce(TownEventType.NET_COMM_STONE_MIX_REPLAY, { stoneType: nStoneType });
      },
      NET_COMM_SKILL_MIX: (reply) => {
        made(reply.nSkillType, reply.nSkillNum, reply.arr);
        announce(TownEventType.NET_COMM_SKILL_MIX_REPLAY, reply);
      },
      NET_COMM_PET_MIX: (reply) => {
        made(reply.nPetType, reply.nPetNum, reply.arr);
        announce(TownEventType.NET_COMM_PET_MIX_REPLAY, reply);
      },
      NET_COMM_MYSTERY_TOBLEND: (reply) => {
        const { nMaterial, nProduct } = reply;
        const rule = Ini_Rules.ruleSecretMergeDict[nMaterial];
        // A blend that fails names the material as its product, and gives one back.
        if (rule) made(nProduct, 1, [{ nType: nMaterial, nNum: Number(rule.nNum) }, { nType: Number(rule.nPType), nNum: 1 }]);
        announce(TownEventType.NET_COMM_MYSTERY_TOBLEND_REPLAY, reply);
      },
    });
  }
}

const pointsOf = (stone: number): number => Number(Ini_Rules.rulePropDict[stone]?.nOutput) || 0;
