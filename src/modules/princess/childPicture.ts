/*
 * Picks a child's picture: 29 for kind 1, 30 for another kind or for a type without a rule.
 */
import { Ini_Rules } from '../../rules/Ini_Rules';

const SON = 1;

export const childPicture = (type: number): string => `princess_npc_${Number(Ini_Rules.rulePrincessChildDic[type]?.nKind) === SON ? 29 : 30}`;
