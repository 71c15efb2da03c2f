import { Button } from '../../../platform/controls/Button';

/** The door to the practice of a general, in a ring of flames. */
export class GeneralPractice extends Button {
  disPlay(): void {
    this.look = 'alight';
  }
}
