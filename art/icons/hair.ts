/*
 * Draws a chestnut head of hair as one closed felt shape, with a lightened strand stitched over
 * its upper left.
 */
import { light } from '../base/colours.ts';
import { stitch } from '../base/felt.ts';
import { piece } from './felts.ts';

const CHESTNUT = '#8E3B2E';

export const hair =
  piece(
    'M8 56C2 30 8 6 32 6C56 6 62 30 56 56C48 60 44 54 46 44C46 34 44 28 40 24C34 30 24 30 18 30C16 38 20 50 18 56C14 60 10 60 8 56Z',
    CHESTNUT,
  ) + stitch('M16 24C18 16 26 13 34 13', light(CHESTNUT, 0.5), 2.4);
