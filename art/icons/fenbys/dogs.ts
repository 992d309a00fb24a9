/*
 * Makes a dog from beast but passes it no ears, since these hang over the cheeks and must be
 * painted after the head; the dark patch lies on one side.
 */
import { fill } from '../../base/svg.ts';
import { piece, SKIN } from '../felts.ts';
import { beast, pair } from './head.ts';

const DARK = '#8A5535';

export const dogs =
  beast(SKIN, '', fill('M34 6C50 6 62 20 56 38C42 40 32 26 34 6Z', DARK)) +
  pair(piece('M14 12C4 10 0 24 2 38C4 46 12 44 13 36Z', DARK, { shade: 3 }));
