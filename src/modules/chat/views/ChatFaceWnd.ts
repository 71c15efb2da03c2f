import { announce } from '../../../core/GEventDispatcher';
import { NormalWnd } from '../../../core/NormalWnd';
import { StageManager } from '../../../core/StageManager';
import type { Label } from '../../../platform/controls/Label';
import { ItemRenderer, type List } from '../../../platform/controls/List';
import type { Picture } from '../../../platform/controls/Picture';
import { FaceManager } from '../../../ui/utils/faces';
import { ChatDataCache } from '../ChatDataCache';
import { ChatEventType } from '../ChatEventType';
import { chatWidth } from './chatWidth';

interface Face {
  num: string;
}

export class ChatFaceItem extends ItemRenderer<Face> {
  declare _icon: Picture;

  protected override dataChanged(): void {
    this._icon.source = FaceManager.instance.getIcon(`f:${this.data.num}`);
    this.element.onpointerenter = () => announce(ChatEventType.MSG_MOVE_FACE, this.data);
  }
}

/** The faces that a text can show. The one under the pointer is named. */
export class ChatFaceWnd extends NormalWnd {
  protected static override readonly css: string = 'd t c';
  declare _txtMove: Label;
  declare _list: List<Face>;

  protected override initView(): void {
    const faces = [...ChatDataCache.instance.iconMap.keys()].map((key) => ({ num: key.slice(1) }));
    this._list.dataProvider = faces;
    this._list.selectable = false;
    this._list.on('itemTap', ({ data: { item } }: any) => announce(ChatEventType.MSG_CHOOSE_FACE, item));
    this.listen(ChatEventType.MSG_MOVE_FACE, ({ num }) => {
      this._txtMove.text = ChatDataCache.instance.faceName(num) ?? '';
      this._list.selectedIndex = faces.findIndex((face) => face.num === num);
    });
  }

  /** Above the line in which one writes, where that ends. */
  override adjustPosition(): void {
    const { stage, stageHeight } = StageManager.instance;
    const scale = stage.near ? stage.near[0] : 1;
    this.scaleX = this.scaleY = scale;
    this.x = stage.clearWidth[0] + (chatWidth(scale) - this.width) * scale;
    this.y = stageHeight - (54 + this.height - 2) * scale;
  }
}
