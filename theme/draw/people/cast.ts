import {
  azurite,
  azuriteDark,
  azuriteLight,
  cinnabar,
  cinnabarDark,
  cinnabarLight,
  gold,
  iron,
  malachite,
  malachiteDark,
  murex,
  ochre,
  orpiment,
  shell,
  silkDark,
  soot,
  wood,
} from '../palette.ts';
import type { Description } from './kinds.ts';

/**
 * The people by the number of their pictures. What a line does not say is drawn by lot from the kind; a trait added
 * here changes that one person and nobody else.
 */
// prettier-ignore
export const cast: Record<number, Description & { name: string }> = {
  1: {
    name: '曹操', kind: 'lord', ground: 'azurite', hold: 'sword',
    build: 'square', skin: '#f0d8ba', eyes: 'narrow', brows: 'arched', age: 2, hair: '#1c1410', beard: 'five',
    hat: 'official', hatColours: [soot, orpiment], dressColours: [cinnabarDark, orpiment],
  },
  2: {
    name: '关羽', kind: 'warrior', ground: 'malachite', hold: 'glaive',
    build: 'long', skin: '#b4482c', eyes: 'phoenix', brows: 'sword', nose: 'straight', smile: -1, age: 1, lean: 0, hair: '#1c1410', beard: 'long',
    hat: 'turban', hatColours: [malachite, orpiment], dress: 'gilt', dressColours: [malachiteDark, orpiment, malachite],
  },
  3: {
    name: '张飞', kind: 'warrior', ground: 'malachite', hold: 'snake',
    build: 'broad', skin: '#a26a48', eyes: 'round', brows: 'thick', nose: 'broad', smile: -1, age: 1, hair: '#16100d', beard: 'bristle',
    hat: 'helmet', hatColours: [cinnabar, '#4a4644'], dress: 'armour', dressColours: [soot, gold, cinnabarDark],
  },
  4: {
    name: '荀彧', kind: 'scholar', ground: 'azurite', hold: 'scroll',
    build: 'oval', skin: '#f3d5b0', eyes: 'almond', brows: 'soft', smile: 0.6, beard: 'goatee',
    hat: 'official', hatColours: [azuriteDark, silkDark], dressColours: [azurite, shell],
  },
  5: {
    name: '张辽', kind: 'warrior', ground: 'azurite', hold: 'halberd',
    build: 'square', skin: '#e0ad7c', eyes: 'fierce', brows: 'sword', age: 1, beard: 'curled',
    hat: 'winged', hatColours: [cinnabar, iron], dress: 'armour', dressColours: [azuriteDark, orpiment, azurite],
  },
  6: {
    name: '周仓', kind: 'outlaw', ground: 'malachite', hold: 'axe',
    build: 'gaunt', skin: '#9c6242', eyes: 'round', brows: 'knit', beard: 'plaits', sign: undefined,
    hat: 'tasselled', hatColours: [cinnabar, '#6b4a2e'], dress: 'leather', dressColours: [malachiteDark, wood],
  },
  7: {
    name: '马腾', kind: 'herdsman', ground: 'ochre', hold: 'staff',
    build: 'round', skin: '#dba874', eyes: 'drooping', brows: 'thick', smile: 1.2, age: 2, hair: '#5a4232', beard: 'full',
  },
  8: {
    name: '诸葛亮', kind: 'scholar', ground: 'malachite', hold: 'fan',
    build: 'long', skin: '#f3d8b8', eyes: 'phoenix', brows: 'arched', nose: 'straight', smile: 0.8, age: 1, turn: 0, lean: 0, hair: '#1c1410',
    beard: 'goatee', hat: 'scholar', hatColours: [shell, azurite], dressColours: [shell, soot],
  },
  9: {
    name: '王允', kind: 'scholar', ground: 'murex', hold: 'sleeves',
    build: 'gaunt', eyes: 'drooping', brows: 'long', age: 3, hair: '#b9b2a6', beard: 'sage',
    hat: 'official', hatColours: [soot, gold], dressColours: [murex, gold],
  },
  10: {
    name: '鲁肃', kind: 'scholar', ground: 'cinnabar', hold: 'scroll', build: 'round', eyes: 'almond', brows: 'flat', smile: 1, beard: 'full',
    hat: 'turban', hatColours: [ochre, shell], dressColours: [ochre, shell],
  },
  11: {
    name: '刘备', kind: 'lord', ground: 'malachite', hold: 'sword',
    build: 'oval', skin: '#f0d0a8', eyes: 'drooping', brows: 'soft', smile: 0.6, age: 1, hair: '#1c1410', beard: 'five',
    hat: 'coronet', hatColours: [cinnabar, orpiment], dressColours: [malachiteDark, orpiment],
  },
  12: {
    name: '孙权', kind: 'lord', ground: 'cinnabar', hold: 'sleeves',
    build: 'square', skin: '#eec49a', eyes: 'bright', brows: 'sword', age: 1, hair: '#6e3a34', beard: 'full',
    hat: 'ruler', hatColours: [cinnabar, orpiment], dressColours: [cinnabarDark, orpiment],
  },
  13: {
    name: '袁绍', kind: 'lord', ground: 'murex', hold: 'cup',
    build: 'long', skin: '#f0d0a8', eyes: 'narrow', brows: 'flat', smile: -1, age: 2, beard: 'heavy',
    hat: 'official', hatColours: [orpiment, cinnabarDark], dressColours: ['#b98a34', cinnabarDark],
  },
  14: {
    name: '吕布', kind: 'officer', ground: 'murex', hold: 'halberd',
    build: 'heart', skin: '#f0cda6', eyes: 'fierce', brows: 'sword', nose: 'straight', smile: -0.8, age: 0, turn: 0.4, hair: '#16100d', beard: 'none',
    hat: 'plumes', hatColours: [cinnabar, orpiment], dress: 'gilt', dressColours: [cinnabarDark, orpiment, cinnabar],
  },
  15: {
    name: '司马懿', kind: 'scholar', ground: 'azurite', hold: 'sleeves',
    build: 'gaunt', skin: '#e6cfae', eyes: 'narrow', brows: 'arched', nose: 'hooked', smile: 0.8, age: 3, turn: 0.9, hair: '#8d8a86', beard: 'goatee',
    hat: 'official', hatColours: [azuriteDark, '#8d8a86'], dressColours: [azuriteDark, '#8d8a86'],
  },
  16: {
    name: '许褚', kind: 'outlaw', ground: 'azurite', hold: 'hammer',
    build: 'broad', skin: '#d69c68', eyes: 'round', brows: 'thick', nose: 'broad', age: 1, hair: '#16100d', beard: 'stubble', sign: undefined,
    hat: 'band', hatColours: [azurite, gold], dress: 'rough', dressColours: [azuriteDark, wood],
  },
  17: {
    name: '马钧', kind: 'scholar', ground: 'ochre', hold: 'hammer', build: 'heart', eyes: 'bright', brows: 'flat', smile: 0.8, beard: 'tuft',
    hat: 'knot', hatColours: [wood, shell], dressColours: [ochre, wood],
  },
  18: {
    name: '黄忠', kind: 'warrior', ground: 'ochre', hold: 'bow',
    build: 'square', skin: '#dca878', eyes: 'fierce', brows: 'long', age: 3, hair: '#ece6da', beard: 'full',
    hat: 'tasselled', hatColours: [orpiment, '#b98a34'], dress: 'gilt', dressColours: [ochre, orpiment, cinnabarDark],
  },
  19: {
    name: '马超', kind: 'officer', ground: 'azurite', hold: 'spear',
    build: 'heart', skin: '#f6dcc0', eyes: 'phoenix', brows: 'sword', smile: -0.4, age: 0, hair: '#1c1410', beard: 'none',
    hat: 'lion', hatColours: [shell, '#c9ccd0'], dress: 'armour', dressColours: [shell, gold, azurite],
  },
  20: {
    name: '周瑜', kind: 'officer', ground: 'cinnabar', hold: 'fan',
    build: 'oval', skin: '#f6dcc0', eyes: 'phoenix', brows: 'arched', nose: 'fine', smile: 0.9, age: 0, turn: -0.6, hair: '#1c1410', beard: 'none',
    hat: 'coronet', hatColours: [azuriteLight, gold], dress: 'armour', dressColours: [cinnabar, gold, shell],
  },
  21: {
    name: '典韦', kind: 'outlaw', ground: 'azurite', hold: 'axe',
    build: 'broad', skin: '#bd8358', eyes: 'fierce', brows: 'knit', hair: '#16100d', beard: 'full', sign: 'scar',
    hat: 'wild', hatColours: [cinnabar, gold], dress: 'rough', dressColours: [wood, ochre],
  },
  22: {
    name: '夏侯惇', kind: 'warrior', ground: 'azurite', hold: 'mace',
    build: 'square', skin: '#dfae80', eyes: 'fierce', brows: 'knit', age: 2, hair: '#1c1410', beard: 'heavy', sign: 'patch',
    hat: 'helmet', hatColours: [azurite, '#5b5049'], dress: 'armour', dressColours: [azuriteDark, gold, soot],
  },
  23: {
    name: '孙策', kind: 'officer', ground: 'cinnabar', hold: 'spear',
    build: 'oval', skin: '#f0c9a0', eyes: 'bright', brows: 'sword', smile: 1.4, age: 0, beard: 'none',
    hat: 'band', hatColours: [cinnabar, orpiment], dress: 'gilt', dressColours: [cinnabarDark, orpiment, cinnabar],
  },
  24: {
    name: '太史慈', kind: 'warrior', ground: 'cinnabar', hold: 'bow', build: 'long', eyes: 'almond', brows: 'sword', beard: 'tuft',
    hat: 'turban', hatColours: [azuriteDark, cinnabar], dress: 'leather', dressColours: [azurite, cinnabar],
  },
  25: {
    name: '糜竺', kind: 'scholar', ground: 'malachite', hold: 'cup', build: 'round', eyes: 'narrow', brows: 'soft', smile: 1.6, beard: 'thin',
    hat: 'turban', hatColours: [murex, orpiment], dress: 'court', dressColours: [murex, orpiment],
  },
  26: {
    name: '夏侯渊', kind: 'warrior', ground: 'azurite', hold: 'bow', build: 'long', skin: '#d8a06c', eyes: 'almond', brows: 'knit', beard: 'curled',
    hat: 'tasselled', hatColours: [azurite, iron], dressColours: [azuriteDark, orpiment, azurite],
  },
  27: {
    name: '徐晃', kind: 'warrior', ground: 'azurite', hold: 'axe', build: 'oval', eyes: 'narrow', brows: 'flat', beard: 'goatee',
    hat: 'turban', hatColours: [shell, azurite], dressColours: [azurite, shell, silkDark],
  },
  28: {
    name: '张角', kind: 'outlaw', ground: 'ochre', hold: 'staff',
    build: 'gaunt', skin: '#d8a878', eyes: 'round', brows: 'long', age: 2, hair: '#5a4a3c', beard: 'five', sign: 'mark',
    hat: 'scarf', hatColours: [orpiment, ochre], dress: 'robe', dressColours: [ochre, orpiment],
  },
  29: {
    name: '董卓', kind: 'lord', ground: 'murex', hold: 'cup',
    build: 'broad', skin: '#d8a27a', eyes: 'narrow', brows: 'thick', nose: 'broad', smile: 1.6, age: 2, hair: '#2a201c', beard: 'bristle',
    hat: 'coronet', hatColours: [murex, orpiment], dress: 'fur', dressColours: [cinnabarDark, '#3a2c26'],
  },
  30: {
    name: '蒲元', kind: 'outlaw', ground: 'malachite', hold: 'hammer',
    build: 'square', skin: '#c8925f', eyes: 'drooping', brows: 'thick', smile: 0.8, age: 2, hair: '#6b5a4c', beard: 'heavy', sign: undefined,
    hat: 'band', hatColours: [ochre, gold], dress: 'rough', dressColours: ['#6b4a2e', soot],
  },
  31: {
    name: '甘宁', kind: 'outlaw', ground: 'cinnabar', hold: 'mace',
    build: 'heart', skin: '#d8a06c', eyes: 'fierce', brows: 'sword', smile: 1.4, beard: 'curled', sign: 'scar',
    hat: 'wild', hatColours: [orpiment, gold], dress: 'rough', dressColours: [cinnabar, gold],
  },
  32: {
    name: '庞德', kind: 'herdsman', ground: 'azurite', hold: 'glaive', build: 'square', eyes: 'fierce', brows: 'flat', beard: 'heavy',
    hatColours: [azurite, shell], dressColours: [azuriteDark, shell],
  },
  33: {
    name: '张郃', kind: 'officer', ground: 'azurite', hold: 'spear', build: 'long', eyes: 'phoenix', brows: 'soft', beard: 'thin',
    hat: 'winged', hatColours: [murex, '#c9ccd0'], dressColours: [azurite, gold, murex],
  },
  34: {
    name: '赵云', kind: 'officer', ground: 'malachite', hold: 'spear',
    build: 'oval', skin: '#f6dcc0', eyes: 'almond', brows: 'sword', nose: 'straight', smile: 0.6, age: 0, turn: 0.3, lean: 0, hair: '#1c1410',
    beard: 'none', hat: 'winged', hatColours: [azurite, '#cfd4d8'], dress: 'armour', dressColours: [shell, azurite, shell],
  },
  35: {
    name: '魏延', kind: 'warrior', ground: 'malachite', hold: 'glaive',
    build: 'square', skin: '#b5623e', eyes: 'fierce', brows: 'knit', smile: -1.4, beard: 'curled',
    hat: 'helmet', hatColours: [murex, '#5b5049'], dressColours: [soot, gold, murex],
  },
  36: {
    name: '姜维', kind: 'officer', ground: 'malachite', hold: 'spear',
    build: 'heart', eyes: 'almond', brows: 'flat', smile: -0.2, age: 0, beard: 'none',
    hat: 'helmet', hatColours: [malachite, '#c9ccd0'], dress: 'armour', dressColours: [malachite, gold, malachiteDark],
  },
  37: {
    name: '曹仁', kind: 'warrior', ground: 'azurite', hold: 'sword', build: 'broad', eyes: 'almond', brows: 'thick', beard: 'full',
    hat: 'helmet', hatColours: [orpiment, '#5b5049'], dressColours: [azuriteDark, orpiment, azurite],
  },
  38: {
    name: '于禁', kind: 'warrior', ground: 'azurite', hold: 'halberd',
    build: 'gaunt', eyes: 'narrow', brows: 'flat', age: 2, hair: '#5a4c42', beard: 'tuft',
    hat: 'tasselled', hatColours: [soot, iron], dressColours: [azuriteDark, iron],
  },
  39: {
    name: '凌统', kind: 'officer', ground: 'cinnabar', hold: 'spear', build: 'oval', eyes: 'bright', brows: 'sword', age: 0, beard: 'stubble',
    hat: 'coronet', hatColours: [cinnabar, iron], dressColours: [cinnabar, iron],
  },
  40: {
    name: '庞统', kind: 'scholar', ground: 'malachite', hold: 'gourd',
    build: 'round', skin: '#c98f62', eyes: 'round', brows: 'thick', nose: 'broad', smile: 1.4, beard: 'stubble', sign: 'mole',
    hat: 'straw', hatColours: [wood, malachite], dressColours: [ochre, wood],
  },
  41: {
    name: '吕蒙', kind: 'officer', ground: 'cinnabar', hold: 'scroll', build: 'square', eyes: 'almond', brows: 'flat', beard: 'tuft',
    hat: 'knot', hatColours: [shell, cinnabar], dress: 'armour', dressColours: [shell, cinnabar, cinnabarDark],
  },
  42: {
    name: '黄盖', kind: 'warrior', ground: 'cinnabar', hold: 'mace',
    build: 'broad', skin: '#c48a5c', eyes: 'drooping', brows: 'long', age: 3, hair: '#b9b2a6', beard: 'full',
    hat: 'band', hatColours: [cinnabar, gold], dress: 'rough', dressColours: [ochre, cinnabarDark],
  },
  43: {
    name: '孟获', kind: 'southerner', ground: 'malachite', hold: 'mace',
    build: 'broad', skin: '#c28a58', eyes: 'round', brows: 'thick', smile: 0.8, beard: 'bristle',
    hatColours: ['#d9923a', shell], dressColours: [cinnabar, orpiment],
  },
  44: {
    name: '孙坚', kind: 'warrior', ground: 'cinnabar', hold: 'sword', build: 'square', eyes: 'fierce', brows: 'sword', beard: 'heavy',
    hat: 'turban', hatColours: [cinnabar, gold], dress: 'gilt', dressColours: [cinnabarDark, gold, cinnabar],
  },
  45: {
    name: '公孙瓒', kind: 'officer', ground: 'murex', hold: 'spear', build: 'long', eyes: 'phoenix', brows: 'flat', beard: 'curled',
    hat: 'lion', hatColours: [azurite, iron], dressColours: [shell, azurite, azuriteDark],
  },
  46: {
    name: '孙尚香', kind: 'heroine', ground: 'cinnabar', hold: 'bow', build: 'heart', eyes: 'bright', brows: 'soft', smile: 1.2, sign: undefined,
    hat: 'tail', hatColours: [cinnabar, orpiment], dress: 'leather', dressColours: [cinnabar, orpiment],
  },
  47: {
    name: '貂蝉', kind: 'lady', ground: 'murex', hold: 'flower',
    build: 'oval', skin: '#f8e0c6', eyes: 'phoenix', brows: 'willow', smile: 1, turn: -0.4, lean: -3, lips: cinnabar, sign: 'mark',
    hat: 'loops', hatColours: [cinnabarLight, orpiment], dressColours: [cinnabarLight, shell],
  },
  48: {
    name: '大乔', kind: 'lady', ground: 'ochre', hold: 'lute', build: 'oval', eyes: 'almond', turn: 0.4, sign: undefined,
    hat: 'high', hatColours: [azuriteLight, gold], dressColours: [azurite, '#e8b8a8'],
  },
  49: {
    name: '小乔', kind: 'lady', ground: 'malachite', hold: 'silkFan', build: 'round', eyes: 'bright', smile: 1.4, sign: undefined,
    hat: 'buns', hatColours: [cinnabar, orpiment], dressColours: ['#d98a94', shell],
  },
  50: {
    name: '甄宓', kind: 'lady', ground: 'azurite', hold: 'scroll', build: 'long', eyes: 'almond', smile: 0.4, sign: 'mole',
    hat: 'phoenix', hatColours: [azuriteLight, orpiment], dressColours: [murex, '#e8c0d0'],
  },
  51: {
    name: '徐庶', kind: 'scholar', ground: 'malachite', hold: 'sword', build: 'square', eyes: 'almond', brows: 'sword', beard: 'tuft',
    hat: 'turban', hatColours: [soot, malachite], dressColours: [malachiteDark, silkDark],
  },
  52: {
    name: '郭嘉', kind: 'scholar', ground: 'azurite', hold: 'cup',
    build: 'heart', skin: '#f8e4cc', eyes: 'drooping', brows: 'soft', nose: 'fine', smile: 1.4, age: 0, hair: '#1c1410', beard: 'none',
    hat: 'loose', hatColours: [azurite, gold], dressColours: [azurite, shell],
  },
  53: {
    name: '陆逊', kind: 'officer', ground: 'cinnabar', hold: 'scroll',
    build: 'oval', skin: '#f6dcc0', eyes: 'almond', brows: 'soft', nose: 'fine', smile: 0.8, age: 0, beard: 'none',
    hat: 'scholar', hatColours: [cinnabar, shell], dress: 'leather', dressColours: [shell, cinnabar],
  },
  54: {
    name: '周泰', kind: 'outlaw', ground: 'cinnabar', hold: 'sword',
    build: 'square', skin: '#c48a5c', eyes: 'narrow', brows: 'flat', age: 1, beard: 'stubble', sign: 'scar',
    hat: 'bald', dress: 'rough', dressColours: [soot, cinnabar],
  },
  55: {
    name: '颜良', kind: 'warrior', ground: 'murex', hold: 'glaive', build: 'broad', skin: '#e0ad7c', eyes: 'round', brows: 'sword', beard: 'curled',
    hat: 'tasselled', hatColours: [cinnabar, '#b98a34'], dress: 'gilt', dressColours: [cinnabarDark, orpiment],
  },
  56: {
    name: '文丑', kind: 'warrior', ground: 'murex', hold: 'spear',
    build: 'gaunt', skin: '#c8925f', eyes: 'fierce', brows: 'thick', nose: 'hooked', beard: 'bristle',
    hat: 'winged', hatColours: [murex, '#5b5049'], dressColours: [murex, iron, murex],
  },
  57: {
    name: '高顺', kind: 'officer', ground: 'murex', hold: 'halberd', build: 'long', eyes: 'narrow', brows: 'flat', smile: -0.6, beard: 'none',
    hat: 'helmet', hatColours: [shell, iron], dressColours: [soot, iron, azuriteDark],
  },

  58: {
    name: '华佗', kind: 'hermit', ground: 'malachite', hold: 'gourd', build: 'long', smile: 1, beard: 'sage',
    hat: 'knot', hatColours: [malachite, shell], dressColours: [malachiteDark, shell],
  },
  59: {
    name: '左慈', kind: 'hermit', ground: 'ochre', hold: 'whisk', build: 'gaunt', smile: 1.2, turn: -0.8,
    hat: 'lotus', hatColours: [azurite, gold], dressColours: [azuriteDark, shell],
  },
  60: {
    name: '曹洪', kind: 'warrior', ground: 'azurite', hold: 'halberd', build: 'round', beard: 'heavy',
    hat: 'helmet', hatColours: [cinnabar, '#8a6d3a'], dressColours: [azurite, orpiment, cinnabarDark],
  },
  61: {
    name: '司马徽', kind: 'hermit', ground: 'malachite', hold: 'staff', build: 'oval', smile: 1.4,
    hat: 'straw', hatColours: [wood, shell], dressColours: [shell, wood],
  },
  62: {
    name: '贾诩', kind: 'scholar', ground: 'murex', hold: 'sleeves',
    build: 'round', eyes: 'narrow', brows: 'soft', smile: 0.8, age: 2, hair: '#6b625a', beard: 'thin',
    hat: 'knot', hatColours: [murex, gold], dressColours: [soot, murex],
  },
  63: {
    name: '陈宫', kind: 'scholar', ground: 'murex', hold: 'scroll', build: 'long', eyes: 'almond', brows: 'knit', beard: 'five',
    hat: 'official', hatColours: [malachiteDark, gold], dressColours: [malachiteDark, silkDark],
  },
  64: { name: '于吉', kind: 'hermit', ground: 'murex', hold: 'staff', build: 'heart', turn: 0.8, hat: 'bald', dressColours: [ochre, soot] },
  65: {
    name: '祝融夫人', kind: 'heroine', ground: 'malachite', hold: 'spear',
    build: 'oval', skin: '#d8a06c', eyes: 'fierce', brows: 'sword', hair: '#5a2418', sign: 'paint',
    hat: 'wild', hatColours: [cinnabar, orpiment], dress: 'leather', dressColours: [cinnabar, orpiment],
  },
  66: {
    name: '蔡琰', kind: 'lady', ground: 'azurite', hold: 'lute', build: 'oval', eyes: 'drooping', smile: 0, sign: undefined,
    hat: 'plain', hatColours: [azuriteDark, gold], dressColours: [azuriteDark, silkDark],
  },
  67: {
    name: '黄月英', kind: 'lady', ground: 'ochre', hold: 'scroll',
    build: 'square', skin: '#e0ad7c', eyes: 'bright', smile: 1.2, hair: '#5c3a22', sign: 'mole',
    hat: 'plain', hatColours: [orpiment, cinnabar], dressColours: [ochre, shell],
  },
  68: {
    name: '曹丕', kind: 'lord', ground: 'azurite', hold: 'sleeves', build: 'long', eyes: 'phoenix', brows: 'arched', age: 0, beard: 'thin',
    hat: 'ruler', hatColours: [soot, orpiment], dressColours: [azuriteDark, orpiment],
  },
  69: {
    name: '曹植', kind: 'scholar', ground: 'azurite', hold: 'cup', build: 'heart', eyes: 'bright', brows: 'soft', age: 0, beard: 'none',
    hat: 'loose', hatColours: [murex, gold], dressColours: [murex, shell],
  },
  70: {
    name: '邓艾', kind: 'warrior', ground: 'azurite', build: 'square', eyes: 'drooping', age: 2, beard: 'tuft',
    hat: 'tasselled', hatColours: [azurite, '#6b4a2e'],
  },
  71: {
    name: '钟会', kind: 'officer', ground: 'azurite', build: 'heart', eyes: 'phoenix', brows: 'arched', smile: 1, age: 0, beard: 'thin', hat: 'coronet',
  },
  72: { name: '乐进', kind: 'warrior', ground: 'azurite', build: 'round', eyes: 'fierce', beard: 'stubble', hat: 'helmet' },
  73: { name: '李典', kind: 'officer', ground: 'azurite', build: 'oval', beard: 'tuft', hat: 'turban', hatColours: [azurite, gold] },
  74: { name: '程昱', kind: 'scholar', ground: 'azurite', build: 'long', brows: 'long', age: 3, hair: '#b9b2a6', beard: 'five', hat: 'official' },
  75: {
    name: '张昭', kind: 'scholar', ground: 'cinnabar', hold: 'staff',
    build: 'gaunt', brows: 'long', smile: -1.4, age: 3, hair: '#d8d0c2', beard: 'sage', hat: 'official', hatColours: [cinnabarDark, gold],
  },
  76: {
    name: '诸葛瑾', kind: 'scholar', ground: 'cinnabar', build: 'long', eyes: 'drooping', beard: 'goatee',
    hat: 'scholar', hatColours: [cinnabarDark, shell],
  },
  77: {
    name: '程普', kind: 'warrior', ground: 'cinnabar', hold: 'snake', build: 'square', age: 3, hair: '#8d8a86', beard: 'full',
    hat: 'helmet', hatColours: [cinnabar, iron],
  },
  78: {
    name: '韩当', kind: 'warrior', ground: 'cinnabar', hold: 'glaive', build: 'gaunt', age: 2, beard: 'goatee',
    hat: 'tasselled', hatColours: [cinnabar, iron],
  },
  79: { name: '丁奉', kind: 'warrior', ground: 'cinnabar', build: 'oval', beard: 'tuft', hat: 'fur', hatColours: [cinnabarDark, shell] },
  80: { name: '徐盛', kind: 'warrior', ground: 'cinnabar', build: 'square', beard: 'heavy', hat: 'band', hatColours: [cinnabar, gold] },
  81: {
    name: '袁术', kind: 'lord', ground: 'ochre', hold: 'cup', build: 'round', eyes: 'narrow', brows: 'arched', smile: 1.6, beard: 'thin',
    hat: 'ruler', hatColours: [orpiment, cinnabar], dressColours: [orpiment, cinnabarDark],
  },
  82: {
    name: '刘表', kind: 'lord', ground: 'ochre', hold: 'sleeves', build: 'long', brows: 'soft', age: 3, hair: '#a8a198', beard: 'five',
    hat: 'official', hatColours: [malachiteDark, gold],
  },
  83: { name: '刘璋', kind: 'lord', ground: 'ochre', build: 'round', eyes: 'drooping', brows: 'soft', smile: -0.8, beard: 'tuft', hat: 'coronet' },
  84: {
    name: '张鲁', kind: 'hermit', ground: 'ochre', hold: 'whisk', build: 'round', brows: 'flat', age: 2, hair: '#3a2c24', beard: 'five',
    hat: 'lotus', dressColours: [malachiteDark, orpiment],
  },
  85: { name: '沮授', kind: 'scholar', ground: 'murex', build: 'square', beard: 'five', hat: 'official' },
  86: { name: '田丰', kind: 'scholar', ground: 'murex', build: 'gaunt', brows: 'knit', age: 3, hair: '#8d8a86', beard: 'goatee', hat: 'knot' },
  87: {
    name: '关平', kind: 'officer', ground: 'malachite', hold: 'glaive', build: 'oval', eyes: 'phoenix', brows: 'sword', age: 0, beard: 'none',
    hat: 'turban', hatColours: [malachiteDark, gold],
  },
  88: {
    name: '关兴', kind: 'officer', ground: 'malachite', hold: 'glaive', build: 'long', skin: '#c9694a', eyes: 'phoenix', age: 0, beard: 'tuft',
    hat: 'coronet', hatColours: [malachite, gold],
  },
  89: {
    name: '张苞', kind: 'warrior', ground: 'malachite', hold: 'snake',
    build: 'broad', skin: '#b8825a', eyes: 'round', brows: 'thick', age: 0, beard: 'stubble', hat: 'tasselled',
  },
  90: { name: '马岱', kind: 'herdsman', ground: 'malachite', hold: 'spear', build: 'oval', eyes: 'almond', beard: 'tuft' },
  91: {
    name: '严颜', kind: 'warrior', ground: 'malachite', hold: 'glaive', build: 'gaunt', brows: 'long', age: 3, hair: '#d8d0c2', beard: 'sage',
    hat: 'helmet', hatColours: [ochre, iron],
  },
  92: {
    name: '王平', kind: 'warrior', ground: 'malachite', build: 'square', skin: '#c8925f', eyes: 'narrow', beard: 'none',
    hat: 'band', hatColours: [malachite, gold],
  },
  93: { name: '廖化', kind: 'warrior', ground: 'malachite', build: 'long', age: 2, beard: 'heavy', hat: 'scarf', hatColours: [malachiteDark, gold] },
  94: {
    name: '法正', kind: 'scholar', ground: 'malachite', build: 'heart', eyes: 'narrow', brows: 'arched', nose: 'hooked', smile: 1, beard: 'thin',
    hat: 'coronet', hatColours: [malachite, gold],
  },
  95: { name: '蒋琬', kind: 'scholar', ground: 'malachite', build: 'round', beard: 'goatee', hat: 'official', hatColours: [malachiteDark, silkDark] },
  96: { name: '费祎', kind: 'scholar', ground: 'malachite', build: 'oval', smile: 1.2, beard: 'tuft', hat: 'scholar' },
  97: {
    name: '李儒', kind: 'scholar', ground: 'murex',
    build: 'gaunt', skin: '#e6cfae', eyes: 'narrow', brows: 'arched', nose: 'hooked', smile: 1.4, beard: 'thin',
    hat: 'official', hatColours: [soot, murex], dressColours: [soot, murex],
  },
  98: {
    name: '华雄', kind: 'warrior', ground: 'murex', hold: 'glaive', build: 'broad', eyes: 'round', beard: 'bristle',
    hat: 'winged', hatColours: [cinnabar, '#5b5049'],
  },
  99: { name: '张绣', kind: 'officer', ground: 'murex', hold: 'spear', build: 'heart', eyes: 'fierce', beard: 'tuft', hat: 'helmet' },
  100: { name: '文聘', kind: 'warrior', ground: 'azurite', hold: 'spear', build: 'oval', beard: 'heavy', hat: 'turban' },
  101: { name: '郝昭', kind: 'warrior', ground: 'azurite', hold: 'bow', build: 'square', beard: 'full', hat: 'tasselled', hatColours: [azurite, iron] },
  102: {
    name: '羊祜', kind: 'officer', ground: 'azurite', build: 'long', eyes: 'almond', brows: 'soft', smile: 1, beard: 'goatee',
    hat: 'scholar', hatColours: [shell, azurite],
  },
  103: {
    name: '司马师', kind: 'officer', ground: 'azurite', build: 'square', eyes: 'narrow', brows: 'knit', beard: 'heavy', sign: 'patch', hat: 'coronet',
  },
  104: { name: '司马昭', kind: 'lord', ground: 'azurite', build: 'broad', eyes: 'narrow', beard: 'goatee', hat: 'official' },
  105: {
    name: '兀突骨', kind: 'southerner', ground: 'ochre', hold: 'axe', build: 'square', skin: '#b8825a', beard: 'stubble',
    hat: 'wild', hatColours: [malachite, gold],
  },
  106: { name: '沙摩柯', kind: 'southerner', ground: 'cinnabar', hold: 'mace', build: 'gaunt', beard: 'plaits' },
  107: {
    name: '木鹿大王', kind: 'southerner', ground: 'murex', hold: 'staff', build: 'round', smile: 1.4, beard: 'none', hatColours: ['#e6d9bd', ochre],
  },
  108: {
    name: '马云禄', kind: 'heroine', ground: 'azurite', hold: 'spear', build: 'oval', sign: undefined,
    hat: 'tail', hatColours: [azurite, gold], dress: 'gilt', dressColours: [azurite, gold, shell],
  },
  109: {
    name: '关银屏', kind: 'heroine', ground: 'malachite', hold: 'glaive', build: 'round', sign: undefined,
    hat: 'buns', hatColours: [malachite, orpiment], dressColours: [malachite, gold],
  },
  110: {
    name: '张春华', kind: 'lady', ground: 'azurite', hold: 'sleeves', build: 'heart', eyes: 'phoenix', brows: 'soft', smile: 0,
    hat: 'high', hatColours: [murex, gold], dressColours: [azuriteDark, '#8d8a86'],
  },
  111: {
    name: '王异', kind: 'heroine', ground: 'ochre', hold: 'sword', build: 'long', hat: 'plumes', hatColours: [murex, gold], dressColours: [murex, gold],
  },
  112: {
    name: '辛宪英', kind: 'lady', ground: 'malachite', hold: 'scroll', build: 'oval', sign: undefined,
    hat: 'plain', hatColours: [malachiteDark, gold], dressColours: [malachite, '#f0dca0'],
  },
  113: { name: '步练师', kind: 'lady', ground: 'cinnabar', hold: 'flower', build: 'round', hat: 'phoenix', hatColours: [cinnabar, orpiment] },
  114: {
    name: '吴国太', kind: 'lady', ground: 'cinnabar', hold: 'staff', build: 'square', smile: 0.4, age: 3, hair: '#b9b2a6', rouge: undefined,
    hat: 'phoenix', hatColours: [murex, orpiment], dressColours: [cinnabarDark, orpiment],
  },
  115: { name: '董白', kind: 'lady', ground: 'murex', hold: 'flower', build: 'heart', eyes: 'bright', hat: 'loops', hatColours: [murex, orpiment] },
  116: {
    name: '蒋干', kind: 'scholar', ground: 'azurite', build: 'round', eyes: 'round', brows: 'soft', smile: 1.6, beard: 'tuft',
    hat: 'scholar', hatColours: [ochre, azurite],
  },
  117: {
    name: '纪灵', kind: 'warrior', ground: 'ochre', hold: 'halberd', build: 'broad', beard: 'heavy', hat: 'helmet', hatColours: [orpiment, '#8a6d3a'],
  },
  118: {
    name: '张宝', kind: 'outlaw', ground: 'ochre', hold: 'sword', build: 'long', beard: 'heavy',
    hat: 'scarf', hatColours: [orpiment, ochre], dressColours: [wood, orpiment],
  },
  119: {
    name: '张梁', kind: 'outlaw', ground: 'ochre', hold: 'axe', build: 'broad', beard: 'bristle',
    hat: 'scarf', hatColours: ['#c99a34', ochre], dressColours: [ochre, cinnabarDark],
  },
  120: {
    name: '管亥', kind: 'outlaw', ground: 'ochre', hold: 'hammer', build: 'square', beard: 'stubble', sign: 'scar',
    hat: 'scarf', hatColours: [orpiment, ochre],
  },

  // Heroes of older days, for those who choose such a portrait.
  1001: {
    name: '项羽', kind: 'officer', ground: 'murex', hold: 'halberd', build: 'square', eyes: 'fierce', brows: 'thick', beard: 'full',
    hat: 'lion', hatColours: [soot, orpiment], dress: 'gilt', dressColours: [soot, orpiment, cinnabarDark],
  },
  1002: {
    name: '虞姬', kind: 'lady', ground: 'cinnabar', hold: 'sword', build: 'oval', eyes: 'drooping', sign: undefined,
    hat: 'high', hatColours: [cinnabar, orpiment], dressColours: [cinnabarDark, orpiment],
  },
  1003: {
    name: '刘邦', kind: 'lord', ground: 'ochre', hold: 'cup', build: 'round', eyes: 'almond', smile: 1.6, beard: 'five',
    hat: 'ruler', hatColours: [cinnabar, orpiment], dressColours: [cinnabarDark, orpiment],
  },
  1004: {
    name: '韩信', kind: 'officer', ground: 'azurite', hold: 'sword', build: 'long', eyes: 'phoenix', beard: 'tuft',
    hat: 'plumes', hatColours: [azurite, orpiment], dressColours: [azuriteDark, orpiment, azurite],
  },
  1005: {
    name: '张良', kind: 'scholar', ground: 'malachite', hold: 'scroll', build: 'heart', eyes: 'almond', age: 0, beard: 'none',
    hat: 'loose', hatColours: [malachite, gold], dressColours: [shell, malachite],
  },
  1006: {
    name: '吕雉', kind: 'lady', ground: 'ochre', hold: 'sleeves', build: 'long', eyes: 'phoenix', brows: 'soft', smile: -0.2,
    hat: 'phoenix', hatColours: [cinnabar, orpiment], dressColours: [soot, orpiment],
  },
};

/** Persons whose larger pictures have another number than their head. */
export const portraitNumbers: Record<number, number> = { 46: 6, 6: 46, 2: 11, 11: 2 };
