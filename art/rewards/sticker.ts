import { OAT, SEAM } from '../base/colours.ts';
import { at } from '../base/svg.ts';
import { heart } from '../icons/heart.ts';
import { piece } from '../icons/felts.ts';

/** A stick-on tattoo whose corner comes off. */
export const sticker =
  piece('M8 8H56V40L40 56H8Z', OAT) +
  piece('M56 40H42Q40 40 40 42V56Z', SEAM, { shade: 2, outline: 2.6 }) +
  at(13, 13, 0.5, heart);
