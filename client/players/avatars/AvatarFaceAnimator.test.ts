/*
 * Runs the animator on a fake clock with seeded dice, records each face it reports, and checks the
 * timing and order of the changes between neighbouring records. One test lets everything move for
 * ten minutes; the other holds the pose fixed and updates the figure midway.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { RNG } from '../../framework/util/RNG.ts';
import { Avatar } from './Avatar.ts';
import { AvatarFaceAnimator } from './AvatarFaceAnimator.ts';
import type { Face } from './PaintParams.ts';

const MINUTE = 60_000;
const boy = Avatar.parseString('AkkvBACHHjUC');
const isTalking = (lips = 0) => lips > 103;

beforeEach(() => {
  vi.useFakeTimers();
  const dice = new RNG(1);
  vi.spyOn(Math, 'random').mockImplementation(() => dice.nextInt() / 2 ** 31);
});

it('lives: looks around, blinks, talks and moves, and is painted only when something has changed', () => {
  const seen: (Face & { at: number })[] = [];
  // The animator hands over the same record each time, so it must be copied, or all entries would
  // show the last face.
  const face = new AvatarFaceAnimator(boy, (params) => seen.push({ ...params, at: Date.now() }));
  face.start();
  face.stop();
  face.start();
  face.start();
  vi.advanceTimersByTime(10 * MINUTE);
  face.stop();
  const painted = seen.length;
  vi.advanceTimersByTime(MINUTE);
  expect(seen).toHaveLength(painted);

  const changes = seen.slice(1).map((now, i) => [seen[i] as (typeof seen)[0], now] as const);
  const unchanged = changes.filter(
    ([before, now]) => JSON.stringify({ ...before, at: 0 }) === JSON.stringify({ ...now, at: 0 }),
  );
  expect(unchanged).toEqual([]);

  const blinks = changes.filter(([before, now]) => now.closedEyes && !before.closedEyes);
  const opened = changes.filter(([before, now]) => !now.closedEyes && before.closedEyes);
  expect(blinks.length).toBeGreaterThan(100);
  // A precision of -1.7 allows about 25 ms either way. Eyes open at the first step later than 150
  // ms after closing, so the time is rounded up to a frame.
  for (const [i, [, { at }]] of opened.entries()) expect(at - (blinks[i]?.[1].at ?? 0)).toBeCloseTo(160, -1.7);

  const words = changes.filter(([before, now]) => now.lipsId !== before.lipsId && isTalking(now.lipsId));
  expect(words.length).toBeGreaterThan(10);
  expect(words.filter(([before]) => isTalking(before.lipsId))).toEqual([]);

  const poses = changes.filter(([before, now]) => now.forcePoseId !== before.forcePoseId).map(([, { at }]) => at);
  const pauses = poses.slice(1).map((at, i) => at - (poses[i] ?? 0));
  expect(Math.min(...pauses)).toBeGreaterThan(4900);
  expect(new Set(seen.map(({ eyeAngle }) => eyeAngle)).size).toBeGreaterThan(5);
});

it('keeps the pose that somebody has chosen, and rests its mouth when the figure changes', () => {
  const seen: Face[] = [];
  const face = new AvatarFaceAnimator(boy, (params) => seen.push({ ...params }), { noPoseAnim: true });
  face.start();
  vi.advanceTimersByTime(MINUTE);
  expect(seen.filter((params) => 'forcePoseId' in params)).toEqual([]);
  const before = seen.length;
  // The update drops lipsId but leaves the time of the next mouth move alone, so the face is
  // checked at the first paint after it.
  face.avatarUpdated(boy);
  vi.advanceTimersByTime(40);
  expect(seen[before]).not.toHaveProperty('lipsId');
});
