import type { WinType } from '../../core/UIParam';
import type { PracticeScene } from './views/PracticeScene';

export class PracticeWinType {
  static readonly Practice_Scene: WinType<PracticeScene> = 1;
  static readonly Practice_PetWnd = 2;
  static readonly Practice_SKillWnd = 3;
}
