/*
 * Runs the controller of rewarded films from offer to payment, with a fake socket in place of the
 * server and a mock in place of the film player. start() logs in, loads the templates, hands over
 * three campaigns and returns the controller, so it comes first in each test. watch() presses the
 * button and waits for a film, which the test then ends itself through the recorded listener.
 * Checks read the player's balance, the requests sent, the state last told to the buttons and the
 * flights counted.
 */
import { expect, it, vi } from 'vitest';
import type { VastSource } from '../../../../contract/ads.ts';
import { AdAvailability } from '../../../../contract/codes/ads.ts';
import { DimmingMode } from '../../../../contract/codes/interface.ts';
import { $, $new } from '../../../framework/dom/ElementSet.ts';
import { OverlayController } from '../../../framework/overlays/OverlayController.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { FakeSocket } from '../../../framework/testing/FakeSocket.ts';
import { useTemplates } from '../../../framework/testing/useTemplates.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import type { ClientData } from '../../../players/accounts/ClientData.ts';
import { logIn } from '../../../testing/logIn.ts';
import { birds } from '../../anivent/slot.ts';
import type { AdFilmListener } from '../../videoplayer/AdFilm.ts';
import * as reader from '../../videoplayer/parseVast.ts';
import * as player from '../../videoplayer/playAdFilm.ts';
import type { VastParser } from '../../videoplayer/tags/VastParser.ts';
import { adListeners } from '../slot.ts';
import { AdKivoController } from './AdKivoController.ts';
import templates from './Kivo.overlayTemplate.fjor?raw';
import { onVideoPlayed } from './lastVideos.ts';
import { startFilms } from './startFilms.ts';

vi.mock(import('../../videoplayer/playAdFilm.ts'), { spy: true });
vi.mock(import('../../videoplayer/parseVast.ts'), { spy: true });

/** Dialogs have opened and closed by then. */
const SETTLED = 1000;
const START = 5000;

let clientData: ClientData;
/** The films that were shown, and how each could end. */
let films: AdFilmListener[];
let flights: number;
/** What the buttons were told last. */
let button: AdAvailability;

/**
 * Type 1 goes to the currency, type 2 to the sapphires.
 */
const prize = (a: number, t: 1 | 2 = 1) => ({ a, t, s: true });
const film = () => films.at(-1) as AdFilmListener;

async function start(
  cCons = true,
  viewStats = prize(5),
  affiliateVastSources: VastSource[] = [],
): Promise<AdKivoController> {
  clientData = await logIn({ cCons });
  // The cookie question needs real buttons to press; every other text becomes its number, so a
  // check can look for [2594].
  vi.spyOn(Lumt, 'get').mockImplementation((id) =>
    id === 2960 ? '<h3>?</h3><button class="no-btn"></button><button class="yes-btn"></button>' : `[${id}]`,
  );
  useTemplates(templates);
  for (let i = 0; i < 2; i++) onVideoPlayed(-1);
  films = [];
  vi.mocked(player.playAdFilm).mockImplementation((_film, listener) => {
    // No film really plays: the listener is kept, and the test calls it to complete, close or fail
    // the film.
    films.push(listener);
    return () => undefined;
  });
  flights = 0;
  // The bird may fly only while no overlay is open; a launch merely adds to the count.
  birds.current = { allowAnivents: () => OverlayController.get().getLength() === 0, launchAdKivo: () => flights++ };
  adListeners.clear();
  adListeners.add({ onAdKivoVideoAvailabilityChange: (availability) => (button = availability) });
  const videoList = [7, 8, 9].map((campaignId) => ({ campaignId, displaymask: 1, tabletVidUrl: 'f.mp4' }));
  startFilms({
    'videos.get.sponsored': { videoList, affiliateVastSources },
    'adkivo.v4d.get': { viewStats },
    'adkivo.get.affiliatePriority': { adKivoAffiliatePriority: [3], seeMoreAffiliatePriority: [3] },
  });
  vi.advanceTimersByTime(START);
  return AdKivoController.get();
}

const press = (name: string) => $(`#overlayContainer .${name}`).trigger('click');
const words = () => $('#overlayContainer .adkivo-popup').text();
const asked = (name: string) => FakeSocket.last.names().filter((one) => one === name).length;

