/*
 * Draws a spotted deer through `sitting`, with headgear that follows its age. The youngest has
 * none, the middle one has two buds, and the adult has antlers and a crown of six flowers.
 */
import { PetAge } from '../../../contract/codes/pets.ts';
import type { Colour } from '../../base/colours.ts';
import { cord, felt } from '../../base/felt.ts';
import { ellipse, type Svg } from '../../base/svg.ts';
import type { Kind } from '../kind.ts';
import { byAge } from '../parts/growth.ts';
import { onBothSides, spots } from '../parts/pieces.ts';
import { sitting } from '../parts/sitting.ts';

const flower = (x: number, y: number, colour: Colour): Svg =>
  felt(ellipse(x, y, 11), colour, { shade: 3, outline: 2.4 });

/** Fern. */
export const deer: Kind = {
  id: 39,
  voice: 'dog',
  draw(age) {
    const horn = '#A9774A';
    // One cord holds three strokes: the main beam and two branches that start on it. Only the left
    // antler is written out, and `onBothSides` supplies the pair.
    const antler = cord(
      'M-22 -232C-40 -262 -46 -284 -40 -306M-36 -262C-52 -268 -62 -280 -62 -292M-42 -284C-32 -290 -24 -300 -24 -310',
      horn,
      9,
      15,
    );
    const bud = felt(ellipse(-16, -242, 10, 13), horn, { shade: 3 });
    // `top` has to grow with the headgear: the buds reach y -255 under a top of 262, and the
    // antlers -310 under 318.
    return sitting(age, {
      colour: '#C98A52',
      belly: '#FFF0D6',
      innerEar: '#F0B9A4',
      ears: 'leaf',
      tail: 'puff',
      nose: '#4A2F34',
      paw: '#5A3C34',
      iris: '#A06A3A',
      top: byAge(age, 250, 262, 318),
      tall: 430,
      behind: byAge(age, '', onBothSides(bud), onBothSides(antler)),
      mask: spots('#FFF0D6', [-20, -212, 6], [4, -224, 6], [30, -226, 6], [56, -216, 6]),
      coat: spots('#FFF0D6', [-50, -100, 7], [-32, -84, 6], [-54, -76, 6], [-28, -112, 5]),
      thigh: spots('#FFF0D6', [-50, -34, 5], [-36, -22, 5]),
      over:
        age === PetAge.ADULT
          ? flower(-34, -228, '#E86A86') +
            flower(-16, -238, '#F7D25A') +
            flower(4, -244, '#7FB8DC') +
            flower(26, -245, '#E86A86') +
            flower(47, -242, '#F7D25A') +
            flower(66, -233, '#7FB8DC')
          : '',
    });
  },
};
