import { rules } from '../../data/rules/index.ts';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import type { Marcher, Roads } from '../../src/rules/marching.ts';
import { find, isRunning, type General } from '../lords/estate.ts';
import { steedOf } from '../lords/horses.ts';
import { treasureGift } from '../lords/treasures.ts';
import { allied } from '../lords/unions.ts';
import { learnt, levelOf } from '../lords/works.ts';
import type { Player } from '../world/player.ts';

/** A city's soldiers go the faster the more its lord knows and owns. */
export function roadsOf(player: Player, city: number): Roads {
  const item = [C.PROP_MUNIULIUMA, C.PROP_XILIANGKUAIMA].find((type) => isRunning(player, type));
  return {
    infantry: learnt(player, C.SCIENCE_WALKUP) + treasureGift(player, C.TREASURE_ARMY), cavalry: learnt(player, C.SCIENCE_HOUSEUP) + treasureGift(player, C.TREASURE_SOWAR), horses: allied(player, 'horses'),
    post: levelOf(player, city, C.BUILDING_GARRISON) * rules.Global.post_house_acc, pace: item ? Number(find(rules.prop, 'nType', item)!.nOutput) : 0, newcomer: false,
    relays: isRunning(player, C.PROP_DIAOBINGQIANJIANG),
  };
}

export const marcher = (player: Player, general: General): Marcher => ({
  arm: find(rules.arms, 'nType', general.nArmType), soldiers: general.nArmsNum, mount: steedOf(player, general.nId)?.nLevel ?? 0,
});

/** So many armies of a lord can be out at once. */
export const teamsOf = (player: Player): number => 10 + learnt(player, C.SCIENCE_CAMPAIGNTEAM);
