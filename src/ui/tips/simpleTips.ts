/** Tips whose text comes ready-made. */
import { BaseTips } from '../../core/BaseTips';
import { StringUtils } from '../../core/utils/StringUtils';
import { Label } from '../../platform/controls/Label';
import { escapeMarkup } from '../../platform/markup';

/** One text with markup. Players' names in it are escaped by whoever writes it. */
abstract class MarkupTip<D> extends BaseTips<D> {
  protected readonly txt = this.addChild(new Label());

  protected abstract readonly markup: string;

  refresh(): void {
    this.txt.textFlow = StringUtils.getTextFlow(this.markup);
  }
}

export class TextTips extends MarkupTip<string> {
  protected get markup(): string {
    return this._data;
  }
}

/** One text, shown as it is. */
export class BuildLandTip extends BaseTips<{ tip: string }> {
  private readonly _txtTip = this.addChild(new Label());

  refresh(): void {
    this._txtTip.text = this._data.tip;
  }
}

export class DominCityTip extends MarkupTip<{ content: string }> {
  protected get markup(): string {
    return this._data.content;
  }
}

export class VeinTip extends DominCityTip {}

/** A text within the given size. */
export class SmallTip extends MarkupTip<{ content: string; width?: number; height?: number }> {
  protected get markup(): string {
    return this._data.content;
  }

  override refresh(): void {
    const { width, height } = this._data;
    this.element.style.maxWidth = width ? `${width}px` : '';
    this.element.style.maxHeight = height ? `${height}px` : '';
    super.refresh();
  }
}

/** An item and what it is for. */
export class PropTip extends MarkupTip<{ name: string; intro: string }> {
  protected get markup(): string {
    return `<b>${escapeMarkup(this._data.name)}</b>\n${this._data.intro}`;
  }
}

/** Keeps a place of the map, and shows nothing. */
export class MapPositonTip extends BaseTips<{ content: unknown }> {
  position: unknown;

  refresh(): void {
    this.position = this._data.content;
    this.visible = false;
  }
}
