/*
 * Pairs drawn icons and cloth pieces into small signs, each a string of SVG kept under the name of
 * its button or rule. Strings joined later are painted over earlier ones, so the order in each sum
 * decides what lies on top.
 */
import { POPPY } from '../base/colours.ts';
import { at, ellipse, rule, type Svg } from '../base/svg.ts';
import { dice } from '../icons/anyroom.ts';
import { chat } from '../icons/chat.ts';
import { piece } from '../icons/felts.ts';
import { heart } from '../icons/heart.ts';
import { house } from '../icons/house.ts';
import { lock } from '../icons/lock.ts';

/**
 * Fingers first, then the palm with the thumb: the palm's outline covers the lower ends of the
 * fingers, so the hand reads as one white shape.
 */
const hand =
  rule('M23 34V20M30 32V15M37 32V16M44 35V22', '#FFF', 6) +
  '<path d="M20 33H47V40C47 56 27 56 24 46L15 37" fill="#FFF" stroke="#FFF" stroke-width="4" stroke-linejoin="round" stroke-linecap="round"/>';

/** On buttons of room chats, and beside their three rules. */
export const CHAT_SIGNS: Record<string, Svg> = {
  anychat: at(-2, 8, 0.82, chat) + at(34, -3, 0.5, dice),
  endchat: chat + piece(ellipse(46, 44, 15), POPPY, { shade: 3 }) + rule('M40 38L52 50M52 38L40 50', '#FFF', 5),
  bekind: at(-2, -4, 0.92, chat) + at(27, 26, 0.56, heart),
  stayprivate: house + at(20, 28, 0.62, lock),
  saystop: piece('M21 4H43L60 21V43L43 60H21L4 43V21Z', POPPY) + hand,
};
