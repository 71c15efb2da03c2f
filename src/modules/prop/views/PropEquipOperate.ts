/*
 * Shows one piece of equipment and offers to repair it, set it with stones, mail it or discard it.
 * The window data holds little more than an id and a flag for horses: `piece` looks up the record
 * by them at every use, and `requests` picks the matching set of request names. Repairing and
 * stone setting hand those names on to another window, while discarding asks the player and then
 * sends its request from here.
 */
import { WndUtils } from '../../../core/WndUtils';
import { ask } from '../../../models/ask';
import type { EquipmentData } from '../../../models/EquipmentData';
import { EquipmentDictModel } from '../../../models/EquipmentDictModel';
import type { HorseEquipData } from '../../../models/HorseEquipData';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import { Alert } from '../../../ui/alerts/Alert';
import { hint } from '../../../ui/alerts/hints';
import type { Exhibit } from '../../../ui/controls/Exhibit';
import type { Fact } from '../../../ui/controls/Fact';
import { gearGood } from '../../../ui/controls/goods';
import { mail } from '../itemActs';
import { PropDataCache } from '../PropDataCache';
import { PropEventType } from '../PropEventType';
import { PropWinType } from '../PropWinType';
import { NicheWnd } from './NicheWnd';

interface Piece {
  equipId: number;
  equipType: number;
  isHorse: boolean;
}

/** Equipment of generals and of horses has the same requests, each its own. */
const generals = {
  repair: 'NET_COMM_EQUIPMENTREPAIR',
  drop: 'NET_COMM_EQUIPMENTDROP',
  inlay: {
    commandHoleEvent: 'NET_COMM_EQUIP_HOLE', commandTakeonEvent: 'NET_COMM_EQUIP_TAKE_STONE',
    commandTakeoffEvent: 'NET_COMM_EQUIP_TAKEOFF_STONE',
  },
} as const;
const horses = {
  repair: 'NET_COMM_HORSEEQUIP_REPAIR',
  drop: 'NET_COMM_HORSEEQUIP_DROP',
  inlay: {
    commandHoleEvent: 'NET_COMM_HORSE_EQUIP_HOLE', commandTakeonEvent: 'NET_COMM_HORSE_EQUIP_TAKE_STONE',
    commandTakeoffEvent: 'NET_COMM_HORSE_EQUIP_TAKEOFF_STONE',
  },
} as const;

/** A piece of equipment in the bag: it is repaired, set with stones, mailed or discarded. */
export class PropEquipOperate extends NicheWnd<Piece> {
  declare exhibit: Exhibit;
  declare lblType: Fact;
  declare lblBinding: Fact;
  declare lblDurable: Fact;
  declare _txtMsg: Label;
  declare _btnRepair: Button;
  declare _btnDiscard: Button;
  declare _btnMailSend: Button;
  declare _btnSetStone: Button;
  declare _btnCancel: Button;

  protected override initView(): void {
    super.initView();
    this._btnRepair.on('tap', this.repair, this);
    this._btnDiscard.on('tap', this.discard, this);
    // The data is read at the tap, not when the handler is bound, so the parcel is the piece shown
    // at that moment. The last argument is 2 for horse gear and 1 for that of generals.
    this._btnMailSend.on('tap', () => mail(this._data.equipId, this._data.equipType, this._data.isHorse ? 2 : 1));
    this._btnSetStone.on('tap', this.setStone, this);
    this._btnCancel.on('tap', () => this.close());
  }

  /**
   * The flag must belong to the id, since the two dictionaries are looked up separately. A piece
   * that is no longer in its dictionary gives undefined.
   */
  private get piece(): EquipmentData | HorseEquipData | undefined {
    const { equipId, isHorse } = this._data;
    return (isHorse ? EquipmentDictModel.dictHorseEquip : EquipmentDictModel.dictEquipment)[equipId];
  }

  /** The window goes with its piece. */
  protected override updateWindow({ equipType, isHorse }: Piece): void {
    const { piece } = this;
    if (!piece) return this.close();
    this.exhibit.good = gearGood(piece);
    this.lblType.text = sentence('Widget_EquipTip_display', piece.nKind);
    // The inner text is looked up first and then put into the outer one as its argument.
    this.lblBinding.text = sentence('Widget_EquipTip_display_3', sentence(isHorse ? 'Widget_EquipTip_init_4' : 'Widget_EquipTip_init_5'));
    this.lblDurable.text = sentence('Widget_EquipTip_display_5', piece.nEnduring, piece.nDurMax);
    this._txtMsg.text = (Ini_Rules.rulePropDict[equipType]?.strIntro ?? '').replaceAll('\n', '');
  }

  private get requests(): typeof generals | typeof horses {
    return this._data.isHorse ? horses : generals;
  }

  private repair(): void {
    // Needs the piece to be in its dictionary still, as the assertion skips the check that
    // `updateWindow` makes.
    const { nEnduring, nDurMax } = this.piece!;
    // With 50 of 50 the player gets the hint, with 30 of 50 the window opens. A maximum of 0 also
    // goes on to the window, because the second condition fails.
    if (nEnduring >= nDurMax && nDurMax > 0) return hint('Widget_EquipInterfaceItem_toRepair_1');
    WndUtils.openByEvent(PropEventType.OPEN_PROP, PropWinType.SpeedUp_Wnd, { command: this.requests.repair, hostId: this._data.equipId, time: 0 });
  }

  private discard(): void {
    const { equipId } = this._data;
    // The id is taken before the question appears, so the answer concerns the piece that was shown
    // at the tap.
    Alert.confirm(sentence('Widget_Prop_EquipmentDlg_onDrop_1'), () => ask(this.requests.drop, { equipId }));
  }

  private setStone(): void {
    const { equipId, isHorse } = this._data;
    // Horse kinds are shifted by a constant, so a horse piece of kind 3 is passed as 3 plus that
    // constant, and a general's as plain 3.
    const equipKind = this.piece!.nKind + (isHorse ? PropDataCache.HORSE_EQUIP_TYPEID : 0);
    WndUtils.openByEvent(PropEventType.OPEN_PROP, PropWinType.EquipInlay_Wnd, { ...this.requests.inlay, equipId, equipKind, isHorse });
  }
}
