/** Asks for a text. Fails when there is no connection, and on an answer of status 400 and above. */
export async function requestText(url: string, body?: string): Promise<string> {
  const form = { method: 'POST', headers: { 'Content-Type': 'application/x-www-form-urlencoded' }, body };
  const response = await fetch(url, body === undefined ? undefined : form);
  if (!response.ok) throw new Error(`${response.status} ${response.statusText}`);
  return response.text();
}
