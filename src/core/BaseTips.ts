import { Component } from '../platform/display/Component';
import { onePerPage } from './single';

/** A panel that explains what is under the pointer. There is one of each kind. */
export abstract class BaseTips<D = any> extends Component {
  protected static override readonly css: string = 'd c tip';
  protected _data!: D;

  static get instance(): BaseTips {
    return onePerPage(this as unknown as new () => BaseTips);
  }

  get data(): D {
    return this._data;
  }

  show(data: D): void {
    this._data = data;
    this.create();
    this.refresh();
  }

  /** Fills the panel from its data; it may run more than once for a showing. */
  abstract refresh(): void;

  hide(): void {
    this.removeFromParent();
  }
}
