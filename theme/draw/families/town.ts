import { door } from '../emblems/places.ts';
import { picture, type Family } from '../family.ts';
import { placed, type Drawing } from '../paint.ts';
import { passers } from '../territory/crowd.ts';
import { cart, cartWheel, farAway, laden, lantern, lurker, robber, wayside } from '../territory/road.ts';
import { balustrade, counters, master, street } from '../territory/street.ts';
import { abyss, demon, god, heaven, wayOut } from '../territory/temple.ts';
import { shrine } from '../territory/shrine.ts';

const emblem = (drawing: Drawing) => picture(96, 96, () => placed('translate(4 4) scale(.916)', drawing));

const family: Family = {
  // The road.
  escort_far: picture(1300, 190, farAway),
  escort_road: picture(1300, 600, wayside),
  escort_laden: picture(108, 84, laden),
  escort_wheel: picture(34, 34, cartWheel),
  escort_lantern: picture(26, 46, lantern),
  /** One who lies in wait, half-length. */
  escort_robber: picture(260, 340, robber),
  escort_lurker: picture(84, 100, lurker),

  // The town and its temple.
  town_street: picture(1300, 600, street),
  town_rail: picture(1300, 116, balustrade),
  town_counters: picture(1300, 600, counters),
  town_btnQuit: emblem(door()),
  town_scene4: picture(1300, 600, heaven),
  town_scene5: picture(1300, 600, abyss),
  temple_down: picture(120, 130, () => wayOut(true)),
  temple_up: picture(120, 130, () => wayOut(false)),
  god_shrine: picture(430, 524, () => shrine()),
  evil_shrine: picture(430, 524, () => shrine(true)),
};

/** A cart by how strong its escort is, and by its colour. */
const CLOTHS = ['#c23a22', '#2d6a8e', '#3f8265', '#75467f', '#b0773a', '#3d4145'];
for (const kind of [0, 1, 2]) CLOTHS.forEach((colour, i) => (family[`escort_cart${kind}_${i}`] = picture(140, 112, cart(kind, kind ? colour : CLOTHS[0]))));

passers.forEach((draw, i) => (family[`town_passer${i}`] = picture(320, 240, () => draw)));
['smith', 'jeweller', 'tamer', 'scholar', 'stranger'].forEach((name) => (family[`town_${name}`] = picture(260, 340, master(name))));
[11, 34, 19, 18, 5, 20, 44, 8, 1, 2].forEach((person) => (family[`temple_god${person}`] = picture(260, 460, god(person))));
[46, 2, 16, 31, 32, 35, 3, 21, 1, 14].forEach((person) => (family[`temple_demon${person}`] = picture(260, 460, demon(person))));

export default family;
