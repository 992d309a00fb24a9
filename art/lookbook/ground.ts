import { cloud } from '../base/cloud.ts';
import { type Colour, GOLD, light, mix, OAT } from '../base/colours.ts';
import { felt, stitch } from '../base/felt.ts';
import { at, ellipse, rule, type Svg } from '../base/svg.ts';
import { hill } from '../scenes/hill.ts';
import { type Ridge, ridge } from '../scenes/ridge.ts';
import { sky, type SkyColours } from '../scenes/sky.ts';

/** Behind a look: a quiet middle for the figure, things at the sides, and firm ground for its feet. */
export const BACKGROUND = { width: 600, height: 700 };
export const { width, height } = BACKGROUND;

export const GREEN = ['#4E8F6E', '#5B9C6A', '#3F8478', '#6BA55F'];
export const PALE_GREEN = ['#8DB56E', '#A3C27A', '#7AA66A'];

/** Where the feet stand. `drop` lowers it for what reaches further down behind it. */
const groundAt = (drop = 0): Ridge => ridge([-20, 526 + drop], [150, 508 + drop], [400, 534 + drop], [620, 510 + drop]);

/** Patchwork under the feet. */
export const ground = (cloths: Colour[], seed: number, drop = 0): Svg =>
  hill(groundAt(drop), cloths, { left: -10, right: width + 10, bottom: height, patch: [132, 84], seed });

/** Hills under a sky; `things` stand behind the first hill. */
export const land = (colours: SkyColours, cloths: Colour[], things: Svg, seed: number): Svg =>
  sky(width, height, colours) + things + ground(cloths, seed);

/** One colour behind everything, where there is no sky. */
export const backdrop = (colour: Colour): Svg => `<rect width="${width}" height="${height}" fill="${colour}"/>`;

/** A room: striped wallpaper above a floor. */
export function room(wallpaper: Colour, floor: Colour, things: Svg): Svg {
  const stripe = light(wallpaper, 0.18);
  const stripes = Array.from({ length: 8 }, (_, i) => `<rect x="${i * 80}" width="40" height="560" fill="${stripe}"/>`);
  return (
    backdrop(wallpaper) +
    stripes.join('') +
    things +
    felt(`M-10 544H${width + 10}V${height + 10}H-10Z`, floor, { shade: 0 }) +
    stitch(`M0 562H${width}`, mix(floor, OAT, 0.6), 3, '12 9')
  );
}

export function flower(x: number, y: number, colour: Colour): Svg {
  const petals = Array.from({ length: 5 }, (_, i) => {
    const angle = (i * 2 * Math.PI) / 5;
    return felt(ellipse(18 * Math.cos(angle), 18 * Math.sin(angle), 16), colour, { outline: 3, shade: 2 });
  });
  return at(x, y, 1, rule('M0 0V68', '#3C6B3A', 7) + petals.join('') + felt(ellipse(0, 0, 12), GOLD, { outline: 3 }));
}

export const wool = (x: number, y: number, size: number): Svg =>
  at(
    x,
    y,
    size,
    cloud([
      [30, 40, 30],
      [72, 24, 38],
      [118, 36, 32],
    ]),
  );

/** A star cut from felt. */
export function star(x: number, y: number, radius: number, colour: Colour): Svg {
  const points = Array.from({ length: 10 }, (_, i) => {
    const [angle, reach] = [Math.PI * (i / 5 - 0.5), i % 2 ? radius * 0.48 : radius];
    return `${(x + reach * Math.cos(angle)).toFixed(1)} ${(y + reach * Math.sin(angle)).toFixed(1)}`;
  });
  return felt(`M${points.join('L')}Z`, colour, { shade: 3, outline: 3 });
}
