import type { Feature } from './framework/start/Feature.ts';

/**
 * Everything that a player finds after the log-in, one line a feature. It is a script of its own, which arrives while
 * the first page is read; `main.ts` has what leads there.
 */
export const features: Feature[] = [];
