/** The letters, or the entries of a friend list, that are ticked. */
export class MailDataCache {
  private static _instance?: MailDataCache;
  static get instance(): MailDataCache {
    return (this._instance ??= new MailDataCache());
  }

  private ids = new Set<number>();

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
