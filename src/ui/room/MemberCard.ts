import type { Label } from '../../platform/controls/Label';
import type { Picture } from '../../platform/controls/Picture';
import { Component } from '../../platform/display/Component';
import { figureOf, type Standing } from './MemberSlot';

/** A member of a room as his comrades see him: in the camp by night, under his banner. */
export class MemberCard extends Component {
  declare banner: Label;
  declare figure: Picture;

  show(member: Standing): void {
    this.banner.text = member.strName;
    this.figure.source = figureOf(member);
  }
}
