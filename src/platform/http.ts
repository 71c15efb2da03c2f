const LONGEST_WAIT = 30_000;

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
