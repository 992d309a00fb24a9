/** Says whether something that came over the wire is what the contract promises. */
export type Check<T> = (value: unknown) => value is T;

/** A check for each field of an object. */
export type Checks<T> = {
  [Key in keyof T]-?: Check<Pick<T, Key> extends Required<Pick<T, Key>> ? T[Key] : T[Key] | undefined>;
};

const isObject = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

export const whole: Check<number> = (value): value is number => Number.isSafeInteger(value);
export const string: Check<string> = (value): value is string => typeof value === 'string';
export const flag: Check<boolean> = (value): value is boolean => typeof value === 'boolean';

/** For texts that are kept or passed on: without a limit one client could fill the store, or everybody's screen. */
export const stringUpTo =
  (length: number): Check<string> =>
  (value): value is string =>
    string(value) && value.length <= length;

export const optional =
  <T>(check: Check<T>): Check<T | undefined> =>
  (value): value is T | undefined =>
    value === undefined || check(value);

export const orNull =
  <T>(check: Check<T>): Check<T | null> =>
  (value): value is T | null =>
    value === null || check(value);

export const either =
  <A, B>(one: Check<A>, other: Check<B>): Check<A | B> =>
  (value): value is A | B =>
    one(value) || other(value);

export const oneOf =
  <T>(values: readonly T[]): Check<T> =>
  (value): value is T =>
    values.includes(value as T);

/** Each entry can mean a look into the store, during which all others wait: no client of ours has ever so many to name. */
const LONGEST_LIST = 1000;

export const listOf =
  <T>(check: Check<T>, most = LONGEST_LIST): Check<T[]> =>
  (value): value is T[] =>
    Array.isArray(value) && value.length <= most && value.every(check);

export const recordOf =
  <T>(check: Check<T>): Check<Record<string, T>> =>
  (value): value is Record<string, T> =>
    isObject(value) && Object.values(value).every(check);

/** An object that has these fields. Others may stand beside them. */
export function fields<T extends object>(checks: Checks<T>): Check<T> {
  const all = Object.entries<Check<unknown>>(checks);
  return (value): value is T => isObject(value) && all.every(([key, check]) => check(value[key]));
}
