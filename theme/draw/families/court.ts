import { picture, type Family, type Picture } from '../family.ts';
import { disc, drawn, fill, inked, mirrored, placed, type Drawing } from '../paint.ts';
import { cinnabar, cinnabarLight, ink, orpiment, skin, tone } from '../palette.ts';
import { court } from '../people/court.ts';
import { complete } from '../people/kinds.ts';
import { halfLength } from '../people/person.ts';

/** A small child in a bib, a boy with a tuft or a girl with two. */
const child = (coat: string, tufts: Drawing): Drawing =>
  placed(
    'translate(130 0) scale(2.2) translate(-48 36)',
    inked('M20 116Q16 84 34 76L62 76Q80 84 76 116Z', coat, 1.3) +
      mirrored(inked('M30 80Q16 86 14 104Q18 110 25 108Q28 96 36 92Z', coat, 1.2) + disc(18, 107, 5, skin, 1.1)) +
      inked('M36 76Q48 84 60 76L64 100Q48 112 32 100Z', tone(coat, 0.5), 1.1) +
      fill('M48 88l4 5l-4 6l-4 -6Z', cinnabar) +
      tufts +
      mirrored(disc(24, 52, 5, skin, 1.2)) +
      inked('M48 22Q74 22 73 48Q72 72 48 73Q24 72 23 48Q22 22 48 22Z', '#f6dcc0', 1.4) +
      fill('M50 23Q74 24 73 48Q72 72 50 73Q60 48 50 23Z', '#5a1a08', 0.1) +
      mirrored(disc(38, 51, 3.4, ink) + disc(37, 49.8, 1, '#fff') + drawn('M33 43Q38 40.5 43 43', ink, 1.5) + disc(32, 59, 4.6, '#eeae90')) +
      drawn('M46.5 57Q48 58.5 49.5 57', tone(skin, -0.5), 1.2) +
      drawn('M42 62Q48 68 54 62', '#7a2a1a', 1.7) +
      disc(48, 34, 2, cinnabar),
  );

const boy = (): Drawing =>
  child(cinnabar, '') +
  placed(
    'translate(130 0) scale(2.2) translate(-48 36)',
    inked('M38 26Q36 12 48 10Q60 12 58 26Q48 31 38 26Z', ink, 1) + drawn('M42 13h12', cinnabar, 2.6),
  );
const girl = (): Drawing =>
  child(cinnabarLight, mirrored(disc(27, 22, 9, ink, 1) + drawn('M30 31L24 29', orpiment, 3.4))) +
  placed('translate(130 0) scale(2.2) translate(-48 36)', inked('M26 38Q28 21 48 21Q68 21 70 38Q60 30 48 31Q36 30 26 38Z', ink, 1));

const family: Family = {
  princess_npc_29: picture(260, 340, boy),
  princess_npc_30: picture(260, 340, girl),
  /** Halos of those who have risen: to the gods, to the demons, to heaven. */
  general_shenguang: halo(orpiment, '#f6e3a8'),
  general_demon: halo('#b03a2a', '#4a1f3a'),
  general_tianjiang: halo('#5fa8c8', '#d7ecf2'),
};

for (const [number, description] of Object.entries(court)) {
  const looks = complete(description, 400 + Number(number));
  family[`princess_npc_${number}`] = picture(260, 340, () => halfLength(looks));
  if (Number(number) > 14) family[`princess_booknpc_${number}`] = family[`princess_npc_${number}`];
}

/** A disc ringed with flames, behind a portrait. */
function halo(colour: string, light: string): Picture {
  const flames = Array.from({ length: 20 }, (_, i) => {
    const [tip, lean] = i % 2 ? [-126, 5] : [-112, -4];
    return placed(`rotate(${i * 18})`, inked(`M-15 -82Q-14 -98 ${lean} ${tip}Q12 -100 15 -82Z`, i % 2 ? colour : tone(colour, -0.2), 1.4));
  });
  return picture(260, 260, () => placed('translate(130 130)', flames.join('') + disc(0, 0, 92, tone(colour, -0.3), 1.6) + disc(0, 0, 86, light)));
}

export default family;
