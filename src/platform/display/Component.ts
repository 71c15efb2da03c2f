import { getClassName } from '../registry';
import { Logger } from '../Logger';
import { DisplayObject } from './DisplayObject';
import { findSkin, wearSkin } from './skin';
import type { Stage } from './Stage';

/**
 * A display object whose parts come from its skin. They are made when it first enters the stage, or as soon as
 * somebody asks for them with `create`; then `childrenCreated` runs, once.
 */
export class Component extends DisplayObject {
  protected static override readonly css: string = 'd c';

  /** Names the skin, where it is not that of the class. */
  skinName?: string;
  private _created = false;

  get created(): boolean {
    return this._created;
  }

  create(): void {
    if (this._created) return;
    this._created = true;
    const name = getClassName(this);
    if (name) this.element.dataset.view = name;
    const skin = findSkin(this, this.skinName);
    if (skin) wearSkin(this, skin);
    else if (this.skinName) Logger.error(`There is no skin ${this.skinName}, which ${name} wears`);
    this.childrenCreated();
  }

  /** A part of the skin whose name is put together, such as one of a row. */
  protected partNamed<T>(name: string): T {
    return this[name as keyof this] as T;
  }

  /** The parts of the skin are there. */
  protected childrenCreated(): void {}

  protected override enter(stage: Stage): void {
    this.create();
    super.enter(stage);
  }
}
