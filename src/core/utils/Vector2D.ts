interface Point {
  x: number;
  y: number;
}

/** A direction with a length, or a point. What changes it answers the vector itself. */
export class Vector2D implements Point {
  constructor(public x = 0, public y = 0) {}

  clone(): Vector2D {
    return new Vector2D(this.x, this.y);
  }

  add(v: Point): Vector2D {
    return new Vector2D(this.x + v.x, this.y + v.y);
  }

  subtract(v: Point): Vector2D {
    return new Vector2D(this.x - v.x, this.y - v.y);
  }

  multiply(n: number): Vector2D {
    return new Vector2D(this.x * n, this.y * n);
  }

  get length(): number {
    return Math.hypot(this.x, this.y);
  }

  /** Gives the vector the length 1. One without a length then points along x. */
  normalize(): this {
    const { length } = this;
    this.x = length ? this.x / length : 1;
    this.y = length ? this.y / length : 0;
    return this;
  }

  /** Shortens the vector to the given length if it is longer. */
  truncate(max: number): this {
    const { length } = this;
    if (length > max) {
      this.x *= max / length;
      this.y *= max / length;
    }
    return this;
  }

  /** The direction in radians, from x towards y. Setting it keeps the length. */
  get angle(): number {
    return Math.atan2(this.y, this.x);
  }

  set angle(radians: number) {
    const { length } = this;
    this.x = Math.cos(radians) * length;
    this.y = Math.sin(radians) * length;
  }

  get heading(): number {
    return this.angle;
  }
}
