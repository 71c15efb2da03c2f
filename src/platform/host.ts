/** What the client runs on: a phone or a desktop, a page or the game's own app around it. */
const agent = typeof navigator === 'undefined' ? '' : navigator.userAgent;
const phone = /Android|iPhone|iPad|iPod|Mobile/i.test(agent);

export const onPhone = (): boolean => phone;

/** Tells when the player turns to another page or app, and when he comes back. */
export function onLeaveAndReturn(leave: () => void, comeBack: () => void): void {
  document.addEventListener('visibilitychange', () => (document.hidden ? leave() : comeBack()));
}
