import { Ini_Rules } from '../../rules/Ini_Rules';
import { levelPrice } from '../../rules/levelPrice';
import { mapStats } from '../FiveStats';
import { readNumbers } from '../numbers';
import { parsePropObj } from '../parsePropObj';
import { PropDictModel } from '../PropDictModel';
import { UserInfoModel } from '../UserInfoModel';
import { armsByRank, changeExp, endTraining, expOfLevel, knownGeneral, train } from './general';

/** Training for the next level begins: his city pays gold and the bag the items that it holds. Only the current city's gold is known. */
export function upgradeGen(id: number, seconds: number): void {
  const general = knownGeneral(id, seconds);
  if (!general) return;
  const [rule, next] = [Ini_Rules.ruleGeneralDict[general.nType], Ini_Rules.ruleGenExpDict[general.nLevel + 1]];
  if (!readNumbers(`rule of general type ${general.nType}`, rule, 'nUpgrade', 'nLengend') || !readNumbers(`rule of level ${general.nLevel + 1}`, next, 'nGold')) return;
  const { gold, items } = levelPrice(rule!, next!);
  if (general.nCity === UserInfoModel.objCity.nId) UserInfoModel.objCity.sourceReduce(0, 0, 0, gold);
  for (const item of items) {
    const price = parsePropObj(item);
    if (price) PropDictModel.propReduce(price.type, price.num);
  }
  general.nState = 1;
  train(general, seconds);
}

/** The training is done: the next level, with all that it adds. */
export function upgradeComplete(id: number, experience: number): void {
  const general = knownGeneral(id, experience);
  if (!general) return;
  const level = general.nLevel + 1;
  const what = `rule of general type ${general.nType}`;
  const rule = Ini_Rules.ruleGeneralDict[general.nType];
  const growth = readNumbers(what, rule, 'nForceAdd', 'nWitAdd', 'nPowerAdd', 'nCommAdd', 'nSpeedAdd');
  const starGrowth = readNumbers(what, rule, 'nStarForce', 'nStarWit', 'nStarPower', 'nStarCommand', 'nStarSpeed');
  const limits = readNumbers(what, rule, 'nTopLv', 'nUpgrade');
  if (!growth || !starGrowth || !limits || !Ini_Rules.ruleGenExpDict[level]) return;

  if (general.nState === 1) general.nState = 0;
  general.nArmsMax += armsByRank(level, general.nTitleLevel) - armsByRank(general.nLevel, general.nTitleLevel);
  general.nLevel = level;
  general.grow(mapStats(growth, (add, i) => Math.floor(Math.floor(add) * general.practiceRate + general.nStar * starGrowth[i])));
  endTraining(general);
  general.nExp = general.nServerExp = experience;
  const [topLevel, factor] = limits;
  if (level !== Math.floor(topLevel)) general.nTotalExp = expOfLevel(level + 1) * factor;
}

/** The server says that the training lasts so many seconds more. */
export function upgradeFail(id: number, seconds: number): void {
  const general = knownGeneral(id, seconds);
  if (general?.strEndTime) train(general, seconds);
}

export function speedUpGen(id: number, seconds: number): void {
  const general = knownGeneral(id, seconds);
  if (general) train(general, seconds);
}

/** An item gave experience; in training it saves twice as many seconds. */
export function addExpBall(id: number, experience: number): void {
  const general = knownGeneral(id, experience);
  if (!general) return;
  changeExp(general, experience - general.nExp);
  general.nServerExp = experience;
}

/** Training is given up. Of its price only the first item comes back. */
export function cancelUpGen(id: number, experience: number): void {
  const general = knownGeneral(id, experience);
  if (!general) return;
  general.nState = 0;
  endTraining(general);
  general.nExp = general.nServerExp = experience;
  const item = parsePropObj(Ini_Rules.ruleGenExpDict[general.nLevel + 1]?.nProp);
  if (item) PropDictModel.propIncrease(item.type, item.num);
}

/** A title, a skill or a pet was paid with experience. */
export function skillUpgradeResult(id: number, experience: number, seconds: number): void {
  const general = knownGeneral(id, experience, seconds);
  if (!general) return;
  if (general.strEndTime) train(general, seconds);
  else general.nExp = experience;
  general.nServerExp = experience;
}
