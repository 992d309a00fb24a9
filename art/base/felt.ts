import { type Cloth, weave } from './cloths.ts';
import { type Colour, dark, line } from './colours.ts';
import { idOf, rule, type Svg } from './svg.ts';

export interface FeltLook {
  /** Width of the outline; 0 leaves it out. */
  outline?: number;
  outlineColour?: Colour;
  /** Width of the soft shade inside the lower right edge; 0 leaves shade and rim out. */
  shade?: number;
  shadeStrength?: number;
  /** Strength of the light rim inside the upper left edge; 0 leaves it out. */
  rim?: number;
  /** Drawn on the piece and cut off at its edge. */
  inside?: Svg;
}

/** A piece of felt: its cloth, lit from the upper left, closed by an outline in its own colour. */
export function felt(path: string, material: Cloth | Colour, look: FeltLook = {}): Svg {
  const cloth = typeof material === 'string' ? { main: material } : material;
  const {
    outline = 3,
    outlineColour = line(cloth.main),
    shade = 9,
    shadeStrength = 0.22,
    rim = 0.28,
    inside = '',
  } = look;
  const { defs, fill } = weave(cloth);
  const edge = (colour: Colour, strength: number, width: number, shift: number) =>
    `<path d="${path}" fill="none" stroke="${colour}" stroke-opacity="${strength}" stroke-width="${width}" transform="translate(${shift} ${shift})"/>`;

  let onPiece = inside;
  if (shade) {
    const light = rim ? edge('#FFFBE8', rim, outline + 3, outline * 0.9) : '';
    onPiece = edge(dark(cloth.main, 0.5), shadeStrength, shade * 2, -shade * 0.55) + light + inside;
  }
  const clip = idOf(path);
  return (
    `<path d="${path}" fill="${cloth.main}"/>` +
    (defs && `${defs}<path d="${path}" fill="${fill}"/>`) +
    (onPiece && `<clipPath id="${clip}"><path d="${path}"/></clipPath><g clip-path="url(#${clip})">${onPiece}</g>`) +
    (outline
      ? `<path d="${path}" fill="none" stroke="${outlineColour}" stroke-width="${outline}" stroke-linejoin="round" stroke-linecap="round"/>`
      : '')
  );
}

/** A running stitch. */
export const stitch = (path: string, thread: Colour, width = 1.8, dash = '6 4.5'): Svg =>
  `<path d="${path}" fill="none" stroke="${thread}" stroke-width="${width}" stroke-dasharray="${dash}" stroke-linecap="round" stroke-linejoin="round"/>`;

/** A cord, strap or wire: a line with an outline in its own colour, which makes it `outer` wide. */
export const cord = (path: string, colour: Colour, width: number, outer: number): Svg =>
  rule(path, line(colour), outer) + rule(path, colour, width);
