import { BaseMediator } from '../../core/BaseMediator';
import { GodEvilProxy } from './GodEvilProxy';
import { TownEventType } from './TownEventType';
import { TownWinType } from './TownWinType';

export class TownMediator extends BaseMediator {
  constructor() {
    super();
    this.bind(TownEventType.OPEN_TOWN, {
      [TownWinType.TOWN_SCENE]: 'TownScene',
      [TownWinType.GODEVILGENERALWND]: 'GodEvilGeneralWnd',
      [TownWinType.Temple_Scene]: 'TempleScene',
      [TownWinType.NewTown_Scene]: 'NewTownScene',
      [TownWinType.MixStone_Wnd]: 'MixStoneWnd',
      [TownWinType.MixStoneSelect_Wnd]: 'MixStoneSelectWnd',
      [TownWinType.SkillMake_Wnd]: 'SkillMakeWnd',
      [TownWinType.MakeSelect_Wnd]: 'MakeSelectWnd',
      [TownWinType.PetMake_Wnd]: 'PetMakeWnd',
      [TownWinType.SecretMake_Wnd]: 'SecretMakeWnd',
    });
  }

  /** The temple's windows are the town's, too. */
  protected override addEvents(): void {
    void GodEvilProxy.instance;
  }
}
