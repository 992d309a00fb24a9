/*
 * Drawing steps that the kinds of tiles share. Each fills a tile's element from a record whose
 * short fields mean different things: `s` is a picture's id in one and a count of views in
 * another, and `cs` holds words, a picture's key or the description of a film. Words go through
 * `fillWithTags`, and picture addresses through `showPicture`, which sets them as a background.
 * `isLarge` changes which picture is fetched, not the size of the element.
 */
import { DiscoveryPageItemType as Tile } from '../../../../contract/codes/walls.ts';
import type { TileRecord } from '../../../../contract/walls.ts';
import { $new, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import { cssAddress } from '../../../framework/dom/safeText.ts';
import { LayoutTarget } from '../../../framework/environment/LayoutTarget.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import {
  getFullsizeUrl,
  getThumbnailUrl,
  getYoutubeImageUrl_120x90,
  getYoutubeImageUrl_320x180,
  getYoutubeImageUrl_480x360,
} from '../../../players/image/imageUrls.ts';
import { LookBookController } from '../../lookbook/LookBookController.ts';
import { MediaUtils } from '../../media/MediaUtils.ts';
import { fillWithWords } from '../words.ts';
import { videoContent, type VideoContent } from './videoContent.ts';

const CLOTHS = ['#FFFFFF', '#F5F094', '#C7D96A', '#B3DAF4', '#D5AED1'];
const LONGEST_TEXT = 160;
/** More than this begins in the upper left corner, the rest stands in the middle. */
const SHORT_TEXT = { characters: 40, lines: 4 };

/**
 * The index runs from 0 to 4. The colour is drawn anew on each call, so the same tile can change
 * its colour when it is drawn again.
 */
export const randomCloth = (): string => CLOTHS[Math.floor(Math.random() * CLOTHS.length)] ?? '';

export const showPicture = ($element: ElementSet, address: string): ElementSet =>
  $element.css('background-image', cssAddress(address));

/**
 * Hands the element back so that the call can stand inside an `append`.
 */
export function fillWithTags($element: ElementSet, words: string): ElementSet {
  fillWithWords($element, words);
  return $element;
}

export function drawText($tile: ElementSet, { cs }: TileRecord): void {
  // Cut first, so that the layout is judged by what is shown. With 40 characters on four lines the
  // text is centred; a 41st character or a fifth line moves it to the corner.
  const words = cs.slice(0, LONGEST_TEXT);
  const isLong = words.length > SHORT_TEXT.characters || words.split('\n').length > SHORT_TEXT.lines;
  $tile.addClass(isLong ? 'texttopleft' : 'textcenter').css('background-color', randomCloth());
  $tile.append(fillWithTags($new('p', 'discoverypage-words'), words));
}

/** A large tile needs the large picture. */
export function drawPicture($tile: ElementSet, { s: imageId, cs: key }: TileRecord, isLarge: boolean): void {
  // The id goes before the key. A key gives the full picture even on a small tile, and with
  // neither the tile stays without one.
  if (imageId) showPicture($tile, isLarge ? getFullsizeUrl(imageId) : getThumbnailUrl(imageId));
  else if (key) showPicture($tile, getFullsizeUrl(key));
}

export function drawLook($tile: ElementSet, look: string, isRestricted = false): void {
  const $look = $new('div', 'discoverypage-look-thumbnail').appendTo($tile);
  LookBookController.get().getLookContent($look, look, null, null, isRestricted);
}

/** Posts hold films, too, but tell how often they were liked instead. */
const TELLS_VIEWS = new Set<Tile>([Tile.YOUTUBE_VIDEO, Tile.USER_VIDEO]);

/** Films and clips; `s` is how often one was watched, where that is told. */
export function drawVideo($tile: ElementSet, { cs, s: views, t: type }: TileRecord, isLarge: boolean): void {
  const video = videoContent(cs);
  // Content such as ";;Gone" has no id; empty content gives an empty one. Both are marked as
  // unplayable.
  const $thumbnail = $new('div', 'disco-video-thumb').toggleClass('unplayable', !video.id);
  const $info = $new('div', 'disco-video-info smallText').append(fillWithTags($new('span'), video.title));
  if (TELLS_VIEWS.has(type)) {
    $info.append($new('span', 'disco-video-views', Lumt.get(1008).replace('$COUNT$', String(views || 0))));
  }
  $tile.append(showPicture($thumbnail, thumbnailUrl(video, isLarge))).append($info);
}

/**
 * Size matters for clips alone; films and what can't be played take the one thumbnail. A small
 * clip gets 120x90 on a phone and 320x180 elsewhere, a large one 320x180 and 480x360.
 */
function thumbnailUrl({ id, isClip, thumbnail }: VideoContent, isLarge: boolean): string {
  if (!id || !isClip) return MediaUtils.getVideoThumbnail(id, thumbnail);
  const isPhone = LayoutTarget.w320.isActive();
  if (isLarge) return isPhone ? getYoutubeImageUrl_320x180(id) : getYoutubeImageUrl_480x360(id);
  return isPhone ? getYoutubeImageUrl_120x90(id) : getYoutubeImageUrl_320x180(id);
}
