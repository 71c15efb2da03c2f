import { GlobalModel } from '../../core/GlobalModel';
import { Logger } from '../../platform/Logger';
import { TimerManager } from '../../core/TimerManager';
import { UserInfoModel } from '../../models/UserInfoModel';
import { Music, type MusicChannel } from '../../platform/music';
import { resources } from '../../platform/resources';
import { canHear, Sound, type SoundChannel } from '../../platform/sound';
import { storage } from '../../platform/storage';
import type { MusicInfoVo } from './MusicInfoVo';

interface Settings {
  canBGM?: boolean;
  canEffect?: boolean;
  nVol?: number;
}

const NO_MUSIC = '加载音乐文件出错：';
const NO_EFFECT = '加载音效文件出错：';

/**
 * Plays one piece of music at a time, the one that the open screen asked for, again and again with a pause between;
 * and any number of effects beside it. Forced music holds the player until it is stopped by force.
 */
export class MusicPlayer {
  static _canBGM = true;
  static _canEffect = true;
  static _autoSleep = true;
  static _nVol = 0.5;
  static _nVolEffect = 0.5;
  /** How often a piece is played before the pause. */
  static loops = 1;
  /** Seconds of silence before a piece is played again. */
  static delay = 5;
  static isPlaying = false;
  static forcibly = false;

  private static _musicInfoDic?: Map<string, MusicInfoVo>;
  /** The music that a screen asked for last, whether it could be played or not. */
  static _currentSong = '';
  private static _playingBGM = '';
  private static _lastPlayedBGM = '';
  private static _bgSound?: Music;
  private static _bgmChannel?: MusicChannel;
  private static _pausePosition = -1;
  /** The piece that is being fetched. */
  private static awaited = '';
  private static _arrEffect: SoundChannel[] = [];
  private static _effSoundMap = new Map<string, Sound>();
  private static _cookie?: Settings;

  /** Reads the music list. What was asked for before begins now. */
  static init(): void {
    const { musicList } = resources.get<{ musicList: MusicInfoVo[] }>('music') ?? { musicList: [] };
    this._musicInfoDic = new Map(musicList.map((info) => [info.name, info]));
    if (this._currentSong) this.playBGM(this._currentSong);
  }

  /** Reads the player's switches; each is on until he turns it off. */
  static initMusicStorage(): void {
    const isOn = (name: string) => parseInt(storage.get(storageKey(name)) || '1', 10) === 1;
    this._canBGM = isOn('canBgm');
    this._canEffect = isOn('canEffect');
    this._autoSleep = isOn('autoSleep');
  }

  static enableBGM(on: boolean, name?: string): void {
    this._canBGM = on;
    if (on) this.playBGM(name || this._currentSong || this._playingBGM);
    else this.stopBGM(true);
    const stored = store('canBgm', on);
    Logger.debug('enableBgm)', on, 'bgmstr_', stored);
  }

  static enableEffect(on: boolean): void {
    this._canEffect = on;
    if (!on) this.stopEffect();
    store('canEffect', on);
  }

  static enableAutoSleep(on: boolean): void {
    this._autoSleep = on;
    store('autoSleep', on);
  }

  static setVol(volume: number): void {
    this._nVol = volume;
    if (this._bgmChannel) this._bgmChannel.volume = volume;
  }

  static setVolEffect(volume: number): void {
    this._nVolEffect = volume;
    for (const channel of this._arrEffect) channel.volume = volume;
  }

  /** Asks for a piece of music, after `delay` milliseconds. It goes on undisturbed if it is already playing. */
  static playBGM(name = '', delay = 0, forced = false): void {
    if (!forced) this._currentSong = name;
    this.cancelStart();
    if (this.forcibly) return;
    this.forcibly = forced;
    if (!forced && this.isPlaying && name === this._playingBGM) return;
    this.stopChannel();
    if (delay > 0) TimerManager.instance.doOnce(delay, this.start, this, [name]);
    else this.start(name);
  }

  /** Forced music is stopped by force only. With `resume` the screen's own music follows. */
  static stopBGM(forced = false, resume = false): void {
    if (this.forcibly && !forced) return;
    this.forcibly = false;
    this.cancelStart();
    this.stopChannel();
    if (resume && this._currentSong) this.playBGM(this._currentSong);
  }

  static playLastBGM(): void {
    if (this._lastPlayedBGM) this.playBGM(this._lastPlayedBGM);
  }

  static rePlay(): void {
    this.cancelStart();
    this.start(this._currentSong);
  }

  static pause(): void {
    // Between two rounds the next one is what has to wait.
    if (!this.isPlaying && !TimerManager.instance.hasTimer(this, this.playBGM)) return;
    const position = this._bgmChannel?.position ?? 0;
    this.cancelStart();
    this.stopChannel();
    this._pausePosition = position;
  }

  /** The client goes to the background. */
  static pauseMusic(): void {
    if (!this._autoSleep) return;
    this.pause();
    this.stopEffect();
  }

  /** Paused music goes on where it stopped. */
  static continuePlay(): void {
    if (this._pausePosition >= 0) this.playFrom(this._pausePosition, 1);
  }

  static rePlayMusic(): void {
    if (this._autoSleep && !this.isPlaying) this.continuePlay();
  }

