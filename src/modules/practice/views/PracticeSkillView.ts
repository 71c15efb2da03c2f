import type { GeneralData } from '../../../models/GeneralData';
import { GodPetModel } from '../../../models/GodPetModel';
import { PracticeSkillUtils } from '../../../models/PracticeSkillUtils';
import type { SkillData } from '../../../models/SkillData';
import { SkillDictModel } from '../../../models/SkillDictModel';
import { skillRule, type SkillKind } from '../../../models/skillRules';
import type { Label } from '../../../platform/controls/Label';
import type { Picture } from '../../../platform/controls/Picture';
import { Component } from '../../../platform/display/Component';
import { sentence } from '../../../rules/LangPack2';
import { fillPlace, showTalent } from '../talents';

/** The places of the practice begin behind the two that every general has. */
const FIRST = 2;
const [CENTRE_X, CENTRE_Y, RADIUS, HALF] = [494, 206, 186, 29];

/** Beads round a general, each with something that he has learnt, or with the realm that opens its place. */
abstract class TalentRing extends Component {
  protected abstract readonly kind: SkillKind;
  /** Where the beads lie on the ring, in degrees. */
  protected abstract readonly angles: readonly number[];
  protected abstract readonly closed: string;
  private readonly beads: PracticeBead[] = [];
  private general?: GeneralData;

  protected override childrenCreated(): void {
    this.angles.forEach((angle, i) => {
      const [x, y] = [Math.cos((angle * Math.PI) / 180), Math.sin((angle * Math.PI) / 180)];
      const bead = this.addChild(Object.assign(new PracticeBead(), { x: CENTRE_X + RADIUS * x - HALF, y: CENTRE_Y + RADIUS * y - HALF }));
      bead.create();
      bead.on('tap', () => this.touch(i + FIRST));
      this.beads.push(bead);
    });
  }

  display(general: GeneralData): void {
    this.general = general;
    this.beads.forEach((bead, i) => {
      const talent = this.at(i + FIRST);
      if (talent) bead.fill(this.kind, talent);
      else bead.empty(this.kind, this.isOpen(i + FIRST) ? '' : sentence(`${this.closed}_${i + 1}`));
    });
  }

  protected abstract isOpen(pos: number): boolean;

  protected get practice(): readonly [level: number, status: number] {
    return [this.general?.practiceLevel ?? 0, this.general?.practiceStatus ?? 0];
  }

  private at(pos: number): SkillData | undefined {
    const [ids, all] = this.kind === 'skill' ? [this.general?.arrSkill, SkillDictModel.dictSkill] : [this.general?.arrPet, SkillDictModel.dictPet];
    return ids?.map((id) => all[id]).findLast((talent) => talent?.nPos === pos);
  }

  private touch(pos: number): void {
    const talent = this.at(pos);
    if (!this.general) return;
    if (talent) showTalent(this.kind, this.general, talent.nId);
    else if (this.isOpen(pos)) fillPlace(this.kind, this.general, pos);
  }
}

/** Five skills. */
export class PracticeSkillView extends TalentRing {
  protected readonly kind = 'skill';
  protected readonly angles = [-56, -31, -7, 17, 41];
  protected readonly closed = 'skillpos_active';

  protected isOpen(pos: number): boolean {
    return PracticeSkillUtils.isEquipSkill(20 * (pos - 1), ...this.practice);
  }
}

/** Four beasts. */
export class PracticePetView extends TalentRing {
  protected readonly kind = 'pet';
  protected readonly angles = [212, 188, 164, 140];
  protected readonly closed = 'godpetActive';

  protected isOpen(pos: number): boolean {
    return PracticeSkillUtils.isEquipSkill(10 * (pos - 1), ...this.practice);
  }
}

export class PracticeBead extends Component {
  /** What immortal beasts have behind them. */
  declare skyBg: Picture;
  declare back: Picture;
  declare inner: Picture;
  declare lblName: Label;

  constructor() {
    super();
    this.touchEnabled = true;
  }

  fill(kind: SkillKind, { nType, nLv }: SkillData): void {
    const rule = skillRule(kind, nType);
    this.show('', kind, `prop_${rule?.nPic}`);
    this.skyBg.source = kind === 'pet' && GodPetModel.instance.isSkyPet(nType) ? 'practice_sky' : '';
    this.lblName.textFlow = [{ text: rule?.strName ?? '' }, ...(kind === 'pet' ? [{ text: ` ${sentence('command_34_1', nLv)}` }] : [])];
  }

  /** An open place says what belongs there, a closed one which realm opens it. */
  empty(kind: SkillKind, closed: string): void {
    this.show(closed ? 'closed' : 'free', closed ? 'closed' : kind, '');
    this.lblName.text = closed || (kind === 'skill' ? sentence('skillpos_0') : '');
  }

  private show(state: string, back: SkillKind | 'closed', picture: string): void {
    for (const name of ['closed', 'free']) this.element.classList.toggle(name, name === state);
    this.back.source = `practice_bead_${back === 'pet' ? 'beast' : back}`;
    this.inner.source = picture;
    this.skyBg.source = '';
  }
}
