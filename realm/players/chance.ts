/** True once in so many seconds on average, where it is asked every second. */
export const happens = (seconds: number): boolean => Math.random() < 1 / seconds;

/** A whole number from 0 to below the limit. */
export const below = (limit: number): number => Math.floor(Math.random() * limit);

export const anyOf = <One>(all: readonly One[]): One | undefined => all[below(all.length)];
