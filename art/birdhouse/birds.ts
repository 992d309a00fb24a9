/*
 * Draws one bird shape in five pairs of colours, around 0, 0, so that the caller decides where the
 * hole is. The diamond is laid on last, over the breast.
 */
import { type Colour, GOLD, INK, PLUM } from '../base/colours.ts';
import { felt } from '../base/felt.ts';
import { at, ellipse, fill, type Svg } from '../base/svg.ts';
import { diamond } from '../icons/diamond.ts';

/** A bird that looks out of its hole, with a diamond on its breast. */
const peeper = (feathers: Colour, breast: Colour): Svg =>
  felt('M-40 46C-52 4 -40 -44 0 -46C40 -44 52 4 40 46Z', feathers, {
    inside: fill('M-26 60C-34 20 -20 -2 0 -2C20 -2 34 20 26 60Z', breast),
  }) +
  felt('M-8 -44C-18 -62 -4 -68 2 -62C4 -70 18 -66 8 -44Z', breast, { shade: 2, outline: 2.6 }) +
  fill(ellipse(-17, -14, 9) + ellipse(17, -14, 9), INK) +
  fill(ellipse(-20, -18, 3.4) + ellipse(14, -18, 3.4), '#FFFFFF') +
  felt('M-9 -5H9L0 9Z', GOLD, { shade: 2, outline: 2.6 }) +
  at(-26, 8, 0.82, diamond);

/**
 * The position decides the address: the first bird becomes bird1.png. Reordering the list swaps
 * pictures under existing addresses.
 */
export const BIRDS: Svg[] = [
  peeper('#E4573D', '#F7D08A'),
  peeper(PLUM, '#F3D3E0'),
  peeper('#3F78B0', '#CFE4F4'),
  peeper('#5B8C4A', '#F4F7E4'),
  peeper(GOLD, '#FFF7E8'),
];
