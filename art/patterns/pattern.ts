import { type Colour, dark, mix, OAT } from '../base/colours.ts';
import { at, rule, type Svg } from '../base/svg.ts';

/** One tile of a portrait's background; it joins itself on all four sides. */
export interface Pattern {
  width: number;
  height: number;
  art: Svg;
}

/** Tone of a motif that stays close to its ground, so that the avatar before it is seen first. */
export const pale = (ground: Colour, share = 0.42): Colour => mix(ground, OAT, share);

/** The threads of the cloth: short dashes, every second row shifted by half, as near to 10 apart as the tile allows. */
function threads(ground: Colour, width: number, height: number): Svg {
  const [across, down] = [Math.round(width / 10) || 1, 2 * (Math.round(height / 10) || 1)];
  const [dash, row] = [width / across, height / down];
  const rows = Array.from({ length: down }, (_, y) => {
    const dashes = Array.from(
      { length: across },
      (_, x) => `M${(x + (y % 2 ? 0.56 : 0.06)) * dash} ${(y + 0.5) * row}h${dash * 0.36}`,
    );
    return dashes.join('');
  });
  return `<g opacity=".5">${rule(rows.join(''), dark(ground, 0.16), 1.1)}</g>`;
}

export const tile = (ground: Colour, width: number, height: number, art: Svg): Pattern => ({
  width,
  height,
  art: `<rect width="${width}" height="${height}" fill="${ground}"/>${art}`,
});

/** A tile of plain cloth with something printed on it. */
export const printed = (ground: Colour, width: number, height: number, print: Svg): Pattern =>
  tile(ground, width, height, threads(ground, width, height) + print);

/** Two of the motif on a square tile, each in the gap between the others. A motif lies around 0, 0 and is about 22 wide. */
export const scattered = (ground: Colour, width: number, motif: Svg, scale = 0.86): Pattern =>
  printed(ground, width, width, [0.25, 0.75].map((share) => at(width * share, width * share, scale, motif)).join(''));

/** One of the motif on each tile: straight rows and columns. */
export const inRows = (ground: Colour, width: number, motif: Svg, scale = 0.86): Pattern =>
  tile(ground, width, width, at(width / 2, width / 2, scale, motif));
