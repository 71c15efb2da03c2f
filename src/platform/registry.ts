type Class = abstract new (...args: any[]) => any;

const classes = new Map<string, Class>();
const names = new Map<Class, string>();

/** The build calls this for every exported class. The first name that a class gets stays its name. */
export function registerClass(name: string, type: Class): void {
  if (names.has(type)) return;
  names.set(type, name);
  classes.set(name, type);
}

/** The registered name of a class, or of the class that made an object. */
export function getClassName(value: object): string | undefined {
  return names.get((typeof value === 'function' ? value : value.constructor) as Class);
}

export function getClassByName<T = any>(name: string): (new (...args: any[]) => T) | undefined {
  return classes.get(name) as new (...args: any[]) => T;
}
