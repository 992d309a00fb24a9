/*
 * Builds six icons from three figures and two badges: the plus to befriend, the minus to part. The
 * badge is joined last so that it lies over the figure. Both badges must keep the centre 49, 48
 * and the radius 13, or the sign would jump when one icon replaces the other.
 */
import { type Colour, GOLD, POPPY, TEAL } from '../base/colours.ts';
import { at, ellipse, rule, type Svg } from '../base/svg.ts';
import { added, piece } from './felts.ts';
import { pals } from './pals.ts';

/**
 * Hair at the back is painted before the shirt and face, the fringe after them. With an empty back
 * the && yields the empty string, so nothing is added, as for boy.
 */
const person = (hair: string, hairColour: Colour, shirt: Colour, back = ''): Svg =>
  (back && piece(back, hairColour, { shade: 3 })) +
  piece('M4 60C4 38 50 38 50 60Z', shirt) +
  piece(ellipse(27, 25, 15, 16), '#F0BE96', { shade: 4 }) +
  piece(hair, hairColour, { shade: 3 });

const girl = person(
  'M11 25C8 2 46 2 43 25C38 15 30 14 24 12C22 17 16 18 11 25Z',
  '#B4552D',
  GOLD,
  'M8 26C4 -2 50 -2 46 26C47 38 52 44 46 50H8C2 44 7 38 8 26Z',
);
const boy = person('M11 24C8 10 14 4 20 6C24 0 44 2 43 24C40 18 37 16 33 15C26 18 16 16 11 24Z', '#3B2A2A', TEAL);
const anybody = at(-2, 0, 0.9, pals);

/** The red minus, in the place of the plus. */
const ended = piece(ellipse(49, 48, 13), POPPY, { shade: 3 }) + rule('M43 48h12', '#FFF', 4.5);

/** Somebody can become a friend. */
export const befriend = anybody + added(49, 48);
export const befriendgirl = girl + added(49, 48);
export const befriendboy = boy + added(49, 48);

/** Somebody is a friend, and that can end. */
export const part = anybody + ended;
export const partgirl = girl + ended;
export const partboy = boy + ended;
