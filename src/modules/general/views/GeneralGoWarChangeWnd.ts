import { ask } from '../../../models/ask';
import { GeneralArrModel } from '../../../models/GeneralArrModel';
import type { GeneralData } from '../../../models/GeneralData';
import type { Button } from '../../../platform/controls/Button';
import { ConstantGlobal } from '../../../rules/ConstantGlobal';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import type { HeadImage } from '../../../ui/controls/HeadImage';
import { TextRow, type Texts } from '../../../ui/controls/TextRow';
import { currentGeneral } from '../currentGeneral';
import { GeneralListWnd } from './GeneralListWnd';

/** Where the other side is full: with whom the current general changes places, as often as the player likes. */
export class GeneralGoWarChangeWnd extends GeneralListWnd {
  protected choose(): GeneralData[] {
    const others = (currentGeneral()?.nPos ?? 0) < 0 ? GeneralArrModel.getCurrentCityActionGens() : GeneralArrModel.getCurrentCityStandbyGens();
    return others.filter(({ nState, nAdjutantFlag }) => nState < ConstantGlobal.GEN_STATE_CAMPAIGN && nAdjutantFlag !== 1);
  }
}

export class GeneralGoWarChangeItem extends TextRow<GeneralData> {
  declare _imgHead: HeadImage;
  declare _btnSure: Button;
  protected readonly texts: Texts<GeneralData> = {
    _lblName: 'strName', _lblLv: ({ nLevel }) => sentence('command_34_1', nLevel),
    _lblForce: ({ nForce }) => Math.floor(nForce), _lblWit: ({ nWit }) => Math.floor(nWit), _lblPower: ({ nPower }) => Math.floor(nPower),
    _lblCommand: ({ nCommand }) => Math.floor(nCommand), _lblQuick: ({ nQuick }) => Math.floor(nQuick),
  };

  protected override childrenCreated(): void {
    this._btnSure.on('tap', () => {
      const general = currentGeneral();
      if (!general) return;
      const [standbyGenId, genId] = general.nPos < 0 ? [general.nId, this.data.nId] : [this.data.nId, general.nId];
      ask('NET_COMM_GENERAL_STANDBY_EXCHANGE', { standbyGenId, genId });
    });
  }

  protected override dataChanged(): void {
    super.dataChanged();
    this._imgHead.imgSource(`head_${Ini_Rules.ruleGeneralDict[this.data.nType]?.nHeadPic}`);
  }
}
