import { TextRow } from '../../../ui/controls/TextRow';
import type { Entrant } from '../entrants';

/** Somebody who can go to a match, with what he is worth. */
export class MathGenSelectItem extends TextRow<Entrant> {
  protected readonly texts = { strName: 'strName', nLevel: 'nLevel', nForce: 'fForce', nWit: 'fWit', nPower: 'fPower', nCommand: 'fCommand', nQuick: 'fQuick' } as const;
}
