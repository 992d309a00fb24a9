/*
 * Checks when a `SponsoredVideo` may be shown, that a film from an ad server serves once, and
 * which file is chosen. The list of last views belongs to its module and outlives a test, so it is
 * cleared before each one.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import type { Campaign } from '../../../../contract/ads.ts';
import { LayoutTarget } from '../../../framework/environment/LayoutTarget.ts';
import { FakeRequests } from '../../../framework/testing/FakeRequests.ts';
import { startPipe } from '../../../framework/testing/startPipe.ts';
import { onVideoPlayed } from './lastVideos.ts';
import { SponsoredVideo } from './SponsoredVideo.ts';

/**
 * Has no `vastUrl`, so `canWatch` waits for no ad server. Its id 5 is what the list of last views
 * is compared with.
 */
const film = (more: Partial<Campaign> = {}) => new SponsoredVideo({ campaignId: 5, displaymask: 1, ...more });

beforeEach(() => {
  startPipe();
  // The list holds two entries, so two calls push out whatever the test before has left.
  for (let i = 0; i < 2; i++) onVideoPlayed(-1);
});

// A session cap of 0 counts as none and gives way to `maxViews`, hence 5 in the second row.
it.each<[Partial<Campaign>, number]>([
  [{ maxViewsSession: 2, maxViews: 5 }, 2],
  [{ maxViewsSession: 0, maxViews: 5 }, 5],
  [{}, Infinity],
])('a campaign with %j is shown %d times', (caps, most) => {
  const one = film(caps);
  let shown = 0;
  // Without the limit of 20 the film that has no caps would keep this loop running forever.
  while (one.canWatch() && shown < 20) {
    one.incrementViews();
    shown++;
  }
  expect(shown).toBe(Math.min(20, most));
});

it('comes again after two others, unless it goes first anyway; and never once it has failed', () => {
  const [usual, first] = [film(), film({ p: true })];
  // The list is now [-1, 5], then [5, -1], which still holds the usual film back; 7 makes it [-1,
  // 7] and frees it.
  onVideoPlayed(5);
  onVideoPlayed(-1);
  expect([usual.canWatch(), first.canWatch()]).toEqual([false, true]);
  onVideoPlayed(7);
  expect(usual.canWatch()).toBe(true);
  usual.setFailed();
  expect(usual.canWatch()).toBe(false);
});

it('what an ad server has sent serves once: until the next answer there is no film', async () => {
  vi.stubGlobal('XMLHttpRequest', FakeRequests);
  FakeRequests.open.length = 0;
  const tag =
    '<VAST><Ad><InLine><Creative><Linear><MediaFile type="video/mp4" width="640">f.mp4</MediaFile></Linear></Creative></InLine></Ad></VAST>';
  const partner = new SponsoredVideo({ vastUrl: 'https://tag/', displaymask: 1, affiliateVastSourceId: 3 });
  const answer = async (text: string) => {
    await vi.waitFor(() => FakeRequests.to('tag').answer(text));
    await Promise.resolve();
  };
  void partner.loadVast();
  await answer(tag);
  await vi.waitFor(() => expect(partner.canWatch()).toBe(true));
  // Taking the film empties its place at once and sends the next request, so `canWatch` is false
  // even before the second answer.
  expect(partner.getVastAndReload()?.getVideoUrl()).toBe('f.mp4');
  expect(partner.canWatch()).toBe(false);
  await answer('<VAST/>');
  expect(partner.canWatch()).toBe(false);
});

it('a plain file asks nobody about cookies; phones have their own', () => {
  const both = { tabletVidUrl: '/a/large.mp4', phoneVidUrl: '/a/small.mp4' };
  // The clip has no file address, which counts as 0; "/a/stream" gives -1; "/a/large.mp4" has its
  // ending at 8, and only that is above 0.
  const films = [film({ youtubeId: '12345678901' }), film({ tabletVidUrl: '/a/stream' }), film(both)];
  expect(films.map((one) => one.noCookies())).toEqual([false, false, true]);
  vi.spyOn(LayoutTarget.w320, 'isActive').mockReturnValue(true);
  expect(film(both).getVideoUrl()).toBe('/a/small.mp4');
  // An empty phone address is falsy, so even a narrow screen falls back to the large file.
  expect(film({ ...both, phoneVidUrl: '' }).getVideoUrl()).toBe('/a/large.mp4');
});
