import { NormalWnd } from '../../../core/NormalWnd';
import { ask } from '../../../models/ask';
import { GeneralArrModel } from '../../../models/GeneralArrModel';
import { PropDictModel } from '../../../models/PropDictModel';
import type { Button } from '../../../platform/controls/Button';
import { ItemRenderer, type List } from '../../../platform/controls/List';
import { ConstantGlobal } from '../../../rules/ConstantGlobal';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { hint } from '../../../ui/alerts/hints';
import type { HeadImage } from '../../../ui/controls/HeadImage';
import { FreeFightModel } from '../FreeFightModel';
import { isSpecialHead, SPECIAL_HEADS } from '../heads';

/** The holder of a title chooses with whose face he hangs on the board: one of his generals, or for a talisman a beast. */
export class FreeFightChooseHeadWnd extends NormalWnd {
  protected static override readonly css: string = 'd t c window corners sheet silk';
  declare list: List<number>;
  declare btnOk: Button;
  declare btnCancel: Button;

  protected override initView(): void {
    super.initView();
    this.btnOk.on('tap', this.choose, this);
    this.btnCancel.on('tap', () => this.close());
  }

  protected override updateWindow(): void {
    const heads = [...GeneralArrModel.getCurrentCityActionGens().map(({ nType }) => nType), ...SPECIAL_HEADS];
    this.list.dataProvider = heads;
    this.list.selectedIndex = heads.indexOf(FreeFightModel.instance.ownTitle?.nGen ?? 0);
  }

  private choose(): void {
    const nType = this.list.selectedItem;
    if (nType && nType !== FreeFightModel.instance.ownTitle?.nGen) {
      if (isSpecialHead(nType) && !PropDictModel.bHavePorpByType(ConstantGlobal.PROP_CHUANYINFU)) return hint('booty_module9');
      ask('NET_COMM_TOURNAMENT_RANK_PIC', { nType });
    }
    this.close();
  }
}

export class FreeFightHeadItem extends ItemRenderer<number> {
  declare headPic: HeadImage;

  protected override dataChanged(): void {
    this.headPic.source = `head_${Ini_Rules.ruleGeneralDict[this.data]?.nHeadPic ?? this.data}`;
  }
}
