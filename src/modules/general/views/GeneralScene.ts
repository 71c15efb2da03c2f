import { GEventDispatcher } from '../../../core/GEventDispatcher';
import { Scene } from '../../../core/Scene';
import { WndUtils } from '../../../core/WndUtils';
import { GeneralArrModel } from '../../../models/GeneralArrModel';
import type { GeneralData } from '../../../models/GeneralData';
import { PropDictModel } from '../../../models/PropDictModel';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { Button } from '../../../platform/controls/Button';
import type { Group } from '../../../platform/controls/Group';
import type { Label } from '../../../platform/controls/Label';
import type { Picture } from '../../../platform/controls/Picture';
import type { TouchPoint } from '../../../platform/display/events';
import { ConstantGlobal } from '../../../rules/ConstantGlobal';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { LangPack2 } from '../../../rules/LangPack2';
import { Alert } from '../../../ui/alerts/Alert';
import { CongratulationIntroWnd } from '../../../ui/alerts/CongratulationIntroWnd';
import { hint, tell } from '../../../ui/alerts/hints';
import type { FormationField } from '../../../ui/formation/FormationField';
import '../../../ui/formation/FormationField';
import { MusicAsc } from '../../../ui/sound/MusicAsc';
import { MusicPlayer } from '../../../ui/sound/MusicPlayer';
import { EquipEventType } from '../../equip/EquipEventType';
import { EquipWinType } from '../../equip/EquipWinType';
import { KingCityEventType } from '../../kingcity/KingCityEventType';
import { NewerDataCache } from '../../newer/NewerDataCache';
import { NewerEventType } from '../../newer/NewerEventType';
import { ShopUtils } from '../../shop/ShopUtils';
import { UserInfoEventType } from '../../userinfo/UserInfoEventType';
import { WingEquipEventType } from '../../wingequip/WingEquipEventType';
import { WorldmapEventType } from '../../worldmap/WorldmapEventType';
import { WorldmapWinType } from '../../worldmap/WorldmapWinType';
import { GeneralDataCache } from '../GeneralDataCache';
import { GeneralEventType } from '../GeneralEventType';
import { GeneralWinType } from '../GeneralWinType';
import { brokenPieces, readyToRise } from '../levelUp';
import { GeneralPositionItem } from './GeneralPositionItem';
import type { LordsView } from './LordsView';
import './LordsView';

/** The ranks lean: each row stands further left than the one behind it. */
const AREAS = [0, 203, 406].flatMap((back) => [720, 643, 561, 482].map((left, row) => [left - back, left - back + 203, 224 + 95 * row, 319 + 95 * row] as const));
/** The places of the rest house: seven in a row. */
const PLACES = Array.from({ length: ConstantGlobal.CITY_GEN_INACTIVE_NUM }, (_, i) => ({ x: 140 + (i % 7) * 119, y: i < 7 ? 372 : 546 }));

let introduced = false;

/** The generals of the current city on the drill ground, or in the rest house. */
export class GeneralScene extends Scene {
  declare ground: Picture;
  declare embattle: Picture;
  declare lords: LordsView;
  declare master: LordsView;
  declare mats: Group;
  declare field: FormationField;
  declare house: Group;
  declare title: Label;
  declare btnClose: Button;
  declare btnStar: Button;
  declare btnRepair: Button;
  declare btnLevel: Button;
  declare btnHouse: Button;
  declare btnEmbattle: Button;
  declare btnSave: Button;
  private readonly guests: GeneralPositionItem[] = [];

  protected override initView(): void {
    this.field.lay({ areas: AREAS, feet: { x: 0, y: 2 }, grip: { x: 6, y: 68 }, Item: GeneralPositionItem, state: () => GeneralDataCache.instance });
    for (const place of PLACES) this.guests.push(Object.assign(this.house.addChild(new GeneralPositionItem()), place, { rank: 'house' }));
    this.field.on('tap', this.onTap, this);
    this.house.on('tap', this.onTap, this);
    this.btnClose.on('tap', () => WndUtils.openByEvent(WorldmapEventType.OPEN_WORLDMAP, WorldmapWinType.WORLDMAP_SCENE));
    this.btnStar.on('tap', () => WndUtils.openByEvent(GeneralEventType.OPEN_GENERAL, GeneralWinType.GeneralAdvance_Wnd));
    this.btnRepair.on('tap', this.repairAll, this);
    this.btnLevel.on('tap', this.riseAll, this);
    this.btnHouse.on('tap', this.switchPage, this);
    this.btnEmbattle.on('tap', () => this.edit(true));
    this.btnSave.on('tap', this.save, this);
    this.lords.on('tap', () => WndUtils.openByEvent(GeneralEventType.OPEN_GENERAL, GeneralWinType.LordsRelieve_Wnd));
    this.master.on('tap', this.enterArmoury, this);
    for (const event of [GeneralEventType.REFRESH_GENERAL_SCENE, GeneralEventType.REFRESH_GENERAL_VIEW, UserInfoEventType.REFRESH_USER_CITY_SCENE, WingEquipEventType.GENERAL_WING_REFRESH]) {
      this.listen(event, this.draw);
    }
    this.listen(KingCityEventType.NET_COMM_LORDS_CITY_RELIEVE_REPLAY, this.showEntrance);
    this.listen(NewerEventType.NEWER_SHINER, this.shine);
  }

