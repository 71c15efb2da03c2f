/*
 * Holds where the player stands in the tutorial: the guides in their order, the id of the present
 * one and the ids already finished. Before initGuideInfo there is no present guide, and finishing
 * a step does nothing. finishGuideStep goes on step by step and hands over to finishGuide after
 * the last one. Progress is announced on the event bus, by which NewerGuideMediator drops old
 * handlers and executes the next.
 */
import { announce } from '../../core/GEventDispatcher';
import { onePerLord } from '../../core/single';
import { Logger } from '../../platform/Logger';
import { ConfigParser } from '../../rules/ConfigParser';
import { Resource } from '../../rules/Resource';
import { NewerGuideBaseVO } from './NewerGuideBaseVO';
import { NewerGuideEventType } from './NewerGuideEventType';
import { NewerGuideVO } from './NewerGuideVO';

const ALL_FINISHED = -1;

interface Finished {
  newerId: number;
}

/** The guides of the tutorial run one after the other; each has its steps. */
export class NewerGuideDataCache {
  static get instance(): NewerGuideDataCache {
    return onePerLord(this);
  }

  /** The present guide: 0 before the tutorial is loaded, -1 once all are finished. */
  currGuideId = 0;
  private finished: Finished[] = [];
  /** In their order. */
  private guides: NewerGuideVO[] = [];

  get currGuide(): NewerGuideVO | undefined {
    return this.getGuideVOById(this.currGuideId);
  }

  /**
   * Is -1 without a present guide, a value that steps counted from 0 never have.
   */
  get currGuideStepId(): number {
    return this.currGuide?.currStep ?? -1;
  }

  /** Loads the tutorial: the present guide, 0 for the first, and those that are finished. */
  initGuideInfo(guideId: number, finished: readonly Finished[]): void {
    // Guides built before keep their currStep and isFinish, so loading again does not set the
    // steps back.
    if (!this.guides.length) this.initGuideConfig();
    this.finished = [...finished];
    this.currGuideId = guideId || (this.guides[0]?.baseVO.nID ?? 0);
    Logger.trace('新手：', guideId, finished.length);
    for (const guide of this.guides) guide.isFinish ||= this.isFinishGuide(guide.baseVO.nID);
    this.cheakSkipAndFinishGuide();
    this.announce(NewerGuideEventType.MSG_ON_INIT);
  }

  /**
   * Guides with nSeq 2, 1, 3 and 0 become a list of three in the order 1, 2, 3; the one with 0 is
   * dropped and unknown from then on.
   */
  initGuideConfig(): void {
    this.guides = ConfigParser.jsonToVoList(Resource.getRes('newer_guide_text'), NewerGuideBaseVO)
      .filter((guide) => guide.nSeq > 0)
      .sort((a, b) => a.nSeq - b.nSeq)
      .map((guide) => new NewerGuideVO(guide));
  }

  /** The player has done a step: the next one follows, or the next guide. */
  finishGuideStep(guideId: number, stepId: number): void {
    const guide = this.currGuide;
    // A report for any other step than the present one is ignored, so a step cannot be counted
    // twice.
    if (!guide || !this.isDoingGuideStep(guideId, stepId)) return;
    // The old handler goes before the next step is looked for, so that its pointers are gone when
    // new ones appear.
    announce(NewerGuideEventType.ACT_REMOVE_STEP, guideId, stepId);
    // Steps count from 0: with totalStep 1 there are steps 0 and 1, and doing step 1 ends the
    // guide.
    if (guide.currStep >= guide.baseVO.totalStep) {
      this.finishGuide(guideId);
      return;
    }
    guide.currStep++;
    this.announce(NewerGuideEventType.MSG_UPDATE_STATE);
    this.announce(NewerGuideEventType.MSG_CHECK_EXCUTE_GUIDE_STEP);
  }

