/*
 * Draws the scenes with walls that can stand behind a look, each as a function that builds its SVG
 * text when called. All four scenes hand `room` a wallpaper colour, a floor colour and one string
 * of props. SVG paints in text order, and `room` puts the props after the stripes and before the
 * floor. So whatever reaches below y 544 is covered by the floor, and a prop written later covers
 * an earlier one.
 */
import { type Colour, dark, GOLD, INK, POPPY } from '../base/colours.ts';
import { felt } from '../base/felt.ts';
import { at, ellipse, fill, mirrored, rule, type Svg } from '../base/svg.ts';
import { CREATURES, type CreatureName } from '../creatures/creatures.ts';
import { RED } from '../scenes/materials.ts';
import { bunting } from '../scenes/props/bunting.ts';
import { spoolHouse } from '../scenes/props/spool-house.ts';
import { room, width } from './ground.ts';

const FOLDS = 'M44 -16C52 160 36 280 16 380M108 -16C108 160 80 280 36 376';
/**
 * The hem lies at y 584, 40 below the top of the floor, so the floor hides it. The drape also
 * starts at -16, outside the picture.
 */
const DRAPE = 'M-16 -16H164C152 180 116 300 44 380C68 440 60 520 56 584H-16Z';

const curtain = (colour: Colour): Svg =>
  felt(DRAPE, colour, { shade: 14, inside: rule(FOLDS, dark(colour, 0.3), 5) }) +
  rule('M-8 388Q28 404 52 372', GOLD, 14);

/** It floats on a string that is held by the floor. */
const balloon = ([x, y, colour]: [x: number, y: number, colour: Colour]): Svg =>
  rule(`M${x} ${y + 56}Q${x - 16} ${y + 160} ${x} 544`, INK, 3) +
  felt(ellipse(x, y, 46, 56), colour, { shade: 11 }) +
  rule(`M${x - 22} ${y - 14}Q${x - 18} ${y - 34} ${x - 2} ${y - 38}`, '#FFFBE8', 5);

/** Two boards, one on each side of the figure, with a creature on each. */
function shelf(y: number, wood: Colour, left: CreatureName, right: CreatureName): Svg {
  // Each board is 196 wide. The left one ends at -12 + 196 = 184 and the right one starts at 600 -
  // 184 = 416, which leaves the middle free.
  const board = (x: number) => felt(`M${x} ${y}h196v20h-196Z`, wood, { shade: 4 });
  return (
    board(-12) +
    board(width - 184) +
    at(76, y - 52, 1.7, CREATURES[left]) +
    at(width - 76, y - 52, 1.7, CREATURES[right])
  );
}

/**
 * Four circles at 19 left or right of and above or below 0, 0, joined to one path so that a single
 * `fill` paints them.
 */
const HOLES = [-19, 19].flatMap((y) => [-19, 19].map((x) => ellipse(x, y, 10))).join('');

/** Between walls. */
export const indoors = {
  stage: () =>
    room(
      '#F7D08A',
      '#B9784A',
      curtain('#C8473A') + at(width, 0, 1, mirrored(curtain('#C8473A'))) + bunting([130, 26, 470, 26]),
    ),
  // The cast is needed because TypeScript would read the rows as loose arrays, while `balloon`
  // takes a tuple.
  party: () =>
    room(
      '#D8C3E6',
      '#7B4FA0',
      bunting([-20, 40, 620, 40]) +
        (
          [
            [66, 236, RED],
            [140, 322, GOLD],
            [534, 226, '#1F7A78'],
            [462, 330, '#F2A7B5'],
          ] as [number, number, Colour][]
        )
          .map(balloon)
          .join(''),
    ),
  toyShelf: () =>
    room('#F3C0A8', '#C98F56', shelf(196, '#C98F56', 'spool', 'mitt') + shelf(414, '#B9784A', 'toggle', 'tuft')),
  sewingRoom: () =>
    room(
      '#BFD7A6',
      '#C98F56',
      at(92, 290, 1, felt(ellipse(0, 0, 74), POPPY, { shade: 14 }) + fill(HOLES, dark(POPPY, 0.6))) +
        at(508, 552, 2, spoolHouse('#7B4FA0')),
    ),
};
