import { announce } from '../../../core/GEventDispatcher';
import { NormalWnd } from '../../../core/NormalWnd';
import { PrincessModel, type PrincessChild } from '../../../models/PrincessModel';
import type { Button } from '../../../platform/controls/Button';
import type { List } from '../../../platform/controls/List';
import type { Picture } from '../../../platform/controls/Picture';
import { TextRow } from '../../../ui/controls/TextRow';
import { childPicture } from '../childPicture';
import { PrincessEventType } from '../PrincessEventType';

export class PrincessChildItem extends TextRow<PrincessChild> {
  declare face: Picture;
  declare _btnCheck: Button;
  protected readonly texts = { lblChild: 'name', lblAge: 'strOld', lblSex: 'sex', lblSkill: 'add' } as const;

  protected override childrenCreated(): void {
    this._btnCheck.on('tap', () => {
      PrincessModel.instance.currentSeeChild = this.data.type;
      announce(PrincessEventType.PRINCESS_WIDGETCHILD_SEE);
    });
  }

  protected override dataChanged(): void {
    super.dataChanged();
    this.face.source = childPicture(this.data.type);
  }
}

/** All children of the household. */
export class PrincessChildWnd extends NormalWnd {
  declare _list: List<PrincessChild>;

  protected override initView(): void {
    super.initView();
    this._list.selectable = false;
    this.listen(PrincessEventType.PRINCESS_WIDGETCHILD_SEE, () => this.close());
  }

  protected override updateWindow(): void {
    this._list.dataProvider = PrincessModel.instance.childInfoArr;
  }
}
