import { flag, sabre } from '../emblems/arms.ts';
import { ball, bold, oval } from '../emblems/bold.ts';
import { flower } from '../emblems/nature.ts';
import { fan } from '../emblems/places.ts';
import { picture, type Family } from '../family.ts';
import { disc, drawn, fill, flipped, mirrored, placed, type Drawing } from '../paint.ts';
import { azurite, azuriteLight, cinnabar, cinnabarDark, ink, malachite, orpiment, shell, soot } from '../palette.ts';
import { stroke } from '../pen.ts';

/** A round boy with his hair in a knot pulls the faces of the chat. */
const cheeks = '#f3cf9e';
/** Not quite black, so that it stands out on lacquer. */
const hair = '#4b372c';
const head = (skin = cheeks): Drawing =>
  ball(48, 12, 9, hair, 2.6) +
  bold('M39 16H57L60 26H36Z', cinnabar, 2.4) +
  ball(48, 56, 38, skin, 3.4) +
  fill('M11 50Q14 20 48 20Q82 20 85 50Q72 30 48 33Q24 30 11 50Z', hair) +
  fill('M62 24Q85 36 84 58Q82 84 56 92Q80 66 62 24Z', soot, 0.14);

const line = (path: string, width = 4.6, colour = ink): Drawing => drawn(path, colour, width);
const both = (left: Drawing): Drawing => mirrored(left);

const eyes = {
  dots: both(disc(33, 54, 5.2, ink)),
  round: both(ball(32, 53, 10, shell, 2.6) + disc(33, 53, 4, ink)),
  up: both(ball(32, 53, 9.5, shell, 2.6) + disc(33, 48, 4, ink)),
  aside: ball(32, 53, 9, shell, 2.6) + disc(37, 53, 4.2, ink) + ball(64, 53, 9, shell, 2.6) + disc(69, 53, 4.2, ink),
  happy: both(line('M23 57Q32 44 41 57')),
  shut: both(line('M23 51Q32 62 41 51')),
  flat: both(line('M23 54H41')),
  tight: both(line('M24 46L39 54L24 62')),
  crossed: both(line('M25 46L40 61M40 46L25 61')),
  fierce: both(line('M21 42L41 51', 5.4) + disc(34, 57, 5, ink)),
  sad: both(line('M22 48L38 41', 4.2) + disc(33, 56, 5, ink)),
  moist: both(disc(32, 54, 10.5, ink) + disc(29, 50, 4, '#fff') + disc(36, 58, 2.4, '#fff')),
  loving: both(bold('M32 66Q18 54 22 46Q28 40 32 48Q36 40 42 46Q46 54 32 66Z', cinnabar, 2)),
  wink: disc(33, 54, 5.2, ink) + line('M55 52Q64 60 73 52'),
  half: both(line('M22 50H42', 5) + disc(34, 55, 4.6, ink)),
};

const mouths = {
  smile: line('M34 71Q48 84 62 71'),
  laugh:
    bold('M28 67H68Q66 88 48 88Q30 88 28 67Z', cinnabarDark, 3) +
    fill('M36 82Q48 74 60 82Q54 87 48 87Q42 87 36 82Z', '#e08a7a') +
    fill('M31 69H65L64 73H32Z', shell),
  flat: line('M36 76H60'),
  frown: line('M34 81Q48 68 62 81'),
  gasp: oval(48, 77, 8, 10, cinnabarDark, 3),
  wave: line('M30 76Q36 70 42 76T54 76T66 76'),
  teeth: bold('M30 69H66V83H30Z', shell, 3) + line('M39 70V82M48 70V82M57 70V82M31 76H65', 2),
  kiss: line('M44 68Q56 70 48 75Q58 78 44 83', 4),
  smirk: line('M36 76Q52 82 64 68'),
  tongue: line('M34 70Q48 78 62 70') + bold('M44 74H58V84Q51 92 44 84Z', '#e0705e', 2.4),
  small: line('M42 76Q48 80 54 76'),
};

