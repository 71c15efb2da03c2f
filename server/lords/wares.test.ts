/*
 * Checks shop goods against their own Chinese descriptions: a table pairs patterns for the text
 * with proofs, and the first pattern that matches decides which proof a new Buyer runs. Most
 * proofs take a figure, use the item through a network command and compare the change with the
 * number caught from the text. The tests after that cover refusals, lasting costumes, daily
 * limits, finds by chance and resale prices. Date is faked and stands still, so figures taken
 * before and after are of one moment, and passTime moves the game on where a test needs it.
 */
import { expect, test, vi } from 'vitest';
import { rules } from '../../data/rules';
import { cellAt, cellId } from '../../src/rules/cells';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal';
import { Buyer, ridden, saved, talentOf, worn } from '../testing/buyer';
import { newLord } from '../testing/lords';
import { fight } from '../war/battle';
import { sideOf } from '../war/fighters';
import { attack, marchesOf } from '../war/marches';
import { moraleOf } from '../war/morale';
import { ordersOf } from '../war/orders';
import { refuse } from '../war/refusals';
import { reportsOf } from '../war/reports';
import { scouted } from '../war/scouts';
import { wildArmy } from '../war/wild';
import { citiesOf } from '../world/cities';
import { now, passTime } from '../world/clock';
import { allPlaces } from '../world/map';
import { cardOf, returnGifts } from './cards';
import { outputOf, stockOf } from './economy';
import { gain } from './equipment';
import { bag, effectsOf, find, generalsOf, give, left } from './estate';
import { STATS, type Gear } from './gear';
import { gainHorsePiece } from './harness';
import { gainHorse, horsesOf } from './horses';
import { practiceOf, UPGRADE } from './practice';
import { purseOf } from './purse';
import { talentsIn } from './talents';
import { offersOf } from './tavern';
import { uniquesOf } from './uniques';
import { buildingsOf } from './works';

// No second passes between a deed and the look at what it has brought.
vi.useFakeTimers({ toFake: ['Date'] });

/**
 * The Chinese words of the descriptions lead to the field names that outputs and stocks share.
 */
const GOODS = { 粮食: 'nRice', 木材: 'nWood', 铁锭: 'nIron', 黄金: 'nGold' } as const;
/**
 * The result follows the order of GOODS and not that of the text, so lists made from the same text
 * can be compared place by place.
 */
const goodsIn = (text: string) => (Object.keys(GOODS) as (keyof typeof GOODS)[]).filter((good) => text.includes(good)).map((good) => GOODS[good]);
/**
 * The text must begin with its number, or the second match is null and this throws. Only a number
 * followed by 小时内 counts as hours, anything else as days: "8小时内" gives 8, "7天内" gives 24 * 7 =
 * 168.
 */
const hoursIn = (text: string): number => (/^(\d+)小时内/.exec(text) ? 1 : 24) * Number(/^(\d+)/.exec(text)![1]);
const named = (name: string): number => find(rules.prop, 'strName', name)!.nType;

