import { OAT, POPPY } from '../base/colours.ts';
import { ellipse, type Svg } from '../base/svg.ts';
import { piece } from '../icons/felts.ts';

const GLASS = '#A9D9D2';

/** A small school on the grid of icons; it stands on y 58. */
export const school: Svg =
  piece('M6 26H58V58H6Z', '#F7D08A') +
  piece('M32 4L54 24H10Z', POPPY, { shade: 4 }) +
  piece('M26 40H38V58H26Z', '#6B4A3A', { shade: 2, outline: 2.4 }) +
  piece('M11 32H21V42H11ZM43 32H53V42H43Z', GLASS, { shade: 1, outline: 2.4 }) +
  piece(ellipse(32, 17, 5), OAT, { shade: 1, outline: 2.2 });
