import { GEvent } from '../../../core/GEvent';
import { announce } from '../../../core/GEventDispatcher';
import { Scene } from '../../../core/Scene';
import { WndOpenUtils } from '../../../core/WndOpenUtils';
import { WndUtils } from '../../../core/WndUtils';
import { ask } from '../../../models/ask';
import { CityArrModel } from '../../../models/CityArrModel';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import type { Backdrop } from '../../../platform/controls/Backdrop';
import { ConstantGlobal as C } from '../../../rules/ConstantGlobal';
import { sentence } from '../../../rules/LangPack2';
import { provinceAt } from '../../../ui/utils/geography';
import { BuildEventType } from '../../build/BuildEventType';
import { BuildWinType } from '../../build/BuildWinType';
import { CityEventType } from '../../city/CityEventType';
import { PracticeEventType } from '../../practice/PracticeEventType';
import { PracticeWinType } from '../../practice/PracticeWinType';
import { WorldmapEventType } from '../../worldmap/WorldmapEventType';
import { WorldmapWinType } from '../../worldmap/WorldmapWinType';
import { KingCityEventType } from '../KingCityEventType';
import { KingCityModel } from '../KingCityModel';
import { KingCityWinType } from '../KingCityWinType';
// The halls behind its doors share a file.
import './KingCityDrawWnd';

/** The court of the king city: six halls with their gifts before the great one. */
export class KingCityWnd extends Scene {
  declare protected _imgBg: Backdrop;
  declare lblInfo1: Label;
  declare lblInfo2: Label;
  declare lblInfo3: Label;
  declare lblInfo4: Label;
  declare lblInfo5: Label;
  declare lblInfo6: Label;
  /** Gods, beasts, generals of heaven, equipment, the training ground, mounts. */
  declare btn1: Button;
  declare btn2: Button;
  declare btn3: Button;
  declare btn4: Button;
  declare btn5: Button;
  declare btn6: Button;
  declare btnUpgrade: Button;
  declare btnEnter: Button;
  declare btnArmy: Button;
  declare btnTrans: Button;
  declare btnDispatch: Button;
  declare btnClose: Button;

  protected override initView(): void {
    const { KingCity_flywnd, KingCity_petWnd, KingCity_skyWnd, KingCity_equipWnd, KingCity_horseWnd, KingCity_upgradeWnd } = KingCityWinType;
    const doors = [
      [this.btn1, KingCity_flywnd], [this.btn2, KingCity_petWnd], [this.btn3, KingCity_skyWnd], [this.btn4, KingCity_equipWnd], [this.btn6, KingCity_horseWnd],
      [this.btnUpgrade, KingCity_upgradeWnd],
    ] as const;
    for (const [button, type] of doors) button.on('tap', () => WndUtils.openByEvent(KingCityEventType.OPEN_KINGCITY, type));
    this.btn5.on('tap', () => WndUtils.openByEvent(PracticeEventType.OPEN_PRACTICE, PracticeWinType.Practice_Scene));

    const marches = [[this.btnArmy, C.CAMPAIGN_TYPE_SOLDIER], [this.btnTrans, C.CAMPAIGN_TYPE_TRANSPORT], [this.btnDispatch, C.CAMPAIGN_TYPE_DISPATCH]] as const;
    for (const [button, type] of marches) {
      button.on('tap', () => {
        const { nXPos: tarX, nYPos: tarY } = CityArrModel.getKingCity()!;
        WndUtils.openByEvent(WorldmapEventType.OPEN_WORLDMAP, WorldmapWinType.WORLDMAP_CAMPAIGNWND, { type, tarX, tarY });
      });
    }
    this.btnEnter.on('tap', this.onEnter, this);
    this.btnClose.on('tap', () => WndOpenUtils.showLastScene());
    this.listen(KingCityEventType.MSG_SHOW_UPGRADE, () => this.showHall());
    // Its halls, which open over it, have new passes.
    this.listen(GEvent.MSG_SERVER_TIME_CROSS_DAY, () => ask('NET_COMM_KINGCITY_BUILD_INFO'));
  }

  protected override updateWindow(): void {
    const { strNickName, infoRedName, nMark, strUnionName, objCity } = UserInfoModel;
    const { strName, nXPos, nYPos, nId } = CityArrModel.getKingCity()!;
    const facts = [
      ['Dlg_Map_5', strNickName], ['Dlg_Map_1', `(${nXPos},${nYPos})`], ['Dlg_Map_2', provinceAt(nXPos, nYPos)],
      ['Dlg_Map_3', Math.floor(nMark)], ['Dlg_Map_4', strUnionName],
    ] as const;
    this.lblInfo1.text = strName;
    [this.lblInfo2, this.lblInfo3, this.lblInfo4, this.lblInfo5, this.lblInfo6].forEach((line, i) => (line.text = sentence(facts[i][0]) + facts[i][1]));
    if (infoRedName.bRedName) this.lblInfo2.add({ text: `(${sentence('USER_STATE_REDNAME')})`, color: 0xff0000, bold: true });

    const isHere = nId === objCity.nId;
    for (const march of [this.btnArmy, this.btnTrans, this.btnDispatch]) march.visible = !isHere;
    this.btnUpgrade.x = isHere ? 100 : -200;
    this.btnEnter.x = isHere ? 330 : 0;
    this.showHall();
    ask('NET_COMM_KINGCITY_BUILD_INFO');
  }

  /** The tiles of the great hall tell the grade. */
  private showHall(): void {
    this._imgBg.source = `king_court${Math.max(KingCityModel.instance.getKingCitKind(), KingCityModel.KINGCITY_KIND_2)}`;
  }

  private onEnter(): void {
    const { nId } = CityArrModel.getKingCity()!;
    if (nId !== UserInfoModel.objCity.nId) announce(CityEventType.MSG_SWITCH_CITY, { id: nId });
    WndUtils.openByEvent(BuildEventType.OPEN_BUILD, BuildWinType.Build_Scene);
  }
}
