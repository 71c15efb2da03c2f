import type { Bonus, RuleItem } from './common';

interface TitleRule {
  nLevel: number;
  /** The reputation from which the title is held. */
  nRepute: number;
  strTitle: string;
  strRank: string;
}

/** A contest of the day: `nBegin` is an hour, `nDelay` seconds, `nOpen` 1 when it is held. */
interface Contest {
  nSeq: number;
  strName: string;
  nOpen: number;
  nBegin: number;
  nDelay: number;
}

/** The settings of one game server; all of them are texts. */
export interface ServerRule {
  version?: string;
  week?: string;
  date?: string;
  charge?: string;
  socket?: { _: string };
  cgi?: string;
  register?: string;
  sprite?: { _: string; $: { port: string } };
  interWorking?: string;
  mapVersion?: string;
  [setting: string]: unknown;
}

export interface WorldRecords {
  title: TitleRule;
  config: ServerRule;
  NickName: { $: { onlySurname: number }; name: string[] };
  newer: Record<string, unknown>;
  help: { nID: number; nTitle: string; nParent: number; nSort: number; nRepute: number };
  help_home: { nId: number; nTitle: string; nContent: string };
  /** A city that players hold; the resource comes by the hour, in ten thousands. */
  dominate_world_npc: Bonus & {
    nType: number;
    nLevel: number;
    strName: string;
    strAdd: string;
    nAddRelive: number;
    nResKind: number;
    nResNum: number;
  };
  battlefield_name: Contest & { nRank: number; nRepute: number; nArmNum: number };
  battlerace_name: Contest;
  cross_server_battlerace_name: Contest & { nRank: number };
  tournament_title: { nRank: number; strName: string; nScore: number };
  kingcity_upgrade: Bonus & {
    nKind: number;
    nLevel: number;
    strName: string;
    nTopLv: number;
    nGold: number;
    nMoney: number;
    nProp: RuleItem;
  };
  kingcity_award: { nType: number; nOneMoney: number; nTenMoney: number; nAwards: string };
  /** An opponent of the temple, with what he can be hired for. */
  god_evil_npc: { nType: number; nGen: number; nEquip: number; nGenMoney: number };
  princess: { nId: number; strName: string; nKind: number; nPic: number; nSkill: number; nUpgrade: number };
  princess_child: { nType: number; strName: string; nKind: number };
  princess_evaluate: { nId: number; strName: string };
  princess_jewelry: { nType: number; strName: string; strIntro: string; nPic: number };
  /** `strNpc` is the picture of who says it. */
  princess_msg: { nId: number; strNpc: string; strDesc: string };
  /** Kind 1 family names, else given names. */
  princess_name: { nId: number; nKind: number; strName: string };
  princess_skill: Bonus & { nType: number; strName: string };
  princess_title: { nTitle: number; strName: string; strPosition: string; nFeel: number; nUpgrade: number };
}