/** What is said of a thing, and what proves it. */
const proofs: readonly (readonly [about: RegExp, proof: (buyer: Buyer, found: RegExpExecArray) => unknown])[] = [
  [/内有(\d+)[个张颗](.+)。/, (b, [, num, name]) => {
    // The bag must already hold some of what is inside. Without an entry the difference would be
    // NaN, which equals no number, and the proof would fail.
    const before = bag(b.lord).get(named(name))!;
    b.ask('NET_COMM_SHOPBUYPROP', { type: b.item, num: 1, paytype: 1 });
    return bag(b.lord).get(named(name))! - before === Number(num);
  }],
  // What runs for a while
  [/：.*内，(.+)产量提升50%/, (b, [text, which]) => {
    const outputs = () => goodsIn(which).map((good) => outputOf(b.lord, b.city)[good].total);
    // An effect that already runs would be part of the figure before, and the rise would not show.
    effectsOf(b.lord).clear();
    const before = outputs();
    // Only the land's share of the output is raised, so it is kept apart from the total and read
    // before the item is used. A share of 101 must add 50, since the half is rounded down.
    const land = goodsIn(which).map((good) => (outputOf(b.lord, b.city)[good] as { land: number }).land);
    const isUsed = b.pays('NET_COMM_PROPUSE_DELAYTYPE', { type: b.item });
    // Three effects may have been started, depending on the goods named. Those with no time left
    // come out as 0 and are dropped, so only running ones are held against the promised end.
    const ends = [14, 15, 16].map((book) => left(effectsOf(b.lord).get(book) ?? 0)).filter(Boolean);
    // hoursIn wants the digits first, so the name and the colon are cut off. For "8小时内" every
    // running effect must have 28800 seconds left.
    return isUsed && outputs().every((output, i) => output - before[i] === Math.floor(land[i] / 2)) && ends.every((end) => end === 3600 * hoursIn(text.slice(text.indexOf('：') + 1)));
  }],
  [/：.*黄金税收提升50%/, (b) => {
    effectsOf(b.lord).clear();
    const before = outputOf(b.lord, b.city).nGold.total;
    // The ratio may be off by less than 0.01, because the totals need not divide evenly.
    return b.runs(24) && Math.abs(outputOf(b.lord, b.city).nGold.total / before - 1.5) < 0.01;
  }],
  [/：(\d+.*)，(?:全军|攻城时|守城时)(攻击力|防御力)提升(\d+)%/, (b, [text, time, what, percent]) =>
    b.runs(hoursIn(time)) && b.raises(what === '攻击力' ? 'nForce' : 'nCommand', { town: text.includes('攻城') ? 'storm' : text.includes('守城') ? 'hold' : undefined }) === Number(percent)],
  [/出征时使用，.*(攻击力|智力)提升(\d+)%/, (b, [, what, percent]) => b.raises(what === '攻击力' ? 'nForce' : 'nWit', { schemes: [b.item], town: 'storm' }) === Number(percent)],
  [/：(\d+.*)，士兵回复率提升(\d+)%/, (b, [, time, percent]) => {
    effectsOf(b.lord).clear();
    const before = b.lose().healed;
    // The text's percentage is taken as points added to the rate and not as a factor: with 20 in
    // the text, a rate of 30 must become 50.
    return b.runs(hoursIn(time)) && Math.round(b.lose().healed - before) === Number(percent);
  }],
  [/：(\d+.*)，军队行军速度提升/, (b, [, time]) => {
    const away = citiesOf(newLord())[0].id + 200;
    // Sends a march only to learn how long its way takes. The generals are then set free and the
    // march is dropped, so that the second call can send the same generals over the same distance.
    const leg = (): number => {
      const march = b.march(away);
      for (const id of march.generals) find(generalsOf(b.lord), 'nId', id)!.nState = 0;
      marchesOf(b.lord).clear();
      return march.leg;
    };
    effectsOf(b.lord).clear();
    const before = leg();
    return b.runs(hoursIn(time)) && leg() < before;
  }],
  [/双倍经验/, (b) => {
    const before = b.lose().learnt;
    return b.runs(4) && b.lose().learnt === 2 * before;
  }],
  [/双倍声望/, (b) => {
    // The chance is fixed at 0.5, so that two fights against the same enemy differ by nothing but
    // the item.
    const repute = (enemy: number): number => Number(fight(sideOf(b.lord, generalsOf(b.lord)), wildArmy('', enemy), { chance: () => 0.5 }).battle[3][3]);
    const [won, lost] = [1, 41].map(repute);
    // Only gains are doubled. A victory worth 10 must bring 20, while a defeat that costs 5 must
    // still cost 5. The signs are checked first, as two zeros would satisfy the comparison too.
    return won > 0 && lost < 0 && b.runs(4) && repute(1) === 2 * won && repute(41) === lost;
  }],
  [/：(\d+天)内增加经验、战力和建筑队列/, (b, [, time]) => {
    effectsOf(b.lord).clear();
    // Both figures have to be taken before the card starts, because the later ones are measured
    // against them.
    const [orders, learnt] = [ordersOf(b.lord).all, b.lose().learnt];
    const { fExp, fAttack, nQueue, nNPCCount } = find(rules.vip, 'nType', b.item)!;
    const isOn = b.runs(hoursIn(time)) && cardOf(b.lord)?.nType === b.item && nQueue > 0 && ordersOf(b.lord).all - orders === nNPCCount;
    // fExp and fAttack are fractions: 0.1 makes 200 points of experience 220, and has to raise the
    // force by 10 percent.
    return isOn && b.lose().learnt === Math.floor(learnt * (1 + fExp)) && b.raises('nForce') === Math.round(100 * fAttack);
  }],
  [/：(\d+.*)，(其他玩家不能|您(的分城)?与其他玩家不能互相)攻打/, (b, { input: text, 1: time, 2: how }) => {
    const [other, [main, branch]] = [newLord(), citiesOf(b.lord)];
    const target = text.includes('分城') ? branch.id : main.id;
    // The target must be open to attack at first, or the refusal afterwards would prove nothing
    // about the item.
    const isOpen = refuse(other, citiesOf(other)[0].id, target, []) === 0;
    // Code -3 turns the stranger away from the protected city, and -2 turns away the protected
    // lord himself. The second must appear exactly when the text says 互相 or the item's number is
    // below 100, so a ban in both directions that the text doesn't mention fails as well.
    return isOpen && b.runs(hoursIn(time)) && refuse(other, citiesOf(other)[0].id, target, []) === -3 && (refuse(b.lord, target, citiesOf(other)[0].id, []) === -2) === (how.includes('互相') || b.item < 100);
  }],
  [/免除令/, (b) => (effectsOf(b.lord).set(C.PROP_MIANZHANPAI, now() + 99), b.pays('NET_COMM_PROPUSE_REFIRE') && !effectsOf(b.lord).has(C.PROP_MIANZHANPAI))],
  [/：(\d+.*)，敌人侦察时会?(高估|看不到)/, (b, [, time, how]) => {
    // Everything from the goods heading on is cut away, so that stocks aren't counted as soldiers.
    // What remains is added up from the numbers at the line ends: lines ending in " 300" and "
    // 200" give 500.
    const men = (): number => [...scouted(b.city).split('<b>物资')[0].matchAll(/ (\d+)$/gm)].reduce((sum, [, num]) => sum + Number(num), 0);
    const before = men();
    // An overestimate must exceed the true report. Hidden troops must read 0, and that counts only
    // if there were some to be seen before.
    return b.runs(hoursIn(time)) && (how === '高估' ? men() > before : men() === 0 && before > 0);
  }],
  [/敌人不能掠夺/, (b) => {
    // Without soldiers the city can't beat the robber off, so that an empty haul comes from the
    // item and not from a lost fight.
    for (const general of generalsOf(b.lord)) general.nArmsNum = 0;
    const robber = new Buyer(0);
    const isOn = b.runs(8);
    const march = robber.march(b.city);
    // The march needs its whole leg to arrive, and the 61 seconds more let the clock run past the
    // fight before the haul is read.
    passTime(march.leg + 61);
    return isOn && march.back && Object.values(march.goods).every((amount) => amount === 0);
  }],
  [/城池之间调兵立即到达/, (b) => {
    const [, { id }] = citiesOf(b.lord);
    return b.runs(b.item === C.PROP_DIAOBINGQIANJIANG ? 24 : 720) && b.march(id, C.CAMPAIGN_TYPE_DISPATCH).leg === 1;
  }],
  // What is done at once
  [/：获得(?:(\d+)万(.+)|(.+)各(\d+)万)。/, (b, [, one, good, several, each]) => {
    // A copy is needed, since the comparison below reads the stock again after the item has
    // changed it.
    const before = { ...stockOf(b.lord, b.city) };
    // 万 is ten thousand, so "50万" becomes 500000. Either the single good or the list has matched,
    // and the number of the other alternative is undefined.
    const amount = 1e4 * Number(one ?? each);
    // A difference of less than 100000 from the promised amount is let through, so 500000 may show
    // up as anything between 400001 and 599999.
    return b.pays('NET_COMM_PROPUSE_RESPACK', { type: b.item }) && goodsIn(good ?? several).every((kind) => Math.abs(stockOf(b.lord, b.city)[kind] - before[kind] - amount) < 1e5);
  }],
  [/1亿资源打包/, (b) => b.pays('NET_COMM_RESOURCE_PACK', { type: b.item })],
  [/当天增加(\d+)个讨伐令/, (b, [, more]) => {
    const before = ordersOf(b.lord).left;
    return b.pays('NET_COMM_PROPUSE_ADDNPCCAMPAIGN', { type: b.item }) && ordersOf(b.lord).left - before === Number(more);
  }],
  [/城池外观(永久)?变为/, (b, [, isForEver]) => {
    const [city] = citiesOf(b.lord);
    const wear = (): number => (b.pays('NET_COMM_PROPUSE_SKIN', { type: b.item }) ? city.costume!.until - now() : 0);
    const month = 30 * 86400;
    // Wearing a costume for a month again adds to the time that is left: 2592000 seconds after the
    // first, 5184000 after the second. A lasting one ends at Infinity, from which now() can be
    // subtracted without changing it.
    return isForEver ? wear() === Infinity && city.costume!.number > 0 : wear() === month && wear() === 2 * month && city.costume!.number > 0;
  }],
  [/八卦阵|探马/, (b) => {
    const { id } = attack(b.lord, C.CAMPAIGN_TYPE_NPC, wildArmy('黄巾', 3), b.city + 5, b.city, 1000);
    // The count of items is read after the hostile march has set out and before it is answered, so
    // only the use of this one item may lower it.
    const before = [b.held, reportsOf(b.lord).length];
    b.ask(b.item === C.PROP_TANMA ? 'NET_COMM_PROPUSE_ENEMYINFO' : 'NET_COMM_PROPUSE_WITHDRAW', { id });
    // One piece must be gone in either case. The scout has to bring a new report besides.
    return b.held === before[0] - 1 && (b.item !== C.PROP_TANMA || reportsOf(b.lord).length > before[1]);
  }],
  [/敌人看不到来袭/, (b) => {
    const host = newLord();
    b.march(citiesOf(host)[0].id, C.CAMPAIGN_TYPE_ROB, { schemes: [b.item] });
    return marchesOf(host).size === 0;
  }],
  [/千里眼/, (b) => {
    const before = reportsOf(b.lord).length;
    return b.pays('NET_COMM_PROPUSE_SPYCITIES', { spyCity: citiesOf(newLord())[0].id }) && reportsOf(b.lord).length > before;
  }],
  [/立即召回/, (b) => {
    const march = b.march(citiesOf(newLord())[0].id);
    // The march must be on its way back with no time left, so a mere turn for home isn't enough.
    return b.pays('NET_COMM_PROPUSE_USERNPCCAMPAIGN', { type: b.item }) && march.back && left(march.end) === 0;
  }],

  // What shortens a work, mends or strengthens
  [/：(.+?)(?:的剩余)?时间(?:减半|减少.*?(\d+)小时)/, (b, [, what, hours]) => (hours ? saved(b, what) === Math.min(3600 * Number(hours), 1e6) : Math.abs(saved(b, what) - 5e5) <= 1)],
  [/立即获得100万经验/, (b) => {
    const before = b.general.nExp;
    return b.pays('NET_COMM_GENERAL_EXPBALL', { genId: b.general.nId, propType: b.item, propNum: 1 }) && b.general.nExp - before === 1e6;
  }],
  [/修复一件(武将|坐骑)装备的耐久度(，并提高)?/, (b, [, whose, isGolden]) => {
    const piece = whose === '武将' ? worn(b) : ridden(b);
    const isMended = whose === '武将' ? b.pays('NET_COMM_EQUIPMENTREPAIR', { equipId: piece.nId, propType: b.item }) : b.pays('NET_COMM_HORSEEQUIP_REPAIR', { id: piece.nId, prop: b.item });
    // An ordinary tool must leave the greatest durability at 9 or below, and only one whose text
    // promises more may lift it. The last comparison therefore fails in both directions.
    return isMended && piece.nEnduring > 1 && piece.nDurMax > 9 === !!isGolden;
  }],
  [/镶嵌后，(..)\+(\d+)/, (b, [, stat, bonus]) => {
    // Kinds count from 1 in the order of this list: 武力 is 1 and 敏捷 is 5. The same number finds a
    // fitting piece and, less one, the field in STATS.
    const kind = ['武力', '智力', '体力', '防御', '敏捷'].indexOf(stat) + 1;
    const pieceFor = (table: readonly { nKind: number; nType: number }[]): number => find(table, 'nKind', kind)!.nType;
    // Stones numbered below 9600 go into a general's equipment and raise the stat of their kind.
    // The others go into horse equipment, where the gain is looked for in nForce whatever the
    // kind.
    const [piece, name, raised] = b.item < 9600 ? [worn(b, pieceFor(rules.equip)), 'NET_COMM_EQUIP_TAKE_STONE', STATS[kind - 1]] as const : [ridden(b, pieceFor(rules.horse_equip)), 'NET_COMM_HORSE_EQUIP_TAKE_STONE', 'nForce'] as const;
    const valueOf = (gear: Gear): number => gear[raised] ?? 0;
    const before = valueOf(piece);
    return b.pays(name, { equipId: piece.nId, stoneType: b.item }) && valueOf(piece) - before === Number(bonus);
  }],
  [/每级攻击力提升(\d)%/, (b, [, percent]) => {
    const force = (): number => moraleOf(b.lord, b.general, {})[0];
    b.ask('NET_COMM_SHOPBUYPROP', { type: b.item, num: 1, paytype: 1 });
    const [attacks, kills] = b.ask('NET_COMM_UNIQUE_INFO').arr.filter(({ nGenId }: { nGenId: number }) => nGenId === b.general.nId);
    // A place must be empty before the new skill can be put there. Items above 812 take the second
    // place, that of the skill that kills, and the others the first.
    b.ask('NET_COMM_UNIQUE_TIEOFF', { genId: b.general.nId, skillId: (b.item > 812 ? kills : attacks).nSkillId });
    // Measured with the place empty, so that the difference is the whole gift of the new skill and
    // not its lead over the old one.
    const before = force();
    // The bought skill was added to the bag first and the one taken off came after it, so the new
    // one is last but one. Buying after the removal would turn this round.
    b.ask('NET_COMM_UNIQUE_TIEUP', { genId: b.general.nId, skillId: uniquesOf(b.lord).at(-2)!.id });
    return force() - before === Number(percent);
  }],
  [/^(?!.*(阵列|卷轴)).*(发动时|无法反击|攻击力提升|防御力提升|闪避率提升|攻守皆提升|恢复.*士兵)/, (b) => {
    // The skill goes to place 0, so a general is needed who has none yet in this city.
    const [free] = generalsOf(b.lord).filter(({ nId }) => !talentsIn(b.lord, 'skill', b.city).some(({ general }) => general === nId));
    return b.pays('NET_COMM_SKILL_TIEUP', { genId: free.nId, propType: b.item, pos: 0 }) && sideOf(b.lord, [free]).generals[0].skills!.includes(Number(find(rules.prop, 'nType', b.item)!.nOutput));
  }],

  // What lies in boxes, and what is found
  [/打开可获得若干属性宝石/, (b) => b.pays('NET_COMM_ATTR_STONE_BAG_OPEN', { type: b.item })],
  [/打开可?获得|里面装着什么/, (b) => b.pays('NET_COMM_PROPUSE_BOXTYPE', { type: b.item })],
  [/藏宝图(\d)/, (b, [, series]) => Math.floor((b.ask('NET_COMM_TREASURE_OPEN', { type: b.item }).nProp - 8001) / 100) === Number(series) - 1],
  [/鉴定未知珍宝(\d)/, (b, [, series]) => b.pays('NET_COMM_TREASURE_APPRECIATE', { type: 7917 + 100 * Number(series) })],
  [/鉴定未知(宝石|钻石)/, (b) => b.pays('NET_COMM_STONE_APPRECIATE', { type: b.item - 1 })],
  [/阶神秘装备/, (b) => b.pays('NET_COMM_PROPUSE_KEY', { type: 1999 - (b.item - 242) })],
  [/驯马高手/, (b) => b.pays('NET_COMM_HORSEEQUIPPROP_KEY', { type: 1901 })],

  // What is needed for something
  [/君主头像/, (b) => b.pays('NET_COMM_CHANGEUSERHEAD', { pic: 2, sex: 0 })],
  [/君主的名字/, (b) => b.pays('NET_COMM_PLAYERRENAME', { name: `${b.lord.nickname}公` })],
  [/武将的名字/, (b) => b.pays('NET_COMM_GENERALRENAME', { genId: b.general.nId, name: '子龙' })],
  [/坐骑的名字/, (b) => b.pays('NET_COMM_HORSE_RENAME', { id: horsesOf(b.lord)[0].nId, name: '白龙' })],
  [/城池的名字/, (b) => b.pays('NET_COMM_CITYRENAME', { name: '新城' })],
  [/探听珍宝/, (b) => b.pays('NET_COMM_TREASURE_SEARCH', { type: 8001 })],
  [/酒馆(立即来一批|来的武将中必有名将)/, (b, [, who]) => {
    const isCalled = b.pays('NET_COMM_WINEBARPROPREFRESH', { id: b.item });
    // A general counts as famous when his price is above 200000, and one among those present is
    // enough.
    return isCalled && (who === '立即来一批' || offersOf(b.lord).present.some(({ nType }) => find(rules.general_condition, 'nID', nType)!.nMoney > 200000));
  }],
  [/在商会购买装备/, (b) => b.pays('NET_COMM_TRADE_EQUIP_BUY', { order: b.ask('NET_COMM_TRADE_EQUIP_LIST', { page: 1 }).arr[0].nId })],
  // The fish may bring another rod.
  [/钓鱼/, (b) => {
    b.ask('NET_COMM_GARDENFISHINGEXBEGIN');
    const before = b.held;
    // The catch may be a rod of the same kind, which makes up for the one used. The count then
    // doesn't fall, so that catch is accepted as well.
    return b.ask('NET_COMM_GARDENFISHINGEXEND').nSubType === b.item || b.held < before;
  }],
  [/赠送珍宝/, (b) => b.pays('NET_COMM_PROP_MAIL_SEND', { nType: 7075, name: newLord().nickname })],
  [/觉醒/, (b) => b.pays('NET_COMM_GENERAL_AWAKE', { genId: b.general.nId })],
  [/召唤兽升级/, (b) => b.pays('NET_COMM_PET_UPGRADE', talentOf(b, 'pet'))],
  [/合成指南书/, (b) => b.pays('NET_COMM_EQUIPMENTTOBLEND', { material: 5301, nNum: 1 })],
  [/炼化装备时/, (b) => {
    const [main, sub] = [gain(b.lord, 1105), gain(b.lord, 1112)];
    const before = b.held;
    b.ask('NET_COMM_EQUIPMENTMIX', { main: main.nId, sub: sub.nId, prop: b.item });
    // Whether the mixing succeeds isn't asked; the proof is that the item has been used up.
    return b.held < before;
  }],
  [/三[份件]可合成/, (b) => b.pays('NET_COMM_EQUIPMENTTOBLEND', { material: b.item, nNum: 1 })],
  [/制造1级/, (b) => b.pays('NET_COMM_EQUIPMENTTOMAKEUP', { book: b.item })],
  [/升级装备和翅膀/, (b) => b.pays('NET_COMM_EQUIPMENT_UPGRADE', { equipId: worn(b).nId })],
  [/卸下已绑定/, (b) => b.pays('NET_COMM_EQUIPMENTTIEOFF', { equipId: worn(b, rules.equip.find(({ nBind }) => nBind)!.nType).nId })],
  [/武将装备上开孔/, (b) => b.pays('NET_COMM_EQUIP_HOLE', { equipId: worn(b).nId })],
  [/坐骑装备上开孔/, (b) => b.pays('NET_COMM_HORSE_EQUIP_HOLE', { equipId: ridden(b).nId })],
  [/卸除(武将|坐骑)装备上的/, (b, [, whose]) => {
    const [name, stone, { nId: equipId }] = whose === '武将' ? ['EQUIP', 9101, worn(b)] as const : ['HORSE_EQUIP', 9601, ridden(b)] as const;
    // A stone is set first, so that there is one to take out.
    b.ask(`NET_COMM_${name}_TAKE_STONE`, { equipId, stoneType: stone });
    return b.pays(`NET_COMM_${name}_TAKEOFF_STONE`, { equipId, stoneType: stone });
  }],
  [/马市立即来/, (b) => b.pays('NET_COMM_HORSEMARKET_PROPREFRESH', { prop: b.item })],
  [/坐骑服用后/, (b) => b.pays('NET_COMM_HORSE_DRINKWATER', { horseId: horsesOf(b.lord)[2].nId, prop: b.item })],
  [/更换一批武将技/, (b) => b.pays('NET_COMM_SKILLHOUSE_PROPREFRESH')],
  [/全城武将的(武将技|召唤兽)立即恢复/, (b, [, what]) => {
    // One talent of each kind is made to rest for another 999 seconds, so that either item has
    // something to end.
    for (const kind of ['skill', 'pet'] as const) talentsIn(b.lord, kind, b.city)[0].rested = now() + 999;
    return b.pays(what === '武将技' ? 'NET_COMM_SKILL_UNCOLD' : 'NET_COMM_PET_UNCOLD');
  }],
  [/遗忘一个技能/, (b) => b.pays('NET_COMM_SKILL_TIEOFF', talentOf(b, 'skill'))],
  [/取下一个技能/, (b) => b.pays('NET_COMM_SKILL_TAKEOFF', talentOf(b, 'skill'))],
  [/遗忘一只召唤兽/, (b) => b.pays('NET_COMM_PET_TIEOFF', talentOf(b, 'pet'))],
  [/取下一只召唤兽/, (b) => b.pays('NET_COMM_PET_TAKEOFF', talentOf(b, 'pet'))],
  [/开启第二个(技能|召唤兽)栏/, (b, [, what]) => {
    Object.assign(b.general, { nSkillHole: 0, nPetHole: 0 });
    return b.pays(what === '技能' ? 'NET_COMM_GENERAL_SKILL_HOLE' : 'NET_COMM_GENERAL_PET_HOLE', { genId: b.general.nId });
  }],
  [/合成(修罗|攻击|闪避)/, (b, [, what]) => b.pays('NET_COMM_SKILL_MIX', { id: { 修罗: 7005, 攻击: 7007, 闪避: 7013 }[what]!, num: 1 })],
  [/可多进行3个建筑任务/, (b) => b.runs(24)],
  [/迁移到指定的空地/, (b) => b.pays('NET_COMM_CITYMOVE', { xPos: b.item, yPos: 7, propType: b.item })],
  [/设为主城/, (b) => b.pays('NET_COMM_PROPUSE_SETMAINCITY', { city: citiesOf(b.lord)[1].id })],
  [/搬迁一座建筑/, (b) => b.pays('NET_COMM_BUILDING_EXCHANGE', { nDBId: buildingsOf(b.lord, b.city)[1].id, nPose: 3 })],
  [/飞升为(神|魔)将/, (b, [, what]) => {
    for (const general of generalsOf(b.lord)) Object.assign(general, { nLevel: 90, nArmsNum: 0 });
    // Not every general need be fit to rise. They are tried in turn, and some() stops at the first
    // that is accepted, so one item is enough.
    return generalsOf(b.lord).some(({ nId: genId }) => b.pays(what === '神' ? 'NET_COMM_GENERAL_REBORN' : 'NET_COMM_GENERAL_DEMON', { genId }));
  }],
  [/仙兽飞升/, (b) => {
    const pet = talentOf(b, 'pet');
    const { nType, nTopLV } = rules.pet_condition.find(({ nFlyType }) => nFlyType)!;
    // The pet is turned into a kind that can fly and put at that kind's top level, which the
    // request then finds in the same place.
    Object.assign(talentsIn(b.lord, 'pet', b.city)[0], { type: nType, level: nTopLV });
    return b.pays('NET_COMM_PET_FLY', pet);
  }],
  [/修仙和淬体/, (b) => {
    find(practiceOf(b.lord), 'nGid', b.general.nId)!.nCuitiNum = 2;
    return b.pays('NET_COMM_PRACTICE_CUITI', { nGenId: b.general.nId });
  }],
  [/保护藏宝阁/, (b) => b.pays('NET_COMM_TREASURE_LOCKON', { type: 8001, lock: b.item })],
  [/打通.*穴位/, (b) => rules.channel.some(({ nProp }) => nProp._ === b.item)],
  [/与装备合成.*铜人/, (b) => [1, 2, 3, 4, 5].some((kind) => b.pays('NET_COMM_VEIN_PROPACTIVE', { id: gain(b.lord, 1000 * kind + 110).nId, prop: b.item }))],
];

