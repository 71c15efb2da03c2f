import type { RuleRecords } from '../../src/rules/records/index.ts';

const gifts = (online: number[], week: number, month: number) => ({
  gift: online.map((id, i) => ({ $: { id, time: [5, 15, 30, 60][i] } })),
  weekGift: { $: { id: week, day: 7 } },
  monthGift: { $: { id: month, day: 30 } },
});

export default { normal: gifts([43, 52, 34, 35], 36, 992), freshman: gifts([22, 23, 29, 34], 112, 992) } satisfies RuleRecords['Rule_Award'];
