import { DataUtil } from './DataUtil.ts';

/** The part of a canvas's context that a matrix needs. */
interface Transformable {
  transform(a: number, b: number, c: number, d: number, e: number, f: number): void;
  setTransform(a: number, b: number, c: number, d: number, e: number, f: number): void;
}

type Six = [a: number, b: number, c: number, d: number, tx: number, ty: number];

/** Numbers in a packed matrix, and characters for each of them. */
const NUMBERS = [0, 1, 2, 3, 4, 5] as const;
const DIGITS = 4;

/**
 * A flat matrix that does what a canvas's context does when the same calls are made on it: each call acts on the frame
 * built so far, so the last one acts first on a point. Calls change the matrix itself.
 */
export class Mat3 {
  a: number;
  b: number;
  c: number;
  d: number;
  tx: number;
  ty: number;

  constructor(...values: [] | [other: Mat3] | Six) {
    const [first = 1, b = 0, c = 0, d = 1, tx = 0, ty = 0] = values;
    if (typeof first === 'object') ({ a: this.a, b: this.b, c: this.c, d: this.d, tx: this.tx, ty: this.ty } = first);
    else [this.a, this.b, this.c, this.d, this.tx, this.ty] = [first, b, c, d, tx, ty];
  }

  reset(): void {
    [this.a, this.b, this.c, this.d, this.tx, this.ty] = [1, 0, 0, 1, 0, 0];
  }

  clone(): Mat3 {
    return new Mat3(this);
  }

  scale(x: number, y: number): this {
    this.a *= x;
    this.b *= x;
    this.c *= y;
    this.d *= y;
    return this;
  }

  translate(x: number, y: number): this {
    this.tx += x * this.a + y * this.c;
    this.ty += x * this.b + y * this.d;
    return this;
  }

  /** Turns by an angle in radians, clockwise on a canvas, around a point. */
  rotate(angle: number, x = 0, y = 0): this {
    const [k, s] = [Math.cos(angle), Math.sin(angle)];
    return this.multiply(k, s, -s, k, x - x * k + y * s, y - x * s - y * k);
  }

  multiply(...other: [Mat3] | Six): this {
    const [first] = other;
    const [a, b, c, d, tx, ty] = (typeof first === 'object' ? first.#values() : other) as Six;
    const { a: a0, b: b0, c: c0, d: d0 } = this;
    this.a = a * a0 + b * c0;
    this.b = a * b0 + b * d0;
    this.c = c * a0 + d * c0;
    this.d = c * b0 + d * d0;
    this.tx += tx * a0 + ty * c0;
    this.ty += tx * b0 + ty * d0;
    return this;
  }

  transformVector(x: number, y: number): [x: number, y: number] {
    return [x * this.a + y * this.c + this.tx, x * this.b + y * this.d + this.ty];
  }

  determinant(): number {
    return this.a * this.d - this.c * this.b;
  }

  inverse(): Mat3 {
    const { a, b, c, d, tx, ty } = this;
    const q = 1 / this.determinant();
    return new Mat3(d * q, -b * q, -c * q, a * q, (c * ty - d * tx) * q, (b * tx - a * ty) * q);
  }

  transformContext(context: Transformable): this {
    context.transform(...this.#values());
    return this;
  }

  setTransformContext(context: Transformable): this {
    context.setTransform(...this.#values());
    return this;
  }

  toString(): string {
    return `[${this.#values().join(',')}]`;
  }

  /** Four characters for each of the six numbers. */
  writeEncoded(): string {
    return btoa(this.#values().map(DataUtil.writeFloat24).join(''));
  }

  /** Reads a packed matrix. Packed numbers stand side by side: a place within one means the whole number. */
  static readEncoded(text: string, position = 0): Mat3 {
    const start = position - (position % DIGITS);
    const bytes = atob(text.slice(start, start + NUMBERS.length * DIGITS));
    return new Mat3(...(NUMBERS.map((i) => DataUtil.readFloat24(bytes, i * 3)) as Six));
  }

  /**
   * Reads a matrix as animations converted from Flash hold it: six whole numbers whose first digit and sign stand
   * behind the others, as a letter. The first four are 65536ths, counted from the identity.
   */
  static readSwiffyMatrix(text: string): Mat3 {
    const numbers = [...text.matchAll(/:|(\d*)([a-z])|(\d*)([^a-z:\d])/g)].map(([, tail, plus, minusTail, minus]) => {
      if (plus) return Number(`${plus.charCodeAt(0) - 96}${tail}`);
      if (minus) return -Number(`${minus.charCodeAt(0) - 64}${minusTail}`);
      return 0;
    });
    const [a = 0, b = 0, c = 0, d = 0, tx = 0, ty = 0] = numbers;
    return new Mat3(a / 65536 + 1, b / 65536, c / 65536, d / 65536 + 1, tx, ty);
  }

  #values(): Six {
    return [this.a, this.b, this.c, this.d, this.tx, this.ty];
  }
}
