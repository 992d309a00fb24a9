import { brightness, type Colour, dark, light, line } from '../../base/colours.ts';
import { cord, felt, stitch } from '../../base/felt.ts';
import { rule, type Svg } from '../../base/svg.ts';
import { sprite, type Sprite } from '../garment.ts';

/** Hair behind the body, in shadow. `behind` is what hangs further back still. */
export const back = (path: string, colour: Colour, behind: Svg = ''): Sprite =>
  sprite(-100, behind + felt(path, dark(colour, 0.16), { outlineColour: line(colour), outline: 3.4, shade: 0 }));

/** Strands drawn on hair: darker than light hair, lighter than dark hair. */
export const strandOf = (colour: Colour): Colour =>
  brightness(colour) < 0.3 ? light(colour, 0.18) : dark(colour, 0.36);

/** Hair around the face: one lock of felt with drawn strands and a thread of light. */
export const locks = (path: string, colour: Colour, strands: string): Svg =>
  felt(path, colour, {
    outline: 3.4,
    shadeStrength: 0.3,
    rim: 0,
    inside:
      `<g opacity=".7">${stitch('M-84 -150C-60 -196 0 -206 60 -190', light(colour, 0.45), 5.5, '20 13')}</g>` +
      rule(strands, strandOf(colour), 3),
  });

/** A ribbon or rubber band around hair. */
export const band = (path: string, colour: Colour, width = 11): Svg => cord(path, colour, width - 4.5, width);
