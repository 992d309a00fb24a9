import { POPPY } from '../base/colours.ts';
import { at } from '../base/svg.ts';
import { piece } from './felts.ts';
import { lock } from './lock.ts';

/** A house that keeps its secrets. */
export const secret =
  piece('M32 6L60 31L53 36H11L4 31Z', POPPY, { shade: 4 }) +
  piece('M12 33H52V58H12Z', '#F7D08A') +
  piece('M17 42H27V58H17Z', '#6B4A3A', { shade: 2, outline: 2.4 }) +
  at(26, 27, 0.58, lock);
