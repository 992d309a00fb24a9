/** A piece of SVG markup. */
export type Svg = string;

/**
 * An element id made from what the element holds. The same drawing so has the same text every time,
 * which keeps finished pictures valid, and equal elements in one picture may share an id.
 */
export function idOf(content: Svg): string {
  let hash = 0x811c9dc5;
  for (let i = 0; i < content.length; i++) hash = Math.imul(hash ^ content.charCodeAt(i), 0x01000193);
  return `i${(hash >>> 0).toString(36)}${content.length.toString(36)}`;
}

export const at = (x: number, y: number, scale: number, art: Svg, turn = 0): Svg =>
  `<g transform="translate(${x} ${y}) scale(${scale}) rotate(${turn})">${art}</g>`;

export const mirrored = (art: Svg): Svg => `<g transform="scale(-1 1)">${art}</g>`;

/** Path of an ellipse. */
export const ellipse = (x: number, y: number, rx: number, ry = rx): string =>
  `M${x - rx} ${y}a${rx} ${ry} 0 1 0 ${2 * rx} 0a${rx} ${ry} 0 1 0 ${-2 * rx} 0Z`;

/** A filled path without outline. */
export const fill = (path: string, colour: string, opacity = 1): Svg =>
  `<path d="${path}" fill="${colour}"${opacity < 1 ? ` opacity="${opacity}"` : ''}/>`;

/** A plain drawn line. */
export const rule = (path: string, colour: string, width = 2.4): Svg =>
  `<path d="${path}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;

/**
 * A whole picture; `box` shows another part of the drawing than the one from 0, 0. It gives way in both directions, so
 * that a style sheet can repeat it a whole number of times without gaps.
 */
export const picture = (width: number, height: number, art: Svg, box = `0 0 ${width} ${height}`): Svg =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="${box}" preserveAspectRatio="none">${art}</svg>`;

/** A whole picture without a size of its own: lengths in it are CSS pixels, percentages those of its box. */
export const fluidPicture = (art: Svg): Svg =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="100%" height="100%">${art}</svg>`;
