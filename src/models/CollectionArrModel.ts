import { Logger } from '../platform/Logger';

export interface Bookmark {
  id: number;
  posX: number;
  posY: number;
  /** The place, and what the player noted about it; the label is the note where there is one. */
  name: string;
  memo: string;
  label: string;
  isNPC: boolean;
}

/** The player's bookmarks of places on the world map. */
export class CollectionArrModel {
  static arrCollection: Bookmark[] = [];

  static updateCollection(list: readonly { nId: number; nPosX: number; nPosY: number; strName: string; strMemo: string; bIsNPC: number | boolean }[]): void {
    this.arrCollection = list.map((e) => ({
      id: e.nId, posX: e.nPosX, posY: e.nPosY, name: e.strName, memo: e.strMemo, label: e.strMemo || e.strName, isNPC: !!e.bIsNPC,
    }));
  }

  static addCollection(id: number, posX: number, posY: number, name: string, isNPC: number | boolean): void {
    this.arrCollection.push({ id, posX, posY, name, memo: '', label: name, isNPC: !!isNPC });
  }

  static deleteCollection(id: number): void {
    const index = this.getCollectionIndexById(id);
    if (index < 0) Logger.trace('删除收藏项失败！找不到对应收藏项？');
    else this.arrCollection.splice(index, 1);
  }

  static getItemById(id: number): Bookmark | undefined {
    return this.arrCollection.find((b) => b.id === id);
  }

  static getCollectionIndexById(id: number): number {
    return this.arrCollection.findIndex((b) => b.id === id);
  }

  static isFirstItem(id: number): boolean {
    return this.arrCollection[0]?.id === id;
  }

  static isLastItem(id: number): boolean {
    return this.arrCollection.at(-1)?.id === id;
  }
}
