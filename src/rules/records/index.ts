import type { CityRecords } from './city';
import type { GeneralRecords } from './generals';
import type { ItemRecords } from './items';
import type { QuestRecords } from './quests';
import type { WorldRecords } from './world';

export type * from './city';
export type * from './common';
export type * from './generals';
export type * from './items';
export type * from './quests';
export type * from './world';

/** What a record of each rule table holds, by the name of the table's entry in the configuration archive. */
export interface RuleRecords extends CityRecords, GeneralRecords, ItemRecords, QuestRecords, WorldRecords {}
