import type { EquipmentData } from '../../../models/EquipmentData';
import type { HorseEquipData } from '../../../models/HorseEquipData';
import type { Label } from '../../../platform/controls/Label';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import type { Fact } from '../../../ui/controls/Fact';
import { gearGood } from '../../../ui/controls/goods';
import type { Inlay } from '../../../ui/controls/Inlay';
import { gearBonus, gearKind } from '../../../ui/gear/kinds';
import { ChosenWnd } from './ChosenWnd';

export interface ChosenGear {
  id: number;
  typeId: number;
  kindId: number;
  lv: number;
  chosen(): void;
}

/** A piece of equipment, with all that there is to know of it. */
export abstract class GearChosenWnd extends ChosenWnd<ChosenGear> {
  declare lblTxt: Label;
  declare lblType: Fact;
  declare lblAdd: Fact;
  declare lblLv: Fact;
  declare lblBinding: Fact;
  declare lblDurable: Fact;
  declare lblRefine: Fact;
  declare stones: Inlay;

  protected abstract readonly forHorse: boolean;
  protected abstract readonly piece: EquipmentData | HorseEquipData | undefined;

  protected override updateWindow({ kindId, typeId }: ChosenGear): void {
    const { piece, forHorse } = this;
    if (!piece) return this.close();
    const { nLv, nEnduring, nDurMax, nCombine, nKind, nHoleNum, nStoreArr } = piece;
    const rule = (forHorse ? Ini_Rules.ruleHorseEquipDict : Ini_Rules.ruleEquipmentDict)[typeId];
    const good = gearGood(piece);
    this.exhibit.good = { ...good, name: `${good.name}(${nLv}${sentence('Quenlor_comm_level')})` };
    this.lblTxt.text = sentence('Widget_EquipTip_display_6', Ini_Rules.rulePropDict[typeId]?.strIntro ?? '');
    this.lblType.text = sentence('Widget_EquipTip_display', gearKind(kindId, forHorse));
    this.lblAdd.text = sentence('Widget_EquipTip_display_1', gearBonus(kindId, piece.properties()));
    this.lblLv.text = sentence('Widget_EquipTip_display_2', rule?.nLevel ?? 1);
    this.lblBinding.text = sentence('Widget_EquipTip_display_3', sentence(Number(rule?.nBind) === 1 ? 'Widget_EquipTip_init_4' : 'Widget_EquipTip_init_5'));
    this.lblDurable.text = sentence('Widget_EquipTip_display_5', nEnduring, nDurMax);
    this.lblRefine.text = sentence('Widget_EquipTip_display_7', nCombine);
    this.stones.setHole(nKind, nHoleNum, nStoreArr);
    this.stones.included = nHoleNum > 0;
  }
}
