import { AvatarGender } from '../../../contract/codes/items.ts';
import { ClientContext } from '../../players/accounts/ClientContext.ts';
import { Avatar } from '../../players/avatars/Avatar.ts';
import { AvatarPaintController } from '../../players/avatars/AvatarPaintController.ts';
import { AvatarPaintTarget } from '../../players/avatars/AvatarPaintTarget.ts';
import { $, type Elements } from '../../framework/dom/ElementSet.ts';
import { cssAddress } from '../../framework/dom/safeText.ts';
import { LayoutTarget } from '../../framework/environment/LayoutTarget.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { cdnWrapUrl } from '../../framework/start/cdnWrapUrl.ts';
import { ImageOverlayController } from '../../players/image/ImageOverlayController.ts';
import { getFullsizeUrl } from '../../players/image/imageUrls.ts';
import { AccountDataStore } from '../../players/accounts/AccountDataStore.ts';
import type { Account } from '../../players/accounts/Account.ts';
import { late } from '../../framework/start/late.ts';
import { dressUpPage } from '../shop/slot.ts';
import { lookBook, type Outfit } from './slot.ts';

const openBook = late(
  () => import('./book/LookBook.ts'),
  ({ LookBook }, owner: Account, onChosen?: (look: string) => void) => LookBook.open(owner, onChosen),
);
const openNewLook = late(
  () => import('./book/NewLook.ts'),
  ({ NewLook }, outfit: Outfit) => NewLook.open(outfit),
);

/** These backgrounds of some realms have names with a version. */
const VERSIONS: Record<number, number> = {
  35: 66,
  36: 67,
  37: 67,
  38: 67,
  39: 68,
  40: 69,
  41: 69,
  42: 71,
  43: 71,
  44: 71,
  45: 71,
};

/** The look that an element shows: an earlier one may be painted later. */
const SHOWN = 'look';

/** One that cannot be read costs nothing but itself: whoever reads a wall can't help it. */
function readLook(lookText: string): Avatar | undefined {
  try {
    return Avatar.parseJson(lookText, true);
  } catch (error) {
    console.warn('A look cannot be read:', error);
    return undefined;
  }
}

/**
 * Shows looks: a figure as it was dressed once, with its pet, before a background. Players keep theirs in books.
 *
 *     LookBookController.get().getLookContent($picture, message.getContentString() ?? '', null, null, isLite);
 *     LookBookController.openOtherLookBook(accountId);
 */
export class LookBookController {
  static #instance: LookBookController | undefined;

  /** Painting takes a moment: whoever presses again meanwhile wants one picture, and whoever has gone on wants none. */
  #lastPress: object | undefined;

  static init(onSuccess: () => void): void {
    lookBook.current = LookBookController;
    onSuccess();
  }

  static get(): LookBookController {
    LookBookController.#instance ??= new LookBookController();
    return LookBookController.#instance;
  }

  // Books

  /** The player's own. */
  static openLookBook(): void {
    openBook(ClientContext.get().getAccount());
  }

  static openOtherLookBook(accountId: number): void {
    AccountDataStore.get().getAccount(accountId, (owner) => {
      if (owner) openBook(owner);
    });
  }

  static openLookBookForMediaFlow(onChosen: (look: string) => void): void {
    openBook(ClientContext.get().getAccount(), onChosen);
  }

  /** Lets the player choose a background for what they wear in the wardrobe, and keeps it in the book. */
  static openCreateLookPage(outfit: Outfit): void {
    openNewLook(outfit);
  }

  /** The wardrobe counts pages while it is open, and asks for their number when it opens. */
  static addLookBookPages(amount: number): void {
    dressUpPage.current?.incrementTotalNumberOfLookBookSlots(amount);
    dressUpPage.current?.incrementAvailableLookSlots(amount);
  }

  // Pictures

  /**
   * The picture behind a look: one of ours from 0 downwards, an uploaded one above 0. Without a number, and in Tesku Lite
   * in place of an uploaded one, it is that of the gender, which is the player's own where none is given.
   */
  static getLookBgUrl(
    bgId: number | null | undefined,
    isTeskuLite = false,
    gender = ClientContext.get().getClientData()?.getGender(),
  ): string {
    if (typeof bgId === 'number' && bgId > 0 && !isTeskuLite) return getFullsizeUrl(bgId);
    const ours = typeof bgId === 'number' && bgId <= 0 ? -bgId : gender === AvatarGender.BOY ? 2 : 1;
    const version = VERSIONS[ours];
    return cdnWrapUrl(
      version === undefined
        ? `lookbook/img/look_bg_${ours}.jpg`
        : `assets/movetoclient/v${version}_look_bg_${ours}.jpg`,
    );
  }

  /** Fills an element with a look; the figure follows when it is painted. `isTeskuLite` is whoever the look belongs to. */
  getLookContent(
    $element: Elements,
    lookText: string,
    paintTarget: AvatarPaintTarget | null = null,
    onPainted: (() => void) | null = null,
    isTeskuLite = false,
  ): void {
    const look = readLook(lookText);
    if (!look) return;
    const background = cssAddress(LookBookController.getLookBgUrl(look.getBgId(), isTeskuLite, look.getGender()));
    const $look = $($element).addClass('look').css('background-image', background).data(SHOWN, look);
    AvatarPaintController.get().paintAvatar(paintTarget ?? AvatarPaintTarget.IMG600x700, look, (picture) => {
      if ($look.data(SHOWN) !== look) return;
      $look.css('background-image', `${cssAddress(picture)}, ${background}`);
      onPainted?.();
    });
  }

  /** Shows a look as large as the screen, without its background if wanted, or before another one. */
  displayFullScreen(
    lookTextOrAvatar: string | Avatar,
    noBackground = false,
    isTeskuLite = false,
    forcedBgId?: number | string | null,
    accountId?: number,
  ): void {
    const look = Avatar.parse(lookTextOrAvatar);
    const bgId = typeof forcedBgId === 'number' && !Number.isNaN(forcedBgId) ? forcedBgId : look.getBgId();
    const background = noBackground ? null : LookBookController.getLookBgUrl(bgId, isTeskuLite, look.getGender());
    const target = LayoutTarget.w768.isActive() ? AvatarPaintTarget.IMG1200x1400 : AvatarPaintTarget.IMG600x700;
    const press = {};
    const page = pavrin.getPage();
    this.#lastPress = press;
    AvatarPaintController.get().paintAvatar(target, look, (picture) => {
      if (this.#lastPress !== press || page !== pavrin.getPage()) return;
      ImageOverlayController.openLookFullscreenOverlay(picture, background, accountId);
    });
  }
}
