const LONGEST_WAIT = 30_000;

/** Asks for a text. Fails when there is no connection or no answer, and on an answer of status 400 and above. */
export async function requestText(url: string, body?: string): Promise<string> {
  const signal = AbortSignal.timeout(LONGEST_WAIT);
  const form = { method: 'POST', headers: { 'Content-Type': 'application/x-www-form-urlencoded' }, body, signal };
  const response = await fetch(url, body === undefined ? { signal } : form);
  if (!response.ok) throw new Error(`${response.status} ${response.statusText}`);
  return response.text();
}
