/**
 * In the page: all that the lord owns is gone while a window stands open. Tells what it says and offers as before, but
 * would not if it were opened now; an open window that is opened again fills itself anew.
 */
export async function recount({ event, type, view, data }: { event: string; type: number; view: string; data: unknown }): Promise<string[]> {
  const { classOf } = window as any;
  const [user, bag, bus] = [classOf('UserInfoModel'), classOf('PropDictModel'), classOf('GEventDispatcher').instance];
  const wait = (ms: number): Promise<void> => new Promise((done) => setTimeout(done, ms));
  /** Numbers with their inks, but for those of a clock, and what is off. */
  const look = (): string[] =>
    [...document.querySelectorAll<HTMLElement>(`[data-view="${view}"] *`)].filter((part) => part.checkVisibility({ visibilityProperty: true })).flatMap((part) => {
      const numbers = [...part.childNodes].map((node) => (node.nodeType === Node.TEXT_NODE ? node.textContent : '')).join('').replace(/\d+((:\d\d)+|小时|分|秒)/g, '').match(/\d+/g);
      const isOff = part.matches(':disabled');
      return isOff || numbers ? [`${part.closest<HTMLElement>('[data-part]')?.dataset.part}: ${isOff ? 'off' : numbers!.join()} ${getComputedStyle(part).color}`] : [];
    });

  const [purse, goods, items] = [{ ...user }, { ...user.objCity }, { ...bag.dictProp }];
  for (const item of Object.keys(items)) bag.propReduce(Number(item), items[item]);
  Object.assign(user, { nMoney: 0, nPresent: 0, nFieldMark: 0 });
  Object.assign(user.objCity, { nRice: 0, nWood: 0, nIron: 0, nGold: 0 });
  for (const news of ['NET_COMM_SOURCEINFO_REPLAY', 'refresh_money']) bus.dispatchEvent(news);
  await wait(50);
  const open = look();
  classOf('WndUtils').openByEvent(event, type, data);
  const looks: string[][] = [];
  let stale = open;
  // What it asks the server for comes a moment later; seconds that are counted down have changed once more by then.
  while (stale.length && looks.length < 25) {
    await wait(50);
    looks.push(look());
    stale = open.filter((line) => !looks.at(-1)!.includes(line));
  }
  const partOf = (line: string): string => line.split(':')[0];
  const moving = looks.at(-1)?.filter((line) => !looks[0].includes(line)).map(partOf) ?? [];

  const { nMoney, nPresent, nFieldMark } = purse;
  const { nRice, nWood, nIron, nGold } = goods;
  Object.assign(user, { nMoney, nPresent, nFieldMark });
  Object.assign(user.objCity, { nRice, nWood, nIron, nGold });
  for (const item of Object.keys(items)) bag.propIncrease(Number(item), items[item]);
  return stale.filter((line) => !moving.includes(partOf(line))).map((line) => `${view} still says ${line}`);
}
