/*
 * Runs `loadSystems` and `startSystemsAtLast` with small systems that answer at once, later, twice
 * or not at all, or that throw. They are named S0, S1 and so on by position, while shared mocks
 * record the outcome. The clock is moved by hand past the 250 ms hold and the 45 s watchdog.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { startPipe } from '../testing/startPipe.ts';
import type { BootSystem } from './Feature.ts';
import { loadSystems, startSystemsAtLast } from './loadSystems.ts';

const callbacks = { onProgress: vi.fn(), onAllSuccess: vi.fn(), onError: vi.fn() };
type Init = BootSystem[0]['init'];
const load = (...inits: Init[]) =>
  loadSystems(
    inits.map((init, i): BootSystem => [{ init }, `S${i}`]),
    callbacks,
  );
const good: Init = (onSuccess) => onSuccess();

beforeEach(() => {
  startPipe();
  for (const callback of Object.values(callbacks)) callback.mockReset();
});

test('goes on a moment after the last has answered', () => {
  let answer = () => undefined as void;
  load(good, (onSuccess) => {
    answer = onSuccess;
  });
  vi.advanceTimersByTime(1000);
  expect(callbacks.onAllSuccess).not.toHaveBeenCalled();
  answer();
  // Progress is told in the same moment as each answer, 1/2 and then 2/2; only `onAllSuccess`
  // waits for the hold.
  expect(callbacks.onProgress.mock.calls).toEqual([[0.5], [1]]);
  vi.advanceTimersByTime(250);
  expect(callbacks.onAllSuccess).toHaveBeenCalledOnce();
});

test.each<[string, Init, string]>([
  ['refuses', (_ok, onError) => onError('full'), 'S1: full'],
  [
    'throws',
    () => {
      throw new Error('broken');
    },
    'S1: broken',
  ],
  [
    'answers twice',
    (onSuccess) => {
      onSuccess();
      onSuccess();
    },
    'S1: System has already responded',
  ],
])('stops with a code, and in the console with the name, of one that %s', (_how, bad, text) => {
  const said = vi.spyOn(console, 'error').mockReturnValue();
  // The third system is not started if the second throws. Otherwise it starts, but its success no
  // longer counts after the failure.
  load(good, bad, good);
  // Goes beyond the watchdog's 45 s, to show that it adds no second error.
  vi.advanceTimersByTime(50_000);
  // Places count from zero, so S1 of three is 1/3. This needs a build that is no debug target,
  // where the list would be shuffled.
  expect(callbacks.onError).toHaveBeenCalledExactlyOnceWith(expect.stringContaining('(code 1/3)'));
  expect(said).toHaveBeenLastCalledWith(`Error initializing subsystem:\n${text}`);
  expect(callbacks.onAllSuccess).not.toHaveBeenCalled();
});

test('tells of one that stays silent', () => {
  load(good, () => undefined);
  vi.advanceTimersByTime(45_000);
  expect(callbacks.onError).toHaveBeenCalledExactlyOnceWith(expect.stringContaining('(code 1/2)'));
});

test('the page opens when the last ones are all there', () => {
  const [open, answers] = [vi.fn(), [] as (() => void)[]];
  const slow: Init = (onSuccess) => answers.push(onSuccess);
  const systems = [good, slow, slow].map((init, i): BootSystem => [{ init }, `S${i}`]);
  startSystemsAtLast(systems, open, vi.fn());
  // The answers come in reverse order: what matters is that none is left waiting, not which was
  // last in the list.
  answers[1]?.();
  expect(open).not.toHaveBeenCalled();
  answers[0]?.();
  expect(open).toHaveBeenCalledOnce();
});
