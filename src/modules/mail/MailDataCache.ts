import { announce } from '../../core/GEventDispatcher';
import { onePerLord } from '../../core/single';
import { SelectList } from '../../models/SelectList';
import { MailEventType } from './MailEventType';

/** What stands in the window of a letter: the receiver, the subject and the text. */
export type Letter = readonly [receiver: string, title: string, text: string];

/** The letters, or the entries of a friend list, that are ticked. */
export class MailDataCache extends SelectList {
  static get instance(): MailDataCache {
    return onePerLord(this);
  }

  /** The player's letters, begun or sent, that no answer has called sent yet, by those for whom their window was opened. */
  readonly unsent = new Map<string, Letter>();

  /** A letter went out, with what the game writes before its subject and its text. One to the alliance names nobody. */
  letGo({ recvname = '', title = '', content = '' }): void {
    const alike = [...this.unsent].filter(([, [receiver, subject, text]]) => receiver === recvname && title.endsWith(subject) && content.endsWith(text));
    // One that was only begun may end like it.
    const [sent] = alike.sort(([, one], [, other]) => other.join('').length - one.join('').length);
    if (!sent) return;
    this.unsent.delete(sent[0]);
    announce(MailEventType.LETTER_SENT, sent[1]);
  }
}
