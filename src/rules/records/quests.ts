import type { Costs, RuleItem } from './common';

export interface TaskRule extends Costs {
  nID: number;
  strName: string;
  strDesc: string;
  strDesc_2: string;
  strAim: string;
  /** The place in the chain of its kind. */
  nSeq: number;
  /** The reputation from which it is offered. */
  nRepute: number;
  nLimit: number;
  nProp: RuleItem;
  /** The general whom it gives. */
  nGen: number;
  /** Gift money. */
  nAward: number;
}

/** A gift: the item that the player receives. */
interface Gift {
  $: { id: number; time?: number; day?: number };
}

interface Gifts {
  gift: Gift[];
  weekGift: Gift;
  monthGift: Gift;
}

export interface QuestRecords {
  newer_task: TaskRule;
  brain_task: TaskRule & { strExplain: string };
  general_task: TaskRule;
  general_captive_task: TaskRule;
  /** `strLevel` names the levels of the forces, joined by underscores. */
  npc_task: TaskRule & { strLevel: string; nHide?: number };
  pet_task: TaskRule;
  title_task: TaskRule;
  horse_task: TaskRule;
  player_task: TaskRule;
  commend_task: TaskRule;
  commended_task: TaskRule;
  battle_task: TaskRule & { nLevel: number; nCount: number; nPlayerNum: number };
  repute_task: TaskRule;
  everyday_score_task: TaskRule;
  money_task: TaskRule;
  month_money_task: TaskRule;
  alliance_war_task: TaskRule & { nLevel: number; nPlayerNum: number; nScore: number };
  treasure_task: TaskRule;
  battlealliance_task: TaskRule & { nGenID: number; nPlayerNum: number; strSpeak: string; strIntro: string; strAdd: string };
  holiday_task: TaskRule;
  personnpc_task: TaskRule;
  Rule_Award: { normal: Gifts; freshman: Gifts };
  recharge_award: { nID: number; nMoney: number; nAwards: string };
  earlymorning_officers: { nId: number; strName: string; nPic: number; nGuide: string[] };
  earlymorning_events: { nId: number; officerId: number; strName: string; desc: string; nGuide?: string[] };
  earlymorning_autowar: { nId: number; strLevel: string; strName: string; strNPC: string; nSeq: number; nOnline: number };
}
