/*
 * Draws a fox in an oval gold frame as SVG markup for the wall. The frame and its ring of beads
 * come first, then an oval background that carries the whole sitter inside it. The sitter is
 * layered too: coat, collar, face, eyeglass and hat.
 */
import { INK, light, line, mix } from '../../base/colours.ts';
import { ellipse, fill } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { CREAM, GOLD, piece, stroke } from '../joinery/felt.ts';
import { dot, times } from '../joinery/flat.ts';
import { hang, raised } from '../joinery/wall.ts';
import { small } from './parts.ts';

/** Great-grandfather, on the fox's side. */
export const foxPortrait: Furnishing = {
  cells: [2, 3],
  draw: ({ main, second, thread }) => {
    const fox = '#DE7A3E';
    // Eyes and nose take a line tone derived from the fur, so they follow a change of the fur
    // colour.
    const ink = line(fox);
    // The frame at 41, 66 is raised by 4, so the picture is centred on 37, 70. The sitter is
    // passed as inside because the coat runs down to 122, past the oval's end at 70 + 42 = 112. A
    // cream second colour gives way to thread for the coat.
    return hang(
      raised(ellipse(41, 66, 35, 52), 4, GOLD, { shade: 5 }) +
        times(16, (i) => {
          // Sixteen beads follow an ellipse of 31 by 48, about midway between the picture's 26 by
          // 42 and the frame's 35 by 52.
          const t = (i / 16) * 2 * Math.PI;
          return dot(37 + 31 * Math.cos(t), 70 + 48 * Math.sin(t), 1.7, light(GOLD, 0.6));
        }) +
        piece(ellipse(37, 70, 26, 42), mix(main, '#2F2B5E', 0.25), {
          shade: 0,
          outline: 1.6,
          inside:
            piece('M8 122C10 98 24 92 37 92C50 92 64 98 66 122Z', second === CREAM ? thread : second, small) +
            piece('M18 96Q24 86 37 88Q50 86 56 96L50 104L44 99L37 106L30 99L24 104Z', '#FFFDF6', small) +
            piece('M17 46L27 54H47L57 46L56 72C52 84 44 90 37 90C30 90 22 84 18 72Z', fox, small) +
            fill('M18 72C28 70 34 78 37 90C30 90 22 84 18 72ZM56 72C46 70 40 78 37 90C44 90 52 84 56 72Z', CREAM) +
            dot(29, 69, 2.2, ink) +
            dot(45, 69, 2.2, ink) +
            dot(37, 87, 2.8, ink) +
            stroke(ellipse(45, 69, 6), GOLD, 1.6) +
            stroke('M50 73Q56 86 52 100', GOLD, 1.2) +
            piece('M26 54L28 34H47L49 54Z', INK, small) +
            stroke('M21 54H54', line(INK), 5) +
            stroke('M21 54H54', '#4A4264', 2.6) +
            stroke('M28 49H48', thread, 3),
        }),
    );
  },
};
