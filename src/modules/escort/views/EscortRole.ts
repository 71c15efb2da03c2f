import type { Label } from '../../../platform/controls/Label';
import type { Picture } from '../../../platform/controls/Picture';
import { Component } from '../../../platform/display/Component';
import { Role } from '../../fight/views/Role';
import type { EscortData } from '../EscortData';

/** From this strength on the goods are better guarded: which horse leads them, and on what they lie. */
const ESCORTS = [[0, 1], [3192, 3], [8279, 2]] as const;
const CLOTHS = 6;
const OWN = 'defaulth5_1_20';
const OTHER = 'defaulth5_1_21';
const ROBBED = 'defaulth5_1_22';

/** A lord's goods on the road behind the general who leads them. */
export class EscortRole extends Component {
  protected static override readonly css: string = 'd t c convoy';
  declare goods: Picture;
  declare letter: Label;
  declare owner: Label;
  private readonly rider = new Role();

  constructor() {
    super();
    this.touchEnabled = true;
    this.touchChildren = false;
  }

  protected override childrenCreated(): void {
    this.rider.look = 'rider';
    this.addChildAt(this.rider, 1);
  }

  show({ name, pic, totalAttr, isMe, nIsNpc, robedByUser }: EscortData): void {
    this.create();
    const kind = ESCORTS.findLastIndex(([from]) => totalAttr >= from);
    const cloth = isMe ? 0 : 1 + ([...name].reduce((sum, letter) => sum + letter.charCodeAt(0), 0) % (CLOTHS - 1));
    this.goods.source = `escort_cart${kind}_${cloth}`;
    this.letter.text = kind ? [...name][0] : '';
    this.element.classList.toggle('under-colours', kind === 2);
    this.element.classList.toggle('own-run', isMe);
    this.element.classList.toggle('robbed', robedByUser);
    this.owner.text = name;
    this.owner.style = isMe ? OWN : nIsNpc || robedByUser ? ROBBED : OTHER;
    this.rider.setData({ nPic: pic, genId: 0, horseId: ESCORTS[kind][1], dir: 1 });
    this.rider.run();
  }
}
