/*
 * Puts a guitar on sprite -70, tilted by 24 degrees, and its carrying strap on sprite 70, the
 * number the bodice uses too. Only the strap depends on the measures and the cloth.
 */
import { dark, INK, light, line, OAT } from '../../base/colours.ts';
import { felt } from '../../base/felt.ts';
import { at, rule } from '../../base/svg.ts';
import { baldric, strap } from '../bags/straps.ts';
import { type Design, knob, sprite } from '../garment.ts';

const WOOD = '#C98F56';
const BODY =
  'M-22 -48C-36 -36 -24 -14 -28 -2C-46 16 -42 56 0 58C42 56 46 16 28 -2C24 -14 36 -36 22 -48C10 -56 -10 -56 -22 -48Z';

/**
 * Built once, when the module loads, as no measure or cloth enters it. Order matters: the body is
 * drawn after the neck and hides its lower end, and the strings come last to cross the sound hole
 * and reach the bridge.
 */
const instrument =
  strap('M0 -20V-130', dark(WOOD, 0.35), 11) +
  rule('M-4 -60h8M-4 -78h8M-4 -96h8M-4 -114h8', OAT, 2) +
  felt('M-11 -158H11L8 -126H-8Z', WOOD, { outline: 2.8, shade: 3 }) +
  knob(-13, -150, 3, OAT) +
  knob(13, -150, 3, OAT) +
  knob(-12, -138, 3, OAT) +
  knob(12, -138, 3, OAT) +
  felt(BODY, WOOD) +
  knob(0, -6, 13, light(INK, 0.05)) +
  rule('M-14 32H14', line(WOOD), 7) +
  rule('M-3 -50V30M3 -50V30', OAT, 1.4);

/** A guitar on the back. */
export const guitar: Design = (cut, { main }) => [
  sprite(-70, at(-62, -52, 1, instrument, -24)),
  sprite(70, baldric(cut, 'far', main)),
];
