/*
 * Maps each address to a size and a draw function, which builds the art when called.
 */
import { LINEN } from '../base/colours.ts';
import { at } from '../base/svg.ts';
import type { Picture, Pictures } from '../picture.ts';
import { bow } from './bow.ts';
import { TAG, tag } from './tag.ts';

/**
 * The side of 8 and a margin of 4 widen the picture: 84 becomes 96.
 */
const hung = (width: number, colour: string): Picture => ({
  width: width + TAG.side + 4,
  height: TAG.height,
  draw: () => tag(width, colour),
});

export const giftPictures: Pictures = {
  'gift/img/bow.png': { width: 124, height: 100, draw: () => at(62, 36, 1, bow) },
  'gift/img/tag_diamonds.svg': hung(84, '#CDE9DF'),
  'gift/img/tag_sapphires.svg': hung(84, '#C9D2F2'),
  'gift/img/tag_gift.svg': hung(60, LINEN),
};
