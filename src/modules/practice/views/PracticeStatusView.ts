/*
 * Shows how one general's practice stands. display asks standingOf for his standing, brings up the
 * panel that fits, hides the other panels, fills in picture, name and level, and leaves sky,
 * storm, bagua and dragons to surround. A finished tempering comes in through cuitySuccess, which
 * runs display first and lays its words over the result. The visible flags of the controls double
 * as state: some are read back later to decide what happens next.
 */
import type { GeneralData } from '../../../models/GeneralData';
import { realmName } from '../../../models/PracticeModel';
import type { Button } from '../../../platform/controls/Button';
import type { Group } from '../../../platform/controls/Group';
import type { Label } from '../../../platform/controls/Label';
import type { Backdrop } from '../../../platform/controls/Backdrop';
import type { Picture } from '../../../platform/controls/Picture';
import { Component } from '../../../platform/display/Component';
import { ConstantGlobal } from '../../../rules/ConstantGlobal';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import { hint } from '../../../ui/alerts/hints';
import type { Blessing } from '../../../ui/effects/Blessing';
import { openBuilding } from '../../../ui/utils/openBuilding';
import { standingOf, type Standing } from '../standing';
import type { PracticeBreakView } from './PracticeBreakView';
import type { PracticeLightningView, PracticeNormalView } from './PracticeNormalView';
import type { PracticePetView, PracticeSkillView } from './PracticeSkillView';
import type { PracticeHealingView, PracticeRescueView, PracticeUpgradeView } from './PracticeUpgradeView';

/** A general sits before the sun, or under the storm. Sky, altar and what surrounds him tell how he stands. */
export class PracticeStatusView extends Component {
  declare sky: Backdrop;
  declare bagua: Picture;
  declare dragons: Group;
  declare storm: Group;
  declare gen: Picture;
  declare blessing: Blessing;
  declare txtName: Label;
  declare txtPractice: Label;
  declare shout: Label;
  declare normalView: PracticeNormalView;
  declare upgradeView: PracticeUpgradeView;
  declare lightningView: PracticeLightningView;
  declare rescueView: PracticeRescueView;
  declare breakView: PracticeBreakView;
  declare healingView: PracticeHealingView;
  declare petView: PracticePetView;
  declare skillView: PracticeSkillView;
  declare nobody: Group;
  declare btnRecruit: Button;

  protected override childrenCreated(): void {
    this.btnRecruit.on('tap', () => openBuilding(ConstantGlobal.BUILDING_BAR));
    this.shout.on('tap', () => {
      // Dragons that came with an awakening leave together with the words.
      this.shout.visible = this.dragons.visible = false;
      if (this.upgradeView.visible) hint('practice_20');
    });
  }

  /** Whether he is under the storm. */
  get isStormy(): boolean {
    // As current as the last display: surround turns the storm on for rescueView and fail, and off
    // otherwise.
    return this.storm.visible;
  }

  display(general: GeneralData | undefined): void {
    const standing = general && standingOf(general);
    // Success and fail share the break panel. The other standings are themselves names of fields
    // of this class, so a view and its standing must be renamed together. Without a general there
    // is no panel.
    const panel = standing === 'success' || standing === 'fail' ? this.breakView : standing && this[standing];
    // For the waiting panels, hiding also ends their listening to the practice record.
    for (const view of [this.normalView, this.upgradeView, this.lightningView, this.rescueView, this.breakView, this.healingView]) if (view !== panel) view.setViewVisible(false);
    if (general) panel?.display(general);
    if (standing === 'success') this.breakView.showSuccess();
    if (standing === 'fail') this.breakView.showFail();

    this.petView.visible = this.skillView.visible = !!general;
    this.nobody.visible = !general;
    if (general) this.petView.display(general);
    if (general) this.skillView.display(general);

    this.gen.source = general ? `practice_sit_${Ini_Rules.ruleGeneralDict[general.nType]?.nGenPic}` : '';
    this.txtName.text = general?.strName ?? '';
    this.txtPractice.text = general ? realmName(general.practiceLevel) : '';
    // Words of an earlier tempering go away here, so cuitySuccess has to set its own after it has
    // called display.
    this.shout.visible = false;
    this.surround(standing);
  }

  /** A tempering succeeded. Its words stand until he is shown anew, or they are touched. */
  cuitySuccess(general: GeneralData, isAwake = false): void {
    const standing = standingOf(general);
    // In other standings, such as rescueView, the screen is left as it is.
    if (standing !== 'normalView' && standing !== 'upgradeView') return;
    this.display(general);
    this.shout.text = sentence(isAwake ? 'practice_awakened' : 'practice_tempered');
    this.shout.visible = true;
    // surround has just hidden the dragons, since neither standing let through above is success;
    // an awakening brings them back.
    this.dragons.visible = isAwake;
    this.blessing.play();
  }

  private surround(standing: Standing | undefined): void {
    const stormy = standing === 'rescueView' || standing === 'fail';
    this.sky.source = stormy ? 'practice_storm' : 'practice_bg';
    this.storm.visible = stormy;
    this.bagua.visible = standing === 'upgradeView';
    // Has to come before the next line: dragons still hidden mean that the success is new, so
    // displaying the same success again does not replay the blessing.
    if (standing === 'success' && !this.dragons.visible) this.blessing.play();
    this.dragons.visible = standing === 'success';
  }
}
