import { readdirSync, readFileSync } from 'node:fs';
import { basename, join, relative, resolve } from 'node:path';
import ts from 'typescript';
import { expect, test } from 'vitest';
import { readWardrobe } from './skins.ts';

const root = resolve(import.meta.dirname, '..');
const filesIn = (folder: string, ending: string): string[] =>
  readdirSync(join(root, folder), { recursive: true }).map((file) => join(root, folder, String(file))).filter((file) => file.endsWith(ending)).sort();

const sources = filesIn('src', '.ts').filter((file) => !file.endsWith('.test.ts'));
const { classes, skins: all } = readWardrobe();
const skins = all.map(({ file, names: [name], wearer, element, parts }) => ({ file: relative(root, file), name, wearer, nodes: [{ ...element, name: '' }, ...parts] })).filter(({ file }) => file.startsWith('src'));

/** What skins say of their parts, as code that the compiler reads, with the place of each line. */
function asCode(): { code: string; places: string[] } {
  const lines: string[] = [];
  const places: string[] = [];
  const kinds = new Set<string>();
  for (const { file, name, wearer, nodes } of skins) {
    for (const node of nodes) {
      const kind = node.name || wearer;
      if (!classes.has(kind)) {
        lines.push(`missing.${kind};`);
        places.push(`${file}, ${name}`);
        continue;
      }
      kinds.add(kind);
      for (const attribute of Object.keys(node.attributes)) {
        if (attribute === 'part') continue;
        lines.push(`void (null! as ${kind}).${attribute};`);
        places.push(`${file}, ${name}, ${node.attributes.part ?? `a ${kind}`}`);
      }
    }
  }
  const imports = [...kinds].map((kind) => `import type { ${kind} } from '${classes.get(kind)}';`);
  return { code: [...imports, 'declare const missing: {};', ...lines].join('\n'), places: [...imports.map(() => ''), '', ...places] };
}

test('skins name classes and properties that exist', () => {
  const { code, places } = asCode();
  const checked = join(root, 'src/skins.check.ts');
  const { options } = ts.parseJsonConfigFileContent(ts.readConfigFile(join(root, 'tsconfig.json'), (file) => readFileSync(file, 'utf8')).config, ts.sys, root);
  const host = ts.createCompilerHost(options);
  const { getSourceFile, fileExists } = host;
  host.fileExists = (file) => file === checked || fileExists(file);
  host.getSourceFile = (file, ...rest) => (file === checked ? ts.createSourceFile(file, code, ts.ScriptTarget.ES2022) : getSourceFile(file, ...rest));
  const program = ts.createProgram([checked], { ...options, incremental: false, tsBuildInfoFile: undefined }, host);
  const file = program.getSourceFile(checked)!;
  const faults = program.getSemanticDiagnostics(file)
    // What a skin may only set has no type to read.
    .filter(({ code }) => code === 2339 || code === 2551)
    .map(({ start, messageText }) => `${places[file.getLineAndCharacterOfPosition(start!).line]}: ${ts.flattenDiagnosticMessageText(messageText, ' ')}`);
  expect([...new Set(faults)]).toEqual([]);
});

test('the parts that a view declares are in its skins', () => {
  const missing = [...new Set(skins.map(({ wearer }) => wearer))].flatMap((wearer) => {
    const file = classes.get(wearer);
    const body = file && readFileSync(file, 'utf8').split(new RegExp(`^export (?:abstract )?class ${wearer}\\b`, 'm'))[1]?.split(/^}|\{\}$/m)[0];
    const declared = [...(body ?? '').matchAll(/^ {2}(?:private |protected )?declare (?:readonly )?(\w+): /gm)].map(([, part]) => part);
    return skins.filter((skin) => skin.wearer === wearer).flatMap(({ name, nodes }) => {
      const parts = new Set(nodes.map((node) => node.attributes.part));
      return declared.filter((part) => !parts.has(part)).map((part) => `${name} lacks ${wearer}.${part}`);
    });
  });
  expect(missing).toEqual([]);
});

const parents = new Map(sources.flatMap((file) => [...readFileSync(file, 'utf8').matchAll(/^export (?:abstract )?class (\w+).*? extends (\w+)/gm)].map(([, name, parent]) => [name, parent] as const)));
const isA = (kind: string, name = ''): boolean => name === kind || (parents.has(name) && isA(kind, parents.get(name)));

test('every field says what it is for to those who cannot see it, but for one that the code names after its ware', () => {
  const isField = (name: string): boolean => isA('TextInput', name) || isA('Slider', name);
  const silent = skins.flatMap(({ wearer, nodes }) => nodes.filter(({ name, attributes: { hint, prompt } }) => isField(name) && !hint && !prompt).map(({ attributes: { part } }) => `${wearer}.${part}`));
  expect([...new Set(silent)]).toEqual(['WareRow.given']);
});

test('every scene names the part that leads out of it, but for those that are left in other ways', () => {
  const closed = skins.filter(({ wearer, nodes: [{ attributes: { wayOut } }, ...nodes] }) => isA('Scene', wearer) && !nodes.some(({ attributes }) => wayOut && attributes.part === wayOut));
  expect([...new Set(closed.map(({ wearer }) => wearer))].sort()).toEqual([
    'BuildScene', 'FieldScene', 'LoginCreateRoleWnd', 'LoginInitWnd', 'LoginSelectGenWnd', 'LoginWnd', 'NewerWnd', 'OutsideScene', 'PushmapFieldScene', 'UnionWarFieldScene', 'WorldmapScene',
  ]);
});

test('the looks and text styles of skins are in the theme', () => {
  const theme = filesIn('theme/css', '.css').map((file) => readFileSync(file, 'utf8')).join('\n');
  const known = new Set([...theme.matchAll(/\.([a-zA-Z_][\w-]*)/g)].map(([, name]) => name));
  const unknown = skins.flatMap(({ name, nodes }) =>
    nodes.flatMap(({ attributes: { look = '', style = '' } }) => `${look} ${style}`.split(/\s+/).filter((word) => word && !known.has(word)).map((word) => `${name}: ${word}`)),
  );
  expect([...new Set(unknown)]).toEqual([]);
});

test('a look has its rules in one style sheet', () => {
  // What is said of many looks at once stands apart.
  const shared = /(base|text|phone)\.css$/;
  const homes = new Map<string, Set<string>>();
  for (const file of filesIn('theme/css', '.css').filter((name) => !shared.test(name))) {
    for (const [, selectors] of readFileSync(file, 'utf8').replace(/\/\*.*?\*\//gs, '').matchAll(/([^{}]+)\{/g)) {
      for (const [, look] of selectors.replace(/\([^()]*\)/g, '').matchAll(/(?:^|,)\s*(\.[\w-]+)\s*(?=,|$)/g)) homes.set(look, (homes.get(look) ?? new Set()).add(basename(file)));
    }
  }
  expect([...homes].filter(([, files]) => files.size > 1).map(([look, files]) => `${look}: ${[...files].join(', ')}`)).toEqual([]);
});

test('every animation has a name of its own', () => {
  const names = filesIn('theme/css', '.css').flatMap((file) => [...readFileSync(file, 'utf8').matchAll(/@keyframes ([\w-]+)/g)].map(([, name]) => name));
  expect(names.filter((name, i) => names.indexOf(name) !== i)).toEqual([]);
});
