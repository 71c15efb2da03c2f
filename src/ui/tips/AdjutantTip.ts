/*
 * Fills only the head of a tip: portrait, name and, beneath it, prose.
 */
import { LinesTip } from './LinesTip';

export class AdjutantTip extends LinesTip<{ pic: string; name: string; content: string }> {
  refresh(): void {
    const { pic, name, content } = this._data;
    this.fill({ name, picture: pic, portrait: true, lines: [{ part: 'txt', text: content, prose: true }] });
  }
}
