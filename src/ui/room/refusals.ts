import { hint, tell } from '../alerts/hints';

/** Texts by the server's answers. What is `boxed` waits until the player has read it. */
export type Refusals = Readonly<Record<number, string | { readonly boxed: string }>>;

/** Why the server lets nobody inspire his army, by its answers. */
export const NOT_INSPIRED: Readonly<Record<number, string>> = {
  [-84]: 'quenlor_data_inspire', [-85]: 'Dlg_Campaign_onInspire', [-86]: 'quenlor_data_inspire_2', [-88]: 'quenlor_data_inspire_3',
};

/** Why nobody can go to a room, whatever it is for. */
const REFUSALS: Refusals = {
  [-2]: 'quenlor_data_274', [-5]: 'quenlor_data_274_2', [-7]: 'Dlg_Campaign_onCampaign_1', [-16]: 'quenlor_data_60_9',
  ...NOT_INSPIRED,
};
export const NO_SUCH_ROOM = { [-8]: 'quenlor_data_275' };
export const IN_A_ROOM = { [-6]: 'quenlor_data_274_3' };
const OF_KICKING: Readonly<Record<number, string>> = { [-2]: 'quenlor_data_271', [-3]: 'quenlor_data_272_1', [-4]: 'quenlor_data_271_2', ...NO_SUCH_ROOM };

/** Says why a room could not be joined or opened; `own` are the reasons of this kind of room. */
export function refuseRoom(result: number, failed: string, own: Refusals = {}): void {
  const reason = own[result] ?? REFUSALS[result] ?? failed;
  if (typeof reason === 'string') hint(reason);
  else tell(reason.boxed);
}

/** Whether the player is out of his room now; if not, he is told so. A room that is gone holds nobody. */
export function isOut(result: number, failed: string): boolean {
  const isGone = result === -8;
  if (result <= 0) hint(isGone ? NO_SUCH_ROOM[-8] : failed);
  return result > 0 || isGone;
}

/** Says why nobody was put out. */
export function refuseKick(result: number): void {
  hint(OF_KICKING[result] ?? 'quenlor_data_249_3');
}
