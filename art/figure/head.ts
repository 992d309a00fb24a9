import { type Colour, line, mix } from '../base/colours.ts';
import { felt } from '../base/felt.ts';
import { ellipse, idOf, rule, type Svg } from '../base/svg.ts';
import { EYE_FIT, EYE_HOLES, fitted, lidShadow } from './eyes.ts';
import { browsOf, featureOf } from './features.ts';
import { CLOSED_LIDS } from './lashes.ts';
import type { Gender } from './measures.ts';

/** Outline of the bare skull, up from the head joint. It hides the white behind the eyes, which ends at (99, -41). */
export const SKULL =
  'M-97 -92C-99 -162 -58 -200 4 -200C70 -200 107 -160 105 -98C107 -72 107 -54 97 -35C82 -10 48 11 18 11C-18 11 -64 -8 -83 -40C-93 -58 -97 -74 -97 -92Z';

const CHEEKS = 'M-62 -25l5 -8M-52 -22l5 -8M-42 -20l5 -8M60 -20l5 -8M69 -23l5 -8M78 -27l5 -8';

function bare(gender: Gender, skin: Colour): Svg {
  return (
    felt(ellipse(-95, -58, 13, 18), skin, { shade: 0 }) +
    `<g opacity=".7">${rule('M-99 -64q8 3 4 13', line(skin), 2.4)}</g>` +
    felt(SKULL, skin, { outline: 3.2, shade: 10, shadeStrength: 0.16, rim: 0 }) +
    `<g opacity=".75">${rule(CHEEKS, mix(skin, '#E0484F', 0.55), 4)}</g>` +
    rule('M-54 -105Q-34 -116 -10 -107M46 -108Q66 -116 84 -105', browsOf(skin), gender === 'girl' ? 5 : 7.5) +
    rule('M24 -39Q32 -33 23 -30', featureOf(skin), 3.4)
  );
}

/** The head with two holes, through which the eyes are seen. */
export function openHead(gender: Gender, skin: Colour): Svg {
  const fit = EYE_FIT[gender] && ` transform="${EYE_FIT[gender]}"`;
  const holes = `<path d="${EYE_HOLES}"${fit}/>`;
  // Clipping knows no "all but": the frame around the head and the holes in it make one path.
  const face = `<path clip-rule="evenodd" d="M-200 -300H200V100H-200Z${EYE_HOLES}"${fit}/>`;
  return (
    `<clipPath id="${idOf(face)}">${face}</clipPath><g clip-path="url(#${idOf(face)})">${bare(gender, skin)}</g>` +
    `<clipPath id="${idOf(holes)}">${holes}</clipPath><g clip-path="url(#${idOf(holes)})">${fitted(gender, lidShadow)}</g>` +
    fitted(gender, rule(EYE_HOLES, line(skin), 2))
  );
}

/** The head with closed lids. */
export const closedHead = (gender: Gender, skin: Colour): Svg =>
  bare(gender, skin) + fitted(gender, rule(CLOSED_LIDS, featureOf(skin), 4));
