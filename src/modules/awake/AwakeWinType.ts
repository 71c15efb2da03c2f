/*
 * Numbers the awakening windows; each number's type carries the view class, imported as a type
 * only.
 */
import type { WinType } from '../../core/UIParam';
import type { AwakeAdjutantWnd } from './views/AwakeAdjutantWnd';
import type { AwakeScene } from './views/AwakeScene';

export class AwakeWinType {
  static readonly Awake_Scene: WinType<AwakeScene> = 1;
  static readonly Awake_AdjutantWnd: WinType<AwakeAdjutantWnd> = 2;
}
