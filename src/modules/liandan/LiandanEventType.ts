/** Refining elixirs. */
export class LiandanEventType {
  static readonly OPEN_LIANDAN = 'open_liandan';
}
