/*
 * Draws a tiny mouse door with its tenant in the opening, a lantern on a bracket and a heart
 * above. The string is built from back to front: frame, dark opening, glow, mouse, then the open
 * door leaf, which starts at x 31 and so stands before the mouse's side.
 */
import { INK, line } from '../../base/colours.ts';
import { at, ellipse, fill } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { GOLD, piece, stroke, WOOD } from '../joinery/felt.ts';
import { dot, HEART } from '../joinery/flat.ts';
import { rounded } from '../joinery/fronts.ts';
import { hang, raised } from '../joinery/wall.ts';
import { arch } from './parts.ts';

/** Who lives here is out shopping for cheese, or just back. */
export const mouseDoor: Furnishing = {
  cells: [1, 2],
  draw: ({ main, second, thread }) => {
    // A fixed colour, so the mouse does not change with the palette; its whiskers take their tone
    // from it.
    const fur = '#B9A9B8';
    // Opening and glow share their sides and their foot at y 89 (50 + 39 and 60 + 29), so the glow
    // begins ten units lower and the top stays dark. The lantern's halo is added before its body
    // so that it shines from behind.
    return hang(
      raised(arch(5, 44, 32, 43, 15), 2, WOOD, { shade: 2 }) +
        fill(arch(7, 50, 24, 39, 12), '#4A3A4E') +
        fill(arch(7, 60, 24, 29, 12), '#FFD98A', 0.35) +
        piece(ellipse(14, 66, 5), fur, { shade: 1, outline: 1.4 }) +
        piece(ellipse(25, 66, 5), fur, { shade: 1, outline: 1.4 }) +
        piece('M11 89C9 74 13 68 19.5 68C26 68 30 74 28 89Z', fur, { shade: 2, outline: 1.4 }) +
        dot(16.5, 76, 1.4, INK) +
        dot(22.5, 76, 1.4, INK) +
        dot(19.5, 80, 1.5, '#E4573D') +
        stroke('M13 80h-4M26 80h4', line(fur), 0.9) +
        piece('M31 89V60C35 58 38 58 38 62V86Z', main, { shade: 1.5, outline: 1.4 }) +
        dot(34, 76, 1.4, GOLD) +
        stroke('M14 20H28V25', line(WOOD), 2.2) +
        dot(28, 31, 9, 'rgba(255,233,168,.6)') +
        piece(rounded(24, 25, 8, 11, 2), '#FFD98A', { shade: 1, outline: 1.3 }) +
        fill('M23 26L28 21L33 26Z', line(thread)) +
        at(12, 36, 0.5, piece(HEART, second, { shade: 1, outline: 2.4 })),
    );
  },
};
