import type { Label } from '../../../platform/controls/Label';
import { Component } from '../../../platform/display/Component';
import { sentence } from '../../../rules/LangPack2';

/** A page of the help book. All that it shows is in its skin. */
class HelpPage extends Component {
  protected static override readonly css: string = 'd c page';
}

export class PushMapView extends HelpPage {}
export class UniqueView extends HelpPage {}
export class DevelopCityView extends HelpPage {}
export class FightView extends HelpPage {}
export class GuideView extends HelpPage {}
export class Guide2View extends HelpPage {}
export class Guide3View extends HelpPage {}
export class DominView extends HelpPage {}
export class RecruitingView extends HelpPage {}
export class TrainingView extends HelpPage {}
export class UnionWarView extends HelpPage {}
export class GenSkillView extends HelpPage {}
export class BattleView extends HelpPage {}
export class CityWinsView extends HelpPage {}
export class AdjutantView extends HelpPage {}
export class TreasureWinsView extends HelpPage {}
export class TechnologyView extends HelpPage {}
export class EquipmentView extends HelpPage {}
export class FieldView extends HelpPage {}
export class RefineryEquipmentView extends HelpPage {}
export class PetView extends HelpPage {}
export class WushuangView extends HelpPage {}
export class HorseView extends HelpPage {}
export class VeinView extends HelpPage {}
export class BronzenView extends HelpPage {}
export class GodView extends HelpPage {}
export class DemonView extends HelpPage {}
/** Of the other map. No topic of the book leads here yet. */
export class RomeMapView extends HelpPage {}

/** The contest, with the notice that calls to it. */
export class CompeteView extends HelpPage {
  declare txt5: Label;

  protected override childrenCreated(): void {
    const [headline, body, signature] = [11, 12, 13].map((line) => sentence(`helpCompete_${line}`));
    this.txt5.markup = `<p align='center'><font size='18'><b>${headline}</b></font></p>${body}<p align='right'>${signature}</p>`;
  }
}

/** Samples of what an upgrade brings: a weapon and a horseshoe at the first level and at the second. */
export class EquipUpView extends HelpPage {
  declare txt5: Label;
  declare txt6: Label;
  declare txt7: Label;
  declare txt8: Label;
  declare txt9: Label;
  declare txt10: Label;
  declare txt11: Label;
  declare txt12: Label;

  protected override childrenCreated(): void {
    const atLevel = (name: string, level: number): string =>
      `${sentence(name)}<font color='#99cc00'>(${level}${sentence('Quenlor_comm_level')})</font>`;
    this.txt5.markup = atLevel('kaishanfu', 1);
    this.txt6.markup = atLevel('kaishanfu', 2);
    this.txt7.markup = atLevel('mizhantitie', 1);
    this.txt8.markup = atLevel('mizhantitie', 2);
    [this.txt9, this.txt10, this.txt11, this.txt12].forEach((label, i) => (label.text = sentence('help_upEquip9', [22, 25, 9, 10][i])));
  }
}
