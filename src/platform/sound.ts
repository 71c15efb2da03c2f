import { EventDispatcher } from './EventDispatcher';

let context: AudioContext | undefined;

/** What a browser counts as a touch that lets sounds begin. */
export function onTouch(act: () => void): void {
  for (const touch of ['pointerup', 'touchend', 'keydown']) addEventListener(touch, act, true);
}

/** The way to the loudspeaker. Browsers keep it shut until the player has touched the page, and phones shut it again after a call. */
export function speaker(): AudioContext {
  if (context) return context;
  // Else a muted iPhone plays aloud, and the player's own music stops.
  const { audioSession } = navigator as Navigator & { audioSession?: { type: string } };
  if (audioSession) audioSession.type = 'ambient';
  const made = (context = new AudioContext());
  onTouch(() => {
    if (made.state !== 'running') void made.resume();
  });
  return made;
}

/** Whether a sound that is played now is heard now. Otherwise it waits for a touch. */
export const canHear = (): boolean => !context || context.state === 'running';

/** A short sound in memory; it is decoded when it is first played. */
export class Sound extends EventDispatcher {
  private samples?: Promise<AudioBuffer>;

  constructor(private readonly file: ArrayBuffer) {
    super();
  }

  /** Plays from a position in seconds, `loops` times. A file that cannot be decoded is reported as "ioError". */
  play(position = 0, loops = 1, volume = 1): SoundChannel {
    const channel = new SoundChannel(speaker(), volume);
    // Decoding takes the bytes away, so it gets its own. Fewer samples than the device would make are quicker there, and
    // take less memory.
    this.samples ??= new OfflineAudioContext(2, 1, 32000).decodeAudioData(this.file.slice(0));
    this.samples.then(
      (samples) => channel.start(samples, position, loops),
      () => this.emit('ioError'),
    );
    return channel;
  }
}

/** One run of a sound. It reports "soundComplete" when the sound ends by itself. */
export class SoundChannel extends EventDispatcher {
  private readonly gain: GainNode;
  private source?: AudioBufferSourceNode;
  private startedAt = 0;
  private stopped = false;

  constructor(private readonly output: AudioContext, volume: number) {
    super();
    this.gain = output.createGain();
    this.gain.gain.value = volume;
    this.gain.connect(output.destination);
  }

  start(samples: AudioBuffer, position: number, loops: number): void {
    if (this.stopped) return;
    const source = (this.source = this.output.createBufferSource());
    source.buffer = samples;
    source.loop = loops > 1;
    source.connect(this.gain);
    source.onended = () => {
      this.gain.disconnect();
      if (!this.stopped) this.emit('soundComplete');
    };
    const now = this.output.currentTime;
    this.startedAt = now - position;
    source.start(now, position);
    if (loops > 1) source.stop(this.startedAt + samples.duration * loops);
  }

  /** Seconds into the sound. */
  get position(): number {
    const length = this.source?.buffer?.duration;
    return length ? (this.output.currentTime - this.startedAt) % length : 0;
  }

  get volume(): number {
    return this.gain.gain.value;
  }
  set volume(volume: number) {
    this.gain.gain.setTargetAtTime(volume, this.output.currentTime, 0.02);
  }

  /** Ends the sound with a short fade, since a cut clicks. */
  stop(): void {
    if (this.stopped) return;
    this.stopped = true;
    const now = this.output.currentTime;
    this.gain.gain.setTargetAtTime(0, now, 0.02);
    this.source?.stop(now + 0.15);
  }
}
