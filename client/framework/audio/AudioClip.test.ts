/*
 * Checks when a clip reports its beginning and end to whoever plays it: on normal playback,
 * silence from the device, errors, muting, pausing and stopping. A fake audio element replaces the
 * browser's, so each test sends the device's events itself and moves the clock past the clip's
 * time limits, while `play` collects the callbacks in order. One test goes through the phone's
 * native player instead, and the last one asks the server for the real sound files.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { NATIVE_PLAYER_STATUS, type NativePlayerFactory } from '../device/bridge.ts';
import { DeviceBoot } from '../device/DeviceBoot.ts';
import { BrowserSupport } from '../environment/BrowserSupport.ts';
import { startPipe } from '../testing/startPipe.ts';
import { AudioClip } from './AudioClip.ts';

/** Stands in for the browser's audio element; the test says what the device reports. */
class FakeAudio extends EventTarget {
  static made: FakeAudio[] = [];

  /**
   * In seconds. The clip waits this long plus its patience of 3000 ms for the end, so 5000 ms
   * after the start of playback.
   */
  duration = 2;
  currentTime = 0;
  error = null;
  play = vi.fn(() => Promise.resolve());
  pause = vi.fn();
  load = vi.fn();
  canPlayType = () => 'maybe';

  constructor() {
    super();
    FakeAudio.made.push(this);
  }

  report(...events: string[]): void {
    for (const event of events) this.dispatchEvent(new Event(event));
  }
}

/**
 * The newest element. A clip that loads again makes another, so a test that still needs the
 * earlier one has to hold on to it.
 */
const audio = () => FakeAudio.made.at(-1) ?? expect.fail('nothing was loaded');

/** Plays a clip and keeps what its caller hears. */
function play(clip: AudioClip): string[] {
  const heard: string[] = [];
  clip.play(
    () => heard.push('start'),
    () => heard.push('end'),
  );
  return heard;
}

