import { announce } from '../../core/GEventDispatcher';
import { onePerPage } from '../../core/single';
import type { Button } from '../../platform/controls/Button';
import { OperatorEventType } from './OperatorEventType';

/** Tells everybody when one of the buttons that can carry a red dot is pressed. */
export class OperatorManager {
  static get instance(): OperatorManager {
    return onePerPage(this);
  }

  readonly buttonMap = new Map<string, Button>();

  /** The first control of a name keeps it, until it leaves the stage with its view. */
  regist(button: Button, name: string): void {
    if (this.buttonMap.has(name)) return;
    this.buttonMap.set(name, button);
    const forget = (): void => {
      this.buttonMap.delete(name);
      button.off('removed', forget);
    };
    button.on('removed', forget);
  }

  trigger(button: Button): void {
    for (const [define, known] of this.buttonMap) {
      if (known === button) announce(OperatorEventType.OPERATOR_BUTTON_CLICK, { define });
    }
  }
}
