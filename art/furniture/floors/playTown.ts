/*
 * Lays out a town seen from above on a 240 px tile, six cells of 40 px each way. Two roads cross
 * it, with houses, trees and a pond in the four blocks between and cars on top. The roads leave at
 * the same height on opposite sides, so they join up when the tile is repeated, and nothing else
 * crosses an edge.
 */
import { type Colour, dark, light, mix } from '../../base/colours.ts';
import { at, fill } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { CREAM, seam, stroke } from '../joinery/felt.ts';
import { dot, rectangle } from '../joinery/flat.ts';
import { calm } from '../joinery/tiles.ts';

/** A town of felt with roads a cell wide, for toy cars. */
export const playTown: Furnishing = {
  cells: [6, 6],
  draw: ({ main, second, thread }) => {
    const felt = mix('#A9C795', calm(main, 0.4), 0.2);
    const road = mix('#B9B4C4', calm(main, 0.4), 0.18);
    // The order is shadow, roof, upper half, ridge, chimney. A roof at 14, 14 of 44 by 32 has its
    // ridge at y 30 and its chimney from 47 to 53 across. The chimney needs a house clearly wider
    // than 11 px.
    const roof = (x: number, y: number, width: number, height: number, colour: Colour) =>
      rectangle(x + 3, y + 3, width, height, dark(felt, 0.2), 3) +
      rectangle(x, y, width, height, calm(colour, 0.25), 3) +
      rectangle(x, y, width, height / 2, calm(colour, 0.42), 3) +
      stroke(`M${x + 2} ${y + height / 2}H${x + width - 2}`, CREAM, 1.6) +
      rectangle(x + width - 11, y + 5, 6, 6, dark(calm(colour), 0.3), 1);
    // Shadow, crown and highlight all scale with the radius except for the shadow's fixed shift of
    // 2 px.
    const tree = (x: number, y: number, radius: number) =>
      dot(x + 2, y + 2, radius, dark(felt, 0.18)) +
      dot(x, y, radius, mix(felt, '#4E8F5A', 0.75)) +
      dot(x - radius * 0.25, y - radius * 0.25, radius * 0.55, mix(felt, '#4E8F5A', 0.4));
    // Drawn around 0, 0 and lengthwise along x, so that a turn by 90 puts it on the upright road
    // without moving its centre.
    const car = (colour: Colour) =>
      rectangle(-11, -6, 22, 12, colour, 4) +
      rectangle(-5, -5, 11, 10, light(colour, 0.65), 2) +
      rectangle(-2, -4, 5, 8, colour, 1);
    // Both roads span 80 to 120, one cell wide. The kerb is drawn as four corners that stop at the
    // crossing and leave it open, and the dashed middle lines break off there too. Cars sit 10 px
    // off the middle at 90 or 110, which keeps each in a lane. One car takes thread where second
    // is cream, the colour of the road markings.
    return (
      rectangle(0, 0, 240, 240, felt) +
      rectangle(0, 80, 240, 40, road) +
      rectangle(80, 0, 40, 240, road) +
      stroke('M0 80H80V0M120 0V80H240M0 120H80V240M120 240V120H240', light(road, 0.55), 2) +
      seam('M6 100H76M126 100H236M100 6V76M100 126V236', CREAM) +
      stroke('M92 70v8M100 70v8M108 70v8', CREAM, 4) +
      roof(14, 14, 44, 32, main) +
      roof(140, 18, 34, 30, second) +
      roof(190, 28, 36, 36, thread) +
      roof(20, 170, 36, 44, thread) +
      roof(186, 186, 38, 30, main) +
      fill('M134 150C130 134 160 130 172 140C184 148 178 172 160 174C142 176 136 164 134 150Z', '#A3CFD6') +
      stroke('M146 152q4 -4 8 0t8 0', CREAM, 1.6) +
      dot(162, 162, 2.6, '#FFFDF6') +
      tree(66, 62, 8) +
      tree(18, 62, 6) +
      tree(22, 144, 9) +
      tree(62, 150, 7) +
      tree(140, 64, 7) +
      tree(214, 140, 9) +
      tree(196, 156, 6) +
      tree(144, 212, 9) +
      tree(162, 222, 6) +
      at(46, 110, 1, car(calm(second === CREAM ? thread : second, 0.12))) +
      at(190, 90, 1, car(calm(thread, 0.15))) +
      at(110, 196, 1, car(calm(main, 0.15)), 90)
    );
  },
};