describe('AudioClip', () => {
  let clip: AudioClip;

  beforeEach(() => {
    startPipe();
    vi.stubGlobal('Audio', FakeAudio);
    FakeAudio.made = [];
    // The mute status is shared by all clips and is also written to localStorage, so it would
    // carry over from one test to the next.
    AudioClip.setMuteStatus(false);
    clip = new AudioClip('audio/test.mp3');
  });

  it('tells when a sound begins and ends, each once', () => {
    const heard = play(clip);
    audio().report('canplaythrough');
    expect(heard).toEqual([]);
    audio().report('playing');
    expect(heard).toEqual(['start']);
    audio().report('ended');
    // Goes past both time limits, 3000 and 5000 ms. The waiters have been called and taken off
    // their lists by then, so the timers find nothing to call.
    vi.advanceTimersByTime(10_000);
    expect(heard).toEqual(['start', 'end']);
  });

  it('lets nobody wait for a device that reports nothing', () => {
    const heard = play(clip);
    audio().report('canplaythrough');
    vi.advanceTimersByTime(3000);
    expect(heard).toEqual(['start']);
    // 3000 ms have passed already; together this makes the 2 * 1000 + 3000 ms after which the end
    // is reported without the device.
    vi.advanceTimersByTime(2000);
    expect(heard).toEqual(['start', 'end']);
  });

  it('gives up loading after a while, and tries again the next time', () => {
    const heard = play(clip);
    vi.advanceTimersByTime(3000);
    expect(heard).toEqual(['start', 'end']);
    // The element of the attempt that was given up. The next load counts as a newer attempt, so
    // what this one still reports must not answer it.
    const late = audio();
    const again = vi.fn();
    clip.load(again);
    late.report('canplaythrough');
    expect(again).not.toHaveBeenCalled();
    audio().report('canplaythrough');
    expect(again).toHaveBeenCalledExactlyOnceWith(true);
  });

  it('goes on when the sound breaks off', () => {
    const heard = play(clip);
    // The error resets the clip, which calls the waiters for the end. The start was reported with
    // "playing" and isn't repeated.
    audio().report('canplaythrough', 'playing', 'error');
    expect(heard).toEqual(['start', 'end']);
  });

  it('goes on when the browser lets no sound out before the first touch', async () => {
    const heard = play(clip);
    // Has to be set before "canplaythrough", because the clip starts playing as soon as that
    // arrives.
    audio().play.mockRejectedValue(new DOMException('', 'NotAllowedError'));
    audio().report('canplaythrough');
    // The refusal comes through promise callbacks, not timers, so the test yields to them instead
    // of moving the clock.
    await Promise.resolve();
    await Promise.resolve();
    expect(heard).toEqual(['start', 'end']);
  });

  it('ends the sound that plays before it begins anew', () => {
    const first = play(clip);
    audio().report('canplaythrough', 'playing');
    audio().currentTime = 1;
    const second = play(clip);
    // The second play reuses the loaded element: it rewinds to 0 and ends the first play before
    // adding its own waiter for the end. Its start is still to come, hence the empty list.
    expect([first, second, audio().currentTime]).toEqual([['start', 'end'], [], 0]);
    audio().report('playing', 'ended');
    expect([first, second]).toEqual([
      ['start', 'end'],
      ['start', 'end'],
    ]);
  });

  it('is silent but prompt while muted, and sounds again afterwards', () => {
    AudioClip.setMuteStatus(true);
    expect(localStorage.getItem('mute_audio')).toBe('true');
    // A muted clip answers the load with false at once, so both callbacks run before `play`
    // returns and no element is made.
    expect(play(clip)).toEqual(['start', 'end']);
    expect(FakeAudio.made).toEqual([]);
    AudioClip.setMuteStatus(false);
    play(clip);
    audio().report('canplaythrough');
    expect(audio().play).toHaveBeenCalled();
  });

  it('does nothing while the app is paused', () => {
    vi.spyOn(DeviceBoot, 'isPaused').mockReturnValue(true);
    const heard = play(clip);
    // Long enough for every time limit, which shows that no timer was started either.
    vi.advanceTimersByTime(10_000);
    expect(heard).toEqual([]);
  });

  it('stays silent when it was stopped before it had come', () => {
    const heard = play(clip);
    // Raises the clip's count of stops. The pending play compares it with the count it began with
    // once the sound is there, and then only calls its callbacks.
    clip.stop();
    audio().report('canplaythrough');
    expect([heard, audio().play.mock.calls.length]).toEqual([['start', 'end'], 0]);
  });

  it("is played by the phone's own player on Android", () => {
    const { starting, running, stopped } = NATIVE_PLAYER_STATUS;
    const player = { play: vi.fn(), stop: vi.fn(), seekTo: vi.fn(), release: vi.fn(), getDuration: () => 2 };
    const mediaPlayer = vi.fn<NativePlayerFactory>(() => player);
    vi.stubGlobal('deviceBridge', { mediaPlayer });
    vi.spyOn(BrowserSupport.get(), 'isAndroid').mockReturnValue(true);
    const heard = play(clip);
    const [address, , onError, report] = mediaPlayer.mock.calls[0]!;
    // Seeking to 0 comes before any report from the player; playing follows only with the first
    // status.
    expect([address, player.seekTo.mock.calls]).toEqual(['file:///android_asset/www/audio/test.mp3', [[0]]]);
    report(starting);
    expect([heard, player.play.mock.calls.length]).toEqual([[], 1]);
    report(running);
    report(stopped);
    expect(heard).toEqual(['start', 'end']);

    // An error drops the player, so the next play asks the factory for a second one and still
    // makes no browser element.
    onError(1);
    play(clip);
    expect([mediaPlayer.mock.calls.length, FakeAudio.made]).toEqual([2, []]);
    // Stubbed globals outlive a test by default, and the bridge is not meant for the tests that
    // follow.
    vi.unstubAllGlobals();
  });

  it('says whether all of several are there', () => {
    const answer = vi.fn();
    AudioClip.loadAll([clip, new AudioClip('audio/other.mp3')], answer);
    FakeAudio.made[0]?.report('canplaythrough');
    // One of two has answered. The result is given only when the last one has, and a single
    // failure makes it false.
    expect(answer).not.toHaveBeenCalled();
    FakeAudio.made[1]?.report('error');
    expect(answer).toHaveBeenCalledExactlyOnceWith(false);
  });
});

it('has a file for every clip', async () => {
  // Some static fields hold one clip, others a record or an array of them, which is opened here.
  // The set below drops clips that are reachable twice, such as the dog's, which is also the first
  // of the treats.
  const clips = Object.values(AudioClip).flatMap((value: unknown) =>
    value instanceof AudioClip ? [value] : Object.values(value as Record<string, AudioClip>),
  );
  const answers = await Promise.all([...new Set(clips)].map((clip) => fetch(`/${clip.source}`, { method: 'HEAD' })));
  // Without this, an empty list of clips would pass the check below.
  expect(answers.length).toBeGreaterThan(40);
  // Looks at the content type and not the status, so a page that is served in place of a sound
  // counts as missing too.
  expect(answers.filter(({ headers }) => headers.get('content-type') !== 'audio/mpeg')).toEqual([]);
});
