import { rules } from '../../data/rules/index.ts';
import { isSpecialHead } from '../../src/modules/freefight/heads.ts';
import { TOURNAMENT_LENGTH, tournamentHour } from '../../src/modules/freefight/hours.ts';
import { OrderDefine } from '../../src/modules/order/OrderDefine.ts';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import { canStandIn, petBill, petCosts } from '../../src/rules/soulPets.ts';
import type { Answers } from '../answers.ts';
import { replenish } from '../lords/camps.ts';
import { earn, owns, purseOf, spend } from '../lords/economy.ts';
import { bag, find, generalOf, generalsOf, give, take, type General } from '../lords/estate.ts';
import { levelOf } from '../lords/works.ts';
import { company, strengthOf, underWay, type Challenger } from '../war/contests.ts';
import { sideOf } from '../war/fighters.ts';
import { ordersOf } from '../war/marches.ts';
import { Melee, soldiers, type Combatant } from '../war/melee.ts';
import { admit } from '../war/reservations.ts';
import { dateAt, now } from '../world/clock.ts';
import { arrivals, perPlayer, type Player } from '../world/player.ts';
import { rivals } from '../world/rivals.ts';

const SIGN_UP = 600;
const PLACES = 20;
const LORDS = 36;
const EARLY = 24;
/** As strong as a common lord. */
const COMMON = 12;
const PACE = 5;
const AFTERMATH = 12;
const ENTRY_GOLD = 1_000_000;
/** What the places win, each up to a rank. */
const AWARDS = [[5, C.PROP_SJLZ], [10, C.PROP_LIANHUASHI], [20, C.PROP_JINLIHE], [30, C.PROP_LANLIHE], [40, C.PROP_HONGLIHE]] as const;

interface Honour {
  name: string;
  points: number;
  face: number;
  /** Who has paid his respects already. */
  visitors: Set<Player>;
}
/** Each of the computer's lords has a face of his own. */
const faceOf = (lord: string): number => rules.general_condition[(7 * rivals.findIndex(({ name }) => name === lord) + 60) % 60].nID;
/** The titles of the last tournament, the highest first. */
let honours: Honour[] = rivals.slice(0, rules.tournament_title.length).map(({ name }, i) => ({ name, points: 160 - 9 * i, face: faceOf(name), visitors: new Set() }));

let tournament: Tournament | undefined;
/** Until when nobody comes in any more: the last one ended before its time. */
let over = 0;

/** A tournament, from the first player who comes in to its ranking. Whoever comes later may still fight. */
class Tournament extends Melee {
  protected override readonly fleeing = 0.4;
  private readonly lords: Challenger[];
  private readonly began: number;
  private ended = 0;

  constructor(passed: number, strength: number) {
    super(45);
    this.began = now() - passed;
    this.lords = company(LORDS, strength);
    for (let i = 0; i < EARLY; i++) this.greet();
  }

  private teamOf(side: number): Combatant[] {
    return [...this.armies.values()].filter(({ team }) => team === side);
  }

  /** The side that has fewer, 0 when both are full. */
  get emptier(): number {
    const [one, two] = [this.teamOf(1).length, this.teamOf(2).length];
    return Math.min(one, two) >= PLACES ? 0 : one <= two ? 1 : 2;
  }

  /** The next of the computer's lords comes. */
  greet(): Combatant | undefined {
    const lord = this.lords.shift();
    return lord && this.emptier ? this.addLord(lord, this.emptier) : undefined;
  }

  protected tick(): void {
    const passed = now() - this.began;
    if (passed < SIGN_UP) {
      if (passed % 20 === 0) this.announce(this.greet());
      return;
    }
    const isWon = !this.standing(1).length || !this.standing(2).length;
    if (!isWon && passed < TOURNAMENT_LENGTH) {
      if (passed >= SIGN_UP + PACE && passed % PACE === 0) this.tellFight(this.stir());
    } else if (++this.ended > AFTERMATH || passed >= TOURNAMENT_LENGTH) this.rank();
  }

  announce(army?: Combatant): void {
    if (army) this.tell('NET_COMM_FREEFIGHT_OTHER_JOIN', entry(army), army.player);
  }

  private tellFight(fight?: readonly [Combatant, Combatant]): void {
    if (!fight) return;
    const [one, two] = fight;
    this.tell('NET_COMM_FREEFIGHT_RESULT', { strName1: one.name, nArms1: soldiers(one), strName2: two.name, nArms2: soldiers(two) });
  }

