import { hint, tell } from '../alerts/hints';

/** Why the server lets nobody inspire his army, by its answers. */
export const NOT_INSPIRED: Readonly<Record<number, string>> = {
  [-84]: 'quenlor_data_inspire', [-85]: 'Dlg_Campaign_onInspire', [-86]: 'quenlor_data_inspire_2', [-88]: 'quenlor_data_inspire_3',
};

/** Why nobody can go to a room, whatever it is for. */
const REFUSALS: Readonly<Record<number, string>> = {
  [-2]: 'quenlor_data_274', [-5]: 'quenlor_data_274_2', [-6]: 'quenlor_data_274_3', [-7]: 'Dlg_Campaign_onCampaign_1', [-16]: 'quenlor_data_60_9',
  ...NOT_INSPIRED,
};
export const NO_SUCH_ROOM = { [-8]: 'quenlor_data_275' };
export const JOINING_FAILED = 'quenlor_data_269_2';
export const OPENING_FAILED = 'quenlor_data_274_4';
/** What somebody reads who did not ask to leave. */
export const PUT_OUT = 'room_putOut';
export const CLOSED = 'room_closed';

/** Says why a room could not be joined or opened; `own` are the reasons of this kind of room. */
export function refuseRoom(result: number, failed: string, own: Readonly<Record<number, string>> = {}, boxed: readonly number[] = []): void {
  const say = boxed.includes(result) ? tell : hint;
  say(own[result] ?? REFUSALS[result] ?? failed);
}

/** Whether the player is out of his room now; if not, he is told so. A room that is gone holds nobody. */
export function isOut(result: number, failed = 'quenlor_data_270'): boolean {
  const isGone = result === -8;
  if (result <= 0) hint(isGone ? NO_SUCH_ROOM[-8] : failed);
  return result > 0 || isGone;
}
export const CLOSING_FAILED = 'quenlor_data_275_1';

const OF_KICKING: Readonly<Record<number, string>> = { [-2]: 'quenlor_data_271', [-3]: 'quenlor_data_272_1', [-4]: 'quenlor_data_271_2', ...NO_SUCH_ROOM };

/** Says why nobody was put out. */
export function refuseKick(result: number): void {
  hint(OF_KICKING[result] ?? 'quenlor_data_249_3');
}
