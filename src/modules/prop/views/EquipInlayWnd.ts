import { NormalWnd } from '../../../core/NormalWnd';
import { WndUtils } from '../../../core/WndUtils';
import { ask } from '../../../models/ask';
import { EquipmentDictModel } from '../../../models/EquipmentDictModel';
import type { GearData } from '../../../models/GearData';
import type { RequestName } from '../../../net/messages';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import type { Picture } from '../../../platform/controls/Picture';
import { Component } from '../../../platform/display/Component';
import { sentence } from '../../../rules/LangPack2';
import { itemName } from '../../../rules/names';
import { itemGood, largePicture } from '../../../ui/controls/goods';
import { PropEventType } from '../PropEventType';
import { PropWinType } from '../PropWinType';
import { touchSocket } from '../sockets';

interface Inlaying {
  commandHoleEvent: RequestName;
  commandTakeonEvent: RequestName;
  commandTakeoffEvent: RequestName;
  equipId: number;
  /** 1 to 5, of horses 11 to 15. */
  equipKind: number;
  isHorse: boolean;
}

/** The three sockets of a piece of gear: they are opened, set with stones, and emptied. */
export class EquipInlayWnd extends NormalWnd<Inlaying> {
  declare img: Picture;
  declare _equip1: EquipInlayItem;
  declare _equip2: EquipInlayItem;
  declare _equip3: EquipInlayItem;

  protected override initView(): void {
    super.initView();
    this.sockets.forEach((socket, i) => socket.on('tap', () => this.touch(i)));
    this.listen(PropEventType.REFRESH_EQUIP_INLAY_VIEW, () => this.updateWindow(this._data));
    this.listen(PropEventType.INLAY_TAKEON_STONE, ({ stone }) => this.turn(this._data.commandTakeonEvent, stone));
  }

  private get sockets(): EquipInlayItem[] {
    return [this._equip1, this._equip2, this._equip3];
  }

  private get piece(): (GearData & { nType: number }) | undefined {
    const { equipId, isHorse } = this._data;
    return (isHorse ? EquipmentDictModel.dictHorseEquip : EquipmentDictModel.dictEquipment)[equipId];
  }

  protected override updateWindow({ isHorse }: Inlaying): void {
    this._title!.text = sentence(isHorse ? 'Widget_Inlay_Canvas_Diamond' : 'Widget_Inlay_Canvas_Stone');
    const { piece } = this;
    if (!piece) return this.close();
    this.img.source = largePicture(itemGood(piece.nType).picture);
    this.sockets.forEach((socket, i) => socket.refreshItem(i, piece.nHoleNum, piece.nStoreArr[i]));
  }

  private touch(index: number): void {
    const { equipId, equipKind, isHorse, commandHoleEvent, commandTakeoffEvent } = this._data;
    const { nHoleNum, nStoreArr } = this.piece!;
    touchSocket(index, nStoreArr[index], nHoleNum, isHorse, {
      takeOff: (stone) => this.turn(commandTakeoffEvent, stone),
      choose: () => WndUtils.openByEvent(PropEventType.OPEN_PROP, PropWinType.StoneSelect_Wnd, { commandEvent: PropEventType.INLAY_TAKEON_STONE, kind: isHorse ? equipKind + 10 : equipKind }),
      open: () => ask(commandHoleEvent, { equipId }),
    });
  }

  private turn(request: RequestName, stoneType: number): void {
    if (stoneType > 0) ask(request, { equipId: this._data.equipId, stoneType });
  }
}

/** A socket: closed, open, or with a stone. */
export class EquipInlayItem extends Component {
  declare _imgProp: Picture;
  declare _lblName: Label;
  declare btnAct: Button;

  constructor() {
    super();
    this.touchEnabled = true;
    this.touchChildren = false;
  }

  refreshItem(index: number, holes: number, stone: number): void {
    const set = stone > 0;
    this._imgProp.source = set ? largePicture(itemGood(stone).picture) : index < holes ? 'goods_11' : 'inlay_openHole';
    this._imgProp.element.classList.toggle('no-gem', !set && index < holes);
    this._lblName.text = set ? itemName(stone) : '';
    this._lblName.visible = set;
    this.btnAct.visible = !set;
    this.btnAct.label = sentence(index < holes ? 'Widget_InlayItem_inlay' : 'Widget_InlayItem_open');
  }
}
