import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import { coming } from '../../src/rules/contests.ts';
import { did } from '../lords/deeds.ts';
import { owns } from '../lords/economy.ts';
import { generalOf, isRunning, readyIn, take } from '../lords/estate.ts';
import { suppliesOf } from '../lords/loyalty.ts';
import { later, secondOfDay } from '../world/clock.ts';
import { arrivals, type Player } from '../world/player.ts';
import { missing } from './aftermath.ts';
import { strengthOf, tellOf, underWay, type Contest, type Troop } from './contests.ts';
import { pay, type Cost } from './expenses.ts';
import { sideOf } from './fighters.ts';
import { comeTo, onField, type Melee } from './melee.ts';
import { dispirited, inspirationPrice } from './morale.ts';
import { tellOrders } from './orders.ts';
import { admit, takeIn } from './reservations.ts';

/** What differs between the contests. */
interface Terms<F extends Melee, T extends Contest> {
  schedule(): readonly T[];
  /** Nobody comes in any more so many seconds after it has begun. */
  closes: number;
  open(contest: T, passed: number, strength: number): F;
  /** How strong a common lord is there. */
  common: number;
  /** What a lord pays who brings these generals to a contest, or why he may not enter. */
  entry(player: Player, ids: readonly number[], contest: Partial<T>): Cost | number;
  /** Under which kind places are reserved. */
  kind: number;
  /** What his quests call it. */
  deed?: string;
  /** Tells a player that he has no place there any more, or could not take the one that he had reserved. */
  lost(player: Player): void;
}

/** Why a field has no place for a lord, 0 if it has one: -4 his army is there, -6 he looks on, -8 it is full. */
function crowding(field: Melee, player: Player): number {
  if (field.isThere(player)) return field.armyOf(player) ? -4 : -6;
  return field.isFull ? -8 : 0;
}

/** Where the contests of one kind are held, one after the other. */
export class Arena<F extends Melee, T extends Contest = Contest> {
  private field?: F;

  constructor(private readonly terms: Terms<F, T>) {
    admit(terms.kind, {
      refuse: (player, ids, level) => {
        const price = level ? -5 : this.entry(player, ids);
        if (typeof price === 'number') return price;
        // While its doors are open he would enter at once.
        return typeof this.held === 'object' && this.present ? crowding(this.present, player) : 0;
      },
      isOpen: () => typeof this.held === 'object',
      enter: (player, troop) => {
        const city = generalOf(player, troop.ids[0])?.nCity ?? 0;
        const before = onField(player);
        const field = this.join(player, city, { ...troop, inspiration: 0 });
        if (typeof field === 'number') {
          terms.lost(player);
          return field;
        }
        // His men's spirit was paid for with the place.
        field.armyOf(player)!.inspiration = troop.inspiration;
        // They have come without him: he may be with others.
        if (before) comeTo(player, before);
        player.push('NET_COMM_SOURCEINFO', suppliesOf(player, city));
        tellOrders(player);
        tellOf(player, terms.kind, '军队已入场', '您预约的军队已经入场，您随时可以入场观战，不耗传音符。');
        return 1;
      },
      hasArmy: (player) => this.hasArmy(player),
      callBack: (player) => {
        const army = this.present?.armyOf(player);
        if (!army || this.present!.takesPart(army)) return [];
        this.leave(player);
        // He may look on from another page.
        terms.lost(player);
        return army.generals.map(({ nId }) => nId);
      },
    });
    // Whoever comes anew looks on no more; an army fights on without its lord.
    arrivals.add((player) => {
      if (this.present?.stopWatching(player)) terms.lost(player);
      this.present?.catchUp(player);
    });
  }

  get present(): F | undefined {
    return this.field?.isOver ? undefined : this.field;
  }

  /** The contest to which lords may come now, or why there is none: -9 it is not its hour, -10 the doors are closed. */
  private get held(): { contest: T; passed: number } | number {
    const held = underWay(this.terms.schedule());
    return !held ? -9 : held.passed >= this.terms.closes ? -10 : held;
  }

  /** The field that takes lords in, with others as strong as asked; or why there is none. */
  gathering(strength = this.terms.common): F | number {
    const { held } = this;
    return typeof held === 'number' ? held : (this.field = this.present ?? this.terms.open(held.contest, held.passed, strength));
  }

  /** What the contest asks that lords can enter next. */
  private entry(player: Player, ids: readonly number[]): Cost | number {
    return this.terms.entry(player, ids, coming(this.terms.schedule(), secondOfDay(), this.terms.closes) ?? {});
  }

  /** Lets a lord in who may enter, and pays for it; or tells why not. */
  join(player: Player, city: number, troop: Troop): F | number {
    const { ids, inspiration } = troop;
    if (typeof this.held === 'number') return this.held;
    const price = this.entry(player, ids);
    if (typeof price === 'number') return price;
    const generals = readyIn(player, city, ids);
    if (isRunning(player, C.PROP_MIANZHANPAI)) return -2;
    if (!generals) return ids.some((id) => generalOf(player, id)?.nArmsNum) ? -5 : -7;
    if (!owns(player, price, city)) return -3;
    const field = this.gathering(strengthOf(sideOf(player, generals)));
    if (typeof field === 'number') return field;
    const refusal = crowding(field, player) || dispirited(player, city, inspiration);
    if (refusal) return refusal;
    const spirit = inspirationPrice(player, city, ids, inspiration);
    if (!pay(player, ids, { ...price, ...spirit, nGold: (price.nGold ?? 0) + (spirit.nGold ?? 0) })) return -84;
    field.enter(player, troop);
    if (this.terms.deed) did(player, this.terms.deed);
    return field;
  }

  /** Whether a lord's army is there. One that has waited for it may come in this moment. */
  hasArmy(player: Player): boolean {
    takeIn(player, this.terms.kind);
    return !!this.present?.armyOf(player);
  }

  /** Lets a lord look on; or tells why not, 0 for want of talismans. His own army he sees at any time, and for nothing. */
  watch(player: Player, talismans: number): F | number {
    if (this.hasArmy(player)) {
      const [field, { page = player }] = [this.present!, player];
      comeTo(player, field.armyOf(player)!);
      later(0, () => field.recount(player, page));
      return field;
    }
    const field = this.gathering();
    if (typeof field === 'number') return field;
    if (!take(player, C.PROP_CHUANYINFU, talismans)) return 0;
    field.watchers.add(player);
    return field;
  }

  /** Whoever goes while lords still gather has not taken part. Later he reads whom he leaves behind. */
  leave(player: Player): boolean {
    const army = this.present?.armyOf(player);
    const gone = army && missing(army.fallen);
    if (gone) tellOf(player, this.terms.kind, '中途退出', gone);
    if (army && this.present!.isGathering && this.terms.deed) did(player, this.terms.deed, -1);
    return this.present?.leave(player) ?? false;
  }

  stopWatching(player: Player): number {
    this.present?.stopWatching(player);
    return 1;
  }
}
