import { onePerPage } from './single';

/** What every floor of the client says to the player in passing: a floating hint. */
export class GlobalMessage {
  static readonly MESSAGE_NORMAL = '0x80FFFFA0';
  static readonly MESSAGE_WARNING = '0x80FFFFA0';

  static getInstance(): GlobalMessage {
    return onePerPage(this);
  }

  /** Draws the hints; the control that does so sets itself here. */
  display?: (text: string, picture?: string) => void;
  /** What is said now explains why the server has refused something. */
  refuses = false;
  /** How often he has been told something so far, be it in a window. */
  told = 0;

  /** The kind is for the reader of the code: all hints look alike. */
  showText(text: string, _kind = GlobalMessage.MESSAGE_NORMAL): void {
    this.told++;
    this.display?.(text);
  }

  /** Of a window that this client does not have yet. */
  showNotOpen(): void {
    this.showText('此功能尚未开放');
  }

  /** Of what the server has refused, when nobody knows why. */
  showRefused(): void {
    this.showText('未能完成，请稍后再试。');
  }

  /** Of what he wants once more before he has heard of the first time. */
  showUnderWay(): void {
    this.showText('正在处理，请稍候。');
  }

  /** Of an answer that cannot be read: what was asked for may have been done. */
  showUnread(): void {
    this.showText('服务器的答复有误，请稍后查看结果。');
  }

  showImg(text: string, picture: string): void {
    this.told++;
    this.display?.(text, picture);
  }
}
