import { expect, it, vi } from 'vitest';
import { $, $new, type Elements } from '../../framework/dom/ElementSet.ts';
import { OverlayController } from '../../framework/overlays/OverlayController.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { startPipe } from '../../framework/testing/startPipe.ts';
import { film, fileServer } from './testing/films.ts';
import { VideoOverlay } from './VideoOverlay.ts';
import '../../framework/kit/close.css';
import './VideoOverlay_w320.css';

// The film's shorter or upright width fills 320 px: 640 x 400 on its side is 320 * 640 / 400 = 512
// high, which leaves (568 - 512) / 2 = 28 above it. 360 x 480 gives 426.67 and 70.67, rounded to
// 427 and 71.
it.each([
  [640, 400, { x: 0, y: 28, width: 320, height: 512 }], // turned on its side
  [360, 480, { x: 0, y: 71, width: 320, height: 427 }],
])('on a phone a film of %i x %i px is seen whole, in the middle', async (width, height, place) => {
  const taken = await film(width, height);
  startPipe();
  vi.spyOn(pavrin, 'getHostUrlPrefix').mockReturnValue(fileServer(taken));
  // Layout containment makes this box the frame for fixed elements inside it, so they measure
  // themselves against 320 x 568 and not the browser window.
  const screen = { position: 'fixed', top: 0, left: 0, width: 320, height: 568, contain: 'layout' };
  const phone = $new('div').css(screen).appendTo('body');
  const openOverlay = ($overlay: Elements) => void phone.append($overlay);
  vi.spyOn(OverlayController, 'get').mockReturnValue({ openOverlay } as never);
  new VideoOverlay('kite', width > height);
  await vi.waitFor(() => expect(phone.find('video').get()).toBeDefined(), 4000);
  const seen = phone.find('video').get()?.getBoundingClientRect().toJSON() as typeof place;
  const rounded = Object.entries(seen).map(([side, length]) => [side, Math.floor(length + 0.5)]);
  expect(Object.fromEntries(rounded)).toMatchObject(place);
});

it('of two films that were pressed one after the other only the last opens, or both would play', async () => {
  const taken = await film(360, 480);
  startPipe();
  vi.spyOn(pavrin, 'getHostUrlPrefix').mockReturnValue(fileServer(taken));
  const openOverlay = vi.fn<OverlayController['openOverlay']>();
  vi.spyOn(OverlayController, 'get').mockReturnValue({ openOverlay } as never);
  new VideoOverlay('kite', false);
  new VideoOverlay('snow', false);
  await vi.waitFor(() => expect(openOverlay).toHaveBeenCalled(), 4000);
  const opened = openOverlay.mock.calls.map(([$overlay]) => $($overlay).find('source').attr('src'));
  expect(opened).toEqual([expect.stringContaining('snow')]);
});
