import { $, $new, type ElementSet, type Elements } from '../dom/ElementSet.ts';
import { cssAddress } from '../dom/safeText.ts';
import { LayoutTarget } from '../environment/LayoutTarget.ts';
import { pavrin } from '../pavrin.ts';
import { cdnWrapUrl } from '../start/cdnWrapUrl.ts';
import { ClientContext } from '../start/ClientContext.ts';
import { Lumt } from '../texts/Lumt.ts';
import { EventUtil } from '../util/EventUtil.ts';
import { registerVideoPlay, unloadActiveVideoIfAny } from './activeVideo.ts';
import { createVideoElementNoThumb, getVideoUrl, properlyUnloadVideo, startVideo } from './videoElement.ts';
import { VideoOverlay } from './VideoOverlay.ts';

const UNPLAYABLE = 'videos/img/v69_unplayable_video.jpg';

interface Video {
  id: number;
  key: string;
  /** The server keeps several pictures of each video. */
  thumbnailNumber: number;
}

/** Address of a video's picture; a video that cannot be played has one of ours. */
function getVideoThumbnail(key: string | undefined, thumbnailNumber: number): string {
  if (!key) return cdnWrapUrl(UNPLAYABLE);
  return `${getVideoUrl(key)}_${String(thumbnailNumber).padStart(2, '0')}.jpg`;
}

const getVideoUploadUrl = (): string => `${pavrin.getHostUrlPrefix()}/videoupload`;

/** Turns a container into a video's picture that plays when it is pressed. */
function createVideoElement(container: Elements, id: number, key: string | undefined, thumbnailNumber: number): void {
  const place = $(container);
  if (!key) {
    const picture = cssAddress(getVideoThumbnail(key, thumbnailNumber));
    place.addClass('novideo').css({ 'background-image': picture, 'background-size': 'auto 93%' });
    return;
  }
  const thumbnail = $new('img').attr('alt', '').attr('src', getVideoThumbnail(key, thumbnailNumber));
  thumbnail.on('load', (_event, image) => place.css('height', image.offsetHeight));
  place.append(thumbnail).addClass('videothumb');
  place.attr('role', 'button').attr('tabindex', 0).attr('aria-label', Lumt.get(1650));
  place.off('.video').on('keydown.video', (event) => {
    if (!(event instanceof KeyboardEvent) || (event.key !== 'Enter' && event.key !== ' ')) return;
    event.preventDefault();
    place.trigger('click');
  });
  place.on('click.video', () => {
    if (!LayoutTarget.w320.isActive()) {
      place.off('click.video');
      playInside(place, { id, key, thumbnailNumber });
    } else if (!EventUtil.clickSpam()) {
      const { offsetWidth: width = 0, offsetHeight: height = 0 } = thumbnail.get() ?? {};
      new VideoOverlay(key, width > height);
    }
  });
}

/** Plays a video in the place of its picture, until another one starts or something opens over the page. */
function playInside(place: ElementSet, { id, key, thumbnailNumber }: Video): void {
  const width = place.get()?.clientWidth ?? 0;
  place.empty();
  const player = createVideoElementNoThumb(key, place, width);
  startVideo(player);
  onVideoView(id);
  registerVideoPlay(() => {
    properlyUnloadVideo(player);
    place.removeClass('playing').off('.player').empty();
    createVideoElement(place, id, key, thumbnailNumber);
  });
}

/** Counts a view; the callback hears how many there are now. */
function onVideoView(id: number, callback?: (id: number, views: number) => void): void {
  pavrin.getPage().pipeRequest(
    'media.video.view',
    { id },
    (_handle, { c }) => callback?.(id, c),
    () => console.warn('got error from media.video.view'),
  );
}

const likes = (): number[] => ClientContext.get().getClientData()?.getVideoLikes() ?? [];

const hasLikedVideo = (id: number): boolean => likes().includes(id);

/** Likes a video, or takes the like back. */
function onVideoLike(id: number): void {
  const liked = likes();
  const like = !hasLikedVideo(id);
  if (like) liked.push(id);
  else liked.splice(liked.indexOf(id), 1);
  pavrin.getPage().pipeRequest(
    'media.video.like',
    { id, like },
    () => undefined,
    () => console.warn('got error from media.video.like'),
  );
}

/** Videos of players, wherever they are shown. */
export const MediaUtils = {
  getVideoUrl,
  getVideoThumbnail,
  getVideoUploadUrl,
  createVideoElement,
  createVideoElementNoThumb,
  properlyUnloadVideo,
  registerVideoPlay,
  unloadActiveVideoIfAny,
  onVideoView,
  onVideoLike,
  hasLikedVideo,
};
