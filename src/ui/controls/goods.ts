import type { EquipmentData } from '../../models/EquipmentData';
import type { HorseEquipData } from '../../models/HorseEquipData';
import { PropDictModel } from '../../models/PropDictModel';
import type { RuleDict } from '../../rules/ConfigParser';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { resources } from '../../platform/resources';
import { qualityOf } from '../tips/quality';
import { PropTip } from '../tips/simpleTips';
import type { About } from '../tips/TipsUtils';

/** A thing as it lies on a shelf, on a tray or in a slot. */
export interface Good {
  picture: string;
  name: string;
  count?: number | string;
  /** From 1, grey, to 5, gold; nothing for a plain frame. */
  quality?: number;
  /** Gem holes: the kind of gear, how many there are, and the stone in each. */
  holes?: readonly [kind: number, count: number, stones: readonly number[]];
  /** Not to be had, or too few: it is shown in grey. */
  lacking?: boolean;
  /** Worn out: it glows red. */
  broken?: boolean;
  /** How long it still lasts. */
  time?: string;
  /** What the pointer learns of it. */
  about?: About;
}

/** What is told of every thing of a kind. */
export const ofKind = (rule: { strName: string; strIntro: string } | undefined): About | undefined => rule && [PropTip, { name: rule.strName, intro: rule.strIntro }];

/** An item of the bag with how many the player holds, or with another count. */
export function itemGood(type: number, count: number | string = PropDictModel.bHavePorpNumByType(type)): Good {
  const rule = Ini_Rules.rulePropDict[type];
  return { picture: rule ? `prop_${rule.nPic}` : '', name: rule?.strName ?? '', count, about: ofKind(rule) };
}

/** A kind of equipment, of generals or of horses. */
export function gearTypeGood(type: number): Good {
  const rules: RuleDict<{ nLevel: number }> = type in Ini_Rules.ruleHorseEquipDict ? Ini_Rules.ruleHorseEquipDict : Ini_Rules.ruleEquipmentDict;
  return { ...itemGood(type, ''), quality: qualityOf(rules, rules[type], ({ nLevel }) => nLevel) };
}

/** One of the player's pieces of equipment. */
export function gearGood(piece: EquipmentData | HorseEquipData): Good {
  const { nId: equipId, nType, nKind: kindId, nLv: lv, nHoleNum, nStoreArr, nEnduring, nDurMax } = piece;
  return {
    ...gearTypeGood(nType), holes: [kindId, nHoleNum, nStoreArr], broken: nEnduring <= 0 && nDurMax > 1,
    about: ['EquipTip', { equipId, equipTypeId: nType, kindId, lv, forHorse: 'nTieHorse' in piece }],
  };
}

/** A horse, or a kind of horses. */
export function horseGood({ nType, strName, nId: horseId }: { nType: number; strName: string; nId?: number }): Good {
  const rule = Ini_Rules.ruleHorseDict[nType];
  return { picture: `horse_${rule?.nHeadPic}_1`, name: strName, about: horseId === undefined ? ofKind(rule) : ['HorseTip', { horseId }] };
}

/** The picture of a thing without its tile, where there is one: for places in which it stands by itself. */
export function largePicture(picture: string): string {
  const bare = picture.replace(/^prop_/, 'thing_').replace(/^(horse_\d+)_1$/, '$1');
  return resources.knows(bare) ? bare : picture;
}
