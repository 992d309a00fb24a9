/*
 * Builds the elephant's own felt pieces, the ears and the trunk, and hands them to `sitting`,
 * which makes the whole pet for the given age. Nothing here branches on age. In these SVG strings,
 * what comes later is painted over what comes before.
 */
import { dark, GOLD, line } from '../../base/colours.ts';
import { felt } from '../../base/felt.ts';
import { fill, rule } from '../../base/svg.ts';
import type { Kind } from '../kind.ts';
import { kerchief } from '../parts/neckwear.ts';
import { sitting } from '../parts/sitting.ts';

/** Pebble. */
export const elephant: Kind = {
  id: 6,
  voice: 'dog',
  draw(age) {
    const colour = '#9DB2C8';
    const pink = '#F2B9B4';
    const ear = (path: string) => felt(path, colour, { shade: 8 });
    // Each pink lining follows its own ear, so it lies on top of that ear's felt.
    const ears =
      ear('M-40 -226C-96 -256 -140 -214 -128 -160C-118 -124 -84 -112 -58 -134Z') +
      fill('M-54 -212C-90 -230 -118 -204 -110 -164C-102 -140 -82 -134 -64 -146Z', pink) +
      ear('M78 -226C132 -256 170 -214 160 -160C150 -124 118 -112 94 -134Z') +
      fill('M92 -212C122 -230 148 -204 142 -164C134 -140 116 -134 100 -146Z', pink);
    const trunk =
      felt(
        'M14 -172C12 -190 58 -190 56 -172C56 -138 58 -112 74 -108C84 -106 86 -122 94 -122C106 -122 110 -104 100 -92C86 -76 50 -78 34 -100C18 -122 14 -146 14 -172Z',
        colour,
        { shade: 8 },
      ) + rule('M22 -152q14 5 28 0M22 -134q14 5 28 0M27 -116q12 5 24 -2', dark(colour, 0.25), 3.6);
    // The ears are squeezed to 95% about x = 20, which stays put because 20 × 0.95 + 1 = 20. The
    // trunk stands in for the muzzle, which is switched off, and follows the kerchief in `wear` so
    // that it hangs over the cloth.
    return sitting(age, {
      colour,
      belly: '#C9D6E2',
      paw: '#C9D6E2',
      ears: { behind: `<g transform="translate(1 0) scale(.95 1)">${ears}</g>` },
      muzzle: 'none',
      tail: 'tuft',
      tip: '#6A7C94',
      top: 250,
      tall: 387,
      wear: kerchief(GOLD, 'zigzag') + trunk,
      over: rule('M64 -126q12 2 18 -8', line(colour), 3.8),
    });
  },
};
