/*
 * Draws a panda through `sitting`, with dark patches laid over a cream body; age changes nothing
 * here.
 */
import { LEAF } from '../../base/colours.ts';
import { fill } from '../../base/svg.ts';
import type { Kind } from '../kind.ts';
import { bow } from '../parts/neckwear.ts';
import { sitting } from '../parts/sitting.ts';

/** Sesame. */
export const panda: Kind = {
  id: 31,
  voice: 'dog',
  // Each eye patch turns about its own centre, 24 degrees one way and 24 the other, so both lean
  // in at the top and spread towards the cheeks.
  draw: (age) =>
    sitting(age, {
      colour: '#FFF9EC',
      belly: '#FFFFFF',
      ears: 'round',
      earColour: '#4A4458',
      innerEar: '#6A6278',
      leg: '#4A4458',
      paw: '#5C556C',
      tail: 'none',
      rim: '#FFF9EC',
      tall: 420,
      mask: '<g fill="#4A4458"><ellipse cx="-20" cy="-174" rx="30" ry="34" transform="rotate(24 -20 -174)"/><ellipse cx="82" cy="-174" rx="28" ry="33" transform="rotate(-24 82 -174)"/></g>',
      coat: fill('M-90 -140H80V-76C40 -92 -30 -92 -90 -72Z', '#4A4458'),
      wear: bow(LEAF),
    }),
};