/** Ropes are tried on the field of the alliances. */
const ELSEWHERE: readonly number[] = [C.PROP_KUNXIANSHENG];

// The order of the table matters, because a text may fit several patterns and only the first one's
// proof is run. Name and description are joined by "：", so patterns that begin with it look at the
// start of the description. Goods that match no pattern count as faults, so a new item in the shop
// needs an entry. Each item gets its own Buyer, which keeps effects from spilling over.
test('each thing that the shop sells does what its text says', () => {
  const faults = rules.prop.filter(({ nType, nCanBuy }) => nCanBuy && !ELSEWHERE.includes(nType)).filter(({ nType, strName, strIntro }) => {
    const found = proofs.map(([about, proof]) => [about.exec(`${strName}：${strIntro}`), proof] as const).find(([text]) => text);
    return !found?.[1](new Buyer(nType), found[0]!);
  });
  expect(faults.map(({ strName, strIntro }) => `${strName}：${strIntro}`)).toEqual([]);
});

test.each([
  ['a month\'s golden card while a year\'s runs', C.PROP_JINYUEKA, 'NET_COMM_PROPUSE_DELAYVIP', C.PROP_JINNIANKA, -45],
  ['a costume that the city wears for ever', C.PROP_OUSHICHENGBAO2, 'NET_COMM_PROPUSE_SKIN', C.PROP_OUSHICHENGBAO2, -2],
] as const)('nobody pays for what would be lost: %s', (_, item, name, before, nResult) => {
  const b = new Buyer(item);
  effectsOf(b.lord).clear();
  b.ask(name, { type: before });
  const held = b.held;
  // The entries are copied, since the map itself would change along with a wrongly accepted item
  // and the comparison would then hold.
  const running = [...effectsOf(b.lord)];
  expect(b.ask(name, { type: item }).nResult).toBe(nResult);
  expect([b.held, [...effectsOf(b.lord)]]).toEqual([held, running]);
});

