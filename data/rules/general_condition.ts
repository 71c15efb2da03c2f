/*
 * Computes the full record of every general from the few base values kept for each person. A
 * person yields a basic record under his own number, and one more for each risen form listed in
 * gods, demons or skyGenerals, with the same base values scaled by the rank. The forms are linked
 * by number: a basic record points to its god, demon and sky forms, and a god or demon to the sky
 * form.
 */
import type { GeneralRule } from '../../src/rules/records/index.ts';
import { demons, gods, people, portraits, skyGenerals, women } from '../generals.ts';
import { warPicture } from '../../theme/draw/people/war.ts';
import { round } from '../table.ts';

/** What a rise gives: the legend grade, the word before the name, how much stronger and dearer he becomes. */
const ranks = [
  { nLengend: 0, word: '', strength: 1, top: 100 },
  { nLengend: 1, word: '神·', strength: 1.6, top: 150 },
  { nLengend: 2, word: '魔·', strength: 1.6, top: 150 },
  { nLengend: 4, word: '天·', strength: 2.4, top: 200 },
];
/**
 * The tables map the type of a risen form to its person, so this searches them backwards. It gives
 * 0 when the person has no such form, and the lowest type if he had several.
 */
const risenAs = (risen: Record<number, number>, person: number) => Number(Object.keys(risen).find((type) => risen[Number(type)] === person) ?? 0);

/**
 * nID names the record and person the source of its values and pictures; they differ for risen
 * forms, which therefore keep the pictures of the basic one.
 */
function general(nID: number, person: number, { nLengend, word, strength, top }: (typeof ranks)[number]): GeneralRule {
  const [name, force, wit, stamina, defence, agility, about] = people[person];
  const total = force + wit + stamina + defence + agility;
  // A stat of 80 becomes 40 for a basic general, 64 for a god or demon and 96 for a sky general.
  const value = (stat: number) => Math.round((stat / 2) * strength);
  // The gain is never below 1, so even the weakest stat grows. A stat of 80 gains 5, 8 or 12 by
  // rank.
  const growth = (stat: number) => Math.max(1, Math.round((stat / 16) * strength));
  // Strength is left out here, so all forms of a person share the same star values.
  const star = (stat: number) => Math.max(1, Math.round(stat / 40));
  // Equal wit and force count as not ranged. The choice also picks the attack skill: 801 to 806,
  // or 807 to 812 when ranged, spread by the person's number.
  const ranged = wit > force;
  return {
    nID,
    strName: word + name,
    strIntro: about,
    nSex: women.includes(person) ? 2 : 1,
    nLengend,
    nTopLv: top,
    nMoney: round((total - 200) ** 2 * 6 * strength ** 4),
    nUpgrade: Math.max(1, Math.round((total / 130) * strength ** 2)),
    nArms: 1,
    nForce: value(force),
    nWit: value(wit),
    nPower: value(stamina),
    nCommand: value(defence),
    nSpeed: value(agility),
    nForceAdd: growth(force),
    nWitAdd: growth(wit),
    nPowerAdd: growth(stamina),
    nCommAdd: growth(defence),
    nSpeedAdd: growth(agility),
    nStarForce: star(force),
    nStarWit: star(wit),
    nStarPower: star(stamina),
    nStarCommand: star(defence),
    nStarSpeed: star(agility),
    nStarProp: 5 * (nLengend + 1),
    nSkillRate: Math.round(wit / 10),
    nPetRate: Math.round(stamina / 10),
    nAttackType: ranged ? 2 : 1,
    nAttackSkill: 800 + (ranged ? 7 : 1) + (person % 6),
    nKillSkill: 813 + (person % 8),
    nFly: nLengend ? 0 : risenAs(gods, person),
    nEvil: nLengend ? 0 : risenAs(demons, person),
    nSky: nLengend === 4 ? 0 : risenAs(skyGenerals, person),
    nHeadPic: person,
    nGenPic: portraits[person] ?? person,
    nMidPic: portraits[person] ?? person,
    nWarPic: warPicture(person),
    nUniquePic: person,
  };
}

/**
 * Object.entries gives the keys as strings, hence the conversion; the key becomes the record's
 * nID.
 */
const all = (risen: Record<number, number>, rank: (typeof ranks)[number]) => Object.entries(risen).map(([type, person]) => general(Number(type), person, rank));

/**
 * The ids come from the keys of four tables, so a type used in one must not occur in another, or
 * two records share an nID.
 */
export default [
  ...Object.keys(people).map((person) => general(Number(person), Number(person), ranks[0])),
  ...all(gods, ranks[1]),
  ...all(demons, ranks[2]),
  ...all(skyGenerals, ranks[3]),
];
