/*
 * Gathers the rule tables into one object keyed by entry name. Each table is computed once, when
 * its module loads, and some need others first: earlymorning_autowar takes names from npc_task,
 * horse_task filters horse_condition, and general_breach_condition borrows the realms of
 * general_practice_condition. The imports between those modules settle that order, not the list
 * here. The object holds the same arrays the modules export, so changing one through it changes it
 * for every importer. A new table needs its type in RuleRecords, an import and a line in the
 * object.
 */
import type { RuleRecords } from '../../src/rules/records/index.ts';
import alliance_science_condition from './alliance_science_condition.ts';
import alliance_war_task from './alliance_war_task.ts';
import arms from './arms.ts';
import battle_task from './battle_task.ts';
import battlealliance_task from './battlealliance_task.ts';
import battlefield_name from './battlefield_name.ts';
import battlerace_name from './battlerace_name.ts';
import brain_task from './brain_task.ts';
import building_condition from './building_condition.ts';
import channel from './channel.ts';
import commend_task from './commend_task.ts';
import commended_task from './commended_task.ts';
import config from './config.ts';
import cross_server_battlerace_name from './cross_server_battlerace_name.ts';
import dominate_world_npc from './dominate_world_npc.ts';
import earlymorning_autowar from './earlymorning_autowar.ts';
import earlymorning_events from './earlymorning_events.ts';
import earlymorning_officers from './earlymorning_officers.ts';
import equip from './equip.ts';
import equip_merge from './equip_merge.ts';
import equip_upgrade from './equip_upgrade.ts';
import everyday_score_task from './everyday_score_task.ts';
import exchange_evil_prop from './exchange_evil_prop.ts';
import exchange_prop from './exchange_prop.ts';
import farmCorner from './farmCorner.ts';
import fish from './fish.ts';
import general_awaken_condition from './general_awaken_condition.ts';
import general_breach_condition from './general_breach_condition.ts';
import general_captive_task from './general_captive_task.ts';
import general_condition from './general_condition.ts';
import general_exp_condition from './general_exp_condition.ts';
import general_practice_condition from './general_practice_condition.ts';
import general_speak from './general_speak.ts';
import general_task from './general_task.ts';
import general_title_condition from './general_title_condition.ts';
import Global from './Global.ts';
import god_beast_condition from './god_beast_condition.ts';
import god_equip_condition from './god_equip_condition.ts';
import god_evil_npc from './god_evil_npc.ts';
import help from './help.ts';
import help_home from './help_home.ts';
import holiday_task from './holiday_task.ts';
import horse_condition from './horse_condition.ts';
import horse_equip from './horse_equip.ts';
import horse_equip_upgrade from './horse_equip_upgrade.ts';
import horse_exp_condition from './horse_exp_condition.ts';
import horse_task from './horse_task.ts';
import hot_prop from './hot_prop.ts';
import kingcity_award from './kingcity_award.ts';
import kingcity_upgrade from './kingcity_upgrade.ts';
import material from './material.ts';
import material_forge from './material_forge.ts';
import material_merge from './material_merge.ts';
import money_task from './money_task.ts';
import month_money_task from './month_money_task.ts';
import newer from './newer.ts';
import newer_task from './newer_task.ts';
import NickName from './NickName.ts';
import npc_store from './npc_store.ts';
import npc_task from './npc_task.ts';
import personnpc_task from './personnpc_task.ts';
import pet_adopt_condition from './pet_adopt_condition.ts';
import pet_condition from './pet_condition.ts';
import pet_exp_condition from './pet_exp_condition.ts';
import pet_merge from './pet_merge.ts';
import pet_skill from './pet_skill.ts';
import pet_skill_upgrade from './pet_skill_upgrade.ts';
import pet_task from './pet_task.ts';
import player_task from './player_task.ts';
import princess from './princess.ts';
import princess_child from './princess_child.ts';
import princess_evaluate from './princess_evaluate.ts';
import princess_jewelry from './princess_jewelry.ts';
import princess_msg from './princess_msg.ts';
import princess_name from './princess_name.ts';
import princess_skill from './princess_skill.ts';
import princess_title from './princess_title.ts';
import prop from './prop.ts';
import recharge_award from './recharge_award.ts';
import repute_task from './repute_task.ts';
import Rule_Award from './Rule_Award.ts';
import science_condition from './science_condition.ts';
import secret_merge from './secret_merge.ts';
import skill_condition from './skill_condition.ts';
import skill_exp_condition from './skill_exp_condition.ts';
import skill_merge from './skill_merge.ts';
import store_prop from './store_prop.ts';
import title from './title.ts';
import title_task from './title_task.ts';
import tournament_title from './tournament_title.ts';
import treasure from './treasure.ts';
import treasure_task from './treasure_task.ts';
import union_attack_upgrade from './union_attack_upgrade.ts';
import unique_skill_condition from './unique_skill_condition.ts';
import unique_skill_exp_condition from './unique_skill_exp_condition.ts';
import vip from './vip.ts';
import wing_condition from './wing_condition.ts';
import wing_god_equip_condition from './wing_god_equip_condition.ts';

