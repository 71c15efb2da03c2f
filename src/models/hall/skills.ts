import { ConstantGlobal } from '../../rules/ConstantGlobal';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { AdjutantDictModel } from '../AdjutantDictModel';
import type { FiveStats } from '../FiveStats';
import { readNumbers } from '../numbers';
import { SkillData } from '../SkillData';
import { SkillDictModel } from '../SkillDictModel';
import { UniqueData } from '../UniqueData';
import { knownGeneral } from './general';

/** A general's meridians give him so much. */
export function setVein(generalId: number, ...stats: FiveStats): void {
  const general = knownGeneral(generalId);
  if (!general) return;
  general.give('meridians', stats);
  const [nForces, nWit, nPower, nCommand, nSpeed] = general.stats.map(Math.floor);
  for (const adjutant of Object.values(AdjutantDictModel.dictAdjutant)) {
    if (adjutant.id === generalId) Object.assign(adjutant, { nForces, nWit, nPower, nCommand, nSpeed });
  }
}

/** A general learned a skill from a book. */
export function skillTieUpResult(generalId: number, skillId: number, book: number, pos: number): void {
  tieUp('dictSkill', 'arrSkill', generalId, skillId, book, pos);
}

export function skillTieOffResult(skillId: number): void {
  delete SkillDictModel.dictSkill[skillId];
}

export function skillTieOffRefresh(generalId: number, skillId: number): void {
  const general = knownGeneral(generalId);
  if (general?.arrSkill) general.arrSkill = general.arrSkill.filter((id) => id !== skillId);
}

/** Every skill can be used again at once. */
export function skillUncold(): void {
  for (const skill of Object.values(SkillDictModel.dictSkill)) skill.skillUncold();
}

/** A general took on a pet. */
export function petTieUpResult(generalId: number, petId: number, item: number, pos: number): void {
  tieUp('dictPet', 'arrPet', generalId, petId, item, pos);
}

export function petTieOffResult(petId: number): void {
  delete SkillDictModel.dictPet[petId];
}

export function petTieOffRefresh(generalId: number, petId: number): void {
  const general = knownGeneral(generalId);
  if (general?.arrPet) general.arrPet = general.arrPet.filter((id) => id !== petId);
}

export function petUncold(): void {
  for (const pet of Object.values(SkillDictModel.dictPet)) pet.skillUncold();
}

function tieUp(dict: 'dictSkill' | 'dictPet', list: 'arrSkill' | 'arrPet', generalId: number, id: number, item: number, pos: number): void {
  const type = readNumbers(`item ${item}`, Ini_Rules.rulePropDict[item], 'nOutput');
  if (!type) return;
  SkillDictModel[dict][id] = new SkillData(id, generalId, Math.trunc(type[0]), 1, 0, 0, pos);
  const general = knownGeneral(generalId);
  if (general) general[list] = [...(general[list] ?? []), id];
}

/** A new general brings his two own unique skills. */
export function uniqueGet(reply: { nId: number; nType: number; nSkillID: number; nKillSkillID: number }): void {
  const rule = Ini_Rules.ruleGeneralDict[reply.nType];
  const types = readNumbers(`rule of general type ${reply.nType}`, rule, 'nAttackSkill', 'nKillSkill');
  const general = knownGeneral(reply.nId);
  if (!types || !general) return;
  general.arrUnique = [reply.nSkillID, reply.nKillSkillID];
  general.arrUnique.forEach((id, i) => {
    SkillDictModel.dictUnique[id] = new UniqueData(id, reply.nId, types[i] - ConstantGlobal.UNIQUE_REVISE, 1);
  });
}
