import type { WinType } from '../../core/UIParam';
import type { FreeFightIntroWnd } from './views/FreeFightIntroWnd';
import type { FreeFightSoulPetWnd } from './views/FreeFightSoulPetWnd';

export class FreeFightWinType {
  static readonly FreeFight_Scene = 1;
  static readonly FreeFight_IntroWnd: WinType<FreeFightIntroWnd> = 2;
  static readonly FreeFight_FairyWnd = 3;
  static readonly FreeFight_SoulPetWnd: WinType<FreeFightSoulPetWnd> = 4;
  static readonly FreeFight_SoulPetListWnd = 5;
  static readonly FreeFight_ResultWnd = 6;
  static readonly FreeFight_ChooseHeadWnd = 7;
  static readonly FreeFight_PetWnd = 8;
}
