import { BaseMediator } from '../../core/BaseMediator';
import { GodpetEventType } from './GodpetEventType';
import { GodpetProxy } from './GodpetProxy';
import { GodpetWinType } from './GodpetWinType';

export class GodpetMediator extends BaseMediator {
  constructor() {
    super();
    void GodpetProxy.instance;
    this.bind(GodpetEventType.OPEN_GODPET, { [GodpetWinType.godpet_Wnd]: 'GodPetWnd', [GodpetWinType.godhorse_Wnd]: 'GodHorseWnd' });
  }
}
