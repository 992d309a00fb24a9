import { OAT } from '../../base/colours.ts';
import { felt } from '../../base/felt.ts';
import { rule } from '../../base/svg.ts';
import { type Design, sprite } from '../garment.ts';

/** A balloon tied to the waist. */
export const balloon: Design = (_cut, cloth) => [
  sprite(
    -70,
    rule('M-24 -30C-70 -60 -124 -110 -142 -190', OAT, 2.6) +
      felt('M-146 -196C-190 -220 -204 -290 -154 -304C-106 -312 -88 -250 -136 -196L-132 -186H-152Z', cloth, {
        shade: 10,
      }) +
      rule('M-174 -268Q-170 -284 -156 -288', OAT, 6),
  ),
];
