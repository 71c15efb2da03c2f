import { NormalWnd } from '../../../core/NormalWnd';
import { WndUtils } from '../../../core/WndUtils';
import type { CellData } from '../../../models/CellData';
import { MarvelModel } from '../../../models/MarvelModel';
import { ordersLeft } from '../../../models/orders';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import type { Picture } from '../../../platform/controls/Picture';
import { ConstantGlobal as C } from '../../../rules/ConstantGlobal';
import { sentence } from '../../../rules/LangPack2';
import { provinceAt } from '../../../ui/utils/geography';
import { whenStocksChange } from '../../../ui/utils/whenStocksChange';
import { MailEventType } from '../../mail/MailEventType';
import { MailWinType } from '../../mail/MailWinType';
import { PropEventType } from '../../prop/PropEventType';
import { PropWinType } from '../../prop/PropWinType';
import { KingCityEventType } from '../KingCityEventType';
import { bonusOf, miracleName } from '../miracles';
import { raiseMiracle } from '../raising';

interface Site {
  cell: CellData;
  kind: number;
  level: number;
  isMine: boolean;
}

/** A miracle on the map, one's own or another lord's. */
export class KingCityMarvelUpgradeWnd extends NormalWnd<Site> {
  declare imgMarvel: Picture;
  declare lblName: Label;
  declare txtMarvel: Label;
  declare lblCity: Label;
  declare lblProvince: Label;
  declare lblOwner: Label;
  declare _txtTaofa: Label;
  declare btnUpgrade: Button;
  declare btnMove: Button;
  declare btnMail: Button;

  protected override initView(): void {
    super.initView();
    this.btnUpgrade.on('tap', () => raiseMiracle(this._data.kind));
    this.btnMove.on('tap', this.onMove, this);
    this.btnMail.on('tap', () => WndUtils.openByEvent(MailEventType.OPEN_MAIL, MailWinType.MailWrite_Wnd, { forUnion: false, tar: this._data.cell.strLordsName }));
    this.listen(KingCityEventType.MSG_SHOW_MIRACLE, () => this._data.isMine && this.describe(MarvelModel.instance.getMarvelLevel(this._data.kind)));
    whenStocksChange(this, this.showOrders);
  }

  protected override updateWindow({ cell: { xPos, yPos, strLordsName }, kind, level, isMine }: Site): void {
    this.imgMarvel.source = `map_miracle${kind}`;
    this.lblProvince.text = provinceAt(xPos, yPos);
    this.lblCity.text = `(${xPos},${yPos})`;
    this.lblOwner.text = strLordsName;
    this.showOrders();
    this.btnUpgrade.included = this.btnMove.included = isMine;
    this.btnMail.included = !isMine;
    this.describe(level);
  }

  private showOrders(): void {
    this._txtTaofa.text = `${sentence('science_31')} ${ordersLeft()}`;
  }

  private describe(level: number): void {
    const { kind } = this._data;
    this.lblName.text = miracleName(kind, level);
    this.txtMarvel.text = sentence('marvel_9', miracleName(kind, level), level, bonusOf(kind, level));
  }

  /** It flies to another place, for an item. */
  private onMove(): void {
    const choice = { command: 'NET_COMM_MIRACLE_CITY_MOVE', id: 0 } as const;
    MarvelModel.instance.moveModelKind = this._data.kind;
    WndUtils.openByEvent(PropEventType.OPEN_PROP, PropWinType.PropConsume_Wnd, { arrs: [C.PROP_FEIXINGQI, C.PROP_FEIXINGBAO].map((type) => ({ type, ...choice })) });
    this.close();
  }
}
