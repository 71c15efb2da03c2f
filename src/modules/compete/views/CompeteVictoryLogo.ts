/*
 * Writes the victor's name into the banner's label, replacing whatever name stood there before.
 */
import type { Label } from '../../../platform/controls/Label';
import { Component } from '../../../platform/display/Component';

/** The champion's banner. */
export class CompeteVictoryLogo extends Component {
  declare lblvictor: Label;

  setVictor(name: string): void {
    this.lblvictor.text = name;
  }
}
