import { picture, type Family } from '../family.ts';
import { disc, drawn, fill, inked, placed, type Drawing } from '../paint.ts';
import { azurite, cinnabar, goldLight, ink, malachite, orpiment, shell, wood } from '../palette.ts';
import { mix, stroke, type Touch } from '../pen.ts';
import { flag } from '../props.ts';
import { costumes, reach, town, type Size, type Town } from '../towns.ts';

/** A town on its cell of the world map: its name stands below it, from y 100 on. */
const onMap = (draw: () => Drawing) => picture(128, 128, () => placed('translate(64 78)', draw()));
const sizes: Size[] = [0, 1, 2, 3, 4];

/** How a town stands to the player is seen without its name: by its roofs, its pennant and the ring round it. */
const relations: Record<string, { looks: Town; colour: string }> = {
  own: { looks: { roof: '#35789f', wall: '#c9ad7c', court: '#ecdcae' }, colour: azurite },
  ally: { looks: { roof: '#3f9068' }, colour: malachite },
  friend: { looks: { roof: '#5f7078' }, colour: malachite },
  hostile: { looks: { roof: '#b8402a', wall: '#ad9069' }, colour: cinnabar },
};
const pennant = (size: Size, colour: string): Drawing => flag([3 - reach[size], reach[size] - 3, 8], 24 + 2.5 * size, colour, '', 0.6 + 0.075 * size);

const family: Family = {
  map_maincity: onMap(() => town(4, { roof: '#5f7078', wall: '#bda37a' })),
};
for (const size of sizes) {
  family[`map_city${size}`] = onMap(() => town(size, { roof: '#5f7078' }));
  costumes.forEach((draw, i) => (family[`map_skin${i}_${size}`] = onMap(() => draw(size))));
}

/** Round a town lies a ring on the ground, drawn with one turn of the brush. */
const ring = (size: number, most: number, least = most * 0.4): string => {
  const turn = Array.from({ length: 25 }, (_, i): Touch => {
    const angle = -0.9 + (i / 24) * 6.1;
    const width = i === 0 || i === 24 ? 0.4 : mix(least, most, 0.5 + 0.5 * Math.sin(angle * 1 + 0.4));
    return [92 + Math.cos(angle) * 80 * size, 48 + Math.sin(angle) * 40 * size, width];
  });
  return stroke(turn, 4);
};
const ringed = (draw: () => Drawing) => picture(184, 96, draw);

for (const [relation, { looks, colour }] of Object.entries(relations)) {
  for (const size of sizes) family[`map_city${size}_${relation}`] = onMap(() => town(size, looks) + pennant(size, colour));
  family[`map_maincity_${relation}`] = onMap(() => town(4, looks) + pennant(4, colour));
  family[`map_ring_${relation}`] = ringed(() => fill(ring(0.84, 8, 5), shell, 0.5) + fill(ring(0.84, 4.4), colour, 0.9));
}
/** The ring round the player's main city. */
family.map_ring_home = ringed(() => fill(ring(1, 14, 9), shell, 0.72) + fill(ring(1, 8.5, 4), azurite) + fill(ring(0.87, 2, 1), azurite, 0.8));

/** What the lord's banner hangs from, and its cloth, which the wind moves; his name is written on it by the game. */
family.map_banner_pole = picture(60, 124, () =>
  drawn('M12 122V8M10 15H54', ink, 5) + drawn('M12 122V8M10 15H54', wood, 2.6) + inked('M12 -1L16 6L12 10L8 6Z', orpiment, 1) + disc(54, 15, 2.8, orpiment, 1) + disc(9, 15, 2.2, orpiment, 1),
);
family.map_banner = picture(40, 72, () =>
  inked('M2 2H38V66L29 58L20 68L11 58L2 66Z', '#1f6f9f', 1.6) + drawn('M6 6H34V56L29 51L20 60.5L11 51L6 56Z', orpiment, 1.6) + fill('M31 2H38V66L31 60Z', ink, 0.22) + fill('M2 2H38V7H2Z', ink, 0.18) + drawn('M14 3V6M26 3V6', goldLight, 1.4),
);

export default family;
