import { WndUtils } from '../../../core/WndUtils';
import type { Button } from '../../../platform/controls/Button';
import { Component } from '../../../platform/display/Component';
import { sentence } from '../../../rules/LangPack2';
import { barButtons, type ButtonTarget } from '../buttons';
import { OperatorManager } from '../OperatorManager';

const targets: Record<string, ButtonTarget> = barButtons;

/** A bar of the HUD. Its buttons are fields named as in the table of buttons, and open what that says. */
export abstract class BarView extends Component {
  /** Attaches the buttons of the given names: picture, caption and what they open. */
  protected attach(names: readonly string[]): void {
    for (const name of names) {
      const button = this.partNamed<Button>(name);
      button.icon = `operator_${name}`;
      if (!button.label) button.label = sentence(`hud_${name}`);
      button.on('tap', () => this.press(button, name));
    }
  }

  protected press(button: Button, name: string): void {
    OperatorManager.instance.trigger(button);
    const target = targets[name];
    if (target) WndUtils.openByEvent(target.event, target.winType, target.data);
  }
}
