import type { ProgressBar } from '../../../platform/controls/bars';
import type { Label } from '../../../platform/controls/Label';
import type { Picture } from '../../../platform/controls/Picture';
import { Component } from '../../../platform/display/Component';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { itemGood, largePicture } from '../../../ui/controls/goods';
import { EvilModel } from '../EvilModel';

/** The flames round an item: of one that is chosen, of the others, of one that can be claimed. */
const [CHOSEN, QUIET, READY] = ['evil_1', 'evil_2', 'evil_3'];

/** An evil item on the altar, in the flames that feed it. */
export class EvilItem extends Component {
  declare bg: Picture;
  declare prop: Picture;
  declare txtName: Label;
  declare txtScore: ProgressBar;

  protected override childrenCreated(): void {
    this.touchEnabled = true;
    this.txtScore.labelFunction = (value, most) => `${value}/${most}`;
  }

  display(type: number, isChosen: boolean): void {
    this.create();
    const model = EvilModel.instance;
    const evil = model.getEvil(type);
    const claimed = evil?.nStatus === EvilModel.EVIL_STATUS_GET;
    this.txtName.text = Ini_Rules.ruleExchangeEvilPropDic[type]?.strName ?? '';
    this.prop.source = largePicture(itemGood(type).picture);
    this.txtScore.visible = !!evil;
    this.txtScore.maximum = model.getEvilNeedScore(type);
    this.txtScore.value = evil?.nScore ?? 0;
    this.element.classList.toggle('spent', claimed);
    const isReady = evil?.nStatus === EvilModel.EVIL_STATUS_FINISH;
    this.bg.visible = !claimed;
    this.bg.source = isReady ? READY : isChosen ? CHOSEN : QUIET;
    this.element.classList.toggle('kindled', isReady || isChosen);
  }
}
