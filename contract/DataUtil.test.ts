/*
 * Pins the packed number formats of `DataUtil` digit by digit, so that texts already written stay
 * readable. Most cases go both ways, through writer and reader. They also hold the two sides to
 * different manners: writers throw on what does not fit, readers take whatever they get.
 */
import { describe, expect, it } from 'vitest';
import { DataUtil } from './DataUtil.ts';

const { readFloat24, readInt12S, readInt12U, readIntSVW, readIntTiny } = DataUtil;
const { writeFloat24, writeInt12S, writeInt12U, writeIntSVW, writeIntTiny } = DataUtil;

describe('DataUtil', () => {
  // 1000 is `noB`: the low six bits, 40, are `o`; the next three, 7, plus the mark 32 for more
  // digits, are `n`; the remaining 1 is `B`.
  it.each([
    [0, 'AA'],
    [5, 'AF'],
    [-5, 'QF'],
    [511, 'H/'],
    [512, 'gAB'],
    [-512, 'wAB'],
    [1000, 'noB'],
    [16_383, 'n/f'],
    [16_384, 'gAgB'],
    [536_870_912, 'gAggggB'],
    [2_147_483_647, 'n/////D'],
    [-2_147_483_647, '3/////D'],
  ])('writes %i as %s and reads it from within a text', (value, text) => {
    expect(writeIntSVW(value)).toBe(text);
    expect(readIntSVW(`+${text}/`, 1)).toEqual([value, text.length]);
  });

  // `Q` is the sign bit alone. `toEqual` tells -0 from 0, so a reader that merely negated would
  // fail here.
  it('reads a negative zero as plain zero', () => {
    expect(readIntSVW('QA')).toEqual([0, 2]);
  });

  // The limit is on the magnitude, so -2147483648 is refused although 32 bits could hold it.
  it.each([2_147_483_648, -2_147_483_648])('refuses to write %i', (value) => {
    expect(() => writeIntSVW(value)).toThrow(`writeIntSVW overflow: ${value}`);
  });

  it('reads and writes numbers of fixed width', () => {
    // The arrow keeps `map` from passing its index as the position.
    expect(['AA', 'BA', '//'].map((text) => readInt12U(text))).toEqual([0, 64, 4095]);
    expect([0, 64, 4095].map(writeInt12U)).toEqual(['AA', 'BA', '//']);
    expect(['//', 'gA', 'f/', '+c'].map((text) => readInt12S(text))).toEqual([-1, -2048, 2047, -100]);
    expect([-1, -2048, 2047, -100].map(writeInt12S)).toEqual(['//', 'gA', 'f/', '+c']);
    expect([readIntTiny('A='), readIntTiny('A=', 1)]).toEqual([0, 64]);
    expect([0, 64].map(writeIntTiny)).toEqual(['A', '=']);
  });

  it.each([
    [[0x3f, 0, 0], 1],
    [[0x3e, 0, 0], 0.5],
    [[0xc0, 0x40, 0], -2.5],
    [[0x80, 0, 0], 0],
    [[0, 0, 1], (1 + 1 / 65_536) * 2 ** -63],
    [[0x7f, 0xff, 0xff], (2 - 2 ** -16) * 2 ** 64],
  ])('reads the bytes %j as %d', (bytes, value) => {
    expect(readFloat24(String.fromCharCode(...bytes))).toBe(value);
  });

  it('writes numbers in three bytes, and cuts off what does not fit into them', () => {
    const written = (value: number) => readFloat24(writeFloat24(value));
    for (let exponent = -62; exponent <= 63; exponent++) expect(written(-(2 ** exponent))).toBe(-(2 ** exponent));
    // 8 - 2 ** -50 has a logarithm that rounds up to 3; the writer steps back to exponent 2 and
    // cuts the fraction to 65535/65536.
    expect([0, 0.9659, 8 - 2 ** -50].map(written)).toEqual([0, 0.9658966064453125, 8 - 2 ** -14]);
  });

  it.each([
    [() => writeInt12U(4096), 'writeInt12U overflow: 4096'],
    [() => writeInt12U(-1), 'writeInt12U overflow: -1'],
    [() => writeInt12S(2048), 'writeInt12S overflow: 2048'],
    [() => writeIntTiny(65), 'writeIntTiny overflow: 65'],
    [() => writeFloat24(2 ** 64), 'Overflow: 18446744073709552000  64'],
    [() => writeFloat24(Infinity), 'Overflow: Infinity  Infinity'],
  ])('refuses to write what does not fit: %s', (write, message) => {
    expect(write).toThrow(message);
  });

  it('reads a matrix from base 64', () => {
    const bytes = atob('PwAAAAAAAAAAPwAAAAAAAAAA');
    expect([0, 3, 6, 9, 12, 15].map((position) => readFloat24(bytes, position))).toEqual([1, 0, 0, 1, 0, 0]);
  });

  it('stays within a text that breaks off', () => {
    // The mark in `g` promises a third digit, which counts although it is missing: the reported
    // length can exceed the text.
    expect(readIntSVW('g')).toEqual([0, 3]);
    expect(readInt12U('B')).toBe(64);
  });
});
