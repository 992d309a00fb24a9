import { line, OAT, POPPY, TEAL } from '../base/colours.ts';
import { stitch } from '../base/felt.ts';
import { ellipse } from '../base/svg.ts';
import { piece } from '../icons/felts.ts';

/** A document with a seal. */
export const terms =
  piece('M12 7H45L53 15V58H12Z', OAT) +
  piece('M45 7V15H53Z', '#E4D0A8', { shade: 1, outline: 2.4 }) +
  stitch('M19 20H44M19 28H46M19 36H40', TEAL, 2.6, '6 4.5') +
  `<path d="M34 52L29 62L36 59L41 63L42 52Z" fill="${TEAL}" stroke="${line(TEAL)}" stroke-width="2.2" stroke-linejoin="round"/>` +
  piece(ellipse(38, 47, 9), POPPY, { shade: 3, outline: 2.4 });
