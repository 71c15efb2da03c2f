import { getClassByName } from '../../platform/registry';

interface Pool {
  components: object[];
  taken: Set<object>;
  growth: number;
}

/**
 * Lends out display objects that come and go many times, such as arrows and skill effects. Whoever takes one hides it and
 * takes it off its parent before giving it back.
 */
export class ComponentPool {
  private static typeToPool = new Map<string, Pool>();

  /** Fills the pool of a class. A pool that exists keeps its instances; only its growth changes. */
  static initialize(count: number, growth: number, name: string): void {
    const pool = this.typeToPool.get(name);
    if (pool) pool.growth = growth;
    else this.typeToPool.set(name, { components: make(name, count), taken: new Set(), growth });
  }

  /** A free instance, or none when all are taken and the pool does not grow. */
  static getComponent<T extends object>(name: string): T | undefined {
    const pool = this.typeToPool.get(name);
    if (!pool) return undefined;
    const { components, taken } = pool;
    if (taken.size === components.length) components.push(...make(name, pool.growth));
    const free = components.find((component) => !taken.has(component));
    if (free) taken.add(free);
    return free as T | undefined;
  }

  static disposeComponent(component: object, name: string): void {
    this.typeToPool.get(name)?.taken.delete(component);
  }
}

function make(name: string, count: number): object[] {
  const type = getClassByName(name);
  if (!type) throw new Error(`No class is named ${name}`);
  return Array.from({ length: count }, () => new type());
}
