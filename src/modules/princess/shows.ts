/** The girls of a show in their three places, the beauty in the middle. A place can stay empty. */
export function inPlaces<T>(girls: readonly T[], isBeauty: (girl: T) => boolean): (T | undefined)[] {
  const beauty = girls.find(isBeauty);
  const [first, second, third] = girls.filter((girl) => girl !== beauty);
  return beauty ? [first, beauty, second] : [first, second, third];
}