  /** Plays an effect; one that has not been loaded is fetched first. */
  static playEffect(name: string, _speech = false, loops = 1): void {
    if (!this._canEffect || !this._musicInfoDic) return;
    if (this._effSoundMap.has(name) || resources.get(name)) this.startEffect(name, loops);
    else guard(NO_EFFECT + name, () => this.infoOf(name) && void resources.load(name).then(() => this.startEffect(name, loops)));
  }

  static stopEffect(): void {
    for (const channel of this._arrEffect) channel.stop();
    this._arrEffect = [];
  }

  static convertResPath(path: string): string {
    return 'resource/' + (GlobalModel.instance.isShellClient ? path.replace(/\?.*/, '') : path);
  }

  /** Takes the settings and the page's own record of them. */
  static setConfig(canBGM: boolean, canEffect: boolean, nVol: number, cookie: Settings): void {
    this._canBGM = canBGM;
    this._canEffect = canEffect;
    this._nVol = nVol;
    this._cookie = cookie;
  }

  static get cookie(): Settings | undefined {
    return this._cookie;
  }

  /** Keeps all switches, as under a new name. */
  static saveSetting(): void {
    store('canBgm', this._canBGM);
    store('canEffect', this._canEffect);
    store('autoSleep', this._autoSleep);
    if (this._cookie) Object.assign(this._cookie, { canBGM: this._canBGM, canEffect: this._canEffect, nVol: this._nVol });
  }

  /** In the background nothing begins. The music that is asked for there waits for the player's return. */
  private static get isAsleep(): boolean {
    return this._autoSleep && document.hidden;
  }

  private static start(name: string): void {
    if (!name || !this._musicInfoDic || !this._canBGM) return;
    this.stopChannel();
    guard(NO_MUSIC + name, () => {
      const info = this.infoOf(name);
      if (!resources.get(name)) return this.fetch(name);
      if (name !== this._playingBGM) this._lastPlayedBGM = this._playingBGM;
      if (name !== this._playingBGM || !this._bgSound) this._bgSound = this.open(Music, info, '未预加载音乐：');
      this._playingBGM = name;
      this.playFrom(0, this.loops);
    });
  }

  /** A piece takes a while to come. It plays if nothing else has been asked for since. */
  private static fetch(name: string): void {
    this.awaited = name;
    void resources.load(name).then(() => {
      if (this.awaited !== name) return;
      this.awaited = '';
      if (resources.get(name)) this.start(name);
    });
  }

  private static playFrom(position: number, loops: number): void {
    if (!this._bgSound) return;
    this.stopChannel();
    if (this.isAsleep) {
      this._pausePosition = position;
      return;
    }
    this._bgmChannel = this._bgSound.play(position, loops, this._nVol);
    this._bgmChannel.on('soundComplete', this.onMusicEnd, this);
    this.isPlaying = true;
  }

  private static onMusicEnd(): void {
    this.stopChannel();
    if (!this.forcibly) TimerManager.instance.doOnce(this.delay * 1000, this.playBGM, this, [this._playingBGM]);
  }

  private static cancelStart(): void {
    this.awaited = '';
    TimerManager.instance.clearTimer(this.start, this);
    TimerManager.instance.clearTimer(this.playBGM, this);
  }

  private static stopChannel(): void {
    this._bgmChannel?.stop();
    this._bgmChannel = undefined;
    this._pausePosition = -1;
    this.isPlaying = false;
  }

  private static startEffect(name: string, loops: number): void {
    // Effects are of the moment: before the first touch they would pile up and come all at once.
    if (!this._canEffect || !canHear() || this.isAsleep) return;
    guard(NO_EFFECT + name, () => {
      const sound = this._effSoundMap.get(name) ?? this.open(Sound, this.infoOf(name), '未预加载音效：');
      if (!sound) return;
      this._effSoundMap.set(name, sound);
      const channel = sound.play(0, loops, this._nVolEffect);
      this._arrEffect.push(channel);
      channel.on('soundComplete', () => (this._arrEffect = this._arrEffect.filter((other) => other !== channel)));
    });
  }

  private static infoOf(name: string): MusicInfoVo {
    const info = this._musicInfoDic?.get(name);
    if (!info) throw new Error(`The music list has no ${name}`);
    return info;
  }

  private static open<F, T extends Sound | Music>(Kind: new (file: F) => T, info: MusicInfoVo, notLoaded: string): T | undefined {
    const file = resources.get<F>(info.name);
    if (!file) {
      Logger.warn(notLoaded + info.name);
      return undefined;
    }
    const sound = new Kind(file);
    sound.on('ioError', () => Logger.error('播放音效文件' + this.convertResPath(info.url) + '出错'));
    return sound;
  }
}

/** A sound that fails is reported; it never disturbs who asked for it. */
function guard(failure: string, play: () => void): void {
  try {
    play();
  } catch {
    Logger.error(failure);
  }
}

function storageKey(name: string): string {
  return `MusicPlayer_${UserInfoModel.strNickName}_${name}`;
}

function store(name: string, on: boolean): string {
  const text = on ? '1' : '0';
  storage.set(storageKey(name), text);
  return text;
}
