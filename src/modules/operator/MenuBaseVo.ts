/** An entry of the menu; `nFather` is the type of the entry above it. */
export class MenuBaseVo {
  nID = 0;
  nType = 0;
  /** One of MenuItemKind. */
  nKind = 0;
  nFather = 0;
  strName = '';
  nInterface = 0;
}
