import { rule } from '../base/svg.ts';
import { type Sprite, sprite } from '../garments/garment.ts';
import { fitted } from './eyes.ts';
import type { Measures } from './measures.ts';

export const LASH = '#271B2B';

/** The edges of the upper lids, open and closed. */
export const OPEN_LIDS =
  'M-64 -62C-62 -82 -46 -92 -29 -92C-11 -92 2 -82 4 -66M35 -66C38 -83 50 -92 65 -92C82 -92 93 -82 95 -64';
export const CLOSED_LIDS = 'M-60 -58Q-30 -42 0 -60M38 -58Q64 -44 90 -60';

/** The lashes that a figure has without make-up: a girl's stand out, a boy's are a plain edge. */
export const lashes = ({ gender }: Measures): Sprite[] => {
  const girl = gender === 'girl';
  const open = OPEN_LIDS + (girl ? 'M-72 -72L-63 -64M-69 -83L-60 -74M104 -72L95 -64M100 -83L93 -74' : '');
  return [
    sprite(100, fitted(gender, rule(open, LASH, girl ? 6 : 5))),
    sprite(101, fitted(gender, rule(CLOSED_LIDS, LASH, 5.5))),
  ];
};
