/*
 * Drives a fresh tracker on a fake clock and compares the packets that reach a fake socket. The
 * tracker measures from ping to ping, so each step moves the clock first and pings afterwards.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { TrackableFeature } from '../../../contract/codes/startUp.ts';
import { FakeSocket } from '../testing/FakeSocket.ts';
import { startPipe } from '../testing/startPipe.ts';
import { FeatureUsageTracker } from './FeatureUsageTracker.ts';

const { ONE2ONE, SHOP, WALLG } = TrackableFeature;
const MINUTE = 60_000;

/** What was sent, without the signatures. */
const saves = () =>
  FakeSocket.last.sent
    .flat()
    .filter(({ _: { h } }) => h === 'fut.save')
    .map((packet) => Object.fromEntries(Object.entries(packet).filter(([key]) => key !== '_')));

describe('FeatureUsageTracker', () => {
  let tracker: FeatureUsageTracker;
  const use = (time: number) => {
    vi.advanceTimersByTime(time);
    tracker.ping();
  };

  beforeEach(() => {
    startPipe();
    FakeSocket.last.connect();
    tracker = new FeatureUsageTracker();
    tracker.enableFUT();
  });

  it('counts a minute at most between two signs of life, and nothing while no feature is on', () => {
    use(5000);
    tracker.startTracking(SHOP);
    // The gap of 300000 ms counts as 60000, and 2000 more make 62000. The second flush finds
    // nothing booked, so one packet goes out.
    use(5 * MINUTE);
    use(2000);
    tracker.flushToServer();
    tracker.flushToServer();
    expect(saves()).toEqual([{ [SHOP]: MINUTE + 2000 }]);
  });

  it('goes back to what a chat was opened over, unless something else has begun', () => {
    tracker.startTracking(WALLG);
    use(1000);
    tracker.pushTracking(ONE2ONE);
    use(2000);
    tracker.popTracking();
    use(3000);
    tracker.pushTracking(ONE2ONE);
    // Starting SHOP drops the suspended WALLG, so the pop leaves no feature on and the 9000 ms
    // count for nothing. SHOP ran for 0 ms, which is not booked.
    tracker.startTracking(SHOP);
    tracker.popTracking();
    use(9000);
    tracker.flushToServer();
    expect(saves()).toEqual([{ [WALLG]: 4000, [ONE2ONE]: 2000 }]);
  });

  it('sends again what the server has refused', () => {
    tracker.startTracking(SHOP);
    use(1000);
    tracker.flushToServer();
    // The refusal books the 1000 ms again; with 500 more the second packet says 1500.
    FakeSocket.last.answer('fut.save', { errorType: 1, isCustom: true });
    use(500);
    tracker.flushToServer();
    expect(saves()).toEqual([{ [SHOP]: 1000 }, { [SHOP]: 1500 }]);
  });

  it('is silent after the log-out', () => {
    tracker.startAutomaticServerFlushing();
    tracker.startTracking(SHOP);
    tracker.disableFUT();
    // Longer than the flush period of 180000 ms, so a timer left running would fire in this time.
    use(5 * MINUTE);
    expect(saves()).toEqual([]);
  });
});
