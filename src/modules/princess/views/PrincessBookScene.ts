import { announce } from '../../../core/GEventDispatcher';
import { Scene } from '../../../core/Scene';
import { WndOpenUtils } from '../../../core/WndOpenUtils';
import { PrincessModel } from '../../../models/PrincessModel';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import { ItemRenderer, type List } from '../../../platform/controls/List';
import type { Picture } from '../../../platform/controls/Picture';
import type { DisplayObject } from '../../../platform/display/DisplayObject';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { PrincessEventType } from '../PrincessEventType';

/** The pictures on the two pages, line by line. */
const LEFT = [37, 38, 39, 40, 33, 34, 35, 36, 23, 24, 25, 26];
const RIGHT = [27, 28, 31, 32, 15, 16, 17, 18, 19, 20, 21, 22];

/** A princess in the book: painted in full once she lives here, a shadow until then. */
export class PrincessBookItem extends ItemRenderer<number> {
  declare _img: Picture;
  declare _imgBack: Picture;
  declare lblName: Label;

  protected override childrenCreated(): void {
    this.on('tap', this.totalk, this);
  }

  private get rule() {
    return Object.values(Ini_Rules.rulePrincessDic).find((princess) => princess?.nPic === this.data);
  }

  protected override dataChanged(): void {
    const hasPrincess = PrincessModel.instance.princessInfoArr.some(({ type }) => Ini_Rules.rulePrincessDic[type]?.nPic === this.data);
    this._img.source = this._imgBack.source = `princess_booknpc_${this.data}`;
    this._imgBack.visible = !hasPrincess;
    this.lblName.text = this.rule?.strName ?? '';
    this.element.classList.toggle('unknown', !hasPrincess);
  }

  totalk(): void {
    const talk = Object.values(Ini_Rules.rulePrincessMsgDic).find((message) => Number(message?.strNpc) === this.data)?.strDesc ?? '';
    announce(PrincessEventType.PRINCESS_BOOKNPC_TALK, { pic: this.data, name: this.rule?.strName ?? '', talk });
  }
}

/** The book of all princesses who can be won. */
export class PrincessBookScene extends Scene {
  declare btnClose: Button;
  declare leftPage: List<number>;
  declare rightPage: List<number>;
  declare _talkGroup: DisplayObject;
  declare _npcTalk: Picture;
  declare _txtName: Label;
  declare _txtTalk: Label;

  protected override initView(): void {
    this.btnClose.on('tap', () => WndOpenUtils.showLastScene());
    this._talkGroup.on('tap', this.hearOut, this);
    this.listen(PrincessEventType.PRINCESS_BOOKNPC_TALK, ({ pic, name, talk }) => {
      this._npcTalk.source = `princess_whole_${pic}`;
      this._txtName.text = name;
      this._txtTalk.text = talk;
      this._talkGroup.visible = true;
    });
  }

  /** Whoever speaks stands before the way out. */
  override stepBack(): boolean {
    if (!this._talkGroup.visible) return super.stepBack();
    this.hearOut();
    return true;
  }

  private hearOut(): void {
    this._talkGroup.visible = false;
  }

  protected override updateWindow(): void {
    this.hearOut();
    this.leftPage.dataProvider = LEFT;
    this.rightPage.dataProvider = RIGHT;
  }
}
