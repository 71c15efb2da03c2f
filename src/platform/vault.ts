const MARK = 'sealed:';

/** The browser's own key store: scripts can use the key, but never read it. It exists on secure pages only. */
const database = (): Promise<IDBDatabase> => {
  const opening = indexedDB.open('vault', 1);
  opening.onupgradeneeded = () => opening.result.createObjectStore('keys');
  return done(opening);
};

const done = <T>(request: IDBRequest<T>): Promise<T> =>
  new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

let key: Promise<CryptoKey> | undefined;

async function findKey(): Promise<CryptoKey> {
  const db = await database();
  const kept = await done<CryptoKey | undefined>(db.transaction('keys').objectStore('keys').get('key'));
  if (kept) return kept;
  const made = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, ['encrypt', 'decrypt']);
  await done(db.transaction('keys', 'readwrite').objectStore('keys').put(made, 'key'));
  return made;
}

const toBase64 = (bytes: Uint8Array): string => btoa(String.fromCharCode(...bytes));
const fromBase64 = (text: string): Uint8Array<ArrayBuffer> => Uint8Array.from(atob(text), (char) => char.charCodeAt(0));

/** Seals texts so that they can be kept where others may read them. */
export const vault = {
  get available(): boolean {
    // Some browsers forbid even to look.
    try {
      return !!globalThis.crypto?.subtle && !!globalThis.indexedDB;
    } catch {
      return false;
    }
  },

  /** The sealed text; nothing where this device cannot seal. */
  async seal(text: string): Promise<string> {
    if (!this.available) return '';
    try {
      const iv = crypto.getRandomValues(new Uint8Array(12));
      const sealed = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, await (key ??= findKey()), new TextEncoder().encode(text));
      return MARK + toBase64(new Uint8Array([...iv, ...new Uint8Array(sealed)]));
    } catch {
      key = undefined;
      return '';
    }
  },

  /** The text that was sealed; nothing if it cannot be opened here any more. One that never was sealed stays as it is. */
  async open(sealed: string): Promise<string> {
    if (!sealed.startsWith(MARK)) return sealed;
    try {
      const bytes = fromBase64(sealed.slice(MARK.length));
      const text = await crypto.subtle.decrypt({ name: 'AES-GCM', iv: bytes.subarray(0, 12) }, await (key ??= findKey()), bytes.subarray(12));
      return new TextDecoder().decode(text);
    } catch {
      key = undefined;
      return '';
    }
  },
};
