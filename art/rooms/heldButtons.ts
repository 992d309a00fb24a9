import { dark, GOLD, INK, line, POPPY } from '../base/colours.ts';
import { stitch } from '../base/felt.ts';
import { at, ellipse, fill, rule, type Svg } from '../base/svg.ts';

/** Each is shown at half its size. */
export const HELD_BUTTON = { width: 122, height: 120 };

const TURN = 'M13 -4A13.5 13.5 0 1 0 9 10M14 -15V-3H2';
const TAKE_AWAY = 'M-9 -9L9 9M9 -9L-9 9';

/** A sewn-on button; the sign is white on poppy and ink on gold. */
const button = (colour: string, sign: string, signColour: string): Svg =>
  fill(ellipse(1, 5, 27), `${INK}40`) +
  fill(ellipse(0, 3.5, 26), dark(colour, 0.45)) +
  fill(ellipse(0, 0, 26), colour) +
  rule(ellipse(0, 0, 26), line(colour), 2.6) +
  stitch(ellipse(0, 0, 20.5), '#FFFBE8', 1.6, '5 4') +
  rule(sign, signColour, 5);

/** Side by side: turn, and take away. */
export const heldButtons: Svg =
  at(64, 58, 2, button(GOLD, TURN, INK)) + at(HELD_BUTTON.width + 64, 58, 2, button(POPPY, TAKE_AWAY, '#FFF'));
