import { WndUtils } from '../../../core/WndUtils';
import { SoulPetModel } from '../../../models/SoulPetModel';
import type { Button } from '../../../platform/controls/Button';
import { ItemRenderer, type List } from '../../../platform/controls/List';
import { Component } from '../../../platform/display/Component';
import { sentence } from '../../../rules/LangPack2';
import { itemName } from '../../../rules/names';
import { whenStocksChange } from '../../../ui/utils/whenStocksChange';
import { FreeFightEventType as E } from '../FreeFightEventType';
import { FreeFightWinType } from '../FreeFightWinType';
import { beastsOf } from './FreeFightInfoView';

/** The player's soul pets, and the beasts that may become some. */
export class FreeFightPetListView extends Component {
  declare list: List<number>;

  protected override childrenCreated(): void {
    this.on('added', this.refreshView, this);
    whenStocksChange(this, this.refreshView);
  }

  refreshView(): void {
    this.list.dataProvider = beastsOf();
  }
}

export class FreeFightPetListItem extends ItemRenderer<number> {
  declare btnSoulPet: Button;

  protected override childrenCreated(): void {
    this.btnSoulPet.on('tap', () => WndUtils.openByEvent(E.OPEN_FREEFIGHT, FreeFightWinType.FreeFight_SoulPetWnd, { type: this.data }));
  }

  protected override dataChanged(): void {
    const pet = SoulPetModel.instance.getSoulPetByType(this.data);
    this.btnSoulPet.label = itemName(this.data) + (pet ? sentence('command_34_1', pet.nLevel) : '');
    this.btnSoulPet.icon = `prop_${this.data}`;
    this.element.classList.toggle('owned', !!pet);
  }
}
