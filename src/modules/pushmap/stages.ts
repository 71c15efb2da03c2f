import { sentence } from '../../rules/LangPack2';

export const STAGES = 18;

/** "3.流寇" */
export const stageName = (level: number): string => sentence(level > 12 ? `PushMap_NPC${level}` : `PushMap_${level + 3}`);

export const difficultyName = (difficulty: number): string => sentence(`DiffSelection_${difficulty}`);
