import { GlobalMessage } from '../../../core/GlobalMessage';
import { listen } from '../../../core/listen';
import { StageManager } from '../../../core/StageManager';
import { WndUtils } from '../../../core/WndUtils';
import { ask } from '../../../models/ask';
import { CityArrModel } from '../../../models/CityArrModel';
import type { CityInfo } from '../../../models/CityInfo';
import { CollectionArrModel, type Bookmark } from '../../../models/CollectionArrModel';
import { EarlymorningModel } from '../../../models/EarlymorningModel';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { Button, ToggleButton } from '../../../platform/controls/Button';
import type { Group } from '../../../platform/controls/Group';
import { Component } from '../../../platform/display/Component';
import { sentence } from '../../../rules/LangPack2';
import type { ComboBox } from '../../../ui/controls/ComboBox';
import { Shiner } from '../../../ui/effects/Shiner';
import { EarlyMorningEventType } from '../../earlymorning/EarlyMorningEventType';
import { EarlyMorningWinType } from '../../earlymorning/EarlyMorningWinType';
import { GodbeastEventType } from '../../godbeast/GodbeastEventType';
import { GodbeastWinType } from '../../godbeast/GodbeastWinType';
import { GodpetEventType } from '../../godpet/GodpetEventType';
import { GodpetWinType } from '../../godpet/GodpetWinType';
import { GodSkillEventType } from '../../godskill/GodSkillEventType';
import { GodSkillWinType } from '../../godskill/GodSkillWinType';
import { HejiEventType } from '../../heji/HejiEventType';
import { HejiWinType } from '../../heji/HejiWinType';
import { JewelTowerEventType } from '../../jeweltower/JewelTowerEventType';
import { JewelTowerWinType } from '../../jeweltower/JewelTowerWinType';
import { KingCityEventType } from '../../kingcity/KingCityEventType';
import { KingCityWinType } from '../../kingcity/KingCityWinType';
import { mapBounds } from '../cells';
import { WorldmapDataCache } from '../WorldmapDataCache';
import { WorldmapEventType } from '../WorldmapEventType';

const { MOVESTEP, MOVE_UP, MOVE_LEFT, MOVE_RIGHT, MOVE_DOWN } = WorldmapDataCache;
/** So near to the map's edge a step asks for the whole view anew. */
const MOVEBORDER = 9;

const ARROWS = {
  _btnUp: [MOVE_UP, -1, 1],
  _btnLeft: [MOVE_LEFT, -1, -1],
  _btnRight: [MOVE_RIGHT, 1, 1],
  _btnDown: [MOVE_DOWN, 1, -1],
} as const;

/** The doors to other parts of the game. */
const DOORS = {
  btnHeji: [HejiEventType.OPEN_HEJI, HejiWinType.heji_Wnd],
  btnGodBeast: [GodbeastEventType.OPEN_GODBEAST, GodbeastWinType.godbeast_Wnd],
  btnTower: [JewelTowerEventType.OPEN_JEWEL_TOWER, JewelTowerWinType.Jewel_Tower_Wnd],
  btnKingcity: [KingCityEventType.OPEN_KINGCITY, KingCityWinType.KingCity_Wnd],
  btnGodHorse: [GodpetEventType.OPEN_GODPET, GodpetWinType.godhorse_Wnd],
  btnGodPet: [GodpetEventType.OPEN_GODPET, GodpetWinType.godpet_Wnd],
  btnEarlyMorning: [EarlyMorningEventType.OPEN_EARLYMORNING, EarlyMorningWinType.earlymorning_Wnd],
  btnGodSkillBuy: [GodSkillEventType.OPEN_GODSKILL, GodSkillWinType.godskillbuy_Wnd],
} as const;

/** Steers the map: steps, and jumps to a city or a bookmark. The way home and to a cell stand on the bar beside it. */
export class WorldmapCtrl extends Component {
  declare _btnUp: Button;
  declare _btnLeft: Button;
  declare _btnRight: Button;
  declare _btnDown: Button;
  declare btnFight: Button;
  declare btnHeji: Button;
  declare btnGodBeast: Button;
  declare btnTower: Button;
  declare btnKingcity: Button;
  declare btnGodHorse: Button;
  declare btnGodPet: Button;
  declare btnEarlyMorning: Button;
  declare btnGodSkillBuy: Button;
  declare btnMore: ToggleButton;
  declare more: Group;
  declare citysCombo: ComboBox<{ label: string; data: CityInfo }>;
  declare collectionCombo: ComboBox<Bookmark>;
  /** The centre that was asked for last, until the map is there. */
  private goal?: readonly [x: number, y: number];

