const LONGEST_WAIT = 30_000;

/** A page on another host, with the same protection as the client's own: from a page that comes encrypted, browsers ask for no other. */
export const atHost = (host: string): string => `${globalThis.location?.protocol === 'https:' ? 'https' : 'http'}://${host}`;

/** Asks for something. Fails when there is no connection or no answer, and on an answer of status 400 and above. */
async function request(url: string, body?: string): Promise<Response> {
  const signal = AbortSignal.timeout(LONGEST_WAIT);
  const form = { method: 'POST', headers: { 'Content-Type': 'application/x-www-form-urlencoded' }, body, signal };
  const response = await fetch(url, body === undefined ? { signal } : form);
  if (!response.ok) throw new Error(`${response.status} ${response.statusText}`);
  return response;
}

export const requestText = async (url: string, body?: string): Promise<string> => (await request(url, body)).text();

export const requestBytes = async (url: string, body?: string): Promise<Uint8Array> => new Uint8Array(await (await request(url, body)).arrayBuffer());
