import { cloud } from '../base/cloud.ts';
import { BLUE, type Colour, GOLD, mix, PLUM } from '../base/colours.ts';
import { felt } from '../base/felt.ts';
import { at, type Svg } from '../base/svg.ts';
import type { Frame, Stand } from './frames.ts';
import { hill } from './hill.ts';
import { kite } from './kite.ts';
import { RED, THREAD } from './materials.ts';
import { along, type Ridge } from './ridge.ts';
import type { Season } from './seasons.ts';
import { sky } from './sky.ts';
import { spoolHouse } from './spool-house.ts';
import { sun } from './sun.ts';
import { tapeRoad } from './tape-road.ts';
import { tree } from './tree.ts';

const HOUSE_COLOURS: Colour[] = [RED, GOLD, BLUE, '#E98A5B'];

const wool = (colour?: Colour): Svg =>
  cloud(
    [
      [-42, 9, 30],
      [0, -7, 38],
      [46, 5, 32],
    ],
    colour ? { colour } : {},
  );

/** Puts things on a hill; they stand a little below its edge. */
const standing = (ground: Ridge, stands: Stand[], art: (index: number) => Svg, below = 10): Svg =>
  stands.map(([x, size], i) => at(x, ground(x) + below * size, size, art(i))).join('');

/** The land of one layout in one season; `people` are drawn last, in land units. */
export function land(frame: Frame, season: Season, people: Svg = ''): Svg {
  const [width, height] = [frame.width / frame.unit, frame.height / frame.unit];
  const field = { left: -10, right: width + 10, bottom: height + 10 };
  const pale = mix(season.far[1]!, season.sky[1], 0.55);
  const air =
    at(...frame.light, sun(season.sun)) +
    frame.clouds.map((place) => at(...place, wool())).join('') +
    frame.kites.map((place, i) => at(...place, i ? kite(PLUM, THREAD) : kite(RED, GOLD), i ? -14 : 18)).join('');
  const back = felt(`M${along(frame.back, field.left, field.right)}V${field.bottom}H${field.left}Z`, pale, {
    shade: 0,
    outline: 2.4,
    outlineColour: mix(pale, season.near[0]!, 0.35),
  });
  const trees = standing(frame.far, frame.trees, (i) => tree(i % 2 ? mix(season.leaf, '#3F8478', 0.5) : season.leaf));
  const houses = standing(frame.far, frame.houses, (i) => spoolHouse(HOUSE_COLOURS[i % 4]!), 14);
  return at(
    0,
    0,
    frame.unit,
    sky(width, height, season.sky) +
      air +
      back +
      hill(frame.far, season.far, { ...field, seed: 3 }, tapeRoad(frame.road.far)) +
      trees +
      houses +
      hill(frame.near, season.near, { ...field, seed: 8, patch: [150, 92] }, tapeRoad(frame.road.near)) +
      people,
  );
}
