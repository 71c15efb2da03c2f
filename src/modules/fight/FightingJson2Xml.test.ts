import { beforeEach, expect, it, test } from 'vitest';
import { UserInfoModel } from '../../models/UserInfoModel';
import { FightDataCache } from './FightDataCache';
import { FightingJson2Xml } from './FightingJson2Xml';

const { GetXMLFormat } = FightingJson2Xml;

/** Two attackers, 11 and 12, against three defenders, 21 to 23. */
const battle = ({ players = "['刘备','张角']", bouts = '', guan = "'0_3','123'" } = {}): string => `[${players},
  [[['关羽','2','1000','11','40','8','5','1',${guan}],['张飞','3','900','12','38','9','0','2','2','0','0']],
   [['张宝','1','800','21','20','72','0','1','0_0'],['张梁','1','700','22','20','73','0','5','0'],['波才','1','600','23','20','74','0','9','0']]],
  [[],[${bouts}]],[1,'0',0,12,'-5.5','0','铁剑','0','0',7]]`.replaceAll("'", '"');
const bout = (text: string) => GetXMLFormat(battle({ bouts: text }))[0].battleReport[0];

beforeEach(() => void (UserInfoModel.strNickName = '刘备'));

it('reads who fights, and how it ends', () => {
  const [fight] = GetXMLFormat(battle({ players: "['刘备','s2_刘备',7,8,'1,2','0,1']" }));
  expect(fight.attPlayer).toEqual({ name: '刘备', head: 7, tiger: 1, dragon: 1, owner: true });
  expect(fight.defPlayer).toEqual({ name: 's2_刘备', head: 8, tiger: 0, dragon: 0, owner: false });
  expect(fight.attacker).toMatchObject([
    { name: '关羽', dir: 1, tId: 2, total: 1000, currNum: 1000, id: 11, lev: 40, genId: 8, horseId: 5, pos: 1, assistNum: '0', awakeLevel: '3', practiceLevel: 12, practiceStatus: 3, petType: 34 },
    { id: 12, assistNum: '2', awakeLevel: '', practiceLevel: 0, practiceStatus: 0, petType: 0 },
  ]);
  expect(fight.defender.map(({ id, dir, pos }) => [id, dir, pos])).toEqual([[21, -1, 1], [22, -1, 5], [23, -1, 9]]);
  expect(fight.battleResult).toEqual({ result: 1, attHarm: 0, defHarm: 0, attCredit: 12, defCredit: -5.5, attProp: '0', defProp: '铁剑', leader: '0', horse: '0', treasure: 7 });
});

test.each([
  ['刘备', '张角', 'att'], ['张角', 's1_刘备', 'def'], ['s1_刘备', 's2_刘备', 'def'], ['刘备', '刘备', 'def'], ['张角', '曹操', undefined],
])('%s against %s: the player is %s', (attacker, defender, own) => {
  const [{ attPlayer, defPlayer }] = GetXMLFormat(battle({ players: `['${attacker}','${defender}']` }));
  expect([attPlayer.owner, defPlayer.owner]).toEqual([own === 'att', own === 'def']);
});

it('takes one battle or several, with a kind that names them or without', () => {
  const cache = FightDataCache.instance;
  const read = (text: string, keep?: boolean) => [GetXMLFormat(text, keep).length, cache.currentType];
  expect(read(`[[2600],${battle()}]`)).toEqual([1, 2600]);
  expect(read(battle())).toEqual([1, 2600]);
  expect(read(`[[300],${battle()}]`, true)).toEqual([1, 2600]);
  expect(read(`[${battle()},${battle()}]`)).toEqual([2, 0]);
  for (const text of ['', '7', '[]', '[[2003]]', battle().slice(0, -90), '[[2003],[["a","b"],[]]]']) expect(() => GetXMLFormat(text), text).toThrow();
});

test.each<[what: string, text: string, report: object]>([
  ['a strike and its answer', '[[0],[11,21],[[11,0,0],[21,0,0]],[[21,300],[11,50]]]',
    { round: 2, attkId: 11, defendId: 21, attHarm: 300, defHarm: 50, attSkill: 0, attSkillHead: '8', defSkillHead: '72', attGodSkill: 0, defendId2: '' }],
  ['dodges', '[[0],[21,12],[[12,18,4],[21,5,30]],[]]', { attHarm: -1, defHarm: -1, attSkill: 5, attParam: 30, defSkill: 18, defParam: 4 }],
  ['fire, and a horse that strikes', '[[0],[11,21],[[11,67,0,6],[21,0,0]],[[21,300],[11,50],[22,120],[23,80]]]',
    { attHarm: 300, defendId2: '22', attHarm2: '120', attHorseSkill: 6, attHorseTarget: 23, attHorseHarm: 80 }],
  ['a horse that misses', '[[0],[11,21],[[11,67,0,6],[21,0,0]],[[21,300],[23,0]]]', { defendId2: '23', attHarm2: '0', attHorseSkill: 6, attHorseTarget: 0 }],
  ['fire answered with ice: each side has its own losses', '[[0],[11,21],[[11,66,0],[21,65,0]],[[21,9],[11,8],[12,7],[22,6],[23,5]]]',
    { defendId2: '22,23', attHarm2: '6,5', attId2: '12', defHarm2: '7' }],
  ['ice in the answer alone', '[[0],[11,21],[[11,1,0],[21,68,0]],[[21,9],[11,8],[12,7]]]', { defendId2: '', attId2: '12', defHarm2: '7' }],
  ['a joint attack', "[[0],[11,21],[[11,0,0],[21,0,0],[3,2,'[11L, 12L]','[21L, 22L]']],[[21,9],[11,0]]]", { hejiType: 3, attGens: '11,12', onGens: '21,22', defHarm: 0 }],
  ['an awakened strike', '[[0],[11,21],[[11,0,0],[21,0,0],[7,0]],[[21,9],[11,0],[22,4]]]', { hejiType: 7, attGens: '', defendId2: '22', attHarm2: '4' }],
  ['an awakened strike answered with ice', '[[0],[11,21],[[11,0,0],[21,65,0],[7,0]],[[21,9],[11,0],[22,4],[12,7]]]', { defendId2: '22', attHarm2: '4', attId2: '12', defHarm2: '7' }],
  ['a beast', '[[1],[11,21,22,11],[[11,13],[21,1],[22,0],[11,0]],[[21,-1],[22,200],[11,40]]]',
    { attkId: 11, defendId: 0, attGodSkill: 13, attGodHead: '8', godTargets: '21,22,11', defGodSkill: '1,0,0', attGodParam: '-1,200,40' }],
])('%s', (_, text, report) => expect(bout(text)).toMatchObject(report));
