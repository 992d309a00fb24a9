/*
 * Draws a mouse around its own origin, then sets it on sprite 70 near the top of the trunk. Only
 * its scarf takes the cloth's main colour.
 */
import { INK, line, mix, POPPY, SOFT } from '../../base/colours.ts';
import { felt } from '../../base/felt.ts';
import { at, ellipse, fill, rule } from '../../base/svg.ts';
import { type Design, knob, sprite } from '../garment.ts';

const FUR = mix(SOFT, '#FFFFFF', 0.6);
const PINK = '#EBC7C0';
/**
 * Stroked twice, 5.5 wide in the line colour and then 2.8 in pink, which leaves an outline of 1.35
 * on either side.
 */
const TAIL = 'M10 12C26 16 30 4 24 -2';

/** A small friend who lives in the collar. */
export const shoulderMouse: Design = (cut, { main }) => {
  const mouse =
    rule(TAIL, line(FUR), 5.5) +
    rule(TAIL, PINK, 2.8) +
    felt('M-14 14C-18 -4 -8 -14 2 -14C14 -14 18 0 14 14Z', FUR, { outline: 2.8, shade: 4 }) +
    felt(ellipse(-10, -15, 7.5), FUR, { outline: 2.6, shade: 2 }) +
    felt(ellipse(9, -16, 7.5), FUR, { outline: 2.6, shade: 2 }) +
    fill(ellipse(-10, -15, 3.6) + ellipse(9, -16, 3.6), PINK) +
    fill(ellipse(-5, -4, 2.3) + ellipse(6, -4, 2.3), INK) +
    knob(0, 2, 2.4, POPPY) +
    felt('M-15 8Q0 14 15 8V16Q0 21 -15 16Z', main, { outline: 2.4, shade: 2 });
  // The trunk's top lies at `-cut.trunk`, so the mouse sits 22 below it on short and tall figures
  // alike.
  return [sprite(70, at(33, 22 - cut.trunk, 1.05, mouse))];
};
