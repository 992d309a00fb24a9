import { type Colour, LEAF } from '../base/colours.ts';
import { felt, type FeltLook, stitch } from '../base/felt.ts';
import type { Cloth } from '../base/cloths.ts';
import { ellipse, rule, type Svg } from '../base/svg.ts';

/** The felts in the icon drawer. The other colours of an icon are those of the interface. */
export const RED: Colour = '#E4573D';
export const GREEN: Colour = '#5B8C4A';
export const DENIM: Colour = '#3F78B0';
export const PEACH: Colour = '#E98A5B';
export const WOOD: Colour = '#C98F56';
export const CREAM: Colour = '#FFF3DC';
export const SKIN: Colour = '#C98447';
export const METAL: Colour = '#C9CFDD';
export const THREAD: Colour = '#FFF7DD';

/** A piece of an icon; all icons are drawn on a grid of 64 with a margin of 4. */
export const piece = (path: string, material: Cloth | Colour, look: FeltLook = {}): Svg =>
  felt(path, material, { shade: 5, ...look });

/** The light running stitch on an icon's piece. */
export const seam = (path: string, width = 2.2): Svg => stitch(path, THREAD, width);

/** Dashes that stand for a line of writing. */
export const writing = (path: string): Svg => stitch(path, THREAD, 3.6, '7 5');

/** A strap, cord or stem: a thick line with an outline. */
export const strap = (path: string, colour: Colour, outline: Colour, width: number, edge = 2.6): Svg =>
  rule(path, outline, width + 2 * edge) + rule(path, colour, width);

/** The green plus on a picture of something that can be added; its middle lies at x, y. */
export const added = (x: number, y: number): Svg =>
  piece(ellipse(x, y, 13), LEAF, { shade: 3 }) + rule(`M${x} ${y - 6}v12M${x - 6} ${y}h12`, '#FFF', 4.5);
