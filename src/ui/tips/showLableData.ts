import type { Label } from '../../platform/controls/Label';
import { BuildLandTip } from './simpleTips';
import { TipsUtils } from './TipsUtils';

/** Shows as much of a text as fits the limit; with a tip, pointing at the label shows the whole. */
export function showLableData(label: Label, text: string, limit = 10, withTip = false): void {
  const signs = [...text];
  const cut = signs.length > limit;
  label.text = cut ? `${signs.slice(0, limit).join('')}...` : text;
  if (cut && withTip) TipsUtils.registerTips(label, { tip: text }, BuildLandTip);
  else TipsUtils.unRegisterTips(label);
}
