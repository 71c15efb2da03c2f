import { GEvent } from '../../../core/GEvent';
import { announce } from '../../../core/GEventDispatcher';
import { GlobalModel } from '../../../core/GlobalModel';
import { LayerManager } from '../../../core/LayerManager';
import { LayerType } from '../../../core/LayerType';
import { listen } from '../../../core/listen';
import type { Picture } from '../../../platform/controls/Picture';
import { Component } from '../../../platform/display/Component';
import { MusicPlayer } from '../../../ui/sound/MusicPlayer';
import { FightDataCache } from '../FightDataCache';
import { FightEventType } from '../FightEventType';
import type { FightMovie } from './FightMovie';
import type { FightResultWnd } from './FightResultWnd';
import type { FightTitleLayer } from './FightTitleLayer';
import type { FightUILayer } from './FightUILayer';

/** The battlefield on which a report is played. It covers every window. */
export class FightScene extends Component {
  protected static override readonly css: string = 'd t c fight-scene';
  declare _imgBg: Picture;
  declare _fightMovie: FightMovie;
  declare _fightTitleLayer: FightTitleLayer;
  declare _fightUILayer: FightUILayer;
  declare _resultWnd: FightResultWnd;
  readonly modal = true;
  private ownSong = '';
  /** The music of the screen that the battle covers. */
  private song = '';

  protected override childrenCreated(): void {
    const { _fightMovie: movie, _fightUILayer: ui } = this;
    movie.on('round', ({ data }) => ui.showRound(data));
    movie.on('forces', ui.count, ui);
    ui.on('view', movie.changeRoleScene, movie);
    ui.on('names', ({ data }) => movie.setGenNameVisible(data));
    ui.on('blood', ({ data }) => movie.setGenBloodVisible(data));
    this.on('added', this.onAdded, this);
    // The screen beneath has just asked for its own.
    listen(this, GEvent.MSG_RECONNECT_COMPLETE, this.playMusic);
    this.on('removed', () => {
      this.coverScene(false);
      FightDataCache.instance.isInFight = false;
      if (GlobalModel.instance.hasEnterGame) MusicPlayer.playBGM(this.song);
      announce(FightEventType.BATTLE_SEEN);
    });
  }

  private onAdded(): void {
    const cache = FightDataCache.instance;
    cache.isInFight = true;
    this.coverScene(true);
    this._imgBg.source = cache.ground;
    this.ownSong = `fightBG0${1 + Math.floor(Math.random() * 3)}`;
    this.playMusic();
  }

  /** Both at once are more than a phone's memory holds. */
  private coverScene(covered: boolean): void {
    LayerManager.instance.getLayer(LayerType.SCENE).visible = !covered;
  }

  private playMusic(): void {
    if (MusicPlayer._currentSong !== this.ownSong) this.song = MusicPlayer._currentSong;
    MusicPlayer.playBGM(this.ownSong);
  }
}
