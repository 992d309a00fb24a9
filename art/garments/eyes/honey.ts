/*
 * Eyes whose iris has a separate `heart` colour and broad rays.
 */
import { eyes, iris } from '../../figure/eyes.ts';

export const honey = eyes(iris('#A9752C', { heart: '#8FA05A', rayWidth: 8, rayGaps: '4 5' }));
