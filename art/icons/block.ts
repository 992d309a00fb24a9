/*
 * Lays a white bar across a felt disc, as on a no-entry sign.
 */
import { POPPY } from '../base/colours.ts';
import { ellipse, rule } from '../base/svg.ts';
import { piece } from './felts.ts';

export const block = piece(ellipse(32, 32, 28), POPPY, { shade: 6 }) + rule('M18 32H46', '#FFF', 10);
