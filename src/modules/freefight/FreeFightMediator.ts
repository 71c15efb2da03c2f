import { BaseMediator } from '../../core/BaseMediator';
import { GameLoop } from '../../models/GameLoop';
import { followEntry } from '../compete/leaveContest';
import { OperatorDefine } from '../operator/OperatorDefine';
import { FreeFightEventType } from './FreeFightEventType';
import { FreeFightModel } from './FreeFightModel';
import { FreeFightWinType as Wnd } from './FreeFightWinType';

export class FreeFightMediator extends BaseMediator {
  constructor() {
    super();
    this.bind(FreeFightEventType.OPEN_FREEFIGHT, {
      [Wnd.FreeFight_Scene]: 'FreeFightScene',
      [Wnd.FreeFight_IntroWnd]: 'FreeFightIntroWnd',
      [Wnd.FreeFight_FairyWnd]: 'FreeFightFairyWnd',
      [Wnd.FreeFight_SoulPetWnd]: 'FreeFightSoulPetWnd',
      [Wnd.FreeFight_SoulPetListWnd]: 'FreeFightSoulPetListWnd',
      [Wnd.FreeFight_ResultWnd]: 'FreeFightResultWnd',
      [Wnd.FreeFight_ChooseHeadWnd]: 'FreeFightChooseHeadWnd',
      [Wnd.FreeFight_PetWnd]: 'FreeFightPetWnd',
    });
  }

  protected override addEvents(): void {
    followEntry('NET_COMM_FREEFIGHT_JOIN', 'NET_COMM_FREEFIGHT_LEAVE', () => false);
    GameLoop.openContests.set(OperatorDefine.button.btnLingshou, (now) => FreeFightModel.instance.checkFreeFightTime(now));
  }
}
