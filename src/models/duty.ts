import { announce } from '../core/GEventDispatcher';
import { GeneralEventType } from '../modules/general/GeneralEventType';
import { HorseEventType } from '../modules/horse/HorseEventType';
import { WorldmapDataCache } from '../modules/worldmap/WorldmapDataCache';
import { ConstantGlobal } from '../rules/ConstantGlobal';
import { ask } from './ask';
import { Data_CommandingRoom } from './Data_CommandingRoom';
import { Data_HorseRoom } from './Data_HorseRoom';
import { GeneralArrModel } from './GeneralArrModel';

/** Generals leave their city with their horses, for a march, a room or a field of battle. */
export function sendOut(generals: readonly number[]): void {
  for (const id of generals) Data_CommandingRoom.instance.genCampaign(id);
  Data_HorseRoom.instance.horseCampaign(generals);
}

/** They and their horses are at home again. */
export function bringHome(generals: readonly number[]): void {
  for (const id of generals) Data_CommandingRoom.instance.genWithdraw(id);
  Data_HorseRoom.instance.horseWithdraw(generals);
  announce(GeneralEventType.REFRESH_GENERAL_VIEW);
  announce(HorseEventType.REFRESH_HORSE_SCENE);
}

/** Asks what a battle left of them and of their adjutants: soldiers, experience, skills that rest. */
export function askLosses(generals: readonly number[]): void {
  const arr = WorldmapDataCache.instance.warAdjsArmNum([...generals]);
  const city = arr.map((id) => GeneralArrModel.getGeneralById(id)?.nCity).find((id) => id !== undefined);
  if (city !== undefined) ask('NET_COMM_WARROBRESULT', { city, arr });
}

/** A contest is over for those who went there. Who was there before the player last came into the game, only the server knows. */
export function returnFrom(generals: readonly number[]): void {
  if (generals.length) {
    bringHome(generals);
    askLosses(generals);
  }
  if (!GeneralArrModel.arrGenerals.some(({ nState }) => nState === ConstantGlobal.GEN_STATE_CAMPAIGN)) return;
  ask('NET_COMM_GENERALINFO');
  ask('NET_COMM_HORSEINFO');
}

/** Generals who are in one place together, such as a room. They come home once, whoever says so first. */
export class Detachment {
  private generals?: readonly number[];

  /** The player is there, whoever came with him; on another page of his he is not. */
  get isOut(): boolean {
    return !!this.generals;
  }

  go(generals: readonly number[]): void {
    sendOut(generals);
    this.generals = [...generals];
  }

  /** A battle has been fought. */
  tellLosses(): void {
    if (this.generals?.length) askLosses(this.generals);
  }

  /** The server may name them, or let everybody go at once. */
  comeHome(named: readonly number[] = []): void {
    const generals = new Set([...(this.generals ?? []), ...named]);
    this.forget();
    if (generals.size) bringHome([...generals]);
  }

  /** The server has told of everybody anew. */
  forget(): void {
    this.generals = undefined;
  }
}
