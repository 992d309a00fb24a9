/*
 * Draws the hat in two sprites: the back of the brim in one numbered -100, the rest in one
 * numbered 100. In the front sprite later pieces paint over earlier ones, so the brim must follow
 * crown and ribbon to hide their lower edges, and the bow comes last. The straw colour is fixed;
 * the cloth dyes only the ribbon, and its second colour the bow.
 */
import { dark, GOLD, line, LINEN, mix } from '../../base/colours.ts';
import { felt } from '../../base/felt.ts';
import { rule } from '../../base/svg.ts';
import { type Design, sprite } from '../garment.ts';

const STRAW = mix(GOLD, LINEN, 0.45);
/**
 * Shares its end points, -174 -124 and 194 -124, with BRIM, so that back and front meet at the
 * sides. Move them together.
 */
const BEHIND = 'M-174 -124C-168 -176 -80 -196 4 -196C92 -196 186 -176 194 -124C150 -100 -140 -100 -174 -124Z';
const CROWN = 'M-116 -146C-122 -207 -68 -236 6 -236C82 -236 130 -207 122 -146Z';
const BRIM =
  'M-174 -124C-142 -152 -60 -170 6 -170C76 -170 160 -152 194 -124C190 -108 176 -104 160 -108C110 -128 -100 -128 -144 -108C-158 -104 -170 -110 -174 -124Z';
const BOW = 'M70 -162C54 -186 92 -196 94 -172C110 -188 128 -164 106 -154L118 -128L100 -134L90 -150L78 -130L66 -136Z';

/** A wide straw hat with a ribbon; half of its brim lies behind the head. */
export const sunHat: Design = (_cut, cloth) => {
  const plait = (path: string) => rule(path, dark(STRAW, 0.2), 2);
  return [
    sprite(-100, felt(BEHIND, dark(STRAW, 0.16), { shade: 0, outlineColour: line(STRAW) })),
    sprite(
      100,
      felt(CROWN, STRAW, {
        shade: 10,
        inside: plait('M-110 -222Q6 -250 120 -222M-120 -206Q6 -234 130 -206M-124 -190Q6 -218 134 -190'),
      }) +
        felt('M-119 -170Q6 -206 124 -170L122 -142Q6 -176 -116 -142Z', cloth, { shade: 4 }) +
        felt(BRIM, STRAW, {
          shade: 7,
          inside: plait('M-180 -132Q0 -190 186 -132M-176 -118Q0 -176 182 -118M-168 -106Q0 -160 176 -106'),
        }) +
        felt(BOW, cloth.second, { outline: 2.8, shade: 4 }),
    ),
  ];
};
