import type { Colour } from '../base/colours.ts';
import { fill, idOf, type Svg } from '../base/svg.ts';
import { PATTERN, WALL } from './category.ts';
import type { Furnishing, Palette } from './furnishing.ts';
import { closed, FRONT, type Point, spot, TOP } from './joinery/space.ts';

const MIRRORED = '-1 .5 0 1';

/** Size of a tile in px: floor cells are 40 high, wall cells 45. */
export const tileSize = ({ cells: [width, height] }: Furnishing, flags: number): [width: number, height: number] => [
  width * 40,
  height * (flags & WALL ? 45 : 40),
];

/** The ground of a tile is the first thing drawn, and lies in its upper left corner. */
export const groundOf = (tile: Svg): Colour => /fill="(#\w{6})"/.exec(tile)?.[1] ?? '#000000';

function covered(tile: Svg, [width, height]: [number, number], matrix: string, corners: Point[]): Svg {
  const id = idOf(tile + matrix);
  const transform = `matrix(${matrix} 0 ${matrix === TOP ? 0 : -height})`; // a wallpaper stands on the floor line
  return (
    fill(closed(corners), groundOf(tile)) + // else hairlines show where tiles meet
    `<pattern id="${id}" width="${width}" height="${height}" patternUnits="userSpaceOnUse" patternTransform="${transform}">${tile}</pattern>` +
    fill(closed(corners), `url(#${id})`)
  );
}

/** A floor of x by y cells. */
export const floor = (design: Furnishing, palette: Palette, x: number, y: number): Svg =>
  covered(design.draw(palette), tileSize(design, PATTERN), TOP, [spot(0, 0), spot(x, 0), spot(x, y), spot(0, y)]);

/** The wall along x, or the left one along y, which mirrors its paper and is a little darker. */
export function wall(design: Furnishing, palette: Palette, long: number, high: number, isLeft = false): Svg {
  const at = (along: number, z: number) => (isLeft ? spot(0, along, z) : spot(along, 0, z));
  const corners = [at(0, 0), at(long, 0), at(long, high), at(0, high)];
  const size = tileSize(design, PATTERN | WALL);
  const paper = covered(design.draw(palette), size, isLeft ? MIRRORED : FRONT, corners);
  return isLeft ? paper + fill(closed(corners), '#000000', 0.1) : paper;
}
