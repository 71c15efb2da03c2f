import { announce } from '../../../core/GEventDispatcher';
import { NormalWnd } from '../../../core/NormalWnd';
import type { PrincessData } from '../../../models/PrincessData';
import { PrincessModel } from '../../../models/PrincessModel';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import type { List } from '../../../platform/controls/List';
import type { Picture } from '../../../platform/controls/Picture';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { TextRow } from '../../../ui/controls/TextRow';
import { PrincessEventType } from '../PrincessEventType';

const EXPECTING = 1;
const GIFTS = ['lblForce', 'lblWit', 'lblPower', 'lbCommand', 'lblSpeed'];

/** A princess in the book of the house. */
export class PrincessMasterItem extends TextRow<PrincessData> {
  declare face: Picture;
  declare lblFeizi: Label;
  declare lblStatus: Label;
  declare _btnCallin: Button;
  protected readonly texts = {
    lblFeizi: 'name', lblLv: 'level', lblStage: 'position', lblIron: 'feel', lblAid: 'skill',
    lblForce: 'addForce', lblWit: 'addWit', lblPower: 'addPower', lbCommand: 'addCommand', lblSpeed: 'addSpeed', lblStatus: 'status',
  } as const;

  protected override childrenCreated(): void {
    this._btnCallin.on('tap', () => {
      PrincessModel.instance.currentSeePrincess = this.data.type;
      announce(PrincessEventType.PRINCESS_WIDGETMASTER_SEE);
    });
  }

  protected override dataChanged(): void {
    super.dataChanged();
    for (const gift of GIFTS) {
      const { element, text } = this.partNamed<Label>(gift);
      element.classList.toggle('off', text === '+0');
    }
    this.face.source = `princess_npc_${Ini_Rules.rulePrincessDic[this.data.type]?.nPic}`;
    this.lblFeizi.style = this.lblStatus.style = this.data.state === EXPECTING ? 'defaulth5_1_40' : 'defaulth5_11';
  }
}

/** All princesses of the household, with what they give the generals. */
export class PrincessMasterWnd extends NormalWnd {
  declare _list: List<PrincessData>;

  protected override initView(): void {
    super.initView();
    this._list.selectable = false;
    this.listen(PrincessEventType.PRINCESS_WIDGETMASTER_SEE, () => this.close());
  }

  protected override updateWindow(): void {
    this._list.dataProvider = PrincessModel.instance.princessInfoArr;
  }
}
