import type { Horse } from './horse.ts';
import { azurite, azuriteLight, cinnabar, cinnabarDark, malachite, orpiment, shell } from './palette.ts';
import type { Ground } from './tile.ts';

/** The mounts in the order of their picture numbers, with the character of the seal on their heads' pictures. */
export const horses: { seal: string; ground: Ground; looks: Horse }[] = [
  { seal: '赤', ground: 'murex', looks: { coat: '#b5391f', mane: '#3a0f08', flow: 'wild', bridle: orpiment, fire: '#e58a3a' } },
  { seal: '的', ground: 'malachite', looks: { coat: '#e9e0cc', mane: '#5b4a3c', bridle: azurite, blaze: '#8d6a48' } },
  { seal: '绝', ground: 'azurite', looks: { coat: '#2c2a30', mane: '#0d0b0d', eye: orpiment } },
  { seal: '爪', ground: 'ochre', looks: { coat: '#e3b96a', mane: '#f3ead2', bridle: cinnabarDark, flow: 'wild' } },
  { seal: '乌', ground: 'cinnabar', looks: { coat: '#3a2c28', mane: '#14100f', bridle: azuriteLight, blaze: '#e9e0cc', flow: 'short' } },
  { seal: '青', ground: 'azurite', looks: { coat: '#8e9ea3', mane: '#33434b', bridle: malachite, dapples: '#b9c6c8' } },
  { seal: '紫', ground: 'murex', looks: { coat: '#7d3f4b', mane: '#2e1220', bridle: orpiment, flow: 'short' } },
  { seal: '白', ground: 'cinnabar', looks: { coat: '#f3ecda', mane: '#cfc3a4', flow: 'wild' } },
  { seal: '枣', ground: 'malachite', looks: { coat: '#8d4a26', mane: '#1a100c', bridle: shell, blaze: '#f0e4c8' } },
  { seal: '铁', ground: 'azurite', looks: { coat: '#4b423d', mane: '#1a1513', armour: '#8b9296', flow: 'short' } },
  { seal: '麒', ground: 'ochre', looks: { coat: malachite, mane: orpiment, horn: orpiment, flow: 'wild', eye: cinnabar } },
  { seal: '黄', ground: 'malachite', looks: { coat: '#c98f3c', mane: '#5a3a16', bridle: azurite, flow: 'short' } },
  { seal: '蒙', ground: 'ochre', looks: { coat: '#a5794c', mane: '#e0cfa2', bridle: cinnabarDark, flow: 'short', dapples: '#8a6038' } },
  { seal: '河', ground: 'azurite', looks: { coat: '#6e4a34', mane: '#2a1a13', bridle: azuriteLight, flow: 'short', blaze: '#e9e0cc' } },
  { seal: '凉', ground: 'murex', looks: { coat: '#b9aa92', mane: '#4a3c32', bridle: cinnabar } },
  { seal: '宛', ground: 'cinnabar', looks: { coat: '#c8733a', mane: '#7a2a14', bridle: orpiment, flow: 'wild' } },
  { seal: '孙', ground: 'malachite', looks: { coat: '#54443c', mane: '#d8cbb0', bridle: cinnabar, flow: 'wild' } },
  { seal: '匈', ground: 'ochre', looks: { coat: '#7a5a40', mane: '#17100c', armour: '#6b4a2e', bridle: shell, flow: 'short' } },
  { seal: '貔', ground: 'malachite', looks: { coat: '#d8c48a', mane: malachite, horn: orpiment, flow: 'wild', bridle: cinnabar, dapples: '#b99a52' } },
  { seal: '炎', ground: 'cinnabar', looks: { coat: '#2e1a18', mane: '#e0522a', fire: orpiment, flow: 'wild', bridle: orpiment, eye: cinnabar } },
  { seal: '饕', ground: 'murex', looks: { coat: '#4a3a56', mane: '#1a1020', horn: shell, armour: '#b98a34', flow: 'short', eye: cinnabar } },
  { seal: '麟', ground: 'ochre', looks: { coat: '#c9432a', mane: orpiment, horn: orpiment, fire: '#e58a3a', flow: 'wild', bridle: shell, dapples: orpiment } },
  { seal: '龙', ground: 'azurite', looks: { coat: '#e6b84a', mane: '#fff0c0', horn: shell, flow: 'wild', bridle: cinnabar, dapples: '#c08a24', eye: cinnabar } },
];
