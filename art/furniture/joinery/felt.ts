import type { Cloth } from '../../base/cloths.ts';
import { brightness, type Colour, light, line } from '../../base/colours.ts';
import { felt, type FeltLook, stitch } from '../../base/felt.ts';
import { rule, type Svg } from '../../base/svg.ts';

export const WOOD: Colour = '#C98F56';
export const CREAM: Colour = '#FFF3DC';
export const GOLD: Colour = '#F2B138';
export const GREEN: Colour = '#5B8C4A';
export const STEEL: Colour = '#C9D2DC';

/** Furniture has thinner outlines than clothes: it isn't made smaller for the room. */
export const OUTLINE = 2;

const TOO_DARK = 0.412;

export const colourOf = (material: Cloth | Colour): Colour => (typeof material === 'string' ? material : material.main);

/** A felt piece. */
export const piece = (path: string, material: Cloth | Colour, look: FeltLook = {}): Svg =>
  felt(path, material, { outline: OUTLINE, shade: 5, ...look });

/** The running stitch on it. */
export const seam = (path: string, thread: Colour = CREAM): Svg => stitch(path, thread, 1.4, '5 4');

export const stroke = (path: string, colour: Colour, width = OUTLINE): Svg => rule(path, colour, width);

/** A rod or string with an outline. */
export const rod = (path: string, colour: Colour, width = 5): Svg =>
  rule(path, line(colour), width + 2 * OUTLINE) + rule(path, colour, width);

/** The colour of faces and marks on a cloth: its line, or a light thread where the cloth is dark itself. */
export const mark = (colour: Colour): Colour => (brightness(colour) < TOO_DARK ? light(colour, 0.7) : line(colour));
