/*
 * Draws a goldfish in a glass bowl, layer by layer from back to front. Only the fish is scaled by
 * age, with eyes set by its face; bowl, weed, stones and total height stay the same. The layers
 * are joined in one call to grown, and their order is what puts the fish inside the glass.
 */
import { line } from '../../base/colours.ts';
import { cord, felt, stitch } from '../../base/felt.ts';
import { at, ellipse, fill, rule } from '../../base/svg.ts';
import type { Kind } from '../kind.ts';
import { smallFace } from '../parts/faces.ts';
import { byAge, grown } from '../parts/growth.ts';
import { spots, THREAD } from '../parts/pieces.ts';
import { shine } from './shine.ts';

/** Quince. */
export const goldfish: Kind = {
  id: 29,
  voice: 'rodent',
  draw(age) {
    const colour = '#F28C38';
    const size = byAge(age, 0.66, 0.85, 1);
    const fin = '#F7B64A';
    // Used twice, as a fill behind the fish and as an outline in front of it. The path is left
    // open: a fill closes it by itself, while the stroke leaves a gap from -62 to 62 that the felt
    // rim covers.
    const bowl = 'M-62 -232C-140 -200 -160 -90 -92 -8H92C160 -90 140 -200 62 -232Z';
    // Tail and back fin come before the body, which hides their roots; the side fin comes last and
    // lies on it.
    const fish =
      felt('M-56 -4C-92 -50 -122 -44 -116 -14C-122 4 -122 18 -112 34C-92 40 -70 24 -54 12Z', fin, { shade: 6 }) +
      stitch('M-66 0C-84 -18 -98 -26 -106 -24M-68 8C-84 8 -96 12 -104 22', THREAD, 2.6) +
      felt('M-26 -46C-16 -82 24 -86 38 -60L30 -44Z', fin, { shade: 5 }) +
      felt('M-68 4C-56 -42 -14 -62 26 -56C68 -50 88 -22 84 8C78 44 42 60 6 56C-30 54 -58 36 -68 4Z', colour, {
        shade: 9,
        inside:
          fill('M-60 24C-20 40 40 44 90 16V70H-60Z', '#FFE3B0') +
          rule('M-44 -10q8 9 0 18M-28 -24q9 10 0 20M-28 4q9 10 0 20', '#D96A24', 3.6),
      }) +
      smallFace(34, -8, 0.94, age, colour, '#8A4A2A') +
      felt('M-22 22C-34 44 -20 58 0 50C4 40 2 28 -4 20Z', fin, { shade: 4 });
    const weed =
      cord('M-86 -20C-100 -60 -74 -80 -88 -118', '#5FA06A', 8, 14) +
      cord('M-70 -18C-60 -44 -76 -56 -66 -82', '#7FBF7A', 7, 13);
    // The stones reach down to between -7 and -3, past the bowl's floor at -8. The stand, painted
    // last from about -12 to 0, hides that edge.
    const stones =
      felt(ellipse(-56, -18, 22, 12), '#C9A0D8', { shade: 4 }) +
      felt(ellipse(-14, -16, 26, 13), '#7FB8DC', { shade: 4 }) +
      felt(ellipse(34, -17, 24, 12), '#F2A08A', { shade: 4 }) +
      felt(ellipse(74, -18, 20, 11), '#F7D25A', { shade: 4 });
    return grown(
      age,
      250,
      fill(bowl, '#E8F7F6') +
        fill(
          'M-118 -168Q-60 -180 0 -168T118 -168C140 -110 130 -50 92 -8H-92C-130 -50 -140 -110 -118 -168Z',
          '#9FDCE4',
        ) +
        weed +
        stones +
        at(6, -104, size, fish) +
        spots('#EAFBFA', [92, -134, 7], [84, -152, 5], [96, -164, 3.5]) +
        rule(bowl, line('#5FAFC0'), 4.4) +
        shine(-52, -130) +
        felt('M-68 -244C-76 -244 -76 -226 -68 -226H68C76 -226 76 -244 68 -244Z', '#D6F0F0', { shade: 4 }) +
        felt('M-98 -12C-104 -2 -94 0 -84 0H84C94 0 104 -2 98 -12Z', '#C98F56', { shade: 3 }),
      385,
    );
  },
};
