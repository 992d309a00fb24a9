/*
 * Takes an avatar through the whole download, once for each way of handing over the picture (a
 * link clicked at once, a link to tap, a link to the relay) and through two failures. The painter
 * is not mocked here, so results come later and the tests wait for them. Each test gets a new
 * bubble from the setup and reads the outcome from its content and its close mock.
 */
import { beforeAll, beforeEach, expect, it, type Mock, vi } from 'vitest';
import { AvatarGender } from '../../../contract/codes/items.ts';
import { $new, type ElementSet } from '../../framework/dom/ElementSet.ts';
import { BrowserSupport } from '../../framework/environment/BrowserSupport.ts';
import { Pavrin } from '../../framework/pages/Pavrin.ts';
import { installPavrin } from '../../framework/pavrin.ts';
import { FakeRequests } from '../../framework/testing/FakeRequests.ts';
import { canvasOf } from '../../framework/testing/pictures.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import { RealmUtil } from '../../framework/util/RealmUtil.ts';
import { Avatar } from './Avatar.ts';
import { AvatarDownload } from './AvatarDownload.ts';
import { cutPaper, idOf } from './testing/paperDoll.ts';

const NAME = 'tesku_avatar_2024-03-05T14:07:09.png';
const PICTURE = /^data:image\/png;base64,/;

let bubble: { $content: ElementSet; close: Mock<() => void> };

beforeAll(() => installPavrin(new Pavrin()));

beforeEach(() => {
  cutPaper({});
  vi.spyOn(Lumt, 'get').mockImplementation((id) => `text ${id}`);
  vi.spyOn(console, 'error').mockImplementation(() => undefined);
  vi.spyOn(console, 'log').mockImplementation(() => undefined);
  // Months count from 0, so 2 is March. The file name is cut from 2024-03-05T14:07:09.250Z at the
  // dot, so the 250 ms must not turn up in NAME.
  const time = Date.UTC(2024, 2, 5, 14, 7, 9, 250);
  vi.spyOn(RealmUtil, 'get').mockReturnValue({ getServerTimeMillis: () => time } as RealmUtil);
  bubble = { $content: $new('div'), close: vi.fn() };
});

function download(browser: 'isChrome' | 'isFirefox' | 'isSafari', background?: string): void {
  for (const name of ['isChrome', 'isFirefox', 'isSafari'] as const) {
    // All three are set, so exactly one answers true whatever the test environment is. Safari is
    // reached as the case where neither Chrome nor Firefox matches.
    vi.spyOn(BrowserSupport.get(), name).mockReturnValue(name === browser);
  }
  const avatar = new Avatar(AvatarGender.GIRL, 3, ['eyes', 'body'].map(idOf));
  const { $content, close } = bubble;
  new AvatarDownload({ getContainer$: () => $content, close }).downloadAvatar(
    avatar,
    background !== undefined,
    background,
  );
}

/**
 * Looked up anew at each call, since the bubble is emptied whenever something else is shown in it.
 */
const link = () => bubble.$content.find('a');

it('saves the picture at once where the browser can', async () => {
  const saved: HTMLAnchorElement[] = [];
  // Chrome's link is clicked without being put into the bubble, so it can be caught only here.
  // Passing the event on runs the link's own handler, which closes the bubble.
  vi.spyOn(HTMLElement.prototype, 'click').mockImplementation(function (this: HTMLElement) {
    saved.push(this as HTMLAnchorElement);
    this.dispatchEvent(new Event('click'));
  });
  download('isChrome', canvasOf(4, 4).toDataURL());
  await vi.waitFor(() => expect(bubble.close).toHaveBeenCalledOnce());
  expect(saved.map((anchor) => [anchor.download, PICTURE.test(anchor.href)])).toEqual([
    [NAME.replace('avatar_', 'avatar_bg_'), true],
  ]);
});

it('offers a link elsewhere, which closes the bubble', async () => {
  download('isFirefox');
  await vi.waitFor(() => expect(link().attr('href')).toMatch(PICTURE));
  link().get()?.dispatchEvent(new Event('click'));
  expect(bubble.close).toHaveBeenCalledOnce();
});

it('sends the picture round by the server for browsers that save nothing from a page', async () => {
  vi.stubGlobal('XMLHttpRequest', FakeRequests);
  download('isSafari');
  await vi.waitFor(() => expect(FakeRequests.to('/imgdlrelay').body).toMatch(/^s=data%3Aimage%2Fpng/));
  FakeRequests.to('/imgdlrelay').answer({ id: 'a1', l: 'b2' });
  expect(link().attr('href')).toMatch(`/imgdlrelay?id=a1&l=b2&img&filename=${encodeURIComponent(NAME)}`);

  download('isSafari');
  await vi.waitFor(() => FakeRequests.to('/imgdlrelay'));
  FakeRequests.to('/imgdlrelay').fail('ontimeout');
  vi.unstubAllGlobals();
  // A failure leaves the bubble open for its message, and the first round's link was not tapped,
  // so close has no calls.
  expect([bubble.$content.text(), bubble.close.mock.calls]).toEqual(['text 1215', []]);
});

it('says that it has failed when the background cannot be had', async () => {
  download('isChrome', 'none.jpg');
  await vi.waitFor(() => expect(bubble.$content.text()).toBe('text 1215'));
});
