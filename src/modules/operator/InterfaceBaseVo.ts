export class InterfaceBaseVo {
  nID = 0;
  nType = 0;
  className = '';
  construct = '';
}
