import { rule, type Svg } from '../base/svg.ts';

/** The motif of a wall's cloth, 44 x 96. It is translucent, so that it darkens whatever colour the wall has. */
export const crosses: Svg = `<g opacity=".15">${rule('M6 10l11 11m0 -11l-11 11M28 58l11 11m0 -11l-11 11', '#1F6A5E', 4)}</g>`;
