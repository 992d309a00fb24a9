import { BLUE, type Colour, GOLD, INK, LEAF, light, line, OAT, PLUM, POPPY, TEAL } from '../base/colours.ts';
import { felt, stitch } from '../base/felt.ts';
import { at, ellipse, fill, rule, type Svg } from '../base/svg.ts';
import { gift } from '../icons/gift.ts';

const ARCH = 'M8 116V42C8 -10 112 -10 112 42V116Z';
const COLOURS: Colour[] = [POPPY, TEAL, GOLD, PLUM, BLUE, LEAF];

/** The closed door of a day. 120 x 120, as large as what can be pressed there. */
export function closedDoor(day: number): Svg {
  const colour = COLOURS[(day - 1) % COLOURS.length] ?? POPPY;
  return (
    felt(ARCH, colour, { shade: 10, outline: 4 }) +
    stitch('M19 106V44C19 8 101 8 101 44V106Z', light(colour, 0.6), 3, '9 7') +
    fill(ellipse(92, 72, 8.5), line(colour)) +
    fill(ellipse(92, 72, 5.5), OAT) +
    `<text x="56" y="84" text-anchor="middle" font-family="Baloo 2" font-weight="800" font-size="54" fill="${colour === GOLD ? INK : '#fff'}">${day}</text>`
  );
}

/** A door that was opened: it covers the closed one whole, whatever its colour. 120 x 120. */
export const openDoor: Svg =
  felt(ARCH, '#FFE9B0', { shade: 9, outline: 4, outlineColour: line(GOLD) }) +
  at(38, 34, 1.08, gift) +
  felt('M8 116V42C8 22 12 14 17 8L36 30V119Z', GOLD, { shade: 7, outline: 4 }) +
  at(97, 97, 1, felt(ellipse(0, 0, 21), LEAF, { shade: 4, outline: 3 }) + rule('M-10 0L-2 8L11 -8', '#fff', 7));
