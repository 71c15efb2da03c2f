import { ask } from '../../../models/ask';
import type { RequestName } from '../../../net/messages';
import { ConstantGlobal as C } from '../../../rules/ConstantGlobal';
import { hint } from '../../../ui/alerts/hints';
import { WorldmapMediator } from '../WorldmapMediator';
import { MusterWnd } from './MusterWnd';

/** The request that the army is for, and what else it says. */
interface Purpose {
  event: RequestName;
  param: object;
}

/** Chooses who goes to a battle that is not fought on the map: every mode of battle opens it with the request that it is for. */
export class BattleCampaignWnd extends MusterWnd<Purpose> {
  protected override updateWindow(): void {
    // All who can go may be ticked, as for a war.
    this.begin(C.CAMPAIGN_TYPE_ROB);
  }

  protected override showChoice(): void {
    super.showChoice();
    this.showLeader(this._formation.chosen[0]);
  }

  protected override sum(shares: readonly number[]): number {
    return Math.floor(shares.reduce((sum, share) => sum + share, 0));
  }

  protected override campaign(): void {
    const { chosen } = this._formation;
    if (chosen.some(({ nArmsNum }) => nArmsNum <= 0)) return hint('Dlg_Campaign_onCampaign_12');
    if (!this.isInspirationPaid()) return;
    if (!chosen.length) return hint('Dlg_Campaign_onCampaign_4');
    const { event, param } = this.data;
    const army = { gens: chosen.map(({ nId }) => nId), inspire: this._nInspire, image: chosen[0].nType, secondCityId: WorldmapMediator.secondCityId };
    ask(event, { ...param, ...army });
    this.close();
  }
}
