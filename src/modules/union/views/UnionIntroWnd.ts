import { NormalWnd } from '../../../core/NormalWnd';
import { ask } from '../../../models/ask';
import type { Button, RadioButton } from '../../../platform/controls/Button';
import type { TextArea } from '../../../platform/controls/TextInput';
import { ConstantGlobal } from '../../../rules/ConstantGlobal';
import { tell } from '../../../ui/alerts/hints';
import type { ColorPikList } from '../../../ui/controls/ColorPikList';
import type { VirtualTextInput } from '../../../ui/controls/VirtualTextInput';
import { NameWordUtils } from '../../../ui/utils/NameWordUtils';
import { UnionDataCache } from '../UnionDataCache';
import { UnionEventType } from '../UnionEventType';
import type { UnionBanner } from './UnionBanner';

export interface Introduction {
  name: string;
  intro: string;
  notice: string;
  /** The number of the banner's colour. */
  color: number;
  /** 1 where everybody may join, 0 where the officers decide. */
  isApplyPass: number;
}

/** What the alliance says of itself, and the colour of its banner, which changes as it is chosen. */
export class UnionIntroWnd extends NormalWnd<Introduction> {
  declare txtName: VirtualTextInput;
  declare txtIntro: TextArea;
  declare txtNotice: TextArea;
  declare radPass: RadioButton;
  declare radApply: RadioButton;
  declare flagRect: UnionBanner;
  declare _colorPik: ColorPikList;
  declare btnOk: Button;
  private color = 0;

  protected override initView(): void {
    super.initView();
    this.btnOk.on('tap', this.save, this);
    this.txtName.on('change', this.paint, this);
    this._colorPik.updateList(ConstantGlobal.UNION_FLAG_COLORS.map((color, index) => ({ index, color, event: UnionEventType.UPDATE_UNION_FLAG_COLOR })));
    this.listen(UnionEventType.UPDATE_UNION_FLAG_COLOR, ({ index }) => {
      this.color = index;
      this.paint();
    });
  }

  /** Only what he has changed is kept: the rest may be another officer's by then. */
  protected override destroy(): void {
    const cache = UnionDataCache.instance;
    const stored = cache.profile ?? this.data;
    cache.unsent = Object.fromEntries(Object.entries(this.written).filter(([what, now]) => now !== stored[what as keyof Introduction]));
  }

  private get written(): Introduction {
    return { name: this.txtName.name, intro: this.txtIntro.text, notice: this.txtNotice.text, color: this.color, isApplyPass: Number(this.radPass.selected) };
  }

  protected override updateWindow(data: Introduction): void {
    const { name, intro, notice, color, isApplyPass } = { ...data, ...UnionDataCache.instance.unsent };
    this.txtName.text = name;
    this.txtIntro.text = intro;
    this.txtNotice.text = notice;
    this.color = color;
    this.radPass.selected = !!isApplyPass;
    this.radApply.selected = !isApplyPass;
    this.paint();
  }

  private paint(): void {
    this.flagRect.show(this.txtName.text, this.color);
  }

  private save(): void {
    const { name, intro, notice: bulletin, isApplyPass, color } = this.written;
    if (!name) return tell('Union_Intro_onChange');
    if (NameWordUtils.instance.checkIllegal(name)) return tell('Prop_Rename_onConsume');
    ask('NET_COMM_UNIONINTROCHANGE', { name, intro, bulletin, isApplyPass, color });
    this.close();
  }
}
