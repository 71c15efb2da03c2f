/*
 * Builds one standing fowl as a string of drawing parts, feet near y 0 and head near y -70, facing
 * right. Two local helpers make the wings and the long tail feathers, and the returned sum lays
 * the parts down back to front, so whatever is added later covers what came before.
 */
import { disc, drawn, fill, inked, joined, placed, type Drawing } from '../paint.ts';
import { azurite, cinnabar, goldLight, ink, ochre, orpiment, soot, tone } from '../palette.ts';
import { stroke } from '../pen.ts';

interface Bird {
  body: string;
  wing: string;
  tail: string;
  crest?: string;
  legs?: string;
  /** A fowl of prey has a short tail and a hooked beak. */
  prey?: boolean;
  behind?: Drawing;
}

export function bird({ body, wing: feather, tail, crest = cinnabar, legs = ochre, prey, behind = '' }: Bird): Drawing {
  // Both wings share this outline, whose root sits at 0 0, so the rotate given to placed swings it
  // about the shoulder. The far one takes another shade and is added before the body, the near one
  // after it.
  const span = (far: boolean): Drawing =>
    inked(
      'M0 0Q-4 -22 -24 -42Q-18 -44 -12 -40Q-12 -48 -6 -50Q-3 -44 0 -42Q3 -50 9 -50Q9 -42 10 -38Q16 -42 20 -40Q18 -16 12 2Z',
      far ? tone(feather, -0.25) : feather,
      1.2,
    ) +
    drawn('M0 -6Q-6 -24 -18 -38M3 -6Q0 -28 -6 -44M7 -5Q8 -24 8 -42M10 -6Q14 -22 17 -36', tone(feather, -0.4), 1.1) +
    drawn('M-2 -12Q6 -16 14 -12', goldLight, 1.8);
  const plume = (line: string, eyeAt: [number, number]): Drawing =>
    inked(stroke(line), tail, 1.1) + disc(eyeAt[0], eyeAt[1], 3.4, orpiment, 0.9) + disc(eyeAt[0], eyeAt[1], 1.5, azurite);
  // The legs are lined in ink 3.4 wide, then in colour 1.8 wide, which leaves 0.8 of ink on each
  // side. The crest comes before the head so that the head hides its roots.
  return (
    behind +
    placed('translate(6 -44) rotate(12)', span(true)) +
    (prey
      ? inked('M-14 -30L-44 -22L-38 -18L-46 -12L-36 -10L-38 -4L-10 -22Z', tail, 1.2)
      : plume('-12 -30 5, -28 -26 7, -44 -34 6, -52 -48 1', [-49, -43]) +
        plume('-12 -28 5, -30 -18 7, -46 -18 6, -56 -28 1', [-52, -24]) +
        plume('-10 -24 5, -24 -8 7, -42 -4 6, -54 -8 1', [-50, -7])) +
    drawn('M-1 -20L-3 0M7 -20L9 0', ink, 3.4) +
    drawn('M-1 -20L-3 0M7 -20L9 0M-3 -1H3M9 -1H15', legs, 1.8) +
    joined([[stroke('-18 -28 8, -6 -30 24, 10 -36 24, 18 -48 13, 19 -60 10'), body]]) +
    fill('M-14 -20Q4 -10 18 -30Q12 -12 -2 -17Z', soot, 0.2) +
    placed('translate(-4 -38) rotate(-36)', span(false)) +
    inked(stroke('18 -68 2, 14 -78 4, 6 -82 2') + stroke('21 -69 2, 21 -80 4, 16 -88 2') + stroke('24 -68 2, 28 -77 4, 27 -85 2'), crest, 0.9) +
    inked('M12 -62Q12 -72 21 -72Q30 -71 29 -62Q22 -54 12 -62Z', body, 1.3) +
    (prey ? inked('M27 -67Q38 -68 38 -57Q34 -61 28 -61Z', orpiment, 1.1) : inked('M28 -67L39 -63L28 -61Z', orpiment, 1.1)) +
    disc(23, -65, 1.7, ink)
  );
}
