import { NormalWnd } from '../../../core/NormalWnd';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import { LangChat } from '../../../rules/LangChat';
import type { VirtualTextInput } from '../../../ui/controls/VirtualTextInput';
import { talkTo } from './ChatWnd';

/** Whom the player wants to talk to alone. */
export class ChatSetNameWnd extends NormalWnd<{ name: string } | undefined> {
  protected static override readonly css: string = 'd t c window corners sheet silk';
  declare lblTip2: Label;
  declare txtName: VirtualTextInput;
  declare btnOk: Button;
  declare btnCancel: Button;

  protected override initView(): void {
    super.initView();
    this._title!.text = LangChat.sentence('comboChannel_2');
    this.lblTip2.text = LangChat.sentence('Widget_TargetName_lblTip2');
    this.btnOk.label = LangChat.sentence('Widget_TargetName_ok');
    this.btnCancel.label = LangChat.sentence('Widget_TargetName_cancel');
    this.btnOk.on('tap', this.choose, this);
    this.txtName.on('enter', this.choose, this);
    this.btnCancel.on('tap', () => this.close());
  }

  protected override updateWindow(data?: { name: string }): void {
    this.txtName.askFor(data?.name);
  }

  private choose(): void {
    if (this.txtName.name) talkTo(this.txtName.name);
    this.close();
  }
}
