/** What a case of the morning court brings. */
export class EarlymorningAwardVo {
  nCity = 0;
  nGold = 0;
  nRice = 0;
  nWood = 0;
  nIron = 0;
  nProp = 0;
  nGen = 0;
  nTradeCity = 0;
}
