import { existsSync, readFileSync } from 'node:fs';
import { resolve } from 'node:path';
import type { Plugin } from 'vite';
import { parseXml, type XmlElement } from '../src/platform/xml.ts';

const registry = resolve(import.meta.dirname, '../src/platform/display/skin.ts');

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

/**
 * The skins of a file: one `<skin name="…">`, or several within `<skins>`. `for` names the class that wears it; `like`
 * names a skin of the same file whose parts it has too, and from which only its look differs.
 */
function readSkins(source: string): { names: string[]; skin: unknown[] }[] {
  const root = parseXml(source);
  const skins = root.name === 'skins' ? root.children : [root];
  return skins.map((element) => {
    const { name, for: wearer, like, ...attributes } = element.attributes;
    if (!name) throw new Error('A skin needs a name');
    const model = skins.find((skin) => like && skin.attributes.name === like);
    if (like && !model) throw new Error(`There is no skin ${like} beside ${name}`);
    return { names: wearer ? [name, wearer] : [name], skin: node({ ...element, attributes, children: model?.children ?? element.children }) };
  });
}

/** Turns `X.skin.xml` into data, and lets the class file `X.ts` beside it bring its skin along. */
export function skins(): Plugin {
  return {
    name: 'skins',
    enforce: 'pre',
    transform(code, id) {
      const path = id.split('?')[0];
      if (path.endsWith('.skin.xml')) {
        const calls = readSkins(readFileSync(path, 'utf8')).map(({ names, skin }) => `registerSkin(${JSON.stringify(names)}, ${JSON.stringify(skin)});`);
        return { code: `import { registerSkin } from '${registry}';\n${calls.join('\n')}\nexport {};\n`, map: null, moduleType: 'js' };
      }
      const skin = path.replace(/\.ts$/, '.skin.xml');
      if (!path.endsWith('.ts') || !existsSync(skin)) return null;
      return { code: `import '${skin}';\n${code}`, map: null };
    },
  };
}
