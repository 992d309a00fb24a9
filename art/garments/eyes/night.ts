/*
 * Eyes in `INK`, with `SOFT` as the `heart` of the iris.
 */
import { INK, SOFT } from '../../base/colours.ts';
import { eyes, iris } from '../../figure/eyes.ts';

export const night = eyes(iris(INK, { heart: SOFT, rayWidth: 5, rayGaps: '1.5 6' }));
