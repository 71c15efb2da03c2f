import { WndUtils } from '../../../core/WndUtils';
import { ask } from '../../../models/ask';
import { UserInfoModel } from '../../../models/UserInfoModel';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { hint } from '../../../ui/alerts/hints';
import { Place } from '../../../ui/places/Place';
import { PlacesScene } from '../../../ui/places/PlacesScene';
import { entryTo } from '../entry';
import { ZhengbaDataCache } from '../ZhengbaDataCache';
import { ZhengbaEventType } from '../ZhengbaEventType';
import { ZhengbaWinType } from '../ZhengbaWinType';

/** A famous city on the map. The flag of the alliance that holds it flies there. */
export class ZhengbaObject extends Place {
  /** The city whose market was asked for last. */
  static nOpenId = 0;
  static nOpenLv = 0;

  override refresh(): void {
    const city = ZhengbaDataCache.instance.forceCitys[this.id];
    const isHeld = (city?.nState ?? 0) > 0;
    this.battleNameTxt.text = Ini_Rules.ruleTaskForceDict[this.id]?.strName ?? '';
    this._bgImage.source = ZhengbaDataCache.instance.getForceImageById(this.id);
    this.outerImg.source = isHeld ? (city!.strUnion === UserInfoModel.strUnionName ? 'levels_flag' : 'levels_flag_held') : '';
    this.lblCount.text = isHeld ? [...city!.strUnion][0] : '';
    this.groupArmy.visible = (city?.nOrder ?? 0) > 0;
    this.burn(city?.bWaitting === 1);
  }

  protected override onTouch(): void {
    if (PlacesScene.isInScroll) return;
    const { id, lv } = this;
    const entry = entryTo(ZhengbaDataCache.instance.forceCitys[id], UserInfoModel);
    if (entry === 'lobby') WndUtils.openByEvent(ZhengbaEventType.OPEN_ZHENGBA, ZhengbaWinType.Zhengba_LobbyWnd, { id, lv });
    else if (entry === 'reward') WndUtils.openByEvent(ZhengbaEventType.OPEN_ZHENGBA, ZhengbaWinType.Zhengba_EncourageWnd, { id });
    else if (entry !== 'market') hint(entry);
    else {
      Object.assign(ZhengbaObject, { nOpenId: id, nOpenLv: lv });
      ask('NET_COMM_NPCSHOP_ITEM', { type: 2, level: lv });
    }
  }
}
