/*
 * Draws a seahorse floating in a bubble. The animal is made in two parts around its own origin,
 * then scaled by age and placed within a bubble of fixed size, so the height is the same at each
 * age. Bubble fill and dashes lie behind the animal; highlights, outline and shine lie in front.
 */
import { line, PLUM } from '../../base/colours.ts';
import { cord, felt, stitch } from '../../base/felt.ts';
import { at, fill, rule } from '../../base/svg.ts';
import type { Kind } from '../kind.ts';
import { eye } from '../parts/faces.ts';
import { byAge, grown } from '../parts/growth.ts';
import { faint, spots, THREAD } from '../parts/pieces.ts';
import { shine } from './shine.ts';

/** Noodle. */
export const seahorse: Kind = {
  id: 10,
  voice: 'rodent',
  flies: true,
  draw(age) {
    const colour = '#F6A5B4';
    const gold = '#F7CE5B';
    const size = byAge(age, 0.78, 0.9, 1);
    // The curled tail and the back fin come first, so the body covers the ends where they join it.
    const horse =
      cord('M-12 20C-20 62 -2 104 30 98C52 92 48 62 28 64C16 66 16 80 26 82', colour, 15, 21) +
      felt('M-36 -14C-70 -22 -80 12 -54 26C-44 22 -36 14 -30 8Z', gold, { shade: 5 }) +
      stitch('M-42 -6C-58 -6 -62 8 -52 16', THREAD, 2.4) +
      felt('M-42 -20C-36 -50 30 -50 28 -14C26 22 10 40 -4 42C-26 34 -46 10 -42 -20Z', colour, {
        shade: 7,
        inside:
          fill('M4 -40C30 -30 30 20 4 44C-2 10 -4 -20 4 -40Z', '#FFE1D0') +
          rule('M2 -18H26M0 -4H26M0 10H20', '#E58A9C', 3.2),
      });
    // The crown precedes the head, which hides its base. Eye sizes fall with age but are scaled
    // along with the animal: 16 at 0.78 gives about 12.5 for a baby, close to the adult's 13.
    const top =
      felt(
        'M-40 -92C-58 -104 -54 -122 -40 -122C-38 -138 -18 -142 -12 -130C-4 -142 14 -138 14 -124C28 -126 32 -110 22 -100Z',
        gold,
        { shade: 5 },
      ) +
      felt(
        'M-54 -66C-56 -100 -26 -114 2 -112C40 -110 58 -88 56 -66C78 -70 92 -66 92 -54C92 -42 74 -40 52 -42C38 -26 18 -22 -2 -22C-32 -24 -52 -40 -54 -66Z',
        colour,
        { shade: 8 },
      ) +
      spots('#C9586E', [84, -57, 3, 4]) +
      eye(-16, -68, byAge(age, 16, 14.5, 13), PLUM) +
      eye(36, -68, byAge(age, 15, 13.5, 12.4), PLUM) +
      rule('M6 -44Q14 -36 24 -42', '#9A3F5A', 4) +
      faint('M-40 -44l5 -9M-31 -42l5 -9', '#E0484F', 4.4, 0.6);
    // The circle spans -272 to -4, so with half its stroke it stays under the top of 276 and just
    // clear of the ground.
    return grown(
      age,
      276,
      '<circle cx="0" cy="-138" r="134" fill="#CDEFF2" opacity=".75"/>' +
        '<circle cx="0" cy="-138" r="124" fill="none" stroke="#fff" stroke-width="2.6" stroke-dasharray="8 7"/>' +
        at(-4, -124, size, horse + top) +
        spots('#F4FDFD', [76, -76, 9], [90, -98, 6], [66, -56, 5]) +
        `<circle cx="0" cy="-138" r="134" fill="none" stroke="${line('#7FC8D4')}" stroke-width="4"/>` +
        shine(-34, -150, 1.1),
      385,
    );
  },
};
