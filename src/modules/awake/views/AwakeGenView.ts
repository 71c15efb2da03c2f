import { AwakeUtils } from '../../../models/AwakeUtils';
import { isMet, type Cost } from '../../../models/costs';
import { GeneralArrModel } from '../../../models/GeneralArrModel';
import type { GeneralData } from '../../../models/GeneralData';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import type { Picture } from '../../../platform/controls/Picture';
import { Component } from '../../../platform/display/Component';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import type { StarEffect } from '../../../ui/controls/stars';
import type { Blessing } from '../../../ui/effects/Blessing';
import { advance } from '../../general/actions';
import { awaken, awakeCosts, starCost } from '../awaken';

/** The general himself, and on the altar before him what his next star and his next awakening take. */
export class AwakeGenView extends Component {
  declare gen: Picture;
  declare genEffect: Blessing;
  declare txtName: Label;
  declare txtAwake: Label;
  declare stars: StarEffect;
  declare label1: Label;
  declare label2: Label;
  declare label3: Label;
  declare btnUpgade: Button;
  declare btnAwake: Button;
  private genId = 0;

  protected override childrenCreated(): void {
    this.btnUpgade.on('tap', () => this.general && advance(this.general));
    this.btnAwake.on('tap', () => this.general && awaken(this.general));
  }

  private get general(): GeneralData | undefined {
    return GeneralArrModel.getGeneralById(this.genId);
  }

  display(general: GeneralData): void {
    const { nId, nType, strName, awakeLevel } = general;
    this.genId = nId;
    this.txtName.text = strName;
    this.txtAwake.text = AwakeUtils.getAwakeName(awakeLevel);
    this.gen.source = `general_general_${Ini_Rules.ruleGeneralDict[nType]?.nGenPic}_1`;
    this.showStars(general);
    this.showCosts(general, '：');
  }

  displayStyle(): void {
    if (this.general) this.showCosts(this.general, '×');
  }

  /** The word over him takes the place of his name. */
  displaySuccess(): void {
    this.txtName.text = this.txtAwake.text = '';
    if (this.general) this.showStars(this.general);
  }

  upgradeStarReplay(): void {
    this.genEffect.play();
  }

  private showStars({ nStar, awakeLevel }: GeneralData): void {
    this.stars.setGenStars(nStar, awakeLevel);
  }

  private showCosts(general: GeneralData, times: string): void {
    const souls = starCost(general);
    const { item, gold } = awakeCosts(general) ?? {};
    const tell = (label: Label, cost: Cost | undefined, line: (cost: Cost) => string): void => {
      label.text = cost ? line(cost) : '';
      label.style = !cost || isMet(cost) ? 'defaultsy_70' : 'defaultsy_89';
    };
    tell(this.label1, souls, ({ name, held, needed }) => `${name}：${held}/${needed}`);
    tell(this.label2, item, ({ name, needed }) => `${name}${times}${needed}`);
    tell(this.label3, gold, ({ name, needed }) => `${name}：${needed}`);
  }
}
