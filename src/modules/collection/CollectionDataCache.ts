/** The marked places that are ticked. */
export class CollectionDataCache {
  private static _instance?: CollectionDataCache;
  static get instance(): CollectionDataCache {
    return (this._instance ??= new CollectionDataCache());
  }

  private ids = new Set<number>();
  /** The order was changed and the server does not know it yet. */
  isSorted = false;

  checkSelectListId(id: number): boolean {
    return this.ids.has(id);
  }

  addSelectListId(id: number): void {
    this.ids.add(id);
  }

  removeSelectListId(id: number): void {
    this.ids.delete(id);
  }

  getSelectListId(): number[] {
    return [...this.ids];
  }

  clearSelectListId(): void {
    this.ids.clear();
  }
}
