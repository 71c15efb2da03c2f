/** What a step of a guide does. */
export class NewerGuideType {
  static readonly ARROW = 'Arrow';
  static readonly DRAG = 'drag';
  static readonly MASK = 'mask';
  static readonly TALK = 'talk';
  static readonly DEFAULT = 'default';
  static readonly TWO_ARROW = 'two_arrow';
}
