import { GlobalMessage } from '../core/GlobalMessage';
import { Alert } from '../ui/alerts/Alert';
import { sentence } from '../rules/LangPack2';

/**
 * A window's script has not come. The network may have been weak for a moment; but if the server has another client by
 * now, or the script fails again although the server answers, only the page itself can be loaded anew.
 */
export async function missScript(again: boolean): Promise<void> {
  const client = await fetch(`./manifest.json?v=${Math.random()}`).then((answer) => answer.json() as Promise<{ game: string[] }>).catch(() => undefined);
  const outdated = client?.game.some((file) => !document.querySelector(`script[src="${CSS.escape(file)}"]`));
  if (!client || !(outdated || again)) return GlobalMessage.getInstance().showText(sentence('client_weakNetwork'));
  Alert.confirm(sentence('client_reload'), () => location.reload());
}