/** A film is chosen a moment after the press. */
async function watch(): Promise<void> {
  const before = films.length;
  press('adkivo-watch');
  // The film starts asynchronously, so its arrival has to be awaited; one press must bring exactly
  // one more.
  await vi.waitFor(() => expect(films.length).toBe(before + 1));
}

async function seeToEnd(): Promise<void> {
  // Completion must come before the closing: the controller decides at the closing whether there
  // is a prize.
  film().onVideoComplete?.();
  film().onClose?.();
  vi.advanceTimersByTime(SETTLED);
}

it('a film that was seen is paid at once, and the next one counts down', async () => {
  const kivo = await start();
  kivo.playVideoOnDemand();
  await watch();
  // The answer announces 8 for the following film; this one still pays 5, so 100 becomes 105.
  FakeSocket.last.answer('adkivo.v4d.view', prize(8));
  pavrin.getPage().doUnload(); // "Back" changes the page and leaves the film open
  await seeToEnd();
  expect(clientData.getCurrency()).toBe(105);
  expect(FakeSocket.last.packet('adkivo.v4d.claim')).toMatchObject({ payout: 5, t: 1, apid: 3, loc: 1 });
  FakeSocket.last.answer('adkivo.v4d.claim', prize(8));
  expect([words(), kivo.getCurrentPrize().amount]).toEqual([expect.stringContaining('[2594]'), 8]);
  // The countdown lasts five seconds and then starts the second film without a press.
  vi.advanceTimersByTime(5000);
  await vi.waitFor(() => expect(films).toHaveLength(2));
  vi.advanceTimersByTime(SETTLED); // now the dialog tells that it has closed
  expect([kivo.isVideoActive(), kivo.isAdKivoActive()]).toEqual([true, true]);
});

it('closing the window stops the countdown, and the button is open again', async () => {
  const kivo = await start();
  kivo.playVideoOnDemand();
  await watch();
  await seeToEnd();
  FakeSocket.last.answer('adkivo.v4d.claim', prize(8));
  press('adkivo-close');
  vi.advanceTimersByTime(20_000);
  expect([films.length, button, kivo.isAdKivoActive()]).toEqual([1, AdAvailability.READY, false]);
});

it('a prize that the server refuses goes off again, and the next film brings as much', async () => {
  const kivo = await start(true, prize(1, 2));
  kivo.playVideoOnDemand();
  await watch();
  await seeToEnd();
  // Credited before the server has answered: 10 become 11, and the refusal below brings them back
  // to 10.
  expect(clientData.getSapphires()).toBe(11);
  // The refusal also caps partner 3, the only one in the order, which is why the button doesn't
  // become ready again.
  FakeSocket.last.answer('adkivo.v4d.claim', { errorType: 1, isCustom: true, cap: 3 });
  vi.advanceTimersByTime(SETTLED);
  expect([clientData.getSapphires(), kivo.getCurrentPrize(), words()]).toEqual([10, { amount: 1, type: 2 }, '']);
  expect(button).not.toBe(AdAvailability.READY);
});

it('whoever leaves a film early gets nothing, and can watch another', async () => {
  const kivo = await start();
  kivo.playVideoOnDemand();
  await watch();
  // Closed without a completion, so no film is waiting to be paid.
  film().onClose?.();
  vi.advanceTimersByTime(SETTLED);
  expect([asked('adkivo.v4d.claim'), words(), button]).toEqual([0, '', AdAvailability.READY]);
  expect(kivo.canPlayVideoOnDemand()).toBe(AdAvailability.READY);
});

it('a prize is also paid to whoever has gone on before its window stood', async () => {
  const kivo = await start();
  kivo.playVideoOnDemand();
  await watch();
  film().onVideoComplete?.();
  film().onClose?.();
  // The prize window is closed before it has reported that it stands; its closing pays instead.
  OverlayController.get().closeAll();
  vi.advanceTimersByTime(SETTLED);
  expect([clientData.getCurrency(), asked('adkivo.v4d.claim')]).toEqual([105, 1]);
});

