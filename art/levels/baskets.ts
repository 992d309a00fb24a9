/*
 * Draws one basket in two states, painted from back to front, so that the order of the parts
 * decides what hides what. Closed, the cloth and bow come after the wicker and cover its opening.
 * Open, the lining, the dark opening and the sparkles come before it, and the rim and the hanging
 * cloth after.
 */
import type { Cloth } from '../base/cloths.ts';
import { type Colour, INK, light } from '../base/colours.ts';
import { felt, stitch } from '../base/felt.ts';
import { at, ellipse, fill, type Svg } from '../base/svg.ts';
import { rim, wicker } from './wicker.ts';

/**
 * The lower edge hangs in eight scallops, deepest in the middle, as the upper edge of the wicker
 * dips there too.
 */
const LID =
  'M14 100C14 48 66 30 120 30C174 30 226 48 226 100Q212 116 199 102Q186 118 173 104Q160 120 146 105Q133 121 120 105Q107 121 94 105Q80 120 67 104Q54 118 41 102Q28 116 14 100Z';

/**
 * The loops mirror each other about x = 120. The knot comes last, to cover the point where loops
 * and ends meet.
 */
const bow = (colour: Colour): Svg =>
  felt('M120 46C96 14 66 16 70 40C72 62 102 58 120 46Z', colour, { shade: 6, outline: 4 }) +
  felt('M120 46C144 14 174 16 170 40C168 62 138 58 120 46Z', colour, { shade: 6, outline: 4 }) +
  felt('M110 50L92 82L108 78L120 54ZM130 50L148 82L132 78L120 54Z', colour, { shade: 4, outline: 4 }) +
  felt(ellipse(120, 46, 13, 12), light(colour, 0.14), { shade: 4, outline: 4 });

/**
 * Must come first in both baskets, or it would darken the wicker.
 */
const shadow = `<ellipse cx="124" cy="206" rx="100" ry="12" fill="${INK}" opacity=".3"/>`;

/** A basket that hides a prize under its cloth. 240 x 216. */
export const closedBasket = (cloth: Cloth, ribbon: Colour): Svg =>
  shadow +
  wicker() +
  felt(LID, cloth, { shade: 12, outline: 4.5 }) +
  stitch('M28 92C40 56 80 44 120 44C160 44 200 56 212 92', '#FFFBE8', 3.6, '10 8') +
  bow(ribbon);

/**
 * Its four points lie 10 from the middle, so a size of 1.5 makes it 30 across.
 */
const sparkle = (x: number, y: number, size: number): Svg =>
  at(x, y, size, fill('M0 -10Q1.500 -1.500 10 0Q1.500 1.500 0 10Q-1.500 1.500 -10 0Q-1.500 -1.500 0 -10Z', '#FFF3B0'));

/** The same basket with its cloth thrown back and its ribbon undone; what was in it leaves a glow. */
export const openBasket = (cloth: Cloth, ribbon: Colour): Svg => {
  // The cloth thrown back shows its inner side: the main colour, lighter and without the weave.
  const lining = light(cloth.main, 0.34);
  // Both ellipses reach below the opening, to 124 and 125; the wicker painted later hides what
  // lies under its edge.
  const glow = fill(ellipse(120, 106, 88, 18), '#F7C84B') + fill(ellipse(120, 110, 64, 15), '#FFF3B0');
  return (
    shadow +
    felt('M18 98C0 74 16 46 46 50C56 26 98 22 120 36C142 22 184 26 194 50C224 46 240 74 222 98Z', lining, {
      shade: 10,
      outline: 4.5,
    }) +
    stitch(
      'M26 84C20 66 34 56 54 62C64 38 98 36 120 50C142 36 176 38 186 62C206 56 220 66 214 84',
      '#FFFBE8',
      3.6,
      '10 8',
    ) +
    felt(ellipse(120, 97, 100, 19), '#6B4A3A', { shade: 0, outline: 4.5, inside: glow }) +
    sparkle(92, 78, 1.1) +
    sparkle(150, 70, 1.5) +
    sparkle(122, 88, 0.7) +
    wicker() +
    rim +
    felt(
      'M44 96Q104 118 166 106Q164 124 152 132Q148 148 134 150Q126 166 110 162Q96 170 88 154Q72 152 70 136Q52 126 44 96Z',
      cloth,
      { shade: 8, outline: 4.5 },
    ) +
    stitch('M60 110Q74 144 106 152Q138 144 150 118', '#FFFBE8', 3.6, '10 8') +
    felt('M186 98L200 95C206 112 194 122 204 142L192 137L184 148C178 126 190 116 186 98Z', ribbon, {
      shade: 4,
      outline: 4,
    })
  );
};
