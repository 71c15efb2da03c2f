import { Button } from '../../platform/controls/Button';
import { Group } from '../../platform/controls/Group';
import { sentence } from '../../rules/LangPack2';
import type { TipHead, TipLine } from './LinesTip';
import { LinesTip } from './LinesTip';

/** A tip that can also stand as a dialog, with a button for the upgrade that it prices. Whoever opens it listens to that. */
export abstract class UpgradeTip<D extends { dlg?: boolean }> extends LinesTip<D> {
  readonly btnLvUp = new Button();
  readonly btnClose = new Button();

  constructor() {
    super();
    this.btnLvUp.look = 'main';
    this.btnClose.label = sentence('command_1');
    this.btnClose.on('tap', this.hide, this);
  }

  /** Without a price there is nothing left to upgrade. */
  protected offer(head: TipHead, lines: TipLine[], price: TipLine[] | undefined, atTop: string): void {
    const payable = this.fill(head, lines, price ?? [{ part: 'lblCondiction', text: atTop, ink: 'good', prose: true }]);
    this.btnLvUp.enabled = !!price && payable;
    if (!this._data.dlg) return;
    this.btnLvUp.label = sentence('command_8');
    const buttons = this.addChild(new Group());
    buttons.look = 'block answers';
    buttons.addChild(this.btnLvUp);
    buttons.addChild(this.btnClose);
  }
}
