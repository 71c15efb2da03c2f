import { listen } from '../../../core/listen';
import { ask } from '../../../models/ask';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { Button } from '../../../platform/controls/Button';
import type { TextInput } from '../../../platform/controls/TextInput';
import { ConstantGlobal } from '../../../rules/ConstantGlobal';
import { WorldmapEventType } from '../../worldmap/WorldmapEventType';
import { BarView } from './BarView';

/** The tools of the map. */
export class OperatorRightView extends BarView {
  declare btnCity: Button;
  declare btnReturn: Button;
  declare btnCollect: Button;
  declare btnLittleMap: Button;
  declare btnSearch: Button;
  declare btnJump: Button;
  declare txtXPos: TextInput;
  declare txtYPos: TextInput;

  constructor() {
    super();
    listen(this, WorldmapEventType.NET_COMM_MAPDATA_REPLAY, ({ nXCenter, nYCenter }) => this.show(nXCenter, nYCenter));
  }

  protected override childrenCreated(): void {
    this.attach(['btnCity', 'btnReturn', 'btnCollect', 'btnLittleMap', 'btnSearch']);
    this.btnReturn.on('tap', () => this.go(UserInfoModel.objCity.nXPos, UserInfoModel.objCity.nYPos));
    this.btnJump.on('tap', this.jump, this);
    for (const field of [this.txtXPos, this.txtYPos]) field.on('enter', this.jump, this);
    this.show(UserInfoModel.objCity.nXPos, UserInfoModel.objCity.nYPos);
  }

  private show(x: number, y: number): void {
    this.txtXPos.text = String(x);
    this.txtYPos.text = String(y);
  }

  /** To the cell that was typed, or the nearest one on the map. */
  private jump(): void {
    const [x, y] = [this.txtXPos, this.txtYPos].map((field) => cellOf(field.text));
    if (x !== undefined && y !== undefined) this.go(x, y);
  }

  private go(xPos: number, yPos: number): void {
    ask('NET_COMM_MAPDATA', { xPos, yPos });
  }
}

/** Nothing for a text that is no number. */
function cellOf(text: string): number | undefined {
  const { min, max } = ConstantGlobal.DICTMAPRECT[UserInfoModel.nMapIndex]!;
  const value = text.trim() ? Math.floor(Number(text)) : NaN;
  return Number.isNaN(value) ? undefined : Math.min(max, Math.max(min, value));
}