  finishGuide(guideId: number): void {
    const guide = this.currGuide;
    if (!guide || !this.isDoingGuide(guideId)) return;
    guide.isFinish = true;
    this.remember(guideId);
    // A guide may end before its last step, so the handlers waiting for later steps are dropped as
    // well. Removing a step that has no handler does no harm.
    for (let step = guide.currStep; step <= guide.baseVO.totalStep; step++) {
      announce(NewerGuideEventType.ACT_REMOVE_STEP, guideId, step);
    }
    const next = this.guides[this.guides.indexOf(guide) + 1];
    if (next) next.currStep = 0;
    this.currGuideId = next?.baseVO.nID ?? ALL_FINISHED;
    this.announce(next ? NewerGuideEventType.MSG_UPDATE_STATE : NewerGuideEventType.MSG_FINISH_ALL_GUIDE);
    this.sendFinishToServer();
    // If the next guide is finished already, this ends it too, through a nested call of
    // finishGuide, and the innermost call alone looks for a step to execute. With the order 10,
    // 30, 20 and 30 finished, ending 10 arrives at 20.
    if (!this.cheakSkipAndFinishGuide()) this.announce(NewerGuideEventType.MSG_CHECK_EXCUTE_GUIDE_STEP);
  }

  /** Marks a guide as finished before its turn has come. */
  forceFinishGuide(guideId: number): void {
    if (this.isFinishAllGuide()) return;
    this.remember(guideId);
    this.sendFinishToServer();
  }

  skipAllGuide(): void {
    this.currGuideId = ALL_FINISHED;
    this.sendFinishToServer();
    this.announce(NewerGuideEventType.MSG_FINISH_ALL_GUIDE);
  }

  /** Passes over the present guide if it is finished already. */
  cheakSkipAndFinishGuide(): boolean {
    if (!this.currGuide?.isFinish) return false;
    this.finishGuide(this.currGuideId);
    return true;
  }

  getGuideVOById(guideId: number): NewerGuideVO | undefined {
    return this.guides.find((guide) => guide.baseVO.nID === guideId);
  }

  isDoingGuide(guideId: number): boolean {
    return this.currGuideId === guideId;
  }

  isDoingGuideStep(guideId: number, stepId: number): boolean {
    return this.isDoingGuide(guideId) && this.currGuideStepId === stepId;
  }

  /**
   * Within the present guide the step decides, between guides their order. With guide 10 at step
   * 1, its step 0 is finished and step 0 of a later guide is not. Without a present guide the
   * answer is false, even after the end of the tutorial, which is why callers ask isFinishAllGuide
   * as well.
   */
  isFinishGuideStep(guideId: number, stepId: number): boolean {
    const [guide, current] = [this.getGuideVOById(guideId), this.currGuide];
    if (!guide || !current) return false;
    return guide === current ? stepId < current.currStep : guide.baseVO.nSeq < current.baseVO.nSeq;
  }

  isFinishAllGuide(): boolean {
    return this.currGuideId === ALL_FINISHED;
  }

  isFinishGuide(guideId: number): boolean {
    return this.finished.some(({ newerId }) => newerId === guideId);
  }

  /** No command of the server takes the tutorial yet. */
  sendFinishToServer(): void {
    Logger.trace('新手保存：', this.currGuideId, this.finished.map(({ newerId }) => newerId));
  }

  /**
   * The guides go too, so that the next initGuideInfo builds them anew with their steps at 0.
   */
  clean(): void {
    this.currGuideId = 0;
    this.finished = [];
    this.guides = [];
  }

  /**
   * Keeps an id only once, however often its guide is finished.
   */
  private remember(guideId: number): void {
    if (!this.isFinishGuide(guideId)) this.finished.push({ newerId: guideId });
  }

  /**
   * For events without arguments. The imported function of the same name is called directly where
   * a guide and step go along.
   */
  private announce(event: typeof NewerGuideEventType.MSG_ON_INIT): void {
    announce(event);
  }
}