test('a city\'s lasting costume shows again when one for thirty days is over', () => {
  const b = new Buyer(C.PROP_OUSHICHENGBAO2);
  // Gives the answer to the request together with the picture that the map shows for the city's
  // cell, so that what other players see is tested too.
  const wear = (type: number): [result: number, picture: number] => {
    const { nResult } = b.ask('NET_COMM_PROPUSE_SKIN', { type });
    const [xPos, yPos] = cellAt(b.city);
    return [nResult, b.ask('NET_COMM_MAPDATA', { xPos, yPos }).arrayCell.find((cell: { xPos: number; yPos: number }) => cell.xPos === xPos && cell.yPos === yPos).nFacade];
  };
  // The lasting costume shows picture 1, then the one for thirty days covers it with 8. Putting on
  // the lasting one again is refused with -2, as the city still owns it underneath, and the
  // picture stays 8.
  expect([wear(b.item), wear(C.PROP_GANGTIECHENG), wear(b.item)]).toEqual([[1, 1], [1, 8], [-2, 8]]);
  passTime(30 * 86400);
  // The picture is back at 1 although nothing was put on, and the lasting costume is still refused
  // as already owned.
  expect(wear(b.item)).toEqual([-2, 1]);
  citiesOf(b.lord)[0].king = 2;
  // With king set, the city refuses a costume with -1, and its picture doesn't change.
  expect(wear(C.PROP_GANGTIECHENG)).toEqual([-1, 1]);
});

