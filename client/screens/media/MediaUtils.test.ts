/*
 * Checks the addresses of video pictures, the change between picture and player inside the page,
 * and the likes. Every test starts with a connected fake socket, with the phone layout switched
 * off, so that a press plays in place and opens no overlay, and with `play` replaced, so that no
 * real film has to run. Which of the two a container shows is read from the tag of its first
 * child.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { ClientContext } from '../../players/accounts/ClientContext.ts';
import type { ClientData } from '../../players/accounts/ClientData.ts';
import { $new, type ElementSet } from '../../framework/dom/ElementSet.ts';
import { LayoutTarget } from '../../framework/environment/LayoutTarget.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { FakeSocket } from '../../framework/testing/FakeSocket.ts';
import { pngFile } from '../../framework/testing/pictures.ts';
import { startPipe } from '../../framework/testing/startPipe.ts';
import './media.css';
import { MediaUtils } from './MediaUtils.ts';
import { fileServer } from './testing/films.ts';

beforeEach(() => {
  startPipe();
  FakeSocket.last.connect();
  vi.spyOn(LayoutTarget.w320, 'isActive').mockReturnValue(false);
  vi.spyOn(HTMLMediaElement.prototype, 'play').mockResolvedValue();
});

// Numbers are padded to two digits: 7 becomes 07, while 123 stays as it is. Without a key the
// number plays no part.
it.each([
  ['k7x', 7, '/m/k7x_07.jpg'],
  ['k7x', 123, '/m/k7x_123.jpg'],
  [undefined, 1, 'videos/img/v69_unplayable_video.jpg'],
])('the picture of video %s, number %i, is %s', (key, number, address) => {
  expect(MediaUtils.getVideoThumbnail(key, number)).toBe(address);
});

describe('a video in the page', () => {
  const place = (id: number): ElementSet => {
    const container = $new('div').appendTo('#contentarea');
    // The id gets a prefix because a key that is a mere number is refused by the player.
    MediaUtils.createVideoElement(container, id, `key${id}`, 1);
    return container;
  };
  const shows = (container: ElementSet) => container.children().get()?.tagName;

  it('plays alone: the next one, or a dialog, turns it back into its picture', () => {
    const [one, other] = [place(1), place(2)];
    one.trigger('click');
    expect([shows(one), shows(other)]).toEqual(['VIDEO', 'IMG']);
    expect(FakeSocket.last.packet('media.video.view')).toMatchObject({ id: 1 });
    other.trigger('click');
    expect([shows(one), shows(other)]).toEqual(['IMG', 'VIDEO']);
    MediaUtils.unloadActiveVideoIfAny();
    expect([shows(one), shows(other)]).toEqual(['IMG', 'IMG']);
    // Unloading has also reset the flag that swallows presses while the video plays, so the same
    // container can start anew.
    one.trigger('click');
    expect(shows(one)).toBe('VIDEO');
  });

  it('is not stopped by the tap that has started it', () => {
    const one = place(1);
    one.trigger('click');
    const player = one.find('video').get() as HTMLVideoElement;
    const pause = vi.spyOn(player, 'pause');
    // `play` is a stub, so the element would go on reporting that it is paused, and a tap would
    // have nothing to stop.
    vi.spyOn(player, 'paused', 'get').mockReturnValue(false);
    // The guard lasts 300 ms from the start: a tap at 299 ms is ignored, one at 300 ms pauses.
    vi.advanceTimersByTime(299);
    one.trigger('click');
    expect(pause).not.toHaveBeenCalled();
    vi.advanceTimersByTime(1);
    one.trigger('click');
    expect(pause).toHaveBeenCalledOnce();
  });

  it('needs a key that is no number', () => {
    expect(() => MediaUtils.createVideoElementNoThumb('12', $new('div'), 100)).toThrow('Invalid video key:12');
  });
});

it('a video whose picture has loaded out of sight has its height once it is seen', async () => {
  vi.spyOn(pavrin, 'getHostUrlPrefix').mockReturnValue(fileServer(await pngFile(16, 9)));
  const container = $new('div').css({ width: 320 });
  MediaUtils.createVideoElement(container, 1, 'kite', 1);
  const picture = container.find('img').get() as HTMLImageElement;
  // The container isn't in the document yet, so the picture has to load without any layout; its
  // natural size is known all the same.
  await vi.waitFor(() => expect(picture.complete && picture.naturalWidth).toBe(16));
  container.appendTo('#contentarea');
  // 320 px wide at 16 / 9 gives 180 px of height. After the press the player keeps it, since the
  // ratio is set on the container and not on the picture.
  expect(container.get()?.offsetHeight).toBe(180);
  container.trigger('click');
  expect(container.get()?.offsetHeight).toBe(180);
});

it('a like can be taken back', () => {
  // The very array that the client data hands out is changed: liking 8 makes it [3, 8], taking it
  // back [3].
  const likes = [3];
  const clientData = { getVideoLikes: () => likes } as ClientData;
  vi.spyOn(ClientContext.get(), 'getClientData').mockReturnValue(clientData);
  for (const like of [true, false]) {
    MediaUtils.onVideoLike(8);
    expect(FakeSocket.last.packet('media.video.like')).toMatchObject({ id: 8, like });
    expect(MediaUtils.hasLikedVideo(8)).toBe(like);
  }
  expect(likes).toEqual([3]);

  const onRefused = vi.fn();
  MediaUtils.onVideoLike(8, onRefused);
  // The like was entered before the answer came, so the refusal has to take 8 out again before
  // `onRefused` runs, once and without arguments.
  FakeSocket.last.answer('media.video.like', { errorType: 1, isCustom: true });
  expect([likes, onRefused.mock.calls]).toEqual([[3], [[]]]);
});
