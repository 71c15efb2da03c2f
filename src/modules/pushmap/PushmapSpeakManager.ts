import type { PushEnemyItem } from './views/PushEnemyItem';
import type { PushEnemySpeak } from './views/PushEnemySpeak';
import { PushmapSpeakUtils } from './PushmapSpeakUtils';

/** The bubbles of a field. Each is used once, so that nobody talks too much. */
export class PushmapSpeakManager {
  private static _instance?: PushmapSpeakManager;
  static get instance(): PushmapSpeakManager {
    return (this._instance ??= new PushmapSpeakManager());
  }

  speakList: readonly PushEnemySpeak[] = [];

  onInit(bubbles: readonly PushEnemySpeak[]): void {
    this.speakList = bubbles;
    for (const bubble of bubbles) bubble.clear();
  }

  onSpeak(kind = PushmapSpeakUtils.PUSHMAPSPEAKTYPE_TENSEC, army?: PushEnemyItem): void {
    const bubble = this.speakList.find(({ isFree }) => isFree);
    if (!army || !bubble) return;
    const text = PushmapSpeakUtils.getSpeakLanguage(kind);
    if (!text) return;
    bubble.speak(text, army);
    army.isSpeak = true;
  }
}
