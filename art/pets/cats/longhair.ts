/*
 * Describes a cat with long pale fur as settings for the shared sitting figure, with tufts of wool
 * for its ruff and back.
 */
import { felt } from '../../base/felt.ts';
import { fill } from '../../base/svg.ts';
import type { Kind } from '../kind.ts';
import { wool } from '../parts/pieces.ts';
import { sitting } from '../parts/sitting.ts';
import { whiskers } from './markings.ts';

/** Muffin. */
export const longhair: Kind = {
  id: 42,
  voice: 'cat',
  draw(age) {
    // One constant colours the body, the whiskers and the wool at the back, so they stay alike
    // when it changes.
    const colour = '#EADFD6';
    // In wear the bow follows the ruff and so lies on top of it; the ruff takes the belly's
    // colour, not the fur's.
    return sitting(age, {
      colour,
      belly: '#FFFBF4',
      ears: 'point',
      head: 'tufts',
      nose: '#D9707A',
      iris: '#E0903A',
      wear:
        wool('#FFFBF4', [-52, -112, 22], [-26, -98, 24], [8, -90, 26], [42, -96, 24], [70, -112, 22]) +
        felt(
          'M16 -96C2 -110 -18 -106 -18 -92C-18 -78 2 -80 16 -90C30 -80 50 -78 50 -92C50 -106 30 -110 16 -96Z',
          '#E86A86',
          { shade: 4 },
        ),
      over: whiskers(colour),
      back: wool(colour, [-62, -26, 24], [-92, -40, 26], [-110, -70, 26], [-106, -102, 22]),
      mask: fill('M-4 -250C4 -220 10 -204 20 -200C30 -204 36 -220 42 -250Z', '#C9B6AC'),
    });
  },
};
