import { picture, type Family } from '../family.ts';
import { horseHead, type Horse } from '../horse.ts';
import { seal } from '../lettering.ts';
import { placed } from '../paint.ts';
import { azurite, azuriteLight, cinnabar, cinnabarDark, malachite, orpiment, shell } from '../palette.ts';
import { discTile, type Ground } from '../tile.ts';

/** The mounts in the order of their picture numbers: the name's character on the seal, the ground, the looks. */
const horses: [character: string, ground: Ground, looks: Horse][] = [
  ['赤', 'murex', { coat: '#b5391f', mane: '#3a0f08', flow: 'wild', bridle: orpiment, fire: '#e58a3a' }],
  ['的', 'malachite', { coat: '#e9e0cc', mane: '#5b4a3c', bridle: azurite, blaze: '#8d6a48' }],
  ['绝', 'azurite', { coat: '#2c2a30', mane: '#0d0b0d', eye: orpiment }],
  ['爪', 'ochre', { coat: '#e3b96a', mane: '#f3ead2', bridle: cinnabarDark, flow: 'wild' }],
  ['乌', 'cinnabar', { coat: '#3a2c28', mane: '#14100f', bridle: azuriteLight, blaze: '#e9e0cc', flow: 'short' }],
  ['青', 'azurite', { coat: '#8e9ea3', mane: '#33434b', bridle: malachite, dapples: '#b9c6c8' }],
  ['紫', 'murex', { coat: '#7d3f4b', mane: '#2e1220', bridle: orpiment, flow: 'short' }],
  ['白', 'cinnabar', { coat: '#f3ecda', mane: '#cfc3a4', flow: 'wild' }],
  ['枣', 'malachite', { coat: '#8d4a26', mane: '#1a100c', bridle: shell, blaze: '#f0e4c8' }],
  ['铁', 'azurite', { coat: '#4b423d', mane: '#1a1513', armour: '#8b9296', flow: 'short' }],
  ['麒', 'ochre', { coat: malachite, mane: orpiment, horn: orpiment, flow: 'wild', eye: cinnabar }],
  ['黄', 'malachite', { coat: '#c98f3c', mane: '#5a3a16', bridle: azurite, flow: 'short' }],
];

export default Object.fromEntries(
  horses.map(([character, ground, looks], i) => [
    `horse_${i + 1}_1`,
    picture(96, 96, () => discTile(ground, 56, 44, 42) + placed('translate(4 12) scale(.9)', horseHead(looks)) + seal(character, 69, 69)),
  ]),
) satisfies Family;
