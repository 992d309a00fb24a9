import { type Colour, INK, line } from '../base/colours.ts';
import { felt } from '../base/felt.ts';
import { ellipse, rule, type Svg } from '../base/svg.ts';

/** A sewn-on button with two holes, through which the creature looks. */
const eye = (x: number, y: number, radius: number): Svg =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${INK}" stroke="${line(INK)}" stroke-width="1.6"/>` +
  `<circle cx="${x}" cy="${y}" r="${radius - 2.6}" fill="none" stroke="#FFFFFF" stroke-opacity=".35" stroke-width="1.4"/>` +
  `<circle cx="${x - radius * 0.27}" cy="${y - radius * 0.27}" r="${radius * 0.2}" fill="#FFFFFF"/>` +
  `<circle cx="${x + radius * 0.27}" cy="${y + radius * 0.25}" r="${radius * 0.17}" fill="#FFFFFF" opacity=".8"/>`;

/** Two button eyes at the same height, `apart` from middle to middle around x. */
export const eyes = (x: number, y: number, apart = 23, radius = 9): Svg =>
  eye(x - apart / 2, y, radius) + eye(x + apart / 2, y, radius);

export const smile = (x: number, y: number, colour: Colour, width = 7): Svg =>
  rule(`M${x - width} ${y}Q${x} ${y + width} ${x + width} ${y}`, line(colour), 3);

/** Two small feet that look out below the body. */
export const feet = (y: number, colour: Colour, apart = 28): Svg =>
  [-apart / 2, apart / 2].map((x) => felt(ellipse(x, y, 10, 6), colour, { shade: 2, outline: 2.4 })).join('');
