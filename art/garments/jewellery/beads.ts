import { type Design, knob, sprite } from '../garment.ts';

/** A string of wooden beads in three colours. */
export const beads: Design = (cut, { main, second, thread }) => {
  const colours = [main, second, thread];
  const row = [-4, -3, -2, -1, 0, 1, 2, 3, 4].map((i) =>
    knob(1 + i * 4.4, 36 - cut.trunk - (i * i * 30) / 16, 4.6, colours[(i + 4) % 3] ?? main),
  );
  return [sprite(70, row.join(''))];
};
