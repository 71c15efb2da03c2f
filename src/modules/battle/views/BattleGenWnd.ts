import { GeneralArrModel } from '../../../models/GeneralArrModel';
import { RoomGensWnd } from '../../worldmap/views/RoomGensWnd';
import { BattleEventType } from '../BattleEventType';

/** The player's generals before a battle in a room, whatever it is for. */
export class BattleGenWnd extends RoomGensWnd<{ war: number }> {
  protected readonly supplyRequest = 'NET_COMM_BATTLE_OWNERSUPPLY';

  protected override get gens(): readonly number[] {
    return GeneralArrModel.getCurrentCityGens().map(({ nId }) => nId);
  }

  protected override get war(): number {
    return this.data.war;
  }

  protected override initView(): void {
    super.initView();
    this.listen(BattleEventType.NET_COMM_BATTLE_OWNERSUPPLY_REPLAY, () => this.fill());
  }
}
