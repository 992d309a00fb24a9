import { INK, line, OAT } from '../base/colours.ts';
import { fill, rule, type Svg } from '../base/svg.ts';

/**
 * A hem lies over the upper or lower edge of a card and has the card's teeth: two at each corner, between them one that is
 * repeated. Each piece is a mask for the cloth and a line on it.
 */
export const HEM = { corner: 24, tooth: 12, height: 48 };

const DEPTH = 3.3;
const across = (count: number) => `l6 ${DEPTH}l6 -${DEPTH}`.repeat(count);
const down = `l${DEPTH} -6l-${DEPTH} -6`.repeat(HEM.height / 12);

const corner = `M0 ${HEM.height}${down}${across(2)}`;
const tooth = `M-12 0${across(3)}`;

const shown = (art: Svg, isRight: boolean, isLow: boolean): Svg =>
  `<g transform="translate(${isRight ? HEM.corner : 0} ${isLow ? HEM.height : 0}) scale(${isRight ? -1 : 1} ${isLow ? -1 : 1})">${art}</g>`;

export const hemCorner = (isRight: boolean, isLow: boolean) => ({
  mask: shown(fill(`${corner}V${HEM.height}Z`, INK), isRight, isLow),
  edge: shown(rule(corner, line(OAT), 2), isRight, isLow),
});
export const hemTooth = (isLow: boolean) => ({
  mask: shown(fill(`${tooth}V${HEM.height}H-12Z`, INK), false, isLow),
  edge: shown(rule(tooth, line(OAT), 2), false, isLow),
});
