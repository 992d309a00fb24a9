/*
 * Builds the hat in one front sprite, from the flaps up to the pompom. The flaps are drawn once
 * around their own origin and placed twice, the right one mirrored. They come before the crown,
 * which hides their upper ends.
 */
import { dark, line } from '../../base/colours.ts';
import { cord, felt, stitch } from '../../base/felt.ts';
import { at, fill, mirrored, rule } from '../../base/svg.ts';
import { type Design, type GarmentCloth, sprite } from '../garment.ts';
import { pompom } from './pompom.ts';

const CROWN = 'M-120 -112C-128 -190 -68 -237 4 -237C78 -237 132 -186 126 -112C60 -142 -56 -142 -120 -112Z';
/**
 * The same two curves bound the belt, so an edit here has to be made there as well.
 */
const EDGES = 'M-140 -192Q6 -224 140 -192M-140 -158Q6 -192 140 -158';
/**
 * Ten teeth of 26 units run from x -130 to 130, between y -180 and -192.
 */
const ZIGZAG = `M-130 -180${'l13 -12l13 12'.repeat(10)}`;

/** An ear flap that hangs from (0, -34), with a cord and a tassel. */
const flap = ({ main, second, thread }: GarmentCloth) =>
  cord('M0 58V92', second, 5, 9) +
  felt('M-10 88H10L13 116L4 110L0 118L-5 110L-13 116Z', thread, { outline: 2.8, shade: 3 }) +
  felt(
    'M-22 -34C-28 6 -20 48 0 62C18 48 24 6 22 -34Z',
    { main, second: dark(main, 0.3), weave: 'knit' },
    { shade: 6 },
  ) +
  stitch('M-15 -20C-18 8 -12 36 0 48C11 36 15 8 14 -20', thread, 2.4);

/** A mountain hat with ear flaps. */
export const earflaps: Design = (_cut, cloth) => {
  const { main, second, thread } = cloth;
  // The lower curve runs backwards, from right to left, to close the belt into one shape.
  const belt = fill('M-140 -192Q6 -224 140 -192V-158Q6 -192 -140 -158Z', second);
  return [
    sprite(
      100,
      at(-100, -96, 1, flap(cloth)) +
        at(112, -96, 1, mirrored(flap(cloth))) +
        felt(CROWN, main, { shade: 10, inside: belt + rule(ZIGZAG, thread, 5) + rule(EDGES, line(second), 2.6) }) +
        rule('M-112 -120C-50 -146 56 -146 118 -120', thread, 5) +
        pompom(8, -204, thread),
    ),
  ];
};
