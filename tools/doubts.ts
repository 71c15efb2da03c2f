/*
 * Goes through an operator's files and gathers warnings as plain lines. `doubtsIn` takes a file
 * through its checks in order: the early ones ask whether the game would look at it at all, the
 * later ones compare its content with the game's own file at the same place. Tables and settings
 * are compared by name in `unknown`, text files line by line and key by key in `linesIn`, which
 * gets its keys from the client's own parser.
 */
import { existsSync, readFileSync } from 'node:fs';
import { basename, join } from 'node:path';
import { strFromU8 } from 'fflate';
import { ServerConfigVo } from '../src/core/ServerConfigVo.ts';
import { IniParser } from '../src/rules/IniParser.ts';
import { ruleTables, type RuleTable } from '../src/rules/ruleTables.ts';
import { filesOf, placeOf, readText, settingsOf, tablesIn } from './own.ts';
import { doubtfulAddresses } from './servers.ts';

/** The files of which an operator's hold only what he changes, and the lines that the client reads in them. */
const forms: Record<string, RegExp> = {
  'Language.txt': /^("[^"\s]+"|\[.*\])$/,
  'LanguageChat.txt': /^("[^"\s]+"|\[.*\])$/,
  'LanguageKeys.txt': /^[^=]+=/,
  'logic_config.ini': /^[^=]+=/,
};
/** Folders of the project that an operator may have copied with what is in them. */
const MISTAKEN = /^(own|public|dist|build)(?=[\\/])/i;
/** They come within the page itself. */
const FIRST_PICTURES = /pictures.(login.login_loading1|ui.ui_seal)\./;
/**
 * In KB of 1024 bytes: a picture of 400,000 bytes counts as 391 and is told, one of 307,200 counts
 * as 300 and passes.
 */
const HEAVY = 300;

/** What has no effect in an operator's files, or a bad one, though nothing is broken: a line each. `game` has the files that his are laid over. */
export function doubtsIn(own: string, game: string): string[] {
  const files = filesOf(own);
  // Several files can share one place. The last in the order of `filesOf` stays in the map, and
  // the others are told as hidden by it.
  const shown = new Map(files.map((file) => [placeOf(file), file]));
  // What is told of a folder is told once.
  return [...new Set(files.flatMap((file) => {
    const source = join(own, file);
    const folder = MISTAKEN.exec(file)?.[0];
    if (folder) return `${join(own, folder)} has no effect: the game looks for nothing there, what lies in it belongs into ${own}`;
    if (/^(manifest\.json|load\.js)$/.test(file)) return `${source} has no effect: the game has a file of this name itself`;
    const winner = shown.get(placeOf(file))!;
    if (winner !== file) return `${source} has no effect: ${join(own, winner)} is the same picture to the game, and comes after it`;
    // `game.json` beside the folder becomes `resource/game.json`, and `Resource/a` becomes
    // `resource/a`. A file that differs from its `place` therefore lies wrong, if the game has
    // something there.
    const place = join('resource', file.replace(/^resource[\\/]/i, ''));
    const ours = join(game, placeOf(place));
    if (file !== place && existsSync(ours)) return `${source} has no effect: it belongs to ${join(own, place)}`;
    if (!/^resource[\\/]/i.test(file)) return [];
    if (!existsSync(ours)) return `${source}: the game has no file of this name`;
    const content = readFileSync(source);
    const size = Math.round(content.length / 1024);
    if (FIRST_PICTURES.test(file) && size > HEAVY) return `${source}: every player waits for its ${size} KB before he sees anything; ${HEAVY} are plenty`;
    if (file.endsWith('.zip')) return [...unknown(source, 'table', tableNames(source, content), tableNames(ours, readFileSync(ours))), ...emptyTables(source, content)];
    if (basename(file) === 'game.json') {
      const config = JSON.parse(readText(source, content));
      return [...unknown(source, 'setting', Object.keys(config.serverConfig), Object.keys(new ServerConfigVo())), ...doubtfulAddresses(config, settingsOf(own)).map((doubt) => `${source}: ${doubt}`)];
    }
    return basename(file) in forms ? linesIn(source, join(ours, '..')) : [];
  }))];
}

/**
 * Compares with regard to case, then looks again without it: an own `VIP` against a known `vip` is
 * told with `but "vip"`, so that a mere slip in the spelling is answered with the right name.
 */
const unknown = (source: string, what: string, own: string[], known: string[]): string[] =>
  own.filter((name) => !known.includes(name)).map((name) => {
    const meant = known.find((one) => one.toLowerCase() === name.toLowerCase());
    return `${source}: the client reads no ${what} "${name}"${meant ? `, but "${meant}"` : ''}`;
  });

const tableNames = (source: string, archive: Buffer): string[] => Object.keys(tablesIn(source, archive)).map((path) => basename(path, '.json'));

/** One that was made from XML may well be empty. */
const emptyTables = (source: string, archive: Buffer): string[] =>
  Object.entries(tablesIn(source, archive)).flatMap(([file, table]) => {
    const name = basename(file, '.json');
    // A table that `ruleTables` does not list has no `root` and counts as filled. For the others a
    // falsy value counts as nothing, so an empty list still passes.
    const { root, item } = ruleTables[name as RuleTable] ?? {};
    const content = root ? JSON.parse(strFromU8(table))?.[root] : true;
    return (item ? content?.[item] : content) ? [] : `${source}: the client finds nothing in the table "${name}": it looks in "${root}"${item ? `, and there in "${item}"` : ''}`;
  });

/**
 * Here `game` is the folder with the game's file of the same name, not its root. Keys which that
 * file lacks are looked up in the other files of `forms`, so that `lang29` in `Language.txt` is
 * sent to `LanguageKeys.txt`.
 */
function linesIn(source: string, game: string): string[] {
  const text = readText(source);
  const name = basename(source);
  // The carriage return has to go with the line break: the patterns for texts end in `$`, and
  // `[own]` with one behind it would be told as unread.
  const unread = text.split(/\r?\n/).flatMap((line, i) => (!line.trim() || line.startsWith('#') || forms[name].test(line) ? [] : `${source}:${i + 1}: the client does not read this line: ${line}`));
  const strangers = keysIn(name, text).filter((key) => !keysIn(name, readText(join(game, name))).includes(key));
  return [...unread, ...strangers.map((key) => {
    const home = Object.keys(forms).find((file) => keysIn(file, readText(join(game, file))).includes(key));
    return `${source}: "${key}" ${home ? `has no effect here, it belongs into ${home}` : 'is unknown to the game'}`;
  })];
}

/**
 * What counts as a key is left to the client's parsers, so this cannot drift from what the client
 * reads. The values are dropped, and typed `never` the map fits both parsers.
 */
function keysIn(name: string, text: string): string[] {
  const found = new Map<string, never>();
  if (/^Language(Chat)?\.txt/.test(name)) IniParser.parseLang2(text, found);
  else IniParser.parseLang(text, found);
  return [...found.keys()];
}
