/** More than this nobody can give at once. */
const MOST = 5_000_000_000;

/** The largest gift for a science: what it lacks, as far as the city's gold reaches. */
export const maxDonation = (gold: number, cost: number, donated: number): number => Math.floor(Math.max(0, Math.min(MOST, gold, cost - donated)));

/** What single gifts earn: the texts of the amounts and of the items, with the items' types. */
export const rewards: readonly (readonly [amount: string, item: string, type: number])[] = [
  ['Union_RewardStandard', 'Union_RewardStandard_1', 52], ['Union_RewardStandard_2', 'Union_RewardStandard_3', 29], ['Union_RewardStandard_4', 'Union_RewardStandard_5', 22],
  ['Union_RewardStandard_6', 'Union_RewardStandard_7', 23], ['Union_RewardStandard_8', 'Union_RewardStandard_9', 101], ['Union_RewardStandard_10', 'Union_RewardStandard_11', 102],
  ['Union_RewardStandard_12', 'Union_RewardStandard_13', 5321], ['Union_RewardStandard_14', 'Union_RewardStandard_15', 5331], ['Union_RewardStandard_16', 'Union_RewardStandard_17', 5301],
  ['Union_RewardStandard_18', 'Union_RewardStandard_19', 5311], ['Union_RewardStandard_20', 'Union_RewardStandard21', 3], ['Union_RewardStandar22', 'Union_RewardStanda23', 8921],
  ['Union_RewardStandard_24', 'Union_RewardStandard_25', 10], ['Union_RewardStandard_26', 'Union_RewardStandard_27', 9], ['Union_RewardStandard_22', 'Union_RewardStandard_23', 4],
  ['Union_RewardStandard_28', 'Union_RewardStandard_29', 60],
];
