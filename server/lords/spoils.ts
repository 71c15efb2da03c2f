import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';

/** What research is done faster with; the client has no name for it. */
export const SCIENCE_SKETCH = 23;

/** What the last level of a battle leaves, and what a cart may carry beside its goods. */
export const SPOILS: readonly number[] = [
  C.PROP_SJLZ, C.PROP_JIANZHUCAOTU, C.PROP_CHUANYINFU, C.PROP_ZHENGBINGLING, C.PROP_XIEJIALING, C.LIANDAN_XSD, C.PROP_XIULICHUI, SCIENCE_SKETCH,
];

/** What the last army of a field leaves. */
export const PRIZES: readonly number[] = [
  C.PROP_JIANZHUCAOTU, SCIENCE_SKETCH, C.PROP_ZHENGBINGLING, C.PROP_CHUANYINFU, C.LIANDAN_XSD, C.PROP_SJLZ, C.PROP_HONGLIHE, C.PROP_XIEJIALING, C.PROP_XIULICHUI,
];
