/*
 * Draws one loop shape twice: the darker one, lower and narrower, comes first, and the main one
 * overlaps it.
 */
import { type Colour, dark } from '../../base/colours.ts';
import { felt } from '../../base/felt.ts';
import { type Design, sprite } from '../garment.ts';

/** Two warm loops around the neck. */
export const snood: Design = (cut, { main }) => {
  const top = -cut.trunk;
  // `y` lowers the loop and `width` is half its top: a width of 39 puts the corners at x -39 and
  // 39.
  const loop = (y: number, width: number, colour: Colour) =>
    felt(
      `M${-width} ${top + y - 25}C${-width - 8} ${top + y + 2} ${6 - width} ${top + y + 16} 2 ${top + y + 17}` +
        `C${width - 6} ${top + y + 16} ${width + 10} ${top + y} ${width} ${top + y - 23}C20 ${top + y - 4} -20 ${top + y - 4} ${-width} ${top + y - 25}Z`,
      { main: colour, second: dark(colour, 0.3), weave: 'knit' },
      { shade: 7 },
    );
  return [sprite(70, loop(32, 36, dark(main, 0.1)) + loop(16, 39, main))];
};
