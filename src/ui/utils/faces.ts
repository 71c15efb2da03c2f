import { ChatDataCache } from '../../modules/chat/ChatDataCache';
import { placePictures, type Run } from '../../platform/markup';

/** Sets the faces into what somebody says. A code without a face leaves a gap. */
export function withFaces(runs: readonly Run[], size: number): Run[] {
  return placePictures(runs, /\\(\d\d) ?/, (code) => (ChatDataCache.instance.faceName(code) ? `chat_image_icon_${code}` : ''), size)
    .map((run) => (run.picture === '' ? { text: '\u3000', size } : run));
}
