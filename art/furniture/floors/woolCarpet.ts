/*
 * Scatters short curved fibres over an 80 px tile of wool, 46 darker and 30 lighter, and adds two
 * small crosses.
 */
import { dark, light, mix } from '../../base/colours.ts';
import { dice } from '../../base/dice.ts';
import type { Furnishing } from '../furnishing.ts';
import { stroke } from '../joinery/felt.ts';
import { each, rectangle, times } from '../joinery/flat.ts';
import { calm, loop } from '../joinery/tiles.ts';

/** Wool carpet from wall to wall. */
export const woolCarpet: Furnishing = {
  cells: [2, 2],
  draw: ({ main, second }) => {
    const wool = calm(main, 0.34);
    const random = dice(3);
    // Fibres are 5 px wide, so one that starts at 78 runs to 83 and needs the loop. The dark ones
    // draw their numbers first; changing their count moves the light ones as well. Crosses at 20,
    // 20 and 60, 60 keep their diagonal spacing from tile to tile.
    return (
      rectangle(0, 0, 80, 80, wool) +
      loop(
        80,
        80,
        stroke(
          times(46, () => `M${Math.floor(random() * 80)} ${Math.floor(random() * 80)}q2 -3 5 -1`),
          dark(wool, 0.07),
          1.4,
        ) +
          stroke(
            times(30, () => `M${Math.floor(random() * 80)} ${Math.floor(random() * 80)}q2 -3 5 -1`),
            light(wool, 0.14),
            1.4,
          ),
      ) +
      each(
        [
          [20, 20],
          [60, 60],
        ],
        ([x, y]) => stroke(`M${x - 5} ${y}h10m-5 -5v10`, mix(wool, second, 0.45), 2.2),
      )
    );
  },
};
