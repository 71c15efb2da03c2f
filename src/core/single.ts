type Maker<T> = new () => T;

const ofPage = new Map<Maker<unknown>, unknown>();
const ofLord = new Map<Maker<unknown>, object>();

/** The one object of a class. It lives as long as the page. */
export function onePerPage<T>(type: Maker<T>): T {
  return find(ofPage as Map<Maker<T>, T>, type);
}

/** The one object of a class that keeps something of the lord. It stays the same object, but another lord finds it as new. */
export function onePerLord<T extends object>(type: Maker<T>): T {
  return find(ofLord as Map<Maker<T>, T>, type);
}

/** Of each class that the server tells of anew after each login, the fields that it does not. */
const ofLogin = new Map<Maker<object>, readonly string[]>();

/** The one object of a class that keeps what the server tells after each login. It begins every time as new, but for the fields that last. */
export function onePerLogin<T extends object>(type: Maker<T>, ...lasting: readonly string[]): T {
  if (!ofLogin.has(type)) ofLogin.set(type, lasting);
  return onePerLord(type);
}

/** The player logs in once more. */
export function renewLogin(): void {
  for (const [type, lasting] of ofLogin) {
    const one = onePerLord(type);
    const kept = Object.entries(one).filter(([name]) => lasting.includes(name));
    renew(type);
    Object.assign(one, Object.fromEntries(kept));
  }
}

/** Empties such an object, and fills it as its class does. */
export function renew<T extends object>(type: Maker<T>): void {
  const one = onePerLord(type);
  for (const key of Object.keys(one)) delete one[key as keyof T];
  Object.assign(one, new type());
}

/** Another lord plays on this page. What an object needed of others when it was made is renewed before it. Gives all of them. */
export function renewLord(): Iterable<object> {
  for (const type of ofLord.keys()) renew(type as Maker<object>);
  return ofLord.values();
}

function find<T>(all: Map<Maker<T>, T>, type: Maker<T>): T {
  let one = all.get(type);
  if (!one) all.set(type, (one = new type()));
  return one;
}
