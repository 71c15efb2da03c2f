import { Label } from '../../../platform/controls/Label';
import { Picture } from '../../../platform/controls/Picture';
import type { DisplayObject } from '../../../platform/display/DisplayObject';
import { resources } from '../../../platform/resources';
import { AnimateManager } from '../../../models/AnimateManager';
import type { CellData } from '../../../models/CellData';
import { LordsArrModel } from '../../../models/LordsArrModel';
import { MapModel } from '../../../models/MapModel';
import { UserInfoModel } from '../../../models/UserInfoModel';
import { ConstantGlobal as C } from '../../../rules/ConstantGlobal';
import { Coins } from '../../../ui/effects/Coins';
import { FilterUtils } from '../../../ui/utils/FilterUtils';
import { cellOn, relationOf } from '../cells';
import { WorldmapDataCache } from '../WorldmapDataCache';
import { LordBanner } from './LordBanner';
import type { Ground } from './MapGround';
import type { MapLayer } from './MapLayer';

const CAPITAL = 74;
/** What lies under cities and other works, by the terrain round them; elsewhere it is the plain silk. */
const BARE: Readonly<Record<number, string>> = { 5: 'map_sand0', 6: 'map_iceland0', 7: 'map_iceland0', 8: 'map_iceland0', 9: 'map_iceland0', 10: 'map_iceland0' };
const { arrPicName, arrPicIndex, arrCityLv, CELL_WIDTH, SCREEN_WIDTH, SCREEN_HEIGHT } = WorldmapDataCache;

/** Draws whatever lies on one place of the view. What it shows stands in the layers of the map, so that no ground covers a city. */
export class WorldmapCell {
  private readonly _imgGround: Ground;
  private _imgCity?: Picture;
  /** A place that covers nine cells, drawn from the one in its middle. */
  private large?: Picture;
  private _imgFlag?: Picture;
  private _txtFlag?: Label;
  private _txtName?: Label;
  /** Round a town, in the colour of how it stands to the player. */
  private ring?: Picture;
  private banner?: LordBanner;
  private coins?: Coins;

  /** The place is the upper left corner of the cell's pictures, whose lower half its diamond fills. */
  constructor(private readonly map: MapLayer, private readonly posx: number, private readonly posy: number) {
    this._imgGround = map.gridVeilLayer.addCell(posx, posy);
  }

  setData(cell: CellData): void {
    this.layGround(cell);
    this.build(cell);
  }

  layGround(cell: CellData): void {
    this.dispose();
    this.city = '';
    this._imgGround.source = groundOf(cell);
    this._imgGround.kind = cell.nType;
    this._imgGround.town = !!cell.bIsCity;
  }

  /** What stands on the ground. */
  build(cell: CellData): void {
    if (cell.bIsCity) this.drawCity(cell);
    else if (cell.nLordsArm > 0) {
      this.city = `map_army${cell.nLordsArm}`;
      this.drawFlag(cell, true);
    } else if (cell.nMiracleKind > 0) this.drawLarge(this.map.uiMarvelLayer, `map_miracle${cell.nMiracleKind}`);
  }

  /** Whether it can be seen where the map rests. */
  get isInView(): boolean {
    const { x, stage } = this.map;
    const [left, top] = [x + this.posx - SCREEN_WIDTH, this.map.y + this.posy - SCREEN_HEIGHT];
    return !!stage && left > -2 * CELL_WIDTH && left < stage.stageWidth + CELL_WIDTH && top > -2 * CELL_WIDTH && top < stage.stageHeight + CELL_WIDTH;
  }

  /** Beyond the edge of the map there is nothing. */
  setOutSide(): void {
    this.dispose();
    this.city = '';
    this._imgGround.source = '';
    this._imgGround.kind = 0;
    this._imgGround.town = false;
  }

  /** Takes away all but the ground and a small city. */
  dispose(): void {
    this.large?.removeFromParent();
    this.large = undefined;
    for (const part of [this._imgFlag, this._txtFlag, this._txtName]) if (part) part.visible = false;
    this.coins?.removeFromParent();
    this.coins = undefined;
    this.banner?.removeFromParent();
    this.banner = undefined;
    if (this.ring) this.ring.visible = false;
  }

