import { WndUtils } from '../../../core/WndUtils';
import { ask } from '../../../models/ask';
import { stockName } from '../../../models/costs';
import { PropDictModel } from '../../../models/PropDictModel';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { Button } from '../../../platform/controls/Button';
import { ConstantGlobal } from '../../../rules/ConstantGlobal';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import { itemName } from '../../../rules/names';
import { Alert } from '../../../ui/alerts/Alert';
import { CongratulationIntroWnd } from '../../../ui/alerts/CongratulationIntroWnd';
import { hint } from '../../../ui/alerts/hints';
import { FormationScene } from '../../../ui/formation/FormationScene';
import type { PostedGeneral } from '../../../ui/formation/PostedGeneral';
import { MusicAsc } from '../../../ui/sound/MusicAsc';
import { MusicPlayer } from '../../../ui/sound/MusicPlayer';
import { NumberUtils } from '../../../ui/utils/NumberUtils';
import { EquipEventType } from '../../equip/EquipEventType';
import { EquipWinType } from '../../equip/EquipWinType';
import { KingCityEventType } from '../../kingcity/KingCityEventType';
import { NewerDataCache } from '../../newer/NewerDataCache';
import { NewerEventType } from '../../newer/NewerEventType';
import { ShopUtils } from '../../shop/ShopUtils';
import { WingEquipEventType } from '../../wingequip/WingEquipEventType';
import { WorldmapEventType } from '../../worldmap/WorldmapEventType';
import { WorldmapWinType } from '../../worldmap/WorldmapWinType';
import { GeneralDataCache } from '../GeneralDataCache';
import { GeneralEventType } from '../GeneralEventType';
import { GeneralWinType } from '../GeneralWinType';
import { brokenPieces, readyToRise } from '../levelUp';
import { GeneralPositionItem } from './GeneralPositionItem';
import type { LordsView } from './LordsView';

/** The ranks lean: each row stands further left than the one behind it. */
const AREAS = [0, 203, 406].flatMap((back) => [720, 643, 561, 482].map((left, row) => [left - back, left - back + 203, 224 + 95 * row, 319 + 95 * row] as const));

/** The generals of the current city on the drill ground, or in the rest house. */
export class GeneralScene extends FormationScene {
  declare lords: LordsView;
  declare master: LordsView;
  declare btnStar: Button;
  declare btnRepair: Button;
  declare btnLevel: Button;
  protected readonly heading = 'generalvice1';
  protected readonly grounds = ['login_commanding_room', 'login_commanding_room1'] as const;
  protected readonly yard = { areas: AREAS, feet: { x: 0, y: 2 }, grip: { x: 6, y: 68 }, Item: GeneralPositionItem };

  private introduced = false;

  protected get state(): GeneralDataCache {
    return GeneralDataCache.instance;
  }

  protected override initView(): void {
    super.initView();
    this.btnClose.on('tap', () => WndUtils.openByEvent(WorldmapEventType.OPEN_WORLDMAP, WorldmapWinType.WORLDMAP_SCENE));
    this.btnStar.on('tap', () => WndUtils.openByEvent(GeneralEventType.OPEN_GENERAL, GeneralWinType.GeneralAdvance_Wnd));
    this.btnRepair.on('tap', this.repairAll, this);
    this.btnLevel.on('tap', () => this.whenSettled(() => this.riseAll()));
    this.lords.on('tap', () => WndUtils.openByEvent(GeneralEventType.OPEN_GENERAL, GeneralWinType.LordsRelieve_Wnd));
    this.master.on('tap', this.enterArmoury, this);
    this.listen(GeneralEventType.REFRESH_GENERAL_SCENE, this.draw);
    this.listen(WingEquipEventType.GENERAL_WING_REFRESH, this.draw);
    for (const event of [KingCityEventType.NET_COMM_LORDS_CITY_RELIEVE_REPLAY, KingCityEventType.NET_COMM_LORDS_CITY_UPDATE_REPLAY]) this.listen(event, () => this.showEntrance());
    this.listen(NewerEventType.NEWER_SHINER, this.shine);
  }

  protected override updateWindow(): void {
    super.updateWindow();
    MusicPlayer.playBGM(MusicAsc.COMMANDGEN);
    this.showEntrance();
    this.shine();
    if (!this.introduced) this.introduce();
    this.introduced = true;
  }

  protected open({ genId, genPos }: PostedGeneral): void {
    this.state.addCurrentGeneral(genId, genPos);
    WndUtils.openByEvent(GeneralEventType.OPEN_GENERAL, GeneralWinType.General_Wnd);
  }

  private riseAll(): void {
    const { ready, gold, items } = readyToRise(this.page);
    if (!ready.length) return hint('CommandingRoom_lvUp');
    for (const { nId } of ready) ask('NET_COMM_GENERALUPGRADE', { genId: nId });
    const price = [stockName('nGold') + NumberUtils.numToDotString(gold, true), ...[...items].map(([type, num]) => `${itemName(type)}×${num}`)];
    hint('CommandingRoom_rise', ready.length, price.join('、'));
  }

  private repairAll(): void {
    if (this.field.editing) return hint('embattle_5_1');
    const count = brokenPieces(this.page);
    const hammer = ConstantGlobal.PROP_XIULICHUI;
    if (!count) return hint('CommandingRoom_onSupply_1');
    if (!PropDictModel.bHavePorpByType(hammer, count)) {
      return ShopUtils.show(sentence('CommandingRoom_onSupply_2', count), Number(Ini_Rules.rulePropDict[hammer]?.nKind), hammer);
    }
    const assist = Number(this.state.isHouse);
    Alert.confirm(sentence('CommandingRoom_onSupply', count, count), () => ask('NET_COMM_EQUIP_ALLREPAIR', { assist }));
  }

  /** In a city that has been taken stands the victor's man, else the master of arms. */
  private showEntrance(): void {
    const { strLordsName } = UserInfoModel.objCity;
    if (strLordsName) {
      this.master.disPose();
      this.lords.setData({ img: 'entrance_lords', name: sentence('lords_city_captured_msg1', strLordsName) }, sentence('lords_city_captured_msg'));
    } else {
      this.lords.disPose();
      const isFree = UserInfoModel.nFreeMasterNum === 0;
      this.master.setData({ img: 'entrance_master', name: sentence('Equitment_Master_9') }, isFree ? sentence('Force_encourage') : '');
    }
  }

  private enterArmoury(): void {
    this.master.bubble.visible = false;
    WndUtils.openByEvent(EquipEventType.OPEN_EQUIP, EquipWinType.EquipmentDivision_Wnd);
  }

  private shine(): void {
    const to = NewerDataCache.instance;
    to.newerShiner(this.btnLevel, to.lights.includes('btnLevel'));
  }

  private introduce(): void {
    const { nLogCount } = UserInfoModel;
    if (nLogCount < 3) CongratulationIntroWnd.show(15, sentence('CommandingRoom_addIntro_1'));
    else if (nLogCount === 3) CongratulationIntroWnd.show(12, sentence('CommandingRoom_addIntro_2'));
  }
}
