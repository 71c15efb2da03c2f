import type { WinType } from '../../core/UIParam';
import type { CompeteRecordWnd } from './views/CompeteRecordWnd';
import type { CompeteSpeakWnd } from './views/CompeteSpeakWnd';

export class CompeteWinType {
  static readonly Compete_Scene = 1;
  static readonly Compete_SpeakWnd: WinType<CompeteSpeakWnd> = 2;
  static readonly Compete_RecordWnd: WinType<CompeteRecordWnd> = 3;
}