  protected override updateWindow(): void {
    MusicPlayer.playBGM(MusicAsc.COMMANDGEN);
    GeneralDataCache.instance.isMove = false;
    this.edit(false);
    this.showPage(false);
    this.showEntrance();
    this.shine();
    if (!introduced) this.introduce();
    introduced = true;
  }

  private get page(): GeneralData[] {
    return GeneralDataCache.instance.isHouse ? GeneralArrModel.getCurrentCityStandbyGens() : GeneralArrModel.getCurrentCityActionGens();
  }

  private showPage(house: boolean): void {
    GeneralDataCache.instance.isHouse = house;
    this.title.text = LangPack2.sentence(house ? 'generalvice2' : 'generalvice1');
    this.btnHouse.label = LangPack2.sentence(house ? 'generalvice1' : 'generalvice2');
    this.btnHouse.icon = house ? 'operator_btnDianjiang' : 'general_btnHouse';
    this.ground.source = house ? 'login_commanding_room1' : 'login_commanding_room';
    this.field.visible = this.btnEmbattle.visible = !house;
    this.house.visible = this.mats.visible = house;
    this.element.classList.toggle('resting', house);
    this.draw();
  }

  private draw(): void {
    if (!GeneralDataCache.instance.isHouse) return this.field.refresh();
    for (const guest of this.guests) guest.clearItem();
    for (const { nId, nPos } of this.page) this.guests[-nPos - 1]?.updateItem(nId, -nPos - 1);
  }

  private onTap({ target }: TouchPoint): void {
    if (this.field.editing || !(target instanceof GeneralPositionItem) || !target.genId) return;
    GeneralDataCache.instance.addCurrentGeneral(target.genId, target.genPos);
    WndUtils.openByEvent(GeneralEventType.OPEN_GENERAL, GeneralWinType.General_Wnd);
  }

  private switchPage(): void {
    if (this.field.editing) return tell('embattle_5_1');
    this.showPage(!GeneralDataCache.instance.isHouse);
  }

  private edit(on: boolean): void {
    this.field.editing = this.embattle.visible = this.btnSave.visible = on;
    this.btnEmbattle.visible = !on && !GeneralDataCache.instance.isHouse;
  }

  private save(): void {
    const arr = this.field.save();
    this.edit(false);
    if (arr.length) GEventDispatcher.instance.dispatchEvent(GeneralEventType.NET_COMM_GENERAL_EXCHANGE_REQUEST, { arr });
  }

  private riseAll(): void {
    if (this.field.editing) return tell('embattle_5_1');
    const ready = readyToRise(this.page);
    if (!ready.length) hint('CommandingRoom_lvUp');
    for (const { nId } of ready) GEventDispatcher.instance.dispatchEvent(GeneralEventType.NET_COMM_GENERALUPGRADE_REQUEST, { genId: nId });
  }

  private repairAll(): void {
    if (this.field.editing) return hint('embattle_5_1');
    const count = brokenPieces(this.page);
    const hammer = ConstantGlobal.PROP_XIULICHUI;
    if (!count) return hint('CommandingRoom_onSupply_1');
    if (!PropDictModel.bHavePorpByType(hammer, count)) {
      return ShopUtils.show(LangPack2.sentence('CommandingRoom_onSupply_2', count), Number(Ini_Rules.rulePropDict[hammer]?.nKind), hammer);
    }
    const assist = Number(GeneralDataCache.instance.isHouse);
    Alert.show(LangPack2.sentence('CommandingRoom_onSupply', count, count), (answer) => {
      if (answer === Alert.YES) GEventDispatcher.instance.dispatchEvent(EquipEventType.NET_COMM_EQUIP_ALLREPAIR_REQUEST, { assist });
    });
  }

  /** In a city that has been taken stands the victor's man, else the master of arms. */
  private showEntrance(): void {
    const { strLordsName } = UserInfoModel.objCity;
    if (strLordsName) {
      this.master.disPose();
      this.lords.setData({ img: 'entrance_lords', name: LangPack2.sentence('lords_city_captured_msg1', strLordsName) }, LangPack2.sentence('lords_city_captured_msg'));
    } else {
      this.lords.disPose();
      const isFree = UserInfoModel.nFreeMasterNum === 0;
      this.master.setData({ img: 'entrance_master', name: LangPack2.sentence('Equitment_Master_9') }, isFree ? LangPack2.sentence('Force_encourage') : '');
    }
  }

  private enterArmoury(): void {
    this.master.bubble.visible = false;
    WndUtils.openByEvent(EquipEventType.OPEN_EQUIP, EquipWinType.EquipmentDivision_Wnd);
  }

  private shine(): void {
    const to = NewerDataCache.instance;
    to.newerShiner(this.btnLevel, to.dlgNewerId === 5 && to.isFirstGenUpgrade());
  }

  private introduce(): void {
    const { nLogCount } = UserInfoModel;
    if (nLogCount < 3) CongratulationIntroWnd.show(15, LangPack2.sentence('CommandingRoom_addIntro_1'));
    else if (nLogCount === 3) CongratulationIntroWnd.show(12, LangPack2.sentence('CommandingRoom_addIntro_2'));
  }
}
