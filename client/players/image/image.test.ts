/*
 * Tests the picture module from addresses to overlays: how ids become paths, which ground a thing
 * gets, how views are counted by outside addresses, and how a large picture opens, closes and
 * leads to its owner. The setup fixes the host prefix, session id and still hosts, so that whole
 * addresses can be compared.
 */
import { beforeEach, expect, it, test, vi } from 'vitest';
import { $, $new } from '../../framework/dom/ElementSet.ts';
import { LayoutTarget } from '../../framework/environment/LayoutTarget.ts';
import { OverlayController } from '../../framework/overlays/OverlayController.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { runState } from '../../framework/start/runState.ts';
import { settings } from '../../framework/start/settings.ts';
import { FakeSocket } from '../../framework/testing/FakeSocket.ts';
import { canvasOf } from '../../framework/testing/pictures.ts';
import { useTemplates } from '../../framework/testing/useTemplates.ts';
import { triggerExternalTrackingImgUrl } from '../../framework/util/trackingPixel.ts';
import { logIn } from '../../testing/logIn.ts';
import { accountRecord } from '../../testing/records.ts';
import templates from './ImageOverlay.overlayTemplate.fjor?raw';
import { ImageOverlayController } from './ImageOverlayController.ts';
import { getAdminAssetUrl, getFullsizeUrl, getThumbnailUrl, getYoutubeImageUrl_120x90 } from './imageUrls.ts';
import { applyBGColor } from './itemBackground.ts';

beforeEach(async () => {
  await logIn();
  useTemplates(templates);
  vi.spyOn(pavrin, 'getHostUrlPrefix').mockReturnValue('//realm');
  runState.J_ID = 'S';
  settings.clipStillHosts = ['one', 'two', 'three'];
  // Vitest runs the returned function after each test, so the session id does not stay behind in
  // the shared state.
  return () => (runState.J_ID = '');
});

// Numbers go into the path in base 36, even when they come as text: 36 becomes 10, and 1295 = 35 ×
// 36 + 35 becomes zz. Text that is no number is a key and leads to `/ga/`, for uploads and staff
// pictures alike. The clip's tenth character is A, code 65, and 65 % 3 = 2 picks the third host.
it.each([
  [getThumbnailUrl, 123_456, '//realm/i1/2n9c?JSESSIONID=S'],
  [getThumbnailUrl, '36', '//realm/i1/10?JSESSIONID=S'],
  [getFullsizeUrl, 1295, '//realm/i0/zz?JSESSIONID=S'],
  [getAdminAssetUrl, 36, '//realm/aa/10'],
  [getThumbnailUrl, 'door7', '//realm/ga/door7?lid=0'],
  [getAdminAssetUrl, 'door7', '//realm/ga/door7?lid=0'],
  [getFullsizeUrl, null, ''],
  [getYoutubeImageUrl_120x90, 'abcdefghiAk', 'https://three/vi/abcdefghiAk/default.jpg'],
])('%o of %s', (getUrl, id, url) => {
  expect(getUrl(id as string)).toBe(url);
});

it('phones get small pictures, and everybody a plain ground by the id of a thing', () => {
  vi.spyOn(LayoutTarget.w320, 'isActive').mockReturnValue(true);
  expect(getThumbnailUrl(1)).toBe('//realm/i2/1?JSESSIONID=S');
  const $thing = $new('div').appendTo(document.body);
  // The sign is dropped and 6 % 4 = 2 picks the third colour, #EEA320.
  applyBGColor($thing, -6);
  expect($thing.css('background-color')).toBe('rgb(238, 163, 32)');
});

it('views are told to others, over https and never out of a cache', () => {
  const asked: string[] = [];
  // Records the addresses instead of loading them.
  vi.stubGlobal(
    'Image',
    class {
      set src(address: string) {
        asked.push(address);
      }
    },
  );
  // With the clock at 7 the number that defeats the cache is known. It is appended as `_c_`, or
  // takes the place of the placeholder.
  vi.setSystemTime(7);
  triggerExternalTrackingImgUrl('count.er/a\n//count.er/b?c=1\n\nHTTP://count.er/[CacheBuster]');
  triggerExternalTrackingImgUrl('  ');
  vi.unstubAllGlobals();
  // The empty line and the blank text ask for nothing. An address that starts with // keeps that
  // form.
  expect(asked).toEqual(['https://count.er/a?_c_=7', '//count.er/b?c=1&_c_=7', 'https://count.er/7']);
});

test('a small picture opens large, with a button to close it once it has been seen', async () => {
  const picture = canvasOf(40, 30).toDataURL();
  const onOpen = vi.fn();
  ImageOverlayController.createImageElement(picture, onOpen).appendTo('#pavrin_content').trigger('click');
  expect(onOpen).toHaveBeenCalledOnce();
  const $large = $('.imageOverlay img');
  await ($large.get() as HTMLImageElement).decode();
  $large.trigger('load');
  // The button comes 1000 ms after the load: it is still missing at 999, and one more brings it.
  vi.advanceTimersByTime(999);
  expect($('.imageOverlay .close').length).toBe(0);
  vi.advanceTimersByTime(1);
  // The button has no handler of its own; the click rises to the frame, which closes the overlay.
  $('.imageOverlay .close').trigger('click');
  expect(OverlayController.get().getLength()).toBe(0);
});

test('a picture of the staff leads to the wall of whoever shows it', () => {
  const goTo = vi.spyOn(pavrin, 'navigateTo').mockImplementation(() => undefined);
  // A number below 0 means a staff picture: -7 is turned into 7 and looked up under `/aa/`.
  ImageOverlayController.openImageFullscreenOverlay(-7, undefined, 42);
  FakeSocket.last.answer('account.get', { accounts: [accountRecord(42, { name: '<i>Noah' })] });
  expect($('.imageOverlay img').attr('src')).toMatch(/aa\/7$/);
  // The name is set as text, so markup in it shows as typed.
  expect($('.imageOverlay-owner .accountName').text()).toBe('<i>Noah');
  $('.imageOverlay-profile').trigger('click');
  expect(goTo).toHaveBeenCalledWith('/walls/wallm.fjor&accountId=42');
});
