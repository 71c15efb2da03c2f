import { NormalWnd } from '../../../core/NormalWnd';
import { EarlymorningModel } from '../../../models/EarlymorningModel';
import type { Reply } from '../../../net/messages';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import type { List } from '../../../platform/controls/List';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import type { Good } from '../../../ui/controls/goods';
import { stockGood } from '../../../ui/controls/stocks';

type Result = Reply<'NET_COMM_EARLYMORNING_EVENT_WAR_FINISH'>;
const SPOILS = ['nRice', 'nWood', 'nIron', 'nGold'] as const;

/** How the attacks went, or that the first one comes. */
function outcomeText(city: string, enemy: string, result?: Result): string {
  if (!result) return sentence('autowar_4', enemy, city);
  const { nResult, nWarNum, nRice, nWood, nIron, nGold, nRepute } = result;
  const attacks = enemy + nWarNum;
  return nResult > 0 ? sentence('autowar_2', city, attacks, nRice, nWood, nIron, nGold) : sentence('autowar_3', city, attacks, Math.abs(nRepute));
}

export class EarlyMorningAutoWarResultWnd extends NormalWnd<{ isFirstWnd: boolean; data?: Result }> {
  declare descTxt: Label;
  declare prizes: List<Good>;
  declare btnKnown: Button;

  protected override initView(): void {
    super.initView();
    this.btnKnown.on('tap', () => this.close());
  }

  protected override updateWindow({ isFirstWnd, data }: { isFirstWnd: boolean; data?: Result }): void {
    const court = EarlymorningModel.instance;
    this.descTxt.text = outcomeText(court.getAutoCityName(), Ini_Rules.ruleEarlymorningAutoWar[court.autowarLevel]?.strNPC ?? '', isFirstWnd ? undefined : data);
    const won = !isFirstWnd && data && data.nResult > 0;
    this.prizes.dataProvider = won ? SPOILS.filter((stock) => data[stock] > 0).map((stock) => stockGood(stock, data[stock])) : [];
  }
}
