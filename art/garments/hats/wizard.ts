import { dark, GOLD, line } from '../../base/colours.ts';
import { cord, felt } from '../../base/felt.ts';
import { at, fill, rule } from '../../base/svg.ts';
import { type Design, sprite } from '../garment.ts';
import { MOTIFS } from '../motifs.ts';

const BEHIND = 'M-160 -124C-150 -170 -60 -184 6 -184C76 -184 160 -168 170 -120C120 -100 -110 -100 -160 -124Z';
const CONE =
  'M-118 -142C-118 -168 -126 -180 -162 -194C-144 -222 -92 -237 -30 -238C78 -241 132 -210 124 -144C60 -170 -50 -170 -118 -142Z';
const BRIM =
  'M-160 -124C-130 -150 -60 -166 6 -166C76 -166 140 -148 170 -120C166 -106 150 -104 136 -108C90 -126 -80 -126 -130 -106C-146 -104 -158 -110 -160 -124Z';
const RIBBON = 'M-116 -152Q6 -182 122 -152';

/** A wizard's hat, bent by the wind. */
export const wizard: Design = (_cut, cloth) => {
  const { main, second, thread } = cloth;
  const creases = rule('M-104 -176Q-88 -190 -84 -212M-128 -190Q-118 -200 -118 -214', dark(main, 0.45), 3);
  return [
    sprite(-100, felt(BEHIND, dark(main, 0.28), { shade: 0, outlineColour: line(main) })),
    sprite(
      100,
      felt(CONE, cloth, { shade: 12, inside: creases }) +
        at(-34, -204, 1.2, MOTIFS.star(thread)) +
        at(52, -202, 0.9, MOTIFS.moon(thread)) +
        felt(BRIM, main, { shade: 7 }) +
        cord(RIBBON, second, 10, 15) +
        felt('M-2 -184H20V-162H-2Z', GOLD, { outline: 2.6, shade: 3 }) +
        fill('M5 -178H13V-168H5Z', second) +
        at(-158, -186, 1, MOTIFS.star(GOLD)),
    ),
  ];
};
