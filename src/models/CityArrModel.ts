import { onePerLord } from '../core/single';
import { Logger } from '../platform/Logger';
import { CityInfo } from './CityInfo';

/** A city in the list. Its texts follow the city, wherever it moves and however it is renamed. */
export class CityEntry {
  constructor(readonly data: CityInfo) {}

  get id(): number {
    return this.data.nId;
  }

  get name(): string {
    return this.data.strName;
  }

  /** " (120,45)" */
  get pos(): string {
    return ` (${this.data.nXPos},${this.data.nYPos})`;
  }

  get label(): string {
    return this.name + this.pos;
  }
}

export type CityReply = { nCityId: number } & Pick<CityInfo, 'nTerra' | 'nPopulatSpare' | 'nCatellanId' | 'strName' | 'strLordsName' | 'nKind'>;

/** The player's cities, the main city first. */
export const CityArrModel = onePerLord(class {
  arrCitys: CityEntry[] = [];
  hasKingCity = false;
  kingcityInfo?: CityInfo;

  updateCitys(list: readonly CityReply[]): void {
    if (!list.length) {
      Logger.warn('The server names no city; the list stays as it is');
      return;
    }
    this.arrCitys = [];
    this.hasKingCity = false;
    this.kingcityInfo = undefined;
    for (const city of list) this.addCity(city);
  }

  /** Appends a city: one of the server's list, or one that was founded. */
  addCity({ nCityId, ...fields }: Partial<CityReply> & { nCityId: number }): CityInfo {
    const city = new CityInfo();
    city.moveTo(nCityId);
    Object.assign(city, fields);
    this.arrCitys.push(new CityEntry(city));
    if (city.nKind >= 2) this.crown(city);
    return city;
  }

  removeCity(id: number): void {
    this.arrCitys = this.upOthersCity(id);
    if (this.kingcityInfo?.nId !== id) return;
    this.hasKingCity = false;
    this.kingcityInfo = undefined;
  }

  getCityById(id: number): CityInfo | undefined {
    return this.arrCitys.find((c) => c.id === id)?.data;
  }

  /** Puts a city at the head of the list, which is the main city's place. All others are ordinary from now on; a king city keeps its grade. */
  setMainCity(id: number): void {
    const main = this.arrCitys.find((c) => c.id === id);
    if (!main) return Logger.warn(`The player has no city ${id}`);
    const others = this.upOthersCity(id);
    for (const { data } of others) if (data.nKind === 1) data.nKind = 0;
    main.data.nKind ||= 1;
    this.arrCitys = [main, ...others];
  }

  isMainCity(id: number): boolean {
    return this.arrCitys[0]?.id === id;
  }

  getMainCity(): CityInfo | undefined {
    return (this.arrCitys.find((c) => c.data.nKind === 1) ?? this.arrCitys[0])?.data;
  }

  isKingCity(x: number, y: number): boolean {
    return this.hasKingCity && this.kingcityInfo?.nXPos === x && this.kingcityInfo.nYPos === y;
  }

  getKingCity(): CityInfo | undefined {
    return (this.arrCitys.find((c) => c.data.nKind >= 2) ?? this.arrCitys[0])?.data;
  }

  upgradeKingCity(id: number, kind = 2): void {
    const city = this.getCityById(id);
    if (!city) return Logger.warn(`The player has no city ${id}`);
    city.nKind = kind;
    this.crown(city);
  }

  upOthersCity(id: number): CityEntry[] {
    return this.arrCitys.filter((c) => c.id !== id);
  }

  private crown(city: CityInfo): void {
    this.hasKingCity = true;
    this.kingcityInfo = city;
  }
});
