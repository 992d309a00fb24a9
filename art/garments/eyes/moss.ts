/*
 * Eyes with one iris colour and rays set by width and gaps.
 */
import { eyes, iris } from '../../figure/eyes.ts';

export const moss = eyes(iris('#3E7A5A', { rayWidth: 7, rayGaps: '3 4' }));
