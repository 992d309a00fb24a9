import { POPPY } from '../base/colours.ts';
import { at, type Svg } from '../base/svg.ts';
import { piece } from '../icons/felts.ts';

/** A label at the lower right that says how many more there are. */
export const plus = (count: number): Svg =>
  at(
    46,
    48,
    1,
    piece('M-17 -10H15Q18 -10 18 -7V8Q18 11 15 11H-17Q-19 11 -19 8V-7Q-19 -10 -17 -10Z', POPPY, {
      shade: 3,
      outline: 2.2,
    }) +
      `<text y="6.5" text-anchor="middle" font-family="Baloo 2" font-weight="800" font-size="18" fill="#FFF">+${count}</text>`,
  );
