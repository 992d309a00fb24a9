/*
 * Describes a unicorn as options for the shared sitting pose, with a mane of four colours and a
 * horn that grows with age. One lock shape, placed, turned and scaled, makes the mane behind the
 * body, behind the head and over the brow. Horn length also feeds into the stated height.
 */
import { felt } from '../../base/felt.ts';
import { at, rule } from '../../base/svg.ts';
import type { Kind } from '../kind.ts';
import { byAge } from '../parts/growth.ts';
import { collar } from '../parts/neckwear.ts';
import { sitting } from '../parts/sitting.ts';

/** The mane, from the forelock down. */
const MANE = ['#E86A86', '#F7B64A', '#7FCBB0', '#9A7FD0'] as const;

/** Tulip. */
export const unicorn: Kind = {
  id: 32,
  voice: 'dog',
  draw(age) {
    const colour = '#FFF4EE';
    // Length of the horn for each age; the tip is 240 above the ground plus this, so 292 for an
    // adult.
    const height = byAge(age, 20, 36, 52);
    // The type of strand allows just the four indexes of MANE. Locks are listed from the lowest
    // up, so higher ones overlap those beneath.
    const lock = (x: number, y: number, turn: number, strand: 0 | 1 | 2 | 3, size: number) =>
      at(
        x,
        y,
        size,
        felt('M-14 -34C-34 -14 -30 20 -8 40C4 34 14 22 12 6C22 -8 14 -30 -14 -34Z', MANE[strand], { shade: 6 }),
        turn,
      );
    // The grooves sit at a fifth and a half of the length, and so move along as it grows.
    const horn =
      felt(`M4 -238L20 ${-240 - height}L36 -238Z`, '#F7CE5B', { shade: 4 }) +
      rule(`M10 ${-240 - height * 0.2}l18 -6M13 ${-240 - height * 0.5}l12 -4`, '#B9781E', 3);
    // Top is at least 286: a baby's 244 + 20 falls short of that, while an adult's 244 + 52 gives
    // 296.
    return sitting(age, {
      colour,
      belly: '#FBD9DC',
      paw: '#C9A0D8',
      ears: 'horse',
      innerEar: '#F2A9B4',
      muzzle: 'broad',
      iris: '#9A7FD0',
      top: Math.max(286, 244 + height),
      tall: 430,
      back: lock(-78, -34, 60, 3, 1.15) + lock(-88, -58, 40, 2, 1.15) + lock(-80, -84, 20, 1, 1.1),
      behind:
        lock(-70, -120, -6, 3, 1.2) +
        lock(-82, -152, 4, 2, 1.25) +
        lock(-78, -190, 16, 1, 1.25) +
        lock(-54, -222, 40, 0, 1.2),
      over: lock(-8, -226, 34, 0, 0.9) + lock(42, -228, -38, 3, 0.8) + horn,
      wear: collar('#E86A86'),
    });
  },
};
