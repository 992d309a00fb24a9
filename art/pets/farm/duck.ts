/*
 * Draws a duck on the `bird` body at three stages, running from yellow to nearly white. The
 * youngest has a curl on its head and no tail, the middle one has a tail but a bare head, and the
 * adult adds a hat and a scarf.
 */
import { PetAge } from '../../../contract/codes/pets.ts';
import { BLUE, GOLD } from '../../base/colours.ts';
import { cord, felt, stitch } from '../../base/felt.ts';
import type { Kind } from '../kind.ts';
import { bird } from '../parts/bird.ts';
import { byAge } from '../parts/growth.ts';
import { scarf } from '../parts/neckwear.ts';
import { THREAD } from '../parts/pieces.ts';

/** Puddle. */
export const duck: Kind = {
  id: 60,
  voice: 'chicken',
  draw(age) {
    const tail = felt('M-56 -50C-90 -54 -116 -74 -118 -96C-98 -98 -76 -92 -58 -80Z', '#FFFDF4', { shade: 6 });
    // The brim follows the crown, so it hides the crown's straight lower edge at y -222, and the
    // stitches lie on the brim.
    const hat =
      felt('M-40 -222C-36 -262 70 -264 76 -222Z', GOLD, { shade: 6 }) +
      felt('M-62 -216C-58 -232 96 -232 98 -216C92 -204 -52 -204 -62 -216Z', GOLD, { shade: 4 }) +
      stitch('M-48 -216Q18 -208 84 -216', THREAD, 2.6);
    return bird(age, {
      colour: byAge(age, '#F9D54F', '#FBE9A6', '#FFFDF4'),
      belly: byAge(age, '#FCE88A', '#FFF6D2', '#FFFFFF'),
      wing: byAge(age, '#F2C238', '#F6DE90', '#EFE7D6'),
      bill: 'flat',
      beak: '#EE8A36',
      feet: '#EE8A36',
      tail: age === PetAge.BABY ? '' : tail,
      top: byAge(age, 258, 250, 258),
      over: byAge(age, cord('M16 -240C12 -254 20 -260 26 -254', '#E8A92C', 4, 10), '', hat),
      wear: age === PetAge.ADULT ? scarf(BLUE, '#FFF3DC') : '',
    });
  },
};
