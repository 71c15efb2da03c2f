/** What the host around the page does for the client. */
export interface Platform {
  getUserInfo(): Promise<unknown>;
  login(): Promise<unknown>;
  /** Offers a text with a picture to the player's friends, and calls back when that is done. */
  share(text: string, picture: string, onComplete?: (...result: any[]) => void, owner?: unknown): Promise<unknown>;
  createBannerAd(): Promise<unknown>;
  showRewardedVideoAd(): Promise<unknown>;
  updateShareMenu(): Promise<unknown>;
  netWorkStatusChange(): Promise<unknown>;
  onShow(): Promise<unknown>;
  onHide(): Promise<unknown>;
  setUserCloudStorage(): Promise<unknown>;
}

/** Stands in where the page has no such host: it does nothing. */
export class DebugPlatform implements Platform {
  async getUserInfo(): Promise<void> {}
  async login(): Promise<void> {}
  async share(): Promise<void> {}
  async createBannerAd(): Promise<void> {}
  async showRewardedVideoAd(): Promise<void> {}
  async updateShareMenu(): Promise<void> {}
  async netWorkStatusChange(): Promise<void> {}
  async onShow(): Promise<void> {}
  async onHide(): Promise<void> {}
  async setUserCloudStorage(): Promise<void> {}
}
