import { dark, GOLD, INK, line, POPPY } from '../base/colours.ts';
import { felt, stitch } from '../base/felt.ts';
import { at, ellipse, fill, rule, type Svg } from '../base/svg.ts';
import { THREAD } from '../scenes/materials.ts';

/** Its box; 0, 0 of the drawing is in the middle of the body. */
export const BIRD = { width: 195, height: 150, x: 104, y: 98 };

/** How far the wings are turned in the pictures of one beat. */
const BEAT = [-6, 18, 46, 18];

const BODY = '#E4573D';
const BELLY = '#F7D08A';

const wing = (colour: string, turn: number, x: number): Svg =>
  `<g transform="translate(${x} -16) rotate(${turn})">` +
  felt(
    'M-15 4C-40 -16 -54 -46 -46 -78C-34 -72 -32 -74 -24 -84C-16 -74 -12 -74 -4 -80C14 -56 20 -20 14 6C4 14 -6 12 -15 4Z',
    colour,
    { shade: 7 },
  ) +
  `${stitch('M-30 -62C-24 -40 -14 -20 -2 -4M-8 -62C-4 -42 0 -24 6 -8', THREAD, 2.4, '7 5')}</g>`;

const bird = (turn: number): Svg =>
  wing(dark(BODY, 0.2), 32 + turn, 14) +
  felt('M-42 4C-62 -12 -82 -14 -96 -8C-88 0 -88 4 -98 12C-80 24 -56 22 -40 18Z', dark(BODY, 0.12), { shade: 5 }) +
  felt('M-48 6C-42 -26 -10 -42 22 -38C48 -34 58 -14 52 8C44 34 -4 38 -28 26C-38 20 -46 14 -48 6Z', BODY, {
    inside: fill('M-30 40C-20 8 20 4 60 16V60H-30Z', BELLY),
  }) +
  felt('M52 -14L76 -4L52 6Z', GOLD, { shade: 2 }) +
  felt('M14 -38C8 -52 18 -58 24 -56C24 -48 28 -44 30 -38Z', BELLY, { shade: 2, outline: 2.6 }) +
  fill(ellipse(33, -13, 9.5), INK) +
  fill(ellipse(30, -17, 3.4) + ellipse(37, -9, 1.8), '#fff') +
  rule('M18 4l5 4M24 2l5 4', POPPY, 2.6) +
  wing(BODY, turn, -8);

/** The pictures of one wing beat, side by side. */
export const diamondBird: Svg = BEAT.map((turn, i) => at(BIRD.x + i * BIRD.width, BIRD.y, 1, bird(turn))).join('');
export const BEATS = BEAT.length;

/** What hangs below it: a diamond on a red thread with a bow. */
export const load = (diamond: Svg): Svg =>
  `<path d="M26 0L31 34M44 0L31 34" stroke="${line(POPPY)}" stroke-width="3.4" stroke-linecap="round"/>` +
  at(0, 26, 0.97, diamond) +
  felt('M31 32C23 22 13 26 15 34C17 40 25 38 31 32C39 22 49 26 47 34C45 40 37 38 31 32Z', POPPY, {
    shade: 2,
    outline: 2.4,
  });
