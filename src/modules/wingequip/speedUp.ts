import { WndUtils } from '../../core/WndUtils';
import type { WingEquipData } from '../../models/WingEquipData';
import { PropEventType } from '../prop/PropEventType';
import { PropWinType } from '../prop/PropWinType';

/** With fewer seconds left an upgrade is left to itself. */
const SOON = 120;

/** Offers the items that shorten the upgrade of a wing or of god equipment. */
export function speedUp({ nId, nDelay }: WingEquipData): void {
  if (nDelay < SOON) return;
  WndUtils.openByEvent(PropEventType.OPEN_PROP, PropWinType.SpeedUp_Wnd, { command: 'NET_COMM_WING_GOD_EQUIP_UPGRADE_ACC', hostId: nId, time: nDelay });
}
