/*
 * Draws the card of one account and keeps it up to date. The constructor draws every part once and
 * registers the card with the account, whose later changes arrive in `updateView` and redraw just
 * the parts concerned. The picture is a square mugshot, if there is one, or else an avatar that is
 * painted in its own time over a pattern. `closeView` ends the registration.
 */
import { AccountViewUpdateType } from '../../../contract/codes/accounts.ts';
import type { Account, AccountView } from '../../players/accounts/Account.ts';
import { AvatarPaintController } from '../../players/avatars/AvatarPaintController.ts';
import { AvatarPaintTarget } from '../../players/avatars/AvatarPaintTarget.ts';
import { $new } from '../../framework/dom/ElementSet.ts';
import { cssAddress } from '../../framework/dom/safeText.ts';
import { BrowserSupport } from '../../framework/environment/BrowserSupport.ts';
import { LayoutTarget } from '../../framework/environment/LayoutTarget.ts';
import { part } from '../../framework/pages/template.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import { chats } from '../one2one/slot.ts';
import { type Notice, Polaroid } from './Polaroid.ts';

const { DATA_UPDATE, ONLINE_STATE, LEVEL_UPDATE, AVATAR_UPDATE } = AccountViewUpdateType;
const AD_LUMT = 1517;

/**
 * The small layout is asked first, so there the graphics setting has no say.
 */
function paintTarget(): AvatarPaintTarget {
  if (LayoutTarget.w320.isActive()) return AvatarPaintTarget.FRIEND_BAR_W320;
  return BrowserSupport.get().useHighResGfx() ? AvatarPaintTarget.FRIEND_BAR : AvatarPaintTarget.FRIEND_BAR_LO;
}

/** The card of one player. */
export class AccountFriendbarView extends Polaroid implements AccountView {
  readonly #account: Account;
  /**
   * The class last put on the picture, remembered so that it can be taken off when the account's
   * pattern changes.
   */
  #patternClass = '';
  /**
   * True once a painted avatar has been shown; from then on it stays until the next one is ready.
   */
  #isPainted = false;

  /**
   * The drawing is done here and not in `Polaroid`, because the private fields don't exist until
   * `super` has returned.
   */
  constructor(account: Account, notice?: Notice) {
    super({ id: account.getAccountId(), isGroup: false }, notice);
    this.#account = account;
    this.$name.text(account.getName());
    if (account.isCommercialCharacter()) {
      this.$item.addClass('sponsored');
      part(this.$item, '.friendlist-polaroid').prepend($new('span', 'friendbar-sponsored', Lumt.get(AD_LUMT)));
    }
    this.#showLevel();
    this.#showOnline();
    this.#showPicture();
    // The card of a notice isn't registered: it stays as it was drawn.
    if (!notice) account.addView(this);
  }

  /**
   * `DATA_UPDATE` redraws all four parts, the other kinds one each. The name changes with
   * `DATA_UPDATE` alone.
   */
  updateView(kind: AccountViewUpdateType): void {
    if (kind === DATA_UPDATE) this.$name.text(this.#account.getName());
    if (kind === DATA_UPDATE || kind === LEVEL_UPDATE) this.#showLevel();
    if (kind === DATA_UPDATE || kind === AVATAR_UPDATE) this.#showPicture();
    if (kind === DATA_UPDATE || kind === ONLINE_STATE) this.#showOnline();
  }

  closeView(): void {
    this.#account.removeView(this);
  }

  protected openChat(): void {
    chats.current?.openOneToOne(this.#account);
  }

  #showLevel(): void {
    this.#account.setLevelStarClassAndContent(part(this.$item, '.friendlist-polaroid-level'));
  }

  #showOnline(): void {
    this.$item.toggleClass('isOnline', this.#account.isOnline());
  }

  #showPicture(): void {
    const account = this.#account;
    const mugshot = account.getSquareMugShotImageUrl();
    // The old class goes first, or a changed pattern would leave two on the picture.
    this.$picture.removeClass(this.#patternClass).toggleClass('square-mugshot', mugshot !== null);
    if (mugshot) {
      this.$picture.css('background-image', cssAddress(mugshot));
      return;
    }
    this.#patternClass = account.getPatternClass();
    this.$picture.addClass(this.#patternClass);
    const pattern = cssAddress(account.getPatternUrl());
    // `none` holds the place of the avatar, so the pattern is the second layer both before and
    // after the painting. On later changes this is skipped, and the old avatar stays visible
    // instead of a bare pattern.
    if (!this.#isPainted) this.$picture.css('background-image', `none, ${pattern}`);
    // Remembered for the comparison in `show`: if the account has another avatar by then, the late
    // picture is dropped.
    const avatar = account.getAvatar();
    const show = (picture: string) => {
      // A look whose clothes load slowly may come after the next one.
      if (avatar !== account.getAvatar()) return;
      this.#isPainted = true;
      this.$picture.css('background-image', `${cssAddress(picture)}, ${pattern}`);
    };
    const params = account.isNonInteractable() ? { important: true } : undefined;
    AvatarPaintController.get().paintAvatar(paintTarget(), avatar, show, params);
  }
}
