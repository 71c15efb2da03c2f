import { NormalWnd } from '../../../core/NormalWnd';
import { GeneralArrModel } from '../../../models/GeneralArrModel';
import { HorseArrModel } from '../../../models/HorseArrModel';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import { joinMatch, MATCH_HORSE } from '../../general/match';
import { HorseDataCache } from '../HorseDataCache';

/** The race of the day, for the horse that the player looked at last, or for one that he still has to choose. */
export class HorseMatchWnd extends NormalWnd {
  declare _lblRider: Label;
  declare _btnJoin: Button;
  declare _btnExist: Button;

  protected override initView(): void {
    super.initView();
    this._btnJoin.on('tap', () => joinMatch(MATCH_HORSE, HorseDataCache.instance.currentGenId, () => this.close()));
    this._btnExist.on('tap', () => this.close());
  }

  protected override updateWindow(): void {
    const general = GeneralArrModel.getGeneralById(HorseDataCache.instance.currentGenId);
    const horse = general && HorseArrModel.getHorseByGen(general.nId);
    this._lblRider.text = horse ? `${general.strName} · ${horse.strName}` : '';
  }
}
