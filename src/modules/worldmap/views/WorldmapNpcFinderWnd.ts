import { NormalWnd } from '../../../core/NormalWnd';
import { WndUtils } from '../../../core/WndUtils';
import { ask } from '../../../models/ask';
import { CollectionArrModel } from '../../../models/CollectionArrModel';
import { PropDictModel } from '../../../models/PropDictModel';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import { ItemRenderer, type List } from '../../../platform/controls/List';
import type { Picture } from '../../../platform/controls/Picture';
import { Logger } from '../../../platform/Logger';
import { ConstantGlobal as C } from '../../../rules/ConstantGlobal';
import { sentence } from '../../../rules/LangPack2';
import { hint } from '../../../ui/alerts/hints';
import { TextRow, type Texts } from '../../../ui/controls/TextRow';
import { fetchStrongholds, search, type Found, type Stronghold } from '../strongholds';
import { WorldmapEventType } from '../WorldmapEventType';
import { WorldmapWinType } from '../WorldmapWinType';

/** The kinds of wild forces on the map of the middle land, from the weakest on; some are called shorter behind a place's name. */
const KINDS: readonly (readonly [type: number, key: string, ext?: string])[] = [
  [3, 'npc3'], [4, 'npc4'], [5, 'npc5'], [6, 'npc6'], [7, 'npc7'], [8, 'npc8'], [9, 'npc9'], [10, 'npc10'], [19, 'npc19', 'FightConst11'], [11, 'npc11'], [12, 'npc12'],
  [13, 'npc13'], [14, 'npc14'], [20, 'npc20', 'xiang_tuan'], [15, 'npc15'], [16, 'npc16'], [17, 'npc17'], [21, 'npc21', 'da_jun'], [22, 'npc22'], [23, 'npc23'], [24, 'npc24'],
  [25, 'npc25', 'da_ying'], [26, 'npc26', 'da_ying'], [27, 'npc27', 'da_ying'], [28, 'npc28'], [30, 'npc30'], [29, 'npc29'], [31, 'npc31'],
];

/** What is looked for on each map before he chooses. */
const [FIRST, FIRST_ABROAD] = [3, 28];

interface Kind {
  type: number;
  label: string;
  ext: string;
}

export class WorldmapNpcTypeItem extends ItemRenderer<Kind> {
  declare img: Picture;
  declare lbl: Label;

  protected override dataChanged(): void {
    this.img.source = `map_NPC${this.data.type}`;
    this.lbl.text = this.data.label;
  }
}

export class WorldmapNpcResultItem extends TextRow<Found> {
  declare btnMove: Button;
  declare btnRob: Button;
  protected readonly texts: Texts<Found> = { lblName: ({ name, x, y }) => `${name}(${x},${y})`, lblFar: 'dist' };

  protected override childrenCreated(): void {
    this.btnMove.on('tap', () => {
      const { x: xPos, y: yPos } = this.data;
      const bookmarks = CollectionArrModel.arrCollection;
      if (bookmarks.length >= C.COLLECT_MAX) return hint('Dlg_Map_onCollect');
      if (bookmarks.some(({ posX, posY }) => posX === xPos && posY === yPos)) return hint('Dlg_Map_onCollect_1');
      ask('NET_COMM_COLLECT', { xPos, yPos });
    });
    this.btnRob.on('tap', () =>
      WndUtils.openByEvent(WorldmapEventType.OPEN_WORLDMAP, WorldmapWinType.WORLDMAP_CAMPAIGNWND, { tarX: this.data.x, tarY: this.data.y, type: C.CAMPAIGN_TYPE_ROB }));
  }
}

/** Looks for the nearest wild forces of a kind. The search runs here, over a list of all of them; the server only takes the talismans. */
export class WorldmapNpcFinderWnd extends NormalWnd {
  declare typeList: List<Kind>;
  declare preView: Picture;
  declare lblKind: Label;
  declare ssearch: Button;
  declare msearch: Button;
  declare bsearch: Button;
  declare lblResult: Label;
  declare resultList: List<Found>;
  /** What he looks for. The other map has no list to choose from. */
  private kind?: Kind;
  private npcDict?: Map<number, Stronghold[]>;
  private isLoading = false;
  /** How far he wants to search as soon as the list is there; -1 while he waits for nothing. */
  private wanted = -1;

  protected override initView(): void {
    super.initView();
    this.typeList.on('change', this.showKind, this);
    this.resultList.selectable = false;
    [this.ssearch, this.msearch, this.bsearch].forEach((button, size) => button.on('tap', () => this.find(size)));
  }

  protected override updateWindow(): void {
    const china = UserInfoModel.nMapIndex === C.MAPINDEX_CHINA;
    const texts = (key = ''): string => key && sentence(key);
    const kinds = KINDS.map(([type, key, ext]) => ({ type, label: texts(key), ext: texts(ext ?? key) }));
    this.kind ??= kinds.find(({ type }) => type === (china ? FIRST : FIRST_ABROAD))!;
    this.typeList.dataProvider = china ? kinds : [];
    this.typeList.selectedIndex = china ? kinds.findIndex(({ type }) => type === this.kind!.type) : -1;
    this.lblResult.text = '';
    this.resultList.none = sentence('search_tip');
    this.resultList.dataProvider = [];
    this.wanted = -1;
    this.showKind();
    void this.load();
  }

  /** The list of all wild places. */
  private async load(): Promise<void> {
    if (this.isLoading) return;
    this.isLoading = true;
    try {
      this.npcDict = await fetchStrongholds();
    } catch (error) {
      Logger.error(`The list of the wild forces did not come: ${error}`);
    }
    this.isLoading = false;
    const { wanted } = this;
    this.wanted = -1;
    if (wanted < 0 || !this.stage) return;
    if (this.npcDict) this.find(wanted);
    else hint('client_weakNetwork');
  }

  private showKind(): void {
    const kind = (this.kind = this.typeList.selectedItem ?? this.kind!);
    this.preView.source = `map_NPC${kind.type}`;
    this.lblKind.text = kind.label;
  }

  private find(size: number): void {
    const kind = this.kind!;
    const num = size + 1;
    if (!this.npcDict) {
      this.wanted = size;
      return void this.load();
    }
    if (!PropDictModel.bHavePorpByType(C.PROP_CHUANYINFU, num)) return hint('search_prop', num);
    const found = search(this.npcDict.get(kind.type) ?? [], UserInfoModel.objCity, size);
    this.resultList.none = '';
    this.resultList.dataProvider = found.map((place) => ({ ...place, name: place.name + kind.ext }));
    this.lblResult.text = sentence('search_result', found.length);
    PropDictModel.propReduce(C.PROP_CHUANYINFU, num);
    hint('search_success', num);
    ask('NET_COMM_USE_BROADCAST', { num });
  }
}
