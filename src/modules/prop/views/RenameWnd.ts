import { NormalWnd } from '../../../core/NormalWnd';
import { ask } from '../../../models/ask';
import { PropDictModel } from '../../../models/PropDictModel';
import type { Asked, RequestName } from '../../../net/messages';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import type { Picture } from '../../../platform/controls/Picture';
import { ConstantGlobal as C } from '../../../rules/ConstantGlobal';
import { sentence } from '../../../rules/LangPack2';
import { hint } from '../../../ui/alerts/hints';
import type { VirtualTextInput } from '../../../ui/controls/VirtualTextInput';
import { NameWordUtils } from '../../../ui/utils/NameWordUtils';

/** A request that gives a name, with what else it says. */
type Order = { [N in RequestName]: Asked<N> extends { name: string } ? { event: N; param: Asked<N> } : never }[RequestName];
type Renaming = Order & {
  /** The item that it costs, which also tells what gets the new name. */
  kind: number;
  /** The present name. */
  name: string;
};

/** Title, question, and how many characters fit; generals keep the limit of the field. */
const KINDS: Readonly<Record<number, readonly [title: string, question: string, most?: number]>> = {
  [C.PROP_CHENGCHIMINGPIAN]: ['Prop_CityRename_init', 'Prop_CityRename_init_1', 5],
  [C.PROP_WUJIANGMINGPIAN]: ['Prop_GenRename_init', 'Prop_GenRename_init2'],
  [C.PROP_JUNZHUMINGPIAN]: ['Prop_PlayerRename_init', 'Prop_PlayerRename_init_1', 6],
  [C.PROP_ZUOQIMINGPIAN]: ['Prop_HorseRename_init', 'Prop_HorseRename_init_1', 5],
};

/** The text to tell the player, where a name cannot be given. */
function refusalOf(kind: number, name: string): string | undefined {
  if (!PropDictModel.bHavePorpByType(kind)) return 'Prop_Rename_onConsume_2';
  if (!name) return 'Prop_Rename_onConsume_1';
  return NameWordUtils.instance.checkIllegal(name) ? 'Prop_Rename_onConsume' : undefined;
}

/** Gives a city, a general, the lord or a horse another name. */
export class RenameWnd extends NormalWnd<Renaming> {
  protected static override readonly css: string = 'd t c window corners sheet silk';
  declare imgCard: Picture;
  declare _lblConfirm: Label;
  declare _lblOldName: Label;
  declare _txtName: VirtualTextInput;
  declare _btnConsume: Button;
  declare _btnCancel: Button;

  protected override initView(): void {
    super.initView();
    this._btnConsume.on('tap', this.rename, this);
    this._txtName.on('enter', this.rename, this);
    this._btnCancel.on('tap', () => this.close());
  }

  protected override updateWindow({ kind, name }: Renaming): void {
    this.imgCard.source = `thing_${kind}`;
    this._lblOldName.text = name;
    this._txtName.askFor();
    const texts = KINDS[kind];
    if (!texts) return;
    const [title, question, most] = texts;
    this._title!.text = sentence(title);
    this._lblConfirm.text = sentence(question);
    if (most) this._txtName.maxChars = most;
  }

  private rename(): void {
    const { kind, event, param } = this._data;
    const { name } = this._txtName;
    const refusal = refusalOf(kind, name);
    if (refusal) hint(refusal);
    else ask<RequestName>(event, { ...param, name });
    this.close();
  }
}
