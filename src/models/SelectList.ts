/** The entries of a list that are ticked, by their numbers. */
export class SelectList {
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
