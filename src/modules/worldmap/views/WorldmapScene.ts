import { GlobalModel } from '../../../core/GlobalModel';
import { Scene } from '../../../core/Scene';
import { StageManager } from '../../../core/StageManager';
import { TimerManager } from '../../../core/TimerManager';
import { ask } from '../../../models/ask';
import { MarvelModel } from '../../../models/MarvelModel';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { Group } from '../../../platform/controls/Group';
import { ConstantGlobal } from '../../../rules/ConstantGlobal';
import { sentence } from '../../../rules/LangPack2';
import { CongratulationIntroWnd } from '../../../ui/alerts/CongratulationIntroWnd';
import { UIEffectManager } from '../../../ui/effects/UIEffectManager';
import { MusicAsc } from '../../../ui/sound/MusicAsc';
import { MusicPlayer } from '../../../ui/sound/MusicPlayer';
import { KingCityEventType } from '../../kingcity/KingCityEventType';
import { NewerDataCache } from '../../newer/NewerDataCache';
import { WorldmapEventType } from '../WorldmapEventType';
import type { MapLayer } from './MapLayer';
import type { WorldmapCtrl } from './WorldmapCtrl';

/** On the way into the game everything else goes before the music: milliseconds. */
const WELCOME = 3000;

/** The world map. It is made once: closing only hides it, and it goes on hearing what changes. */
export class WorldmapScene extends Scene<{ xPos?: number; yPos?: number } | undefined> {
  declare _mapLayer: MapLayer;
  declare _effGroup: Group;
  declare ctrl: WorldmapCtrl;
  protected override _needCache = true;
  private hinted = false;

  protected override initView(): void {
    this.listen(WorldmapEventType.NET_COMM_MAPDATA_REPLAY, (reply) => {
      this._mapLayer.forgetMap();
      this._mapLayer.updateMap(reply);
    });
    this.listen(WorldmapEventType.NET_COMM_MAPMOVE_REPLAY, (reply) => this._mapLayer.updateMap(reply));
    this.listen(KingCityEventType.NET_COMM_LORDS_CITY_COLLECT_REPLAY, () => {
      this._mapLayer.fillArround();
      TimerManager.instance.doOnce(1000, this.rainGold, this);
    });
    this.listen(KingCityEventType.NET_COMM_LORDS_NPC_RELIEVE_REPLAY, (place) => this._mapLayer.updateLords([{ ...place, nLordsName: '' }]));
    this.listen(KingCityEventType.NET_COMM_LORDS_CITY_UPDATE_REPLAY, ({ arr }) => this._mapLayer.updateLords(arr));

    ask('NET_COMM_TASKINFO', { type: ConstantGlobal.TASK_NPC });
    ask('NET_COMM_NOTIFY_TASK');
  }

  protected override updateWindow(place?: { xPos?: number; yPos?: number }): void {
    MusicPlayer.playBGM(MusicAsc.MAPBGM, GlobalModel.instance.hasEnterGame ? 0 : WELCOME);
    const user = UserInfoModel;
    if (user.nXCenter < 0) {
      user.nXCenter = user.objCity.nXPos;
      user.nYCenter = user.objCity.nYPos;
    }
    ask('NET_COMM_LORDS_CITY_INFO');
    const { xPos = user.nXCenter, yPos = user.nYCenter } = place?.xPos !== undefined && place.yPos !== undefined ? place : {};
    ask('NET_COMM_MAPDATA', { xPos, yPos });
    if (this.hinted || NewerDataCache.instance.nPoint < 2 || user.nLogCount >= 3) return;
    this.hinted = true;
    CongratulationIntroWnd.show(13, sentence('Map_addIntro_1'));
  }

  /** He stays where he looks. */
  protected override comeBack(): void {
    this._mapLayer.forgetThrows();
    this.updateWindow();
  }

  protected override destroy(): void {
    MarvelModel.instance.leaveModes();
    this._mapLayer.dispose();
  }

  /** The map fills the stage, however wide that is. */
  protected override $onResize(): void {
    super.$onResize();
    this.width = StageManager.instance.stageWidth;
    this.x = 0;
    this._mapLayer.fit();
  }

  private rainGold(): void {
    UIEffectManager.instance.goldEff(this._effGroup, 2);
  }
}
