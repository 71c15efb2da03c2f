/** The kinds of entry in the music list. */
export enum MusicType {
  BGM = 1,
  EFFECT = 2,
  SPEAK = 3,
}
