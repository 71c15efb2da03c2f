const forThisRun = new Map<string, string>();

/** Texts kept in the browser by key. What the browser refuses to keep (a private page, a full store) lasts for this run. */
export const storage = {
  get(key: string): string | null {
    const text = forThisRun.get(key);
    if (text !== undefined) return text;
    try {
      return localStorage.getItem(key);
    } catch {
      return null;
    }
  },

  set(key: string, text: string): void {
    try {
      localStorage.setItem(key, text);
      forThisRun.delete(key);
    } catch {
      forThisRun.set(key, text);
    }
  },

  remove(key: string): void {
    forThisRun.delete(key);
    try {
      localStorage.removeItem(key);
    } catch {
      // Nothing is kept, so nothing is left.
    }
  },
};
