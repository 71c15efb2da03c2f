import * as arms from '../emblems/arms.ts';
import * as beings from '../emblems/beings.ts';
import * as nature from '../emblems/nature.ts';
import * as papers from '../emblems/papers.ts';
import * as places from '../emblems/places.ts';
import * as riches from '../emblems/riches.ts';
import { picture, type Family, type Picture } from '../family.ts';
import { drawn, fill, inked, placed, type Drawing } from '../paint.ts';
import { azurite, cinnabar, cinnabarDark, malachite, orpiment } from '../palette.ts';

const family: Family = {};

const emblem = (drawing: Drawing): Picture => picture(96, 96, () => placed('translate(4 6) scale(.916)', drawing));
const STAR = 'M48 4L60 33L92 36L67 57L75 89L48 71L21 89L29 57L4 36L36 33Z';
Object.assign(family, {
  general_btnStar: emblem(
    inked(STAR, orpiment, 2.8) + fill('M48 4L60 33L92 36L67 57L75 89L48 71Z', '#8a4c0a', 0.3) + drawn('M48 18L56 38L77 40', '#fff1c0', 2.6),
  ),
  general_btnRepair: emblem(arms.hammer()),
  general_btnLevel: emblem(arms.helmet()),
  general_btnHouse: emblem(places.hall(malachite)),
  army_btnSup: emblem(arms.flag(malachite, '补')),
  army_btnOut: emblem(arms.flag(azurite, '卸')),
  general_btnTitle: emblem(riches.seal()),
  general_btnVein: emblem(places.yinYang()),
  general_btnSkill: emblem(papers.book(cinnabarDark, '秘技')),
  general_btnAdjutant: emblem(beings.people()),
  general_btnAwake: emblem(nature.flame(cinnabar, orpiment)),
  general_btnMatch: emblem(arms.swords()),
  general_btnPractice: emblem(nature.lotus()),
  general_btnName: emblem(papers.brush()),
  adjutant_lock: emblem(places.lock()),
});

export default family;
