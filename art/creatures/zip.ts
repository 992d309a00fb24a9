/*
 * Draws the tape, a dark mouth, its teeth, and then the slider with its pull over the right end of
 * the teeth.
 */
import { GOLD, line, TEAL } from '../base/colours.ts';
import { felt, stitch } from '../base/felt.ts';
import { rule, type Svg } from '../base/svg.ts';
import { eyes } from './parts.ts';

const METAL = '#D5DAE6';
const TAPE = 'M-27 -40C-10 -46 10 -46 27 -40L30 40C10 45 -10 45 -30 40Z';
/**
 * Drawn in its own coordinates and then moved by 19, -8 and tilted, which brings its top from y 22
 * to about 14, onto the slider.
 */
const PULL = 'M-6 22H6Q9 34 5 44Q0 48 -5 44Q-9 34 -6 22Z';
/**
 * Two rows of six, 9 apart from -22.5 to 22.5 and so centred on 0. They are 5 high and start at y
 * -4 and 14, along the lips.
 */
const teeth = [-4, 14].flatMap((top) => Array.from({ length: 6 }, (_, i) => `M${i * 9 - 22.5} ${top}v5`)).join('');

/** A zip whose mouth is a zip: nobody keeps a secret better. */
export const zip: Svg =
  felt(TAPE, TEAL, { shade: 8 }) +
  stitch('M-22 32L-20 -33C-8 -37 8 -37 20 -33L22 32', '#BFE3D8', 2.2) +
  felt('M-27 4C-10 1 10 1 27 4V14C10 17 -10 17 -27 14Z', '#124E50', { shade: 0, outline: 2.4 }) +
  rule(teeth, GOLD, 4) +
  felt('M14 -2H25Q29 -2 29 3V14Q29 20 24 20H14Q9 18 9 9Q9 0 14 -2Z', METAL, { shade: 3, outline: 2.4 }) +
  `<g transform="translate(19 -8) rotate(-6)">${felt(PULL, '#E4573D', { shade: 3, outline: 2.4 })}${rule('M0 30V38', '#FFF3DC', 2.2)}</g>` +
  rule('M15 9h8', line(METAL), 2.4) +
  eyes(0, -17, 25);
