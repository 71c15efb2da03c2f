import { GeneralArrModel } from '../../models/GeneralArrModel';
import type { GeneralData } from '../../models/GeneralData';
import type { Label } from '../../platform/controls/Label';
import type { Picture } from '../../platform/controls/Picture';
import { Component } from '../../platform/display/Component';
import { ConstantGlobal } from '../../rules/ConstantGlobal';
import { Ini_Rules } from '../../rules/Ini_Rules';
import type { StarList } from '../controls/stars';

/** A general as he stands at his post: his place is that of his feet. */
export abstract class PostedGeneral extends Component {
  protected static override readonly css: string = 'd t c posted';
  declare man: Picture;
  declare lblName: Label;
  declare lblLevel: Label;
  declare stars: StarList;

  /** 0 and -1 while nobody stands here. */
  genId = 0;
  genPos = -1;
  protected general?: GeneralData;

  constructor() {
    super();
    this.touchEnabled = true;
    this.touchChildren = false;
    this.visible = false;
    this.create();
  }

  /** Which of the ranks he belongs to, by its colour. */
  set rank(name: string) {
    this.look = name;
  }

  updateItem(genId: number, genPos: number): void {
    const general = GeneralArrModel.getGeneralById(genId);
    if (!general) return;
    Object.assign(this, { genId, genPos, general, visible: true });
    this.man.source = `general_whole_${Ini_Rules.ruleGeneralDict[general.nType]?.nGenPic}`;
    this.lblName.text = general.strName;
    this.lblLevel.text = general.nLevel;
    this.stars.updateList(general.nStar, general.awakeLevel);
    this.element.classList.toggle('away', general.nState === ConstantGlobal.GEN_STATE_CAMPAIGN);
    this.describe(general);
  }

  clearItem(): void {
    Object.assign(this, { genId: 0, genPos: -1, general: undefined, visible: false });
  }

  /** Whether somebody stands here who can be moved. */
  checkMoveState(): boolean {
    return !!this.general && this.general.nState !== ConstantGlobal.GEN_STATE_CAMPAIGN;
  }

  /** He has been picked up; his shadow stays. */
  set lifted(on: boolean) {
    this.element.classList.toggle('lifted', on);
  }

  protected abstract describe(general: GeneralData): void;
}
