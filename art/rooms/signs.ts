import { INK, OAT } from '../base/colours.ts';
import { felt } from '../base/felt.ts';
import { at, type Svg } from '../base/svg.ts';
import { chat, me, paw, picture, room } from '../icons/objects.ts';

export const SIGN = { width: 59, height: 66 };

const BUBBLE = 'M14 3H46Q57 3 57 14V38Q57 49 46 49H38L30 62L22 49H14Q3 49 3 38V14Q3 3 14 3Z';

const sign = (icon: Svg): Svg =>
  `<path d="${BUBBLE}" fill="${INK}" opacity=".24" transform="translate(1 4)"/>` +
  felt(BUBBLE, OAT, { shade: 5, outline: 2.8 }) +
  at(12, 8, 0.56, icon);

/** Over whom and what can be pressed, side by side: a player, a Fenby, a profile, a room, a post. */
export const signs: Svg = [chat, paw, me, room, picture]
  .map((icon, i) => at(SIGN.width * i, 0, 1, sign(icon)))
  .join('');
