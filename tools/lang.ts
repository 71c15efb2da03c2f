import { readdirSync, readFileSync } from 'node:fs';
import { basename, join } from 'node:path';

/**
 * Gathers the players' texts from `data/lang` and from the modules into the two files that the client reads. A text
 * stands on a line as `key = text`, what is filled in as `{name}`, a line break as `\n`, a tab as `\t`; blanks at its
 * ends need double quotes around it. Empty lines and lines with `#` are for the reader.
 */
export function gatherTexts(folders = ['data/lang', 'src/modules']): { Language: string; LanguageChat: string } {
  const files = folders.flatMap((folder) => readdirSync(folder, { recursive: true }).map((file) => join(folder, String(file))));
  const gathered = { Language: '', LanguageChat: '' };
  const seen = new Map<string, { text: string; place: string }>();
  for (const file of files.filter((name) => name.endsWith('.lang.txt')).sort()) {
    const target = basename(file) === 'LanguageChat.lang.txt' ? 'LanguageChat' : 'Language';
    for (const [i, line] of readFileSync(file, 'utf8').split('\n').entries()) {
      const place = `${file}:${i + 1}`;
      if (!line.trim() || line.startsWith('#')) continue;
      const [, key, text] = /^(\w+) = ?(.*)$/.exec(line.trimEnd()) ?? [];
      if (!key) throw new Error(`${place}: expected "key = text"`);
      const before = seen.get(`${target} ${key}`);
      if (before && before.text !== text) throw new Error(`${place}: ${key} has another text at ${before.place}`);
      if (before) continue;
      seen.set(`${target} ${key}`, { text, place });
      gathered[target] += `"${key}"\n${toPieces(text, place)}\n\n`;
    }
  }
  return gathered;
}

/** `A{name}B` becomes `[A]{name}[B]`. */
function toPieces(text: string, place: string): string {
  const shown = text.replace(/^"(.*)"$/, '$1').replaceAll('\\t', '\t');
  if (/\]|^[^{]*\}|\{[^}]*(\{|$)/.test(shown)) throw new Error(`${place}: a text holds no "]" and no lone brace`);
  return `[${shown.replace(/\{[^}]*\}/g, ']$&[')}]`;
}
