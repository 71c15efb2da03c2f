import { WndUtils } from '../../core/WndUtils';
import { ask } from '../../models/ask';
import { WingEquipDictModel } from '../../models/WingEquipDictModel';
import { GeneralDataCache } from '../../modules/general/GeneralDataCache';
import { GeneralEventType } from '../../modules/general/GeneralEventType';
import { GeneralWinType } from '../../modules/general/GeneralWinType';
import { PropDataCache } from '../../modules/prop/PropDataCache';
import { PropEventType } from '../../modules/prop/PropEventType';
import { PropWinType } from '../../modules/prop/PropWinType';
import { sentence } from '../../rules/LangPack2';
import { hint } from '../alerts/hints';
import type { Good } from '../controls/goods';
import { GearSlot } from './GearSlot';
import { wingGood } from './wings';

/** A general's place for a wing. */
export class GeneralGhostEquipItem extends GearSlot {
  constructor() {
    super();
    this.kind = sentence('Widget_EquipInterfaceItem_wing_2');
  }

  protected override get lacks(): number {
    return PropDataCache.GENERAL_WING_TYPEID;
  }

  protected goodOf(equipId: number): Good | undefined {
    return wingGood(equipId);
  }

  protected refusal(): string | undefined {
    return this.isAway ? 'Widget_EquipInterfaceItem_onClick' : undefined;
  }

  protected showInfo(): void {
    WndUtils.openByEvent(GeneralEventType.OPEN_GENERAL, GeneralWinType.GeneralGhostEquipInfo_Wnd, { equipId: this.equipId });
  }

  protected choose(): void {
    chooseWing('NET_COMM_GENERAL_TAKEON_WING');
  }
}

/** Offers the wings that nobody wears to the general whom the windows show. */
export function chooseWing(request: 'NET_COMM_GENERAL_TAKEON_WING' | 'NET_COMM_GENERAL_REPLACE_WING'): void {
  if (!Object.values(WingEquipDictModel.dictWing).some(({ nTieGen, nTieHorse }) => nTieGen === -1 && nTieHorse === -1)) return hint('Widget_EquipInterfaceItem_wing_4');
  const genId = GeneralDataCache.instance.currentGenId;
  const data = { kind: PropDataCache.GENERAL_WING_TYPEID, genId, take: (equipId: number) => ask(request, { genId, equipId }) };
  WndUtils.openByEvent(PropEventType.OPEN_PROP, PropWinType.EquipSelect_Wnd, data);
}
