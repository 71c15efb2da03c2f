import { Label } from '../../platform/controls/Label';

/** A label that can glow: it lights up and fades, over and over. */
export class ShineLabel extends Label {
  startShine(): void {
    this.element.classList.add('shining');
  }

  stopShine(): void {
    this.element.classList.remove('shining');
  }
}
