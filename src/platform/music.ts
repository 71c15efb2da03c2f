import { EventDispatcher } from './EventDispatcher';
import { whenIdle } from './frames';
import { onTouch, speaker } from './sound';

/** Seconds in which music fades away: a cut clicks. */
const FADE = 0.1;

/**
 * What plays the music. Phones let no other element begin by itself than one that a touch has started before, so there is
 * only this one. The volume is set behind it, since iPhones ignore the element's own.
 */
class Turntable {
  channel?: MusicChannel;
  readonly element = new Audio();
  private readonly output = speaker();
  private readonly gain = this.output.createGain();
  private isFree = false;

  constructor() {
    this.output.createMediaElementSource(this.element).connect(this.gain).connect(this.output.destination);
    onTouch(() => {
      if (this.channel && this.element.paused) this.play();
      else if (!this.channel && !this.isFree) this.element.load();
      this.isFree = true;
    });
  }

  /** Before the first touch nothing begins; the touch tries again. */
  play(): void {
    this.element.play().catch(() => {});
  }

  set volume(volume: number) {
    this.gain.gain.setTargetAtTime(volume, this.output.currentTime, FADE / 5);
  }
}

let turntable: Turntable | undefined;

/** Gets all ready in an idle moment: the way to the loudspeaker takes too long for one in which somebody touches something. */
export async function prepareSound(): Promise<Turntable> {
  await whenIdle();
  return (turntable ??= new Turntable());
}

/** A piece of music. It is decoded while it plays: it begins at once, and takes no more memory than its file. */
export class Music extends EventDispatcher {
  constructor(private readonly file: Blob) {
    super();
  }

  /** Plays from a position in seconds, `loops` times. A file that cannot be decoded is reported as "ioError". */
  play(position = 0, loops = 1, volume = 1): MusicChannel {
    const channel = new MusicChannel(this.file, position, loops, volume);
    channel.on('ioError', () => this.emit('ioError'));
    return channel;
  }
}

/** One run of a piece of music; there is one at a time. It reports "soundComplete" when the music ends by itself. */
export class MusicChannel extends EventDispatcher {
  private player?: Turntable;
  private address = '';
  private stopped = false;

  constructor(private readonly file: Blob, private readonly from: number, private loops: number, private _volume: number) {
    super();
    // What has played before fades first.
    setTimeout(() => void this.begin(), FADE * 1000);
  }

  private async begin(): Promise<void> {
    const player = await prepareSound();
    if (this.stopped) return;
    this.player = player;
    player.channel = this;
    player.volume = this._volume;
    const { element } = player;
    element.onended = () => (--this.loops > 0 ? player.play() : this.emit('soundComplete'));
    element.onerror = () => this.emit('ioError');
    element.src = this.address = URL.createObjectURL(this.file.slice(0, this.file.size, 'audio/mpeg'));
    element.currentTime = this.from;
    player.play();
  }

  /** Seconds into the music. */
  get position(): number {
    return this.player?.element.currentTime ?? this.from;
  }

  get volume(): number {
    return this._volume;
  }
  set volume(volume: number) {
    this._volume = volume;
    if (this.player) this.player.volume = volume;
  }

  stop(): void {
    if (this.stopped) return;
    this.stopped = true;
    const { player } = this;
    if (!player) return;
    player.channel = undefined;
    player.volume = 0;
    player.element.onended = null;
    setTimeout(() => {
      if (!player.channel) player.element.pause();
      URL.revokeObjectURL(this.address);
    }, FADE * 1000);
  }
}
