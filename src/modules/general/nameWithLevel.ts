import type { Run } from '../../platform/markup';
import { sentence } from '../../rules/LangPack2';

/** A name as a heading, with the level in gold behind it. */
export const nameWithLevel = (name: string, level: number): Run[] => [{ text: `${name} ` }, { text: sentence('command_34_1', level), color: 0xffdd00 }];
