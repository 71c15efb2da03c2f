import { Logger } from '../../platform/Logger';
import { NewerGuideHandlerDefault, type GuideStep } from './NewerGuideHandlerDefault';
import { NewerGuideHandlerMask } from './NewerGuideHandlerMask';
import { NewerGuideHandlerArrow, NewerGuideHandlerDrag, NewerGuideHandlerTwoArrow } from './NewerGuideHandlerPointer';
import { NewerGuideHandlerTalk } from './NewerGuideHandlerTalk';
import { NewerGuideType } from './NewerGuideType';

const kinds = new Map<string, typeof NewerGuideHandlerDefault>([
  [NewerGuideType.ARROW, NewerGuideHandlerArrow],
  [NewerGuideType.DRAG, NewerGuideHandlerDrag],
  [NewerGuideType.MASK, NewerGuideHandlerMask],
  [NewerGuideType.TALK, NewerGuideHandlerTalk],
  [NewerGuideType.TWO_ARROW, NewerGuideHandlerTwoArrow],
  [NewerGuideType.DEFAULT, NewerGuideHandlerDefault],
]);

export class NewerGuideHandlerFactory {
  /** A handler for a step of one of the kinds of NewerGuideType. Of an unknown kind, the step just waits to be done. */
  static createHandler(type: string, step: GuideStep): NewerGuideHandlerDefault {
    const kind = kinds.get(type);
    if (!kind) Logger.error('找不到指定类型的新手引导处理器，guideType:', type);
    return new (kind ?? NewerGuideHandlerDefault)(step);
  }
}
