/*
 * Makes a small landscape print from a sky and a land colour, and shows two such prints as a pile.
 */
import { GOLD, OAT } from '../base/colours.ts';
import { at, ellipse, fill } from '../base/svg.ts';
import { piece } from './felts.ts';

/** A printed picture, 62 x 58. */
export const photo = (sky: string, land: string) =>
  piece('M0 4H62V54H0Z', OAT, { shade: 3 }) +
  fill('M6 10H56V48H6Z', sky) +
  fill(ellipse(42, 20, 6), GOLD) +
  fill('M6 40C20 26 34 44 56 34V48H6Z', land);

/**
 * At 0.62 the first print ends at 2 + 38.4 = 40.4, so the second, which starts at 22, overlaps it.
 */
export const pictures = at(2, 4, 0.62, photo('#A9D9D2', '#FFF7E8')) + at(22, 22, 0.62, photo('#D8A0A8', '#5B9C6A'));
