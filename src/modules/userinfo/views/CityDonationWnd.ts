import { NormalWnd } from '../../../core/NormalWnd';
import { ask } from '../../../models/ask';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import { sentence } from '../../../rules/LangPack2';
import { hint } from '../../../ui/alerts/hints';
import type { VirtualTextInput } from '../../../ui/controls/VirtualTextInput';
import { alms } from '../cityFacts';

interface Needy {
  cityId: number;
  cityName: string;
  cityPop: number;
  cityRice: number | string;
}

/** Rice for the people, who thank for it with their loyalty. */
export class CityDonationWnd extends NormalWnd<Needy> {
  protected static override readonly css: string = 'd t c window corners sheet silk';
  declare lblIntro: Label;
  declare txtTimes: VirtualTextInput;
  declare lblCostRice: Label;
  declare btnOk: Button;
  declare btnCancel: Button;

  protected override initView(): void {
    super.initView();
    this.txtTimes.on('change', this.showCost, this);
    this.txtTimes.on('enter', this.give, this);
    this.btnOk.on('tap', this.give, this);
    this.btnCancel.on('tap', () => this.close());
  }

  protected override updateWindow({ cityName }: Needy): void {
    this.lblIntro.text = `【${cityName}】${sentence('Dlg_Contribute_lblIntro')}`;
    this.txtTimes.askFor('1');
    this.showCost();
  }

  private get asked(): { times: number; cost: number; refusal?: string } {
    const times = parseInt(this.txtTimes.text, 10);
    return { times, ...alms(times, this._data.cityPop, Number(this._data.cityRice)) };
  }

  private showCost(): void {
    this.lblCostRice.text = this.txtTimes.text && this.asked.cost;
  }

  private give(): void {
    const { times: count, refusal } = this.asked;
    if (refusal) return hint(refusal);
    ask('NET_COMM_CONTRIBUTE', { id: this._data.cityId, count });
    this.close();
  }
}
