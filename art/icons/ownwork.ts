import { POPPY } from '../base/colours.ts';
import { at } from '../base/svg.ts';
import { METAL, piece } from './felts.ts';
import { photo } from './pictures.ts';

/** A picture that somebody drew. */
export const ownwork =
  at(2, 4, 0.86, photo('#A9D9D2', '#5B9C6A')) +
  at(
    45,
    40,
    0.84,
    piece('M-6 -26H6V12L0 22L-6 12Z', POPPY, { shade: 3, outline: 2.6 }) +
      piece('M-6 12H6L0 22Z', '#F0CDA0', { shade: 1, outline: 2 }) +
      piece('M-6 -30H6V-21H-6Z', METAL, { shade: 1, outline: 2 }),
    38,
  );
