import { createRequire } from 'node:module';
import { renderAsync } from '@resvg/resvg-js';
import { picture, type Svg } from './base/svg.ts';

const require = createRequire(import.meta.url);
// System fonts stay off: the same drawing must give the same pixels on every machine.
const fontFiles = [
  '500Medium/Baloo2_500Medium.ttf',
  '700Bold/Baloo2_700Bold.ttf',
  '800ExtraBold/Baloo2_800ExtraBold.ttf',
].map((file) => require.resolve(`@expo-google-fonts/baloo-2/${file}`));

/**
 * Draws SVG into a PNG of exactly width x height times density pixels. A clipped or half-transparent group that lies
 * further outside the picture than the picture is large aborts the whole process, so a small part of a large drawing
 * is cut out of the finished PNG instead.
 */
export async function raster(art: Svg, width: number, height: number, density = 1): Promise<Buffer> {
  const drawn = await renderAsync(picture(width, height, art), {
    fitTo: { mode: 'width', value: Math.round(width * density) },
    font: { fontFiles, loadSystemFonts: false, defaultFontFamily: 'Baloo 2' },
  });
  return drawn.asPng();
}
