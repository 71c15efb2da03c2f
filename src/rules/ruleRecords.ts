/** What a rule costs in items: the item's type and how many; a type of 0 or less stands for none. */
export interface RuleItem {
  _: number;
  $: { num: number };
}

/** The records of the rule tables, by the name of their archive entry. */
export interface RuleRecords {
  npc_task: { nID: number; nSeq: number; strLevel: string; strName: string; [field: string]: any };
}