it('a film that was seen to its end is paid once, also to whoever loads the page anew before it has closed', async () => {
  const kivo = await start();
  kivo.playVideoOnDemand();
  await watch();
  film().onVideoComplete?.();
  // Two farewells and then the closing could each pay; the first takes the 5, and the others find
  // nothing left.
  for (let i = 0; i < 2; i++) window.dispatchEvent(new PageTransitionEvent('pagehide', { persisted: true }));
  film().onClose?.();
  vi.advanceTimersByTime(SETTLED);
  expect([clientData.getCurrency(), asked('adkivo.v4d.claim')]).toEqual([105, 1]);
});

it('a film that is fetched comes only to whoever still waits, and at once to the next press', async () => {
  let arrive = (): void => undefined;
  const arrival = new Promise<void>((resolve) => (arrive = resolve));
  vi.mocked(reader.parseVast).mockImplementation(async () => {
    await arrival;
    return { result: true, parser: {} as VastParser };
  });
  const kivo = await start(true, prize(5), [{ vastId: 1, vastUrl: '/tag', displaymask: 1 }]);
  kivo.playVideoOnDemand();
  press('adkivo-watch');
  press('adkivo-watch');
  expect($('.adkivo-watch').attr('aria-busy')).toBe('true');
  press('adkivo-close');
  arrive();
  // The async variant lets the promises of the fetch settle between the timers.
  await vi.advanceTimersByTimeAsync(SETTLED);
  expect([films.length, kivo.isVideoActive()]).toEqual([0, false]);
  kivo.playVideoOnDemand();
  await watch();
  // A single request for a view: the film given up was never announced to the server.
  expect([asked('adkivo.v4d.view'), $('.adkivo-watch').attr('aria-busy')]).toEqual([1, undefined]);
});

it('before the first film comes the question about cookies; after a no there is none, and the question comes again', async () => {
  const kivo = await start(false);
  // The first round says no and must leave `films` empty at the start of the second; after the yes
  // the film comes without another press.
  for (const answer of ['no-btn', 'yes-btn']) {
    expect(films).toHaveLength(0);
    kivo.playVideoOnDemand();
    press('adkivo-watch');
    vi.advanceTimersByTime(SETTLED);
    press(answer);
    vi.advanceTimersByTime(SETTLED);
  }
  await vi.waitFor(() => expect(films).toHaveLength(1));
  expect([clientData.hasCookieConsent(), asked('account.change.consent.cookies')]).toEqual([true, 1]);
});

it('the bird comes soon after the first film is there, waits while something is open, and comes again after each flight', async () => {
  const kivo = await start();
  // An open overlay makes allowAnivents() false, which holds the bird back.
  const hdl = OverlayController.get().openOverlay($new('div'), DimmingMode.ALL);
  vi.advanceTimersByTime(10_000);
  expect(flights).toBe(0);
  hdl.close();
  vi.advanceTimersByTime(60_000);
  expect(flights).toBe(1);
  kivo.adKivoMissed();
  vi.advanceTimersByTime(600_000);
  expect(flights).toBe(2);
  kivo.claimAdKivo();
  press('adkivo-close'); // only looked
  kivo.adKivoMissed();
  vi.advanceTimersByTime(601_000);
  expect(flights).toBe(3);
});

it('a film that never tells its end holds up the next one for a minute', async () => {
  const kivo = await start();
  kivo.playVideoOnDemand();
  await watch();
  birds.current = undefined; // or one would be on its way
  // Marks playing as over without any event from the film, so the offer can open while the
  // projector is still occupied.
  kivo.setVideoActive(false);
  vi.advanceTimersByTime(50_000);
  kivo.playVideoOnDemand();
  press('adkivo-watch');
  await Promise.resolve();
  expect(films).toHaveLength(1);
  vi.advanceTimersByTime(11_000);
  await watch();
});

it('a film that fails leaves the button open', async () => {
  const kivo = await start();
  kivo.playVideoOnDemand();
  await watch();
  // An error alone ends the film; no closing follows.
  film().onError?.();
  expect([kivo.isVideoActive(), button]).toEqual([false, AdAvailability.READY]);
});
