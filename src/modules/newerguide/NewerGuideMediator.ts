/*
 * Joins the steps that views register with the progress that NewerGuideDataCache keeps. Each
 * registered step gets a handler, kept under its guide and step. After a registration, and
 * whenever the cache asks for a check, the handler of the present step is executed if it is there,
 * so a view may register before or after a step's turn. It also owns the mask, which handlers
 * reach only through events.
 */
import { BaseMediator } from '../../core/BaseMediator';
import { onePerPage } from '../../core/single';
import type { DisplayObject } from '../../platform/display/DisplayObject';
import { Logger } from '../../platform/Logger';
import { NewerGuideDataCache } from './NewerGuideDataCache';
import { NewerGuideEventType, type PointerOptions } from './NewerGuideEventType';
import type { NewerGuideHandlerDefault } from './NewerGuideHandlerDefault';
import { NewerGuideHandlerFactory } from './NewerGuideHandlerFactory';
import { NewerGuideMask } from './NewerGuideMask';
import { NewerGuideWinType } from './NewerGuideWinType';

const keyOf = (guideId: number, stepId: number): string => `${guideId}_${stepId}`;

/** Keeps the steps that views have registered, and lets each begin when its turn comes. */
export class NewerGuideMediator extends BaseMediator {
  static override get instance(): NewerGuideMediator {
    return onePerPage(this);
  }

  private readonly handlers = new Map<string, NewerGuideHandlerDefault>();
  private mask?: NewerGuideMask;

  constructor() {
    super();
    this.bind(NewerGuideEventType.OPEN_NEWER_GUIDE_WIN, { [NewerGuideWinType.TALK_WIN]: 'NewerGuideTalkWin' });
  }

  protected override addEvents(): void {
    this.listen(NewerGuideEventType.ACT_REGISTER_STEP, this.registerGuide);
    this.listen(NewerGuideEventType.ACT_REMOVE_STEP, this.removeGuide);
    // Before the tutorial is loaded and after its end there is no mask, and both events pass
    // without effect.
    this.listen(NewerGuideEventType.ACT_SHOW_MASK, () => this.mask?.change(1));
    this.listen(NewerGuideEventType.ACT_CLOSE_MASK, () => this.mask?.change(-1));
    this.listen(NewerGuideEventType.MSG_CHECK_EXCUTE_GUIDE_STEP, this.checkExecuteGuideStep);
    this.listen(NewerGuideEventType.MSG_ON_INIT, this.initMask);
    this.listen(NewerGuideEventType.MSG_UPDATE_STATE, this.initMask);
    this.listen(NewerGuideEventType.MSG_FINISH_ALL_GUIDE, () => {
      // The handlers go first, while the mask that some of them still lower is there.
      this.removeAllGuide();
      this.initMask();
    });
    this.listen(NewerGuideEventType.ACT_STOP_GUIDE, this.removeAllGuide);
  }

  private registerGuide(
    target: DisplayObject, target2: DisplayObject | null, guideId: number, stepId: number, type: string, params?: PointerOptions | null, canFinish = true,
  ): void {
    const cache = NewerGuideDataCache.instance;
    // Guides left out of the order and steps already passed are refused; later ones are kept. With
    // guide 10 at step 0, its step 1 is taken and waits.
    if (!cache.getGuideVOById(guideId) || cache.isFinishAllGuide() || cache.isFinishGuideStep(guideId, stepId)) return;
    const key = keyOf(guideId, stepId);
    // The first registration holds: until the step is removed, another one for it changes neither
    // target nor kind. No handler is created for nothing, since its constructor already listens to
    // the target.
    if (!this.handlers.has(key)) this.handlers.set(key, NewerGuideHandlerFactory.createHandler(type, { target, target2, guideId, stepId, params, canFinish }));
    this.checkExecuteGuideStep();
  }

  private checkExecuteGuideStep(): void {
    const { currGuideId, currGuideStepId } = NewerGuideDataCache.instance;
    const handler = this.getNoviceGuideHandler(currGuideId, currGuideStepId);
    // Each registration leads here, also while the present step runs. Executing it twice would set
    // up its arrows and timers a second time.
    if (!handler || handler.isExecuting) return;
    Logger.debug('#novice execute Guide:', keyOf(currGuideId, currGuideStepId));
    handler.execute();
  }

  getNoviceGuideHandler(guideId: number, stepId: number): NewerGuideHandlerDefault | undefined {
    return this.handlers.get(keyOf(guideId, stepId));
  }

  isCurrGuideExecuting(): boolean {
    const { currGuideId, currGuideStepId } = NewerGuideDataCache.instance;
    return !!this.getNoviceGuideHandler(currGuideId, currGuideStepId)?.isExecuting;
  }

  private removeGuide(guideId: number, stepId: number): void {
    // The cache also announces steps that were never registered or are gone already; for them
    // nothing happens.
    this.getNoviceGuideHandler(guideId, stepId)?.dispose();
    this.handlers.delete(keyOf(guideId, stepId));
  }

  /**
   * The progress in the cache is left alone. After ACT_STOP_GUIDE the present step therefore
   * begins afresh once a view registers it again.
   */
  private removeAllGuide(): void {
    for (const handler of this.handlers.values()) handler.dispose();
    this.handlers.clear();
  }

  /** While there is anything left to learn, the mask is at hand. */
  private initMask(): void {
    if (!NewerGuideDataCache.instance.isFinishAllGuide()) {
      // This runs at each change of state, so an existing mask is kept together with its count.
      this.mask ??= new NewerGuideMask();
      return;
    }
    this.mask?.dispose();
    // Forgotten as well as disposed of, so that a tutorial loaded later gets a new one.
    this.mask = undefined;
  }
}
