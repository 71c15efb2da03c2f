import { OrderDefine } from './OrderDefine';

const REFUSALS: Readonly<Record<number, string>> = {
  [-2]: 'FieldModule8', [-3]: 'FieldModule5', [-4]: 'FieldModule10', [-5]: 'FieldModule6', [-6]: 'FieldModule11', [-7]: 'FieldModule7', [-8]: 'FieldModule4', [-11]: 'FieldModule1',
  [-12]: 'competeIntroPanel_3', [-21]: 'FieldModule9', [-84]: 'quenlor_data_inspire', [-85]: 'Dlg_Campaign_onInspire', [-86]: 'quenlor_data_inspire_2',
};
/** What only one of the contests says. */
const OWN: Readonly<Record<number, Readonly<Record<number, string>>>> = {
  [OrderDefine.orderkind.JUNTUAN_KIND]: { [-12]: 'FieldIntro9' },
  [OrderDefine.orderkind.ZHENGBA_KIND]: { [-3]: 'Force_tip_10', [-18]: 'Force_tip_6', [-19]: 'Force_tip', [-20]: 'Force_tip_14' },
  [OrderDefine.orderkind.ZHANSHEN_KIND]: { [-12]: 'competeIntroPanel_12' },
};

/** The text that says why there is no place for a lord. */
export const refusalOf = (kind: number, result: number): string => OWN[kind]?.[result] ?? REFUSALS[result] ?? 'order_join_prop_msg';