test('a golden card returns gift money once on every day', () => {
  const b = new Buyer(C.PROP_JINZHOUKA);
  const returned = (): number => {
    const { gifts } = purseOf(b.lord);
    for (let i = 0; i < 2; i++) returnGifts(b.lord);
    return purseOf(b.lord).gifts - gifts;
  };
  effectsOf(b.lord).clear();
  const without = returned();
  b.ask('NET_COMM_PROPUSE_DELAYVIP', { type: b.item });
  // The comma lets a day go by before the second amount is taken. Both entries are worked out from
  // left to right, so the first belongs to the day before.
  const [first, second] = [returned(), (passTime(86400), returned())];
  expect([without, first > 0, second]).toEqual([0, true, first]);
});

test('a general may take ten small pills of speed on every day', () => {
  const b = new Buyer(C.LIANDAN_XSD);
  effectsOf(b.lord).clear();
  const take = (num: number): boolean => {
    // The work is set running again with its end far off before every try, so that a refusal comes
    // from the daily count and not from work that is already done.
    Object.assign(find(practiceOf(b.lord), 'nGid', b.general.nId)!, { nStatus: UPGRADE, end: now() + 1e6 });
    return b.pays('NET_COMM_PRACTICE_UPGRADE_ACC', { nGenId: b.general.nId, prop: b.item, num });
  };
  // Nine are taken, two more would make 11 and are refused as a whole, one fills the ten, and the
  // next is one too many. A refused request uses up nothing of the allowance.
  const today = [take(9), take(2), take(1), take(1)];
  passTime(86400);
  expect([today, take(10)]).toEqual([[true, false, true, false], true]);
});

