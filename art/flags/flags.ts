/*
 * Builds small flags as sewn felt. Bars, crosses and diagonals are laid over one another on a
 * ground of 80 x 54, so the order of the terms decides what is seen. The results are made once and
 * kept by code; `flag` puts one inside the cloth and falls back to the kite for an unknown code.
 */
import { GOLD, line, OAT, SKY } from '../base/colours.ts';
import { felt, stitch } from '../base/felt.ts';
import { at, fill, type Svg } from '../base/svg.ts';

const RED = '#C9343C';
const BLUE = '#2F5F9E';
const WHITE = '#FFFBF2';
const YELLOW = '#F4C03E';
const BLACK = '#2E2A36';

const bar = (x: number, y: number, width: number, height: number, colour: string) =>
  fill(`M${x} ${y}h${width}v${height}h${-width}Z`, colour);
const ground = (colour: string) => bar(0, 0, 80, 54, colour);
/**
 * `centre` moves only the upright; the other bar keeps to the middle height, 27. A narrower cross
 * laid on a wider one leaves a border: 7 on 14 shows 3.5 on either side.
 */
const cross = (centre: number, colour: string, width: number) =>
  bar(0, 27 - width / 2, 80, width, colour) + bar(centre - width / 2, 0, width, 54, colour);
const nordic = (colour: string, width: number) => cross(28, colour, width);
/**
 * Each row is 0.5 too high, so that no gap shows at the seam; the next row covers the surplus.
 * Three colours give rows of 18, drawn 18.5 high.
 */
const rows = (...colours: string[]) =>
  colours.map((colour, i) => bar(0, (i * 54) / colours.length, 80, 54 / colours.length + 0.5, colour)).join('');
const diagonals = (colour: string, width: number) =>
  `<path d="M0 0L80 54M80 0L0 54" stroke="${colour}" stroke-width="${width}"/>`;

/** Three bars side by side; a 0 marks a broken one. */
function trigram(x: number, y: number, turn: number, bars: string): Svg {
  // The bars stand at x -4, 0 and 4. A broken one stops at -1 and goes on at 1.
  const one = (kind: string, i: number) => `M${i * 4 - 4} -6.5${kind === '0' ? `V-1M${i * 4 - 4} 1` : ''}V6.5`;
  return at(x, y, 1, `<path d="${Array.from(bars, one).join('')}" stroke="${BLACK}" stroke-width="2.6"/>`, turn);
}

/**
 * Red fills the upper half, bulges down on the right and gives way on the left; the blue disc
 * beneath shows in the rest.
 */
const whirl = at(
  40,
  27,
  1,
  `<circle r="13" fill="${BLUE}"/>${fill('M-13 0A13 13 0 0 1 13 0A6.5 6.5 0 0 1 0 0A6.5 6.5 0 0 0 -13 0Z', RED)}`,
  33.7,
);

/** The flags of the communities, by the code that the host list names them with. */
const FLAGS: Record<string, Svg> = {
  dk: ground(RED) + nordic(WHITE, 9),
  no: ground(RED) + nordic(WHITE, 14) + nordic(BLUE, 7),
  se: ground(BLUE) + nordic(YELLOW, 10),
  fi: ground(WHITE) + nordic(BLUE, 13),
  pl: rows(WHITE, RED),
  nl: rows(RED, WHITE, BLUE),
  de: rows(BLACK, RED, YELLOW),
  en: ground(BLUE) + diagonals(WHITE, 11) + diagonals(RED, 4) + cross(40, WHITE, 17) + cross(40, RED, 9),
  kr:
    ground(WHITE) +
    whirl +
    trigram(17, 13, 33.7, '111') +
    trigram(63, 41, 33.7, '000') +
    trigram(63, 13, -33.7, '010') +
    trigram(17, 41, -33.7, '101'),
};

export const FLAG_CODES = Object.keys(FLAGS);

/** Flag of a realm that stands alone: a kite in the sky. */
const KITE =
  ground(SKY) +
  at(
    40,
    26,
    0.42,
    felt('M0 -50L38 -8L0 54L-38 -8Z', '#E4573D', { inside: fill('M0 -60L50 -8H0Z M0 60L-50 -8H0Z', GOLD) }),
    14,
  );

/**
 * The cloth keeps 1.5 clear of the picture's edge, which leaves room for the outline. The seam
 * runs 4.5 to 5 further in, so change both paths together.
 */
const CLOTH = 'M7 1.5H74Q78.5 1.5 78.5 6V47Q78.5 52.5 73 52.5H6Q1.5 52.5 1.5 48V7Q1.5 1.5 7 1.5Z';
const SEAM = 'M8 6.5H73Q74 6.5 74 8V46Q74 48 72 48H8Q6 48 6 46V8Q6 6.5 8 6.5Z';

/** A small sewn flag, 80 x 54. */
export const flag = (code: string): Svg =>
  felt(CLOTH, OAT, {
    inside: FLAGS[code] ?? KITE,
    shade: 4,
    shadeStrength: 0.16,
    rim: 0,
    outline: 2.6,
    outlineColour: line('#8A6A6A'),
  }) + `<g opacity=".75">${stitch(SEAM, '#FFFFFF', 1.5, '4.5 3.5')}</g>`;
