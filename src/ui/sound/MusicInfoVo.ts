import type { MusicType } from './MusicType';

/** An entry of the music list. */
export class MusicInfoVo {
  declare name: string;
  /** The file below the resource folder, with backslashes between its parts. */
  declare url: string;
  declare type: MusicType;
}
