import { listen } from '../../../core/listen';
import { ask } from '../../../models/ask';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { Button } from '../../../platform/controls/Button';
import type { TextInput } from '../../../platform/controls/TextInput';
import type { DisplayObject } from '../../../platform/display/DisplayObject';
import type { TouchPoint } from '../../../platform/display/events';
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

  /** He types another place, over which no answer to an earlier step may write. */
  private isTyping = false;

  constructor() {
    super();
    for (const step of ['NET_COMM_MAPDATA', 'NET_COMM_MAPMOVE'] as const) {
      // Whoever has left the fields and moves the map has given it up.
      listen(this, WorldmapEventType[`${step}_REQUEST`], () => (this.isTyping &&= this.fields.some(hasFocus)));
      listen(this, WorldmapEventType[`${step}_REPLAY`], () => this.isTyping || this.show(UserInfoModel.nXCenter, UserInfoModel.nYCenter));
    }
    // So has whoever touches something else than the keyboard on the screen: a mouse leaves him the field.
    const touch = ({ target }: TouchPoint): void => void (this.isTyping &&= this.contains(target) || isOnKeyboard(target));
    this.on('added', () => this.stage!.on('begin', touch)).on('removed', () => this.stage!.off('begin', touch));
  }

  private get fields(): TextInput[] {
    return [this.txtXPos, this.txtYPos];
  }

  protected override childrenCreated(): void {
    this.attach(['btnCity', 'btnReturn', 'btnCollect', 'btnLittleMap', 'btnSearch']);
    this.btnReturn.on('tap', () => this.go(UserInfoModel.objCity.nXPos, UserInfoModel.objCity.nYPos));
    this.btnJump.on('tap', this.jump, this);
    for (const field of this.fields) field.on('enter', this.jump, this).on('change', () => (this.isTyping = true));
    this.show(UserInfoModel.objCity.nXPos, UserInfoModel.objCity.nYPos);
  }

  private show(x: number, y: number): void {
    [this.txtXPos.text, this.txtYPos.text] = [String(x), String(y)];
  }

  /** To the cell that was typed, or the nearest one on the map. */
  private jump(): void {
    const [x, y] = this.fields.map((field) => cellOf(field.text));
    if (x === undefined || y === undefined) return;
    this.go(x, y);
  }

  private go(xPos: number, yPos: number): void {
    this.isTyping = false;
    ask('NET_COMM_MAPDATA', { xPos, yPos });
  }
}

const hasFocus = ({ element }: TextInput): boolean => document.activeElement === element;

const isOnKeyboard = ({ element }: DisplayObject): boolean => !!element.closest('[data-view="VirtualKeyBoardWnd"]');

/** Nothing for a text that is no number. */
function cellOf(text: string): number | undefined {
  const { min, max } = ConstantGlobal.DICTMAPRECT[UserInfoModel.nMapIndex]!;
  const value = text.trim() ? Math.floor(Number(text)) : NaN;
  return Number.isNaN(value) ? undefined : Math.min(max, Math.max(min, value));
}
