/*
 * Draws a blue speech bubble with a white question mark, which its text anchor centres on x 32.
 */
import { BLUE } from '../base/colours.ts';
import { piece } from './felts.ts';

export const help =
  piece('M12 6H52Q60 6 60 14V40Q60 48 52 48H34L20 61L22 48H12Q4 48 4 40V14Q4 6 12 6Z', BLUE) +
  '<text x="32" y="40" text-anchor="middle" font-family="Baloo 2" font-weight="800" font-size="38" fill="#FFF">?</text>';
