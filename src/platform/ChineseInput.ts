// @ts-expect-error The dictionary of single characters comes without types. Those of words are left out: they are as large again.
import dictionary from 'pinyin-pro/dist/esm/data/dict1.mjs';
import { commonCharacters } from './commonCharacters';

const readings = dictionary as { get(character: string): string | undefined };

interface Character {
  text: string;
  /** How it is spoken, in the letters that one types: 女 is "nv". */
  syllables: string[];
}

const toLetters = (reading: string): string => reading.normalize('NFD').replace(/u\u0308/g, 'v').replace(/[^a-z ]/g, '');

/** Every character that has a reading, the common ones first. */
function readAll(): Character[] {
  const all = new Set(commonCharacters);
  for (let code = 0x4e00; code <= 0x9fa5; code++) all.add(String.fromCharCode(code));
  return [...all].flatMap((text) => {
    const syllables = toLetters(readings.get(text) ?? '').split(' ').filter(Boolean);
    return syllables.length ? [{ text, syllables }] : [];
  });
}

/** Turns Latin letters into Chinese characters. It is large: only what needs it should import it. */
export class ChineseInput {
  /** Read when the first letter is typed, which most players never do. */
  private characters?: Character[];
  private candidates = '';
  private latin = '';

  /** The characters with that sound; for the beginning of a sound, those with any that begins so. */
  lookUp(latin: string): string {
    const sound = latin.toLowerCase();
    const characters = (this.characters ??= readAll());
    const find = (fits: (syllable: string) => boolean): string =>
      characters.filter(({ syllables }) => syllables.some(fits)).map(({ text }) => text).join('');
    return sound && (find((syllable) => syllable === sound) || find((syllable) => syllable.startsWith(sound)));
  }

  /** Keeps from which letters the candidates came that the player sees. */
  record(candidates: string, latin: string): void {
    this.candidates = candidates;
    this.latin = latin;
  }

  /** The letters from which a candidate came. */
  latinOf(candidate: string): string {
    return candidate && this.candidates.includes(candidate) ? this.latin : '';
  }
}
