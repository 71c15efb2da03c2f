import { announce } from '../../core/GEventDispatcher';
import { Button } from '../../platform/controls/Button';
import { Group } from '../../platform/controls/Group';
import { findSkin, wearSkin } from '../../platform/display/skin';

export interface MenuEntry {
  label?: string;
  /** The name of a skin for the button, instead of the menu's own look. */
  skin?: string;
  enabled?: boolean;
  /** Announced on the global bus when the button is pressed. */
  event?: string;
  param?: unknown;
}

/** A menu: a column of buttons, each of which announces something. Who shows it hides it again. */
export class ButtonManager extends Group {
  protected static override readonly css: string = 'd g column pane lac menu';

  refreshButton(entries: readonly MenuEntry[]): void {
    this.removeChildren();
    this.visible = true;
    for (const { label = 'Button', skin, enabled = true, event, param } of entries) {
      const button = this.addChild(new Button());
      const worn = skin && findSkin(button, skin);
      if (worn) wearSkin(button, worn);
      else button.look = 'small';
      button.label = label;
      button.enabled = enabled;
      if (event) button.on('tap', () => announce(event, ...(param === undefined ? [] : [param])));
    }
  }
}
