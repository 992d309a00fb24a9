/*
 * Shows what the player wears before one background at a time and saves the two together as a
 * look. #place says where the player has leafed to, and #turn derives from it the picture, the
 * number to be saved, the arrows, the save button and the locks. An uploaded picture joins in by
 * moving #place and turning by 0. Saving takes the number that the last turn left in #bgId, and
 * closing the overlay releases the upload, the bubble and the lock views.
 */
import { LevelRewardId } from '../../../../contract/codes/levelRewards.ts';
import { ROOM_BACKGROUND, ROOM_DETAIL } from '../../../../contract/lookBackgrounds.ts';
import { $, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import { cssAddress } from '../../../framework/dom/safeText.ts';
import { part, template } from '../../../framework/pages/template.ts';
import { EventUtil } from '../../../framework/util/EventUtil.ts';
import { ClientContext } from '../../../players/accounts/ClientContext.ts';
import { AvatarPaintController } from '../../../players/avatars/AvatarPaintController.ts';
import { AvatarPaintTarget } from '../../../players/avatars/AvatarPaintTarget.ts';
import type { LevelRewardDecorateView } from '../../../players/levels/LevelRewardDecorateView.ts';
import { LevelRewardController } from '../../../players/levels/LevelRewardController.ts';
import { SpeechbubbleOverlayController } from '../../../framework/overlays/SpeechbubbleOverlayController.ts';
import { dressUpPage } from '../../shop/slot.ts';
import { LookBookController } from '../LookBookController.ts';
import type { Outfit } from '../slot.ts';
import { listBackgrounds } from './backgrounds.ts';
import { BookOverlay } from './BookOverlay.ts';
import { OwnBackground } from './OwnBackground.ts';
import { saveLook } from './saveLook.ts';

const getNewLookTemplate$ = template('.create-look');

const { REWARD_LOOK_BACKGROUNDS_1, REWARD_LOOK_BACKGROUNDS_2, REWARD_CUSTOM_LOOK_BACKGROUNDS } = LevelRewardId;

/** Before the first of our backgrounds comes the room, and before that a picture of the player's own. */
const [OWN, ROOM] = [-2, -1];

/** Where that part of the room begins that is seen behind the figure, in px of its picture. */
const DETAIL_AT = { x: 370, y: 116 };
const NO_ROOM = '#d3e6d6';
const NO_PICTURE_YET = '#d7d7d7';

/** One page on which the player leafs through backgrounds for what they wear. What they choose comes into their book. */
export class NewLook {
  readonly #outfit: Outfit;
  readonly #$page = getNewLookTemplate$();
  readonly #$background = part(this.#$page, '.create-look-background');
  readonly #backgrounds = listBackgrounds();
  readonly #locks: LevelRewardDecorateView[] = [];
  readonly #overlay: BookOverlay;
  readonly #room = document.createElement('canvas');
  /**
   * From 0 upwards an index into #backgrounds. -1 is the room and -2 the player's own picture; for
   * these the lookup finds nothing, and so no lock either.
   */
  #place = ROOM;
  /** As the server takes it. */
  #bgId = ROOM_BACKGROUND;
  #ownPicture = 0;
  #own: OwnBackground | undefined;
  #bubble: SpeechbubbleOverlayController | undefined;
  #isSent = false;

  static open(outfit: Outfit): void {
    if (!BookOverlay.isTaken()) new NewLook(outfit);
  }

  private constructor(outfit: Outfit) {
    this.#outfit = outfit;
    // Setting width and height sizes the canvas and would clear it, so this comes before the first
    // #turn paints the room.
    Object.assign(this.#room, ROOM_DETAIL);
    const press = (name: string, onPress: ($button: ElementSet) => void) => {
      const $button = part(this.#$page, `.lookbook-${name}`);
      return $button.on('click', () => onPress($button));
    };
    press('prev-background-button', () => this.#turn(-1));
    press('next-background-button', () => this.#turn(1));
    press('save-button', () => this.#save());
    press('closebtn', () => this.#overlay.close());
    this.#lock(press('look-bg-lock1', this.#tellLock(REWARD_LOOK_BACKGROUNDS_1)), REWARD_LOOK_BACKGROUNDS_1);
    this.#lock(press('look-bg-lock2', this.#tellLock(REWARD_LOOK_BACKGROUNDS_2)), REWARD_LOOK_BACKGROUNDS_2);
    const $own = press('background-button', ($button) => this.#choosePicture($button));
    this.#lock($own, REWARD_CUSTOM_LOOK_BACKGROUNDS);

    AvatarPaintController.get().paintAvatar(AvatarPaintTarget.IMG600x700, outfit.avatar, (picture) => {
      part(this.#$page, '.create-look-figure').css('background-image', cssAddress(picture));
    });
    this.#turn(0);
    this.#overlay = new BookOverlay(this.#$page, {
      onClosed: () => {
        this.#own?.destroy();
        this.#bubble?.close();
        for (const lock of this.#locks) lock.closeView();
      },
    });
  }

  #lock($button: ElementSet, reward: LevelRewardId): void {
    this.#locks.push(LevelRewardController.get().decorateElementView($button, reward));
  }

  /**
   * The lock buttons have no action of their own, so the result of eatsClick is not needed here.
   */
  #tellLock =
    (reward: LevelRewardId) =>
    ($lock: ElementSet): void => {
      LevelRewardController.get().eatsClick($lock, reward);
    };

  // Backgrounds

  #turn(by: number): void {
    this.#place += by;
    // From the room, a turn by 1 leads to index 0. If that background has the id 5, #showPicture
    // gets -5, since our own run from 0 downwards and numbers above 0 are uploads.
    const background = this.#backgrounds[this.#place];
    if (this.#place === ROOM) this.#showRoom();
    else this.#showPicture(background ? -background.id : this.#ownPicture);

    const lock = background?.lock;
    const show = (name: string, isShown: boolean) =>
      part(this.#$page, `.lookbook-${name}`).attr('hidden', isShown ? null : '');
    // The arrow back ends at the room: from index 0 it still leads there, but not on to the
    // player's own picture.
    show('prev-background-button', this.#place >= 0);
    show('next-background-button', this.#place < this.#backgrounds.length - 1);
    show('save-button', lock === undefined);
    show('look-bg-lock1', lock === REWARD_LOOK_BACKGROUNDS_1);
    show('look-bg-lock2', lock === REWARD_LOOK_BACKGROUNDS_2);
    this.#$background.toggleClass('locked', lock !== undefined);

    const next = this.#backgrounds[this.#place + 1];
    if (next) new Image().src = LookBookController.getLookBgUrl(-next.id);
  }

  #showRoom(): void {
    this.#bgId = ROOM_BACKGROUND;
    this.#paintRoom();
    this.#$background.css('background', '').empty().append($(this.#room));
  }

  #paintRoom(): void {
    const context = this.#room.getContext('2d');
    if (!context) return;
    // The fill comes first: it shows where no room is drawn, and it leaves no transparent pixels,
    // which would turn black in the JPEG.
    context.fillStyle = NO_ROOM;
    context.fillRect(0, 0, ROOM_DETAIL.width, ROOM_DETAIL.height);
    // The shift brings point (370, 116) of the room to the corner of the canvas; point (400, 200)
    // lands at (30, 84).
    if (this.#outfit.room) context.drawImage(this.#outfit.room, -DETAIL_AT.x, -DETAIL_AT.y);
  }

  #showPicture(bgId: number): void {
    this.#bgId = bgId;
    const address = LookBookController.getLookBgUrl(bgId, ClientContext.get().getAccount().isTeskuLite());
    this.#$background.empty().css('background', `${cssAddress(address)} center / cover`);
  }

  // A picture of one's own

  #choosePicture($button: ElementSet): void {
    if (LevelRewardController.get().eatsClick($button, REWARD_CUSTOM_LOOK_BACKGROUNDS)) return;
    // An upload under way keeps its element, so the new bubble goes on showing its progress.
    // Otherwise a fresh flow begins.
    if (!this.#own?.isBusy) this.#own = this.#beginOwn();
    this.#bubble = new SpeechbubbleOverlayController();
    const place = { x: -40, y: 34, tapX: 0, expandsUp: true };
    this.#bubble.open($button, () => undefined, this.#own.$element, place);
  }

  #beginOwn(): OwnBackground {
    this.#own?.destroy();
    return new OwnBackground({
      // What was chosen before stays chosen until the picture is there.
      onBegun: () => this.#$background.empty().css('background', NO_PICTURE_YET),
      onReady: (pictureId) => {
        // The number is stored before the turn, which reads it: with 8123, #place becomes -2, no
        // background is found there, and 8123 is shown and kept for saving.
        this.#ownPicture = pictureId;
        this.#place = OWN;
        this.#turn(0);
        this.#bubble?.close();
      },
    });
  }

  // Saving

  #save(): void {
    // #isSent is set only when saveLook calls back, so an attempt that doesn't get that far can be
    // repeated.
    if (this.#isSent || EventUtil.clickSpam()) return;
    const isRoom = this.#bgId === ROOM_BACKGROUND;
    if (isRoom) this.#paintRoom(); // it may have been painted further meanwhile
    const imageDataUrl = isRoom ? this.#room.toDataURL('image/jpeg') : undefined;
    // Without an open wardrobe the number of free slots is unknown and taken as 1, so the book
    // doesn't count as full; at 0 it does.
    const isFull = (dressUpPage.current?.getAvailableLookSlots() ?? 1) <= 0;
    saveLook({ outfit: this.#outfit, bgId: this.#bgId, imageDataUrl }, isFull, () => {
      this.#isSent = true;
      this.#overlay.close();
    });
  }
}
