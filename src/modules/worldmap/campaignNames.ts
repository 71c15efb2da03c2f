import { ConstantGlobal as C } from '../../rules/ConstantGlobal';
import { sentence } from '../../rules/LangPack2';

/** The kinds of campaign that the player can choose, in their order. */
export const CHOICES: readonly (readonly [type: number, key: string])[] = [
  [C.CAMPAIGN_TYPE_SPY, 'campaign_1'], [C.CAMPAIGN_TYPE_ROB, 'campaign_2'], [C.CAMPAIGN_TYPE_TRANSPORT, 'campaign_3'], [C.CAMPAIGN_TYPE_DISPATCH, 'campaign_4'],
  [C.CAMPAIGN_TYPE_GARRISON, 'campaign_5'], [C.CAMPAIGN_TYPE_CREATCITY, 'campaign_6'], [C.CAMPAIGN_TYPE_SOLDIER, 'campaign'], [C.CAMPAIGN_TYPE_CREAT_KINGCITY, 'kingcity_1'],
  [C.CAMPAIGN_TYPE_TUNTIAN, 'tuntian_1'],
];

const NAMES = new Map<number, string>([
  ...CHOICES,
  [C.CAMPAIGN_TYPE_NPC, 'campaign_2'], [C.CAMPAIGN_TYPE_ROB_SECOND, 'campaign_2'], [C.CAMPAIGN_TYPE_MATCH_ATK, 'campaign_7'], [C.CAMPAIGN_TYPE_MATCH_WIT, 'campaign_8'],
  [C.CAMPAIGN_TYPE_HORSEFIRST, 'campaign_9'], [C.CAMPAIGN_TYPE_HORSEFINAL, 'campaign_9'], [C.CAMPAIGN_TYPE_TUNTIAN_ROB, 'tuntian_2'],
]);

/** What a march is for, in a word. */
export const campaignName = (type: number): string => (NAMES.has(type) ? sentence(NAMES.get(type)!) : '');
