import type { GeneralData } from '../../../models/GeneralData';
import { PracticeModel } from '../../../models/PracticeModel';
import { PracticeSkillUtils } from '../../../models/PracticeSkillUtils';
import type { Picture } from '../../../platform/controls/Picture';
import { Component } from '../../../platform/display/Component';
import type { ShineLabel } from '../../../ui/effects/ShineLabel';
import { realmState } from '../standing';

/** Where the ten realms lie on the mountain, from its foot to the gate of heaven. */
const STATIONS = [[42, 446], [126, 452], [208, 440], [222, 354], [136, 346], [50, 358], [76, 268], [160, 260], [208, 182], [150, 112]];

/** The way up the mountain, with what each realm teaches. */
export class PracticeLevelView extends Component {
  private readonly items: PracticeLevelItem[] = [];

  protected override childrenCreated(): void {
    STATIONS.forEach(([x, y], i) => {
      const item = this.addChild(Object.assign(new PracticeLevelItem(), { x: x - 32, y: y - 40 }));
      item.create();
      item.setLevel(i + 1);
      this.items.push(item);
    });
  }

  display({ practiceLevel, practiceStatus }: GeneralData): void {
    for (const item of this.items) item.show(practiceLevel, practiceStatus);
  }
}

/** A realm: a lamp on a lotus. */
export class PracticeLevelItem extends Component {
  declare level: Picture;
  declare tip1: ShineLabel;
  declare myBreak: Picture;
  private realm = 1;

  setLevel(realm: number): void {
    this.realm = realm;
    this.tip1.text = PracticeSkillUtils.getSkillNameByLv(10 * realm);
    this.show(0, PracticeModel.PRACTICE_STATUS_NORMAL);
  }

  show(level: number, status: number): void {
    const { reached, learned, broken, here } = realmState(this.realm, level, status);
    this.level.source = `practice_ui_level${this.realm}_${reached ? 'nor' : 'disable'}`;
    this.myBreak.visible = broken;
    for (const [name, on] of Object.entries({ ahead: !reached, learned, here })) this.element.classList.toggle(name, on);
    if (learned) this.tip1.startShine();
    else this.tip1.stopShine();
  }
}
