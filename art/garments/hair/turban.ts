/*
 * Wraps the head in the main cloth over a small band in the second colour, with a darkened shape
 * behind. Within the front sprite a plain strip comes first, then the inner band, then the wrap,
 * whose lower edge covers the upper edges of both.
 */
import { dark } from '../../base/colours.ts';
import { felt } from '../../base/felt.ts';
import { fill, rule } from '../../base/svg.ts';
import { type Design, sprite } from '../garment.ts';
import { back } from './locks.ts';

const BEHIND = 'M-100 -60C-118 -110 -100 -190 6 -196C100 -190 120 -110 104 -56C60 -20 -60 -20 -100 -60Z';
const WRAP =
  'M-108 -84C-126 -140 -112 -208 -50 -224C-20 -232 36 -232 60 -220C110 -202 126 -142 114 -92C100 -120 60 -142 14 -160C-30 -142 -80 -122 -96 -68C-102 -70 -106 -76 -108 -84Z';
/**
 * Folds fan out from near the middle, three to the right and four to the left.
 */
const FOLDS =
  'M14 -162C50 -172 92 -156 118 -118M10 -176C50 -192 98 -178 122 -144M2 -192C46 -212 90 -204 112 -178M14 -162C-30 -164 -86 -140 -108 -96M16 -178C-30 -186 -90 -166 -114 -126M18 -194C-24 -208 -80 -196 -106 -160M16 -212C-10 -222 -50 -216 -76 -198';
/**
 * Its peak at (14, -162) meets the peak of the wrap's lower edge at (14, -160). Raise one without
 * the other and the strip behind shows.
 */
const INNER_BAND =
  'M-66 -122C-40 -144 -10 -154 14 -162C40 -154 68 -142 88 -124C60 -136 36 -140 14 -140C-12 -142 -40 -136 -66 -122Z';

/** A turban in crossed folds, with a small inner band over the forehead. */
export const turban: Design = (_cut, cloth) => [
  back(BEHIND, dark(cloth.main, 0.1)),
  sprite(
    100,
    fill('M-72 -118L14 -164L88 -124L76 -140L14 -174L-60 -140Z', cloth.second) +
      felt(INNER_BAND, cloth.second, { outline: 2.8, shade: 3 }) +
      felt(WRAP, cloth, { outline: 3.3, inside: rule(FOLDS, dark(cloth.main, 0.4), 3) }),
  ),
];
