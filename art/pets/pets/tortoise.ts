/*
 * Draws one kind of pet on the shared sitting body, with a domed shell handed over as its back.
 * The shell is one felt piece with five patches inside it and a line of stitches on top.
 */
import type { Weave } from '../../base/cloths.ts';
import { type Colour, light } from '../../base/colours.ts';
import { felt, stitch } from '../../base/felt.ts';
import type { Kind } from '../kind.ts';
import { bow } from '../parts/neckwear.ts';
import { THREAD } from '../parts/pieces.ts';
import { sitting } from '../parts/sitting.ts';

/** Lentil. */
export const tortoise: Kind = {
  id: 52,
  voice: 'rodent',
  draw(age) {
    const shell = 'M-20 -8C-112 4 -146 -60 -122 -112C-100 -154 -40 -160 0 -130Z';
    // A patch takes its second colour from its main one, lightened by 0.4. Neighbours repeat the
    // same corners: -92 -96 and -98 -68 each occur in three patches, so a corner that moves must
    // move in all of them, or a gap opens.
    const tile = (path: string, colour: Colour, weave?: Weave) =>
      felt(path, { main: colour, second: light(colour, 0.4), weave }, { shade: 3, outline: 2.6 });
    return sitting(age, {
      colour: '#9CC46C',
      belly: '#F3E9A8',
      paw: '#86AE58',
      eyeSize: 13.5,
      ears: 'none',
      head: 'wide',
      muzzle: 'plain',
      wear: bow('#E4573D'),
      back:
        felt(shell, '#B87A3E', {
          shade: 11,
          inside:
            tile('M-92 -96L-60 -112L-34 -92L-40 -60L-74 -50L-98 -68Z', '#E9A24A', 'gingham') +
            tile('M-92 -96L-98 -68L-130 -58L-140 -100L-112 -126Z', '#D9713F') +
            tile('M-60 -112L-92 -96L-108 -124L-60 -160L-40 -140Z', '#F2C15C', 'dots') +
            tile('M-98 -68L-74 -50L-76 -16L-110 -8L-136 -54Z', '#F2C15C', 'dots') +
            tile('M-74 -50L-40 -60L-20 -20L-76 -12Z', '#D9713F'),
        }) + stitch('M-30 -14C-104 -2 -132 -60 -112 -108C-96 -138 -50 -146 -20 -130', THREAD, 2.8, '7 6'),
    });
  },
};
