/** How far the pictures of a reel stand apart. */
export const PITCH = 350;
/** A reel begins to slow down with the next picture: each takes so much of its speed. */
const BRAKE = 2;

/** A picture on its way: the beast it shows, and its place. */
export interface ReelPicture {
  type: number;
  y: number;
}

/**
 * A reel of four pictures that roll through a window, downwards (1) or upwards (-1). It drifts until it is set rolling;
 * once it knows what was won, it slows down from picture to picture and comes to rest on that one.
 */
export class Reel {
  pictures: ReelPicture[];
  speed: number;
  private target?: number;
  private rolling = false;
  private readonly queue: number[];

  constructor(types: readonly number[], private readonly direction: 1 | -1) {
    this.queue = types.slice(4);
    this.pictures = types.slice(0, 4).map((type, n) => ({ type, y: -n * direction * PITCH }));
    this.speed = direction;
  }

  /** One that is rolling already goes on as it is. */
  roll(types: readonly number[], speed: number): void {
    if (this.rolling) return;
    this.rolling = true;
    this.target = undefined;
    this.speed = speed * this.direction;
    this.queue.push(...types);
  }

  /** It shall end on a beast, or on any picture where none was won (0). */
  stop(type: number): void {
    this.target = type;
    this.rolling = false;
  }

  get resting(): boolean {
    return this.speed === 0;
  }

  /** One sixtieth of a second. */
  step(): void {
    if (this.pictures[0].y * this.direction >= PITCH) this.wrap();
    for (const picture of this.pictures) picture.y += this.speed;
  }

  /** The first picture has left the window and comes again as the last, with the next beast. */
  private wrap(): void {
    const [gone] = this.pictures.splice(0, 1);
    this.queue.push(gone.type);
    this.pictures.push({ type: this.queue.shift()!, y: this.pictures[2].y - this.direction * PITCH });
    if (this.target === undefined) return;
    const pace = Math.abs(this.speed);
    this.speed = this.direction * (pace === 1 ? 0 : Math.max(pace - BRAKE, 1));
    if (this.target && Math.abs(this.speed) === 1) this.pictures[1].type = this.target;
    if (this.resting) this.settle();
  }

  private settle(): void {
    this.pictures.forEach((picture, n) => (picture.y = -n * this.direction * PITCH));
  }
}

/** Beasts drawn by lot, none of them twice. */
export function anyBeasts(count: number): number[] {
  const all = Array.from({ length: 31 }, (_, i) => i + 1);
  return Array.from({ length: count }, () => all.splice(Math.floor(Math.random() * all.length), 1)[0]);
}
