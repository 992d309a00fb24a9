import { GOLD, INK, line, OAT, POPPY } from '../base/colours.ts';
import { felt, stitch } from '../base/felt.ts';
import { at, ellipse, fill, rule, type Svg } from '../base/svg.ts';

const METAL = '#D5DAE6';
const BRASS = '#F3DFA8';

/** Two teeth of the loading bar, 20 x 7. */
export const zipTeeth: Svg = [2.5, 12.5]
  .map(
    (x) =>
      `<rect x="${x}" y=".5" width="5.5" height="6" rx="2" fill="${BRASS}" stroke="${line('#D9A441')}" stroke-width="1"/>`,
  )
  .join('');

/** The cloth that shows where the zip is closed: stripes of 28 that can be repeated. */
export const zipCloth: Svg =
  fill('M0 0h28v60h-28Z', GOLD) + fill('M-32 60L0 0h14l-32 60ZM-4 60L28 0h14L10 60Z', '#E59A1C');

const ring = 'M-2 -4V17Q-2 23 3 23Q8 23 8 17V-4';

/** The slider with its pull, 44 x 80; its middle lies at 20, 24. */
export const zipSlider: Svg = at(
  20,
  24,
  1,
  felt('M-17 -21H6C16 -18 21 -8 21 0C21 8 16 18 6 21H-17C-11 8 -11 -8 -17 -21Z', METAL, { shade: 5, outline: 2.6 }) +
    at(
      0,
      0,
      1,
      felt('M-5 20H11Q14 36 10 50Q3 56 -4 50Q-8 36 -5 20Z', '#E4573D', { shade: 4, outline: 2.6 }) +
        stitch('M3 29V44', OAT, 2.2, '4 3.5') +
        rule(ring, line(METAL), 6) +
        rule(ring, '#AEB6CB', 2.6),
      8,
    ) +
    felt('M-7 -8H13Q15 -8 15 -6V1Q15 3 13 3H-7Q-9 3 -9 1V-6Q-9 -8 -7 -8Z', '#C3CADB', { shade: 2, outline: 2.2 }),
);

const tagEdge = 'M16 1H71Q79 2 79 10V29Q78 37 69 37H16L2 26Q0 19 2 12Z';

/** The swing tag that carries the tip line, 84 x 44; between 36 and 64 it can be stretched. */
export const swingTag: Svg =
  `<g opacity=".2" transform="translate(3 6)">${fill(tagEdge, INK)}</g><g transform="translate(1 1)">` +
  fill(tagEdge, OAT) +
  rule(tagEdge, line(OAT), 2.2) +
  fill(ellipse(17, 19, 6), line(GOLD)) +
  fill(ellipse(17, 19, 4), GOLD) +
  '</g>';

/** The thread that ties the tag to the bar, 44 x 56. */
export const tagThread: Svg = rule('M41 14C5 -2 1 36 16 52', POPPY, 2.4);
