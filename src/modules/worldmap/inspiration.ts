import { ConstantGlobal as C } from '../../rules/ConstantGlobal';
import { exact } from '../../rules/exact';

/** A way to raise an army's spirit, paid in one of the city's stocks. */
export interface Inspiration {
  stock: 'nGold' | 'nRice' | 'nWood' | 'nIron';
  rate: number;
  icon: string;
  /** What stands before its cost, and what is said when the city lacks it. */
  heading: string;
  lacking: string;
}

export const INSPIRATIONS: Readonly<Record<number, Inspiration | undefined>> = {
  [C.INSPIRE_ALL]: { stock: 'nGold', rate: C.INSPIRE_GOLD, icon: 'icon_inspire_all', heading: 'Dlg_Campaign_onInspireType', lacking: 'Dlg_Campaign_onCampaign_5' },
  [C.INSPIRE_ATK]: { stock: 'nIron', rate: C.INSPIRE_IRON, icon: 'icon_inspire_atk', heading: 'Dlg_Campaign_onInspireType_3', lacking: 'Dlg_Campaign_onCampaign_23' },
  [C.INSPIRE_DEF]: { stock: 'nWood', rate: C.INSPIRE_WOOD, icon: 'icon_inspire_def', heading: 'Dlg_Campaign_onInspireType_2', lacking: 'Dlg_Campaign_onCampaign_22' },
  [C.INSPIRE_POW]: { stock: 'nRice', rate: C.INSPIRE_RICE, icon: 'icon_inspire_pow', heading: 'Dlg_Campaign_onInspireType_1', lacking: 'Dlg_Campaign_onCampaign_13' },
};

/** What it takes to inspire a general's soldiers: a share that is still to be cut to a whole number. `ground` is the level of the drill ground. */
export function inspirationShare(kind: number, ground: number, armLevel: number, general: { nLevel: number; nArmsNum: number }): number {
  return exact(general.nLevel * armLevel * general.nArmsNum * ground * (INSPIRATIONS[kind]?.rate ?? 0));
}
