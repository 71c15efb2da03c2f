import { rules } from '../../data/rules/index.ts';
import { perPlayer, type Player } from '../world/player.ts';
import { find, generalsOf, nextId } from './estate.ts';
import type { Stat } from './gear.ts';
import { horsesOf } from './horses.ts';

const piece = (nType: number, nLevel = 1, nGenId = -1, nHorseId = -1) => ({ nId: nextId(), nType, nGenId, nHorseId, nLevel, end: 0 });
type Piece = ReturnType<typeof piece>;

/** A wing on the strongest general, a sword on his horse, and one of each to spare. */
export const wingsOf = perPlayer((player) => [piece(6002, 4, generalsOf(player)[1]?.nId), piece(6001), piece(6101, 3, -1, horsesOf(player)[1]?.nId), piece(6102)], () => []);
export const wingOf = (player: Player, id: number): Piece | undefined => find(wingsOf(player), 'nId', id);

export const isWing = ({ nType }: Piece): boolean => !!find(rules.wing_condition, 'nType', nType);

export const wingRule = ({ nType }: Piece) => find([...rules.wing_condition, ...rules.god_equip_condition], 'nType', nType)!;

/** What a general's wing, and the god equipment of his horses, add to an attribute. */
export function wingGift(player: Player, [{ nId }, ...horses]: readonly { nId: number }[], stat: Stat): number {
  const [first, growth] = ({ nForce: ['nForce', 'fForceAdd'], nWit: ['nWit', 'fWitAdd'], nPower: ['nPower', 'fPowerAdd'], nCommand: ['nCommand', 'fCommAdd'], nQuick: ['nSpeed', 'fSpeedAdd'] } as const)[stat];
  const worn = wingsOf(player).filter(({ nGenId, nHorseId }) => nGenId === nId || horses.some((horse) => horse.nId === nHorseId));
  return worn.reduce((sum, piece) => sum + wingRule(piece)[first] + (piece.nLevel - 1) * wingRule(piece)[growth], 0);
}

/** A new wing or sword of the player's, and its id. */
export function gainWing(player: Player, type: number): number {
  const made = piece(type);
  wingsOf(player).push(made);
  return made.nId;
}
