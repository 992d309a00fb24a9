/*
 * Scatters a snowflake made of one branched arm turned in steps of 60 degrees about 0, 0.
 */
import { at, rule } from '../base/svg.ts';
import { scattered } from './pattern.ts';

const arm = rule('M0 0V-11M0 -6L-3 -9M0 -6L3 -9', '#F1F8FA', 1.9);
const snowflake = [0, 60, 120, 180, 240, 300].map((turn) => at(0, 0, 1, arm, turn)).join('');

export const snowflakes = scattered('#9CC4E2', 50, snowflake);
