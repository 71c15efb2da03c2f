import { listen } from '../../../core/listen';
import { CityArrModel } from '../../../models/CityArrModel';
import { LordsArrModel } from '../../../models/LordsArrModel';
import { ordersLeft } from '../../../models/orders';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { Button } from '../../../platform/controls/Button';
import type { Group } from '../../../platform/controls/Group';
import type { Label } from '../../../platform/controls/Label';
import { Picture } from '../../../platform/controls/Picture';
import { sentence } from '../../../rules/LangPack2';
import type { HeadImage } from '../../../ui/controls/HeadImage';
import { EffectManager } from '../../../ui/effects/EffectManager';
import { NumberUtils } from '../../../ui/utils/NumberUtils';
import { InsideEventType } from '../../inside/InsideEventType';
import { KingCityEventType } from '../../kingcity/KingCityEventType';
import { ShopEventType } from '../../shop/ShopEventType';
import { UserInfoEventType } from '../../userinfo/UserInfoEventType';
import { ZhengbaEventType } from '../../zhengba/ZhengbaEventType';
import { OperatorEventType } from '../OperatorEventType';
import { BarView } from './BarView';

const short = (value: number): string => NumberUtils.numToDotString(Math.floor(value), true);

/** The figures in the strip, each with what it is called. */
const FIGURES: readonly [part: string, caption: string, value: () => string | number][] = [
  ['txtGold', 'hud_gold', () => short(UserInfoModel.objCity.nGold)],
  ['txtRice', 'hud_rice', () => short(UserInfoModel.objCity.nRice)],
  ['txtWood', 'hud_wood', () => short(UserInfoModel.objCity.nWood)],
  ['txtIron', 'hud_iron', () => short(UserInfoModel.objCity.nIron)],
  ['txtTaofa', 'Dlg_Task_type3', ordersLeft],
  ['txtMoney', 'hud_money', () => short(UserInfoModel.nMoney)],
  ['txtLijin', 'hud_present', () => short(UserInfoModel.nPresent)],
  ['txtScore', 'hud_score', () => short(UserInfoModel.nFieldMark)],
  ['txtPlane', 'hud_plane', () => `${LordsArrModel.instance.getMyNpcNum()}/${LordsArrModel.instance.getMyNpcMaxNum()}`],
];

/** What the player owns, and who he is. */
export class OperatorTopView extends BarView {
  declare txtName: Label;
  declare txtCity: Label;
  declare imgCity: Label;
  declare headimg: HeadImage;
  declare btnTask: Button;
  declare _lord: Group;

  constructor() {
    super();
    const changes = [
      ShopEventType.REFRESH_MONEY, UserInfoEventType.NET_COMM_CITYINFO_REPLAY, InsideEventType.NET_COMM_SOURCEINFO_REPLAY,
      UserInfoEventType.NET_COMM_NPCFLAG_REPLAY, ZhengbaEventType.NET_COMM_FORCE_RESULT_REPLAY, KingCityEventType.NET_COMM_LORDS_CITY_INFO_REPLAY,
      KingCityEventType.NET_COMM_LORDS_CITY_UPDATE_REPLAY, KingCityEventType.NET_COMM_LORDS_NPC_RELIEVE_REPLAY,
      UserInfoEventType.REFRESH_USER_CITY_SCENE, UserInfoEventType.NET_COMM_CITYRENAME_REPLAY, UserInfoEventType.UPDATE_NICKNAME,
      UserInfoEventType.NET_COMM_CHANGEUSERHEAD_REPLAY,
    ];
    for (const event of changes) listen(this, event, this.refreshView);
    listen(this, OperatorEventType.SHOW_GAINS, ({ goods, from }) => goods.forEach((good, i) => this.fetch(good.slice(1), from.x + 60 * (i % 2), from.y + 20 * Math.floor(i / 2))));
    this.on('added', this.refreshView, this);
  }

  protected override childrenCreated(): void {
    for (const [part, caption] of FIGURES) this.label(`${part}Name`).text = sentence(caption);
    this.btnTask.on('tap', () => this.press(this.btnTask, 'btnTask'));
  }

  private fetch(good: string, sourceX: number, sourceY: number): void {
    const picture = Object.assign(new Picture(), { source: `icon_buy_${good.toLowerCase()}`, width: 32, height: 32 });
    const { x: toX, y: toY } = this.label(`txt${good}`).localToGlobal(-24, -4);
    EffectManager.instance.createEffect('FLY', 0.7, [picture], { sourceX, sourceY, toX, toY });
  }

  private label(part: string): Label {
    return this.partNamed<Label>(part);
  }

  /** In a city the panel beside it tells who the lord is. */
  set inside(on: boolean) {
    this._lord.visible = !on;
  }

  private refreshView(): void {
    if (!this.created) return;
    // A label that keeps its text costs nothing.
    for (const [part, , value] of FIGURES) this.label(part).text = value();
    this.txtName.text = UserInfoModel.strNickName;
    this.txtCity.text = UserInfoModel.objCity.strName;
    this.imgCity.text = sentence(CityArrModel.isMainCity(UserInfoModel.objCity.nId) ? 'hud_city' : 'hud_branch');
    this.headimg.source = `head_${UserInfoModel.nPic}`;
  }
}
