import { BaseMediator } from '../../core/BaseMediator';
import { PushmapEventType } from './PushmapEventType';
import { PushmapWinType } from './PushmapWinType';

export class PushmapMediator extends BaseMediator {
  constructor() {
    super();
    const views = {
      [PushmapWinType.Pushmap_Scene]: 'PushmapScene',
      [PushmapWinType.Pushmap_FieldScene]: 'PushmapFieldScene',
      [PushmapWinType.Pushmap_ResultWnd]: 'PushmapResultWnd',
      [PushmapWinType.Pushmap_IntroWnd]: 'PushmapIntroWnd',
    };
    this.bind(PushmapEventType.OPEN_PUSHMAP, views, 'pushmapResGroup');
  }
}
