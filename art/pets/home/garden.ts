import { cloud } from '../../base/cloud.ts';
import { at, type Svg } from '../../base/svg.ts';
import { kennel } from '../../rewards/kennel.ts';
import { hill } from '../../scenes/hill.ts';
import { tree } from '../../scenes/props/tree.ts';
import { ridge } from '../../scenes/ridge.ts';

/** The place is square. */
export const HOME = { width: 628, height: 628 };
const field = { left: -20, right: 648, bottom: 640 };

/** Where pets live: hills with a kennel. The sky above is left out, so that every page can have its own. */
export const garden: Svg =
  at(
    24,
    158,
    0.84,
    cloud([
      [30, 40, 28],
      [76, 26, 40],
      [124, 38, 34],
    ]),
  ) +
  at(
    464,
    188,
    0.74,
    cloud([
      [30, 40, 30],
      [72, 24, 38],
      [118, 36, 32],
    ]),
  ) +
  hill(ridge([-20, 388], [180, 352], [390, 398], [648, 366]), ['#8DB56E', '#A3C27A', '#7AA66A', '#C9C97A'], {
    ...field,
    patch: [115, 73],
    seed: 5,
  }) +
  at(565, 418, 1.2, tree()) +
  at(612, 402, 0.9, tree('#3F8478')) +
  at(16, 316, 1.8, kennel) +
  hill(ridge([-20, 496], [220, 474], [430, 512], [648, 490]), ['#4E8F6E', '#5B9C6A', '#3F8478', '#6BA55F'], {
    ...field,
    patch: [125, 77],
    seed: 9,
  });
