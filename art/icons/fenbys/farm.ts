/*
 * Builds a sheep without beast, because the fleece must lie between the ears and the face. The
 * eyes are mirrored pupil and all: 25 becomes 39, so both pupils sit half a unit towards the nose.
 */
import { INK, OAT } from '../../base/colours.ts';
import { ellipse, fill, rule } from '../../base/svg.ts';
import { piece } from '../felts.ts';
import { pair } from './head.ts';

const FACE = '#6B4A3A';

/** A sheep. */
export const farm =
  pair(piece('M16 32C4 26 1 34 3 39C8 44 14 42 17 38Z', FACE, { shade: 2 })) +
  piece('M12 26C4 16 16 6 23 11C28 2 41 4 42 11C51 7 60 17 52 26C56 34 46 38 32 36C18 38 8 34 12 26Z', OAT) +
  piece('M32 22C46 22 50 32 47 44C45 54 40 60 32 60C24 60 19 54 17 44C14 32 18 22 32 22Z', FACE, { shade: 4 }) +
  pair(fill(ellipse(24.5, 36, 5), OAT) + fill(ellipse(25, 36.5, 2.8), INK)) +
  rule('M27 49Q32 54 37 49', OAT, 2.6);
