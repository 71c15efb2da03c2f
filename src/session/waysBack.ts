import { GlobalModel } from '../core/GlobalModel';
import { goBack } from '../core/goBack';
import { leavePage, onBack } from '../platform/back';
import { isComposing } from '../platform/composing';
import { fillScreen } from '../platform/fullScreen';
import { onPhone, shell } from '../platform/host';
import { sentence } from '../rules/LangPack2';
import { Alert } from '../ui/alerts/Alert';

/** Escape and a phone's Back lead the same way. Where nothing is left to go back from, Back asks before it leaves the game. */
export function followBack(): void {
  addEventListener('keydown', (e) => e.key === 'Escape' && !isComposing(e) && !e.repeat && goBack());
  if (!onPhone() || shell.exists) return;
  const stepBack = (leave = (): void => {}): void => {
    if (goBack()) return;
    if (GlobalModel.instance.hasEnterGame) Alert.confirm(sentence('client_leave'), leavePage);
    else leave();
  };
  onBack(() => stepBack(leavePage));
  fillScreen(stepBack);
}
