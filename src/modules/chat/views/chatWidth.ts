import { StageManager } from '../../../core/StageManager';

const WIDTH = 800;

/** How wide the chat is where its units have this scale: in a city it ends at the panel. */
export function chatWidth(scale: number): number {
  const { stage } = StageManager.instance;
  const panel = stage.element.querySelector('.panel');
  if (!panel?.checkVisibility({ visibilityProperty: true })) return WIDTH;
  return Math.min(WIDTH, (stage.toStage(panel.getBoundingClientRect()).left - stage.clearWidth[0]) / scale);
}
