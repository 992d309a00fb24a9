/*
 * Builds a snowy village eight cells wide in layers: sky, falling snow, a far hill, houses, a near
 * hill, then firs and a snowman in front. Houses and firs are drawn with their foot at or near y
 * 0, so `at` can stand them on a hill. Colours are mixed from the sky, which ties the scene
 * together.
 */
import { type Colour, dark, light, line, mix } from '../../base/colours.ts';
import { at, fill } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { seam, stroke } from '../joinery/felt.ts';
import { around, dot, each, rectangle, times } from '../joinery/flat.ts';
import { calm, FOOT, hills, WALL_HEIGHT } from '../joinery/tiles.ts';

/** Winter village with light in the windows. */
export const winterVillage: Furnishing = {
  cells: [8, WALL_HEIGHT],
  suits: [2, 3, 4, 8, 9, 13],
  draw: ({ main, second, thread }) => {
    const sky = mix(calm(main, 0.34), '#7C8FB8', 0.4);
    const snow = light(sky, 0.82);
    const [red, yellow, blue] = [mix(sky, second, 0.6), mix(sky, thread, 0.6), mix(sky, main, 0.75)];
    // The gable rises by 0.62 of the width: 36 wide and 34 high puts the ridge about 56 above the
    // foot. Snow is drawn over the roof edge and juts out 4 at both sides; the windows sit 2 below
    // the eaves.
    const house = (colour: Colour, width: number, height: number) =>
      rectangle(-width / 2, -height, width, height, colour) +
      fill(`M${-width / 2} ${-height}L0 ${-height - width * 0.62}L${width / 2} ${-height}Z`, colour) +
      stroke(`M${-width / 2 - 4} ${-height + 2}L0 ${-height - width * 0.66}L${width / 2 + 4} ${-height + 2}`, snow, 6) +
      rectangle(-4, -14, 8, 14, dark(colour, 0.35), 4) +
      times(2, (i) => rectangle(i * 14 - 12, -height + 2, 9, 11, '#FBE0A0', 2)) +
      dot(0, -height - width * 0.24, 4, '#FBE0A0');
    // Going down, a tier sits 16 lower, reaches 4 further to both sides and is a little darker.
    // The lower tiers are drawn later and overlap the ones above.
    const fir = (colour: Colour) =>
      each(
        [0, 1, 2],
        (i) =>
          fill(
            `M0 ${-62 + i * 16}L${12 + i * 4} ${-34 + i * 16}Q0 ${-28 + i * 16} ${-12 - i * 4} ${-34 + i * 16}Z`,
            dark(colour, i * 0.05),
          ) + seam(`M${-8 - i * 4} ${-37 + i * 16}Q0 ${-32 + i * 16} ${8 + i * 4} ${-37 + i * 16}`, snow),
      );
    const flake = around(6, stroke('M0 0V-9M0 -5L-3 -7.5M0 -5L3 -7.5', snow, 1.6));
    const green = mix(sky, '#3F7F6A', 0.65);
    return (
      rectangle(0, 0, 320, FOOT, sky) +
      times(Math.ceil(WALL_HEIGHT / 2) * 5, (i) => {
        // Snow is scattered by arithmetic and not by chance, so the drawing comes out the same
        // each time. 67 and 320 share no factor, so x does not repeat before 320 flakes; number 5
        // lands at 45.
        const x = (i * 67 + 30) % 320;
        // No snow is placed lower than FOOT - 150.
        const y = FOOT - 150 - ((i * 37) % ((WALL_HEIGHT - 3.6) * 45));
        // Numbers divisible by three become a full flake, turned a little further each time; the
        // others are plain dots.
        return i % 3 ? dot(x, y, 2.2, snow) : at(x, y, 0.8, flake, i * 9);
      }) +
      fill(hills(320, FOOT - 66, FOOT, 14, 2, 1)[0], light(sky, 0.45)) +
      at(44, FOOT - 60, 1, house(red, 36, 34)) +
      at(92, FOOT - 54, 0.9, fir(green)) +
      at(138, FOOT - 58, 1, house(yellow, 44, 28)) +
      at(186, FOOT - 62, 0.75, fir(green)) +
      at(234, FOOT - 62, 1, house(blue, 34, 42)) +
      at(286, FOOT - 62, 1, house(yellow, 30, 26)) +
      fill(hills(320, FOOT - 34, FOOT, 12, 1, 3)[0], snow) +
      at(20, FOOT - 26, 1, fir(green)) +
      at(262, FOOT - 22, 1.1, fir(green)) +
      at(
        178,
        FOOT - 24,
        1,
        dot(0, -8, 11, '#FFFDF6') +
          dot(0, -24, 8, '#FFFDF6') +
          stroke('M-8 -17Q0 -12 8 -17M6 -16v8', red, 3.4) +
          dot(-3, -26, 1.2, line(second)) +
          dot(3, -26, 1.2, line(second)) +
          fill('M0 -24l8 2l-8 1Z', '#E08A50'),
      )
    );
  },
};
