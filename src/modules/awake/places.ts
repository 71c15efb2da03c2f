/*
 * Describes the extra places for equipment, horses and adjutants that awakening opens. Each
 * function takes a general and a place number, asks `AwakeUtils` whether it is open, and looks up
 * what is in it. The three kinds count differently, so each derives the opening level from the
 * number in its own way.
 */
import { AdjutantDictModel } from '../../models/AdjutantDictModel';
import { AwakeUtils } from '../../models/AwakeUtils';
import { EquipmentDictModel } from '../../models/EquipmentDictModel';
import type { GeneralData } from '../../models/GeneralData';
import { HorseArrModel } from '../../models/HorseArrModel';
import { sentence } from '../../rules/LangPack2';
import { gearKind } from '../../ui/gear/kinds';

/** A place that awakening opens at a level. While it is empty its caption says what belongs there, or what opens it. */
export interface Place<T> {
  isOpen: boolean;
  level: number;
  caption: string;
  thing?: T;
}

type Awakened = Pick<GeneralData, 'nId' | 'awakeLevel'>;
const caption = (isOpen: boolean, kind: string, level: number): string => (isOpen ? kind : `${AwakeUtils.getAwakeName(level)}\n${sentence('Union_strIsApplyPass')}`);

/** At position 0 he wears what he wears without it. */
export function equipmentPlace({ nId, awakeLevel }: Awakened, kind: number): Place<(typeof EquipmentDictModel.dictEquipment)[number]> {
  const isOpen = AwakeUtils.isActivePosOpen(kind, awakeLevel);
  // The number of an equipment place is its opening level as well: place 3 opens at level 3.
  return { isOpen, level: kind, caption: caption(isOpen, gearKind(kind), kind), thing: EquipmentDictModel.secondPiece(nId, kind) };
}

export function horsePlace({ nId, awakeLevel }: Awakened, pos: number): Place<(typeof HorseArrModel.arrHorses)[number]> {
  const isOpen = AwakeUtils.isActiveHorsePosOpen(pos, awakeLevel);
  const thing = HorseArrModel.arrHorses.find(({ nGenId, nPos }) => nGenId === nId && nPos === pos);
  // Horse places follow the five equipment levels: place 1 opens at level 6, place 5 at level 10.
  const level = pos + 5;
  return { isOpen, level, caption: caption(isOpen, sentence('Widget_EqiupHorseItem'), level), thing };
}

export function adjutantPlace({ nId, awakeLevel }: Awakened, kind: number): Place<(typeof AdjutantDictModel.dictAdjutant)[number]> {
  const isOpen = AwakeUtils.isActiveAdjutantPosOpen(kind, awakeLevel);
  // Unlike equipment and horses, an adjutant is looked up only while the place is open.
  const thing = isOpen ? Object.values(AdjutantDictModel.dictAdjutant).find(({ genId, propertyType }) => genId === nId && propertyType === kind) : undefined;
  // Adjutant places run from 6 and open at every second level: 6 at level 2, 8 at level 6, 10 at
  // level 10.
  const level = 2 * (kind - 5);
  return { isOpen, level, caption: isOpen ? sentence('Comm_adjutant') : sentence('awake_18', sentence(`awake_${level}`)), thing };
}
