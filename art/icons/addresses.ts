import type { Svg } from '../base/svg.ts';
import type { Pictures } from '../picture.ts';
import { GLYPHS } from './glyphs.ts';
import * as objects from './objects.ts';

const pictures = (drawings: Record<string, Svg>, address: (name: string) => string): Pictures =>
  Object.fromEntries(
    Object.entries(drawings).map(([name, art]) => [
      address(name),
      { width: 64, height: 64, density: 2.5, draw: () => art },
    ]),
  );

/** Objects are pictures; glyphs are masks that take the colour of the text around them. */
export const iconPictures: Pictures = {
  ...pictures(objects, (name) => `img/icons/${name}.png`),
  ...pictures(GLYPHS, (name) => `img/icons/${name}.svg`),
  ...pictures({ ...objects, ...GLYPHS }, (name) => `img/ibtn/${name}.png`), // the "icon" of a page's ibutton
};
