import { type Colour, isPale } from '../base/colours.ts';
import { stitch } from '../base/felt.ts';
import { idOf, type Svg } from '../base/svg.ts';
import { THREAD } from './materials.ts';

/** Colours of a sky from the top, through its middle, to the horizon. */
export type SkyColours = [top: Colour, middle: Colour, low: Colour];

/** The sky, the one thing in the land with a gradient, and the wind stitched across it. */
export function sky(width: number, height: number, [top, middle, low]: SkyColours, horizon = 0.75): Svg {
  const stops =
    `<stop offset="0" stop-color="${top}"/><stop offset="${+(horizon * 0.56).toFixed(3)}" stop-color="${middle}"/>` +
    `<stop offset="${horizon}" stop-color="${low}"/>`;
  const id = idOf(stops);
  const gusts = Array.from({ length: Math.ceil((height * horizon) / 46) }, (_, i) => {
    const y = i * 46;
    return `M${-20 + (i % 3) * 9} ${y + 22}C${width * 0.3} ${y - 6} ${width * 0.6} ${y + 52} ${width + 20} ${y + 14}`;
  });
  return (
    `<linearGradient id="${id}" x2="0" y2="1">${stops}</linearGradient><rect width="${width}" height="${height}" fill="url(#${id})"/>` +
    `<g opacity="${isPale(middle) ? 0.32 : 0.2}">${stitch(gusts.join(''), THREAD, 2.2, '10 16')}</g>`
  );
}
