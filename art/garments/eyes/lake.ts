/*
 * Eyes that share the ray width of `moss`, not its gaps.
 */
import { eyes, iris } from '../../figure/eyes.ts';

export const lake = eyes(iris('#3B6FA8', { rayWidth: 7, rayGaps: '2 3' }));
