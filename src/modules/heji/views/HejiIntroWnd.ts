import { NormalWnd } from '../../../core/NormalWnd';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import { sentence } from '../../../rules/LangPack2';

const PAGES: Readonly<Record<number, readonly [title: string, text: string]>> = { 1: ['evil_7', 'evil_23'], 2: ['evil_8', 'evil_24'] };

/** What the joint attack does, and how one comes by divine weapons. */
export class HejiIntroWnd extends NormalWnd<{ viewKind: number }> {
  declare txtGuide: Label;
  declare btnOk: Button;

  protected override initView(): void {
    super.initView();
    this.btnOk.on('tap', () => this.close());
  }

  protected override updateWindow({ viewKind }: { viewKind: number }): void {
    const [title, text] = PAGES[viewKind] ?? [];
    if (!title || !text) return;
    this._title!.text = sentence(title);
    this.txtGuide.text = sentence(text);
  }
}
