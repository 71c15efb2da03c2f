import type { GlobalRule } from '../../src/rules/records/index.ts';

const gift = (id: number, num: number) => ({ $: { id, num } });

export default {
  store_house_safe: 20,
  tax_rate: 10,
  post_house_acc: 5,
  city: { nMaxRice: 100000, nMaxWood: 100000, nMaxIron: 100000 },
  newer: { prop: [gift(34, 1), gift(22, 1), gift(23, 1), gift(29, 1), gift(30, 1), gift(37, 1), gift(6, 1), gift(43, 10)] },
  commend: { prop: [gift(52, 5), gift(28, 5), gift(50, 5), gift(49, 15), gift(43, 30), gift(34, 1)] },
} satisfies GlobalRule;
