import { getClassByName, getClassName } from '../registry';
import { DisplayObject } from './DisplayObject';

/** A part of a skin as the build made it from XML: its kind, its properties, the parts in it. */
export type SkinNode = [kind: string, properties: Record<string, string | number | boolean>, ...children: SkinNode[]];

const skins = new Map<string, SkinNode>();
let textOf: (key: string) => string = (key) => key;

/** The build calls this for every skin, with its name and that of the class that wears it. */
export function registerSkin(names: string[], skin: SkinNode): void {
  for (const name of names) skins.set(name, skin);
}

/** Says where the texts come from that skins name by key, as in `text="@tipOk"` or `labels="@first|second"`. */
export function setSkinTexts(source: (key: string) => string): void {
  textOf = source;
}

/** The skin that a component wears: the named one, else that of its class or of the nearest class above. */
export function findSkin(component: object, name?: string): SkinNode | undefined {
  if (name) return skins.get(name);
  for (let p = Object.getPrototypeOf(component); p && p !== DisplayObject.prototype; p = Object.getPrototypeOf(p)) {
    const own = getClassName(p.constructor);
    const skin = own && (skins.get(own) ?? skins.get(`${own}Skin`));
    if (skin) return skin;
  }
  return undefined;
}

/** Dresses a component: sets what the skin says of it and makes the skin's parts, each under its name on `host`. */
export function wearSkin(host: DisplayObject, [, properties, ...children]: SkinNode): void {
  setProperties(host, properties);
  for (const child of children) host.addChild(build(child, host));
}

function build(node: SkinNode, host: DisplayObject): DisplayObject {
  const [kind, properties] = node;
  const type = getClassByName<DisplayObject>(kind);
  if (!type) throw new Error(`The skin of ${getClassName(host)} names ${kind}, which is no class`);
  const part = new type();
  setProperties(part, properties);
  for (let i = 2; i < node.length; i++) part.addChild(build(node[i] as SkinNode, host));
  if (typeof properties.part === 'string') (host as unknown as Record<string, DisplayObject>)[properties.part] = part;
  (part as { create?(): void }).create?.();
  return part;
}

function setProperties(object: DisplayObject, properties: SkinNode[1]): void {
  for (const name in properties) {
    const value = properties[name];
    if (name === 'part') object.element.dataset.part = value as string;
    else (object as unknown as Record<string, unknown>)[name] = typeof value === 'string' && value[0] === '@' ? value.slice(1).split('|').map(textOf).join('|') : value;
  }
}
