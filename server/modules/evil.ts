/*
 * Lets players give up equipment, gems and stones to fill a score, and hands out a reward when it
 * is full. Each player has an entry per line of exchange_evil_prop, which goes from COLLECTING to
 * READY once an exchange reaches the goal, and to TAKEN when the reward is fetched. It collects
 * again only after all entries of its kind have been taken. An exchange checks everything first
 * and takes things afterwards, so a refused one costs nothing.
 */
import { rules } from '../../data/rules/index.ts';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import { evilPearls, evilScore } from '../../src/rules/evil.ts';
import type { Answers } from '../answers.ts';
import { drop, gain, pieceOf } from '../lords/equipment.ts';
import { bag, find, give, take } from '../lords/estate.ts';
import { statOf } from '../lords/gear.ts';
import { dropHorsePiece, gainHorsePiece, horsePieceOf } from '../lords/harness.ts';
import { horsesOf } from '../lords/horses.ts';
import { loseHorse } from '../lords/partings.ts';
import { perPlayer, type Player } from '../world/player.ts';

const [EQUIP, HORSE_EQUIP, GEM] = [1, 2, 3];
const [COLLECTING, READY, TAKEN] = [0, 1, 2];

/**
 * nNum counts the rewards fetched so far and sets the next goal through evilScore.
 */
const evilsOf = perPlayer(() => rules.exchange_evil_prop.map(({ nType, nKind }) => ({ nType, nKind, nScore: 0, nStatus: COLLECTING, nNum: 0 })));
/**
 * An unknown item, or one whose output is no number, is worth 0.
 */
const outputOf = (type: number): number => Number(find(rules.prop, 'nType', type)?.nOutput) || 0;

/**
 * Five subkinds in a row count as attribute stones; an unknown item falls back to 0.
 */
const isAttributeStone = (type: number): boolean => {
  const { nSubKind = 0 } = find(rules.prop, 'nType', type) ?? {};
  return nSubKind >= C.SubKind_AttrStone1 && nSubKind < C.SubKind_AttrStone1 + 5;
};

/** What a piece gives that nobody wears, or so many gems; nothing where the player does not have it. */
function worthOf(player: Player, kind: number, id: number, num: number): number | undefined {
  if (kind === HORSE_EQUIP) {
    const piece = horsePieceOf(player, id);
    return piece?.nTieGen === -1 ? Math.trunc(piece.nForce) : undefined;
  }
  if (kind !== EQUIP) {
    const isGem = find(rules.prop, 'nType', id)?.nSubKind === (kind === GEM ? C.SubKind_EquipStore : C.SubKind_HorseEquipStore);
    // The number must be above zero and in the bag. Three gems with an output of 20 are worth 60.
    return isGem && num > 0 && (bag(player).get(id) ?? 0) >= num ? outputOf(id) * num : undefined;
  }
  const piece = pieceOf(player, id);
  // A piece is worth the stat of its kind, without the fraction.
  return piece?.nTieGen === -1 ? Math.trunc(piece[statOf(find(rules.equip, 'nType', piece.nType)!.nKind)]) : undefined;
}

export default {
  NET_COMM_USER_EVIL_PROP_INFO: (player) => ({ arr: evilsOf(player) }),
  NET_COMM_USER_EVIL_PROP_EXCHANGE: (player, { nEvilKind: kind, nEvilType: type, equips, nAttrType: stone, nAttrNum: stones, nPetType: skill, nHorseId: horse }) => {
    const evil = find(evilsOf(player), 'nType', type);
    const worths = equips.map(({ id, num }) => worthOf(player, kind, id, num));
    // The sum starts with the stones. A refused piece adds 0 here, but its undefined stays in
    // worths and stops the exchange below.
    const worth = worths.reduce<number>((sum, each) => sum + (each ?? 0), outputOf(stone) * stones);
    const pearls = evilPearls(worth);
    // Only a horse that no general has can be given.
    const mount = horsesOf(player).find(({ nId, nGenId }) => nId === horse && nGenId === -1);
    const has = (item: number, num: number): boolean => num > 0 && (bag(player).get(item) ?? 0) >= num;
    // The ids must differ, since worthOf looks at each entry alone and would count a piece named
    // twice two times.
    const fits = evil?.nKind === kind && evil.nStatus === COLLECTING && equips.length && new Set(equips.map(({ id }) => id)).size === equips.length && !worths.includes(undefined);
    if (!fits || !isAttributeStone(stone) || !has(stone, stones) || !has(C.PROP_SJLZ, pearls) || (skill && !has(skill, 1)) || (horse && !mount)) return { nResult: -1, nKind: kind, nEquipType: type, nScore: evil?.nScore };
    for (const { id, num } of equips) {
      if (kind === EQUIP) drop(player, id);
      else if (kind === HORSE_EQUIP) dropHorsePiece(player, id);
      else take(player, id, num);
    }
    take(player, stone, stones);
    take(player, C.PROP_SJLZ, pearls);
    if (skill) take(player, skill);
    if (mount) loseHorse(player, horse);
    // mount still holds the horse's figures after it has left the player. They count for the score
    // but not for the price in pearls, which was set from worth alone.
    const ridden = mount ? Math.floor(mount.fPower + mount.fForce + mount.fCommand + mount.fQuick + mount.fWit) : 0;
    // A skill adds a single point, whichever it is: 60 from gems and stones with a skill and no
    // horse makes 61.
    evil.nScore += worth + ridden + Number(skill > 0);
    if (evil.nScore >= evilScore(evil.nNum)) evil.nStatus = READY;
    return { nResult: 1, nKind: kind, nEquipType: type, nScore: evil.nScore };
  },
  NET_COMM_USER_EVIL_PROP_AWARD: (player, { nEvilKind: kind, nEvilType: type }) => {
    const evil = find(evilsOf(player), 'nType', type);
    if (evil?.nKind !== kind || evil.nStatus !== READY) return { nResult: -1, nKind: kind, nEquipType: type };
    // What he gave beyond the goal counts for the next one.
    Object.assign(evil, { nScore: evil.nScore - evilScore(evil.nNum), nStatus: TAKEN, nNum: evil.nNum + 1 });
    const all = evilsOf(player).filter(({ nKind }) => nKind === kind);
    // Only the status is reset. A carried score that already reaches the next goal turns READY at
    // the next exchange, not here.
    if (all.every(({ nStatus }) => nStatus === TAKEN)) for (const each of all) each.nStatus = COLLECTING;
    if (kind > HORSE_EQUIP) give(player, type);
    // Gems were given above as items and have no id of their own, so they answer 0.
    const nEquipId = kind === EQUIP ? gain(player, type).nId : kind === HORSE_EQUIP ? gainHorsePiece(player, type).nId : 0;
    return { nResult: 1, nKind: kind, nEquipType: type, nScore: evil.nScore, nEquipId };
  },
} satisfies Answers;
