import { door } from '../emblems/places.ts';
import { picture, type Family } from '../family.ts';
import { placed, type Drawing } from '../paint.ts';
import { passers } from '../territory/crowd.ts';
import { convoy, farAway, laden, lurker, wayside } from '../territory/road.ts';
import { counters, master, street } from '../territory/street.ts';
import { abyss, demon, god, heaven, wayOut } from '../territory/temple.ts';
import { greatWings, shrine } from '../territory/wings.ts';

const emblem = (drawing: Drawing) => picture(96, 96, () => placed('translate(4 4) scale(.916)', drawing));

const family: Family = {
  // The road.
  escort_far: picture(1300, 190, farAway),
  escort_road: picture(1300, 600, wayside),
  escort_laden: picture(108, 84, laden),
  escort_lurker: picture(84, 100, lurker),

  // The town and its temple.
  town_street: picture(1300, 600, street),
  town_counters: picture(1300, 600, counters),
  town_btnQuit: emblem(door()),
  town_scene4: picture(1300, 600, heaven),
  town_scene5: picture(1300, 600, abyss),
  temple_down: picture(120, 130, () => wayOut(true)),
  temple_up: picture(120, 130, () => wayOut(false)),
  god_shrine: picture(430, 524, () => shrine()),
  evil_shrine: picture(430, 524, () => shrine(true)),
  god_wings: picture(480, 380, () => greatWings('#f7f2e4', '#f3dc9a', '#e9b844')),
};

/** Whose goods are on the road: the general, his horse, his load, their cloth and letter. */
const runs: [person: number, horse: number, kind: number, colour: string, letter: string][] = [
  [2, 0, 2, '#c23a22', '汉'],
  [1, 1, 1, '#2d6a8e', '魏'],
  [12, 4, 0, '#3f8265', '吴'],
  [14, 19, 2, '#3d4145', '吕'],
  [19, 7, 1, '#75467f', '马'],
  [13, 3, 1, '#b98a34', '袁'],
  [45, 1, 0, '#c23a22', '燕'],
  [18, 11, 0, '#b0773a', '黄'],
  [22, 9, 1, '#2d6a8e', '魏'],
];
runs.forEach((run, i) => (family[`escort_run${i}`] = picture(214, 124, () => convoy(...run))));

passers.forEach((draw, i) => (family[`town_passer${i}`] = picture(320, 240, () => draw)));
['smith', 'jeweller', 'tamer', 'scholar', 'stranger'].forEach((name) => (family[`town_${name}`] = picture(260, 340, master(name))));
[11, 34, 19, 18, 5, 20, 44, 8, 1, 2].forEach((person) => (family[`temple_god${person}`] = picture(260, 460, god(person))));
[46, 2, 16, 31, 32, 35, 3, 21, 1, 14].forEach((person) => (family[`temple_demon${person}`] = picture(260, 460, demon(person))));

export default family;
