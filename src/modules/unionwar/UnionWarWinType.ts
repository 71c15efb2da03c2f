import type { WinType } from '../../core/UIParam';
import type { HeadChooseWnd } from './views/HeadChooseWnd';
import type { UnionWarEntranceInfoWnd } from './views/UnionWarEntranceInfoWnd';
import type { UnionWarFieldScene } from './views/UnionWarFieldScene';
import type { UnionWarNpcInfoWnd } from './views/UnionWarNpcInfoWnd';

export class UnionWarWinType {
  static readonly UnionWarMap_Scene = 1;
  static readonly UnionWarNpcInfo_Wnd: WinType<UnionWarNpcInfoWnd> = 2;
  static readonly UnionWarRoom_Scene = 3;
  static readonly UnionWarEntranceInfo_Wnd: WinType<UnionWarEntranceInfoWnd> = 4;
  static readonly UnionWarGen_Wnd = 5;
  static readonly UnionWarNpcChoose_Wnd = 6;
  static readonly UnionWarField_Scene: WinType<UnionWarFieldScene> = 7;
  static readonly UnionWarResult_Wnd = 8;
  static readonly HeadChoose_Wnd: WinType<HeadChooseWnd> = 100;
}
