import { report } from '../emblems/papers.ts';
import { picture, type Family } from '../family.ts';
import { disc, gradient, inked, placed, rect, drawn, type Drawing } from '../paint.ts';
import { cinnabar, gold, shell, wood } from '../palette.ts';
import { peak, washDefs } from '../mountains.ts';
import { cast } from '../people/cast.ts';
import { complete } from '../people/kinds.ts';
import { halfLength } from '../people/person.ts';

const COUNSELLOR = 8;

/** The counsellor who greets his lord, before peaks and the rising sun. */
function counsellor(): Drawing {
  const sky = gradient([[0, '#d9b365'], [1, '#efe0b4']]);
  return (
    sky.defs + washDefs('far', 'teal', 'blue') + rect(0, 0, 262, 416, sky.colour) +
    disc(176, 96, 58, cinnabar) +
    peak({ x: 40, y: 330, width: 150, height: 210, wash: 'far', seed: 3, plain: true }) +
    peak({ x: 236, y: 350, width: 150, height: 230, wash: 'teal', seed: 5 }) +
    peak({ x: 8, y: 380, width: 130, height: 190, wash: 'blue', seed: 8 }) +
    placed('translate(-12 76) scale(1.06)', halfLength(complete(cast[COUNSELLOR], COUNSELLOR)))
  );
}

/** A target with an arrow in it: drill. */
const target = (): Drawing =>
  inked('M11 30 5 46M37 30 43 46', wood, 4) + disc(24, 22, 18, shell, 2) + disc(24, 22, 11, cinnabar) + disc(24, 22, 4.5, gold) + drawn('M24 22 41 5', wood, 3);

export default {
  welcome_bg3: picture(262, 416, counsellor),
  welcome_btnPractice: picture(48, 48, target),
  /** What the troops sent out from the morning court bring home. */
  earlymorning_autowarResult: picture(192, 192, () => placed('scale(2)', report())),
} satisfies Family;
