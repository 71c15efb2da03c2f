import { WorldTimer } from '../../core/WorldTimer';
import { SourceType } from '../../models/SourceType';
import { TimeUtils } from '../../models/TimeUtils';
import { UserInfoModel } from '../../models/UserInfoModel';
import type { Reply } from '../../net/messages';
import { ConstantGlobal as C } from '../../rules/ConstantGlobal';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { sentence } from '../../rules/LangPack2';
import { towerFactor } from '../../rules/limits';
import { generalName } from '../../rules/names';

/** A city of the world, as the server tells of it. Moments are seconds on the server's clock. */
export type DominCityInfo = Reply<'NET_COMM_DOMIN_MAP'>['mapInfoArr'][number];

const whole = (value: unknown): number => Math.trunc(Number(value ?? 0));

export const ruleOf = (level: number) => Ini_Rules.ruleDominateWorldNpcDict[level - C.DOMIN_LEVEL_TO_INI];
export const nameOf = (level: number): string => ruleOf(level)?.strName ?? '';
export const soulOf = ({ nGenSoulType }: DominCityInfo): string => generalName(nGenSoulType);

/** A row can come without a lord. */
export const isHeld = ({ nStatus, strName }: DominCityInfo): boolean => nStatus > 0 && !!strName;
export const isMine = (city: DominCityInfo): boolean => isHeld(city) && city.strName === UserInfoModel.strNickName;

const BONUSES = [['nForces', 'Widget_EquipTip_init'], ['nWit', 'Widget_EquipTip_init_1'], ['nPower', 'Widget_EquipTip_init_2'], ['nCommand', 'npcAlert_lbl6'], ['nSpeed', 'Widget_EquipTip_init_6']] as const;

/** What a city adds to all armies of its lord: one attribute, or its care for the wounded, which no tower raises. */
export function bonusOf(level: number, kind: number): string {
  const rule = ruleOf(level);
  const found = BONUSES.find(([stat]) => whole(rule?.[stat]) > 0);
  if (!rule || !found) return rule?.strAdd ?? '';
  const [stat, label] = found;
  return `${sentence(label)}${stat === 'nCommand' ? '+' : ''}${whole(rule[stat]) * towerFactor(kind)}`;
}

/** What kind of city it is, from 0: it heals, or raises force, wit, power, command or speed. */
const TRAITS = ['nAddRelive', 'nForces', 'nWit', 'nPower', 'nCommand', 'nSpeed'] as const;
export const traitOf = (level: number): number => TRAITS.findIndex((trait) => Number(ruleOf(level)?.[trait] ?? 0) !== 0);

const WARDENS = [29, 26, 11, 14, 25];
/** Whose portrait stands for the garrison. */
export const getPicByLevel = (level: number): number => WARDENS[traitOf(level)] ?? 15;

/** What it brings in an hour, in ten thousands, and of what. */
export const yieldOf = (level: number, kind: number) => ({ amount: whole(whole(ruleOf(level)?.nResNum) * towerFactor(kind)), resource: SourceType.getNameByPackId(whole(ruleOf(level)?.nResKind)) });

const HOUR = 3600_000;
const since = (seconds: number): number => WorldTimer.getTime() - seconds * 1000;

export const heldFor = ({ nOccupyTime }: DominCityInfo): string => TimeUtils.getLen(since(nOccupyTime) / 1000, false);
/** Who has just taken a city is left alone there for a while. */
export const shelter = ({ nOccupyTime }: DominCityInfo): number => C.TIME_PROTECT - since(nOccupyTime);
/** Milliseconds of peace that its lord has bought. */
export const truce = ({ nNoWarEndTime }: DominCityInfo): number => -since(nNoWarEndTime);
export const isRipe = (city: DominCityInfo): boolean => isMine(city) && since(city.nResTime) > HOUR;

export const duration = (milliseconds: number): string => TimeUtils.getLen(milliseconds / 1000, false);

const GREEN = ["<font color='#33cc33'>", '</font>'] as const;

/** What is told of a city to whoever points at it. */
export function tipOf(city: DominCityInfo): string {
  const { nLevel, nKind } = city;
  const { amount, resource } = yieldOf(nLevel, nKind);
  const bonus = sentence(isMine(city) ? 'DominCity_1' : 'DominCity', bonusOf(nLevel, nKind));
  return [
    isMine(city) ? GREEN.join(bonus) : bonus,
    isHeld(city) && shelter(city) > 0 && sentence('DominCity_2', duration(shelter(city))),
    `${sentence('DominCityTip')}${resource}×${amount}${sentence('QuenlorInclude_TenThousand')}`,
    sentence('DominCityTip_1', soulOf(city)),
    truce(city) > 0 && GREEN.join(sentence('DominCityTip_2') + duration(truce(city))),
  ].filter(Boolean).join('<br/>');
}

/** How it looks on the map: its roofs tell what it gives, and what it was raised to. */
export const pictureOf = (level: number, kind: number): string => ['', 'realm_soul', 'realm_sky'][whole(kind)] || `realm_city${Math.max(traitOf(level), 0)}`;