/**
 * Entries that hold one value instead of a list of records. The type of the object below wraps
 * every other entry in an array, so config, which exports a single object, would not compile
 * without its name here. That type also demands every key of RuleRecords and rejects unknown ones,
 * so a forgotten or misnamed table shows up at compile time. Because the object uses shorthand
 * properties, the name of each import is the key itself and must match it in case too, as in
 * Global and farmCorner. A name misspelt in this union raises no error by itself; it just matches
 * no entry.
 */
type Single = 'Global' | 'NickName' | 'Rule_Award' | 'config' | 'newer';

/** Every rule table by the name of its entry in the configuration archive: its records, or its one value. */
export const rules: { [Name in keyof RuleRecords]: Name extends Single ? RuleRecords[Name] : RuleRecords[Name][] } = {
  alliance_science_condition,
  alliance_war_task,
  arms,
  battle_task,
  battlealliance_task,
  battlefield_name,
  battlerace_name,
  brain_task,
  building_condition,
  channel,
  commend_task,
  commended_task,
  config,
  cross_server_battlerace_name,
  dominate_world_npc,
  earlymorning_autowar,
  earlymorning_events,
  earlymorning_officers,
  equip,
  equip_merge,
  equip_upgrade,
  everyday_score_task,
  exchange_evil_prop,
  exchange_prop,
  farmCorner,
  fish,
  general_awaken_condition,
  general_breach_condition,
  general_captive_task,
  general_condition,
  general_exp_condition,
  general_practice_condition,
  general_speak,
  general_task,
  general_title_condition,
  Global,
  god_beast_condition,
  god_equip_condition,
  god_evil_npc,
  help,
  help_home,
  holiday_task,
  horse_condition,
  horse_equip,
  horse_equip_upgrade,
  horse_exp_condition,
  horse_task,
  hot_prop,
  kingcity_award,
  kingcity_upgrade,
  material,
  material_forge,
  material_merge,
  money_task,
  month_money_task,
  newer,
  newer_task,
  NickName,
  npc_store,
  npc_task,
  personnpc_task,
  pet_adopt_condition,
  pet_condition,
  pet_exp_condition,
  pet_merge,
  pet_skill,
  pet_skill_upgrade,
  pet_task,
  player_task,
  princess,
  princess_child,
  princess_evaluate,
  princess_jewelry,
  princess_msg,
  princess_name,
  princess_skill,
  princess_title,
  prop,
  recharge_award,
  repute_task,
  Rule_Award,
  science_condition,
  secret_merge,
  skill_condition,
  skill_exp_condition,
  skill_merge,
  store_prop,
  title,
  title_task,
  tournament_title,
  treasure,
  treasure_task,
  union_attack_upgrade,
  unique_skill_condition,
  unique_skill_exp_condition,
  vip,
  wing_condition,
  wing_god_equip_condition,
};