  attack(player: Player, enemy: string): number {
    const [own, other] = [this.armies.get(player.nickname), this.armies.get(enemy)];
    if (!own || !other || !soldiers(own) || !soldiers(other) || own.team === other.team || now() - this.began < SIGN_UP) return -1;
    if (!this.isFree(own) || !this.isFree(other)) return -18;
    if (ordersOf(player).left <= 0) return -15;
    ordersOf(player).left--;
    this.clash(own, other);
    this.tellFight([own, other]);
    return 1;
  }

  changeSide(player: Player): boolean {
    const own = this.armies.get(player.nickname);
    const isFree = own && this.teamOf(3 - own.team).length < PLACES && this.teamOf(own.team).length > 1;
    if (!isFree || ordersOf(player).left <= 0) return false;
    ordersOf(player).left--;
    own.team = 3 - own.team;
    this.tell('NET_COMM_OTHER_CHANGESIDE', { strName: own.name }, player);
    return true;
  }

  private rank(): void {
    const ranking = [...this.armies.values()].sort((a, b) => b.points - a.points);
    honours = ranking.slice(0, rules.tournament_title.length).map(({ name, points, player, generals }) => ({ name, points, face: player ? generals[0].nType : faceOf(name), visitors: new Set() }));
    ranking.forEach(({ player, points }, i) => {
      if (!player) return;
      earn(player, { points });
      const award = AWARDS.find(([last]) => i < last);
      if (award) give(player, award[1]);
    });
    over = this.began + TOURNAMENT_LENGTH;
    this.tell('NET_COMM_TOURNAMENT_RANKING', { arr: ranking.map(({ name: strName, points: nMark }, i) => ({ nRank: i + 1, strName, nMark, nTitle: i < honours.length ? i + 1 : 0 })) });
    this.end();
  }

  leave(player: Player): boolean {
    const own = this.armies.get(player.nickname);
    const wasThere = this.watchers.delete(player) || own?.player === player;
    if (own?.player === player) {
      this.remove(own);
      this.tell('NET_COMM_FREEFIGHT_OTHER_LEAVE', { strName: own.name });
    }
    if (!this.players().length) this.end();
    return wasThere;
  }

  get fighters() {
    return [...this.armies.values()].map(entry);
  }
}

const entry = (army: Combatant) => ({ nImage: army.kind, strName: army.name, nArms: soldiers(army), nSide: army.team });

const present = (): Tournament | undefined => (tournament?.isOver ? undefined : tournament);

const leave = (player: Player): boolean => present()?.leave(player) ?? false;
arrivals.add(leave);

/** Seconds since the tournament of this hour began; nothing while none is held. */
function passed(): number | undefined {
  const date = dateAt(now());
  const nBegin = tournamentHour(date.getUTCDay(), date.getUTCHours(), true);
  return nBegin === undefined || now() < over ? undefined : underWay([{ nOpen: 1, nBegin, nDelay: TOURNAMENT_LENGTH }])?.passed;
}

const open = (since: number, strength: number): Tournament => (tournament = present() ?? new Tournament(since, strength));

admit(OrderDefine.orderkind.LINGSHOU_KIND, () => passed() !== undefined, (player, ids) => {
  const field = open(passed()!, COMMON);
  if (!field.armies.has(player.nickname) && field.emptier) field.announce(field.addPlayer(player, ids, 0, field.emptier));
});

// --- soul pets

const petsOf = perPlayer(() => new Map([[7501, 3], [7504, 1]]));

function raise(player: Player, city: number, type: number): { nResult: number; nSkillLevel?: number } {
  const level = (petsOf(player).get(type) ?? 0) + 1;
  const [rule, row] = [find(rules.pet_skill, 'nType', type), find(rules.pet_skill_upgrade, 'nLevel', level)];
  if (level < 2 || !rule || !row || level > rule.nTopLv) return { nResult: -1 };
  const costs = petCosts(row, rule.fUpgrade);
  const held = (item: number): number => bag(player).get(item) ?? 0;
  const { money, beasts, items } = petBill(costs, { score: purseOf(player).points, held, beasts: canStandIn(type) ? held(type) : 0 });
  const price = { nGold: costs.gold, ingots: money, points: Math.min(costs.score, purseOf(player).points) };
  if (!spend(player, price, city)) return { nResult: -1 };
  for (const { id, taken } of items) take(player, id, taken);
  if (beasts) take(player, type, beasts);
  petsOf(player).set(type, level);
  return { nResult: 1, nSkillLevel: level };
}

