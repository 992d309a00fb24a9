/*
 * Tests the ad before a clip from the server's answers to the payout, with a fake socket and a
 * fake film player. `start` logs in, starts the films and asks for an ad through `adBeforeClip`,
 * as a clip would. The fake player shows nothing: it keeps the listener in `ad`, and the tests
 * call its methods to play the part of the film.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import type { Campaign } from '../../../../contract/ads.ts';
import { $new } from '../../../framework/dom/ElementSet.ts';
import { FakeSocket } from '../../../framework/testing/FakeSocket.ts';
import type { ClientData } from '../../../players/accounts/ClientData.ts';
import { logIn } from '../../../testing/logIn.ts';
import type { AdFilmListener } from '../../videoplayer/AdFilm.ts';
import * as player from '../../videoplayer/playAdFilm.ts';
import { adBeforeClip } from '../slot.ts';
import { AdKivoController } from './AdKivoController.ts';
import { onVideoPlayed } from './lastVideos.ts';
import { startFilms } from './startFilms.ts';

// With `spy` the module keeps its exports but makes them mockable, which `beforeEach` relies on to
// replace `playAdFilm`.
vi.mock(import('../../videoplayer/playAdFilm.ts'), { spy: true });

const PLAIN = { campaignId: 6, displaymask: 4, tabletVidUrl: '/vi/ad/film.mp4' };

let clientData: ClientData;
let ad: AdFilmListener | undefined;
const playClip = vi.fn();

async function start(campaign: Campaign, cCons = true): Promise<void> {
  clientData = await logIn({ cCons });
  for (let i = 0; i < 2; i++) onVideoPlayed(-1);
  startFilms({
    'videos.get.sponsored': { videoList: [campaign] },
    'adkivo.v4d.get': { viewStats: { a: 5, t: 1, s: true } },
    'adkivo.get.affiliatePriority': {},
  });
  const stop = adBeforeClip.current?.($new('div').appendTo('#contentarea'), playClip);
  // Both or neither: a way to stop is returned exactly when a film has reached the player.
  expect(stop !== undefined).toBe(ad !== undefined);
}

beforeEach(() => {
  // Must be emptied before each test, since an undefined `ad` is how the tests tell that no film
  // was shown.
  ad = undefined;
  playClip.mockClear();
  vi.mocked(player.playAdFilm).mockImplementation((_film, listener) => {
    ad = listener;
    return () => listener.onClose?.();
  });
});

it('an ad that was seen to its end is paid when the server agrees, while the clip plays', async () => {
  await start(PLAIN);
  expect([playClip.mock.calls.length, AdKivoController.get().isVideoActive()]).toEqual([0, true]);
  // The prize after this one is 8. The claim below must still carry the 5 that was current when
  // the film began.
  FakeSocket.last.answer('adkivo.v4d.view', { a: 8, t: 1, s: true });
  ad?.onVideoComplete?.();
  // The clip starts on the close, while the claim is still unanswered.
  ad?.onClose?.();
  expect([playClip.mock.calls.length, AdKivoController.get().isVideoActive()]).toEqual([1, false]);
  expect(FakeSocket.last.packet('videos.preroll.v4d.claim')).toMatchObject({
    payout: 5,
    t: 1,
    svi: 6,
    loc: 4,
    apid: 3,
  });
  // Still the old balance: the 5 are added with the answer, 100 + 5 = 105, and then 8 becomes the
  // current prize.
  expect(clientData.getCurrency()).toBe(100);
  FakeSocket.last.answer('videos.preroll.v4d.claim', {});
  expect([clientData.getCurrency(), AdKivoController.get().getCurrentPrize().amount]).toEqual([105, 8]);
});

// Neither way out calls `onVideoComplete`, which is what sends the claim.
it.each<[string, (listener?: AdFilmListener) => void]>([
  ['is skipped', (listener) => listener?.onClose?.()],
  ['fails', (listener) => listener?.onError?.()],
])('after an ad that %s the clip plays, and nothing is paid', async (_name, end) => {
  await start(PLAIN);
  end(ad);
  expect(playClip).toHaveBeenCalledOnce();
  expect(FakeSocket.last.names()).not.toContain('videos.preroll.v4d.claim');
});

// The booleans are the consent to cookies and whether an ad is expected. The last two cases have
// consent, so it must be the film itself that rules them out: a YouTube clip, and a mask of 1
// where the plain film has 4.
it.each<[string, Campaign, boolean, boolean]>([
  ['a plain film needs no yes to cookies', PLAIN, false, true],
  ['any other does', { ...PLAIN, tabletVidUrl: '/stream' }, false, false],
  ['a clip is no ad before a clip', { campaignId: 6, displaymask: 4, youtubeId: '12345678901' }, true, false],
  ['nor is a film that is only for Kivo', { ...PLAIN, displaymask: 1 }, true, false],
])('%s', async (_name, campaign, hasAgreed, isShown) => {
  await start(campaign, hasAgreed);
  expect(ad !== undefined).toBe(isShown);
});
