import { beasts } from '../../data/beasts.ts';
import { rules } from '../../data/rules/index.ts';
import { beastItem } from '../../data/rules/pet_condition.ts';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import type { TaskRule } from '../../src/rules/records/index.ts';
import { citiesOf, entrust } from '../world/cities.ts';
import { isNew, perPlayer, type Player } from '../world/player.ts';
import { current, timesOf, type Span } from './deeds.ts';
import { earn } from './economy.ts';
import { bag, find } from './estate.ts';
import { horsesOf } from './horses.ts';
import { deliver } from './letters.ts';
import { purseOf } from './purse.ts';
import { talentsIn } from './talents.ts';
import { treasuresOf } from './treasures.ts';
import { allianceOf } from './unions.ts';
import { buildingsOf, heightOf, highestOf, sciencesOf } from './works.ts';

type Test = (player: Player) => boolean;

const built = (type: number, num = 1): Test => (player) => citiesOf(player).some(({ id }) => buildingsOf(player, id).filter((b) => b.type === type && heightOf(b) > 0).length >= num);
const grown = (type: number, level: number): Test => (player) => highestOf(player, type) >= level;
const did = (deed: string, times = 1): Test => (player) => timesOf(player, deed) >= times;

/** What a newcomer is asked to do, by the number of the quest. His city begins with one farm of each kind, a house and a wine bar. */
const FIRST_STEPS: Readonly<Record<number, Test>> = {
  1: built(C.BUILDING_RICE, 2), 2: built(C.BUILDING_WOOD, 2), 3: built(C.BUILDING_IRON, 2), 4: built(C.BUILDING_HOUSE, 2), 5: grown(C.BUILDING_BAR, 2),
  6: did('recruit'), 20: did('hold land'), 21: did('shop'), 22: did('chat'), 7: built(C.BUILDING_CAMP), 8: did('enlist 1', 50), 19: did('train'), 9: did('beat 3'), 10: built(C.BUILDING_RESERACH),
  11: (player) => (find(sciencesOf(player), 'nType', C.SCIENCE_BUILD)?.nLevel ?? 0) > 0,
  12: built(C.BUILDING_MARKET), 13: built(C.BUILDING_STORE), 14: grown(C.BUILDING_CAPTAIN, 5), 15: (player) => !!allianceOf(player), 16: did('buy horse'), 17: did('learn skill'), 18: grown(C.BUILDING_CAPTAIN, 10),
};

/** The first number that a text names: "战胜其他诸侯3次" asks for 3. */
const named = ({ strAim }: TaskRule): number => {
  const [, number, unit] = /(\d+)(万?)/.exec(strAim) ?? [];
  return Number(number) * (unit ? 10000 : 1);
};

interface Kind {
  quests: readonly TaskRule[];
  isDone(player: Player, quest: TaskRule): boolean;
  /** How long a quest and its reward last, until it begins anew. */
  span: Span;
}
const kind = <R extends TaskRule>(quests: readonly R[], isDone: (player: Player, quest: R) => boolean, span: Span = 'ever'): Kind => ({ quests, isDone: isDone as Kind['isDone'], span });
const counted = (quests: readonly TaskRule[], deed: string, span?: Span): Kind => kind(quests, (player, quest) => timesOf(player, deed, span) >= named(quest), span);

const horses = rules.horse_condition.filter(({ nID }) => nID < 900);
const never = (): boolean => false;
/** The first steps; quests for whom a friend has brought. */
const [NEWER, COMMENDED] = [1, 9];
/** The step that ends with a larger town hall. */
const PROMOTION = 14;

