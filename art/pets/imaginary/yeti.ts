/*
 * Describes a yeti as options for the shared sitting pose, but paints its own face instead of
 * using the pose's. A ring of tufts frames a felt face plate, and the ring's last entry, of radius
 * 84, fills the middle beneath it. Horns, wool, plate and features are joined in that order, each
 * lying on the one before.
 */
import { POPPY } from '../../base/colours.ts';
import { felt } from '../../base/felt.ts';
import { at } from '../../base/svg.ts';
import type { Kind } from '../kind.ts';
import { eye, grin } from '../parts/faces.ts';
import { byAge } from '../parts/growth.ts';
import { scarf } from '../parts/neckwear.ts';
import { faint, onBothSides, type Tuft, wool } from '../parts/pieces.ts';
import { sitting } from '../parts/sitting.ts';

/** A wreath of tufts round the face, and one below it. */
const FRINGE: Tuft[] = [
  [-72, -152, 19],
  [-76, -180, 20],
  [-64, -208, 22],
  [-38, -228, 22],
  [-8, -238, 22],
  [22, -242, 22],
  [52, -236, 22],
  [80, -220, 22],
  [102, -194, 20],
  [106, -166, 19],
  [96, -140, 19],
  [70, -122, 20],
  [40, -114, 20],
  [4, -112, 20],
  [-28, -116, 20],
  [-54, -130, 20],
  [17, -176, 84],
];

/** Dumpling. */
export const yeti: Kind = {
  id: 38,
  voice: 'dog',
  draw(age) {
    const colour = '#BFE0EC';
    // Drawn before the wreath, whose tufts then cover its root.
    const horn = felt('M-40 -222C-64 -232 -66 -256 -56 -264C-48 -252 -34 -246 -20 -240Z', '#C9A0D8', { shade: 4 });
    // Two triangles, 11 wide and 10 high, hanging from y -134. They are moved up by 2 when placed,
    // after the grin, so that they lie over the mouth.
    const teeth =
      '<path d="M20 -134l5 10l6 -10ZM42 -134l5 10l6 -10Z" fill="#fff" stroke="#6A5A7C" stroke-width="2.4" stroke-linejoin="round"/>';
    // Eyes, muzzle and cheeks are turned off since over brings its own, and the ears are left
    // empty. The eyes at -4 and 70 lie evenly about x 33, the middle of the face plate; both
    // shrink with age, from 17 and 16 to 14 and 13.
    return sitting(age, {
      colour,
      belly: '#F3FAFC',
      ears: {},
      eyes: false,
      muzzle: 'none',
      cheeks: false,
      paw: '#8FA8D8',
      leg: colour,
      top: 268,
      tall: 425,
      fleece: wool(
        colour,
        [-50, -34, 32],
        [-58, -70, 28],
        [-40, -100, 30],
        [4, -112, 32],
        [42, -92, 30],
        [50, -58, 27],
        [40, -28, 28],
        [0, -44, 46],
      ),
      over:
        onBothSides(horn) +
        wool(colour, ...FRINGE) +
        felt(
          'M-36 -176C-38 -206 -10 -214 12 -208C26 -204 42 -204 56 -208C80 -214 104 -204 102 -176C100 -142 72 -122 34 -122C-6 -122 -34 -142 -36 -176Z',
          '#8FA8D8',
          { shade: 7 },
        ) +
        eye(-4, -176, byAge(age, 17, 15.5, 14), '#C9E6F7') +
        eye(70, -176, byAge(age, 16, 14.5, 13), '#C9E6F7') +
        grin('#5A6AA0', -146, 22) +
        at(0, -2, 1, teeth) +
        faint('M-24 -148l5 -9M88 -148l5 -9', '#E8607A', 4.6, 0.8),
      wear: scarf(POPPY, '#FFF3DC', age),
    });
  },
};
