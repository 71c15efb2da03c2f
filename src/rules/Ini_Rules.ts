/*
 * Turns entries held by Resource into rule tables on first read and hands out the same object at
 * later reads. A getter picks a table and a form: a list, a dictionary by the key fields set in
 * ruleTables, or the plain object under the entry's root. The helper for that form goes through
 * built, which parses only when the shared map has nothing under that name. Entries must be in
 * Resource before a table is first read, since an empty result is kept just like a full one.
 */
import { Logger } from '../platform/Logger';
import { ConfigParser, dictOf, type RuleDict } from './ConfigParser';
import type { RuleRecords, ServerRule } from './records';
import { Resource } from './Resource';
import { ruleTables, type RuleTable } from './ruleTables';

/**
 * Declares no fields, so the parser finds no numeric defaults to convert by and values stay as
 * they came: an nType of '9' remains text. A default added here would reach the records of every
 * list and dictionary.
 */
class Rule {}

/**
 * One map serves every form, told apart by name: 'arms list', 'arms dict', a bare 'config' or
 * 'title', and 'npc_task by level'. Two getters using the same name would share whichever value
 * was built first.
 */
const tables = new Map<string, unknown>();

/** A table is built when it is first read, and stays for the run. */
function built<T>(name: string, build: () => T): T {
  // Tests for the name, not the value, so an empty table counts as built. If the build throws,
  // nothing is stored and the next read tries again.
  if (!tables.has(name)) tables.set(name, build());
  return tables.get(name) as T;
}

/**
 * The array is shared by all callers; readonly keeps them from sorting or extending it at compile
 * time, but the records in it can still be changed.
 */
function list<T extends RuleTable>(name: T): readonly RuleRecords[T][] {
  return built(`${name} list`, () => records(name));
}

/**
 * Files each record under its key fields, joined by an underscore when there are two: nKind 3 and
 * nLevel 2 give '3_2'. Of two records with the same key the later wins. Number and text find the
 * same record, so 9 and '9' are one key, and a name such as 'constructor' finds nothing.
 */
function dict<T extends RuleTable>(name: T): RuleDict<RuleRecords[T]> {
  return built(`${name} dict`, () => dictOf<RuleRecords[T]>(records(name), ruleTables[name].key as (keyof RuleRecords[T])[]));
}

/**
 * Hands out the object under the root as it stands, without making records of it. A missing entry
 * gives an empty object, so callers can read a field and get undefined instead of an error.
 */
function member<T extends RuleTable>(name: T): RuleRecords[T] {
  return built(name, () => read(name) ?? ({} as RuleRecords[T]));
}

function records<T extends RuleTable>(name: T): RuleRecords[T][] {
  const { root, item } = ruleTables[name];
  // Looks before parsing, so that a missing root is logged by read and ends as an empty list. A
  // root that is there but lacks the item also gives an empty list, with no word in the log. A
  // table without an item has no records.
  const found = item && read<Record<string, unknown>>(name)?.[item];
  return found ? (ConfigParser.jsonToVoList(Resource.getRes(name), Rule, root, item) as RuleRecords[T][]) : [];
}

/** What stands under the root of an entry. One that is missing or broken is named in the log and leaves its table empty. */
function read<M>(name: RuleTable): M | undefined {
  // The optional step covers an entry that was never saved; an entry with another root, such as {
  // wrong: 1 } for "arms", comes out undefined as well.
  const found = Resource.getRes(name)?.[ruleTables[name].root];
  if (!found) Logger.error(`The rule table "${name}" is missing or broken`);
  return found;
}

