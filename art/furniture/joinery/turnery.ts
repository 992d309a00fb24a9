import type { Cloth } from '../../base/cloths.ts';
import { type Colour, INK, light } from '../../base/colours.ts';
import type { FeltLook } from '../../base/felt.ts';
import { ellipse, fill, type Svg } from '../../base/svg.ts';
import { colourOf, piece, seam } from './felt.ts';
import { closed, hull, type Point, ring, spot } from './space.ts';

/** A cell in px, as the half width of a lying circle. */
const RADIUS = 56.6;

const tenth = (value: number): number => Number(value.toFixed(1));

/** A lying circle. */
export const disc = (x: number, y: number, radius: number, z = 0): string =>
  ellipse(...spot(x, y, z), tenth(radius * RADIUS), tenth((radius * RADIUS) / 2));

/** The shadow of something round. */
export const roundShadow = (x: number, y: number, radius: number): Svg => fill(disc(x, y, radius), INK, 0.15);

/** Warm light around a lamp; `radius` in px. */
export const glow = (x: number, y: number, z: number, radius = 60): Svg =>
  fill(ellipse(...spot(x, y, z), radius, radius * 0.75), '#FFE9A8', 0.32);

/** The half of a lying circle that is seen on round things: for hoops, and thread around them. */
export function hoop(x: number, y: number, radius: number, z: number): string {
  const [middle, height] = spot(x, y, z);
  const half = tenth(radius * RADIUS);
  return `M${tenth(middle - half)} ${height}A${half} ${half / 2} 0 0 0 ${tenth(middle + half)} ${height}`;
}

export interface DrumLook extends FeltLook {
  lid?: Colour;
  /** Of the stitch on the lid; false leaves it out. */
  thread?: Colour | false;
}

/** An upright cylinder. */
export function drum(
  x: number,
  y: number,
  radius: number,
  low: number,
  high: number,
  material: Cloth | Colour,
  look: DrumLook = {},
): Svg {
  const colour = colourOf(material);
  const { lid = light(colour, 0.16), thread = light(colour, 0.7), ...rest } = look;
  const [middle, floor] = spot(x, y);
  const half = radius * RADIUS;
  const [left, right] = [tenth(middle - half), tenth(middle + half)];
  const [foot, head] = [tenth(floor - low * 45), tenth(floor - high * 45)];
  return (
    piece(`M${left} ${head}V${foot}A${half} ${half / 2} 0 0 0 ${right} ${foot}V${head}Z`, material, rest) +
    piece(disc(x, y, radius, high), lid, { shade: 3 }) +
    (thread ? seam(disc(x, y, radius * 0.84, high), thread) : '')
  );
}

/** A ring around a drum. */
export function band(
  x: number,
  y: number,
  radius: number,
  low: number,
  high: number,
  material: Cloth | Colour,
  look: FeltLook = {},
): Svg {
  const [middle, floor] = spot(x, y);
  const half = tenth(radius * RADIUS);
  const [left, right] = [tenth(middle - half), tenth(middle + half)];
  const [foot, head] = [tenth(floor - low * 45), tenth(floor - high * 45)];
  const arc = `A${half} ${half / 2} 0 0`;
  return piece(`M${left} ${foot}${arc} 0 ${right} ${foot}V${head}${arc} 1 ${left} ${head}Z`, material, {
    shade: 3,
    ...look,
  });
}

/** Something from the lathe, by its radius at some heights, from the lowest up. */
export function turned(
  x: number,
  y: number,
  profile: readonly [radius: number, z: number][],
  material: Cloth | Colour,
  look: FeltLook = {},
): Svg {
  const [middle, floor] = spot(x, y);
  const edge = (way: 1 | -1) =>
    profile.map(([radius, z]): Point => [tenth(middle + way * radius * RADIUS), tenth(floor - z * 45)]);
  const curve = (points: readonly Point[]) =>
    points
      .slice(1)
      .map((point, i) => {
        const last = points[i]!;
        const between = tenth((last[1] + point[1]) / 2);
        return `C${last[0]} ${between} ${point[0]} ${between} ${point.join(' ')}`;
      })
      .join('');
  const [left, right] = [edge(-1), edge(1).reverse()];
  const cap = (radius: number) => `A${radius * RADIUS || 1} ${(radius * RADIUS) / 2 || 1} 0 0 1`;
  const [foot, head] = [profile[0]![0], profile.at(-1)![0]];
  return piece(
    `M${left[0]!.join(' ')}${curve(left)}${cap(head)} ${right[0]!.join(' ')}${curve(right)}${cap(foot)} ${left[0]!.join(' ')}Z`,
    material,
    look,
  );
}

/** A body that is drawn tight around lying rectangles with round corners: tubs, bowls, and all that bulges. */
export const vessel = (rings: Parameters<typeof ring>[], material: Cloth | Colour, look: FeltLook = {}): Svg =>
  piece(closed(hull(rings.flatMap((one) => ring(...one)))), material, look);
