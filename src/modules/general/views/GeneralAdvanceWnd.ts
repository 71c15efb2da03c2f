import { GeneralArrModel } from '../../../models/GeneralArrModel';
import type { GeneralData } from '../../../models/GeneralData';
import { GeneralStarUtils } from '../../../models/GeneralStarUtils';
import type { Button } from '../../../platform/controls/Button';
import { ConstantGlobal } from '../../../rules/ConstantGlobal';
import { sentence } from '../../../rules/LangPack2';
import { TextRow, type Texts } from '../../../ui/controls/TextRow';
import { whenStocksChange } from '../../../ui/utils/whenStocksChange';
import { advance } from '../actions';
import { GeneralDataCache } from '../GeneralDataCache';
import { GeneralListWnd } from './GeneralListWnd';

/** The generals of the page that the scene shows, as far as they can win another star. */
export class GeneralAdvanceWnd extends GeneralListWnd {
  protected override initView(): void {
    super.initView();
    whenStocksChange(this, () => this._list.dataProvider?.refresh());
  }

  protected choose(): GeneralData[] {
    const page = GeneralDataCache.instance.isHouse ? GeneralArrModel.getCurrentCityStandbyGens() : GeneralArrModel.getCurrentCityActionGens();
    return page.filter(({ nState, nStar }) => nState !== ConstantGlobal.GEN_STATE_CAMPAIGN && nStar < ConstantGlobal.GEN_UPGRADE_STAR_MAX);
  }
}

export class GeneralAdvanceItem extends TextRow<GeneralData> {
  declare _btnAdvance: Button;
  protected readonly texts: Texts<GeneralData> = {
    lblName: 'strName', lblLv: 'nLevel',
    lblForce: ({ nForce }) => Math.floor(nForce), lblWit: ({ nWit }) => Math.floor(nWit), lblPower: ({ nPower }) => Math.floor(nPower),
    lblCommand: ({ nCommand }) => Math.floor(nCommand), lblQuick: ({ nQuick }) => Math.floor(nQuick),
    lblStar: ({ nStar }) => nStar + sentence('GenStarUpgrade_Star'),
    lblSoul: ({ nType }) => GeneralStarUtils.getGenSoulNum(nType),
    lblCost: ({ nStar }) => GeneralStarUtils.getUpgradeNeedSoul(nStar) + sentence('GenStarUpgrade_GenSoul'),
  };

  protected override childrenCreated(): void {
    this._btnAdvance.on('tap', () => advance(this.data));
  }
}
