import { DebugPlatform, type Platform } from './DebugPlatform';

/** What the client runs on: a phone or a desktop, a page or the game's own app around it. */
const { userAgent = '', maxTouchPoints = 0 } = globalThis.navigator ?? {};
// An iPad says that it is a Mac; but no Mac has a screen to touch.
const phone = /Android|iPhone|iPad|iPod|Mobile/i.test(userAgent) || (/Macintosh/.test(userAgent) && maxTouchPoints > 1);

export const onPhone = (): boolean => phone;
export const onAndroid = /Android/i.test(userAgent);

/** Tells when the player turns to another page or app, and when he comes back. Whoever had no network comes back with it. */
export function onLeaveAndReturn(leave: () => void, comeBack: () => void): void {
  addEventListener('online', () => !document.hidden && comeBack());
  document.addEventListener('visibilitychange', () => (document.hidden ? leave() : comeBack()));
}

/** What an app that shows the client defines on the page. Its answers come through `shellCallbacks`, by name. */
interface NativeShell {
  call(name: string, text: string): void;
}

/** What the page of a channel defines, to log in and to pay there. */
export interface H5Sdk {
  init(): void;
  /** Answers with a JSON text, or with none. */
  login(callback: (result?: string) => void): void;
  openPay(order: object, callback: (result: unknown) => void): void;
}

/** A video that the host plays; who watches it to its end is rewarded. */
export interface RewardedVideo {
  load(): Promise<void>;
  show(): Promise<void>;
  onError(listener: () => void): void;
  /** Without a result the host does not say how far it was watched. */
  onClose(listener: (result?: { isEnded: boolean }) => void): void;
  offClose(listener: (result?: { isEnded: boolean }) => void): void;
}

interface Hosts {
  createRewardedVideo?: (unit: string) => RewardedVideo;
  nativeShell?: NativeShell;
  shellCallbacks?: Record<string, (text: string) => void>;
  H5Sdk?: H5Sdk;
  platform?: Platform;
}
const hosts = globalThis as Hosts;

/** None where the host has no videos. */
export const createRewardedVideo = (unit: string): RewardedVideo | undefined => hosts.createRewardedVideo?.(unit);

export const h5Sdk = (): H5Sdk | undefined => hosts.H5Sdk;

/** The host's services; those that do nothing where the page has brought none. */
export const hostPlatform = (): Platform => (hosts.platform ??= new DebugPlatform());

/** The app around the client. */
export const shell = {
  get exists(): boolean {
    return !!hosts.nativeShell;
  },

  call(name: string, text = ''): void {
    hosts.nativeShell?.call(name, text);
  },

  addCallback(name: string, callback: (text: string) => void): void {
    (hosts.shellCallbacks ??= {})[name] = callback;
  },
};
