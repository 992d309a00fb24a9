import { GOLD, line } from '../base/colours.ts';
import { at, rule } from '../base/svg.ts';
import { piece } from '../icons/felts.ts';
import { room } from '../icons/room.ts';

/** An armchair and its lamp. */
export const lounge =
  rule('M56 60V20M47 61H65', line('#8A5535'), 6) +
  piece('M48 -3H64L69 22H43Z', GOLD, { shade: 4 }) +
  at(-6, 11, 0.84, room);
