import { shell } from './host';

/** The address as the browser reads it; nothing for what is no address of the web, such as "javascript:". */
export function webAddress(text: string): string | undefined {
  try {
    const { protocol, href } = new URL(text);
    return protocol === 'https:' || protocol === 'http:' ? href : undefined;
  } catch {
    return undefined;
  }
}

/** Opens a web address beside the game: in a new page, or as the app around the client does it. */
export function openUrl(address: string): void {
  const url = webAddress(address);
  if (!url) return;
  if (shell.exists) shell.call('openUrl', url);
  else window.open(url, '_blank', 'noopener');
}

/** Puts a text on the clipboard, and says whether it is there. Browsers open theirs only to pages that come encrypted; the others select and copy. */
export async function copyText(text: string): Promise<boolean> {
  try {
    await navigator.clipboard.writeText(text);
    return true;
  } catch {
    const field = document.body.appendChild(document.createElement('textarea'));
    Object.assign(field, { value: text, readOnly: true }).select();
    const copied = document.execCommand('copy');
    field.remove();
    return copied;
  }
}