/** The rules of the game, table by table. */
export class Ini_Rules {
  /**
   * This dictionary and the list below are built apart, each with its own record objects. A change
   * made to a record through one is not seen through the other, and a missing entry is logged once
   * for each form.
   */
  static get ruleArmyDict() { return dict('arms'); }
  static get ruleArmyXml() { return list('arms'); }
  static get ruleBuilding() { return dict('building_condition'); }
  static get ruleBuildingXml() { return list('building_condition'); }
  static get ruleFishXML() { return list('fish'); }
  static get ruleForgeDict() { return dict('material_forge'); }
  static get ruleFieldDict() { return dict('battlefield_name'); }
  static get ruleGlobalXml() { return member('Global'); }
  static get ruleLevelDict() { return dict('title'); }
  /**
   * Wraps the list in an object under the field title. The wrapper is kept under the bare name
   * 'title', apart from 'title list' and 'title dict', so repeated reads give the same wrapper.
   */
  static get ruleLevelXml() { return built('title', () => ({ title: list('title') })); }
  static get ruleGenSpeechXml() { return list('general_speak'); }
  static get rulePropDict() { return dict('prop'); }
  static get rulePropXml() { return list('prop'); }
  static get ruleTaskNewerDict() { return dict('newer_task'); }
  static get ruleTaskRiddleDict() { return dict('brain_task'); }
  static get ruleTaskGenDict() { return dict('general_task'); }
  static get ruleTaskNPCDict() { return dict('npc_task'); }
  static get ruleTaskNPCXml() { return list('npc_task'); }
  /** The task of each level that a task's `strLevel` names. */
  static get ruleTaskNPCByLevelDict(): RuleDict<RuleRecords['npc_task']> {
    return built('npc_task by level', () => {
      // A strLevel of '3_5_7' yields three pairs, for 3, 5 and 7, all pointing to the one task
      // object of the list. parseInt makes the level a plain number, so '05' is filed under 5.
      const levels = this.ruleTaskNPCXml.flatMap((task) => task.strLevel.split('_').map((level) => [parseInt(level), task]));
      // Later pairs overwrite earlier ones: if task 1 has '3_5_7' and task 2 has '5', level 5
      // gives task 2 while 3 and 7 stay with task 1. The target has no prototype, so only levels
      // can be found in it.
      return Object.assign(Object.create(null), Object.fromEntries(levels));
    });
  }
  static get ruleTaskPetDict() { return dict('pet_task'); }
  static get ruleTaskPetXml() { return built('pet_task', () => ({ task: list('pet_task') })); }
  static get ruleTaskLevelDict() { return dict('title_task'); }
  static get ruleTaskHorseDict() { return dict('horse_task'); }
  static get ruleTaskPlayerDict() { return dict('player_task'); }
  static get ruleTaskCommendDict() { return dict('commend_task'); }
  static get ruleTaskBeCommendedDict() { return dict('commended_task'); }
  static get ruleTaskBattleDict() { return dict('battle_task'); }
  static get ruleTaskBattleXml() { return list('battle_task'); }
  static get ruleTaskMarkDict() { return dict('repute_task'); }
  static get ruleTaskDayMarkDict() { return dict('everyday_score_task'); }
  static get ruleTaskChargeDict() { return dict('money_task'); }
  static get ruleTaskMonthChargeDict() { return dict('month_money_task'); }
  static get ruleTaskForceDict() { return dict('alliance_war_task'); }
  static get ruleTaskForceXML() { return list('alliance_war_task'); }
  static get ruleTaskTreasureDict() { return dict('treasure_task'); }
  static get ruleTaskUnionWarDict() { return dict('battlealliance_task'); }
  static get ruleTaskHolidayDict() { return dict('holiday_task'); }
  static get ruleTaskPushMapDict() { return dict('personnpc_task'); }
  static get ruleTaskCaptiveDict() { return dict('general_captive_task'); }
  static get ruleScienceDict() { return dict('science_condition'); }
  static get ruleScienceXml() { return list('science_condition'); }
  static get ruleBlendDict() { return dict('material_merge'); }
  static get ruleEquipmentDict() { return dict('equip'); }
  static get ruleHelpSpriteDict() { return dict('help'); }
  static get ruleHelpSpriteHomeDict() { return dict('help_home'); }
  static get ruleVipDict() { return dict('vip'); }
  static get ruleEquipmentUpgradeDict() { return dict('equip_upgrade'); }
  static get ruleHorseEquipDict() { return dict('horse_equip'); }
  static get ruleHorseEquipmentUpgradeDict() { return dict('horse_equip_upgrade'); }
  static get ruleEquipProduceDict() { return dict('equip_merge'); }
  static get ruleHotPropXml() { return list('hot_prop'); }
  static get ruleGeneralDict() { return dict('general_condition'); }
  static get ruleGenExpDict() { return dict('general_exp_condition'); }
  static get ruleEquipMaterialDict() { return dict('material'); }
  static get ruleHorseExpDict() { return dict('horse_exp_condition'); }
  static get ruleHorseDict() { return dict('horse_condition'); }
  static get ruleUnionScienceXml() { return list('alliance_science_condition'); }
  static get ruleSkillDict() { return dict('skill_condition'); }
  static get ruleSkillExpDict() { return dict('skill_exp_condition'); }
  static get ruleSkillUniqueDict() { return dict('unique_skill_condition'); }
  static get ruleSkillUniqueExpDict() { return dict('unique_skill_exp_condition'); }
  static get ruleSkillMergeDict() { return dict('skill_merge'); }
  static get rulePetDict() { return dict('pet_condition'); }
  static get rulePetExpDict() { return dict('pet_exp_condition'); }
  static get rulePetMergeDict() { return dict('pet_merge'); }
  static get ruleGeneralTitleDict() { return dict('general_title_condition'); }
  static get ruleWingConditionDic() { return dict('wing_condition'); }
  static get ruleGodEquipConditionDic() { return dict('god_equip_condition'); }
  static get ruleWingGodProduceDic() { return dict('wing_god_equip_condition'); }
  static get ruleTreasureDict() { return dict('treasure'); }
  static get ruleVeinDict() { return dict('channel'); }
  static get ruleVeinXml() { return list('channel'); }
  static get ruleExchangeDict() { return dict('exchange_prop'); }
  static get ruleExchangeXml() { return list('exchange_prop'); }
  static get rulePrincessDic() { return dict('princess'); }
  static get rulePrincessChildDic() { return dict('princess_child'); }
  static get rulePrincessEvaluateDic() { return dict('princess_evaluate'); }
  static get rulePrincessJewelryDic() { return dict('princess_jewelry'); }
  static get rulePrincessMsgDic() { return dict('princess_msg'); }
  static get rulePrincessNameDic() { return dict('princess_name'); }
  static get rulePrincessSkillDic() { return dict('princess_skill'); }
  static get rulePrincessTitleDic() { return dict('princess_title'); }
  /**
   * Read through member, so this is the raw object and not a dictionary built by key fields.
   */
  static get ruleNickNameDic() { return member('NickName'); }
  static get ruleAwardDic() { return member('Rule_Award'); }
  static get ruleUnionScienceDict() { return dict('alliance_science_condition'); }
  static get ruleNewerXml() { return member('newer'); }
  static get ruleConfigXml() { return member('config'); }
  /** The chosen server's own settings take the place of those in the archive. */
  static setConfig(config: ServerRule): void {
    // Writes under the very name that ruleConfigXml reads. Called before the first read, it keeps
    // the archive's entry from being read at all; called later, it replaces the stored object
    // whole. Nothing is merged: after { version: 'b' } a former charge is gone. Code that kept the
    // earlier object still holds the old settings.
    tables.set('config', config);
  }
  static get ruleDominateWorldNpcDict() { return dict('dominate_world_npc'); }
  static get ruleNpcStoreDict() { return dict('npc_store'); }
  static get ruleDominateWorldNpcXML() { return list('dominate_world_npc'); }
  static get ruleNpcStoreItemDict() { return dict('store_prop'); }
  static get ruleCrossServerCompeteDict() { return dict('cross_server_battlerace_name'); }
  static get ruleCompeteDict() { return dict('battlerace_name'); }
  static get ruleKingCityAwardDic() { return dict('kingcity_award'); }
  static get ruleRechargeDic() { return dict('recharge_award'); }
  static get ruleGodBeastDic() { return dict('god_beast_condition'); }
  static get rulePetAdoptDic() { return dict('pet_adopt_condition'); }
  static get ruleGeneralPracticeDic() { return dict('general_practice_condition'); }
  static get ruleGeneralPracticeArr() { return list('general_practice_condition'); }
  static get ruleGeneralBreachDic() { return dict('general_breach_condition'); }
  static get ruleUnionAttackUpgradeDic() { return dict('union_attack_upgrade'); }
  static get ruleExchangeEvilPropDic() { return dict('exchange_evil_prop'); }
  static get rulePetSkillDic() { return dict('pet_skill'); }
  static get rulePetSkillUpgradeDic() { return dict('pet_skill_upgrade'); }
  static get ruleTournamentTitleDic() { return dict('tournament_title'); }
  static get ruleEarlymorningOfficers() { return dict('earlymorning_officers'); }
  static get ruleEarlymorningEvents() { return dict('earlymorning_events'); }
  static get ruleEarlymorningAutoWar() { return dict('earlymorning_autowar'); }
  /**
   * Filed by two fields, so a lookup needs the joined text: '3_2' for nKind 3 at nLevel 2.
   */
  static get ruleKingCityUpgradeDic() { return dict('kingcity_upgrade'); }
  static get ruleGodEvilNpcDic() { return dict('god_evil_npc'); }
  static get ruleSecretMergeDict() { return dict('secret_merge'); }
  static get ruleGeneralAwakeDict() { return dict('general_awaken_condition'); }
}
