import { ask } from '../../../models/ask';
import { PropDictModel } from '../../../models/PropDictModel';
import { ConstantGlobal as C } from '../../../rules/ConstantGlobal';
import { sentence } from '../../../rules/LangPack2';
import { Alert } from '../../../ui/alerts/Alert';
import { hint } from '../../../ui/alerts/hints';
import { RoomGensWnd } from '../../worldmap/views/RoomGensWnd';
import { UnionWarDataCache } from '../UnionWarDataCache';
import { UnionWarEventType as E } from '../UnionWarEventType';

/** The player's generals in the room. A rope can be readied for the coming battle, to catch what the enemies leave. */
export class UnionWarGenWnd extends RoomGensWnd {
  protected readonly supplyRequest = 'NET_COMM_PVE_OWNERSUPPLY';
  protected readonly war = C.INSPIRE_UNIONBATTLE;

  protected override get gens(): readonly number[] {
    return UnionWarDataCache.instance.genArr;
  }

  protected override initView(): void {
    super.initView();
    this.btnKunxiansuo.on('tap', () => this.onKunxiansuo());
    this.listen(E.MSG_BUBING, () => this.updateWindow());
  }

  protected override updateWindow(): void {
    super.updateWindow();
    this.btnKunxiansuo.included = true;
  }

  private onKunxiansuo(): void {
    if (!PropDictModel.bHavePorpNumByType(C.PROP_KUNXIANSHENG)) return hint('OrderNumControler1');
    if (UnionWarDataCache.instance.isUseing) return hint('unionWarRoom_24');
    Alert.confirm(sentence('unionWarRoom_25'), () => ask('NET_COMM_PVE_OWNERPETCATCHER'));
  }
}
