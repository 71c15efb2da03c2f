import { onePerLord } from '../core/single';
import { Logger } from '../platform/Logger';

export interface Bookmark {
  id: number;
  posX: number;
  posY: number;
  /** The place, and what the player noted about it; the label is the note where there is one. */
  name: string;
  memo: string;
  label: string;
  /** The note as the server keeps it. */
  kept: string;
  isNPC: boolean;
}

/** The player's bookmarks of places on the world map. */
export const CollectionArrModel = onePerLord(class {
  arrCollection: Bookmark[] = [];

  updateCollection(list: readonly { nId: number; nPosX: number; nPosY: number; strName: string; strMemo: string; bIsNPC: number | boolean }[]): void {
    this.arrCollection = list.map((e) => ({
      id: e.nId, posX: e.nPosX, posY: e.nPosY, name: e.strName, memo: e.strMemo, label: e.strMemo || e.strName, kept: e.strMemo, isNPC: !!e.bIsNPC,
    }));
  }

  addCollection(id: number, posX: number, posY: number, name: string, isNPC: number | boolean): void {
    this.arrCollection.push({ id, posX, posY, name, memo: '', label: name, kept: '', isNPC: !!isNPC });
  }

  deleteCollection(id: number): void {
    const index = this.getCollectionIndexById(id);
    if (index < 0) Logger.trace('删除收藏项失败！找不到对应收藏项？');
    else this.arrCollection.splice(index, 1);
  }

  writeMemo(id: number, memo: string): void {
    const bookmark = this.getItemById(id);
    if (bookmark) Object.assign(bookmark, { memo, label: memo || bookmark.name });
  }

  /** The server has taken a note, or it refused one: then that is read again which it has. */
  keepMemo(id: number, memo?: string): void {
    const bookmark = this.getItemById(id);
    if (!bookmark) return;
    if (memo === undefined) this.writeMemo(id, bookmark.kept);
    else bookmark.kept = memo;
  }

  /** Moves a bookmark by one place, up or down. */
  move(id: number, step: -1 | 1): void {
    const from = this.getCollectionIndexById(id);
    const [bookmark] = this.arrCollection.splice(from, 1);
    this.arrCollection.splice(from + step, 0, bookmark);
  }

  getItemById(id: number): Bookmark | undefined {
    return this.arrCollection.find((b) => b.id === id);
  }

  getCollectionIndexById(id: number): number {
    return this.arrCollection.findIndex((b) => b.id === id);
  }

  isFirstItem(id: number): boolean {
    return this.arrCollection[0]?.id === id;
  }

  isLastItem(id: number): boolean {
    return this.arrCollection.at(-1)?.id === id;
  }
});
