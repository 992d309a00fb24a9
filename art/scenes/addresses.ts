import type { Pictures } from '../picture.ts';
import { FRAMES, LAYOUTS } from './frames.ts';
import { land } from './land.ts';
import { SEASONS } from './seasons.ts';

const landings: Pictures = Object.fromEntries(
  LAYOUTS.map((layout) => {
    const { width, height, density } = FRAMES[layout];
    return [
      `img/scenes/landing_${layout}.jpg`,
      { width, height, density, draw: () => land(FRAMES[layout], SEASONS.plain) },
    ];
  }),
);

export const scenePictures: Pictures = { ...landings };
