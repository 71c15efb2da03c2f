import { readdirSync, readFileSync } from 'node:fs';
import { basename, join, relative, resolve } from 'node:path';
import type { Plugin } from 'vite';
import { parseXml, type XmlElement } from '../src/platform/xml.ts';

const root = resolve(import.meta.dirname, '..');
const registry = join(root, 'src/platform/display/skin.ts');

type Value = string | number | boolean;

/** Reads an attribute as the number or the switch that it is, but for texts. */
function valueOf(name: string, text: string): Value {
  if (/^(text|label|labels|prompt|hint|part|source|icon)$/.test(name)) return text;
  if (text === 'true' || text === 'false') return text === 'true';
  return text !== '' && !Number.isNaN(Number(text)) ? Number(text) : text;
}

const node = ({ name, attributes, children }: XmlElement): unknown[] => [
  name,
  Object.fromEntries(Object.entries(attributes).map(([key, text]) => [key, valueOf(key, text)])),
  ...children.map(node),
];

export interface Skin {
  file: string;
  names: string[];
  /** The class that wears it. */
  wearer: string;
  element: XmlElement;
  /** All that is in it, at whatever depth. */
  parts: XmlElement[];
}

const within = (element: XmlElement): XmlElement[] => element.children.flatMap((child) => [child, ...within(child)]);

/**
 * The skins of a file: one `<skin name="…">`, or several within `<skins>`. `for` names the class that wears it; `like`
 * names a skin of the same file whose parts it has too, and from which only its look differs.
 */
function readSkins(file: string): Skin[] {
  const top = parseXml(readFileSync(file, 'utf8'));
  const skins = top.name === 'skins' ? top.children : [top];
  return skins.map((own) => {
    const { name, for: wearer, like, ...attributes } = own.attributes;
    if (!name) throw new Error('A skin needs a name');
    const model = skins.find((skin) => like && skin.attributes.name === like);
    if (like && !model) throw new Error(`There is no skin ${like} beside ${name}`);
    const element = { ...own, attributes, children: (model ?? own).children };
    return { file, names: wearer ? [name, wearer] : [name], wearer: wearer ?? name.replace(/^.*\.|Skin$/g, ''), element, parts: within(element) };
  });
}

/** The exported classes of the client with their files, and all skins. */
export function readWardrobe(): { classes: Map<string, string>; skins: Skin[] } {
  const files = ['src', 'test/tour'].flatMap((folder) => readdirSync(join(root, folder), { recursive: true }).map((file) => join(root, folder, String(file)))).sort();
  const sources = files.filter((file) => /(?<!\.test)\.ts$/.test(file));
  const classes = new Map<string, string>();
  for (const file of sources) {
    for (const [, name] of readFileSync(file, 'utf8').matchAll(/^export (?:abstract )?class (\w+)/gm)) {
      if (classes.has(name)) throw new Error(`Two classes are called ${name}: one in ${relative(root, classes.get(name)!)}, one in ${relative(root, file)}`);
      classes.set(name, file);
    }
  }
  const skins = files.filter((file) => file.endsWith('.skin.xml')).flatMap(readSkins);
  return { classes, skins: skins.map((skin) => (classes.has(skin.wearer) ? skin : { ...skin, wearer: basename(skin.file, '.skin.xml') })) };
}

/** What each source file needs beside its own imports: the skins that its classes wear, and the classes that these name. */
function companions(): Map<string, Set<string>> {
  const { classes, skins } = readWardrobe();
  const found = new Map<string, Set<string>>();
  for (const { file, wearer, parts } of skins) {
    const home = classes.get(wearer)!;
    const named = parts.flatMap(({ name, attributes }) => [name, attributes.itemRenderer]).map((name) => classes.get(name)!);
    found.set(home, new Set([...(found.get(home) ?? []), file, ...named.filter((other) => other && other !== home)]));
  }
  return found;
}

/** Turns `X.skin.xml` into data, and lets every class bring its skin along, with the classes of all that is in it. */
export function skins(): Plugin {
  let needed: Map<string, Set<string>> | undefined;
  return {
    name: 'skins',
    enforce: 'pre',
    watchChange() {
      needed = undefined;
    },
    transform(code, id) {
      const path = id.split('?')[0];
      if (path.endsWith('.skin.xml')) {
        const calls = readSkins(path).map(({ names, element }) => `registerSkin(${JSON.stringify(names)}, ${JSON.stringify(node(element))});`);
        return { code: `import { registerSkin } from '${registry}';\n${calls.join('\n')}\nexport {};\n`, map: null, moduleType: 'js' };
      }
      const others = (needed ??= companions()).get(path);
      return others ? { code: `${[...others].map((other) => `import '${other}';`).join('\n')}\n${code}`, map: null } : null;
    },
  };
}
