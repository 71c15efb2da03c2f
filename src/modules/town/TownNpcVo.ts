/** Somebody to talk to in the town or the temple. */
export class TownNpcVo {
  id = 0;
  name = '';
  /** His picture; the temple masks it with the plain one. */
  img = '';

  // In the temple.
  position = { x: 0, y: 0 };
  state = 0;
  special: '' | 'god' | 'evil' = '';
}
