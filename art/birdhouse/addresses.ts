/*
 * Gives the birdhouse pictures their addresses and sizes. The house comes in two sizes with room
 * added around it, while birds and things share one canvas of 128 by 160.
 */
import { at, type Svg } from '../base/svg.ts';
import type { Picture, Pictures } from '../picture.ts';
import { BIRDS } from './birds.ts';
import { around, birdhouse, LARGE, SMALL } from './house.ts';
import { alarm, bomb, points, won } from './things.ts';

/** What looks out of a hole; its middle lies on the hole's. */
const thing = (art: Svg): Picture => ({ width: 128, height: 160, density: 2.4, draw: () => at(64, 84, 1, art) });

/**
 * The canvas grows by the room from `around`, and the house moves by `side` and `top` to stay
 * inside it. LARGE becomes 688 by 1196, SMALL 348 by 603.
 */
function house(size: typeof LARGE): Picture {
  const { side, top, below } = around(size);
  const [width, height] = [size.width + 2 * side, size.height + top + below];
  return { width, height, draw: () => at(side, top, 1, birdhouse(size)) };
}

export const birdhousePictures: Pictures = {
  'birdhouse/img/house.png': { ...house(LARGE), density: 1.5 },
  'birdhouse/img/house_w320.png': house(SMALL),
  ...Object.fromEntries(BIRDS.map((bird, i) => [`birdhouse/img/bird${i + 1}.png`, thing(bird)])),
  'birdhouse/img/clock.png': thing(alarm),
  'birdhouse/img/bomb.png': thing(bomb),
  'birdhouse/img/won.png': thing(won),
  'birdhouse/img/points.png': thing(points),
};
