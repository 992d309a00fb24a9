/*
 * Builds a shop front around the middle of its base, with negative y going up, and moves it to
 * 200, 240 on the canvas. Later pieces cover earlier ones, so the awning comes last and hides the
 * top of the wall.
 */
import { INK, OAT, SOFT } from '../base/colours.ts';
import { felt } from '../base/felt.ts';
import { at, ellipse, fill, rule, type Svg } from '../base/svg.ts';

export const FAN_SHOP = { width: 400, height: 260 };

const awning = (() => {
  // Runs from right to left: fold 0 ends at x 138, fold 7 at -184. Eight folds of 46 span the 368
  // from 184 to -184.
  const folds = Array.from({ length: 8 }, (_, i) => `Q${161 - 46 * i} -134 ${138 - 46 * i} -160`).join('');
  const stripes =
    'M-138 -150L-120 -230H-80L-92 -150ZM-46 -150L-40 -230H0V-150ZM46 -150L40 -230H80L92 -150ZM138 -150L120 -230H160L190 -150Z';
  return felt(`M-184 -160L-160 -226H160L184 -160${folds}Z`, '#E4573D', {
    shade: 6,
    outline: 3.4,
    inside: fill(stripes, '#FFF3DC'),
  });
})();

const sign =
  rule('M-30 -24L0 -42L30 -24', INK, 3) +
  felt('M-44 -24H44V12H-44Z', OAT, { shade: 3 }) +
  rule('M-26 -10H26M-20 0H20', SOFT, 4);

/** A shop that is shut: a note hangs in its window. */
export const fanShop: Svg = at(
  200,
  240,
  1,
  fill(ellipse(6, 4, 190, 14), INK, 0.17) +
    felt('M-160 0V-170H160V0Z', '#F6E3BE', { shade: 10, outline: 3.4 }) +
    felt('M-118 0V-112H-36V0Z', '#6B4A3A', { shade: 5 }) +
    felt('M6 -112H128V-38H6Z', '#A9D9D2', { shade: 4 }) +
    at(66, -76, 1, sign, -5) +
    awning,
);
