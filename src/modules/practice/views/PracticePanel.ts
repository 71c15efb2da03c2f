import type { GeneralData } from '../../../models/GeneralData';
import { Component } from '../../../platform/display/Component';

/** What lies on the altar before a general: what he can do next, or how long he is busy. */
export abstract class PracticePanel extends Component {
  protected general?: GeneralData;

  display(general: GeneralData): void {
    this.general = general;
    this.visible = true;
  }

  setViewVisible(visible: boolean): void {
    this.visible = visible;
  }
}
