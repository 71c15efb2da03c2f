import { PropDictModel } from '../../models/PropDictModel';
import { UserInfoModel } from '../../models/UserInfoModel';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { sentence } from '../../rules/LangPack2';
import { Alert } from './Alert';
import { hint } from './hints';

const DRAWS = 10;

/**
 * Ten draws take ten of an item, and ingots for those that are lacking. `question` is asked where nothing is lacking;
 * `draw` runs ten times when the player agrees.
 */
export const askTenDraws = (type: number, question: string, draw: () => void): void => askForTen(type, question, () => {
  for (let i = 0; i < DRAWS; i++) draw();
});

/** The same where one request stands for all ten. */
export function askForTen(type: number, question: string, go: () => void): void {
  const { text, money } = tenDraws(type, question);
  const draw = (): void => (UserInfoModel.nMoney < money ? hint('godhorse_3') : go());
  Alert.confirm(text, draw, { title: sentence('Dlg_PropConsume_onPropClick_1') });
}

/** What is asked, and the ingots that it costs. */
function tenDraws(type: number, question: string): { text: string; money: number } {
  const held = PropDictModel.bHavePorpNumByType(type);
  const { strName = '', nPrice = 0 } = Ini_Rules.rulePropDict[type] ?? {};
  if (held >= DRAWS) return { text: question, money: 0 };
  const money = Math.floor(Number(nPrice)) * (DRAWS - held);
  return { text: sentence('ten_cost_6', strName, held ? `${held}${strName}，${money}` : money), money };
}
