import { getTimer } from '../../platform/frames';
import { MusicPlayer } from './MusicPlayer';

const heard = new Map<string, number>();

/** Many strike or shout at once, and one hears it once. */
export function playOnce(effect: string | undefined): void {
  const now = getTimer();
  if (!effect || now - (heard.get(effect) ?? -Infinity) < 90) return;
  heard.set(effect, now);
  MusicPlayer.playEffect(effect);
}
