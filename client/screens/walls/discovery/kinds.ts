/*
 * A table that tells for each type of tile how it is drawn, which sign it bears, what a press
 * opens and what is read aloud. `showTile` looks up the record's type, lets `draw` fill the
 * element, then adds the sign and, where there is a `press`, a button over the tile. The record's
 * short fields change their meaning from kind to kind, so entries rename them as they take them
 * apart. Wall, shop and friend finder are reached through slots, and a press does nothing there
 * while the slot is empty.
 */
import { DiscoveryPageItemType as Tile } from '../../../../contract/codes/walls.ts';
import type { TileRecord } from '../../../../contract/walls.ts';
import { $new, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import { AdTrackingUtil } from '../../../framework/util/AdTrackingUtil.ts';
import { OverlayController } from '../../../framework/overlays/OverlayController.ts';
import { RealmUtil } from '../../../framework/util/RealmUtil.ts';
import { friendFinder } from '../../friendfinder/slot.ts';
import { ImageOverlayController } from '../../../players/image/ImageOverlayController.ts';
import { getAdminAssetUrl } from '../../../players/image/imageUrls.ts';
import { LookBookController } from '../../lookbook/LookBookController.ts';
import { shop } from '../../shop/slot.ts';
import { walls } from '../slot.ts';
import { drawLook, drawPicture, drawText, drawVideo, fillWithTags, randomCloth, showPicture } from './drawings.ts';
import { drawPoll } from './drawPoll.ts';
import { playClip } from './playClip.ts';
import { videoContent } from './videoContent.ts';

/** How a kind of tile looks, and what a press on it opens. */
interface Kind {
  /**
   * Changes the given element in place. Sign and button are appended afterwards by `showTile`, so
   * an entry must not add them itself.
   */
  draw($tile: ElementSet, tile: TileRecord, isLarge: boolean): void;
  /** The small picture that tells what it is. */
  sign?(tile: TileRecord): string;
  /**
   * Without it the tile gets no button, and `showTile` doesn't ask for its name either.
   */
  press?(tile: TileRecord): void;
  /** Says aloud what would open. */
  name(tile: TileRecord): string;
}

/** Posts of the police guide and of brands are marked. */
function postSign({ a: owner, co: isCommercial }: TileRecord): string {
  // Comes first, so a commercial post of the guide still bears the guide's sign.
  if (owner === RealmUtil.get().getPoliceAccountId()) return 'police';
  return isCommercial ? 'ad' : 'chat';
}

function openPost({ i: postId, co: isCommercial }: TileRecord): void {
  // Closed before the post opens; the other way round, an overlay opened for the post could be
  // closed with the rest.
  OverlayController.get().closeAll();
  if (isCommercial) AdTrackingUtil.doTrack('DISCOVERY_PAGE_WALLPOST_CLICKED', postId);
  walls.current?.openWallPost({ postId });
}

/**
 * Spread into the entries of posts. What an entry names after the spread wins, as the poll's
 * `sign` or the `name` of a text does.
 */
const post = { sign: postSign, press: openPost, name: () => Lumt.get(6170) };

/** By the codes of the collections that belong to a season. */
const SEASONS: Record<string, string> = {
  ...Object.fromEntries(['-21', '-51', '-52'].map((code) => [code, 'heart'])),
  ...Object.fromEntries(['-20', '-49', '-50'].map((code) => [code, 'kite'])),
  ...Object.fromEntries(['-19', '-40', '-41'].map((code) => [code, 'moon'])),
  ...Object.fromEntries(['-18', '-37'].map((code) => [code, 'egg'])),
  ...Object.fromEntries(['-17', '-35', '-36'].map((code) => [code, 'gift'])),
};

/**
 * Being commercial goes before the season, and a code without a season falls back to the shop:
 * "-21" gives the heart, the same with `co` set gives "ad", and "5" gives "shop".
 */
const collection = (isForRooms: boolean): Kind => ({
  draw: ($tile, { s: assetId }) => showPicture($tile, getAdminAssetUrl(assetId)),
  sign: ({ co: isCommercial, cs: code }) => (isCommercial ? 'ad' : (SEASONS[code] ?? 'shop')),
  press: ({ i: collectionId }) => shop.current?.openCollection?.(collectionId, isForRooms),
  name: () => Lumt.get(6171),
});

const FRIENDFINDER_PICTURES = ['ff1', 'ff2'];

/** Kinds that are not here stay free places. */
export const KINDS: Partial<Record<Tile, Kind>> = {
  [Tile.WALLPOST_POLL]: {
    ...post,
    draw: drawPoll,
    // A poll that isn't commercial bears the poll sign, even one of the police guide. A commercial
    // one is marked like other posts.
    sign: (tile) => (tile.co ? postSign(tile) : 'poll'),
  },
  [Tile.WALLPOST_IMAGE]: { ...post, draw: drawPicture },
  [Tile.WALLPOST_LOOK]: { ...post, draw: ($tile, { cs: look }) => drawLook($tile, look) },
  [Tile.WALLPOST_VIDEO]: { ...post, draw: drawVideo, name: ({ cs }) => videoContent(cs).title || Lumt.get(6170) },
  [Tile.WALLPOST_TEXT]: { ...post, draw: drawText, name: ({ cs: words }) => words || Lumt.get(6170) },
  [Tile.WALLPOST_ROOM]: { ...post, draw: ($tile, tile, isLarge) => drawPicture($tile.addClass('room'), tile, isLarge) },

  [Tile.LOOK]: {
    // `s` is a flag here: anything but 0 means restricted, both in the tile and in the full view.
    draw: ($tile, { cs: look, s: isRestricted }) => drawLook($tile, look, isRestricted !== 0),
    sign: () => 'wardrobe',
    press: ({ cs: look, s: isRestricted, a: owner }) =>
      LookBookController.get().displayFullScreen(look, false, isRestricted !== 0, null, owner),
    name: () => Lumt.get(6050),
  },
  [Tile.PROFILE_IMAGE]: {
    // This kind keeps its picture's id in `i`, while `drawPicture` reads `s`. The copy moves it
    // over and leaves the record as it was.
    draw: ($tile, tile, isLarge) => drawPicture($tile, { ...tile, s: tile.i }, isLarge),
    sign: () => 'me',
    press: ({ i: imageId, a: owner }) => ImageOverlayController.openImageFullscreenOverlay(imageId, undefined, owner),
    name: () => Lumt.get(6050),
  },
  [Tile.PROFILE_COMMERCIAL]: {
    draw: ($tile, { i: assetId }) => showPicture($tile, getAdminAssetUrl(assetId)),
    sign: () => 'ad',
    // Opens the picture in `s`, not the one in `i` that the tile shows, and passes its number
    // negated: 30 becomes -30. The tracking is handed over as a callback for the overlay to call.
    press: ({ s: assetId, a: owner }) =>
      ImageOverlayController.openImageFullscreenOverlay(
        -assetId,
        () => AdTrackingUtil.doTrack('DISCOVERY_PAGE_PROFILE_CLICKED', owner),
        owner,
      ),
    name: () => Lumt.get(6050),
  },

  [Tile.HASHTAG]: {
    draw: ($tile, { cs: hashtag }) => {
      $tile.addClass('hashtag-item').css('background-color', randomCloth());
      $tile.append(fillWithTags($new('p', 'discoverypage-words'), hashtag));
    },
    sign: () => 'hashtag',
    name: ({ cs: hashtag }) => hashtag,
  },
  [Tile.YOUTUBE_VIDEO]: {
    draw: drawVideo,
    sign: () => 'media',
    // The id is what stands before the first semicolon, or the whole content where there is none.
    press: ({ cs }) => playClip(cs.split(';')[0] ?? ''),
    name: ({ cs }) => videoContent(cs).title || Lumt.get(1650),
  },
  [Tile.USER_VIDEO]: { draw: drawVideo, sign: () => 'media', name: ({ cs }) => videoContent(cs).title },

  [Tile.AITEM_COLLECTION]: collection(false),
  [Tile.RITEM_COLLECTION]: collection(true),
  [Tile.FRIENDFINDER]: {
    draw($tile) {
      // Chosen anew at each drawing; the name of the picture serves as a class of the tile.
      const picture = FRIENDFINDER_PICTURES[Math.floor(Math.random() * FRIENDFINDER_PICTURES.length)] ?? '';
      $tile.addClass(`friendfinder ${picture}`).append($new('b', '', Lumt.get(3036)));
    },
    press: () => friendFinder.current?.open(),
    name: () => Lumt.get(3036),
  },
};
