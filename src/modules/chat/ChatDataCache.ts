import { onePerLord } from '../../core/single';
import { LangChat } from '../../rules/LangChat';
import { ChatIconFlagType } from '../../ui/utils/ChatIconFlagType';

/** What a player says, and to whom: all the world, his alliance or one person. */
export interface Voice {
  way: 'world' | 'union' | 'person';
  name: string;
  /** Clean already. */
  text: string;
  title?: string;
  /** Said by the player himself; to one person, the name is that person's. */
  own?: boolean;
}

/** A line of the chat in text markup, and where it is shown. */
export interface ChatLine {
  channel: number;
  content: string;
  /** What kind of news it is shows by its colour, whatever its pieces have. */
  color?: string;
  /** Who says it, where it is not the realm. */
  voice?: Voice;
  /** What the chat itself says, as plain text. */
  note?: string;
}

/** The names of the faces: 00 to 05, 10 to 15 and so on. */
const FACES = `24 25 26 27 28 29  _ 1 2 3 3_1 30  4 5 6 7 8 31  9 10 11 12 13 32  14 15 16 17 18 33  19 20 21 22 23 34  35 36 37 38 39 40`
  .split(/ +/).map((key, i) => [`${Math.floor(i / 6)}${i % 6}`, key === '_' ? 'chatFace' : `chatFace_${key}`]);

export class ChatDataCache {
  static get instance(): ChatDataCache {
    return onePerLord(this);
  }

  /** Milliseconds between two lines of the player. */
  static readonly SPEECH_INTERVAL = 3200;

  /** So often the chat tries to come back by itself. */
  static readonly MOST_ATTEMPTS = 3;

  static readonly MOST_LINES = 51;

  /** Who has less repute is not heard by the world, and writes no letters. */
  static readonly LEAST_REPUTE = 50_000;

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
  /** What the realm has to say every few minutes. */
  rolling: readonly string[] = [];
  reconnectedTimes = 0;
  private _iconMap?: Map<string, string>;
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

  /** The names of the faces, by "f" and their two digits. */
  get iconMap(): Map<string, string> {
    return (this._iconMap ??= new Map(FACES.map(([code, key]) => [ChatIconFlagType.FACE + code, LangChat.sentence(key)])));
  }

  /** Nothing for a code without a face. */
  faceName(code: string): string | undefined {
    return this.iconMap.get(ChatIconFlagType.FACE + code);
  }

  /** Lets a line wait for the window, which shows no more than the newest of each channel. */
  keep(line: ChatLine): void {
    const same = this.chatWndDatas.filter(({ channel }) => channel === line.channel);
    if (same.length >= ChatDataCache.MOST_LINES) this.chatWndDatas.splice(this.chatWndDatas.indexOf(same[0]), 1);
    this.chatWndDatas.push(line);
  }

  clear(): void {
    this.chatWndDatas = [];
  }
}
