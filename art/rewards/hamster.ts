/*
 * Draws the face of a hamster in layers, ears first so that the head covers their inner edges,
 * then the pale cheeks, and the features on top.
 */
import { INK, line, OAT } from '../base/colours.ts';
import { ellipse, fill, rule } from '../base/svg.ts';
import { piece } from '../icons/felts.ts';

const FUR = '#E9AE6C';
const EAR = '#D9934F';
const NOSE = '#C8606A';

/**
 * Each glint sits 1.2 left of and 1.6 above the centre of its eye, so move them together.
 */
export const hamster =
  piece(ellipse(15, 17, 8), EAR, { shade: 3 }) +
  piece(ellipse(49, 17, 8), EAR, { shade: 3 }) +
  piece('M32 10C50 10 54 24 56 36C60 50 48 58 32 58C16 58 4 50 8 36C10 24 14 10 32 10Z', FUR) +
  piece('M32 30C38 30 50 34 53 42C54 52 44 57 32 57C20 57 10 52 11 42C14 34 26 30 32 30Z', OAT, {
    shade: 2,
    outline: 0,
  }) +
  fill(ellipse(21, 29, 3.6, 4.4) + ellipse(43, 29, 3.6, 4.4), INK) +
  fill(ellipse(19.8, 27.4, 1.3) + ellipse(41.8, 27.4, 1.3), OAT) +
  fill('M28 36.5Q32 34.5 36 36.5Q35 41 32 41.5Q29 41 28 36.5Z', NOSE) +
  rule('M32 41V45M26 45Q29 48 32 45Q35 48 38 45', line(FUR), 2.4) +
  rule('M15 40l4 3M14 46h5M49 40l-4 3M50 46h-5', '#E98A8A', 2.2);
