import type { Picture, Pictures } from '../picture.ts';
import type { Svg } from '../base/svg.ts';
import { GLYPHS } from './glyphs.ts';
import * as objects from './objects.ts';

const icon = (art: Svg): Picture => ({ width: 64, height: 64, density: 2.5, draw: () => art });

/** Objects are pictures; glyphs are masks that take the colour of the text around them. */
export const iconPictures: Pictures = {
  ...Object.fromEntries(Object.entries(objects).map(([name, art]) => [`img/icons/${name}.png`, icon(art)])),
  ...Object.fromEntries(Object.entries(GLYPHS).map(([name, art]) => [`img/icons/${name}.svg`, icon(art)])),
};