export default {
  NET_COMM_FREEFIGHT_JOIN: (player, [, city, watches, , ids, inspiration]) => {
    const since = passed();
    if (since === undefined) return { nResult: -9 };
    if (present()?.armies.get(player.nickname)?.player === player) return { nResult: -4 };
    const generals = ids.map((id) => generalOf(player, Number(id)));
    const army = generals.filter((general): general is General => !!general && !general.nState && general.nArmsNum > 0);
    const field = open(since, army.length ? strengthOf(sideOf(player, army)) : COMMON);
    /** Who may not fight watches. */
    const watch = (nResult: number): { nResult: number } => {
      if (take(player, C.PROP_CHUANYINFU)) field.watchers.add(player);
      return { nResult };
    };
    if (watches) return watch(0);
    if (!army.length || army.length < generals.length) return watch(-5);
    if (!field.emptier) return watch(-8);
    const orders = ordersOf(player);
    if (orders.left > 0) orders.left--;
    else if (!owns(player, { nGold: ENTRY_GOLD }, city) || !spend(player, { nGold: ENTRY_GOLD }, city)) return watch(-15);
    field.watchers.delete(player);
    field.announce(field.addPlayer(player, army.map(({ nId }) => nId), inspiration, field.emptier));
    return { nResult: 1, arrGen: army.map(({ nId }) => nId) };
  },
  NET_COMM_FREEFIGHT_INFO: (player) => ({ arrField: present()?.isThere(player) ? present()!.fighters : [] }),
  NET_COMM_FREEFIGHT_LEAVE: (player) => ({ nResult: Number(leave(player)) }),
  NET_COMM_FREEFIGHT_ATTACK: (player, [, enemy]) => ({ nResult: present()?.attack(player, enemy) ?? -1 }),
  NET_COMM_FREEFIGHT_CHANGESIDE: (player) => ({ nResult: present()?.changeSide(player) ? 1 : -1 }),
  /** Somebody follows the call. */
  NET_COMM_FREEFIGHT_INVITE_SYS: (player) => {
    const field = present();
    if (field?.isThere(player) && take(player, C.PROP_CHUANYINFU)) field.announce(field.greet());
  },
  NET_COMM_TOURNAMENT_OWNERSUPPLY: (player) => {
    const field = present();
    const own = field?.armies.get(player.nickname);
    if (own?.player !== player) return {};
    const arr = (own.generals as General[]).map((general) => ({ nGenID: general.nId, nArmNum: replenish(player, general) }));
    const nArmNum = arr.reduce((sum, general) => sum + general.nArmNum, 0);
    if (nArmNum) field!.tell('NET_COMM_TOURNAMENT_OTHERSUPPLY', { strName: own.name, nArmNum }, player);
    return { arr };
  },

  NET_COMM_TOURNAMENT_RANK: (player) => ({
    arr: honours.map(({ name, points, face, visitors }, i) => ({ nRank: i + 1, strName: name, nMark: points, nGen: face, nAward: Number(visitors.has(player)), nTitle: i + 1 })),
  }),
  NET_COMM_TOURNAMENT_RANK_PIC: (player, [, face]) => {
    const own = honours.find(({ name }) => name === player.nickname);
    const isOwn = isSpecialHead(face) ? take(player, C.PROP_CHUANYINFU) : generalsOf(player).some(({ nType }) => nType === face);
    if (!own || !isOwn) return { nResult: -1, nType: face };
    own.face = face;
    return { nResult: 1, nType: face };
  },
  NET_COMM_TOURNAMENT_RANK_AWARD: (player, [, city, title]) => {
    const honour = honours[title - 1];
    if (!honour || honour.name === player.nickname || honour.visitors.has(player)) return { nResult: -1, nTitle: title };
    const nGold = 2000 * (13 - title);
    honour.visitors.add(player);
    earn(player, { nGold }, city);
    return { nResult: 1, nTitle: title, nGold };
  },

  NET_COMM_USER_PET_SKILL_INFO: (player) => ({ arr: [...petsOf(player)].map(([nSkillType, nSkillLevel]) => ({ nSkillType, nSkillLevel })) }),
  NET_COMM_USER_PET_SKILL_ACTIVE: (player, [, city, type]) => {
    const pets = petsOf(player);
    const isReady = !pets.has(type) && levelOf(player, city, C.BUILDING_QILIN) > pets.size && find(rules.pet_skill, 'nType', type) && take(player, type);
    if (!isReady) return { nResult: -1, nSkillType: type };
    pets.set(type, 1);
    return { nResult: 1, nSkillType: type, nSkillLevel: 1 };
  },
  NET_COMM_USER_PET_SKILL_UPGRADE: (player, [, city, type]) => ({ nSkillType: type, ...raise(player, city, type), nScore: purseOf(player).points }),
} satisfies Answers;
