import { type Colour, dark, light, line, POPPY } from '../base/colours.ts';
import { felt, stitch } from '../base/felt.ts';
import { at, rule, type Svg } from '../base/svg.ts';
import { tailorbirdInTheAir } from '../creatures/tailorbird.ts';
import { wing } from '../newcomers/diamondBirds.ts';

/** Kivo on the wing; the box holds one picture of his stroke. */
export const KIVO = { width: 160, height: 150 };

const WINGS = '#3F9B98';
/** The wings stay clear of his face. */
const STROKE = [-46, -32, -18, -6];

const flying = (turn: number): Svg =>
  `<g transform="rotate(16 0 -100)">${at(20, -93, 1.7, wing(dark(WINGS, 0.3), 52 + turn, 0))}${tailorbirdInTheAir}${at(-16, -65, 1.7, wing(WINGS, turn, 0))}</g>`;

export const kivoStroke: Svg = STROKE.map((turn, i) => at(78 + i * KIVO.width, 128, 0.46, flying(turn))).join('');

/** What he pulls, with the two threads that hold it. */
export const BANNER = { width: 320, height: 92 };

export function banner(colour: Colour): Svg {
  const cloth = 'M6 20Q66 10 136 18T268 18V76Q206 86 136 80T6 82L26 51Z';
  return (
    rule('M266 24Q300 14 318 32M266 70Q300 66 318 40', line(POPPY), 3.4) +
    felt(cloth, colour, { shade: 6 }) +
    stitch('M30 25Q76 18 136 25T260 25M30 74Q76 81 136 73T260 70', light(colour, 0.6))
  );
}
