/*
 * Eyes with one iris colour and narrower rays than `lake`.
 */
import { eyes, iris } from '../../figure/eyes.ts';

export const rain = eyes(iris('#75859A', { rayWidth: 6, rayGaps: '1.5 4' }));
