import { type Colour, INK, LINEN, POPPY, SKY, TEAL } from '../base/colours.ts';
import type { Svg } from '../base/svg.ts';
import type { Picture, Pictures } from '../picture.ts';
import { alert, errorArrow } from './alert.ts';
import { MARGIN, SHADOW, swatch, type SwatchLook } from './swatch.ts';
import { threadRound } from './thread.ts';

/** A picture that takes the size of the box it is laid on. */
const fluid = (art: Svg): Picture => ({ width: 0, height: 0, draw: () => art });

function card(look: SwatchLook): Picture {
  const { size, art } = swatch(look);
  return { width: size + 2 * MARGIN, height: size + MARGIN + SHADOW, draw: () => art };
}
const coloured = (colour: Colour): Picture => card({ colour, thread: '#FFF7DD' });

export const interfacePictures: Pictures = {
  'img/interface/thread-light.svg': fluid(threadRound('#FFFBF0', 0.55)),
  'img/interface/thread-dark.svg': fluid(threadRound(INK, 0.3)),
  'img/interface/alert.svg': { width: 27, height: 27, draw: () => alert },
  'img/interface/error-arrow.svg': { width: 40, height: 24, draw: () => errorArrow },
  'img/interface/card.svg': card({}),
  'img/interface/card-plain.svg': card({ thread: '' }),
  'img/interface/card-selected.svg': card({
    colour: '#FFE7B0',
    outline: POPPY,
    outlineWidth: 4,
    thread: '#E0A030',
  }),
  'img/interface/card-linen.svg': card({ colour: LINEN }),
  'img/interface/card-teal.svg': coloured(TEAL),
  'img/interface/card-sky.svg': coloured(SKY),
  'img/interface/card-honey.svg': coloured('#F7D08A'),
  'img/interface/card-peach.svg': coloured('#F3C0A8'),
  'img/interface/card-lilac.svg': coloured('#D8C3E6'),
  'img/interface/card-sage.svg': coloured('#BFD7A6'),
  'img/interface/dialog.svg': card({ tooth: 18, outlineWidth: 2.8, inset: 14, round: 10 }),
};