test('whatever can be identified is found somewhere: in red boxes, and where treasure maps lead', () => {
  const b = new Buyer(C.PROP_HONGLIHE);
  // Three hundred requests of ten boxes each use up exactly 3000.
  give(b.lord, b.item, 3000);
  const maps = rules.prop.filter(({ strName }) => strName.startsWith('藏宝图')).map(({ nType }) => nType);
  const lowest = rules.prop.filter(({ strName, strIntro }) => strName.startsWith('未知') || strIntro.startsWith('一阶神秘装备，')).map(({ nType }) => nType);
  // Whatever the bag held at the start is removed, so that an entry found later must come from a
  // box or a map.
  for (const type of lowest) bag(b.lord).delete(type);
  for (let i = 0; i < 300; i++) b.ask('NET_COMM_10BOXESUSE', { type: b.item });
  for (const type of maps) for (let i = 0; i < 300; i++) b.ask('NET_COMM_TREASURE_OPEN', { type });
  expect(lowest.filter((type) => !bag(b.lord).has(type))).toEqual([]);
  // The fixed number guards the filter above: if the names changed and it matched nothing, the
  // list of missing things would be empty as well.
  expect(lowest.length).toBe(19);
});

test('a gift bag that beaten wild forces leave can be bought once', () => {
  const b = new Buyer(0);
  effectsOf(b.lord).clear();
  // The low value settles the draws during the march in favour of a gift bag. It is undone before
  // the purchase, which runs with real chance again.
  const chance = vi.spyOn(Math, 'random').mockReturnValue(0.01);
  const { x, y } = allPlaces().find(({ npc }) => npc === 3)!;
  passTime(b.march(cellId(x, y)).leg + 61);
  chance.mockRestore();
  // The effects were cleared before the march, so the first key left is taken as the type of the
  // bag on offer.
  const [type] = effectsOf(b.lord).keys();
  const buy = () => b.ask('NET_COMM_BUY_GIFT_BAG_PROP', { type, num: 1, payType: 1 });
  expect([buy(), buy()]).toMatchObject([{ nResult: 1, arr: expect.arrayContaining([expect.anything()]) }, { nResult: -1 }]);
});

