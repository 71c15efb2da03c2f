import { onePerPage } from '../../core/single';
import { reportFailure } from '../../platform/failure';
import { frameClock, type FrameClient } from '../../platform/frames';
import type { BitmapMovie } from './BitmapMovie';

/** The clock of every frame animation. It knows those that play, and wakes when the next picture of one is due. */
export class BitmapMovieManager implements FrameClient {
  static get instance(): BitmapMovieManager {
    return onePerPage(this);
  }

  private readonly movies = new Set<BitmapMovie>();

  constructor() {
    frameClock.add(this);
  }

  /** The number of animations that play. */
  get count(): number {
    return this.movies.size;
  }

  registe(movie: BitmapMovie): void {
    this.movies.add(movie);
    frameClock.wake();
  }

  unRegiste(movie: BitmapMovie): void {
    this.movies.delete(movie);
  }

  nextDue(): number {
    let due = Infinity;
    for (const movie of this.movies) due = Math.min(due, movie.nextStep);
    return due;
  }

  step(now: number): void {
    // A snapshot: an animation that starts meanwhile moves from the next frame on.
    for (const movie of [...this.movies]) {
      if (!this.movies.has(movie)) continue;
      try {
        movie.onTicker(now);
      } catch (error) {
        reportFailure('the end of an animation', movie, error);
      }
    }
  }
}
