import { GlobalMessage } from '../../core/GlobalMessage';
import { createRewardedVideo } from '../../platform/host';
import { Logger } from '../../platform/Logger';
import { GlobalConfig } from '../../rules/GlobalConfig';
import { Language } from '../../rules/Language';

/** Shows a video that the host plays, and says whether the player watched it to its end. */
export class RewardedVideoAdUtils {
  static readonly OFFLINE_ID = 'OFFLINE_ID';
  static readonly SPEEDUP_ID = 'SPEEDUP_ID';
  static readonly BUYFISH_ID = 'BUYFISH_ID';
  static readonly ZHAOHUI_ID = 'ZHAOHUI_ID';
  static readonly LVYOU_ID = 'LVYOU_ID';
  static readonly KAITONG_ID = 'KAITONG_ID';

  static showRewardedVideoAd(purpose: string, onWatched: () => void, onLeft?: () => void): void {
    const video = createRewardedVideo(GlobalConfig.instance.getIniInfo('videoAdUnit') ?? '');
    const onFailed = (): void => {
      video?.offClose(onClosed);
      // A journey goes on without its video.
      if (purpose === this.LVYOU_ID) onWatched();
      else GlobalMessage.getInstance().showText(Language.aq('lang30023') ?? '');
    };
    const onClosed = (result?: { isEnded: boolean }): void => {
      video?.offClose(onClosed);
      if (result?.isEnded ?? true) onWatched();
      else onLeft?.();
    };
    if (!video) return onFailed();
    video.onError(onFailed);
    video.onClose(onClosed);
    video.load().then(() => video.show()).catch((error: unknown) => Logger.warn(`The video does not play: ${error}`));
  }
}
