import { ordersLeft } from '../../../models/orders';
import { PropDictModel } from '../../../models/PropDictModel';
import { SoulPetModel } from '../../../models/SoulPetModel';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { Label } from '../../../platform/controls/Label';
import { Component } from '../../../platform/display/Component';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import { whenStocksChange } from '../../../ui/utils/whenStocksChange';

/** The beasts that can become soul pets or are: first the player's own, then those that he holds as items. */
export function beastsOf(): number[] {
  const own = SoulPetModel.instance.soulpetArr.map(({ nType }) => nType);
  const all = Object.values(Ini_Rules.rulePetDict).flatMap((rule) => (rule ? [Number(rule.nPic)] : []));
  return [...all.filter((type) => own.includes(type)), ...all.filter((type) => !own.includes(type) && PropDictModel.bHavePorpByType(type))];
}

/** What the player has for the tournament: soul pets, points, orders. */
export class FreeFightInfoView extends Component {
  declare lblPets: Label;
  declare lblScore: Label;
  declare lblOrders: Label;

  protected override childrenCreated(): void {
    whenStocksChange(this, this.display);
  }

  display(): void {
    this.lblPets.text = `${sentence('soul_pet_1')}：${SoulPetModel.instance.soulpetArr.length}/${beastsOf().length}`;
    this.lblScore.text = `${sentence('command_45')}：${UserInfoModel.nFieldMark}`;
    this.lblOrders.text = `${sentence('TrainingSquare_NpcFlag')}${ordersLeft()}`;
  }
}
