export enum ServerStatusTypeEnum {
  UN_OPEN = 0,
  NORMAL = 1,
  NEW = 2,
  REPAIR = 3,
  LATESTED_LOGIN = 10000,
}
