import { announce } from '../../../core/GEventDispatcher';
import { GeneralArrModel } from '../../../models/GeneralArrModel';
import type { GeneralData } from '../../../models/GeneralData';
import { SkillDictModel } from '../../../models/SkillDictModel';
import type { Label } from '../../../platform/controls/Label';
import { Component } from '../../../platform/display/Component';
import type { DisplayObject } from '../../../platform/display/DisplayObject';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { PetDataCache } from '../PetDataCache';
import { PetEventType } from '../PetEventType';
import type { PetItem } from './PetItem';

/** The first or the second beast of the general of a position. Its place is that of its feet. */
export class PetPositionItem extends Component {
  declare body: DisplayObject;
  declare _imgPet: PetItem;
  declare _lblGen: Label;
  declare _lblPet: Label;
  private genId = 0;
  private petId = 0;
  private pos = -1;

  /** Who stands further off is smaller; the name stays legible. */
  constructor(x: number, y: number, size: number) {
    super();
    this.create();
    Object.assign(this, { x, y });
    this.body.scaleX = this.body.scaleY = size;
  }

  protected override childrenCreated(): void {
    this.touchEnabled = true;
    this.on('tap', () => {
      PetDataCache.instance.addCurrentPet(this.genId, this.petId, this.pos, this.x, this.y);
      announce(PetEventType.OPEN_PET_VIEW);
    });
  }

  /** Whether the general has a beast on that place; without one nobody is seen here. */
  update(general: GeneralData | undefined, index: number, pos: number): boolean {
    this.genId = general?.nId ?? 0;
    this.petId = general?.arrPet?.[index] ?? 0;
    this.pos = pos;
    this.visible = !!SkillDictModel.dictPet[this.petId];
    if (this.visible) {
      this._imgPet.update(SkillDictModel.dictPet[this.petId]!.nType);
      this.describe();
    }
    return this.visible;
  }

  /** Its level and that of its general. */
  describe(): void {
    const general = GeneralArrModel.getGeneralById(this.genId);
    const pet = SkillDictModel.dictPet[this.petId];
    if (!general || !pet) return;
    this._lblGen.text = `${general.strName}  ${general.nLevel}`;
    this._lblPet.text = `${Ini_Rules.rulePetDict[pet.nType]?.strName ?? ''}  ${pet.nLv}`;
  }

  /** It looks to a place of the stage. */
  lookTo(stageX: number): void {
    if (this.visible) this._imgPet.turn(stageX < this.localToGlobal().x);
  }
}
