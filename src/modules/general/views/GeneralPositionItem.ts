import type { GeneralData } from '../../../models/GeneralData';
import { realmName } from '../../../models/PracticeModel';
import { WingEquipDictModel } from '../../../models/WingEquipDictModel';
import type { Label } from '../../../platform/controls/Label';
import type { Picture } from '../../../platform/controls/Picture';
import { onPhone } from '../../../platform/host';
import { ConstantGlobal } from '../../../rules/ConstantGlobal';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { PostedGeneral } from '../../../ui/formation/PostedGeneral';
import { haloOf } from '../../../ui/utils/haloOf';

/** The light behind a general: that of his wing, else of his ascension. */
function badgeOf({ nWing, nType }: GeneralData): string {
  if (nWing !== -1) return `godWin_${Ini_Rules.rulePropDict[WingEquipDictModel.dictWing[nWing]?.nType]?.nPic}`;
  return haloOf(nType);
}

/** A general on the drill ground or in the rest house: his realm on a standard beside him, his name at his feet. */
export class GeneralPositionItem extends PostedGeneral {
  declare halo: Picture;
  declare realm: Label;
  declare adjutant: Label;

  protected describe(general: GeneralData): void {
    const { nState, nAdjutantFlag, practiceLevel } = general;
    const realm = realmName(practiceLevel, onPhone());
    this.halo.source = badgeOf(general);
    this.realm.text = realm;
    this.adjutant.visible = nAdjutantFlag === 1;
    const { classList } = this.element;
    classList.toggle('short-cloth', realm.length < 4);
    classList.toggle('worn-out', general.needRepair());
    classList.toggle('rising-level', nState === ConstantGlobal.GEN_STATE_UPGRADE);
  }
}