  protected override childrenCreated(): void {
    for (const [name, [direction, x, y]] of Object.entries(ARROWS)) this[name as keyof typeof ARROWS].on('tap', () => this.step(direction, x, y));
    for (const [name, [event, window]] of Object.entries(DOORS)) this[name as keyof typeof DOORS].on('tap', () => WndUtils.openByEvent(event, window));
    listen(this, WorldmapEventType.NET_COMM_MAPMOVE_REPLAY, this.arrive);
    // Whoever jumps elsewhere goes on from there.
    listen(this, WorldmapEventType.NET_COMM_MAPDATA_REQUEST, () => (this.goal = undefined));
    this.btnFight.on('tap', this.onFight, this);
    this.citysCombo.on('change', () => this.visit(this.citysCombo.selectedItem?.data.nXPos, this.citysCombo.selectedItem?.data.nYPos));
    this.collectionCombo.on('change', () => this.visit(this.collectionCombo.selectedItem?.posX, this.collectionCombo.selectedItem?.posY));
    this.btnMore.on('change', () => this.open(this.btnMore.selected));
    this.open(false);
  }

  /** The lists are what they are when they are asked for. */
  private open(on: boolean): void {
    this.more.visible = on;
    // What passes over the map would pass over the tray.
    StageManager.instance.stage.element.classList.toggle('tray-out', on);
    if (!on) return;
    this.citysCombo.dataProvider = CityArrModel.arrCitys.map(({ name, data }) => ({ label: name, data }));
    this.collectionCombo.dataProvider = CollectionArrModel.arrCollection;
    this.citysCombo.selectedIndex = this.collectionCombo.selectedIndex = 0;
    if (EarlymorningModel.instance.curNum > 0) Shiner.start(this.btnEarlyMorning, 50, 0x00ff00);
    else Shiner.stop(this.btnEarlyMorning);
  }

  /** Every touch is a step, also while the map is still on its way. */
  private step(direction: number, dx: number, dy: number): void {
    const { nXCenter, nYCenter } = UserInfoModel;
    const [fromX, fromY] = this.goal ?? [nXCenter, nYCenter];
    const { min, max } = mapBounds();
    const [x, y] = [fromX + dx * MOVESTEP, fromY + dy * MOVESTEP];
    const near = (value: number, way: number): boolean => (way > 0 ? value > max - MOVEBORDER : value < min + MOVEBORDER);
    if (near(x, dx) || near(y, dy)) this.toMove(x, y);
    else {
      this.goal = [x, y];
      ask('NET_COMM_MAPMOVE', { xPos: fromX, yPos: fromY, direction });
    }
  }

  private arrive(): void {
    const { nXCenter, nYCenter } = UserInfoModel;
    if (this.goal?.[0] === nXCenter && this.goal[1] === nYCenter) this.goal = undefined;
  }

  /** Centres the map on a cell, or on the nearest one that there is. */
  private toMove(x: number, y: number): void {
    const { min, max } = mapBounds();
    const within = (value: number): number => Math.min(max, Math.max(min, value));
    ask('NET_COMM_MAPDATA', { xPos: within(x), yPos: within(y) });
  }

  /** It may lie on the other map. */
  private visit(x?: number, y?: number): void {
    if (x === undefined || y === undefined || (x === UserInfoModel.nXCenter && y === UserInfoModel.nYCenter)) return;
    ask('NET_COMM_MAPDATA', { xPos: x, yPos: y });
  }

  private onFight(): void {
    if (UserInfoModel.objCity.nNpcCampaignTeam < 1) return GlobalMessage.getInstance().showText(sentence('heji_msg7'));
    const ladder = WorldmapDataCache.instance;
    const highest = ladder.getMaxNpcLevel();
    const level = ladder.isSelectedNPC || highest < 1 ? Number(ladder.getFightLevel()) : highest;
    ask('NET_COMM_MAP_AUTO_FIGHT_START', { level, kind: Number(ladder.isSelectedNPC) });
  }
}
