import type { Colour } from '../../base/colours.ts';
import type { Svg } from '../../base/svg.ts';

// For what is drawn flat: carpets, tiles, things on the wall.

export const STAR = 'M0 -12L3.6 -4L12 -3.4L5.6 2.4L7.6 11L0 6.4L-7.6 11L-5.6 2.4L-12 -3.4L-3.6 -4Z';
export const SMALL_STAR = 'M0 -10L3 -3.4L10 -2.7L4.7 2L6.2 9L0 5.4L-6.2 9L-4.7 2L-10 -2.7L-3 -3.4Z';
export const HEART = 'M0 9C-8 3 -11 -1 -10 -5C-9 -10 -2 -10 0 -5C2 -10 9 -10 10 -5C11 -1 8 3 0 9Z';
export const PLUMP_HEART = 'M0 9C-16 -2 -11 -13 -5 -12Q-1 -11 0 -7Q1 -11 5 -12C11 -13 16 -2 0 9Z';
export const LEAF = 'M0 0C-7 -5 -7 -15 0 -21C7 -15 7 -5 0 0Z';

export const rectangle = (x: number, y: number, width: number, height: number, colour: Colour, radius = 0): Svg =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${colour}"/>`;

export const dot = (x: number, y: number, radius: number, colour: Colour): Svg =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${colour}"/>`;

export const times = (count: number, art: (i: number) => string): string =>
  Array.from({ length: count }, (_, i) => art(i)).join('');

/** A piece of art for each of a list. */
export const each = <const Item>(items: readonly Item[], art: (item: Item, i: number) => string): string =>
  items.map(art).join('');

/** One of a list that is gone through again and again. */
export const inTurn = <Item>(items: readonly Item[], i: number): Item => items[i % items.length]!;

/** The same art all the way around 0, 0. */
export const around = (count: number, art: Svg): Svg =>
  times(count, (i) => `<g transform="rotate(${(i * 360) / count})">${art}</g>`);
