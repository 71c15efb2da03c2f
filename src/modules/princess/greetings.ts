import type { PrincessModel } from '../../models/PrincessModel';
import { Ini_Rules } from '../../rules/Ini_Rules';
import type { RuleRecords } from '../../rules/records';

/** Those who keep the household. Princesses have higher types. */
export const [HOST_SHOWS, HOST_JEWELS, HOST_PRINCESSES, HOST_CHILDREN] = [2401, 2402, 2403, 2404];

/** A message with the type of who says it. */
type Greeting = RuleRecords['princess_msg'] & { figure: number };

/** What can be said to the player when he comes: by the keepers who have something for him, and a word by each princess. */
export function greetings({ princessInfoArr, childInfoArr }: Pick<PrincessModel, 'princessInfoArr' | 'childInfoArr'>): Greeting[] {
  const all = Object.values(Ini_Rules.rulePrincessMsgDic).flatMap((message): Greeting[] => (message ? [{ ...message, figure: 2400 + Number(message.strNpc) }] : []));
  const hosts = !princessInfoArr.length ? [301] : childInfoArr.length ? [301, 302, 303, 304] : [301, 302, 303];
  return [
    ...all.filter(({ nId }) => hosts.includes(nId)),
    ...princessInfoArr.flatMap(({ type }) => {
      const own = all.filter(({ figure }) => figure === type);
      return own.length ? [own[Math.floor(Math.random() * own.length)]] : [];
    }),
  ];
}
