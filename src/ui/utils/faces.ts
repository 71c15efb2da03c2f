import { onePerPage } from '../../core/single';
import { ChatDataCache } from '../../modules/chat/ChatDataCache';
import { placePictures, type Run } from '../../platform/markup';
import { ChatIconFlagType } from './ChatIconFlagType';

/** Knows the pictures in what is said. */
export class FaceManager {
  static get instance(): FaceManager {
    return onePerPage(this);
  }

  /** The picture of a reference such as "f:07"; none for a face that there is not. */
  getIcon(reference: string): string {
    if (!reference.startsWith(ChatIconFlagType.FACE)) throw new Error(`未知的聊天资源类型${reference}`);
    const code = reference.slice(2);
    return ChatDataCache.instance.faceName(code) ? `chat_image_icon_${code}` : '';
  }
}

/** Sets the faces into what somebody says. A code without a face leaves a gap. */
export function withFaces(runs: readonly Run[], size: number): Run[] {
  return placePictures(runs, /\\(\d\d) ?/, (code) => FaceManager.instance.getIcon(`f:${code}`), size)
    .map((run) => (run.picture === '' ? { text: '\u3000', size } : run));
}
