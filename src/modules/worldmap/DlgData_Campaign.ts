/** The order of one march, as the campaign windows collect it. */
export class DlgData_Campaign {
  /** The target cell: its y shifted left by 12 bits plus its x. */
  nTarCityId = 0;
  arrGenerals: number[] = [];
  /** Strategies chosen for a robbery. */
  arrSchemes: number[] = [];
  nGold = 0;
  nRice = 0;
  nWood = 0;
  nIron = 0;
  nTransportTeam = 0;
  /** The name of a city to be founded. */
  strCityName = '';
  nSoldierType = 0;
  nSoldierNum = 0;
  /** One of the INSPIRE_ kinds, 0 for none. */
  nInspire = 0;
}
