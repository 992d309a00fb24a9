/** True once in so many seconds on average, where it is asked every second. */
export const happens = (seconds: number): boolean => Math.random() < 1 / seconds;

export const anyOf = <One>(all: readonly One[]): One | undefined => all[Math.floor(Math.random() * all.length)];
