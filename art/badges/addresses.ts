import { type Colour, GOLD, SEAM } from '../base/colours.ts';
import type { Pictures } from '../picture.ts';
import { BADGES } from './badges.ts';
import { KINDS, type KindName } from './kinds.ts';
import { pin } from './pin.ts';
import { ribbon } from './ribbon.ts';
import { VIEW, VIEWS } from './views.ts';

/** Of the five grades, the first one first. */
const RIBBONS: Colour[] = [SEAM, '#8FBF6A', '#6FB3D9', '#B58FCB', GOLD];

const pins = Object.entries(BADGES).flatMap(([kind, things]) =>
  Object.entries(things).map(([number, thing]) => [
    `badges/img/badge_${number}.png`,
    { width: 80, height: 80, density: 3.5, draw: () => pin(KINDS[kind as KindName], thing) },
  ]),
);
const ribbons = RIBBONS.map((colour, i) => [
  `badges/img/grade_${i + 1}.png`,
  { width: 64, height: 28, density: 3.5, draw: () => ribbon(colour) },
]);
const views = Object.entries(VIEWS).map(([kind, view]) => [
  `badges/img/view_${kind}.png`,
  { ...VIEW, draw: () => view },
]);

/** Pins and ribbons, and the land at the top and foot of each page of the badge book. */
export const badgePictures: Pictures = Object.fromEntries([...pins, ...ribbons, ...views]) as Pictures;
