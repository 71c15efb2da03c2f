import { announce } from '../../../core/GEventDispatcher';
import { NormalWnd } from '../../../core/NormalWnd';
import { AdjutantDictModel } from '../../../models/AdjutantDictModel';
import { GeneralArrModel } from '../../../models/GeneralArrModel';
import type { Button } from '../../../platform/controls/Button';
import type { Group } from '../../../platform/controls/Group';
import type { Label } from '../../../platform/controls/Label';
import type { Picture } from '../../../platform/controls/Picture';
import { ConstantGlobal as C } from '../../../rules/ConstantGlobal';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import type { Champion } from '../../../ui/formation/Champion';
import { AdjutantDataCache } from '../../adjutant/AdjutantDataCache';
import { AdjutantEventType } from '../../adjutant/AdjutantEventType';
import { hasSeal } from '../actions';
import { currentGeneral } from '../currentGeneral';
import { GeneralEventType } from '../GeneralEventType';
import { nameWithLevel } from '../nameWithLevel';
import type { GeneralAdjutantItem } from './GeneralAdjutantItem';

/** The staff of a general; of one who serves himself, the man whom he serves. */
export class GeneralAdjutantWnd extends NormalWnd {
  declare champion: Champion;
  declare lblMain: Label;
  declare _weaponGen: GeneralAdjutantItem;
  declare _bookGen: GeneralAdjutantItem;
  declare _groceryGen: GeneralAdjutantItem;
  declare _armorGen: GeneralAdjutantItem;
  declare _shoesGen: GeneralAdjutantItem;
  declare _adjutantGroup: Group;
  declare _tieGroup: Group;
  declare _tieGenName: Label;
  declare _imgGeneral: Picture;
  declare _btnTieOff: Button;

  protected override initView(): void {
    super.initView();
    this._btnTieOff.on('tap', this.resign, this);
    for (const event of [AdjutantEventType.REFRESH_ADJUTANT, GeneralEventType.REFRESH_GENERAL_VIEW]) this.listen(event, this.updateWindow);
  }

  protected override updateWindow(): void {
    const general = currentGeneral();
    if (!general) return;
    const serves = general.nAdjutantFlag === 1;
    this.champion.show(general);
    this.lblMain.textFlow = nameWithLevel(general.strName, general.nLevel);
    this._adjutantGroup.visible = !serves;
    this._tieGroup.visible = serves;
    if (serves) {
      const main = GeneralArrModel.getGeneralById(general.nGenId);
      this._tieGenName.text = sentence('Generl_Main_Info_1') + (main?.strName ?? '');
      this._imgGeneral.source = main ? `general_whole_${Ini_Rules.ruleGeneralDict[main.nType]?.nGenPic}` : '';
      this._btnTieOff.enabled = main?.nState !== C.GEN_STATE_CAMPAIGN;
      return;
    }
    const staff = Object.values(AdjutantDictModel.dictAdjutant).filter(({ genId }) => genId === general.nId);
    [this._weaponGen, this._bookGen, this._groceryGen, this._armorGen, this._shoesGen].forEach((slot, i) => {
      slot.refreshItem(i + 1, general);
      const adjutant = staff.find(({ propertyType }) => propertyType === i + 1);
      if (adjutant) slot.addShow(adjutant);
    });
  }

  /** The soldiers of his main general go home first; the rest follows when they have. */
  private resign(): void {
    const general = currentGeneral();
    if (!general || !hasSeal()) return;
    const { nId, nAddType, nGenId, nGenCity } = general;
    Object.assign(AdjutantDataCache.instance, { tieoffGenId: nId, tieoffType: nAddType, tieoffMainId: nGenId });
    announce(AdjutantEventType.NET_COMM_ADJUTANT_TIEOFF_REQUEST, { gId: nGenId, cityId: nGenCity });
  }
}