const drop = (x: number, y: number, size = 1, colour = azuriteLight): Drawing =>
  placed(`translate(${x} ${y}) scale(${size})`, bold('M0 -12Q10 2 7 9Q0 16 -7 9Q-10 2 0 -12Z', colour, 2));
const blush = both(fill('M14 70Q24 62 34 70Q24 78 14 70Z', cinnabar, 0.4));
const hand = (x: number, y: number, turn = 0): Drawing =>
  placed(
    `translate(${x} ${y}) rotate(${turn})`,
    bold('M-12 -8Q-12 -16 0 -16Q13 -15 13 -2Q13 12 0 13Q-12 12 -12 -8Z', cheeks, 2.6) + line('M-4 -4H9M-4 3H9', 2.2),
  );
const held = (thing: Drawing, x = 50, y = 40, size = 0.52): Drawing => placed(`translate(${x} ${y}) scale(${size})`, thing) + hand(x + 12, 88, -20);
const face = (look: keyof typeof eyes, mouth: keyof typeof mouths, more: Drawing = '', skin?: string): Drawing =>
  head(skin) + eyes[look] + mouths[mouth] + more;

/** By the code of the face; its name stands behind it. */
const faces: Record<string, Drawing> = {
  '00': head() + both(line('M22 44L40 56V64')) + bold('M38 70H58V86H38Z', cinnabarDark, 3), // 囧
  '01': face('round', 'flat', both(line('M20 38L42 40', 5))), // 瞪
  '02': face('tight', 'teeth', line('M16 12L24 22M80 12L72 22M6 28L14 32M90 28L82 32', 4, cinnabar)), // 抓狂
  '03': face('shut', 'small', line('M68 6H82L70 20H84', 4, azurite) + line('M86 24H94L87 33H95', 3, azurite)), // 睡觉
  '04': head() + mouths.small + hand(30, 56, 20) + flipped(hand(30, 56, 20)), // 惭愧 捂脸
  '05': face('round', 'wave', line('M24 30V40M34 27V36M62 27V36M72 30V40', 3, azurite), '#dfe3cf'), // 受惊吓
  10: face('dots', 'smile', blush), // 微笑
  11: face('loving', 'laugh', drop(70, 86)), // 口水/色
  12: face('moist', 'wave', drop(18, 72, 0.8) + drop(78, 72, 0.8)), // 泪汪汪
  13:
    bold('M10 52Q-4 26 14 8Q16 20 26 18Q28 6 40 0Q40 12 52 12Q58 4 68 2Q66 14 76 16Q82 12 84 8Q102 30 86 52Z', orpiment) +
    face('fierce', 'teeth', '', '#e8826a'), // 怒火
  14: face('aside', 'flat', line('M74 16Q74 4 84 4Q94 6 90 15Q84 20 84 26', 5, azurite) + disc(84, 35, 3.4, azurite)), // 疑问/怀疑
  15: face('moist', 'smile', blush), // 感动
  20: face('round', 'gasp'), // 惊讶/惊呆
  21: face('flat', 'flat', drop(78, 34, 1.1)), // 麻木/汗~~
  22: face('half', 'smirk'), // 嗤笑
  23: face('sad', 'small', drop(72, 68, 0.8)), // 同情
  24: face('happy', 'small', blush + both(line('M17 68L21 74M24 68L28 74', 2.4, cinnabar))), // 喜欢/害羞
  25: face('aside', 'small', hand(54, 72, -60) + line('M50 66L48 61', 5, cheeks)), // 抠抠
  30: face('half', 'wave', drop(80, 36) + blush), // 尴尬
  31: face('shut', 'tongue', blush), // 享受/饥饿
  32: face('crossed', 'gasp', bold('M42 78Q36 96 44 96H58Q62 90 55 78Z', malachite, 2.2), '#cfd6a0'), // 呕吐
  33: face('wink', 'tongue', line('M22 42L42 44', 5)), // 挑衅
  34: face('sad', 'frown', both(disc(33, 68, 0, ink)) + drop(24, 74, 0.7) + drop(72, 74, 0.7)), // 委屈
  35: face('half', 'frown'), // 无奈
  40: face('happy', 'smile', blush + placed('translate(66 0) scale(.3)', flower()) + placed('translate(2 0) scale(.24)', flower(orpiment))), // 陶醉
  41: face(
    'crossed',
    'frown',
    placed(
      'translate(4 -4)',
      bold('M56 4Q60 -6 70 0Q82 -4 84 6Q94 10 86 18H58Q48 12 56 4Z', '#7d848f', 2.2) + line('M62 24V30M72 24V32M82 24V30', 3, azurite),
    ),
  ), // 衰
  42: face('happy', 'small', hand(40, 78, 30)), // 偷笑
  43: face('half', 'smirk', both(line('M20 42Q30 34 40 40', 4.4)) + blush), // 得意
  44: face('tight', 'laugh', drop(14, 60, 0.7) + drop(82, 60, 0.7)), // 大笑
  45: face('wink', 'kiss', bold('M80 76Q66 64 70 56Q76 50 80 58Q84 50 90 56Q94 64 80 76Z', cinnabar, 2.2)), // 亲
  50: face('happy', 'laugh', held(flag(cinnabar, '好'), 54, 38, 0.5)), // 支持
  51: face('fierce', 'teeth', held(sabre(), 46, 36, 0.6)), // 攻击
  52:
    head() +
    eyes.dots +
    line('M40 70Q48 75 56 70') +
    hand(40, 85, 10) +
    hand(54, 84, -14) +
    bold('M2 96Q4 78 26 80L32 96ZM94 96Q92 78 70 80L64 96Z', azurite, 2.6), // 抱拳
  53: face('happy', 'laugh', held(flag(orpiment, '胜'), 54, 38, 0.5)), // 胜利
  54: face('dots', 'smile', held(flag(malachite, '诺'), 54, 38, 0.5)), // 答应
  55:
    bold('M0 34H30L40 70H0Z', azurite) +
    bold('M96 34H66L56 70H96Z', cinnabar) +
    bold('M26 36Q46 26 66 36L74 56Q60 74 46 72Q30 70 24 58Z', cheeks, 3) +
    line('M38 58L48 68M46 54L56 64M54 50L63 58M42 40Q52 46 46 52Q38 54 34 48', 3), // 握手
  60: face('moist', 'small', blush + both(hand(20, 86, 30))), // 卖萌
  61:
    bold(stroke('48 96 4, 46 70 5, 48 44 6'), malachite) +
    bold(stroke('48 78 1, 66 70 13, 84 56 1'), malachite, 2.4) +
    bold('M48 54Q18 50 20 22Q30 26 34 18Q42 2 56 6Q66 12 64 20Q76 18 78 24Q78 50 48 54Z', cinnabar) +
    line('M34 20Q40 38 50 38Q62 36 62 22M44 24Q50 14 56 22Q54 32 46 30', 3, cinnabarDark), // 玫瑰
  62: face('crossed', 'wave', held(flag(shell), 52, 38, 0.5)), // 投降
  63: face('half', 'smirk', held(fan(), 50, 46, 0.5)), // 潇洒
  64:
    bold('M16 34L10 8L36 20ZM80 34L86 8L60 20Z', '#e89a8c') +
    ball(48, 52, 40, '#f0b5a5', 3.4) +
    both(disc(30, 44, 5, ink)) +
    oval(48, 62, 19, 14, '#e08a7a', 3) +
    both(oval(41, 62, 4, 6, cinnabarDark, 0)) +
    line('M36 82Q48 88 60 82'), // 猪头
  65:
    bold('M4 46Q26 20 40 24L48 30L56 24Q70 20 92 46Q72 82 48 82Q24 82 4 46Z', cinnabar, 3.4) +
    bold('M12 46Q34 42 48 48Q62 42 84 46Q64 62 48 60Q32 62 12 46Z', cinnabarDark, 2.6) +
    fill(stroke('30 70 1, 46 75 5, 62 70 1'), '#f0a595'), // 嘴唇
};

export default Object.fromEntries(
  Object.entries(faces).map(([code, drawing]) => [`chat_image_icon_${code}`, picture(46, 46, () => placed('scale(.479)', drawing))]),
) satisfies Family;
