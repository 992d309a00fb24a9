import { createRequire } from 'node:module';
import { type RenderedImage, renderAsync } from '@resvg/resvg-js';
import sharp from 'sharp';
import { picture, type Svg } from './base/svg.ts';

const require = createRequire(import.meta.url);
// System fonts stay off: the same drawing must give the same pixels on every machine.
const fontFiles = [
  '500Medium/Baloo2_500Medium.ttf',
  '700Bold/Baloo2_700Bold.ttf',
  '800ExtraBold/Baloo2_800ExtraBold.ttf',
].map((file) => require.resolve(`@expo-google-fonts/baloo-2/${file}`));

/**
 * Draws a whole SVG picture, `width` pixels wide. A clipped or half-transparent group that lies further outside the
 * picture than the picture is large aborts the whole process, so a small part of a large drawing is cut out of the
 * finished PNG instead.
 */
export const draw = (whole: Svg, width: number): Promise<RenderedImage> =>
  renderAsync(whole, {
    fitTo: { mode: 'width', value: Math.round(width) },
    // Reading the fonts takes longer than most drawings.
    font: { fontFiles: whole.includes('<text') ? fontFiles : [], loadSystemFonts: false, defaultFontFamily: 'Baloo 2' },
  });

/** Draws SVG into a PNG of exactly width x height times density pixels. */
export async function raster(art: Svg, width: number, height: number, density = 1): Promise<Buffer> {
  return (await draw(picture(width, height, art), width * density)).asPng();
}

/** The same picture in a third of the bytes: our drawings have few colours. */
export const smallPng = (drawn: Buffer): Promise<Buffer> =>
  sharp(drawn).png({ compressionLevel: 9, palette: true, quality: 95, effort: 7 }).toBuffer();
