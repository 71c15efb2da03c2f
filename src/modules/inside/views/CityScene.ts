import { WndOpenUtils } from '../../../core/WndOpenUtils';
import { UserInfoModel } from '../../../models/UserInfoModel';
import { onPhone } from '../../../platform/host';
import { sentence } from '../../../rules/LangPack2';
import { CongratulationIntroWnd } from '../../../ui/alerts/CongratulationIntroWnd';
import { LandscapeScene } from '../../../ui/scenes/LandscapeScene';
import type { CityView } from './CityView';

/** The lands of a city, inside its walls or outside. */
export abstract class CityScene extends LandscapeScene {
  declare _view: CityView;
  private firstTap = false;

  protected override get landScale(): number {
    return this._view.base.scaleX;
  }

  /** The bars lead out of it, so it has no button for that. */
  override stepBack(): boolean {
    WndOpenUtils.showLastScene();
    return true;
  }

  /** A general tells the newcomer, the first time that the scene is seen, what can be done here. */
  protected greet(portrait: number, text: string): void {
    if (!this.firstTap && !onPhone() && UserInfoModel.nLogCount < 3) CongratulationIntroWnd.show(portrait, sentence(text));
    this.firstTap = true;
  }
}
