import { announce } from '../../../core/GEventDispatcher';
import type { Button, ToggleButton } from '../../../platform/controls/Button';
import { ItemRenderer, type List } from '../../../platform/controls/List';
import type { Heading } from '../articles';
import { HelpDataCache } from '../HelpDataCache';
import { HelpEventType } from '../HelpEventType';

/** A heading, with its articles while it is open. */
export class SpriteBtnItem extends ItemRenderer<Heading> {
  declare btnItem: ToggleButton;
  declare _listChildren: List<Heading['childs'][number]>;

  protected override childrenCreated(): void {
    this.btnItem.on('tap', () => announce(HelpEventType.MSG_OPEN_SPRITEITEM, { id: this.data.id }));
  }

  protected override dataChanged(): void {
    const { name, childs, open } = this.data;
    this.btnItem.label = (open ? '-' : '+') + name;
    this.btnItem.selected = open;
    this._listChildren.dataProvider = childs;
    this._listChildren.included = open;
  }
}

/** An article under its heading. */
export class SpriteChildrenItem extends ItemRenderer<Heading['childs'][number]> {
  declare btnChildren: Button;

  protected override childrenCreated(): void {
    this.btnChildren.on('tap', () => {
      HelpDataCache.instance.openSpriteId = this.data.id;
      announce(HelpEventType.REFRESH_SPRITE_VIEW);
    });
  }

  protected override dataChanged(): void {
    this.btnChildren.label = this.data.name;
  }
}
