export class WingEquipDataCache {
  private static _instance?: WingEquipDataCache;
  static get instance(): WingEquipDataCache {
    return (this._instance ??= new WingEquipDataCache());
  }

  private accUpgradeEquipStatus = false;

  /** An upgrade was speeded up: until it is complete, the views do not ask for its completion. */
  hasAccUpgradeEquipStatus(): boolean {
    return this.accUpgradeEquipStatus;
  }

  addAccUpgradeEquipStatus(on: boolean): void {
    this.accUpgradeEquipStatus = on;
  }
}
