export class MenuItemKind {
  static readonly ITEM_FATHER = 1;
  static readonly ITEM_CHILD = 2;
}
