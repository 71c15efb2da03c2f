/** A line of the chat in text markup, and where it is shown. */
export interface ChatLine {
  channel: number;
  content: string;
}

export class ChatDataCache {
  private static _instance?: ChatDataCache;
  static get instance(): ChatDataCache {
    return (this._instance ??= new ChatDataCache());
  }

  /** Milliseconds between two lines of the player. */
  static readonly SPEECH_INTERVAL = 3200;

  static readonly CHANNEL_ALL = 1;
  static readonly CHANNEL_WORLD = 2;
  static readonly CHANNEL_PERSON = 3;
  static readonly CHANNEL_UNION = 4;

  static readonly COLOR_EMERGENCY = '#FF0000';
  static readonly COLOR_NORMAL = '#FFFF00';
  static readonly COLOR_PROGRAM = '#A0D22D';
  static readonly COLOR_CONGRATULATE = '#0099FF';
  static readonly COLOR_EVENTUNION = '#cc66FF';
  static readonly COLOR_WORLD = '#FFA03A';
  static readonly COLOR_UNION = '#00ff51';
  static readonly COLOR_PERSON = '#03cdda';
  static readonly COLOR_BATTLE = '#ff4a79';
  static readonly COLOR_UP = '#7062fe';

  /** Where the player speaks: 0 world, 1 alliance, -1 to one person. */
  typeChannel = 0;
  strTargetName = '';
  /** Whom he spoke to last, oldest first. */
  personList: string[] = [];
  /** Lines that wait for the window to open. */
  chatWndDatas: ChatLine[] = [];
  reconnectedTimes = 0;
  /** The heights that the lines can take; the last one hides them. */
  readonly arrScreen = [
    { topY: -100, height: 100 },
    { topY: -200, height: 200 },
    { topY: -505, height: 505 },
    { topY: 0, height: 0 },
  ];

  updatePersonList(name: string): void {
    if (!this.personList.includes(name)) this.personList = [...this.personList, name].slice(-3);
  }

  clear(): void {
    this.chatWndDatas = [];
  }
}
