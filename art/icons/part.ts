import { POPPY } from '../base/colours.ts';
import { at, ellipse, rule } from '../base/svg.ts';
import { piece } from './felts.ts';
import { pals } from './pals.ts';

/** Two who are friends no longer. */
export const part =
  at(-2, 0, 0.9, pals) + piece(ellipse(49, 48, 13), POPPY, { shade: 3 }) + rule('M43 48h12', '#FFF', 4.5);
