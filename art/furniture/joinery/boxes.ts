/*
 * Turns boxes given in cells into SVG: spot projects the corners to the screen, and the faces,
 * flat art, edges and outline are built on those points. Everything angular goes through block,
 * which also serves wooden planks with other defaults, while a leg is a flat shape that starts
 * from a single projected point. Text order is paint order throughout.
 */
import { type Cloth, weave } from '../../base/cloths.ts';
import { type Colour, dark, INK, light, line } from '../../base/colours.ts';
import { fill, idOf, type Svg } from '../../base/svg.ts';
import { colourOf, piece, seam, stroke, WOOD } from './felt.ts';
import { closed, front, FRONT, type Point, side, SIDE, soft, spot, top, TOP, track } from './space.ts';

/**
 * Every field may be left out: block then rounds by 9 px, stitches in a light tint of its own
 * colour and puts no art on the faces.
 */
export interface BlockLook {
  /** Of the corners, in px. */
  radius?: number;
  /** Of the running stitch around the top; false leaves it out. */
  thread?: Colour | false;
  /** Flat art on the faces. */
  front?: Svg;
  side?: Svg;
  top?: Svg;
}

/** The shadow of something angular. */
export const shadow = (x: number, y: number, width: number, depth: number): Svg =>
  fill(soft([spot(x, y), spot(x + width, y), spot(x + width, y + depth), spot(x, y + depth)], 16), INK, 0.15);

/** A soft box. It stands from height `low` to `high`, its upper corner at x, y. */
export function block(
  x: number,
  y: number,
  width: number,
  depth: number,
  low: number,
  high: number,
  material: Cloth | Colour,
  look: BlockLook = {},
): Svg {
  const [right, near] = [x + width, y + depth];
  const colour = colourOf(material);
  // A plain colour is wrapped as a cloth with nothing but a main colour, so that weave can treat
  // both alike.
  const cloth = typeof material === 'string' ? { main: material } : material;
  const back = spot(x, y, high);
  const [east, south, west] = [spot(right, y, high), spot(right, near, high), spot(x, near, high)];
  // The back foot is missing because the box itself hides it.
  const [eastFoot, southFoot, westFoot] = [spot(right, y, low), spot(right, near, low), spot(x, near, low)];
  // These six points are the silhouette; south is left out, as it lies inside. A radius of 0 is
  // kept, since ?? replaces just null and undefined.
  const outline = soft([back, east, eastFoot, southFoot, westFoot, west], look.radius ?? 9);

  // The weave is laid first and the tint over it, weakest at the front (0.14) and strongest at the
  // side (0.4), which makes the light seem to come from the left.
  const face = (corners: Point[], plane: string, tint: Colour, strength: number) => {
    const woven = weave(cloth, 0, `matrix(${plane} 0 0) scale(.7)`);
    return woven.defs + fill(closed(corners), woven.fill) + fill(closed(corners), tint, strength);
  };
  const faces =
    face([west, south, southFoot, westFoot], FRONT, dark(colour, 0.5), 0.14) +
    face([south, east, eastFoot, southFoot], SIDE, dark(colour, 0.6), 0.4) +
    face([back, east, south, west], TOP, '#FFF7DD', 0.16);
  // Art goes over the tinted faces but under the edges, and the clip below cuts it off at the
  // rounded silhouette.
  const art =
    (look.front ? front(x, near, high, look.front) : '') +
    (look.side ? side(right, near, high, look.side) : '') +
    (look.top ? top(x, y, high, look.top) : '');
  const edges = stroke(track([west, south, east]) + track([south, southFoot]), light(colour, 0.5), 2.2);
  // The stitch runs along the two near sides of the top, 0.12 cells inside.
  const hem = track([
    spot(x + 0.12, near - 0.12, high),
    spot(right - 0.12, near - 0.12, high),
    spot(right - 0.12, y + 0.12, high),
  ]);
  // The default applies to undefined alone, so false gets through and switches the stitch off.
  const { thread = light(colour, 0.75) } = look;
  // The id depends on the outline, so boxes that share one refer to an equal clip.
  const clip = idOf(outline);
  // Stitch and outline stay outside the clipped group; otherwise the outer half of the outline
  // would be cut away.
  return (
    `<clipPath id="${clip}"><path d="${outline}"/></clipPath>` +
    `<g clip-path="url(#${clip})">${faces}${art}<g opacity=".8">${edges}</g></g>` +
    (thread ? seam(hem, thread) : '') +
    stroke(outline, line(colour))
  );
}

/**
 * The marks grow with the board: 2 by 1 cells gives lines from 16 to 48 and from 28 to 68. In
 * plank the caller's look is spread last, so its own top replaces this grain.
 */
const grain = (width: number, depth: number, colour: Colour): Svg =>
  `<g opacity=".5">${stroke(
    `M${width * 8} ${depth * 12}H${width * 24}M${width * 14} ${depth * 26}H${width * 34}`,
    dark(colour, 0.25),
    1.5,
  )}</g>`;

/** A wooden box: it has a grain in place of the stitch. */
export const plank = (
  x: number,
  y: number,
  width: number,
  depth: number,
  low: number,
  high: number,
  colour: Colour = WOOD,
  look: BlockLook = {},
): Svg =>
  block(x, y, width, depth, low, high, colour, {
    radius: 6,
    thread: false,
    top: grain(width, depth, colour),
    ...look,
  });

/** A leg that stands at x, y and reaches up to `high`. */
export function leg(x: number, y: number, high: number, colour: Colour = '#8A5535', width = 8, low = 0): Svg {
  const [middle, foot] = spot(x, y, low);
  // One unit of height is 45 px and y grows downwards, so a leg from 0 to 1 has its head 45 px
  // above its foot.
  const [left, right, head] = [middle - width / 2, middle + width / 2, foot - (high - low) * 45];
  // The foot is 1 px narrower on either side and bulges slightly, so the leg looks round where it
  // meets the floor.
  return piece(
    `M${left} ${head}L${left + 1} ${foot - 1}Q${middle} ${foot + 3} ${right - 1} ${foot - 1}L${right} ${head}Z`,
    colour,
    { shade: 2, rim: 0 },
  );
}
