import type { BaseMediator } from '../core/BaseMediator';
import { reportFailure } from '../platform/failure';

const modules = import.meta.glob<Record<string, { instance: BaseMediator }>>('../modules/*/*Mediator.ts', { eager: true });

/** Starts every module. One that fails is reported, and the others go on without it. */
export class AllMediator {
  static readonly all: BaseMediator[] = [];

  static registerAllMediator(): void {
    for (const exported of Object.values(modules)) {
      for (const [name, mediator] of Object.entries(exported)) {
        try {
          const { instance } = mediator;
          instance.init();
          this.all.push(instance);
        } catch (error) {
          reportFailure(`the start of ${name}`, this, error);
        }
      }
    }
  }
}
