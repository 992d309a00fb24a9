/*
 * Draws a felt page with a plus sign on it, while a needle pulls the thread of its seam out to the
 * left.
 */
import { INK, LEAF, OAT, POPPY } from '../base/colours.ts';
import { felt, stitch } from '../base/felt.ts';
import { patch } from '../base/patch.ts';
import { at, ellipse, fill, rule } from '../base/svg.ts';

const page = patch(190, 209, 16);

/** A needle sews one more page in. */
export const NEW_PAGE = { width: 290, height: 250 };
/**
 * The shadow comes first, shifted by 4 and 8, so that the page covers most of it. Moving
 * everything 74 to the right makes room for needle and thread, whose coordinates are negative.
 */
export const newPage = at(
  74,
  24,
  1,
  at(4, 8, 1, fill(page, INK, 0.2)) +
    felt(page, OAT, { shade: 4 }) +
    stitch('M14 12V195', POPPY, 4, '11 9') +
    at(100, 98, 1, felt(ellipse(0, 0, 40), LEAF, { shade: 7 }) + rule('M0 -20V20M-20 0H20', '#FFFFFF', 11)) +
    rule('M16 205C-40 250 -70 80 -50 42', POPPY, 4) +
    at(-45, 8, 1, felt('M-40 -4Q-46 0 -40 4L24 4L50 0L24 -4Z', '#D5DAE6', { shade: 2, outline: 2.4 }), -80),
  4,
);
