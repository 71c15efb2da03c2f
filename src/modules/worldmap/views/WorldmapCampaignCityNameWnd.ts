import { announce } from '../../../core/GEventDispatcher';
import { NormalWnd } from '../../../core/NormalWnd';
import { WndUtils } from '../../../core/WndUtils';
import type { Button } from '../../../platform/controls/Button';
import { hint } from '../../../ui/alerts/hints';
import type { VirtualTextInput } from '../../../ui/controls/VirtualTextInput';
import { NameWordUtils } from '../../../ui/utils/NameWordUtils';
import type { DlgData_Campaign } from '../DlgData_Campaign';
import { WorldmapEventType } from '../WorldmapEventType';
import { WorldmapWinType } from '../WorldmapWinType';

/** Asks for the name of a city that is to be founded, and lets the founders go. */
export class WorldmapCampaignCityNameWnd extends NormalWnd<{ type: number; data: DlgData_Campaign }> {
  declare txtName: VirtualTextInput;
  declare btnConsume: Button;
  declare btnCancel: Button;

  protected override initView(): void {
    super.initView();
    this.btnConsume.on('tap', this.found, this);
    this.txtName.on('enter', this.found, this);
    this.btnCancel.on('tap', () => this.close());
  }

  protected override updateWindow(): void {
    this.txtName.askFor();
  }

  private found(): void {
    const strCityName = this.txtName.name;
    if (!strCityName) return hint('Widget_CampaignCityName_onCreat');
    if (NameWordUtils.instance.checkIllegal(strCityName)) return hint('Prop_Rename_onConsume');
    const { type, data } = this.data;
    announce(WorldmapEventType.MSG_CAMPAIGN, { type, data: Object.assign(data, { strCityName }) });
    this.close();
    WndUtils.closeByEvent(WorldmapEventType.OPEN_WORLDMAP, WorldmapWinType.WORLDMAP_CAMPAIGNWND);
  }
}
