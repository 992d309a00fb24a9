/*
 * Presses the stills that showClip makes and checks what follows, with FakePlayer in place of the
 * outside player. A test waits for the player that its press brings, then acts for it through
 * getReady and report. The checks read the calls that player received, the requests sent and
 * whether the still is there. FakePlayer.made, the settings and the ad slot are shared state, and
 * the clock is moved by hand.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { VideoViewLocation } from '../../../../contract/codes/walls.ts';
import { $new, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import { BrowserSupport } from '../../../framework/environment/BrowserSupport.ts';
import { registerVideoPlay } from '../../../framework/overlays/activeVideo.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { settings } from '../../../framework/start/settings.ts';
import { FakeSocket } from '../../../framework/testing/FakeSocket.ts';
import { useTemplates } from '../../../framework/testing/useTemplates.ts';
import textTemplate from '../../../framework/dialogs/SimpleTextOverlay.overlayTemplate.fjor?raw';
import { logIn } from '../../../testing/logIn.ts';
import { adBeforeClip } from '../../ads/slot.ts';
import { showClip } from '../showClip.ts';
import type { ClipRequest } from '../slot.ts';
import { FakePlayer } from './testing/FakePlayer.ts';

/**
 * With loadsAtOnce false a ready player is told to play without more ado, hence the 'play' that
 * opens the recorded calls below.
 */
const SIZE = { width: 320, height: 180, loadsAtOnce: false, playsAtOnce: false };

function show(youtubeId: string, more: Partial<ClipRequest> = {}) {
  const element = $new('div').appendTo('#contentarea');
  return { element, clip: showClip({ youtubeId, element, ...SIZE, ...more }) };
}

const press = (element: ElementSet) => element.find('[role=button]').trigger('click');
const hasStill = (element: ElementSet) => element.find('img').length === 1;

/** The player of the newest press, as soon as it is there. */
async function player(clip: string): Promise<FakePlayer> {
  // Waits for the clip's name, because the newest player may still be that of an earlier press.
  await vi.waitFor(() => expect(FakePlayer.made.at(-1)?.clip).toBe(clip));
  return FakePlayer.made.at(-1) as FakePlayer;
}

beforeEach(async () => {
  await logIn();
  useTemplates(textTemplate);
});

// The failed load puts the state back to UNLOADED; otherwise the second press would be ignored as
// a load under way.
it('a player that cannot be had is told, and the next press tries again', async () => {
  settings.playerScript = 'http://127.0.0.1:1/closed.js';
  const { element } = show('one');
  expect(document.querySelector('script[src*=closed]')).toBeNull(); // nobody outside hears of a clip that only shows
  press(element);
  await vi.waitFor(() => expect(document.body.textContent).toContain('[3136]'));
  expect(hasStill(element)).toBe(true);
  FakePlayer.offer();
  press(element);
  (await player('one')).getReady();
  expect(hasStill(element)).toBe(false);
});

