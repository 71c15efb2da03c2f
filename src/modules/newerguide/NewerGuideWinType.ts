import type { WinType } from '../../core/UIParam';
import type { NewerGuideTalkWin } from './views/NewerGuideTalkWin';

export class NewerGuideWinType {
  static readonly TALK_WIN: WinType<NewerGuideTalkWin> = 1;
}
