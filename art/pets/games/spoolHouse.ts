/*
 * Draws the spool house once, when the module loads, and exports the door positions that other art
 * must share. The roof, its rim, the thread and the wooden boards are stacked so that later pieces
 * hide the edges of earlier ones. The doorways go on last and hold frames only, without leaves.
 */
import { dark } from '../../base/colours.ts';
import { felt, stitch } from '../../base/felt.ts';
import { at, ellipse, fill, rule, type Svg } from '../../base/svg.ts';
import { doorFrame } from './door.ts';

/**
 * The roof peaks at y -4, so a shift of 8 brings it to 4, inside the picture.
 */
export const HOUSE = { width: 670, height: 770, top: 8 };

/** The doorways, 8 lower than the cells of `client/screens/pets/game1/PetGame1.ts`, which have room above. */
export const DOORS = { x: [135, 282, 430], y: [194, 362, 530] };

const WOOD = '#D9A871';
const THREAD = '#7FB7B0';
const TIN = '#C9CFDD';

/**
 * Each turn rises by 6 from left to right. The last starts at y 724, below the thread's edge at
 * 716, where the bottom board covers it.
 */
const winding = Array.from({ length: 34 }, (_turn, i) => `M80 ${196 + i * 16}L590 ${190 + i * 16}`).join('');
/**
 * Three rows of 11, with the middle row shifted by about half a step: dent 12 is row 1, column 1,
 * at (246, 47).
 */
const dents = Array.from({ length: 33 }, (_dent, n) => {
  const [row, column] = [Math.floor(n / 11), n % 11];
  return ellipse(206 + column * 27 + (row % 2) * 13, 22 + row * 25, 5.5);
});

/** A wide spool of thread with a thimble for a roof, and nine doorways. */
export const memoryHouse: Svg = at(
  0,
  HOUSE.top,
  1,
  felt('M196 112C196 30 250 -4 335 -4C420 -4 474 30 474 112V152H196Z', TIN, {
    shade: 14,
    outline: 3.6,
    inside: fill(dents.join(''), '#9AA3BA'),
  }) +
    felt('M182 124H488Q498 124 498 138Q498 152 488 152H182Q172 152 172 138Q172 124 182 124Z', '#DDE2EC', {
      shade: 5,
      outline: 3.2,
    }) +
    felt('M78 176H592V716H78Z', THREAD, { shade: 16, outline: 3.6, inside: rule(winding, dark(THREAD, 0.2), 3) }) +
    felt('M44 144H626Q642 144 642 163Q642 182 626 182H44Q28 182 28 163Q28 144 44 144Z', WOOD, {
      shade: 7,
      outline: 3.6,
    }) +
    felt('M34 700H636Q654 700 654 722Q654 744 636 744H34Q16 744 16 722Q16 700 34 700Z', WOOD, {
      shade: 8,
      outline: 3.6,
    }) +
    stitch('M46 160H624M38 718H632', '#FFF3DC', 2.6, '10 8') +
    DOORS.x.flatMap((x) => DOORS.y.map((y) => at(x, y, 1, doorFrame))).join(''),
);
