import { Label } from '../../platform/controls/Label';
import { Picture } from '../../platform/controls/Picture';
import { DisplayObject } from '../../platform/display/DisplayObject';
import { NormalWndBasePart } from './NormalWndBasePart';

/** Beyond it come the altars of the beasts, which are all alike. */
const LAST_OFFICE = 60;

/** The frame of a building's window: its inside, the keeper before it, his counter; the level as a seal under the title. */
export class InsideFrame extends NormalWndBasePart {
  private readonly room = this.layer('room');
  private readonly keeper = this.layer('keeper');
  private readonly counter = this.layer('counter');
  private readonly seal = this._title.parent!.addChild(new DisplayObject());
  private readonly number = this.seal.addChild(new Label());

  constructor() {
    super();
    this.seal.look = 'level';
    this.seal.visible = false;
    this.seal.addChild(new Label()).text = '级';
  }

  /** Below the spine and the close button. */
  private layer(look: string): Picture {
    const picture = this.addChildAt(new Picture(), this.numChildren - 2);
    picture.look = look;
    return picture;
  }

  /** The number of its type, or the name of another room. */
  set building(type: number | string) {
    const room = Number(type) > LAST_OFFICE ? 'altar' : type;
    this.room.source = `inside_${room}`;
    this.counter.source = `inside_${room}_counter`;
  }

  /** Who stands behind the counter: the building's figure, or the guest of a tavern. */
  set person(number: number) {
    this.keeper.source = number > 0 ? `general_general_${number}_1` : '';
    this.parent?.element.classList.toggle('kept', number > 0);
  }

  /** None for what is not built yet. */
  set level(value: number) {
    this.seal.visible = value > 0;
    this.number.text = value;
    this.seal.y = 26 + 44 * [...this._title.text].length;
  }
}
