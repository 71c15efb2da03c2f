import type { BaseMediator } from '../core/BaseMediator';
import { renewLord } from '../core/single';
import { TimerManager } from '../core/TimerManager';
import { reportFailure } from '../platform/failure';
import { readReplies } from './replies';

/** Where several modules hear the same event, they hear it in this order. Modules that are not named come last. */
const order = `
  UserInfo NewerGuide Build Operator General Inside Shop Prop Science Fish Horse Army Material Skill Task Market Equip Award
  Treasure Trade Jewel Outside JewelTower Help Pet Union Town Report Fight HorseEquip WingEquip Adjutant Unique Worldmap Mail
  Friend Collection Rank Chat Browse Locker Domin Vein Field Compete Battle KingCity Firstcharge Godbeast Godpet Heji Evil
  Liandan Practice FreeFight EarlyMorning TunTian GodSkill Welcome Escort City Princess Pvp Zhengba Order Worldcompete
  Pushmap Awake Newer UnionWar Keyboard
`.trim().split(/\s+/).map((name) => `${name}Mediator`);
const rank = (name: string): number => (order.includes(name) ? order.indexOf(name) : order.length);

const files = import.meta.glob<Record<string, { instance: BaseMediator }>>('../modules/*/*Mediator.ts', { eager: true });
const proxies = Object.assign({}, ...Object.values(import.meta.glob('../modules/*/*Proxy.ts', { eager: true }))) as Record<string, { instance?: unknown }>;

/** Starts every module: its mediator, and the proxy that takes in the server's replies. One that fails is reported, and the others go on without it. */
export class AllMediator {
  static readonly all: BaseMediator[] = [];

  static registerAllMediator(): void {
    readReplies();
    const mediators = Object.values(files).flatMap(Object.entries<{ instance: BaseMediator }>);
    for (const [name, mediator] of mediators.sort(([a], [b]) => rank(a) - rank(b))) {
      try {
        const { instance } = mediator;
        instance.init();
        void proxies[name.replace('Mediator', 'Proxy')]?.instance;
        this.all.push(instance);
      } catch (error) {
        reportFailure(`the start of ${name}`, this, error);
      }
    }
  }

  /** Another lord plays on this page. What the former one still waited for does not concern him. */
  static clearCacheData(): void {
    for (const one of renewLord()) TimerManager.instance.clearAllTimer(one);
    for (const mediator of this.all) mediator.clearCacheData();
  }
}
