import { dark } from '../../base/colours.ts';
import { felt } from '../../base/felt.ts';
import { rule } from '../../base/svg.ts';
import { type Design, sprite } from '../garment.ts';

const WRAP =
  'M-112 -104C-132 -170 -96 -236 -30 -250C30 -262 112 -238 124 -170C128 -140 124 -118 116 -104C60 -146 -50 -146 -112 -104Z';
const FOLDS =
  'M-108 -116C-70 -170 -20 -190 20 -196M-116 -150C-80 -200 -30 -216 10 -214M118 -120C100 -160 70 -184 40 -196M122 -156C100 -200 70 -216 44 -216';
const EARS =
  'M22 -200C-10 -250 -20 -282 10 -284C34 -284 34 -250 34 -232C44 -262 70 -288 84 -270C96 -250 60 -220 44 -202Z';
const KNOT = 'M10 -206C16 -224 46 -226 54 -208C58 -192 44 -182 30 -182C16 -184 6 -194 10 -206Z';

/** A head wrap with a big knot in front. */
export const headwrap: Design = (_cut, cloth) => {
  const woven = { ...cloth, weave: cloth.weave ?? 'sprig' } as const;
  return [
    sprite(
      100,
      felt(WRAP, woven, { shade: 11, inside: rule(FOLDS, dark(cloth.main, 0.4), 3) }) +
        felt(EARS, woven, { shade: 7 }) +
        felt(KNOT, cloth.second, { shade: 5 }),
    ),
  ];
};
