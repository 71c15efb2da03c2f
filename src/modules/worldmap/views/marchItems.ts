import { WndUtils } from '../../../core/WndUtils';
import { ask } from '../../../models/ask';
import type { EventData } from '../../../models/EventData';
import type { EventGarrison } from '../../../models/EventGarrison';
import { PropDictModel } from '../../../models/PropDictModel';
import { TimeUtils } from '../../../models/TimeUtils';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import { ConstantGlobal as C } from '../../../rules/ConstantGlobal';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import { hasteCost } from '../../../rules/marching';
import { Alert } from '../../../ui/alerts/Alert';
import { TextRow, type Texts } from '../../../ui/controls/TextRow';
import { PropEventType } from '../../prop/PropEventType';
import { PropWinType } from '../../prop/PropWinType';
import { ShopUtils } from '../../shop/ShopUtils';
import { campaignName } from '../campaignNames';
import type { MarchTrack } from './MarchTrack';

/** Which pack of talismans is offered to whom so many are lacking. */
export const packFor = (lacking: number): number => (lacking >= 100 ? C.PROP_DACHUANYINBAO : C.PROP_XIAOCHUANYINBAO);

/** A march with its road. */
abstract class MarchItem extends TextRow<EventData> {
  declare track: MarchTrack;
  protected texts: Texts<EventData> = { _label1: ({ nType }) => campaignName(nType), _label4: 'strSrcCityName', _label5: 'strTarCityName' };

  protected override dataChanged(): void {
    super.dataChanged();
    this.track.march = this.data;
  }

  protected askDetail(): void {
    ask('NET_COMM_EVENTDETAIL', { id: this.data.nDBId });
  }
}

/** One of the player's own. Called back it is from its detail. */
export class WorldmapMyStatusItem extends MarchItem {
  declare _btn1: Button;
  declare _btn2: Button;

  protected override childrenCreated(): void {
    this._btn1.on('tap', this.askDetail, this);
    this._btn2.on('tap', this.hurry, this);
  }

  protected override dataChanged(): void {
    super.dataChanged();
    const { nStatus, nType } = this.data;
    this._btn1.label = sentence(nStatus === 0 ? 'command_39' : 'command_2');
    this._btn2.included = nType !== C.CAMPAIGN_TYPE_ROB || nStatus !== 0;
  }

  private hurry(): void {
    const cost = hasteCost(this.data.nRestTime, this.data.nStatus > 0);
    const lacking = cost - PropDictModel.bHavePorpNumByType(C.PROP_CHUANYINFU);
    if (lacking > 0) return ShopUtils.show(sentence('Widget_EventStatus2'), C.SHOP_JUNZHUBAOWU, packFor(lacking));
    const { nDBId: id } = this.data;
    Alert.confirm(sentence('Widget_EventStatus1', cost), () => ask('NET_COMM_WAR_ARRIVENOW', { id }));
  }
}

/** One that comes against the player. */
export class WorldmapEnemyStatusItem extends MarchItem {
  declare btnProp: Button;
  protected override texts: Texts<EventData> = { _label1: ({ nType }) => campaignName(nType), _label3: 'strEnemyName', _label4: 'strSrcCityName', _label5: 'strTarCityName' };

  protected override childrenCreated(): void {
    this.btnProp.on('tap', () => {
      const { nDBId: id } = this.data;
      WndUtils.openByEvent(PropEventType.OPEN_PROP, PropWinType.PropConsume_Wnd, {
        arrs: [
          { type: C.PROP_BAGUAZHEN, command: 'NET_COMM_PROPUSE_WITHDRAW', id },
          { type: C.PROP_TANMA, command: 'NET_COMM_PROPUSE_ENEMYINFO', id },
        ],
      });
    });
  }
}

/** An ally who comes to help. */
export class WorldmapAllyItem extends MarchItem {
  declare _btnAlly: Button;
  protected override texts: Texts<EventData> = { _label2: 'strEnemyName', _label3: 'strSrcCityName', _label4: 'strTarCityName', _label5: 'strEndTime' };

  protected override childrenCreated(): void {
    this._btnAlly.on('tap', this.askDetail, this);
  }
}

/** A general of the player's who guards another's city. */
export class WorldmapGarrisonItem extends TextRow<EventGarrison> {
  declare _label7: Label;
  declare _btnWithDraw: Button;
  private counted?: EventGarrison;
  protected readonly texts: Texts<EventGarrison> = {
    _label1: 'strGenName', _label2: ({ nArmType, nArmNum }) => `${Ini_Rules.ruleArmyDict[nArmType]?.strName ?? ''}${nArmNum}`, _label4: 'strSrcCityName', _label5: 'strTarCityName', _label6: 'strPlayerName',
  };

  protected override childrenCreated(): void {
    this._btnWithDraw.on('tap', () => ask('NET_COMM_EVENTWITHDRAWGARRISON', { id: this.data.nDBId }));
    this.on('removed', () => this.counted?.off(this.counted.GARRISONTIME_CHANGED, this.count, this));
  }

  protected override dataChanged(): void {
    super.dataChanged();
    this.counted?.off(this.counted.GARRISONTIME_CHANGED, this.count, this);
    this.counted = this.data;
    this.data.on(this.data.GARRISONTIME_CHANGED, this.count, this);
    this.count();
  }

  private count(): void {
    this._label7.text = TimeUtils.getTimeFromInt(this.data.nGarrisonTime);
  }
}
