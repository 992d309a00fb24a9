/*
 * Puts a whole room together as SVG from coverings and placed things. Ids are looked up in the
 * catalogue, each thing is turned into art with a footprint in cells, and the layers are then
 * joined from back to front: walls, floor, their thick edges, carpets, wall hangings and finally
 * the standing things in sorted order. An id that is not in the catalogue stops the whole drawing
 * with an error.
 */
import { type Colour, mix } from '../base/colours.ts';
import { at, fill, mirrored, type Svg } from '../base/svg.ts';
import { PALETTES } from '../garments/palettes.ts';
import { designOf, drawingOf, type Thing, THINGS } from './catalogue/things.ts';
import { CARPET, WALL } from './category.ts';
import { closed, type Point, spot } from './joinery/space.ts';
import { floor, groundOf, wall } from './surfaces.ts';

/** Something in a room, by its id in the catalogue: where it stands, or hangs at so many cells along the wall and up. */
export interface Placed {
  id: number;
  x: number;
  /**
   * For things on a wall this is the height of the lower edge above the floor.
   */
  y: number;
  /** 1 is the other side, or the left wall. */
  angle: 0 | 1;
}

export interface RoomLook {
  /** Cells along both walls, and up. */
  size: readonly [x: number, y: number, height: number];
  /** Ids of right wall, left wall and floor. */
  coverings: readonly [right: number, left: number, floor: number];
  things: readonly Placed[];
}

const THICK = 10;

function thingOf(id: number): Thing {
  const thing = THINGS.get(id);
  if (!thing) throw new Error(`There is no furniture ${id}`);
  return thing;
}

/** A whole room as it is seen from its corner, which is 0, 0. */
export function room({ size: [x, y, height], coverings, things }: RoomLook): Svg {
  // The order right, left, floor comes from `coverings` and must match the destructuring, since
  // the cast hides a mix-up from the type checker.
  const [right, left, below] = coverings.map((id) => {
    const { name, palette } = thingOf(id);
    const { design } = designOf(name);
    const colours = PALETTES[palette]!;
    return { design, colours, ground: groundOf(design.draw(colours)) };
  }) as [Surface, Surface, Surface];
  const drawn = things.map((placed) => ({ ...placed, ...shapeOf(placed) }));
  const lying = drawn.filter(({ flags }) => flags & CARPET);
  const hanging = drawn.filter(({ flags }) => flags & WALL);
  const standing = drawn.filter(({ flags }) => !(flags & (CARPET | WALL)));
  return (
    wall(left.design, left.colours, y, height, true) +
    wall(right.design, right.colours, x, height) +
    floor(below.design, below.colours, x, y) +
    edges([x, y, height], right.ground, left.ground, below.ground) +
    [...lying, ...hanging, ...fromBackToFront(standing)].map(({ art }) => art).join('')
  );
}

type Surface = { design: Parameters<typeof wall>[0]; colours: Parameters<typeof wall>[1]; ground: Colour };

function shapeOf({ id, x, y, angle }: Placed): { art: Svg; flags: number; x2: number; y2: number } {
  const thing = thingOf(id);
  const { design, flags } = designOf(thing.name);
  const art = angle ? mirrored(drawingOf(thing)) : drawingOf(thing);
  // Sides are swapped when exactly one of `isTurned` and `angle` is set: cells [3, 1] with angle 1
  // and no `isTurned` take up 1 by 3.
  const [long, wide] = Boolean(thing.isTurned) === Boolean(angle) ? design.cells : design.cells.toReversed();
  if (!(flags & WALL)) return { art: at(...spot(x, y), 1, art), flags, x2: x + long!, y2: y + wide! };
  // Wall art hangs from its top edge, so a design 3 cells high at y 1 is anchored at height 4.
  const top: Point = angle ? spot(0, x, y + design.cells[1]) : spot(x, 0, y + design.cells[1]);
  return { art: at(...top, 1, art), flags, x2: x + design.cells[0], y2: y + design.cells[1] };
}

interface Cells {
  x: number;
  y: number;
  x2: number;
  y2: number;
}

/** Whether something may be covered by another. */
const isBehind = (back: Cells, front: Cells): boolean =>
  back.x - back.y2 <= front.x2 - front.y &&
  back.x2 - back.y >= front.x - front.y2 &&
  (back.x2 <= front.x || back.y2 <= front.y);

/**
 * Takes out, one at a time, a thing that nothing left has to be painted before. Work happens on a
 * copy, so the caller's list stays as it was.
 */
function fromBackToFront<Thing extends Cells>(things: readonly Thing[]): Thing[] {
  const rest = [...things];
  const order: Thing[] = [];
  while (rest.length) {
    const next = rest.findIndex((one) => !rest.some((other) => other !== one && isBehind(other, one)));
    // When things block each other in a ring, `findIndex` gives -1. Taking the first one instead
    // keeps the loop moving to its end.
    order.push(...rest.splice(Math.max(next, 0), 1));
  }
  return order;
}

/** The thick edges of walls and floor. */
function edges([x, y, height]: RoomLook['size'], right: Colour, left: Colour, below: Colour): Svg {
  const [west, south, east] = [spot(0, y), spot(x, y), spot(x, 0)];
  const [westTop, top, eastTop] = [spot(0, y, height), spot(0, 0, height), spot(x, 0, height)];
  const moved = ([px, py]: Point, dx: number, dy: number): Point => [px + dx, py + dy];
  const down = (point: Point) => moved(point, 0, THICK);
  // Sideways by the full thickness and up by half of it: with way 1, a point moves by 10 and -5.
  const out = (point: Point, way: -1 | 1) => moved(point, way * THICK, -THICK / 2);
  const face = (corners: Point[], colour: Colour, shade: number) =>
    fill(closed(corners), mix(colour, '#000000', shade));
  return (
    face([out(west, -1), west, westTop, out(westTop, -1)], left, 0.2) +
    face([out(east, 1), east, eastTop, out(eastTop, 1)], right, 0.3) +
    face([top, westTop, out(westTop, -1), moved(top, 0, -THICK)], left, 0.14) +
    face([top, eastTop, out(eastTop, 1), moved(top, 0, -THICK)], right, 0.2) +
    face([out(west, -1), west, south, down(south), moved(out(west, -1), 0, THICK)], below, 0.2) +
    face([out(east, 1), east, south, down(south), moved(out(east, 1), 0, THICK)], below, 0.3)
  );
}
