import { Label } from '../../platform/controls/Label';

/** The characters of the game's names that the brush does not know. */
const UNKNOWN = /[彧惇郃祎·骓骍狻釭鸮]/;

/** A name written with the brush. One that the brush cannot write whole stands in the text face. */
export class BrushLabel extends Label {
  override get text(): string {
    return super.text;
  }

  override set text(value: string | number) {
    super.text = value;
    this.element.classList.toggle('printed', UNKNOWN.test(super.text));
  }
}
