/*
 * Paints the land from back to front: sky, light and clouds, then the pale hills, the far hills
 * with trees and houses, the near hills, and last the near props or the sleeping fox. Everything
 * is placed in land units and scaled once at the end by the frame's unit. The view's flags choose
 * what is left out, and at night each layer is either dimmed or swapped for art made for the dark.
 */
import { cloud } from '../base/cloud.ts';
import { BLUE, type Colour, GOLD, mix, OAT, PLUM, POPPY, TEAL } from '../base/colours.ts';
import { felt } from '../base/felt.ts';
import { at, type Svg } from '../base/svg.ts';
import type { Frame, Place, Stand } from './frames/frame.ts';
import { type Field, hill } from './hill.ts';
import { LAMPLIGHT, RED } from './materials.ts';
import { dusk, NIGHT_SKY, NIGHT_WOOL, stars } from './night.ts';
import { moon } from './props/moon.ts';
import { sleepingFox } from './props/sleeping-fox.ts';
import { sleepingHouse, spoolHouse } from './props/spool-house.ts';
import { type Bend, tapeRoad } from './props/tape-road.ts';
import { along, type Ridge } from './ridge.ts';
import type { Season } from './seasons/season.ts';
import { sky } from './sky.ts';

export interface View {
  /** Night: the houses wear nightcaps, and the fox sleeps on the hill. */
  asleep?: boolean;
  /** Only sky above low, empty hills. */
  low?: boolean;
  /** Without houses, road and props. */
  empty?: boolean;
  /** Without clouds: the page adds its own, which drift. */
  windy?: boolean;
}

/** Something on the near hills, and where. */
type Standing = [art: Svg, ...place: Place];

/**
 * Houses take these pairs in the order of the frame's stands, and a fifth would begin again with
 * the first. The nightcap counts only at night.
 */
const HOUSES: [wall: Colour, nightcap: Colour][] = [
  [RED, TEAL],
  [GOLD, PLUM],
  [BLUE, POPPY],
  ['#E98A5B', TEAL],
];
/** How far the hills sink when only the sky matters. */
const SUNK = 150;

const wool = (colour: Colour): Svg =>
  cloud(
    [
      [-42, 9, 30],
      [0, -7, 38],
      [46, 5, 32],
    ],
    { colour },
  );

/** Things that take turns on a hill; each stands a little below its edge. */
const row = (ground: Ridge, stands: Stand[], arts: Svg[], below: number): Svg =>
  stands.map(([x, size], i) => at(x, ground(x) + below * size, size, arts[i % arts.length] ?? '')).join('');

/** What is nearer to us stands in front. */
const crowd = (standing: Standing[]): Svg =>
  standing
    .toSorted(([, , y], [, , other]) => y - other)
    .map(([art, ...place]) => at(...place, art))
    .join('');

/** Wool that lies along a hill like snow. */
const snow = (ground: Ridge, { left, right }: Pick<Field, 'left' | 'right'>, size: number): Svg =>
  cloud(
    Array.from({ length: Math.ceil((right - left) / size) + 1 }, (_, i) => {
      // Heights alternate and sizes repeat after three, so the edge looks uneven without dice: at
      // size 14 the puffs measure 14, 16.8, 19.6, then 14 again.
      const x = left + i * size;
      return [x, ground(x) + size * (i % 2 ? 0.5 : 0.2), size * (1 + ((i * 7) % 3) * 0.2)];
    }),
    { colour: '#FFFDF6', shadow: false },
  );

function air(frame: Frame, season: Season, { asleep = false, low = false, empty = false, windy = false }: View): Svg {
  const [width, height] = [frame.width / frame.unit, frame.height / frame.unit];
  const colour = asleep ? NIGHT_WOOL : (season.wool ?? OAT);
  // This gets the caller's flags as they came, so low has to be checked beside empty here.
  const prop = low || empty ? '' : (season.air?.(frame, asleep) ?? '');
  return (
    sky(width, height, asleep ? NIGHT_SKY : season.sky) +
    (asleep ? stars(width, height * 0.6, Math.round((width * height) / 22000)) : '') +
    (asleep ? at(...frame.moon, moon(LAMPLIGHT)) : at(...frame.light, season.light)) +
    (windy ? [] : frame.clouds).map((place) => at(...place, wool(colour))).join('') +
    (asleep ? dusk('props', prop) : prop)
  );
}

/** The patchwork land as one layout shows it. */
export function land(frame: Frame, season: Season, view: View = {}): Svg {
  const { asleep = false, low = false } = view;
  // Low land is always empty: road bends are fixed points and would not sink with the hills.
  const empty = low || (view.empty ?? false);
  // Ten units beyond the picture on three sides, so that the outlines there stay out of sight.
  const field = { left: -10, right: frame.width / frame.unit + 10, bottom: frame.height / frame.unit + 10 };
  // Larger y is further down. Wrapping the ridge lets patches and snow sink along with it.
  const sunk = (ground: Ridge): Ridge => (low ? (x) => ground(x) + SUNK : ground);
  const [back, far, near] = [sunk(frame.back), sunk(frame.far), sunk(frame.near)];
  const dim = (what: 'hills' | 'props', art: Svg) => (asleep ? dusk(what, art) : art);

  const road = (bends: Bend[]) => (empty || bends.length === 0 ? '' : tapeRoad(bends));
  const pale = mix(season.far[1] ?? OAT, season.sky[1], 0.55);
  const backHills = felt(`M${along(back, field.left, field.right)}V${field.bottom}H${field.left}Z`, pale, {
    shade: 0,
    outline: 2.4,
    outlineColour: mix(pale, season.near[0] ?? OAT, 0.35),
  });
  // The road goes in as part of the hill and is cut at its edge; snow is added afterwards and may
  // rise above it. Fixed seeds keep the patches the same by day and night.
  const farHills =
    hill(far, season.far, { ...field, seed: 3 }, road(frame.road.far)) + (season.snow ? snow(far, field, 14) : '');
  const nearHills =
    hill(near, season.near, { ...field, seed: 8, patch: [150, 92] }, road(frame.road.near)) +
    (season.snow ? snow(near, field, 17) : '');
  const houses = HOUSES.map(([wall, cap]) => (asleep ? sleepingHouse(wall, cap) : spoolHouse(wall)));
  const props = season.standing ?? [];
  // Without props the remainder would be NaN and the art undefined, hence the check.
  const nearProps = props.length
    ? frame.gaps.near.map((place, i): Standing => [props[i % props.length]!, ...place])
    : [];

  // Houses are not dimmed, as they have night art of their own. The near hills come after them and
  // cover whatever reaches down behind their edge.
  return at(
    0,
    0,
    frame.unit,
    air(frame, season, view) +
      dim('hills', backHills + farHills + (low ? '' : row(far, frame.trees, season.trees, 10))) +
      (empty ? '' : row(far, frame.houses, houses, 14) + dim('props', row(far, frame.gaps.far, props, 12))) +
      dim('hills', nearHills) +
      (asleep ? at(...frame.bed, sleepingFox) : crowd(empty ? [] : nearProps)),
  );
}
