/*
 * Builds the signs as SVG strings when the module loads. Most are thick lines from stroke; cog
 * works out the outline of the gear, and play and the pupil of eye are filled paths. The keys of
 * GLYPHS become image addresses in addresses.ts, so renaming a key changes its address.
 */
import { INK } from '../base/colours.ts';
import { ellipse, rule, type Svg } from '../base/svg.ts';

const stroke = (path: string, width = 7): Svg => rule(path, INK, width);

function cog(): Svg {
  // Gives the x and y of a point on a circle round 32, 32. The unary plus turns the text of
  // toFixed back into a number and so drops a useless zero: angle 0 and radius 18 give 50 32, not
  // 50.0 32.0.
  const point = (angle: number, radius: number) =>
    `${+(32 + radius * Math.cos(angle)).toFixed(1)} ${+(32 + radius * Math.sin(angle)).toFixed(1)}`;
  // Eight teeth stand 45 degrees apart, each with four points at radius 18, 25, 25 and 18. A tooth
  // narrows from 0.6 radians at its foot to 0.38 at its tip; the one at angle 0 starts at 49.2
  // 26.7.
  const teeth = Array.from({ length: 8 }, (_, i) => (i * Math.PI) / 4).map((angle) =>
    [point(angle - 0.3, 18), point(angle - 0.19, 25), point(angle + 0.19, 25), point(angle + 0.3, 18)].join('L'),
  );
  // The L between teeth draws the straight valley from one foot to the next. The evenodd rule
  // makes the inner circle a hole whichever way its path runs.
  return `<path d="M${teeth.join('L')}Z${ellipse(32, 32, 8)}" fill="${INK}" fill-rule="evenodd" stroke="${INK}" stroke-width="3" stroke-linejoin="round"/>`;
}

/** One-colour signs for actions, on a grid of 64. */
export const GLYPHS: Record<string, Svg> = {
  back: stroke('M38 14L20 32L38 50'),
  next: stroke('M26 14L44 32L26 50'),
  up: stroke('M32 54V12M14 28L32 10L50 28'),
  down: stroke('M14 26L32 44L50 26'),
  close: stroke('M17 17L47 47M47 17L17 47'),
  check: stroke('M13 34L27 47L51 18', 8),
  plus: stroke('M32 13V51M13 32H51', 8),
  minus: stroke('M13 32H51', 8),
  alert: stroke('M32 10V36M32 52v.1', 10),
  search: stroke('M44 44L55 55M28 47a19 19 0 1 1 .1 0Z'),
  gear: cog(),
  send: stroke('M10 30L54 12L40 54L30 36ZM30 36L54 12', 6),
  rotate: stroke('M50 30A19 19 0 1 0 46 45M51 15V30H37'),
  trash: stroke('M14 18H50M25 18V11H39V18M19 18L22 53H42L45 18M28 28V43M36 28V43', 5.5),
  more: stroke('M14 32h.1M32 32h.1M50 32h.1', 10),
  zoom: stroke('M12 24V12H24M52 24V12H40M12 40V52H24M52 40V52H40'),
  fwd: stroke('M10 24L32 12L54 24L32 36ZM10 38L32 50L54 38', 6),
  flag: stroke('M16 56V10C28 4 36 18 50 11V36C36 42 28 30 16 36', 6),
  undo: stroke('M18 12L8 24L20 34M9 24H38C58 24 58 52 36 52H26'),
  home: stroke('M10 30L32 11L54 30M17 26V52H47V26', 6),
  play: `<path d="M22 14L50 32L22 50Z" fill="${INK}" stroke="${INK}" stroke-width="7" stroke-linejoin="round"/>`,
  pause: stroke('M22 16V48M42 16V48', 11),
  edit: stroke('M12 52L16 38L42 12L52 22L26 48ZM36 18L46 28', 6),
  erase: stroke('M22 14H54Q58 14 58 18V46Q58 50 54 50H22L6 32ZM30 25L44 39M44 25L30 39', 6),
  hash: stroke('M25 10L20 54M44 10L39 54M11 24H55M9 41H53', 6.5),
  eye: `${stroke('M5 32C16 14 48 14 59 32C48 50 16 50 5 32Z', 5.5)}<path d="${ellipse(32, 32, 9)}" fill="${INK}"/>`,
  mute: stroke('M10 25V39H20L34 51V13L20 25ZM44 24C50 29 50 35 44 40', 6),
};
