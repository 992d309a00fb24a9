import { easter } from './easter.ts';
import { halloween } from './halloween.ts';
import type { Season } from './season.ts';
import { summer } from './summer.ts';
import { winter } from './winter.ts';
import { xmas } from './xmas.ts';

/** The seasons that a realm can name as its theme. */
export const THEMES = { summer, easter, halloween, xmas, winter } satisfies Record<string, Season>;
