/*
 * Draws a puppet theatre as a single thick board with a stage painted on it. The scene is cut to
 * the stage opening, then curtains, a scalloped valance and a decorated panel are laid over it in
 * that order. All of these share the board's coordinates, 118 wide with its middle at 59 and
 * heights counted upward as negative values. A wooden ledge is added last in front.
 */
import { type Colour, dark, light } from '../../base/colours.ts';
import { at, ellipse, fill } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { cut } from '../joinery/boards.ts';
import { plank, shadow } from '../joinery/boxes.ts';
import { piece, seam, stroke, WOOD } from '../joinery/felt.ts';
import { SMALL_STAR } from '../joinery/flat.ts';
import { panel, rounded } from '../joinery/fronts.ts';
import { plush } from '../joinery/toys.ts';
import { clip } from './parts.ts';

/** The fox and the dragon play tonight. */
export const puppetTheatre: Furnishing = {
  cells: [3, 1],
  draw: ({ main, second, thread }) => {
    // The sleeve widens downward from the puppet's neck, and the head goes on after it to cover
    // the top edge.
    const hand = (x: number, colour: Colour, ears: 'cat' | 'bear', cloth: Colour) =>
      piece(`M${x - 9} -100L${x - 13} -84H${x + 13}L${x + 9} -100Z`, cloth, { shade: 2, outline: 1.6 }) +
      plush(x, -110, 0.66, colour, ears);
    // The crown is painted last and is centred on 75, the second puppet's x, so it has to move
    // with that puppet.
    const scene = clip(
      'M18 -86V-152Q60 -172 100 -152V-86Z',
      fill('M0 -104Q30 -124 62 -106T120 -108V-80H0Z', '#5B9C6A') +
        piece(ellipse(80, -140, 7), '#FDE9C6', { outline: 0 }) +
        hand(46, '#E8772E', 'cat', thread) +
        hand(75, '#7FB069', 'bear', second) +
        fill('M68 -124l4 -8l3 6l3 -6l4 8Z', '#E4573D'),
    );
    // Drawn once for the right side and mirrored around 59 with way = -1. The outer edge at 42
    // lands on 101 and 17, just past the stage opening's 100 and 18, so no bare strip shows.
    const drape = (way: 1 | -1) =>
      `<g transform="translate(59 0) scale(${way} 1)">${piece('M42 -160V-84H31Q24 -100 30 -118Q14 -132 2 -162Q24 -168 42 -160Z', second, { shade: 3, outline: 1.6 })}${stroke('M36 -156Q36 -130 36 -92M24 -158Q30 -136 33 -122', dark(second, 0.25), 1.5)}${piece(rounded(28, -121, 14, 6, 2), thread, { shade: 0, outline: 1.4 })}</g>`;
    // Six scallops of 15 walk back the 90 units from 104 to 14. It is painted after the curtains
    // to hide their tops.
    const valance =
      piece(`M14 -170Q59 -188 104 -170V-156${'q-7.5 9 -15 0'.repeat(6)}Z`, second, { shade: 2, outline: 1.6 }) +
      seam('M18 -165Q59 -181 100 -165', thread);
    const board =
      panel(14, -72, 90, 62, light(main, 0.16), { thread, radius: 10 }) +
      at(59, -41, 2, piece(SMALL_STAR, thread, { shade: 2, outline: 1.5 })) +
      at(30, -41, 1, piece(SMALL_STAR, second, { shade: 1, outline: 1.6 })) +
      at(88, -41, 1, piece(SMALL_STAR, second, { shade: 1, outline: 1.6 }));
    // The ledge covers the strip between the stage's lower edge at -86 and the panel's top at -72.
    return (
      shadow(0, 0.1, 3, 0.85) +
      plank(0, 0.2, 3, 0.7, 0, 0.16, dark(main, 0.15), { radius: 4, top: '' }) +
      cut(
        0.03,
        0.82,
        0.14,
        'M0 0V-162Q4 -178 22 -176Q36 -204 59 -204Q82 -204 96 -176Q114 -178 118 -162V0Z',
        0.55,
        main,
        {
          art:
            scene +
            drape(1) +
            drape(-1) +
            valance +
            board +
            at(59, -190, 1, piece(ellipse(0, 0, 7), thread, { shade: 1, outline: 1.6 })),
        },
      ) +
      plank(0.1, 0.8, 2.8, 0.18, 1.84, 2, WOOD, { radius: 4, top: '' })
    );
  },
};
