import type { Shape } from '../../platform/controls/Shape';

interface Point {
  x: number;
  y: number;
}

/** A direction with a length, or a point. */
export class Vector2D implements Point {
  constructor(public x = 0, public y = 0) {}

  clone(): Vector2D {
    return new Vector2D(this.x, this.y);
  }

  static add(a: Point, b: Point): Vector2D {
    return new Vector2D(a.x + b.x, a.y + b.y);
  }

  static sub(a: Point, b: Point): Vector2D {
    return new Vector2D(a.x - b.x, a.y - b.y);
  }

  add(v: Point): Vector2D {
    return Vector2D.add(this, v);
  }

  subtract(v: Point): Vector2D {
    return Vector2D.sub(this, v);
  }

  multiply(n: number): Vector2D {
    return new Vector2D(this.x * n, this.y * n);
  }

  divide(n: number): Vector2D {
    return new Vector2D(this.x / n, this.y / n);
  }

  equals(v: Point): boolean {
    return this.x === v.x && this.y === v.y;
  }

  isZero(): boolean {
    return this.x === 0 && this.y === 0;
  }

  zero(): this {
    this.x = this.y = 0;
    return this;
  }

  reverse(): this {
    this.x = -this.x;
    this.y = -this.y;
    return this;
  }

  dotProd(v: Point): number {
    return this.x * v.x + this.y * v.y;
  }

  crossProd(v: Point): number {
    return this.x * v.y - this.y * v.x;
  }

  /** This vector, turned by a quarter from x towards y. */
  get perp(): Vector2D {
    return new Vector2D(-this.y, this.x);
  }

  /** On which side of this vector the other lies: -1 from y towards x, else 1. */
  sign(v: Point): 1 | -1 {
    return this.perp.dotProd(v) < 0 ? -1 : 1;
  }

  get lengthSQ(): number {
    return this.dotProd(this);
  }

  /** The square of the distance between two points. */
  distSQ(v: Point): number {
    return this.subtract(v).lengthSQ;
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

  isNormalized(): boolean {
    return this.length === 1;
  }

  /** Gives the vector a length. */
  setMag(length: number): void {
    this.normalize();
    this.x *= length;
    this.y *= length;
  }

  limit(max: number): void {
    this.truncate(max);
  }

  /** Shortens the vector to the given length if it is longer. */
  truncate(max: number): this {
    if (this.length > max) this.setMag(max);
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

  toString(): string {
    return `[Vector2D (x:${this.x}, y:${this.y})]`;
  }

  /** Draws a thin line from the surface's origin to the point. */
  draw(surface: Shape, color = 0): void {
    surface.stroke(1, color).moveTo(0, 0).lineTo(this.x, this.y);
  }
}
