import { announce } from '../../../core/GEventDispatcher';
import { ask } from '../../../models/ask';
import { LordsArrModel, type LordsCity } from '../../../models/LordsArrModel';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import type { Picture } from '../../../platform/controls/Picture';
import { sentence } from '../../../rules/LangPack2';
import { TextRow, type Texts } from '../../../ui/controls/TextRow';
import { KingCityEventType } from '../../kingcity/KingCityEventType';
import type { MapPoint } from '../../worldmap/WorldmapEventType';
import { PlacesWnd } from './PlacesWnd';

const lords = LordsArrModel.instance;
/** A city that was taken from the computer, and a field that generals farm. */
const [NPC_CITY, FIELD] = [0, 2];

const nameOf = ({ strCityName, nPosType }: LordsCity): string => strCityName || sentence(nPosType === FIELD ? 'tuntian_1' : 'collect_title');

export class FiefItem extends TextRow<LordsCity> {
  declare img: Picture;
  declare btnRelieve: Button;
  protected readonly texts: Texts<LordsCity> = { colName: nameOf, colPos: ({ nXpos, nYpos }) => `(${nXpos},${nYpos})` };

  protected override childrenCreated(): void {
    this.btnRelieve.on('tap', () => announce(KingCityEventType.WID_COLLECTION_RELIEVE, { xPos: this.data.nXpos, yPos: this.data.nYpos }));
  }

  protected override dataChanged(): void {
    super.dataChanged();
    const isField = lords.isMyTuntian(this.data.nXpos, this.data.nYpos);
    this.img.source = isField ? 'realm_harvest' : 'realm_btnHoldings';
    this.btnRelieve.label = sentence(isField ? 'tuntian_3' : 'collect_title2');
  }
}

/** The lands that the player holds out on the map. He can give each of them up. */
export class FiefWnd extends PlacesWnd<LordsCity> {
  declare colNum: Label;
  protected readonly pageSize = 6;

  protected override initView(): void {
    super.initView();
    for (const event of [KingCityEventType.NET_COMM_LORDS_NPC_RELIEVE_REPLAY, KingCityEventType.NET_COMM_LORDS_CITY_INFO_REPLAY]) this.listen(event, this.refreshList);
    this.listen(KingCityEventType.WID_COLLECTION_RELIEVE, ({ xPos, yPos }) => {
      if (lords.isMyTuntian(xPos, yPos)) ask('NET_COMM_TUNTIAN_RECALL', { tarX: xPos, tarY: yPos });
      else ask('NET_COMM_LORDS_NPC_RELIEVE', { nXpos: xPos, nYpos: yPos });
    });
  }

  protected override updateWindow(): void {
    this.refreshList();
  }

  protected places(): readonly LordsCity[] {
    return lords.cityArr.filter(({ nPosType }) => nPosType === NPC_CITY || nPosType === FIELD);
  }

  protected pointOf(land: LordsCity): MapPoint {
    return { x: land.nXpos, y: land.nYpos, name: nameOf(land), type: 1 };
  }

  protected override refreshList(): void {
    super.refreshList();
    this.colNum.text = `${lords.cityArr.length}/${lords.getMyNpcMaxNum()}`;
  }
}
