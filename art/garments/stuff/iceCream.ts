/*
 * Builds a cone, three scoops in the cloth's colours and a cherry, and hands the drawing to
 * `held`, which places and tilts it in the hand.
 */
import { type Colour, dark, GOLD, LINEN, mix, OAT, POPPY } from '../../base/colours.ts';
import { felt } from '../../base/felt.ts';
import { ellipse, rule } from '../../base/svg.ts';
import { type Design, knob } from '../garment.ts';
import { held } from './held.ts';

const WAFER = mix(GOLD, LINEN, 0.3);

/** Three scoops and a cherry. */
export const iceCream: Design = (_cut, { main, second, thread }) => {
  // Scoops are painted after the cone and overlap its rim at y -30: the left one, centred at -42
  // with radius 15, reaches down to -27.
  const scoop = (x: number, y: number, colour: Colour) => felt(ellipse(x, y, 15), colour, { shade: 5 });
  const lattice = rule('M-14 -24L8 6M-4 -30L10 -10M14 -24L-8 6M4 -30L-10 -10', dark(WAFER, 0.25), 1.8);
  return held(
    felt('M-14 -30H14L2 8H-2Z', WAFER, { shade: 4, inside: lattice }) +
      scoop(-8, -42, main) +
      scoop(9, -44, second) +
      scoop(0, -60, thread) +
      rule('M-6 -64l4 -3M4 -58l4 2M-12 -44l3 -4M12 -48l4 3', OAT, 3) +
      knob(3, -77, 5, POPPY),
  );
};
