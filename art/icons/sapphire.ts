/*
 * Draws a blue drop whose facet lines, and a translucent white facet on the left, are passed as
 * its inside.
 */
import { rule } from '../base/svg.ts';
import { piece } from './felts.ts';

export const sapphire = piece('M32 5C46 18 56 28 56 40C56 52 45 60 32 60C19 60 8 52 8 40C8 28 18 18 32 5Z', '#4A62D0', {
  inside:
    rule('M32 5L22 34L32 60L42 34ZM8 40L22 34H42L56 40', '#24348C', 2.6) +
    '<path d="M32 5L22 34L8 40C8 28 18 18 32 5Z" fill="#FFF" opacity=".38"/>',
});
