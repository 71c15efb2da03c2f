/** Somebody to talk to in the town or the temple. */
export class TownNpcVo {
  id = 0;
  name = '';
  img = '';

  // In the temple: his place, the rows counted from the back.
  x = 0;
  row = 0;
  special: '' | 'god' | 'evil' = '';
}
