/*
 * Finds the one picture that suits a notification and hangs it beside the words. The sources are
 * tried in a fixed order and the first that fits wins: film, video, look, uploaded picture, then
 * the three kinds of sold things. The frame is filled while still detached and joins the row
 * through `add`; where the account matters, that happens in the callback of the data store. If
 * nothing fits, the row stays as it is.
 */
import { NotificationType } from '../../../contract/codes/chat.ts';
import { WallPostType } from '../../../contract/codes/walls.ts';
import { ThingType } from '../../../contract/market.ts';
import type { Account } from '../../players/accounts/Account.ts';
import { AccountDataStore } from '../../players/accounts/AccountDataStore.ts';
import { AvatarPaintCanvas } from '../../players/avatars/AvatarPaintCanvas.ts';
import { AvatarPaintTarget } from '../../players/avatars/AvatarPaintTarget.ts';
import { $, $new, type ElementSet } from '../../framework/dom/ElementSet.ts';
import { cssAddress } from '../../framework/dom/safeText.ts';
import { getThumbnailUrl, getYoutubeImageUrl_120x90 } from '../../players/image/imageUrls.ts';
import { thingKind } from '../../players/market/kinds.ts';
import { LookBookController } from '../lookbook/LookBookController.ts';
import { MediaUtils } from '../media/MediaUtils.ts';
import { pets } from '../pets/slot.ts';
import type { Notification } from './Notification.ts';

const {
  COMMENTED_ON_YOUR_POST,
  LIKED_YOUR_POST,
  LIKED_YOUR_COMMENT,
  SHARED_YOUR_POST,
  POSTED_ON_YOUR_WALL,
  COMMENTED_ON_A_POST_YOU_COMMENTED_ON,
  TAGGED_IN_WALLPOST,
  TAGGED_IN_WALLCOMMENT,
  VOTED_IN_YOUR_POLL,
  BOUGHT_2ND_HAND_ITEM,
  BOUGHT_2ND_HAND_ROOM_ITEM,
  BOUGHT_2ND_HAND_FENBY,
} = NotificationType;

/** These show what is in the post that they tell of. */
const OF_POSTS: readonly NotificationType[] = [
  COMMENTED_ON_YOUR_POST,
  LIKED_YOUR_POST,
  LIKED_YOUR_COMMENT,
  SHARED_YOUR_POST,
  POSTED_ON_YOUR_WALL,
  COMMENTED_ON_A_POST_YOU_COMMENTED_ON,
  TAGGED_IN_WALLPOST,
  TAGGED_IN_WALLCOMMENT,
  VOTED_IN_YOUR_POLL,
];

/** So large is the place of a picture. */
const PET = 58;

/** Puts the film, look, picture or sold thing that it is about beside a notification's words. */
export function addNotificationPicture($row: ElementSet, notification: Notification): void {
  const $picture = $new('span', 'notificationElement-thumbnail tinyimg');
  // Class and picture go in together, so the words make room only when there is a picture beside
  // them.
  const add = () => {
    $row.find('.notificationElement-text').addClass('nextToImage');
    $row.append($picture);
  };
  // This is the notification's own account, not the other one whose portrait stands in the row.
  const withAccount = (action: (account: Account | null) => void) =>
    AccountDataStore.get().getAccount(notification.getAccountId(), action);
  const isOfPost = OF_POSTS.includes(notification.getNotificationType());
  // For types outside `OF_POSTS` both values are false, so a key or content string in a sale's
  // record is not taken for a post's. An empty string is passed over in the same way.
  const film = isOfPost && notification.getVideoKey();
  const content = isOfPost && notification.getContentString();

  // The order matters when a record has several: a look post that also carries an image id shows
  // the look and never reaches the image.
  if (film) {
    const picture = MediaUtils.getVideoThumbnail(film, notification.getVideoThumbnail());
    $picture.css('background-image', cssAddress(picture));
    add();
  } else if (content && notification.getReferrerType() === WallPostType.VIDEO) {
    // For a video post the content string itself is the key that the address of the preview is
    // made from.
    $picture.css('background-image', cssAddress(getYoutubeImageUrl_120x90(content)));
    add();
  } else if (content && notification.getReferrerType() === WallPostType.LOOK) {
    withAccount((account) => {
      // The account is needed only for its `isTeskuLite` flag. With no account the flag is
      // undefined and the look is still asked for and added.
      LookBookController.get().getLookContent($picture, notification.getLookJson(), null, null, account?.isTeskuLite());
      add();
    });
  } else if (notification.getImageId() > 0) {
    withAccount((account) => {
      // Returns without `add`, so the row gets neither an empty frame nor the class that makes
      // room for one.
      if (account?.isTeskuLite()) return; // pictures of players are closed there
      $picture.css('background-image', cssAddress(getThumbnailUrl(notification.getImageId())));
      add();
    });
  } else if (notification.getNotificationType() === BOUGHT_2ND_HAND_ITEM) {
    // In a sale the first reference is the thing sold, so it serves as the item's id here and for
    // furniture and pets below.
    const canvas = new AvatarPaintCanvas(AvatarPaintTarget.DRESSUP_ITEM_LEVEL_REWARD).setItem(notification.getRefId1());
    canvas.paint();
    $picture.append($(canvas.getHtmlCanvasElement()).addClass('dressUp-shopItemView-image'));
    add();
  } else if (notification.getNotificationType() === BOUGHT_2ND_HAND_ROOM_ITEM) {
    // Furniture is painted by whatever is registered for its kind; if there is nothing, the
    // painting is skipped.
    $picture.append(thingKind(ThingType.FURNITURE)?.paint(notification.getRefId1(), false));
    add();
  } else if (notification.getNotificationType() === BOUGHT_2ND_HAND_FENBY) {
    // The pets are reached through a slot that may be empty. Width and height are both 58, as the
    // place is square.
    pets.current?.showPet(notification.getRefId1(), $picture, PET, PET);
    add();
  }
}