/** The quests of each kind, by the numbers that travel. */
const kinds: Readonly<Record<number, Kind>> = {
  1: kind(rules.newer_task, (player, { nID }) => !!FIRST_STEPS[nID]?.(player)),
  2: kind(rules.brain_task, never),
  3: kind(rules.npc_task, (player, { strLevel }) => strLevel.split('_').some((level) => timesOf(player, `beat ${level}`) > 0)),
  4: kind(rules.title_task, (player, { nRepute }) => purseOf(player).repute >= nRepute),
  6: kind(rules.horse_task, (player, { nID }) => horsesOf(player).some(({ nType }) => nType === horses[nID - 1].nID)),
  8: counted(rules.player_task, 'beat lords'),
  9: kind(rules.commended_task, (player, quest) => highestOf(player, C.BUILDING_CAPTAIN) >= named(quest)),
  10: counted(rules.commend_task, 'commend'),
  11: kind(rules.battle_task, (player, { nID }) => timesOf(player, `battle ${nID}`) > 0),
  12: counted(rules.repute_task, 'repute', 'month'),
  13: counted(rules.money_task, 'pay', 'day'),
  14: kind(rules.treasure_task, (player, { strName }) => treasuresOf(player).some(({ nType }) => strName.endsWith(find(rules.prop, 'nType', nType)!.strName))),
  15: kind(rules.battlealliance_task, (player, { nID }) => timesOf(player, `ally battle ${nID}`) > 0),
  16: kind(rules.personnpc_task, (player, { nID }) => timesOf(player, `stage ${nID}`) > 0),
  18: kind(rules.general_task, (player, { nLimit }) => purseOf(player).repute >= nLimit),
  19: counted(rules.month_money_task, 'pay', 'month'),
  20: counted(rules.everyday_score_task, 'points', 'day'),
  21: kind(rules.general_captive_task, (player, { strName }) => timesOf(player, strName) > 0),
  22: kind(rules.pet_task, (player, { nID }) => {
    const beast = beasts[nID - 1];
    return bag(player).has(beastItem(beast)) || citiesOf(player).some(({ id }) => talentsIn(player, 'pet', id).some(({ type }) => type === beast.number));
  }),
};

const stateOf = perPlayer(() => ({
  /** Whose reward was taken. */
  taken: new Set<string>(),
  /** Whose end the player has heard of; nothing before he asks for the first time. */
  told: undefined as Set<string> | undefined,
}));

/** A quest by its kind, number, and the day or month if it begins anew. */
const keyOf = (type: number, id: number): string => `${type} ${id} ${current(kinds[type].span)}`;

/** What a player still has to do of a kind, or to be rewarded for. */
export function questsOf(player: Player, type: number): { id: number; finished: number }[] {
  if (!(type in kinds) || (type === COMMENDED && !timesOf(player, 'be commended'))) return [];
  const { quests, isDone } = kinds[type];
  return quests.filter(({ nID }) => !stateOf(player).taken.has(keyOf(type, nID))).map((quest) => ({ id: quest.nID, finished: Number(isDone(player, quest)) }));
}

const waiting = (player: Player): string[] =>
  Object.keys(kinds).map(Number).flatMap((type) => questsOf(player, type).filter(({ finished }) => finished).map(({ id }) => keyOf(type, id)));

/** The kinds in which a reward waits. */
export const waitingKinds = (player: Player): number[] => [...new Set(waiting(player).map((quest) => parseInt(quest)))];

/** Gives a reward, once. `solved` is for quests whose end only the player can bring about. */
export function reward(player: Player, city: number, type: number, id: number, solved = false): TaskRule | undefined {
  const quest = questsOf(player, type).find((entry) => entry.id === id);
  if (!quest || !(quest.finished || solved)) return undefined;
  stateOf(player).taken.add(keyOf(type, id));
  const rule = find(kinds[type].quests, 'nID', id)!;
  earn(player, { ...rule, gifts: rule.nAward }, city);
  if (type === NEWER && id === PROMOTION) promote(player);
  return rule;
}

/** A lord who governs a city well gets an old one besides, which some have from the beginning. */
function promote(player: Player): void {
  if (!isNew(player)) return;
  const { name } = entrust(player);
  deliver(player, { from: '朝廷', title: `兼领${name}`, text: `${player.nickname}治城有方，特命兼领${name}。城中房舍俱全，只缺武将镇守。请在地图的“城池”中前往，到当地的酒馆招募。`, city: -1 });
}

/** From now on he hears of every quest that ends. Tells whether any has. */
export function listen(player: Player): boolean {
  stateOf(player).told = new Set(waiting(player));
  return stateOf(player).told!.size > 0;
}

/** Tells a player what has ended since he last heard. To be called after whatever he does. */
export function remind(player: Player): void {
  const { told } = stateOf(player);
  const news = told && waiting(player).filter((quest) => !told.has(quest));
  if (!news?.length) return;
  for (const quest of news) told!.add(quest);
  player.push('NET_COMM_NOTIFY_TASK', { nId: Number(news[0].split(' ')[1]) });
}
