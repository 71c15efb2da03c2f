import type { WinType } from '../../core/UIParam';
import type { FieldRankWnd } from './views/FieldRankWnd';

export class FieldWinType {
  static readonly Field_Scene = 1;
  static readonly Field_RankWnd: WinType<FieldRankWnd> = 2;
}
