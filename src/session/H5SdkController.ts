import { onePerPage } from '../core/single';
import { h5Sdk, type H5Sdk } from '../platform/host';

/** The channel's own functions on the hosting page. Where the page has none, nothing happens. */
export class H5SdkController {
  static get instance(): H5SdkController {
    return onePerPage(this);
  }

  private sdk?: H5Sdk;

  init(): void {
    this.sdk = h5Sdk();
  }

  initSdk(): void {
    this.sdk?.init();
  }

  login(callback: (result: string) => void): void {
    this.sdk?.login(callback);
  }

  pay(order: object, callback: (result: unknown) => void): void {
    this.sdk?.openPay(order, callback);
  }
}