describe('with a player at hand', () => {
  beforeEach(() => FakePlayer.offer());

  it('one clip plays at a time: it makes way when the next player is ready, and for films of players', async () => {
    const [one, other] = [show('one'), show('other')];
    press(one.element);
    const first = (await player('one')).getReady();
    press(other.element);
    const second = await player('other');
    second.getReady().report('PLAYING');
    // Unloading runs through two nested zero timeouts, started by the press on the other clip.
    // This millisecond lets them run.
    vi.advanceTimersByTime(1);
    expect([hasStill(one.element), hasStill(other.element)]).toEqual([true, false]);
    // No 'pause' here: the first clip never reported PLAYING, so it never registered as the active
    // video.
    expect(first.calls).toEqual(['play', 'destroy']);
    registerVideoPlay(() => undefined);
    expect(second.calls).toEqual(['play', 'pause']);
  });

  // The stop falls between the making of the player and its ready event, while the state is still
  // LOADING. The player is destroyed at once, and the late event finds another state and plays
  // nothing.
  it('whoever has left before the player is ready hears nothing of the clip', async () => {
    const { element, clip } = show('one');
    press(element);
    const late = await player('one');
    clip.stop();
    late.getReady();
    expect([late.calls, hasStill(element)]).toEqual([['destroy'], true]);
    press(element);
    await vi.waitFor(() => expect(FakePlayer.made).toHaveLength(2));
  });

  const view = { youtubeId: 'one', videoId: 7, location: 4, trackRecommended: false };

  // Numbers are seconds, words are states. A clip of 20 s has its long view at 20 - 3 = 17: 16
  // before the pause and 1 after it, the 60 between not counting. An unknown length (0) takes the
  // full 30, so 29 isn't enough. At 300 s, 20 + 10 reaches 30, and the 90 after it send nothing
  // more.
  it.each([
    ['a clip that pauses counts on', 20, ['PLAYING', 16, 'PAUSED', 60, 'PLAYING', 1], [false, true]],
    ['a short clip is seen for long before its end', 20, ['PLAYING', 17], [false, true]],
    ['the length may come late', 0, ['BUFFERING', 'PLAYING', 29], [false]],
    ['half a minute is long', 300, ['PLAYING', 20, 'BUFFERING', 'PLAYING', 10, 'PLAYING', 90], [false, true]],
  ] as const)('%s', async (_name, duration, course, expected) => {
    const asked = vi.spyOn(pavrin.getPage(), 'pipeRequest');
    const { element } = show('one', { videoId: 7, location: VideoViewLocation.WALL_POST_FRIEND });
    press(element);
    const playing = (await player('one')).getReady();
    playing.duration = duration;
    for (const step of course) {
      if (typeof step === 'number') vi.advanceTimersByTime(step * 1000);
      else playing.report(step);
    }
    const views = asked.mock.calls.filter(([name]) => name === 'youtube.views.incr').map(([, sent]) => sent);
    expect(views).toEqual(expected.map((lv) => ({ ...view, lv })));
  });

  it('a clip that never starts is reported, and one that nobody counts never is', async () => {
    const reports = () => FakeSocket.last.names().filter((name) => /^(youtube|videos)\./.test(name));
    const counted = show('one');
    press(counted.element);
    // The second UNSTARTED reports a failure. PLAYING reports one more, as that check comes before
    // the view is marked as sent.
    (await player('one')).getReady().report('UNSTARTED', 'UNSTARTED', 'PLAYING');
    expect(reports()).toEqual(['videos.track.error', 'videos.track.error', 'youtube.views.incr']);
    const uncounted = show('two', { location: VideoViewLocation.DO_NOT_TRACK });
    press(uncounted.element);
    (await player('two')).getReady().report('UNSTARTED', 'UNSTARTED', 'PLAYING');
    expect(reports()).toHaveLength(3);
  });

  it.each([
    ['on a wall', { location: VideoViewLocation.WALL_POST_FRIEND }, true],
    ['in a chat', { location: VideoViewLocation.CHAT_MESSAGE }, true],
    ['below a post', { location: VideoViewLocation.WALL_COMMENT }, false],
    ['on a profile', { location: VideoViewLocation.PROFILE }, false],
    ['in what the world itself has sent', { location: VideoViewLocation.CHAT_MESSAGE, withoutAdvert: true }, false],
  ])('whether an ad may come before a clip %s', async (_name, clip, mayCome) => {
    let playClip = (): void => undefined;
    const showAd = vi.fn((_clip: ElementSet, onEnd: () => void) => {
      playClip = onEnd;
      // Something must be returned: without a function to end the ad, the controller takes it that
      // none came and loads the clip.
      return () => undefined;
    });
    adBeforeClip.current = showAd;
    const { element } = show('one', clip);
    press(element);
    // A second press during the ad must bring neither another ad nor the player.
    press(element);
    if (mayCome) await vi.waitFor(() => expect(showAd).toHaveBeenCalled());
    expect(FakePlayer.made).toHaveLength(0);
    playClip();
    (await player('one')).getReady();
    // Emptied before the last check, so that a wrong count doesn't leave this ad to later tests.
    adBeforeClip.current = undefined;
    expect(showAd).toHaveBeenCalledTimes(mayCome ? 1 : 0);
  });

  it('at its end the still comes back, but not in a browser where that breaks a full screen', async () => {
    for (const isChrome of [false, true]) {
      // Both rounds show 'one', so a player left from the first would be taken for that of the
      // second.
      FakePlayer.made.length = 0;
      vi.spyOn(BrowserSupport.get(), 'isChrome').mockReturnValue(isChrome);
      const { element } = show('one');
      press(element);
      (await player('one')).getReady().report('PLAYING', 'ENDED');
      vi.advanceTimersByTime(1);
      expect(hasStill(element)).toBe(!isChrome);
    }
  });
});
