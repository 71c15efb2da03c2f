import { onePerPage } from '../core/single';
import { h5Sdk, type H5Sdk } from '../platform/host';
import { Logger } from '../platform/Logger';
import { hint } from '../ui/alerts/hints';

/** The channel's own functions on the hosting page. */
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

  login(callback: (result?: string) => void): void {
    if (this.sdk) return this.sdk.login(callback);
    Logger.error('Players of this channel log in through H5Sdk, which the page does not define');
    hint('Quenlor_LogResult_7');
  }

  pay(order: object, callback: (result: unknown) => void): void {
    this.sdk?.openPay(order, callback);
  }
}
