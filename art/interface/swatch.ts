import { type Colour, INK, line, OAT, SEAM } from '../base/colours.ts';
import { pinked } from '../base/patch.ts';
import type { Svg } from '../base/svg.ts';

export interface SwatchLook {
  colour?: Colour;
  outline?: Colour;
  outlineWidth?: number;
  /** Colour of the stitch; an empty one leaves it out. */
  thread?: Colour;
  /** Width of a tooth. */
  tooth?: number;
  /** Distance of the stitch from the edge, and how far its corners are rounded. */
  inset?: number;
  round?: number;
}

/** Room around the swatch for its outline, and below it for its shadow. */
export const MARGIN = 2;
export const SHADOW = 5;
/** So much of the inner edge of each repeated piece is free, see `swatch`. */
const GAP = 2;

/**
 * A swatch whose edges can be repeated: corners of one and a half teeth, between them one piece that holds whole teeth and
 * whole stitches. As the picture of a border it so fits a card of any size.
 *
 * Where a screen is sharper than the picture, browsers smooth a repeated piece as if it met itself on all sides: the cloth
 * at its inner edge would shine as a hairline along its outer one. So there is a window in the middle, a little larger
 * than it need be, through which the card's own ground is seen. The shadow ends before it, as it would shimmer through the
 * smoothed edge of the cloth there. Where two pieces meet, what lies behind the card shimmers through: that is between two
 * teeth, where the card's ground begins at once.
 */
export function swatch(look: SwatchLook = {}): { size: number; art: Svg } {
  const {
    colour = OAT,
    outline = line(colour),
    outlineWidth = 2,
    thread = SEAM,
    tooth = 12,
    inset = 10,
    round = 8,
  } = look;
  const corner = 1.5 * tooth;
  const middle = thread && tooth % 12 ? 2 * tooth : tooth;
  const size = 2 * corner + middle;
  const edge = pinked(size, size, tooth / 2);

  const turn = `M${inset} ${corner}V${inset + round}Q${inset} ${inset} ${inset + round} ${inset}H${corner}`;
  const turned = Math.round((2 * (corner - inset - round) + (Math.PI / 2) * round) / 12) * 12;
  const stitches = (path: string, length: number) =>
    `<path d="${path}" pathLength="${length}" stroke-dasharray="6.6 5.4" stroke-dashoffset="-2.7"/>`;
  const quarter = stitches(turn, turned) + stitches(`M${corner} ${inset}h${middle}`, middle);
  const seam = [0, 90, 180, 270]
    .map((angle) => `<g transform="rotate(${angle} ${size / 2} ${size / 2})">${quarter}</g>`)
    .join('');

  const all = size + MARGIN + SHADOW;
  const [from, to] = [corner - GAP, size - corner + GAP];
  const around = `M${-MARGIN} ${-MARGIN}H${all}V${all}H${-MARGIN}ZM${from} ${from}H${to}V${to}H${from}Z`;
  const hidden = `M${tooth} ${tooth}H${size - tooth}V${size - tooth}H${tooth}Z`; // under the cloth
  return {
    size,
    art:
      `<clipPath id="around"><path clip-rule="evenodd" d="${around}"/></clipPath>` +
      `<g transform="translate(${MARGIN} ${MARGIN})" clip-path="url(#around)">` +
      `<path d="${edge}${hidden}" fill-rule="evenodd" fill="${INK}" opacity=".2" transform="translate(2 ${SHADOW})"/>` +
      `<path d="${edge}" fill="${colour}" stroke="${outline}" stroke-width="${outlineWidth}" stroke-linejoin="round"/>` +
      (thread && `<g fill="none" stroke="${thread}" stroke-width="1.6" stroke-linecap="round">${seam}</g>`) +
      '</g>',
  };
}
