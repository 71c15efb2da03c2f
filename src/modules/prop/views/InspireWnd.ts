import { GEvent } from '../../../core/GEvent';
import { NormalWnd } from '../../../core/NormalWnd';
import { ask } from '../../../models/ask';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import { ItemRenderer, type List } from '../../../platform/controls/List';
import type { Picture } from '../../../platform/controls/Picture';
import { ConstantGlobal as C } from '../../../rules/ConstantGlobal';
import { sentence } from '../../../rules/LangPack2';

interface Inspiration {
  war: number;
  inspire: number;
  picture: string;
  name: string;
  intro: string;
}

const KINDS = [
  [C.INSPIRE_ALL, 'icon_inspire_all_1', 'DlgInspireType', 'inspire_addIntro1'],
  [C.INSPIRE_POW, 'icon_inspire_pow_1', 'DlgInspireType_1', 'inspire_addIntro2'],
  [C.INSPIRE_DEF, 'icon_inspire_def_1', 'DlgInspireType_2', 'inspire_addIntro3'],
  [C.INSPIRE_ATK, 'icon_inspire_atk_1', 'DlgInspireType_3', 'inspire_addIntro4'],
] as const;

/** What the armies can be inspired with before they go out. */
export class InspireWnd extends NormalWnd<{ war: number }> {
  declare _list: List<Inspiration>;

  protected override initView(): void {
    super.initView();
    this.listen(GEvent.MSG_NOTIFY_CURRENT_SCENE_CHANGE, () => this.close());
  }

  protected override updateWindow({ war }: { war: number }): void {
    this._list.dataProvider = KINDS.map(([inspire, picture, name, intro]) => ({ war, inspire, picture, name, intro }));
  }
}

export class InspireItem extends ItemRenderer<Inspiration> {
  declare imgInspire: Picture;
  declare txtInspire: Label;
  declare txtInspireDesc: Label;
  declare btnUse: Button;

  protected override childrenCreated(): void {
    this.btnUse.on('tap', () => ask('NET_COMM_USERINSPIRE', { war: this.data.war, inspire: this.data.inspire }));
  }

  protected override dataChanged(): void {
    this.imgInspire.source = this.data.picture;
    this.txtInspire.text = sentence(this.data.name);
    // The name stands above it.
    this.txtInspireDesc.text = sentence(this.data.intro).replace(/^.*：/, '');
  }
}
