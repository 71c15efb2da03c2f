import { BaseMediator } from '../../core/BaseMediator';
import { PetEventType } from './PetEventType';
import { PetWinType } from './PetWinType';

export class PetMediator extends BaseMediator {
  constructor() {
    super();
    this.bind(PetEventType.OPEN_PET, {
      [PetWinType.Pet_Wnd]: 'PetWnd',
      [PetWinType.Pet_Pot_Wnd]: 'PetPotWnd',
    });
  }
}