  private drawCity(cell: CellData): void {
    const { nNPCLv, nKind, nFacade, nSatrapLevel } = cell;
    const { uiKingCityLayer, uiBigPetLayer, uiEffectLayer } = this.map;
    const glow = cell.isRedName && nNPCLv <= 0 ? FilterUtils.rednameFiltersdFilters : '';
    const size = arrCityLv.findIndex((level) => nSatrapLevel <= level);
    const relation = relationOf(cell);
    if (nNPCLv === CAPITAL) this.drawLarge(uiKingCityLayer, `map_NPC${nNPCLv}`);
    else if (nNPCLv > CAPITAL) this.drawLarge(uiBigPetLayer, `map_NPC${nNPCLv}`);
    else if (nNPCLv > 0) this.city = `map_NPC${nNPCLv}`;
    else if (nKind >= 2) this.drawLarge(uiKingCityLayer, `map_kingcity${nKind}`).filter = glow;
    else if (nKind === 1 && nFacade <= 0) this.city = dyed('map_maincity', relation);
    else if (size >= 0) this.city = nFacade > 0 ? `map_${arrPicName[nFacade + 11]}_${size}` : dyed(`map_city${size}`, relation);
    if (this._imgCity) this._imgCity.filter = glow;
    const home = nKind === 1 && relation === 'own';
    if (nKind < 2) this.drawRing(home ? 'home' : relation);
    if (home) {
      // On the side where it hides no other city's name.
      const isFree = (steps: readonly [number, number][]): boolean => !steps.some(([x, y]) => cellOn(cell.xPos + x, cell.yPos + y)?.bIsCity);
      const isLeft = !isFree([[0, 1], [-1, 2]]) && isFree([[-1, 0], [-2, 1]]);
      this.banner = this.place(new LordBanner(UserInfoModel.strNickName), this.map.uiFlagLayer, this.posx + (isLeft ? -20 : 88), this.posy - 44);
    }

    this.drawFlag(cell, false);
    if (AnimateManager._canAnimate && LordsArrModel.instance.isCanCollect(cell.xPos, cell.yPos)) {
      this.coins = this.place(new Coins(), uiEffectLayer, this.posx + 35, this.posy + 30);
      this.coins.show();
    }
    this.setCityName(cell);
  }

  private set city(source: string) {
    if (source) this._imgCity ??= this.erect(this.map.cityVeilLayer, this.posx, this.posy);
    if (!this._imgCity) return;
    this._imgCity.source = source;
    this._imgCity.filter = '';
  }

  private drawRing(relation: string): void {
    const source = `map_ring_${relation}`;
    if (!resources.knows(source)) return;
    this.ring ??= this.place(new Picture(), this.map.ringLayer, this.posx - 28, this.posy + 32);
    this.ring.source = source;
    this.ring.visible = true;
  }

  private drawLarge(layer: DisplayObject, source: string): Picture {
    this.large = this.erect(layer, this.posx - 128, this.posy - 192);
    this.large.source = source;
    return this.large;
  }

  /** The flag of the lord who holds the place, with its letter. One over a farming army is smaller. */
  private drawFlag({ strLordsName, strLordsFlagName, strLordsFlagPic, nLordsFlagColor }: CellData, small: boolean): void {
    if (!strLordsName) return;
    const { uiFlagLayer, uiFlagTxtLayer } = this.map;
    const flag = (this._imgFlag ??= this.place(new Picture(), uiFlagLayer, 0, 0));
    const letter = (this._txtFlag ??= this.place(new Label(), uiFlagTxtLayer, 0, 0));
    flag.source = `domin_flag_${small ? 'small_' : ''}flag_${strLordsFlagPic >= 0 ? strLordsFlagPic : 2}`;
    flag.width = small ? 44 : 35;
    flag.height = 56;
    flag.x = this.posx + (small ? 43 : 50);
    flag.y = this.posy + 15;
    letter.text = strLordsFlagName || [...strLordsName][0];
    letter.style = C.DOMIN_TXTCOLORSTYLE[nLordsFlagColor >= 0 ? nLordsFlagColor : 1] ?? '';
    letter.width = small ? 33 : 80;
    letter.x = this.posx + (small ? 45 : 26);
    letter.y = this.posy + (small ? 27 : 25);
    flag.visible = letter.visible = true;
  }

  private setCityName(cell: CellData): void {
    const name = (this._txtName ??= this.place(new Label(), this.map.txtLayer, this.posx - 36, this.posy));
    name.text = cell.strCityName;
    name.style = relationOf(cell);
    name.y = this.posy + (cell.nNPCLv > CAPITAL ? 145 : 100);
    name.visible = true;
  }

  /** It hides what stands in the rows behind it. */
  private erect(layer: DisplayObject, x: number, y: number): Picture {
    const picture = this.place(new Picture(), layer, x, y);
    picture.element.style.zIndex = String(this.posy);
    return picture;
  }

  private place<T extends DisplayObject>(part: T, layer: DisplayObject, x: number, y: number): T {
    part.x = x;
    part.y = y;
    return layer.addChild(part);
  }
}

function groundOf({ bIsCity, nType, nPicIndex, nLordsArm, nMiracleKind, xPos, yPos }: CellData): string {
  const terrain = arrPicName[nType];
  const bare = BARE[nType] ?? 'map_background';
  if (bIsCity || nLordsArm > 0 || nMiracleKind > 0 || !terrain) return bare;
  const map = MapModel.instance;
  const covered = map.isKingCityShadow(xPos, yPos) || map.isMarvel(xPos, yPos) || map.isDidu(xPos, yPos);
  if (covered) return BARE[nType] ?? 'map_land0';
  return `map_${terrain}${nPicIndex % (arrPicIndex[nType] || 1)}`;
}

/** A town's picture in the colours of a relation, where there is one. */
const dyed = (source: string, relation: string): string => (resources.knows(`${source}_${relation}`) ? `${source}_${relation}` : source);
