import { WndUtils } from '../../../core/WndUtils';
import type { Label } from '../../../platform/controls/Label';
import type { Picture } from '../../../platform/controls/Picture';
import { Component } from '../../../platform/display/Component';
import { EquipEventType } from '../../equip/EquipEventType';
import { EquipWinType } from '../../equip/EquipWinType';
import { ReportEventType } from '../../report/ReportEventType';
import { ReportWinType } from '../../report/ReportWinType';
import { TownEventType } from '../TownEventType';
import type { TownNpcVo } from '../TownNpcVo';
import { TownWinType } from '../TownWinType';

/** What somebody of the town is there for, by his id. The others only stand about. */
const SERVICES: Readonly<Record<number, readonly [event: string, winType: number]>> = {
  5: [EquipEventType.OPEN_EQUIP, EquipWinType.EquipmentDivision_Wnd],
  9: [TownEventType.OPEN_TOWN, TownWinType.SecretMake_Wnd],
  14: [TownEventType.OPEN_TOWN, TownWinType.SkillMake_Wnd],
  15: [TownEventType.OPEN_TOWN, TownWinType.PetMake_Wnd],
  16: [ReportEventType.OPEN_REPORT, ReportWinType.Report_Wnd],
  17: [TownEventType.OPEN_TOWN, TownWinType.MixStone_Wnd],
};

/** Somebody of the town or the temple, with his name. */
export class TownNpc extends Component {
  protected static override readonly css: string = 'd t c';
  declare _npc: Picture;
  declare _txtName: Label;
  nId = 0;

  constructor() {
    super();
    this.touchEnabled = true;
    this.touchChildren = false;
    this.on('tap', this.serve, this);
  }

  setData({ img, name, id }: Pick<TownNpcVo, 'img' | 'name' | 'id'>): void {
    this._npc.source = img;
    this._txtName.text = name;
    this.nId = id;
  }

  private serve(): void {
    const service = SERVICES[this.nId];
    if (service) WndUtils.openByEvent(...service);
  }
}
