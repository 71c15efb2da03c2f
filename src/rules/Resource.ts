/** The documents of the configuration archive, by the short name of their entry. */
export class Resource {
  private static _resDic = new Map<string, unknown>();

  static saveRes(name: string, document: unknown): void {
    this._resDic.set(name, document);
  }

  static getRes<T = any>(name: string): T | undefined {
    return this._resDic.get(name) as T | undefined;
  }
}
