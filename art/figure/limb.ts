import { type Cloth, weave } from '../base/cloths.ts';
import { type Colour, dark, line } from '../base/colours.ts';
import { idOf, type Svg } from '../base/svg.ts';
import { type Sprite, sprite } from '../garments/garment.ts';

/** Outline of a limb that hangs from its joint, from one half width to another; a garment's end may be `cut` straight. */
export const limb = (length: number, top: number, bottom: number, end: 'round' | 'cut' = 'round'): string =>
  `M${-top} 0A${top} ${top} 0 0 1 ${top} 0L${bottom} ${length}` +
  (end === 'round' ? `A${bottom} ${bottom} 0 0 1 ${-bottom} ${length}Z` : `L${-bottom} ${length}Z`);

export interface PieceLook {
  /** Drawn on the piece and cut off at its edge. */
  inside?: Svg;
  /** Drawn over its edge. */
  over?: Svg;
  /** Where the shaded side of the limb begins. */
  shadeFrom?: number;
  /** How far down its limb the joint lies; patterns run on from the piece above. */
  drop?: number;
  /** Near limbs grow out of the trunk: their outline runs out towards the joint. */
  root?: Root;
}

interface Root {
  /** Half width at the joint. */
  width: number;
  /** How far below the joint the outline ends on the body's side. */
  inner: number;
  /** The same on the outer side; absent where the outline runs over the top of the joint, as on a shoulder. */
  outer?: number;
}

/** Where the outline of a limb is seen: it grows thin before it ends, as a drawn line does. */
function rootClip({ width, inner, outer }: Root): string {
  const outerEnd =
    outer === undefined
      ? `M-90 -60H-2V${-width - 4}L10 ${-width + 1}`
      : `M-90 ${outer + 14}H${-width - 4}L${-width} ${outer}H0`;
  return `${outerEnd}V${inner}H${width - 1}L${width + 4} ${inner + 16}H90V300H-90Z`;
}

/**
 * A piece of a limb, with the outline on its back sprite and the colour on its front sprite. All outlines of a limb
 * so lie under all its colours, and no seam shows at a joint however it is bent.
 */
export function piece(id: number, path: string, material: Cloth | Colour, look: PieceLook = {}): [Sprite, Sprite] {
  const cloth = typeof material === 'string' ? { main: material } : material;
  const { inside = '', over = '', shadeFrom = 5, drop = 0, root } = look;

  let outline = `<path d="${path}" fill="${line(cloth.main)}" stroke="${line(cloth.main)}" stroke-width="6" stroke-linejoin="round"/>`;
  if (root) {
    const shown = `<path d="${rootClip(root)}"/>`;
    outline = `<clipPath id="${idOf(shown)}">${shown}</clipPath><g clip-path="url(#${idOf(shown)})">${outline}</g>`;
  }

  const { defs, fill } = weave(cloth, -drop);
  const shade = `<path d="M${shadeFrom} -40H60V160H${shadeFrom - 2}Z" fill="${dark(cloth.main, 0.5)}" opacity=".17"/>`;
  const clip = idOf(path);
  return [
    sprite(-id, outline),
    sprite(
      id,
      `<clipPath id="${clip}"><path d="${path}"/></clipPath><path d="${path}" fill="${cloth.main}"/>` +
        (defs && `${defs}<path d="${path}" fill="${fill}"/>`) +
        `<g clip-path="url(#${clip})">${shade}${inside}</g>${over}`,
    ),
  ];
}
