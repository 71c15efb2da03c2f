import { NormalWnd } from '../../../core/NormalWnd';
import type { Reply } from '../../../net/messages';
import type { Button } from '../../../platform/controls/Button';
import type { Group } from '../../../platform/controls/Group';
import type { Label } from '../../../platform/controls/Label';
import type { Picture } from '../../../platform/controls/Picture';
import { Component } from '../../../platform/display/Component';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { soulPages, type SoulPage } from '../souls';

const ROOM = 80;

/** A soul that has come, over its flame. */
export class SoulHead extends Component {
  declare _imgHead: Picture;
  declare _txtName: Label;

  show(type: number): void {
    this.create();
    const rule = Ini_Rules.ruleGeneralDict[type];
    this._imgHead.source = `head_${rule?.nHeadPic}`;
    this._txtName.text = rule?.strName ?? '';
  }
}

/** Whose souls came to the player's cities, page by page. */
export class DominGenSoulWnd extends NormalWnd<{ soulArr: Reply<'NET_COMM_DOMINATE_WORLD_SOUL_INFO'>['arr'] }> {
  declare _txtIntro: Label;
  declare headCav: Group;
  declare _btnOk: Button;
  private showList: SoulPage[] = [];

  protected override initView(): void {
    super.initView();
    this._btnOk.on('tap', this.onNext, this);
  }

  protected override updateWindow({ soulArr }: { soulArr: Reply<'NET_COMM_DOMINATE_WORLD_SOUL_INFO'>['arr'] }): void {
    this.showList = soulPages(soulArr);
    this.showView();
  }

  private onNext(): void {
    if (this.showList.length) this.showView();
    else this.close();
  }

  private showView(): void {
    const { content, soulArr } = this.showList.shift() ?? { content: '', soulArr: [] };
    this._txtIntro.markup = content;
    this.headCav.removeChildren();
    soulArr.forEach(({ type }, i) => {
      const head = this.headCav.addChild(new SoulHead());
      head.x = i * ROOM;
      head.show(type);
    });
    this.headCav.x = Math.floor((this.width - ROOM * soulArr.length) / 2) + 8;
  }
}
