import { NormalWnd } from '../../../core/NormalWnd';
import { ask } from '../../../models/ask';
import type { Button } from '../../../platform/controls/Button';
import type { Group } from '../../../platform/controls/Group';
import type { Label } from '../../../platform/controls/Label';
import type { Picture } from '../../../platform/controls/Picture';
import type { DisplayObject } from '../../../platform/display/DisplayObject';
import { ConstantGlobal as C } from '../../../rules/ConstantGlobal';
import type { VirtualTextInput } from '../../../ui/controls/VirtualTextInput';
import { ShopUtils } from '../../shop/ShopUtils';
import { DominDataCache } from '../DominDataCache';
import { DominEventType } from '../DominEventType';

const mark = (choices: readonly DisplayObject[], chosen: number): void => choices.forEach((choice, i) => choice.element.classList.toggle('on', i === chosen));

/** The flag that flies over the player's cities: its cloth, its letter and the letter's colour. */
export class DominFlagSettingWnd extends NormalWnd {
  declare sampleFlag: Picture;
  declare sampleFlagShort: Picture;
  declare flag_label1: Label;
  declare flag_label2: Label;
  declare flags: Group;
  declare colors: Group;
  declare txtName: VirtualTextInput;
  declare btnSet: Button;
  declare btnClose: Button;
  private selectedPic = 0;
  private selectedColor = 0;

  protected override initView(): void {
    super.initView();
    for (const [choices, choose] of [[this.flags, this.chooseFlag], [this.colors, this.chooseColor]] as const) {
      choices.children.forEach((choice, i) => {
        choice.touchEnabled = true;
        choice.on('tap', () => choose.call(this, i));
      });
    }
    this.txtName.on('change', () => this.write(this.txtName.text));
    this.btnSet.on('tap', this.onSet, this);
    this.btnClose.on('tap', () => this.close());
    this.listen(DominEventType.NET_COMM_DOMINATE_WORLD_FLAG_REPLAY, this.showOwn);
  }

  protected override updateWindow(): void {
    this.txtName.text = '';
    this.showOwn();
  }

  private showOwn(): void {
    const { _nFlagPic, _nFlagTxtColor, _strFlagContent } = DominDataCache.instance;
    this.chooseFlag(_nFlagPic);
    this.chooseColor(_nFlagTxtColor);
    this.write(_strFlagContent);
  }

  private chooseFlag(picture: number): void {
    this.selectedPic = picture;
    this.sampleFlag.source = `domin_flag_flag_${picture}`;
    this.sampleFlagShort.source = `domin_flag_short_flag_${picture}`;
    mark(this.flags.children, picture);
  }

  private chooseColor(color: number): void {
    this.selectedColor = color;
    this.flag_label1.style = this.flag_label2.style = C.DOMIN_TXTCOLORFLAGSTYLE[color] ?? '';
    mark(this.colors.children, color);
  }

  private write(letter: string): void {
    this.flag_label1.text = this.flag_label2.text = letter;
  }

  private onSet(): void {
    if (!ShopUtils.has(C.PROP_CHUANYINFU)) return;
    const content = this.txtName.text || DominDataCache.instance._strFlagContent;
    ask('NET_COMM_DOMINATE_WORLD_FLAG', { pic: this.selectedPic, txtColor: this.selectedColor, content });
    this.close();
  }
}