test('nothing that is bought for ingots sells for more than it cost', () => {
  // What the shop doesn't sell costs Infinity, which drops such pieces from the list below.
  const price = (type: number): number => find(rules.store_prop, 'nType', type)?.nMoney ?? Infinity;
  const certificate = find(rules.prop, 'strName', '交易包')!.nPrice / 10;
  // The equipment master makes the simpler pieces for an ingot each; rare skills are cheapest on the market.
  const pieces = [...rules.equip, ...rules.horse_equip].map(({ nType, nLevel }) => [nType, nLevel <= 40 ? 1 : price(nType)] as const).filter(([, cost]) => cost < Infinity);
  // Goods with an nKind cost what the shop asks. The others cost their market price and the
  // certificates needed: at 50 ingots, with 5 certificates of 2 ingots each, that makes 60.
  const rarities = new Buyer(0).ask('NET_COMM_PROP_TRADE_INFO', { page: 1 }).arr.map(({ nPtype, nKind, nMoney }: Record<string, number>) =>
    [nPtype, nKind ? price(nPtype) : nMoney + certificate * C.TRADE_TREASURE_COST[nPtype]!]) as [number, number][];
  const sellers = [...pieces, ...rarities].map(([type, cost]) => {
    const b = new Buyer(type);
    // The lowest whole price that would bring a profit: a cost of 1 is offered at 2, and 12.5 at
    // 13. If nobody pays this, there is no gain to be had.
    const money = Math.floor(cost) + 1;
    const isHorse = C.TRADE_GODHORSE_LIST.includes(type);
    const nPropID = isHorse ? gainHorse(b.lord, type) : 0;
    if (find(rules.equip, 'nType', type)) b.ask('NET_COMM_TRADE_EQUIP_ORDER', { equip: gain(b.lord, type).nId, type: 0, money });
    else if (find(rules.horse_equip, 'nType', type)) b.ask('NET_COMM_TRADE_EQUIP_ORDER', { equip: gainHorsePiece(b.lord, type).nId, type: 1, money });
    else b.ask('NET_COMM_PROP_SELL_TRADE', { nType: type, num: 1, money, nKind: Number(isHorse), nPropID });
    // The purse is read after the offer has been made, so only what comes in from a sale counts as
    // growth.
    return { b, type, ingots: purseOf(b.lord).ingots };
  });
  passTime(1000);
  // Makes sure that the market's goods were among those tried, since an empty list would pass the
  // last check unnoticed.
  expect(rarities.length).toBe(4);
  expect(sellers.filter(({ b, ingots }) => purseOf(b.lord).ingots > ingots).map(({ type }) => type)).toEqual([]);
});
