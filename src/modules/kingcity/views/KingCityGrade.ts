import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import type { Picture } from '../../../platform/controls/Picture';
import { Component } from '../../../platform/display/Component';
import type { CostList } from '../../../ui/controls/CostList';
import type { Blessing } from '../../../ui/effects/Blessing';
import { KING_CITY } from '../../../models/MarvelModel';
import { costsOf, gradeGains, stepOf } from '../miracles';

/** A grade of the king city as a banner: its hall, what it gives, and what it takes. */
export class KingCityGrade extends Component {
  declare hall: Picture;
  declare lblName: Label;
  declare txtCity: Label;
  declare costs: CostList;
  declare btnUpgrade: Button;
  declare blessing: Blessing;

  /** `present` is the grade that the king city has. */
  show(grade: number, present: number): void {
    this.create();
    this.hall.source = `king_hall${grade}`;
    this.lblName.text = stepOf(KING_CITY, grade)?.strName ?? '';
    this.txtCity.text = gradeGains(grade).join('\n');
    this.costs.dataProvider = grade > present ? costsOf(KING_CITY, grade) : [];
    const isNext = present > 1 && grade === present + 1;
    this.btnUpgrade.enabled = isNext;
    this.btnUpgrade.element.classList.toggle('main', isNext);
    this.element.classList.toggle('reached', grade <= present);
  }
}
