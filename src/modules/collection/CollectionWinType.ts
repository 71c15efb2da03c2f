import type { WinType } from '../../core/UIParam';
import type { CollectionMemoEditWnd } from './views/CollectionMemoEditWnd';

export class CollectionWinType {
  static readonly Collection_Wnd = 1;
  static readonly CollectionMemoEdit_Wnd: WinType<CollectionMemoEditWnd> = 2;
  static readonly Fief_Wnd = 3;
}
