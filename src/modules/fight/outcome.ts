import { escapeMarkup } from '../../platform/markup';
import type { RuleDict } from '../../rules/ConfigParser';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { sentence } from '../../rules/LangPack2';
import { ofKind, type Good } from '../../ui/controls/goods';
import { FightBattleType } from './FightBattleType';
import type { FightGeneralVo } from './FightGeneralVo';
import type { FightVo } from './FightVo';
import { stepsOf } from './steps';

type Two = readonly [ours: number, theirs: number];

export interface Outcome {
  /** The picture that says it: victory, defeat or a draw. */
  result: 'fight_shengli' | 'fight_zhanbai' | 'fight_pingju';
  battles: number;
  losses: Two;
  credit: Two;
  prizes: readonly Prize[];
  /** Who led the player's side. */
  leader?: FightGeneralVo;
}

interface Prize {
  kind: 'goods' | 'general' | 'horse';
  name: string;
  /** The lord who took it. */
  lord: string;
}

/** In these lords attack together. */
const JOINT: readonly number[] = [FightBattleType.TYPE_BATTLE, FightBattleType.TYPE_MINGCHENG];

/** What a report of some kind comes to for the player. Those with whom he has come win and lose for him, also where he has no soldiers left. */
export function outcomeOf(fights: readonly FightVo[], kind: number): Outcome {
  const losses: [number, number] = [0, 0];
  const credit: [number, number] = [0, 0];
  const prizes: Prize[] = [];
  const last = fights.at(-1)!;
  const own = fights.findLast(({ attPlayer, defPlayer }) => attPlayer.owner || defPlayer.owner);
  const attacks = own?.attPlayer.owner ?? (JOINT.includes(kind) || undefined);
  // Who only watches is with the victor.
  const side = attacks ?? last.battleResult!.result === 1;
  for (const fight of fights) {
    const { attPlayer, defPlayer, attacker } = fight;
    // Where others fight, they are his allies who stand on his side.
    const isAttacker = attPlayer.owner || (!defPlayer.owner && side);
    const attackers = new Set(attacker.map(({ id }) => id));
    for (const { army, change } of stepsOf(fight).flatMap(({ hits }) => hits)) losses[attackers.has(army) === isAttacker ? 0 : 1] += Math.max(-change, 0);

    const { attCredit, defCredit, attProp, defProp, leader, horse } = fight.battleResult!;
    const credits = [attCredit, defCredit].map(Math.trunc);
    credit[0] += credits[isAttacker ? 0 : 1];
    credit[1] += credits[isAttacker ? 1 : 0];
    const lord = (isAttacker ? attPlayer : defPlayer).name;
    const taken = [['goods', isAttacker ? attProp : defProp], ['general', leader], ['horse', horse]] as const;
    prizes.push(...taken.flatMap(([kind, name]) => (name.length > 1 ? [{ kind, name, lord }] : [])));
  }

  return { result: pictureOf(last.battleResult!.result, attacks), battles: fights.length, losses, credit, prizes, leader: (side ? last.attacker : last.defender)[0] };
}

/** Who only watches sees a victory. */
function pictureOf(result: number, attacks: boolean | undefined): Outcome['result'] {
  if (attacks === undefined) return [1, 2, 3].includes(result) ? 'fight_shengli' : 'fight_zhanbai';
  if (result === 3) return 'fight_pingju';
  return (result === 1) === attacks ? 'fight_shengli' : 'fight_zhanbai';
}

const told = { goods: ['ResultUI_4', '#ff0000'], general: ['ResultUI_5', '#098FF1'], horse: ['ResultUI_6', '#098FF1'] } as const;

/** Prestige and prizes in words, with markup. */
export function creditText({ result, battles, credit, prizes }: Outcome): string {
  const [ours, theirs] = credit.map((sum) => (sum >= 0 ? `<font face='Arial' color='#008000'> +${sum}</font>` : `<font color='#ff0000'>${sum}</font>`));
  const groups = (['goods', 'general', 'horse'] as const).map((kind) => prizes.filter((prize) => prize.kind === kind).map(({ name, lord }) => {
    const [key, color] = told[kind];
    return escapeMarkup(lord) + sentence(key, `<font color='${color}'>${escapeMarkup(name)}</font>`);
  }).join(''));
  // Who wins the last battle may have lost more in those before.
  const whole = result === 'fight_shengli' && credit[0] < 0 && battles > 1 ? sentence('ResultUI_sum', battles) : '';
  return [sentence('ResultUI_3', ours, theirs) + whole, ...groups.filter(Boolean)].join(',');
}

const byName = <T extends { strName: string }>(rules: RuleDict<T>, name: string): T | undefined => (Object.values(rules) as T[]).find(({ strName }) => strName === name);

/** A prize as it lies on the scroll; goods that no rule names are in a chest. */
export function prizeGood({ kind, name }: Pick<Prize, 'kind' | 'name'>): Good {
  const goods = kind === 'goods' ? byName(Ini_Rules.rulePropDict, name) : undefined;
  const general = kind === 'general' ? byName(Ini_Rules.ruleGeneralDict, name) : undefined;
  const horse = kind === 'horse' ? byName(Ini_Rules.ruleHorseDict, name) : undefined;
  const picture = goods ? `prop_${goods.nPic}` : general ? `head_${general.nHeadPic}` : horse ? `horse_${horse.nHeadPic}_1` : 'giftbag_bag_361';
  return { picture, name, quality: kind === 'general' ? 5 : 4, about: ofKind(goods ?? horse) };
}
