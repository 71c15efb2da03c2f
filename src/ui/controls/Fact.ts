import { Label } from '../../platform/controls/Label';

/** A line that tells one thing: its caption, up to the colon, stands back behind what follows. */
export class Fact extends Label {
  protected static override readonly css: string = 'd label fact';

  override get text(): string {
    return super.text;
  }

  override set text(value: string | number) {
    const [caption, told] = String(value).trim().split(/(?<=：)(.*)/s);
    this.textFlow = [{ text: caption }, ...(told ? [{ text: told, bold: true }] : [])];
  }
}
