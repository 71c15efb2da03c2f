import { WndUtils } from '../../../core/WndUtils';
import type { Picture } from '../../../platform/controls/Picture';
import { Component } from '../../../platform/display/Component';
import { FIRST_FIGURE } from '../GodEvilManager';
import { TownEventType } from '../TownEventType';
import type { TownNpcVo } from '../TownNpcVo';
import { TownWinType } from '../TownWinType';
import type { TownNpc } from './TownNpc';

const HALOS = { god: 'general_shenguang', evil: 'general_demon', '': '' };
/** The places count from the left edge of a box, in whose middle the figure stands. */
const MIDDLE = 130;
const FEET = [196, 314, 486];

/** A god or demon of the temple. A touch tells more of him. */
export class NpcView extends Component {
  declare _npc: TownNpc;
  declare _flag: Picture;
  declare _special: Picture;

  protected override childrenCreated(): void {
    this._npc.on('tap', () => WndUtils.openByEvent(TownEventType.OPEN_TOWN, TownWinType.GODEVILGENERALWND, { level: this._npc.nId - FIRST_FIGURE + 1 }));
  }

  setData(npc: TownNpcVo): void {
    this._npc.setData(npc);
    this._special.source = HALOS[npc.special];
    this.x = npc.x + MIDDLE;
    this.y = FEET[npc.row];
    [1, 2].forEach((row) => this.element.classList.toggle(`row${row}`, npc.row === row));
  }

  /** With a mark over him: it is his turn. */
  mark(marked: boolean, style: string): void {
    this._flag.source = marked ? 'entrance_jingtan' : '';
    this._npc._txtName.style = style;
  }
}
