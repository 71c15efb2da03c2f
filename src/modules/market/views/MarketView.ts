import { ask } from '../../../models/ask';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import type { Picture } from '../../../platform/controls/Picture';
import { Component } from '../../../platform/display/Component';
import { sentence } from '../../../rules/LangPack2';
import { Alert } from '../../../ui/alerts/Alert';
import { hint } from '../../../ui/alerts/hints';
import type { VirtualTextInput } from '../../../ui/controls/VirtualTextInput';
import { BOUGHT, goldFor, mostIngots, SOLD, type Good } from '../deals';

const NAMES: Readonly<Record<Good, string>> = { nGold: 'source_1', nRice: 'source_2', nWood: 'source_3', nIron: 'source_4' };
const nameOf = (good: Good): string => sentence(NAMES[good]);

/** A good: its price, what is given for it or of it, and what that brings. */
export class WareRow extends Component {
  declare image: Picture;
  declare name: Label;
  declare price: Label;
  declare given: VirtualTextInput;
  declare gained: Label;
  /** How much the player gives. */
  get amount(): number {
    return Number(this.given.text);
  }
}

/** What both sides of the market have in common: rows of wares, a sum, a question. */
abstract class MarketView<G extends Good> extends Component {
  declare lblTotal: Label;
  declare btnDeal: Button;
  protected abstract readonly goods: readonly G[];
  total = 0;

  protected override childrenCreated(): void {
    for (const good of this.goods) {
      const row = this.row(good);
      row.create();
      row.image.source = `ware_${good.slice(1).toLowerCase()}`;
      row.name.text = row.given.hint = nameOf(good);
      row.price.text = this.priceOf(good);
      row.given.on('change', this.count, this).on('enter', this.deal, this);
    }
    this.btnDeal.on('tap', this.deal, this);
  }

  protected row(good: G): WareRow {
    return this.partNamed<WareRow>(good);
  }

  refreshView(): void {
    this.create();
    for (const good of this.goods) this.row(good).given.text = '0';
    this.count();
  }

  /** Cuts back what is too much, and says what the rest brings. */
  private count(): void {
    this.total = 0;
    for (const good of this.goods) {
      const row = this.row(good);
      const most = this.most(good);
      if (row.amount > most) row.given.text = String(most);
      const gained = this.gain(good, row.amount);
      row.gained.text = gained;
      this.total += this.share(row.amount, gained);
    }
    this.lblTotal.text = this.total || '';
    this.emit('change');
  }

  /** The amounts that the question is about are those that are dealt with, whatever the fields say later. */
  private deal(): void {
    const amounts = Object.fromEntries(this.goods.map((good) => [good, this.row(good).amount])) as Record<G, number>;
    const refusal = this.refusal(amounts);
    if (refusal) return hint(refusal);
    Alert.confirm(sentence(this.question), () => this.request(amounts));
  }

  protected abstract readonly question: string;
  protected abstract priceOf(good: G): string;
  protected abstract most(good: G): number;
  protected abstract gain(good: G, amount: number): number;
  /** What a row adds to the sum. */
  protected abstract share(given: number, gained: number): number;
  protected abstract refusal(amounts: Record<G, number>): string | undefined;
  protected abstract request(amounts: Record<G, number>): void;
}

/** Ingots for goods. */
export class MarketBuyView extends MarketView<Good> {
  protected readonly goods = ['nRice', 'nWood', 'nIron', 'nGold'] as const;
  protected readonly question = 'Widget_MarketBuy_onBuy';
  protected priceOf = (good: Good): string => `1${sentence('command_40')}=${BOUGHT[good]}`;
  protected most = mostIngots;
  protected gain = (good: Good, ingots: number): number => ingots * BOUGHT[good];
  protected share = (ingots: number): number => ingots;
  protected refusal = (): string | undefined => (this.total > UserInfoModel.nMoney ? 'Dlg_Shop_onBuy' : undefined);

  protected request(ingots: Record<Good, number>): void {
    const [nRice, nWood, nIron, nGold] = this.goods.map((good) => this.gain(good, ingots[good]));
    ask('NET_COMM_MARKETBUY', { nRice, nWood, nIron, nGold });
  }
}

type Ware = keyof typeof SOLD;

/** Goods for gold. */
export class MarketSaleView extends MarketView<Ware> {
  protected readonly goods = ['nRice', 'nWood', 'nIron'] as const;
  protected readonly question = 'Widget_MarketSell_onSell_1';
  protected priceOf = (good: Ware): string => `${Math.floor(1 / SOLD[good])}${nameOf(good)}=1${nameOf('nGold')}`;
  protected most = (good: Ware): number => Math.min(999999999, Math.max(0, Math.floor(UserInfoModel.objCity[good])));
  protected gain = goldFor;
  protected share = (_given: number, gold: number): number => gold;
  protected refusal = (amounts: Record<Ware, number>): string | undefined => (this.goods.some((good) => amounts[good] > UserInfoModel.objCity[good]) ? 'Widget_MarketSell_onSell' : undefined);
  protected request = (amounts: Record<Ware, number>): void => ask('NET_COMM_MARKETSELL', amounts);
}
