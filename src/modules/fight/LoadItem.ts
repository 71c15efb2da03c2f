/** A group of resources that is fetched together, with the name under which the player sees it load. */
export class LoadItem {
  constructor(readonly keys: string | string[], readonly name: string) {}
}
