/** The scene of the inner city. */
export class BuildEventType {
  static readonly OPEN_BUILD = 'open_build';
}
