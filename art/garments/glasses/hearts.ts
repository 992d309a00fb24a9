/*
 * Gives `frame` two hearts and a half-opaque tint of the main colour.
 */
import { light } from '../../base/colours.ts';
import { type Design, sprite } from '../garment.ts';
import { frame } from './frame.ts';

/**
 * `x` is the axis, with the tip at y -30 and the cleft at -82; width 42 puts the lobes' tops about
 * 22 to each side.
 */
const heart = (x: number, width: number) =>
  `M${x} -30C${x - width * 1.3} -58 ${x - width * 1.2} -102 ${x - width * 0.52} -100C${x - width * 0.2} -100 ${x} -92 ${x} -82C${x} -92 ${x + width * 0.2} -100 ${x + width * 0.52} -100C${x + width * 1.2} -102 ${x + width * 1.3} -58 ${x} -30Z`;

/** Heart-shaped glasses with tinted lenses. */
export const hearts: Design = (_cut, { main }) => [
  sprite(100, frame([heart(-32, 42), heart(66, 37)], main, { colour: light(main, 0.2), strength: 0.5 })),
];
