import { HorseData } from '../../models/HorseData';
import { sentence } from '../../rules/LangPack2';

/** What rage adds to a horse's own strengths, by the parts that show it. */
export function ragingAdds({ fForce, fWit, fPower, fCommand, fQuick }: Pick<HorseData, 'fForce' | 'fWit' | 'fPower' | 'fCommand' | 'fQuick'>): Record<string, string> {
  const line = (key: string, own: number): string => `${sentence(key)}：+${Math.trunc(own * HorseData.HORSE_ANGRY_ADD)}`;
  return {
    _lblForceAdd: line('HorseRoomUI_1', fForce), _lblWitAdd: line('HorseRoomUI_2', fWit), _lblPowerAdd: line('HorseRoomUI_3', fPower),
    _lblCommandAdd: line('HorseRoomUI_4', fCommand), _lblQuickAdd: line('HorseRoomUI_15', fQuick),
  };
}
