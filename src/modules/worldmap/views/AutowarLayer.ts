import { listen } from '../../../core/listen';
import { CityArrModel } from '../../../models/CityArrModel';
import { EarlymorningModel } from '../../../models/EarlymorningModel';
import { UserInfoModel } from '../../../models/UserInfoModel';
import { DisplayObject } from '../../../platform/display/DisplayObject';
import { Tween } from '../../../platform/tween';
import { AnchorPointPosType } from '../../../ui/effects/AnchorPointPosType';
import { BitmapMovie } from '../../../ui/effects/BitmapMovie';
import { EarlyMorningEventType } from '../../earlymorning/EarlyMorningEventType';
import { rhombusToTopleft } from '../projection';
import { WorldmapDataCache } from '../WorldmapDataCache';

const BANNER_SECONDS = 5;
const BANNER_RISE = 150;

/** Shows how the morning court's automatic war went, over the city that fights: a banner rises, and a beaten city burns. */
export class AutowarLayer extends DisplayObject {
  private banner?: BitmapMovie;
  private fire?: BitmapMovie;

  constructor() {
    super();
    listen(this, EarlyMorningEventType.NET_EARLYMORNING_WAR_START_REPLAY, () => this.autoStart());
    listen(this, EarlyMorningEventType.NET_EARLYMORNING_WAR_FINISH_REPLAY, ({ nResult }) => this.autoResult(nResult));
  }

  /** Stays over the city, wherever the map now shows it. */
  follow(): void {
    const city = this.city;
    if (!city || !this.numChildren) return;
    const { x, y } = rhombusToTopleft(city.nXPos - UserInfoModel.nXCenter, city.nYPos - UserInfoModel.nYCenter);
    this.x = WorldmapDataCache.SCREEN_WIDTH + x + 50;
    this.y = WorldmapDataCache.SCREEN_HEIGHT + y;
  }

  private get city() {
    return CityArrModel.getCityById(EarlymorningModel.instance.autowarCity);
  }

  private autoStart(): void {
    this.fire?.removeFromParent();
    this.fire = undefined;
  }

  private autoResult(result: number): void {
    if (!this.city) return;
    if (result <= 0) {
      this.autoStart();
      this.fire = this.play('fight_huoji');
    }
    this.banner?.removeFromParent();
    const banner = (this.banner = this.play(result > 0 ? 'map_ctrl_autowarSuccess' : 'map_ctrl_autowarFail'));
    Tween.to(banner, BANNER_SECONDS, { y: -BANNER_RISE }, { onComplete: () => banner.removeFromParent() });
    this.follow();
  }

  private play(frames: string): BitmapMovie {
    const movie = this.addChild(new BitmapMovie());
    movie.frames = frames;
    movie.fps = 20;
    movie.anchorPointType = AnchorPointPosType.CENTER;
    movie.play();
    return movie;
  }
}
