/*
 * Stacks a knitted dome, a ribbed cuff and a pompom in one front sprite; the cuff comes after the
 * dome and hides its lower edge.
 */
import { dark } from '../../base/colours.ts';
import { felt } from '../../base/felt.ts';
import { rule } from '../../base/svg.ts';
import { type Design, sprite } from '../garment.ts';
import { pompom } from './pompom.ts';

const DOME = 'M-114 -122C-122 -204 -56 -236 8 -236C76 -236 126 -198 120 -122C60 -148 -56 -148 -114 -122Z';
const CUFF =
  'M-119 -112C-121 -128 -117 -138 -109 -142C-40 -172 56 -172 117 -140C125 -136 127 -124 125 -110C60 -142 -56 -142 -119 -112Z';
/**
 * The ribs stand 9 apart from x -119 to 124, about the width of the cuff. A wider cuff needs more
 * of them.
 */
const RIBS = Array.from({ length: 28 }, (_, i) => `M${-119 + i * 9} -176V-100`).join('');

/** A knitted hat with a ribbed cuff. */
export const beanie: Design = (_cut, { main, second, thread }) => [
  sprite(
    100,
    felt(DOME, { main, second: dark(main, 0.3), weave: 'knit' }, { shade: 10 }) +
      felt(CUFF, second, { shade: 5, inside: rule(RIBS, dark(second, 0.3), 2.2) }) +
      pompom(-80, -202, thread),
  ),
];
