/*
 * Paints the empty room in layers: the two walls first, then the floor over their lower rims, and
 * last narrow strips that make walls and floor look thick. The outline points are worked out once,
 * and each `shape` leaves a path in the context for the fills after it, often several. So no other
 * path may begin between a `shape` and the last fill that belongs to it. Where a covering has no
 * picture, a plain colour stands in.
 */
import { RoomItemFlag } from '../../../contract/roomItemRecord.ts';
import { getImageCornerColor } from './cornerColour.ts';
import { CELL_Y, floorPoint, type Point, Wall, WALL_CELL_Y } from './grid.ts';
import { trace } from './paintRoomItem.ts';
import { Covering, type Room } from './Room.ts';
import type { RoomItemPicture } from './RoomItem.ts';
import { getStaticImage, StaticImage } from './staticImages.ts';
import { fillTexture, floorTexture, textureOf, wallTexture } from './textures.ts';

const BARE_WALL = '#8dc1db';
const BARE_FLOOR = '#da8560';
/** The left wall has less light, unless its wallpaper says otherwise. */
const TINT = 'rgba(0,0,0,.1)';

/** Veils over the edges, from the lightest to the darkest. */
const [LEFT_TOP, LIGHT_SIDE, DARK_SIDE] = ['rgba(0,0,0,.14)', 'rgba(0,0,0,.2)', 'rgba(0,0,0,.3)'];

const GRID_OPACITY = 0.5;

/** Paints walls and floor, in a context that begins at the back corner of the floor. The grid lies where the held thing can stand. */
export function paintShell(context: CanvasRenderingContext2D, room: Room, grid?: 'floor' | 'wall'): void {
  const [sizeX, sizeY] = [room.getRoomSizeX(), room.getRoomSizeY()];
  const height = room.getRoomHeight() * WALL_CELL_Y;
  const [east, south, west] = [floorPoint(sizeX, 0), floorPoint(sizeX, sizeY), floorPoint(0, sizeY)];
  // The order counts: `images[wall]` picks from this list with the numbers of `Wall`, so both have
  // to agree. A missing item or picture becomes undefined, which leads to the bare colours.
  const images = [Covering.RIGHT_WALL, Covering.LEFT_WALL, Covering.FLOOR].map(
    (place) => room.getPatternItem(place)?.getImage() || undefined,
  );
  const [rightPaper, leftPaper, floor] = images;

  for (const wall of [Wall.RIGHT, Wall.LEFT]) {
    const end = wall === Wall.LEFT ? west : east;
    // The outer end reaches 2 px below the floor line. The floor is painted over that, so no gap
    // shows along the slope.
    shape(context, [0, 0], [0, -height - 1], [end[0], end[1] - height], [end[0], end[1] + 2]);
    fillWall(context, wall, images[wall], { height, room, hasGrid: grid === 'wall' });
  }

  shape(context, [0, -1], [west[0] - 1, west[1]], south, [east[0] + 1, east[1]]);
  if (floor) fillTexture(context, textureOf(context, floor), floorTexture());
  else fill(context, BARE_FLOOR);
  const thread = grid === 'floor' ? getStaticImage(StaticImage.FLOOR_GRID) : null;
  if (thread) fillTexture(context, textureOf(context, thread), [1, 0, 0, 1, 0, -CELL_Y], GRID_OPACITY);

  // The veil darkens the corner colour of the covering, so an edge matches its wall or floor
  // without a texture of its own.
  const edge = (image: RoomItemPicture | undefined, bare: string, veil: string, ...points: Point[]) => {
    shape(context, ...points);
    fill(context, getImageCornerColor(image, veil, bare));
  };
  const [[ex, ey], [sx, sy], [wx, wy]] = [east, south, west];
  const front: Point[] = [
    [sx, sy + 10],
    [sx, sy - 1],
  ];
  edge(floor, BARE_FLOOR, LIGHT_SIDE, [wx - 10, wy - 6], [wx - 10, wy + 5], ...front);
  edge(floor, BARE_FLOOR, DARK_SIDE, [ex + 10, ey - 6], [ex + 10, ey + 5], ...front);
  // An upright strip at the outer end of a wall: it is 10 px wide and rises by 4 px outwards, from
  // y - 1 to y - 5.
  const side = (x: number, outer: number, y: number): Point[] => [
    [outer, y - 5],
    [x, y - 1],
    [x, y - height],
    [outer, y - 5 - height],
  ];
  edge(leftPaper, BARE_WALL, LIGHT_SIDE, ...side(wx, wx - 10, wy));
  edge(rightPaper, BARE_WALL, DARK_SIDE, ...side(ex, ex + 10, ey));
  const top = (x: number, outer: number, y: number): Point[] => [
    [0, -height - 8],
    [0, -height + 1],
    [x, y - height + 1],
    [outer, y - height - 4],
  ];
  edge(leftPaper, BARE_WALL, LEFT_TOP, ...top(wx, wx - 10, wy));
  edge(rightPaper, BARE_WALL, LIGHT_SIDE, ...top(ex, ex + 10, ey));
}

function fillWall(
  context: CanvasRenderingContext2D,
  wall: number,
  image: RoomItemPicture | undefined,
  { height, room, hasGrid }: { height: number; room: Room; hasGrid: boolean },
): void {
  const isLeft = wall === Wall.LEFT;
  const item = room.getPatternItem(wall);
  if (image) {
    // The lowest tile stands on the floor. With a picture 200 high and a wall of 260, the upper 60
    // come from its repetition.
    if (height > image.height) fill(context, getImageCornerColor(image)); // behind a second tile, which may have gaps
    const isMirrored = isLeft && Boolean(item?.hasFlag(RoomItemFlag.WALL_MIRROR));
    fillTexture(context, textureOf(context, image), wallTexture(wall, image.height, isMirrored));
  } else {
    fill(context, BARE_WALL);
  }
  const thread = hasGrid ? getStaticImage(StaticImage.WALL_GRID) : null;
  // The left wall takes the same grid picture, flipped sideways about the back corner.
  if (thread) fillTexture(context, textureOf(context, thread), [isLeft ? -1 : 1, 0, 0, 1, 0, 0], GRID_OPACITY);
  // Comes last, so it darkens the grid as well. A flagged wallpaper whose picture is missing still
  // gets the tint, as the bare colour shows then.
  if (isLeft && !(image && item?.hasFlag(RoomItemFlag.WALL_NO_TINT))) fill(context, TINT);
}

function shape(context: CanvasRenderingContext2D, ...points: Point[]): void {
  context.beginPath();
  trace(context, points);
}

function fill(context: CanvasRenderingContext2D, colour: string): void {
  context.fillStyle = colour;
  context.fill();
}
