/*
 * Checks `Mat3` by what it does to points and by its two text forms: the packed one, written and
 * read, and the one of animations, which is only read.
 */
import { describe, expect, it } from 'vitest';
import { Mat3 } from './Mat3.ts';

const numbers = ({ a, b, c, d, tx, ty }: Mat3): number[] => [a, b, c, d, tx, ty];

/**
 * Sines and cosines leave rounding errors, so nine decimals must do.
 */
const closeTo = (...values: number[]) => values.map((value) => expect.closeTo(value, 9) as number);

describe('Mat3', () => {
  it('does what a canvas does: the last call acts first on a point', () => {
    // The point (10, 5) is first moved to (-260, 657), then mirrored to (260, 657).
    const mirrored = new Mat3().scale(-1, 1).translate(-270, 652);
    expect([mirrored.transformVector(0, 0), mirrored.transformVector(10, 5)]).toEqual([
      [270, 652],
      [260, 657],
    ]);
    expect(new Mat3().rotate(Math.PI / 2).transformVector(1, 0)).toEqual(closeTo(0, 1));
    expect(new Mat3().rotate(1, 7, 8).transformVector(7, 8)).toEqual(closeTo(7, 8));
  });

  it('takes itself back', () => {
    const matrix = new Mat3(2, 0.5, -1, 3, 40, -7).rotate(0.3, 4, 5);
    expect(numbers(matrix.clone().multiply(matrix.inverse()))).toEqual(closeTo(1, 0, 0, 1, 0, 0));
  });

  it.each([
    ['PwAAAAAAAAAAPwAAAAAAAAAA', [1, 0, 0, 1, 0, 0]],
    ['vgAAAAAAAAAAPgAARg4AR0YA', [-0.5, 0, 0, 0.5, 135, 326]],
  ] as const)('is packed as %s and read from within a text', (text, values) => {
    expect(new Mat3(...values).writeEncoded()).toBe(text);
    // Position 27 lies within the first number, so reading goes back to 24.
    expect([24, 27].map((position) => numbers(Mat3.readEncoded(`${'/'.repeat(24)}${text}`, position)))).toEqual([
      values,
      values,
    ]);
  });

  // In `5536f` the letter is the leading 6: 65536 parts, plus the identity's 1, make 2. Capitals
  // are negative: `5B` is -25.
  it.each([
    ['::::::', [1, 0, 0, 1, 0, 0]],
    [':::65536:25c5B'.replace('65536:', '5536f'), [1, 0, 0, 1 + 65_536 / 65_536, 325, -25]],
  ])('is read from %s as animations hold it', (text, values) => {
    expect(numbers(Mat3.readSwiffyMatrix(text))).toEqual(values);
  });
});
