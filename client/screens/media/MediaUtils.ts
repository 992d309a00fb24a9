import { ClientContext } from '../../players/accounts/ClientContext.ts';
import { $, $new, type Elements, type ElementSet } from '../../framework/dom/ElementSet.ts';
import { pressable } from '../../framework/dom/pressable.ts';
import { cssAddress } from '../../framework/dom/safeText.ts';
import { LayoutTarget } from '../../framework/environment/LayoutTarget.ts';
import { registerVideoPlay, unloadActiveVideoIfAny } from '../../framework/overlays/activeVideo.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { cdnWrapUrl } from '../../framework/start/cdnWrapUrl.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import { EventUtil } from '../../framework/util/EventUtil.ts';
import {
  createVideoElementNoThumb,
  getVideoUrl,
  makePlaySign,
  properlyUnloadVideo,
  startVideo,
} from './videoElement.ts';
import { VideoOverlay } from './VideoOverlay.ts';

const UNPLAYABLE = 'videos/img/v69_unplayable_video.jpg';

/** Address of a video's picture; a video that cannot be played has one of ours. */
function getVideoThumbnail(key: string | undefined, thumbnailNumber: number): string {
  if (!key) return cdnWrapUrl(UNPLAYABLE);
  return getVideoUrl(key, `_${String(thumbnailNumber).padStart(2, '0')}.jpg`);
}

const getVideoUploadUrl = (): string => `${pavrin.getHostUrlPrefix()}/videoupload`;

/** Turns a container into a video's picture that plays when it is pressed. */
function createVideoElement(container: Elements, id: number, key: string | undefined, thumbnailNumber: number): void {
  const place = $(container);
  const picture = getVideoThumbnail(key, thumbnailNumber);
  if (!key) {
    place.addClass('novideo').css({ 'background-image': cssAddress(picture), 'background-size': 'auto 93%' });
    return;
  }
  const thumbnail = $new('img').attr('alt', '').attr('src', picture);
  // The player that follows it is as high, also before it knows its film.
  thumbnail.on('load', (_event, image) => {
    const { naturalWidth, naturalHeight } = image as HTMLImageElement;
    place.css('aspect-ratio', `${naturalWidth} / ${naturalHeight}`);
  });
  let plays = false;
  const still = $([...thumbnail, ...makePlaySign()]);
  place.append(still).addClass('videothumb');
  pressable(place, Lumt.get(1650), () => {
    if (plays) return; // now the player hears the taps
    if (LayoutTarget.w320.isActive()) {
      const { offsetWidth: width = 0, offsetHeight: height = 0 } = thumbnail.get() ?? {};
      if (!EventUtil.clickSpam()) new VideoOverlay(key, width > height);
      return;
    }
    plays = true;
    still.remove();
    playInside(place, key, () => {
      plays = false;
      place.append(still);
    });
    onVideoView(id);
  });
}

/** Plays a video until another one starts, or something opens over the page. Whoever scrolls away from it stops it. */
function playInside(place: ElementSet, key: string, onUnload: () => void): void {
  const player = createVideoElementNoThumb(key, place, place.get()?.clientWidth ?? 0);
  startVideo(player);
  const sight = new IntersectionObserver((changes) => {
    if (changes.at(-1)?.isIntersecting === false) player.pause();
  });
  sight.observe(player);
  registerVideoPlay(() => {
    sight.disconnect();
    properlyUnloadVideo(player);
    place.removeClass('playing').off('.player').empty();
    onUnload();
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

function setLiked(id: number, like: boolean): void {
  const liked = likes();
  if (like === liked.includes(id)) return;
  if (like) liked.push(id);
  else liked.splice(liked.indexOf(id), 1);
}

/** Likes a video, or takes the like back. `onRefused` runs when neither has worked, and everything is as before. */
function onVideoLike(id: number, onRefused?: () => void): void {
  const like = !hasLikedVideo(id);
  setLiked(id, like);
  pavrin.getPage().pipeRequest(
    'media.video.like',
    { id, like },
    () => undefined,
    () => {
      console.warn('got error from media.video.like');
      setLiked(id, !like);
      onRefused?.();
    },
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
