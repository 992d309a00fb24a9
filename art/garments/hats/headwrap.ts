/*
 * Draws the wrap and its knot as one sprite. The folded cloth comes first and the ears and knot
 * follow, so the knot paints over the wrap. The cut is ignored: the outline is fixed, and only the
 * cloth changes the look.
 */
import { dark } from '../../base/colours.ts';
import { felt } from '../../base/felt.ts';
import { at, rule } from '../../base/svg.ts';
import { type Design, sprite } from '../garment.ts';

const WRAP =
  'M-112 -104C-132 -168 -96 -226 -30 -238C30 -249 112 -227 124 -168C128 -140 124 -118 116 -104C60 -146 -50 -146 -112 -104Z';
const FOLDS =
  'M-108 -116C-70 -168 -20 -185 20 -190M-116 -150C-80 -194 -30 -208 10 -206M118 -120C100 -159 70 -180 40 -190M122 -155C100 -194 70 -208 44 -208';
const EARS = 'M-10 6C-42 -44 -52 -76 -22 -78C2 -78 2 -44 2 -26C12 -56 38 -82 52 -64C64 -44 28 -14 12 4Z';
const KNOT = 'M-22 0C-16 -18 14 -20 22 -2C26 14 12 24 -2 24C-16 22 -26 12 -22 0Z';

/** A head wrap with a big knot in front. */
export const headwrap: Design = (_cut, cloth) => {
  // A cloth without a weave gets 'sprig', one that names a weave keeps it, and the caller's
  // `cloth` stays unchanged.
  const woven = { ...cloth, weave: cloth.weave ?? 'sprig' } as const;
  return [
    sprite(
      100,
      felt(WRAP, woven, { shade: 11, inside: rule(FOLDS, dark(cloth.main, 0.4), 3) }) +
        at(98, -164, 0.85, felt(EARS, woven, { shade: 7 }) + felt(KNOT, cloth.second, { shade: 5 }), 34),
    ),
  ];
};
