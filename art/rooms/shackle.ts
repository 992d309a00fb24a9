import { line } from '../base/colours.ts';
import { rule } from '../base/svg.ts';
import type { Picture } from '../picture.ts';

const STEEL = '#D5DAE6';
/** The dialog in which a PIN code is written hangs from it, and covers its feet. */
const SIZE = { width: 186, height: 132 };

/** The bow of a padlock. While a code is chosen it stands open: one leg is out. */
export function shackle(isOpen: boolean): Picture {
  const top = isOpen ? 79 : 94;
  const bow = `M17 132V${top}A76 61 0 0 1 169 ${top}${isOpen ? '' : 'V132'}`;
  const art =
    rule(bow, line(STEEL), 34) + rule(bow, STEEL, 29) + `<g transform="translate(-6 -5)">${rule(bow, '#FFF', 4)}</g>`;
  return { ...SIZE, draw: () => art };
}
