/** The letter before the number of an icon: "f:07" is a face. */
export class ChatIconFlagType {
  static readonly FACE = 'f';
}
