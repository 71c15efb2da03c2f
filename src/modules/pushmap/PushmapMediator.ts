import { BaseMediator } from '../../core/BaseMediator';
import { PushmapEventType } from './PushmapEventType';
import { PushmapWinType } from './PushmapWinType';

export class PushmapMediator extends BaseMediator {
  private static _instance?: PushmapMediator;
  static get instance(): PushmapMediator {
    return (this._instance ??= new PushmapMediator());
  }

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
